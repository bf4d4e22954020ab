/*
 * Lists the active modules of a program in a side dialog, one card each. The dialog filters the
 * modules and hands the engagements and the main module on unchanged. Each row then works out its
 * own completion from them by the module's `valueID`, and finds the name of its program in the
 * catalogue.
 */
import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import LinearProgress from '@mui/material/LinearProgress';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import type { Engagements } from '@/core/data/records/insight';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { ItemAvatar } from '@/core/widgets/tiles/ItemAvatar';
import { moduleCompletion, modulePoints } from './completion';

interface Progress {
  /**
   * As long as this is undefined, the rows draw no progress bar.
   */
  engagements: Engagements | undefined;
  /** The value of the person's main module. */
  mainModule: string | undefined;
}

interface Props extends Progress {
  open: boolean;
  /**
   * May hold inactive modules, which get no row. With an empty list the dialog shows nothing below
   * its title.
   */
  modules: readonly ModuleEntry[];
  onClose(): void;
}

/** How far a person has come with each module of a program. */
export function ModuleCompletionDialog({ open, modules, onClose, ...progress }: Props) {
  return (
    <SideDialog open={open} onClose={onClose} title="Module Completion">
      {modules.length > 0 && (
        <Stack spacing={1.5}>
          <Typography variant="h5" component="h3">
            Related Modules
          </Typography>
          {modules
            .filter(({ active }) => active)
            .map((module) => (
              <ModuleRow key={module.qid} module={module} {...progress} />
            ))}
        </Stack>
      )}
    </SideDialog>
  );
}

/**
 * The parts of a card appear independently of each other: the level line needs a level above 0,
 * the percentage in it also needs points, and the bar needs an entry for the module under
 * `leadership_quality`. A module that nobody has touched still shows its picture, name and short
 * explanation.
 */
function ModuleRow({ module, engagements, mainModule }: Progress & { module: ModuleEntry }) {
  const { valueID, text, level } = module;
  // No category may match; the level line then reads "Module:" and the level, without a program's
  // name.
  const program = useCatalogue().leadershipCategories.find(({ value }) => value === module.category);
  // Serves as the text in brackets and as the bar's value, which a determinate bar takes on a
  // scale from 0 to 100.
  const completion = moduleCompletion(engagements, valueID);

  return (
    <Card component="section" aria-label={text} sx={{ display: 'grid', gap: 1, padding: 1.5 }}>
      {level > 0 && (
        <Typography variant="body2" color="textSecondary" sx={LEVEL_LINE}>
          <span>
            {program?.text} Module:&nbsp;{level}
          </span>
          {modulePoints(engagements, valueID) > 0 && <small> ({completion}% completed)</small>}
        </Typography>
      )}
      {engagements?.leadership_quality?.[valueID] && (
        <LinearProgress
          aria-label={text}
          variant="determinate"
          color="secondary"
          value={completion}
          sx={{ height: 5 }}
        />
      )}
      <Box sx={{ display: 'grid', gridTemplateColumns: 'auto 1fr', alignItems: 'center', gap: 1.5 }}>
        <ItemAvatar
          item={valueID}
          image={module.icon}
          backgroundColor={module.backgroundColor}
          squareSize={60}
        />
        <div>
          <Typography sx={{ fontWeight: 700 }}>
            {text}
            {valueID === stripValueVariant(mainModule) && ' (active)'}
          </Typography>
          <Typography variant="body2">{module.explanationShort}</Typography>
        </div>
      </Box>
    </Card>
  );
}

/**
 * Pushes the level and the percentage to opposite ends of the line. It can stand below the
 * components because they read it only when they render.
 */
const LEVEL_LINE = { display: 'flex', alignItems: 'baseline', justifyContent: 'space-between', gap: 1 };
