import Box from '@mui/material/Box';
import TextField from '@mui/material/TextField';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { shorten } from '@/core/widgets/text/shorten';
import { type ListDraft, withEntry } from '../frame/ListDraft';
import type { Member, OpenField } from '../frame/Member';
import { settingEditor } from '../frame/settingEditor';
import { Bullets, ValueRow } from '../frame/ValueRow';
import { decideList, type ListRules, openTexts } from './decideList';
import { counter, limitLength } from './lengthLimit';

export interface ListProps extends ListRules {
  /** The only entry of a list may be emptied. */
  emptyOption?: boolean;
  multiline?: boolean;
  /** The card shows the first four entries. */
  showShort?: boolean;
  noLabel?: boolean;
}

const SHORT_LIST = 4;

/** The member by itself, for an editor that adds tools to it. */
export const listMember = (props: ListProps): Member<ListDraft> => ({
  show({ value, shownLabel }) {
    const { entries } = openTexts(value);
    const isCut = props.showShort && entries.length > SHORT_LIST;
    return (
      <ValueRow label={shownLabel}>
        {Array.isArray(value) && (
          <Bullets entries={isCut ? [...entries.slice(0, SHORT_LIST), '... more'] : entries} />
        )}
      </ValueRow>
    );
  },
  open: openTexts,
  input: (field) => <ListRows {...props} field={field} />,
  decide: (opened, draft) => decideList(opened, draft, props),
});

export const ListSettingEditor = settingEditor<ListProps, ListDraft>(listMember);

export function ListHeading({ name }: { name: string }) {
  return (
    <Typography>
      Array for: <b>{name}</b> (Erase, modify or add)
    </Typography>
  );
}

interface RowsProps extends ListProps {
  field: OpenField<ListDraft>;
  beforeRow?(row: number): ReactNode;
}

export function ListRows({ field, beforeRow, max, emptyOption, multiline, noLabel }: RowsProps) {
  const { draft, change, say } = field;
  const stored = openTexts(field.value).entries;

  function typeInRow(row: number, before: string, typed: string) {
    if (!typed && draft.entries.length === 1 && !draft.added && !emptyOption) return;
    limitLength({ before, typed, max }, (message) => change(withEntry(draft, row, typed), message), say);
  }

  const typeNew = (typed: string) =>
    limitLength(
      { before: draft.added, typed, max },
      (message) => change({ ...draft, added: typed }, message),
      say,
    );

  return (
    <>
      <ListHeading name={field.name} />
      {draft.entries.map((entry, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: rows keep their places while the dialog is open
        <Box key={row} sx={{ display: 'flex', alignItems: 'center', gap: 1 }}>
          {beforeRow?.(row)}
          {!noLabel && (
            <Typography
              variant="body2"
              color="textSecondary"
              sx={{ flex: '0 0 22%', overflowWrap: 'anywhere' }}
            >
              {shorten(stored[row] ?? '', 14, 14)}
            </Typography>
          )}
          <TextField
            fullWidth
            size="small"
            multiline={multiline}
            label={(!noLabel && stored[row]) || `${row}. ${counter(entry, max)}`}
            value={entry}
            onChange={({ target }) => typeInRow(row, entry, target.value)}
          />
        </Box>
      ))}
      <TextField
        fullWidth
        size="small"
        multiline={multiline}
        label={counter(draft.added, max) || 'Add New'}
        placeholder="Add New"
        value={draft.added}
        onChange={({ target }) => typeNew(target.value)}
      />
    </>
  );
}
