import TextField from '@mui/material/TextField';

/** Takes a part of an intent's name. */
export function ClassFilterField({ value, onChange }: { value: string; onChange(filter: string): void }) {
  return (
    <TextField
      size="small"
      label="classFilter"
      placeholder="balance"
      value={value}
      onChange={({ target }) => onChange(target.value)}
    />
  );
}
