/*
 * Draws a select over the given options and reports the chosen value to the host, which holds it.
 * A value outside the options is drawn as an empty field, and the host's own value is left
 * untouched.
 */
import MenuItem from '@mui/material/MenuItem';
import TextField from '@mui/material/TextField';
import { isOffered, listOptions, type Options, textOf } from '@/features/editors/options';

interface Props {
  label: string;
  options: Options<string>;
  /** One that is not offered shows as none. */
  value: string;
  onChange(value: string): void;
}

export function SelectField({ label, options, value, onChange }: Props) {
  // One list serves both the check and the menu, so a value that passes has a menu item to match.
  const listed = listOptions(options);
  return (
    <TextField
      select
      size="small"
      label={label}
      value={isOffered(listed, value) ? value : ''}
      onChange={({ target }) => onChange(target.value)}
      sx={{ minWidth: 220, maxWidth: '100%' }}
    >
      {listed.map((option) => (
        <MenuItem key={option.value} value={option.value}>
          {textOf(option)}
        </MenuItem>
      ))}
    </TextField>
  );
}
