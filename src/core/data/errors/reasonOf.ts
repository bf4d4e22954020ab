import { codeOf, isDenied, isGone } from './codeOf';
import { messageOf } from './messageOf';

/** Why a change has failed, in words for the person. The database's own are meant for programmers. */
export function reasonOf(error: unknown): string {
  if (isGone(error)) return 'This no longer exists.';
  if (isDenied(error)) return 'You may not change this, or it no longer exists.';
  return codeOf(error) === 'unavailable' ? 'There is no connection. Please try again.' : messageOf(error);
}
