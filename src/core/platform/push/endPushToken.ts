import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { isBrowser } from '../flavour';
import { endLocalPushToken } from './localPushToken';
import { unsubscribe } from './serviceWorker';

/** Makes this device's token worthless. The next one that it asks for is new. */
export async function endPushToken({ localCloud }: FirebaseGateway): Promise<void> {
  if (!isBrowser()) {
    const { FirebaseMessaging } = await import('@capacitor-firebase/messaging');
    return FirebaseMessaging.deleteToken();
  }
  if (localCloud) return endLocalPushToken();
  // The push client could do it too, but not without a connection. It fetches a new token once this one has no subscription.
  return unsubscribe();
}
