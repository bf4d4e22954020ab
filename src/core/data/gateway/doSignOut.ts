import { clearIndexedDbPersistence, terminate, waitForPendingWrites } from 'firebase/firestore';
import { isStorageBlocked } from '@/core/platform/heldInMemory';
import { STORED_SET_KEY } from '../brand/storedSet';
import { endSignIn } from './accounts';
import type { FirebaseGateway } from './createGateway';
import { noticingDeviceFault } from './keptOnDevice';

/** Settles once the server has answered every write that now waits on this device, those of other tabs included. */
export const pendingWritesSent = ({ db }: FirebaseGateway): Promise<void> =>
  waitForPendingWrites(db).catch((error) => {
    throw noticingDeviceFault(error);
  });

/**
 * Signs out and empties the device, waiting writes included; only the stored branding set stays. The gateway is of
 * no use afterwards, so the page must load anew. Screens take `useSignOut`.
 */
export async function doSignOut(gateway: FirebaseGateway): Promise<void> {
  await endSignIn(gateway);
  try {
    await terminate(gateway.db);
    if (!isStorageBlocked()) await clearIndexedDbPersistence(gateway.db);
  } finally {
    const defaultSet = localStorage.getItem(STORED_SET_KEY) ?? '';
    localStorage.clear();
    if (defaultSet.length > 1) localStorage.setItem(STORED_SET_KEY, defaultSet);
    sessionStorage.clear();
  }
}
