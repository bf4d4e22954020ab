import TextField, { type TextFieldProps } from '@mui/material/TextField';
import { type RuledText, useRuledText } from './useRuledText';

type Props = RuledText & Omit<TextFieldProps, keyof RuledText | 'onBlur' | 'onCompositionEnd'>;

export const RuledTextField = ({ value, rule, onChange, ...field }: Props) => (
  <TextField {...field} {...useRuledText({ value, rule, onChange })} />
);
