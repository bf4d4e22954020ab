import OutlinedInput, { type OutlinedInputProps } from '@mui/material/OutlinedInput';
import { useRuledText } from '@/core/widgets/fields/useRuledText';

export interface FieldProps extends Omit<OutlinedInputProps, 'onChange'> {
  value: string;
  onChange(value: string): void;
  /** What the field makes of a typed text. */
  rule?(typed: string): string;
}

const asTyped = (text: string) => text;

/** A field of an account form. Its placeholder is also its name. */
export function Field({ value, onChange, rule = asTyped, inputProps, ...input }: FieldProps) {
  return (
    <OutlinedInput
      fullWidth
      {...input}
      inputProps={{ 'aria-label': input.placeholder?.trim(), spellCheck: false, ...inputProps }}
      {...useRuledText({ value, rule, onChange })}
    />
  );
}
