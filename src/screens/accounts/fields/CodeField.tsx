import { AUTH_TEXTS } from '../authTexts';
import { formatSignupCode } from '../codes/formatSignupCode';
import { Field, type FieldProps } from './Field';

/** It appears when somebody asks for it, and so takes the focus. */
export function CodeField(field: FieldProps) {
  return (
    <Field
      autoFocus
      name="code"
      autoComplete="off"
      placeholder={AUTH_TEXTS.form_code}
      inputProps={{ autoCapitalize: 'characters' }}
      rule={formatSignupCode}
      {...field}
    />
  );
}
