import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { get, update } from '@/core/data/gateway/database';
import type { Person } from '@/core/data/records/user';
import { isPushToken, PUSH_REFUSED } from './isPushEnabled';
import { localPushToken } from './localPushToken';
import { ownToken } from './ownToken';
import { updateDevice } from './updateDevice';

const TOKEN_KEY = 'mobilePWAToken';

export async function setupPwaPush(gateway: FirebaseGateway, user: Person, ask: boolean): Promise<void> {
  const wasAsked = (localStorage.getItem(TOKEN_KEY) ?? '').length > 2;
  if (!ask && !wasAsked) return;
  const permission = ask ? await Notification.requestPermission() : Notification.permission;
  if (permission !== 'granted') return storeRefusal(gateway, user.uid);
  await Promise.all([
    updateDevice(gateway, user, { mobilePWAPushNotificationAllowed: true }),
    storeToken(gateway, user),
  ]);
}

async function storeToken(gateway: FirebaseGateway, user: Person) {
  // The mark stands until a token comes, so that the next start tries again.
  if (!isPushToken(localStorage.getItem(TOKEN_KEY))) localStorage.setItem(TOKEN_KEY, PUSH_REFUSED);
  const token = await ownToken(gateway, user, () => fetchToken(gateway));
  localStorage.setItem(TOKEN_KEY, token);
  await updateDevice(gateway, user, { mobilePWAToken: token });
}

async function fetchToken(gateway: FirebaseGateway) {
  if (gateway.localCloud) return localPushToken(gateway.localCloud);
  const { webPushToken } = await import('@/core/data/gateway/webPushToken');
  return webPushToken(gateway);
}

/** The record has room for one browser. One without permission must not silence another that has it. */
async function storeRefusal(gateway: FirebaseGateway, uid: string) {
  const ownToken = localStorage.getItem(TOKEN_KEY);
  // No transaction: it would clash with all else that each start writes into this record.
  const record = await get(gateway.user(uid));
  const token = record?.mobilePWAToken;
  const isAnothers = isPushToken(token) && token !== ownToken;
  const isKnown = token === PUSH_REFUSED && record?.mobilePWAPushNotificationAllowed === false;
  if (record && !isAnothers && !isKnown) {
    await update(gateway.user(uid), {
      mobilePWAPushNotificationAllowed: false,
      mobilePWAToken: PUSH_REFUSED,
    });
  }
  localStorage.setItem(TOKEN_KEY, PUSH_REFUSED);
}
