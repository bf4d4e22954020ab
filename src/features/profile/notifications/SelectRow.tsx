/*
 * Renders one settings row whose drop-down list is built from a `Choice`, and reports a pick as
 * the typed option key.
 */
import MenuItem from '@mui/material/MenuItem';
import Select from '@mui/material/Select';
import { SettingsRow } from '@/core/widgets/settings/SettingsRow';
import type { Choice } from './channelChoices';

interface Props<Value extends string> extends Choice<Value> {
  label: string;
  /** Also called for the entry that is chosen already. */
  onPick(value: Value): void;
}

/**
 * The select's `onChange` stays silent when the current entry is picked again, so that entry
 * reports itself through `onClick`. The test `option === value` keeps the two from both firing for
 * one pick.
 */
export function SelectRow<Value extends string>({ label, value, options, onPick }: Props<Value>) {
  return (
    <SettingsRow label={label}>
      <Select
        size="small"
        value={value}
        inputProps={{ 'aria-label': label }}
        sx={{ minWidth: 0 }}
        onChange={(event) => onPick(event.target.value as Value)}
      >
        {(Object.keys(options) as Value[]).map((option) => (
          <MenuItem key={option} value={option} onClick={() => option === value && onPick(option)}>
            {options[option]}
          </MenuItem>
        ))}
      </Select>
    </SettingsRow>
  );
}
