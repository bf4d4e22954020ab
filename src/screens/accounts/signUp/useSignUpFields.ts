import { useState } from 'react';
import type { SignUpFields } from '../entry/signUp';

/** What is typed into a sign-up form. `bind` ties a field to one of the values. */
export function useSignUpFields() {
  const [fields, setFields] = useState<SignUpFields>({ username: '', email: '', password: '', code: '' });
  const change = (name: keyof SignUpFields, value: string) =>
    setFields((typed) => ({ ...typed, [name]: value }));
  const bind = (name: keyof SignUpFields) => ({
    value: fields[name],
    onChange: (value: string) => change(name, value),
  });
  return { fields, change, bind };
}
