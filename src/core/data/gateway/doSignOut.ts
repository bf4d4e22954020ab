import { clearIndexedDbPersistence, terminate, waitForPendingWrites } from 'firebase/firestore';
import { isStorageBlocked } from '@/core/platform/heldInMemory';
import { PUSH_TOKEN_KEY } from '@/core/platform/push/ownToken';
import { STORED_SET_KEY } from '../brand/storedSet';
import { endSignIn } from './accounts';
import type { FirebaseGateway } from './createGateway';
import { noticingDeviceFault } from './keptOnDevice';

/** Settles once the server has answered every write that now waits on this device, those of other tabs included. */
export const pendingWritesSent = ({ db }: FirebaseGateway): Promise<void> =>
  waitForPendingWrites(db).catch((error) => {
    throw noticingDeviceFault(error);
  });

/** The branding, and a push token that could not be ended yet. */
const SPARED_KEYS = [STORED_SET_KEY, PUSH_TOKEN_KEY];

/**
 * Signs out and empties the device, waiting writes included. The gateway is of no use afterwards, so the page must load
 * anew. Screens take `useSignOut`.
 */
export async function doSignOut(gateway: FirebaseGateway): Promise<void> {
  await endSignIn(gateway);
  try {
    await terminate(gateway.db);
    if (!isStorageBlocked()) await clearIndexedDbPersistence(gateway.db);
  } finally {
    const spared = SPARED_KEYS.map((key) => [key, localStorage.getItem(key) ?? ''] as const);
    localStorage.clear();
    for (const [key, value] of spared) if (value.length > 1) localStorage.setItem(key, value);
    sessionStorage.clear();
  }
}
