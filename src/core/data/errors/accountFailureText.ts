import { codeOf } from './codeOf';
import { messageOf } from './messageOf';

const WRONG_PASSWORD = 'The password is not right.';
const NO_CONNECTION = 'We had a problem with the internet connection';

/** The service's client leaves its sentences out of a build, and says only "Firebase: Error (auth/…)". */
const TEXTS: Record<string, string> = {
  'auth/email-already-in-use': 'The email address is already in use by another account.',
  'auth/invalid-credential': WRONG_PASSWORD,
  'auth/invalid-email': 'The email address is badly formatted.',
  'auth/missing-email': 'Please add your email!',
  'auth/network-request-failed': NO_CONNECTION,
  'auth/too-many-requests': 'There were too many attempts. Please try again later.',
  'auth/user-disabled': 'This account has been disabled. Please contact the support.',
  'auth/user-mismatch': 'This is not the account that you are signed in with here.',
  'auth/user-not-found': 'There is no account with this email address.',
  'auth/wrong-password': WRONG_PASSWORD,
  // The database's word for the same.
  unavailable: NO_CONNECTION,
};

/** Why the sign-in service turned something down, as a sentence. Where none is known, the code stays for the support. */
export function accountFailureText(error: unknown): string {
  const sentence = /^Firebase: (?!Error \()(.+?)\.? \(auth\/[\w-]+\)\.$/.exec(messageOf(error))?.[1];
  return TEXTS[codeOf(error)] ?? (sentence ? `${sentence}.` : messageOf(error));
}
