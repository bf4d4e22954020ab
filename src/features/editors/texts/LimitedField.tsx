import type { TextFieldProps } from '@mui/material/TextField';
import { RuledTextField } from '@/core/widgets/fields/RuledTextField';
import { isTooLong, limited, tooLongText } from './lengthLimit';

interface Props
  extends Pick<TextFieldProps, 'label' | 'placeholder' | 'size' | 'fullWidth' | 'multiline' | 'autoFocus'> {
  value: string;
  /** The largest number of characters. */
  max?: number;
  rule?(typed: string, isPasted: boolean): string;
  /** With the message that is due: none where the text has room. */
  onChange(text: string, message?: string): void;
}

/** A text of an editor, with its limit. */
export const LimitedField = ({ value, max, rule = (typed) => typed, onChange, ...field }: Props) => (
  <RuledTextField
    {...field}
    value={value}
    rule={(typed, isPasted) => rule(limited(typed, value, max), isPasted)}
    onChange={(text, typed) => onChange(text, isTooLong(typed, max) ? tooLongText(max) : undefined)}
  />
);
