import Box from '@mui/material/Box';
import MenuItem from '@mui/material/MenuItem';
import TextField from '@mui/material/TextField';
import type { ReactNode } from 'react';
import { listOptions, type Options, textOf } from '@/features/editors/options';

interface Props<Value extends string> {
  label: string;
  options: Options<string>;
  value: Value;
  onChange(value: Value): void;
}

/** A small drop-down that stores nothing. */
export function Picker<Value extends string>({ label, options, value, onChange }: Props<Value>) {
  return (
    <TextField
      select
      size="small"
      label={label}
      value={value}
      onChange={({ target }) => onChange(target.value as Value)}
      sx={{ flex: '1 1 105px', minWidth: 0, maxWidth: 260 }}
    >
      {listOptions(options).map((option) => (
        <MenuItem key={option.value} value={option.value}>
          {textOf(option)}
        </MenuItem>
      ))}
    </TextField>
  );
}

/** A page's filters, which share one line also on a phone. */
export function PickerRow({ children }: { children: ReactNode }) {
  return (
    <Box sx={{ display: 'flex', flex: '1 1 340px', gap: 1, maxWidth: 620, minWidth: 0, marginBlock: 0.5 }}>
      {children}
    </Box>
  );
}
