import { isDenied } from '../errors/codeOf';
import { currentAccount } from '../gateway/accounts';
import type { FirebaseGateway } from '../gateway/createGateway';
import { remove, set } from '../gateway/database';
import { inBackground } from '../inBackground';
import { isDocumentId } from '../isDocumentId';
import type { Person } from '../records/user';

/** A person may not read the own entry, so the device remembers which address it has entered. */
const keyOf = (uid: string) => `accountEmail:${uid}`;

/**
 * Keeps the entry by which an invitation tells an existing account from a new one. Call it with each new state of the
 * record; it writes only when the address of the sign-in is new to this device.
 */
export function keepAccountEmail(gateway: FirebaseGateway, user: Person): void {
  const address = currentAccount(gateway)?.email?.toLowerCase();
  const entered = localStorage.getItem(keyOf(user.uid));
  if (!address || address === entered) return;

  if (entered) inBackground(gateway, withdrawAccountEmail(gateway, user.uid, entered), 'keepAccountEmail');
  localStorage.setItem(keyOf(user.uid), address);
  if (!isDocumentId(address)) return;
  const written = set(gateway.accountEmail(address), { userId: user.uid }).catch((error) => {
    localStorage.removeItem(keyOf(user.uid));
    throw error;
  });
  inBackground(gateway, written, 'keepAccountEmail');
}

export async function withdrawAccountEmail(gateway: FirebaseGateway, uid: string, email: string) {
  const address = email.toLowerCase();
  if (localStorage.getItem(keyOf(uid)) === address) localStorage.removeItem(keyOf(uid));
  if (!isDocumentId(address)) return;
  try {
    await remove(gateway.accountEmail(address));
  } catch (error) {
    // The rules refuse an entry that is missing, or has become somebody else's.
    if (!isDenied(error)) throw error;
  }
}
