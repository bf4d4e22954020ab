import { useSessionUser } from '@/core/data/session/useSessionUser';
import { Field, type FieldProps } from '@/screens/accounts/fields/Field';
import { PasswordField } from '@/screens/accounts/fields/PasswordField';
import { generatedPassword } from './accountDeeds';

/** Its owner starts it with `generatedPassword`, which an anonymous tester can neither see nor change here. */
export function CurrentPasswordField(field: FieldProps) {
  return generatedPassword(useSessionUser()) ? (
    <Field placeholder="Password" type="password" disabled {...field} />
  ) : (
    <PasswordField {...field} autoComplete="current-password" />
  );
}
