/*
 * Draws a small select whose value belongs to the parent. The options are first turned into a
 * list, and a value missing from that list is drawn as an empty choice. Only the drawing changes
 * then: the parent keeps its value until the user picks another.
 */
import MenuItem from '@mui/material/MenuItem';
import type { SxProps } from '@mui/material/styles';
import TextField from '@mui/material/TextField';
import { isOffered, listOptions, type Options, textOf } from '@/features/editors/options';

export interface SelectFieldProps<Value extends string> {
  label: string;
  options: Options<string>;
  /** One that is not offered shows as none. */
  value: Value;
  onChange(value: Value): void;
  sx?: SxProps;
}

/** A small drop-down that stores nothing. */
export function SelectField<Value extends string>({
  label,
  options,
  value,
  onChange,
  sx = { minWidth: 220, maxWidth: '100%' },
}: SelectFieldProps<Value>) {
  // One list serves both the check and the menu, so the two can't disagree.
  const listed = listOptions(options);
  return (
    <TextField
      select
      size="small"
      label={label}
      value={isOffered(listed, value) ? value : ''}
      onChange={({ target }) => onChange(target.value as Value)}
      sx={sx}
    >
      {listed.map((option) => (
        <MenuItem key={option.value} value={option.value}>
          {textOf(option)}
        </MenuItem>
      ))}
    </TextField>
  );
}
