import OutlinedInput, { type OutlinedInputProps } from '@mui/material/OutlinedInput';

export interface FieldProps extends Omit<OutlinedInputProps, 'onChange'> {
  value: string;
  onChange(value: string): void;
}

/** A field of an account form. Its placeholder is also its name. */
export function Field({ onChange, inputProps, ...input }: FieldProps) {
  return (
    <OutlinedInput
      fullWidth
      {...input}
      inputProps={{ 'aria-label': input.placeholder?.trim(), spellCheck: false, ...inputProps }}
      onChange={(event) => onChange(event.target.value)}
    />
  );
}
