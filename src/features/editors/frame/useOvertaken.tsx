/*
 * Holds back writes that would replace stored values which have changed since the person last saw
 * them. `known` starts as the record at the first render and serves as the baseline: `hold`
 * compares it with the current record, moves it forward for the fields it holds, and `notice` then
 * shows those values. After a save, `learn` has to be told the change, or the person's own value
 * would count as news the next time.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { Fragment, type ReactNode, useState } from 'react';
import { deleteField } from '@/core/data/gateway/database';
import { inWriting, isSame, valueAt } from '@/core/data/storedValues';
import { applyChange } from '../applyChange';
import type { AnyRecord, Binding } from '../EditedRecord';
import type { Field } from './Member';
import { replacedValues } from './replacedValues';
import { ValueRow } from './ValueRow';
import { type FieldWrite, isMergedList } from './Verdict';

/**
 * Keeps a person from replacing unawares what somebody else has stored since the dialog was opened. She is shown the
 * newer values first, and from then on knows them.
 */
export function useOvertaken({ content: now = {}, subject }: Binding<AnyRecord>) {
  const [known, setKnown] = useState(now);
  const [shown, setShown] = useState<string[]>([]);
  // News is what differs between the record now and the record as the person knows it, not between
  // the record and her draft.
  const isNews = (path: string) => !isSame(valueAt(now, path), valueAt(known, path));

  // Compares key by key unless the write is a whole. If x was opened as {a: 1, b: 2} and a is
  // edited to 5, only x.a is checked, so a foreign change of b holds nothing up; with `isWhole` it
  // would. Merged lists never wait, since `fieldStore` merges them into the stored entries. A
  // foreign change to the very value wanted does not count either.
  function isOvertaken(write: FieldWrite) {
    if (isMergedList(write)) return false;
    const { name, path = name, opened, value, isWhole } = write;
    const replaced = isWhole ? { [path]: value } : replacedValues(path, opened, value);
    return Object.entries(replaced).some(
      ([place, wanted]) => isNews(place) && !isSame(valueAt(now, place) ?? deleteField(), wanted),
    );
  }

  return {
    /** Those that have to wait until the person has seen what they replace. */
    hold(writes: FieldWrite[]): FieldWrite[] {
      // Once the subject itself has changed, each write waits, even one whose own field is
      // untouched.
      const isAnother = subject !== undefined && isNews(subject);
      const held = writes.filter((write) => isAnother || isOvertaken(write));
      const paths = held.map(({ name }) => name);
      if (isAnother && held.length > 0) paths.push(subject);
      // The values on show become known, so the same ones are no longer news at the next save. A
      // further foreign change is news again.
      setKnown(applyChange(known, Object.fromEntries(paths.map((path) => [path, valueAt(now, path)]))));
      // With nothing held the list is empty, which takes an earlier notice away.
      setShown(paths);
      return held;
    },
    /** Takes in what the person has stored herself. */
    learn: (change: AnyRecord) => setKnown((before) => applyChange(before, change)),
    notice: (fields: Field[], show: (field: Field) => ReactNode) => (
      <Box role="alert" sx={{ '&:not(:empty)': { marginBlock: 1 } }}>
        {shown.length > 0 && (
          <>
            <Typography sx={{ color: 'errorText' }}>
              Not saved yet: somebody has changed this in the meantime. It is now:
            </Typography>
            <Box
              sx={{
                maxHeight: '25dvh',
                marginBlock: 1,
                paddingInline: 1.5,
                overflowY: 'auto',
                borderLeft: 3,
                borderColor: 'errorText',
              }}
            >
              {subject && shown.includes(subject) && (
                <ValueRow label="Text">{inWriting(valueAt(known, subject))}</ValueRow>
              )}
              {fields
                .filter(({ name }) => shown.includes(name))
                .map((field) => (
                  <Fragment key={field.name}>
                    {show({ ...field, value: valueAt(known, field.name) })}
                  </Fragment>
                ))}
            </Box>
            <Typography>Save again to replace it with yours, or cancel to leave it.</Typography>
          </>
        )}
      </Box>
    ),
  };
}
