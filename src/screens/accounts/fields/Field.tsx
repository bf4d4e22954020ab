import OutlinedInput, { type OutlinedInputProps } from '@mui/material/OutlinedInput';
import { cutText } from '@/core/data/cutText';
import { LengthNote } from '@/core/widgets/fields/LengthNote';
import { useRuledText } from '@/core/widgets/fields/useRuledText';

export interface FieldProps extends Omit<OutlinedInputProps, 'onChange'> {
  value: string;
  onChange(value: string): void;
  /** What the field makes of a typed text. */
  rule?(typed: string): string;
  /** The largest number of characters. */
  longest?: number;
}

const asTyped = (text: string) => text;

/** A field of an account form. Its placeholder is also its name. */
export function Field({ value, onChange, rule = asTyped, longest, inputProps, ...input }: FieldProps) {
  const fit = (typed: string) => cutText(rule(typed), longest ?? Number.POSITIVE_INFINITY);
  return (
    <>
      <OutlinedInput
        fullWidth
        {...input}
        inputProps={{ 'aria-label': input.placeholder?.trim(), spellCheck: false, ...inputProps }}
        {...useRuledText({ value, rule: fit, onChange })}
      />
      <LengthNote text={value} longest={longest} />
    </>
  );
}
