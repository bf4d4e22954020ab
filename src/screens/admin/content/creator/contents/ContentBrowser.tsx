/*
 * Draws a browser of three levels over nested maps: groups, the rows of a group, and the cards of
 * a row. The state holds just the keys of what is open and the text of the filter; what is drawn
 * is worked out from the current groups on each render, so live data can change underneath.
 * Callers supply the buttons and cards as functions, which get the place they are drawn for. Block
 * and Name draw the headings for groups and rows alike.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import ButtonBase from '@mui/material/ButtonBase';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { type ReactNode, useState } from 'react';
import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { findByValue } from '@/core/data/catalogue/lookups';
import { inWriting } from '@/core/data/storedValues';
import { ItemAvatar } from '@/core/widgets/tiles/ItemAvatar';
import type { ContentItem } from '@/features/content/ContentItem';
import { PathLine } from '@/screens/admin/frames/browse/PathLine';
import { TextFilter } from '@/screens/admin/frames/browse/TextFilter';
import { NoRows } from '@/screens/admin/frames/list/StaffPage';
import { CardWall } from './CardWall';
import type { Groups } from './groupContents';

/**
 * Both are keys of the maps in Groups, not display names. An item may stand in several rows, so
 * its id alone does not tell where it was opened.
 */
export interface Place {
  group: string;
  row: string;
}

interface Props {
  /**
   * Groups and rows are drawn in the order of the maps, so the caller decides the order.
   */
  groups: Groups;
  /** Where the names and icons of groups and rows are looked up. */
  programs?: ProgramEntry[];
  modules?: ModuleEntry[];
  /** The buttons of the open row. */
  toolsOf?(place: Place, items: ContentItem[]): ReactNode;
  /**
   * Gets the place as well, since what a card offers can depend on the row: the same article may
   * stand under two labels.
   */
  cardOf(item: ContentItem, place: Place): ReactNode;
}

/** Leads from the groups through the rows of one to the cards of one row. */
export function ContentBrowser({ groups, programs, modules, toolsOf, cardOf }: Props) {
  // Empty shows the groups, a group alone shows its rows, and both show the cards. The filter is
  // kept apart, so its text stays when another row is opened.
  const [opened, setOpened] = useState<Partial<Place>>({});
  const [filter, setFilter] = useState('');
  // A key that the lists don't know serves as its own name, so its group or row can still be
  // opened.
  const program = (key: string) => findByValue(programs, key) ?? { text: key };
  const module = (key: string) => findByValue(modules, key) ?? { text: key };

  // A group or row that was there for one item goes with it.
  const group = groups.has(opened.group ?? '') ? opened.group : undefined;
  // Pairs of key and items, in the order of the map. With no group open there is normally nothing
  // to list.
  const rows = [...(groups.get(group ?? '') ?? [])];
  // Looked up among the rows of the open group. When the last item of a row goes and the row with
  // it, the view falls back to the list of rows instead of an empty page.
  const row = rows.some(([key]) => key === opened.row) ? opened.row : undefined;

  // The tools get the unfiltered items, so a button for the row also acts on articles that the
  // filter hides. The cards get the filtered ones, and an empty row is told apart from a filter
  // without a match.
  function wallOf(place: Place, items: ContentItem[]) {
    // Ignores case and matches inside words: 'lead' finds 'Servant Leadership'. An empty filter
    // lets each title through.
    const shown = items.filter(({ title }) => inWriting(title).toLowerCase().includes(filter.toLowerCase()));
    return (
      <>
        <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1 }}>{toolsOf?.(place, items)}</Box>
        {shown.length === 0 && (
          <NoRows>{items.length > 0 ? 'No title holds this text.' : 'Nothing here yet.'}</NoRows>
        )}
        <CardWall items={shown} cardOf={(item) => cardOf(item, place)} />
      </>
    );
  }

  // In the path, place 0 closes everything; another place keeps the group and closes the row. With
  // a row open, the other rows of the group are left out and the wall is drawn inside its block.
  return (
    <Stack sx={{ gap: 1.5 }}>
      <PathLine
        steps={[group && program(group).text, row && module(row).text]}
        onBack={(place) => setOpened(place === 0 ? {} : { group })}
      >
        <TextFilter value={filter} onChange={setFilter} />
      </PathLine>
      {group === undefined ? (
        [...groups.keys()].map((key) => (
          <Block
            key={key}
            entry={program(key)}
            link="Click to show more"
            onClick={() => setOpened({ group: key })}
          />
        ))
      ) : (
        <>
          <Name entry={program(group)} size={50} onClick={() => setOpened({ group })} />
          {rows
            .filter(([key]) => row === undefined || key === row)
            .map(([key, items]) => (
              <Block
                key={key}
                entry={module(key)}
                note={`Articles/Content (${items.length})`}
                link={row === undefined && `Click to ${items.length > 0 ? 'show' : 'add'} content`}
                onClick={() => setOpened({ group, row: key })}
              >
                {row !== undefined && wallOf({ group, row }, items)}
              </Block>
            ))}
        </>
      )}
    </Stack>
  );
}

const LINE = { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 1 };

interface NameProps {
  entry: { text: string; value?: string; icon?: string; backgroundColor?: string };
  note?: string;
  size?: number;
  onClick(): void;
}

/**
 * An entry without a value, such as one made from a bare key, gets no avatar.
 */
function Name({ entry, note, size = 44, onClick }: NameProps) {
  return (
    <ButtonBase
      onClick={onClick}
      sx={{
        justifyContent: 'start',
        gap: 1.5,
        borderRadius: 2,
        textAlign: 'start',
      }}
    >
      {entry.value && (
        <Box component="span" aria-hidden sx={{ flex: 'none' }}>
          <ItemAvatar image={entry.icon} backgroundColor={entry.backgroundColor} squareSize={size} />
        </Box>
      )}
      <Box component="span" sx={{ display: 'grid' }}>
        <Typography component="span" variant="h6">
          {entry.text}
        </Typography>{' '}
        <Typography component="span" variant="body2" color="textSecondary">
          {note}
        </Typography>
      </Box>
    </ButtonBase>
  );
}

/**
 * The button and the name do the same thing when pressed. A false link leaves the button out, as
 * for a row that is already open.
 */
function Block({ link, children, ...name }: NameProps & { link: string | false; children?: ReactNode }) {
  return (
    <Stack
      component="section"
      aria-label={name.entry.text}
      sx={{ gap: 1.5, paddingBottom: 1.5, borderBottom: 1, borderColor: 'divider' }}
    >
      <Box sx={{ ...LINE, justifyContent: 'space-between' }}>
        <Name {...name} />
        {link && (
          <Button variant="outlined" color="secondary" size="small" onClick={name.onClick}>
            {link}
          </Button>
        )}
      </Box>
      {children}
    </Stack>
  );
}

/**
 * The children give the reason, below a fixed first line.
 */
export function NoContents({ children }: { children: string }) {
  return (
    <NoRows>
      <b>No contents assigned yet!</b>
      <br />
      {children}
    </NoRows>
  );
}

/**
 * Shown by both content managers when the user's adminPrograms are missing or empty.
 */
export const NO_EDITIONS = 'No assigned categories available.';
