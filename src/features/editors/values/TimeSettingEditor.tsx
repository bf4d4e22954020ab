import TextField from '@mui/material/TextField';
import { inWriting } from '@/core/data/storedValues';
import type { Member } from '../frame/Member';
import { settingEditor } from '../frame/settingEditor';
import { ValueRow } from '../frame/ValueRow';
import { decideValue } from './decideValue';

/** Shown for a missing time, and never saved by itself. */
const EXAMPLE_TIME = '13:45';

export const TimeSettingEditor = settingEditor<object, string>(
  (): Member<string> => ({
    show: ({ value, label }) => <ValueRow label={label}>{inWriting(value)}</ValueRow>,
    open: inWriting,
    input: ({ label, value, change }) => (
      <TextField
        type="time"
        label={label}
        // The field keeps its own text: it reports a half-typed time as empty, which must not bring the example back.
        defaultValue={inWriting(value) || EXAMPLE_TIME}
        onChange={({ target }) => change(target.value)}
        slotProps={{ inputLabel: { shrink: true }, htmlInput: { step: 300 } }}
        sx={{ width: 200 }}
      />
    ),
    decide: decideValue,
  }),
);
