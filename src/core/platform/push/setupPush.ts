import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import type { Person } from '@/core/data/records/user';
import { attempt } from '../attempt';
import { isBrowser } from '../flavour';
import { setupNativePush } from './setupNativePush';
import { setupPwaPush } from './setupPwaPush';

/** Keeps this device's push token in the person's record; with `ask` it asks for permission too. Never fails. */
export function setupPush(gateway: FirebaseGateway, user: Person, ask = false): void {
  void attempt('set up push messages', () =>
    (isBrowser() ? setupPwaPush : setupNativePush)(gateway, user, ask),
  );
}

/** Asks for permission now. Browsers want this to follow a tap. */
export const askPushPermission = (gateway: FirebaseGateway, user: Person): void =>
  setupPush(gateway, user, true);
