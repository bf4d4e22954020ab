import { Field, type FieldProps } from '@/accounts/fields/Field';
import { PasswordField } from '@/accounts/fields/PasswordField';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { generatedPassword } from './accountDeeds';

/** Its owner starts it with `generatedPassword`, which an anonymous tester can neither see nor change here. */
export function CurrentPasswordField(field: FieldProps) {
  return generatedPassword(useSessionUser()) ? (
    <Field placeholder="Password" type="password" disabled {...field} />
  ) : (
    <PasswordField {...field} autoComplete="current-password" />
  );
}
