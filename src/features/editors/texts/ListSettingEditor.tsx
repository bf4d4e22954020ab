/*
 * Edits a stored list of texts as rows of fields, with one more field below them for a new entry.
 * The stored value becomes a draft in openTexts, the rows hand edits back through field.change,
 * and decideList turns the finished draft into a skip, a refusal or a write. The same props reach
 * the rows and the decision, so the limit shown while typing is also the one checked at the end.
 * The rows can also be drawn by another editor that puts content of its own before each row.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { shorten } from '@/core/widgets/text/shorten';
import { type ListDraft, withEntry } from '../frame/ListDraft';
import type { Member, OpenField } from '../frame/Member';
import { settingEditor } from '../frame/settingEditor';
import { Bullets, ValueRow } from '../frame/ValueRow';
import { decideList, type ListRules, openTexts } from './decideList';
import { LimitedField } from './LimitedField';
import { counter } from './lengthLimit';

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
    // Four entries are shown in full; five become four bullets and "... more".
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
  const { draft, change } = field;
  // Read from the stored value and not from the draft, so a row keeps its old text as its label
  // while it is retyped or emptied.
  const stored = openTexts(field.value).entries;

  function changeRow(row: number, text: string, message?: string) {
    // Emptying the only row is dropped without a call of change, so the field keeps its last text.
    // It goes through once a new entry has been typed, or with emptyOption.
    if (!text && draft.entries.length === 1 && !draft.added && !emptyOption) return;
    change(withEntry(draft, row, text), message);
  }

  return (
    <>
      <ListHeading name={field.name} />
      {draft.entries.map((entry, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: rows keep their places while the dialog is open
        <Box key={row} sx={{ display: 'flex', alignItems: 'center', gap: 1 }}>
          {beforeRow?.(row)}
          {!noLabel && (
            <Typography variant="body2" color="textSecondary" sx={{ flex: '0 0 22%' }}>
              {shorten(stored[row] ?? '', 14, 14)}
            </Typography>
          )}
          <LimitedField
            fullWidth
            size="small"
            multiline={multiline}
            label={(!noLabel && stored[row]) || `${row}. ${counter(entry, max)}`}
            value={entry}
            max={max}
            onChange={(text, message) => changeRow(row, text, message)}
          />
        </Box>
      ))}
      <LimitedField
        fullWidth
        size="small"
        multiline={multiline}
        label={counter(draft.added, max) || 'Add New'}
        placeholder="Add New"
        value={draft.added}
        max={max}
        onChange={(added, message) => change({ ...draft, added }, message)}
      />
    </>
  );
}
