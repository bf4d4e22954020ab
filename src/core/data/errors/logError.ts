/*
 * Adds one entry to the `appErrors` collection and turns the outcome into a boolean, so that
 * callers need no error handling of their own.
 */
import type { FirebaseGateway } from '../gateway/createGateway';
import { add, serverTimestamp } from '../gateway/database';
import { readStoredAuthUser } from '../session/storedAuthUser';

/** Leaves a note for staff. Never fails; tells whether the note was stored. */
export async function logError(
  gateway: FirebaseGateway,
  errorMessage?: string,
  source?: string,
  dataPoint1?: string,
  dataPoint2?: string,
): Promise<boolean> {
  // Reading the stored user stands inside as well: should that throw, the answer is `false` too.
  try {
    await add(gateway.appErrors(), {
      userId: readStoredAuthUser()?.uid ?? 'not available',
      createdAt: serverTimestamp(),
      errorMessage: errorMessage || 'undefined error',
      source,
      dataPoint1,
      dataPoint2,
    });
    return true;
  } catch (error) {
    console.error('The error log refused an entry', error);
    return false;
  }
}
