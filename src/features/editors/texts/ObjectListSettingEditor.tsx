/*
 * Edits objects of named texts as a table of fields, one column for each key and a last row for a
 * new object, or with objectSet a single object as one labelled field per key. Every field works
 * on the same draft, which openObjects splits into entries and added, and withText picks the half
 * that an edit belongs to. On saving, decideObjects checks the draft and may give the write a new
 * path, taking props.content as the record in which a key could be taken already.
 */
import Box from '@mui/material/Box';
import Divider from '@mui/material/Divider';
import Typography from '@mui/material/Typography';
import { showNotice } from '@/core/data/notice';
import { inWriting, listOf } from '@/core/data/storedValues';
import { InputRow } from '../frame/InputRow';
import type { Member, OpenField } from '../frame/Member';
import { settingEditor } from '../frame/settingEditor';
import { ItemCount, ValueRow } from '../frame/ValueRow';
import { listOptions, type Option, type Options, textOf } from '../options';
import { decideObjects, type ObjectRules, type ObjectsDraft, openObjects } from './decideObjects';
import { LimitedField } from './LimitedField';

interface Props extends ObjectRules {
  /** The keys of an object, one column each. */
  mapOptions: Options<string>;
  /** From this many entries on, no new one is offered. */
  limit?: number;
  /** The texts of a list's only entry may be emptied. */
  emptyOption?: boolean;
}

/** A list of small objects, or with `objectSet` one object of named texts. */
export const ObjectListSettingEditor = settingEditor<Props, ObjectsDraft>(
  (props): Member<ObjectsDraft> => ({
    show: ({ value }) =>
      props.objectSet ? (
        <ValueRow emptyStage="n/a">{value !== undefined && 'Open to change'}</ValueRow>
      ) : (
        <ItemCount count={listOf(value).length} />
      ),
    open: (value) => openObjects(value, props),
    input: (field) => <ObjectsInput {...props} field={field} />,
    // An untouched draft needs no check here, because decideObjects answers it with SKIP, or with
    // a refusal where a template key has no code yet.
    maySave: () => true,
    decide(opened, draft, path) {
      const verdict = decideObjects({ path, opened, record: props.content }, draft, props);
      // Only a write can carry a path, and it has one only when a template key was replaced by a
      // real one. Other writes pass through without the notice.
      const makesKey = verdict.kind === 'write' && verdict.path;
      return makesKey ? { ...verdict, after: () => showNotice('Set New Key Parameter') } : verdict;
    },
  }),
);

function ObjectsInput({ field, max, limit = 0, ...props }: Props & { field: OpenField<ObjectsDraft> }) {
  const { entries, added } = field.draft;
  const keys = listOptions(props.mapOptions);

  /** The row after the last is `added`. */
  function withText(row: number, key: string, text: string): ObjectsDraft {
    // Both the array and the changed object are copied, so the draft held by the editor is never
    // altered in place.
    if (row < entries.length) return { added, entries: entries.with(row, { ...entries[row], [key]: text }) };
    const { [key]: _, ...others } = added;
    // An emptied text takes its key out of added instead of leaving an empty string. Typing into
    // the new row and clearing it again thus gives back an empty object, which decideObjects sees
    // as untouched.
    return { entries, added: text ? { ...added, [key]: text } : others };
  }

  function cell(row: number, key: Option<string>) {
    // With objectSet there are no entries, so this is false and each text can be emptied.
    const isOnlyEntry = row === 0 && entries.length === 1 && Object.keys(added).length === 0;
    return (
      <LimitedField
        key={`${row} ${key.value}`}
        multiline
        size="small"
        label={`Add ${textOf(key)}`}
        value={inWriting((entries[row] ?? added)[key.value])}
        max={max}
        onChange={(text, message) => {
          if (text || !isOnlyEntry || props.emptyOption)
            field.change(withText(row, key.value, text), message);
        }}
      />
    );
  }

  if (props.objectSet) {
    return keys.map((key) => (
      <InputRow key={key.value} label={<b>{textOf(key)}</b>}>
        {cell(0, key)}
      </InputRow>
    ));
  }

  // A limit of 0 means none. With a limit of 3 the new row goes at the third entry, while a list
  // of fewer than two entries keeps it under any limit.
  const isFull = limit > 0 && entries.length > 1 && entries.length >= limit;
  return (
    <Box
      sx={{ display: 'grid', gridTemplateColumns: `repeat(${keys.length}, minmax(0, 1fr))`, gap: '16px 8px' }}
    >
      {keys.map((key) => (
        <Typography key={key.value} sx={{ fontWeight: 700 }}>
          {textOf(key)}
        </Typography>
      ))}
      {entries.flatMap((_, row) => keys.map((key) => cell(row, key)))}
      <Divider sx={{ gridColumn: '1 / -1' }} />
      {!isFull && keys.map((key) => cell(entries.length, key))}
    </Box>
  );
}
