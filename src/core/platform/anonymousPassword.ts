/**
 * An anonymous tester never sees the password of the account, so the device keeps it: a phone in its secure store, a
 * browser in the app's local storage. That also serves where the secure store fails, since a lost password would tie
 * the account to this device for good. A sign-out removes it.
 */
import { attemptOnPhone } from './attempt';
import { heldInMemory } from './heldInMemory';

export const ANONYMOUS_PASSWORD_KEY = 'anonymousPassword';

/** What the secure store holds, by uid: that store answers too late for a screen that is being drawn. */
const secured = new Map<string, string>();

const secureKey = (uid: string) => `${ANONYMOUS_PASSWORD_KEY}.${uid}`;
const plugin = () => import('capacitor-secure-storage-plugin');

/** Tells whether the password outlasts this page: a device that can keep nothing holds it in memory only. */
export async function keepAnonymousPassword(uid: string, password: string): Promise<boolean> {
  await attemptOnPhone('use the secure store', async () => {
    await (await plugin()).SecureStoragePlugin.set({ key: secureKey(uid), value: password });
    secured.set(uid, password);
  });
  if (secured.get(uid) === password) return true;
  keepLocally(uid, password);
  return heldInMemory.getItem(ANONYMOUS_PASSWORD_KEY) === null;
}

/** Fetches the password from the secure store, so that `readAnonymousPassword` knows it. */
export async function loadAnonymousPassword(uid: string): Promise<void> {
  await attemptOnPhone('read the secure store', async () => {
    const { SecureStoragePlugin } = await plugin();
    // It fails for a key that it does not hold.
    const entry = await SecureStoragePlugin.get({ key: secureKey(uid) }).catch(() => undefined);
    if (entry) secured.set(uid, entry.value);
  });
}

export const readAnonymousPassword = (uid: string): string | undefined =>
  secured.get(uid) ?? keptLocally()[uid];

/** For when the person has chosen a password, or leaves. */
export async function forgetAnonymousPassword(uid: string): Promise<void> {
  if (keptLocally()[uid]) keepLocally(uid, undefined);
  if (!secured.delete(uid)) return;
  await attemptOnPhone('clear the secure store', async () =>
    (await plugin()).SecureStoragePlugin.remove({ key: secureKey(uid) }),
  );
}

function keepLocally(uid: string, password: string | undefined) {
  localStorage.setItem(ANONYMOUS_PASSWORD_KEY, JSON.stringify({ ...keptLocally(), [uid]: password }));
}

function keptLocally(): Record<string, string> {
  try {
    return JSON.parse(localStorage.getItem(ANONYMOUS_PASSWORD_KEY) ?? '{}') ?? {};
  } catch {
    return {};
  }
}
