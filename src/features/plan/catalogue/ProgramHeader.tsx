/*
 * Draws the head of a program's page, with its picture, title and descriptions. The line on whom
 * it suits is worked out from the entry's requirements and the brand, and empty descriptions are
 * left out. The button for removal depends on the caller alone, who passes onRemove only where
 * removal is allowed.
 */
import DeleteIcon from '@mui/icons-material/DeleteOutlined';
import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { useBrand } from '@/core/data/brand/useBrand';
import type { ProgramEntry } from '@/core/data/catalogue/entries';
import { lifeStagesLabel } from '@/core/data/user/lifeStages';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import { ItemAvatar } from '@/core/widgets/tiles/ItemAvatar';

interface Props {
  program: ProgramEntry;
  /** Given when the program may be removed. */
  onRemove?(): void;
}

export function ProgramHeader({ program, onRemove }: Props) {
  const { text, explanationShort, definition, coach_name, url, requirements = [] } = program;
  // An entry without requirements counts as having an empty list. Both ['default'] and a missing
  // list end up with no stages, while ['default', 'executive'] leaves just 'executive'.
  const stages = requirements.filter((requirement) => requirement !== 'default');
  const bestFor = lifeStagesLabel(stages, useBrand());

  // Variant sets the look and component the rank in the outline, so the title is an h3 that looks
  // like an h4, and the short explanation below it is the reverse.
  return (
    <Stack component="header" spacing={1.5} sx={{ alignItems: 'flex-start' }}>
      <OutsidePicture
        src={url}
        alt=""
        sx={({ styles }) => ({ ...styles.dialogImage, height: 'min(16vh, 150px)', objectFit: 'cover' })}
      />
      <Stack direction="row" spacing={1.5} sx={{ alignItems: 'center' }}>
        <ItemAvatar image={program.icon} backgroundColor={program.backgroundColor} />
        <div>
          <Typography variant="h4" component="h3">
            {text}
          </Typography>
          {coach_name && (
            <Typography>
              by <b>{coach_name}</b>
            </Typography>
          )}
        </div>
      </Stack>
      {onRemove && (
        <Button
          variant="outlined"
          color="secondary"
          size="small"
          startIcon={<DeleteIcon />}
          onClick={oncePerTap(onRemove)}
        >
          Remove Program
        </Button>
      )}
      {explanationShort && (
        <Typography variant="h3" component="h4">
          {explanationShort}
        </Typography>
      )}
      {bestFor && (
        <Typography variant="body2" color="textSecondary">
          {bestFor}
        </Typography>
      )}
      {definition && <Typography>{definition}</Typography>}
    </Stack>
  );
}
