import TextField from '@mui/material/TextField';
import type { Member } from '../frame/Member';
import { settingEditor } from '../frame/settingEditor';
import { storedText } from '../frame/storedValues';
import { ValueRow } from '../frame/ValueRow';
import { decideValue } from './decideValue';

/** Shown for a missing time, and never saved by itself. */
const EXAMPLE_TIME = '13:45';

export const TimeSettingEditor = settingEditor<object, string>(
  (): Member<string> => ({
    show: ({ value, label }) => <ValueRow label={label}>{storedText(value)}</ValueRow>,
    open: storedText,
    input: ({ label, value, change }) => (
      <TextField
        type="time"
        label={label}
        // The field keeps its own text: it reports a half-typed time as empty, which must not bring the example back.
        defaultValue={storedText(value) || EXAMPLE_TIME}
        onChange={({ target }) => change(target.value)}
        slotProps={{ inputLabel: { shrink: true }, htmlInput: { step: 300 } }}
        sx={{ width: 200 }}
      />
    ),
    decide: decideValue,
  }),
);
