import { AUTH_TEXTS } from '../authTexts';
import { Field, type FieldProps } from './Field';

export function EmailField(field: FieldProps) {
  return (
    <Field
      name="email"
      autoComplete="username"
      placeholder={AUTH_TEXTS.form_email}
      inputProps={{ inputMode: 'email', autoCapitalize: 'none' }}
      rule={(typed) => typed.trim()}
      {...field}
    />
  );
}
