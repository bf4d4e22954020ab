/*
 * Lets several entries, or just one, be ticked in a searchable and grouped list of options. The
 * ticks and the fields for typing by hand work on the same draft, so each shows what the other has
 * changed. The search and the host's filter narrow the options first, and the result is then split
 * into groups. What is stored, unlike the draft, decides which groups stand open and how rows are
 * labelled, so these hold still while somebody edits.
 */
import Box from '@mui/material/Box';
import Stack from '@mui/material/Stack';
import TextField from '@mui/material/TextField';
import Typography from '@mui/material/Typography';
import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import { isStaff } from '@/core/data/session/roles';
import { useSession } from '@/core/data/session/useSession';
import { inWriting, listOf } from '@/core/data/storedValues';
import { Panel } from '@/core/widgets/settings/Panel';
import { InputRow } from '../frame/InputRow';
import { type ListDraft, withEntry } from '../frame/ListDraft';
import type { OpenField } from '../frame/Member';
import type { Option } from '../options';
import { ListHeading } from '../texts/ListSettingEditor';
import { type SelectionRules, toggleOption } from './decideSelection';
import { OptionRows } from './OptionRows';
import { searchOptions } from './searchOptions';

export interface MultiSelectInputProps extends Pick<SelectionRules, 'selectMaxOne'> {
  /** Options that cannot be unticked. */
  selectOptionsStickyFilters?: readonly (string | undefined)[];
  /** A group that holds a stored entry stands open. */
  selectPreOpen?: boolean;
  /** The search with which the dialog opens. */
  searchTag?: string;
  /** Everybody may type entries, not only staff. */
  addManually?: boolean;
  besideOption?(value: string): ReactNode;
  noLabel?: boolean;
}

interface Props extends MultiSelectInputProps {
  field: OpenField<ListDraft>;
  options: Option<string>[];
  filter: string;
}

/**
 * The pause after the last keystroke before the typed text is searched.
 */
const SEARCH_DELAY_MS = 1000;

export function MultiSelectInput({ field, options, filter, selectMaxOne, searchTag = '', ...props }: Props) {
  const { label, value, draft, change } = field;
  const staff = isStaff(useSession().user);
  // Starts with `searchTag` for everybody. Only staff get the box that can change it, so for
  // others this search stays as it is.
  const [search, setSearch] = useState(searchTag);
  // Keeps the same array until the value changes. It is a dependency of the grouping below, which
  // a fresh array would run again at each drawing.
  const stored = useMemo(() => listOf<string>(value), [value]);
  const groups = useMemo(
    () => byGroup(searchOptions(options, { search, filter, stored })),
    [options, search, filter, stored],
  );
  // Works from the draft handed in by `change` instead of the one drawn, so quick ticks build on
  // each other. The function also doesn't have to be made anew whenever the draft changes.
  const toggle = useCallback(
    (option: string) => change((before) => toggleOption(before, option, selectMaxOne)),
    [change, selectMaxOne],
  );

  return (
    <>
      <Box
        sx={{
          display: 'flex',
          flexWrap: 'wrap',
          alignItems: 'center',
          justifyContent: 'space-between',
          gap: 1,
        }}
      >
        <Box>
          {!props.noLabel && <Typography sx={{ fontWeight: 700 }}>{label}</Typography>}
          <Typography variant="body2" color="textSecondary">
            {selectMaxOne ? 'Select one item only' : 'Multiple selection possible'}
          </Typography>
        </Box>
        {staff && <SearchBox initial={searchTag} onSearch={setSearch} />}
      </Box>
      <Box>
        {groups.length === 0 && (
          <Typography color="textSecondary">There is nothing to choose from.</Typography>
        )}
        {groups.map(([group, members]) => {
          const rows = (
            <OptionRows
              key={group ?? ''}
              options={members}
              stored={stored}
              chosen={draft.entries}
              sticky={props.selectOptionsStickyFilters}
              beside={props.besideOption}
              onToggle={toggle}
            />
          );
          // Options without a group stand directly in the list, with no panel around them.
          if (group === undefined) return rows;
          // Looks at stored entries, so unticking the last one in a group doesn't fold the group
          // under the user's hand.
          const isHeldOpen = props.selectPreOpen && members.some((option) => stored.includes(option.value));
          return (
            <Panel key={group} label={`Group: ${group}`} isHeldOpen={isHeldOpen}>
              <Box sx={{ paddingInline: 1, paddingBottom: 1 }}>{rows}</Box>
            </Panel>
          );
        })}
      </Box>
      {(staff || props.addManually) && (
        <Box>
          <Panel label="Add Item Manually">
            <HandEditing field={field} stored={stored} noLabel={props.noLabel} />
          </Panel>
        </Box>
      )}
    </>
  );
}

/**
 * A Map keeps the order in which its keys were added, so groups come in the order of their first
 * option. Options of groups A, none and A give A with two options, then the ungrouped one.
 */
function byGroup(options: Option<string>[]) {
  const groups = new Map<string | undefined, Option<string>[]>();
  for (const option of options) {
    if (!groups.has(option.group)) groups.set(option.group, []);
    groups.get(option.group)?.push(option);
  }
  return [...groups];
}

function SearchBox({ initial, onSearch }: { initial: string; onSearch(search: string): void }) {
  const [typed, setTyped] = useState(initial);
  // Each keystroke clears the running timer and starts another, so only the text that has stood
  // for the whole delay is searched. The cleanup also stops a pending search when the box goes
  // away.
  useEffect(() => {
    const timer = setTimeout(() => onSearch(typed), SEARCH_DELAY_MS);
    return () => clearTimeout(timer);
  }, [typed, onSearch]);

  return (
    <TextField
      type="search"
      size="small"
      label="filtervalue"
      value={typed}
      onChange={({ target }) => setTyped(target.value)}
      onKeyDown={(event) => {
        if (event.key !== 'Enter') return;
        // Here Enter searches; in any other field it saves.
        event.preventDefault();
        // Searches at once without waiting for the timer. When that fires later it passes the same
        // text, which changes nothing.
        onSearch(typed);
      }}
    />
  );
}

/**
 * Offers a text field for each entry of the draft and one for a new entry. The label shows what is
 * stored in that row, so a changed text can be compared with it. With `noLabel` the rows are
 * numbered from 0.
 */
function HandEditing(props: { field: OpenField<ListDraft>; stored: string[]; noLabel?: boolean }) {
  const { name, draft, change } = props.field;
  return (
    <Stack sx={{ gap: 1.5, padding: 2, paddingTop: 0 }}>
      <ListHeading name={name} />
      {draft.entries.map((entry, row) => (
        <InputRow
          // biome-ignore lint/suspicious/noArrayIndexKey: rows keep their places while the dialog is open
          key={row}
          isNarrow={props.noLabel}
          label={props.noLabel ? row : <b>{inWriting(props.stored[row])}</b>}
        >
          <TextField
            fullWidth
            size="small"
            value={inWriting(entry)}
            onChange={({ target }) => change(withEntry(draft, row, target.value))}
            slotProps={{ htmlInput: { 'aria-label': `${name} ${row}` } }}
          />
        </InputRow>
      ))}
      <TextField
        size="small"
        label="add new"
        value={draft.added}
        onChange={({ target }) => change({ ...draft, added: target.value })}
      />
    </Stack>
  );
}
