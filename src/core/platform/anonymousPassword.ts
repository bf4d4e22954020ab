/**
 * An anonymous tester never sees the password of the account, so the device keeps it: in the app's own storage, beside
 * the sign-in token that opens the same account. A sign-out removes both.
 */
export const ANONYMOUS_PASSWORD_KEY = 'anonymousPassword';

export function keepAnonymousPassword(uid: string, password: string): void {
  localStorage.setItem(ANONYMOUS_PASSWORD_KEY, JSON.stringify({ ...kept(), [uid]: password }));
}

export const readAnonymousPassword = (uid: string): string | undefined => kept()[uid];

/** For when the person has chosen a password. */
export function forgetAnonymousPassword(uid: string): void {
  localStorage.setItem(ANONYMOUS_PASSWORD_KEY, JSON.stringify({ ...kept(), [uid]: undefined }));
}

function kept(): Record<string, string> {
  try {
    return JSON.parse(localStorage.getItem(ANONYMOUS_PASSWORD_KEY) ?? '{}') ?? {};
  } catch {
    return {};
  }
}
