import TextField from '@mui/material/TextField';
import { inWriting } from '@/core/data/storedValues';
import type { AnyRecord } from '../EditedRecord';
import type { Member } from '../frame/Member';
import { settingEditor } from '../frame/settingEditor';
import { ValueRow } from '../frame/ValueRow';
import { refuse } from '../frame/Verdict';
import { decideValue } from './decideValue';

/** Shown for a missing time, and never saved by itself. */
const EXAMPLE_TIME = '13:45';

interface Props {
  /** Why a newly picked time can't be that field's. */
  refusal?(record: AnyRecord, field: string, time: string): string | undefined;
}

export const TimeSettingEditor = settingEditor<Props, string>(({ content = {}, refusal }): Member<string> => {
  const problemOf = (opened: unknown, draft: string, name: string) =>
    draft && draft !== opened ? refusal?.(content, name, draft) : undefined;

  return {
    show: ({ value, label }) => <ValueRow label={label}>{inWriting(value)}</ValueRow>,
    open: inWriting,
    input({ name, label, value, draft, change }) {
      const problem = problemOf(value, draft, name);
      return (
        <TextField
          type="time"
          label={label}
          // The field keeps its own text: it reports a half-typed time as empty, which must not bring the example back.
          defaultValue={inWriting(value) || EXAMPLE_TIME}
          onChange={({ target }) => change(target.value)}
          error={Boolean(problem)}
          helperText={problem}
          slotProps={{ inputLabel: { shrink: true }, htmlInput: { step: 300 } }}
          sx={{ width: 200 }}
        />
      );
    },
    decide(opened, draft, name) {
      const problem = problemOf(opened, draft, name);
      return problem ? refuse(problem) : decideValue(opened, draft);
    },
  };
});
