/*
 * Lists the programs that a person can open: their own as tiles one below the other, then a row
 * for each mother program with what belongs to it. Both lists are worked out from browsing on each
 * render. A tap only reports through onPreview which page to open, and nothing is chosen or stored
 * here.
 */
import ChevronRightIcon from '@mui/icons-material/ChevronRight';
import Box from '@mui/material/Box';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { PlanDialog } from '../model/PlanDialog';
import { PictureTile } from '../tiles/PictureTile';
import { TileAvatar } from '../tiles/TileAvatar';
import { ProgramRow } from './ProgramRow';
import { type Browsing, myPrograms, publicShelves } from './shelves';

interface Props {
  open: boolean;
  browsing: Browsing;
  withIntro: boolean;
  /**
   * featured is given when a module was tapped in a row; the program is then the mother of that
   * row.
   */
  onPreview(program: ProgramEntry, featured?: ModuleEntry): void;
  onClose(): void;
}

export function ProgramsDialog({ open, browsing, withIntro, onPreview, onClose }: Props) {
  const mine = myPrograms(browsing);
  // A mother program with nothing under it gets no shelf, so this list can be empty even though
  // there are programs.
  const shelves = publicShelves(browsing);

  // ProgramRow calls onProgram with the program alone, so onPreview can be passed as it is and
  // featured stays undefined.
  return (
    <PlanDialog open={open} onClose={onClose} title="Choose a Coaching Program" maxWidth="md">
      <Stack spacing={2.5}>
        {withIntro && (
          <Typography>
            Change your personal Coaching Plan by choosing a program and a new main module.
          </Typography>
        )}
        {mine.length > 0 && <MyPrograms programs={mine} onPreview={onPreview} />}
        {shelves.map(({ mother, programs, modules }) => (
          <ProgramRow
            key={mother.cid}
            heading={`Programs ${mother.text}:`}
            programs={programs}
            modules={modules}
            onProgram={onPreview}
            onModule={(module) => onPreview(mother, module)}
          />
        ))}
        {mine.length + shelves.length === 0 && <NoPrograms />}
      </Stack>
    </PlanDialog>
  );
}

/**
 * The label names the section for screen readers without the colon of the visible heading.
 */
function MyPrograms({ programs, onPreview }: { programs: ProgramEntry[] } & Pick<Props, 'onPreview'>) {
  return (
    <Box
      component="section"
      aria-label="My Programs"
      sx={{ display: 'grid', gap: 1.25, paddingBottom: 1.25 }}
    >
      <Typography variant="h6" component="h3">
        My Programs:
      </Typography>
      {programs.map((program) => (
        <PictureTile
          key={program.cid}
          title={program.text}
          subtitle={program.explanationShort}
          color={program.backgroundColor}
          picture={program.url}
          fade="beside"
          icon={<ChevronRightIcon />}
          height="max(20vh, 150px)"
          onClick={() => onPreview(program)}
        >
          <TileAvatar icon={program.icon} />
        </PictureTile>
      ))}
    </Box>
  );
}

/**
 * Drawn only if both lists are empty, which may also mean that the catalogue is still loading or
 * has failed. Both are ruled out before the person is told that there are no programs. Entries
 * that are at hand stay visible whatever the status is.
 */
function NoPrograms() {
  const { status, refresh } = useCatalogue();
  if (status === 'loading') return <LoadingProgress />;
  if (status === 'failed') return <LoadFailure what="The programs" onRetry={refresh} />;
  return (
    <Typography align="center" sx={{ paddingBlock: 4 }}>
      There are no programs for you yet.
    </Typography>
  );
}
