/*
 * Draws each offered module as a toggle button in a wrapping row, ticked when `chosen` holds it
 * too. It keeps no state: a tap reports the module through `onToggle`, and the chip changes its
 * look once the parent passes a new `chosen`. The module values serve as React keys, so `offered`
 * must be free of duplicates.
 */
import AddIcon from '@mui/icons-material/AddCircleOutlineOutlined';
import CheckIcon from '@mui/icons-material/CheckCircle';
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import { titleFor } from '@/core/data/catalogue/lookups';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { ItemAvatar } from '@/core/widgets/tiles/ItemAvatar';
import type { Selection } from './planChoices';

const CHIP = {
  gap: 1,
  padding: '7px 10px',
  border: 2,
  borderRadius: '14px',
  font: 'inherit',
  fontSize: 16,
  textAlign: 'left',
};
const TICKED = { borderColor: 'secondary.main', backgroundColor: 'backPaper' };
/**
 * `.avatar` matches the class on the span around the picture below. If only one of the two names
 * changes, unticked pictures keep their full colour.
 */
const UNTICKED = {
  borderColor: 'hairline',
  color: 'mutedText',
  '& .avatar': { filter: 'grayscale(1)', opacity: 0.5 },
};

export function ModuleChips({ offered, chosen, onToggle }: Selection & { onToggle(module: string): void }) {
  const { leadershipQualities } = useCatalogue();
  return (
    <Box
      role="group"
      aria-label="Coaching modules"
      sx={{ display: 'flex', flexWrap: 'wrap', justifyContent: 'end', gap: 1 }}
    >
      {offered.map((module) => {
        // Only offered modules get a chip: with a and b offered and b and c chosen, a shows
        // unticked, b ticked, and c not at all.
        const isChosen = chosen.includes(module);
        return (
          <ButtonBase
            key={module}
            aria-pressed={isChosen}
            onClick={() => onToggle(module)}
            sx={[CHIP, isChosen ? TICKED : UNTICKED]}
          >
            <Box component="span" className="avatar" aria-hidden sx={{ display: 'flex' }}>
              <ItemAvatar item={module} dict={leadershipQualities} squareSize={26} />
            </Box>
            {titleFor(leadershipQualities, module, 'Module')}
            {isChosen ? (
              <CheckIcon fontSize="small" sx={{ color: 'accentText' }} />
            ) : (
              <AddIcon fontSize="small" />
            )}
          </ButtonBase>
        );
      })}
    </Box>
  );
}
