/*
 * Draws the topics a person may talk about as a row of chips and opens the way to a new one. The
 * list, the highlighted module and the right to add come from `useTopics`, so a tap only calls
 * `choose`, and the highlight moves when a later render brings another `current`. The last chip
 * opens the quiz for a person with a public edition, otherwise the catalogue.
 */
import AddIcon from '@mui/icons-material/Add';
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import { useTheme } from '@mui/material/styles';
import { useState } from 'react';
import type { Person } from '@/core/data/records/user';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { ItemAvatarChip } from '@/core/widgets/tiles/ItemAvatarChip';
import { ProgramCatalogue } from '../catalogue/ProgramCatalogue';
import { hasPublicEdition } from '../catalogue/shelves';
import { LazyQuiz } from '../quiz/LazyQuiz';
import { useTopics } from './useTopics';

/** The modules of the path, of which a click makes one the main module, and the way to a new one. */
export function TopicChips({ user }: { user: Person }) {
  // A chip counts as pressed by object identity, so `topics` and `current` must hold the same
  // module objects. The pressed chip stays clickable: `choose` compares with the person's stored
  // quality, not with `current`, and decides itself whether there is anything to write.
  const { topics, current, mayAdd, choose } = useTopics(user);
  const { palette } = useTheme();
  // One value serves both dialogs, so the quiz and the catalogue cannot be open together;
  // undefined means that neither is.
  const [opened, setOpened] = useState<'quiz' | 'catalogue'>();
  const close = () => setOpened(undefined);

  return (
    <Box
      role="group"
      aria-label="Topics"
      sx={{ display: 'flex', flexWrap: 'wrap', justifyContent: 'center', gap: 1.25 }}
    >
      {topics.map((module) => (
        <ButtonBase
          key={module.value}
          aria-pressed={module === current}
          onClick={oncePerTap(() => choose(module))}
          sx={chip}
        >
          <ItemAvatarChip
            textBlock={module.text}
            image={module.icon}
            backgroundColor={
              module === current ? module.backgroundColor || palette.themeBlue : palette.themeGrey
            }
            squareSize={ICON_SIZE}
          />
        </ButtonBase>
      ))}
      {mayAdd && (
        <ButtonBase onClick={() => setOpened(hasPublicEdition(user) ? 'quiz' : 'catalogue')} sx={chip}>
          <ItemAvatarChip
            textBlock="Add new topic..."
            image={<AddIcon />}
            backgroundColor={palette.themeGold}
            squareSize={ICON_SIZE}
          />
        </ButtonBase>
      )}
      <LazyQuiz open={opened === 'quiz'} user={user} onClose={close} />
      <ProgramCatalogue
        open={opened === 'catalogue'}
        onClose={close}
        user={user}
        firstSessionDone={user.firstSessionDone}
      />
    </Box>
  );
}

/** Large enough for a finger. */
const ICON_SIZE = 36;

/**
 * The outline hangs on `aria-pressed`, which the chip for a new topic does not carry, so that one
 * is never outlined.
 */
const chip = {
  maxWidth: '100%',
  borderRadius: '12px',
  '& > .MuiCard-root': { margin: 0 },
  '&[aria-pressed=true] > .MuiCard-root': { outline: '2px solid', outlineColor: 'secondary.main' },
};
