/*
 * Draws a text field whose text the parent holds; the filtering itself is left to the parent too.
 */
import TextField from '@mui/material/TextField';

const LABEL = 'Filter Selection by Text';

export function TextFilter({ value, onChange }: { value: string; onChange(text: string): void }) {
  return (
    <TextField
      size="small"
      placeholder={LABEL}
      value={value}
      onChange={({ target }) => onChange(target.value)}
      slotProps={{ htmlInput: { 'aria-label': LABEL } }}
    />
  );
}
