/*
 * Shows the base programs for viewing only. Without a selection they stand as tiles in a fixed
 * order; with one, its tile remains beside a preview of its modules. The switch above reports what
 * the brand settings allow and cannot be turned here.
 */
import FormControlLabel from '@mui/material/FormControlLabel';
import Stack from '@mui/material/Stack';
import Switch from '@mui/material/Switch';
import Typography from '@mui/material/Typography';
import { useBrand } from '@/core/data/brand/useBrand';
import type { ProgramEntry } from '@/core/data/catalogue/entries';
import { ALL_PUBLIC, PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { Framed } from '../Framed';
import { modulesOf } from '../ownCatalogue';
import { isBase } from './catalogueCards';
import { ProgramPreview } from './ProgramPreview';
import { EntryTile, Tiles, TilesAndPanel } from './tiles';

interface Props {
  /**
   * The parent holds the selection, and its presence decides between the tiles and the preview.
   */
  selected: ProgramEntry | undefined;
  /**
   * It is handed a program each time, so going back to all the tiles is up to the parent.
   */
  onSelect(program: ProgramEntry): void;
}

/** The base programs, to look at, for a creator who uses them and does not keep them. */
export function DefaultPrograms({ selected, onSelect }: Props) {
  // `programs` are the editions that the user takes part in, `adminPrograms` those that the user
  // manages. The section needs the public edition in the first and not in the second.
  const { programs = [], adminPrograms = [] } = useSessionUser();
  const { leadershipCategories, leadershipQualities } = useCatalogue();
  const { programMinPrograms = [] } = useBrand();
  // The catalogue is shuffled anew at each refresh.
  const basePrograms = leadershipCategories.filter(isBase).sort((a, b) => (a.value < b.value ? -1 : 1));
  // Either code is enough, the public edition's own or the one for all public programs.
  const keepsThem = adminPrograms.includes(PUBLIC_EDITION) || adminPrograms.includes(ALL_PUBLIC);
  // Stands after the hooks, so that their order stays the same when a refresh or a change of the
  // user makes the section come or go.
  if (basePrograms.length === 0 || !programs.includes(PUBLIC_EDITION) || keepsThem) return null;

  // An empty or missing list sets no limit, so the switch is on. A list of only `#ACME` turns it
  // off; adding the public edition turns it on again.
  const areGiven = programMinPrograms.length === 0 || programMinPrograms.includes(PUBLIC_EDITION);
  // Used for the full list and for the single tile next to the preview, so both look and react
  // alike.
  const tileOf = (program: ProgramEntry) => (
    <EntryTile key={program.cid} entry={program} onClick={() => onSelect(program)} />
  );

  return (
    <Stack component="section" aria-label="Default Programs" sx={{ gap: 1.5 }}>
      {!selected && (
        <Typography variant="h5" component="h2" sx={{ marginTop: 2 }}>
          Default Programs
        </Typography>
      )}
      <FormControlLabel
        control={<Switch disabled checked={areGiven} />}
        label={
          <Typography variant="body2" color="textSecondary">
            You can define the access to the Default Programs in your 'Brand & App' settings
          </Typography>
        }
      />
      {selected ? (
        <TilesAndPanel
          tiles={
            <>
              <Typography variant="h6" component="h3">
                Preview only!
              </Typography>
              {tileOf(selected)}
            </>
          }
        >
          <Framed>
            <ProgramPreview program={selected} modules={modulesOf(leadershipQualities, selected)} />
          </Framed>
        </TilesAndPanel>
      ) : (
        <Tiles width={165}>{basePrograms.map(tileOf)}</Tiles>
      )}
    </Stack>
  );
}
