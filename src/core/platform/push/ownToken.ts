// Push messages reach whoever holds the device, not whoever is signed in there. So a token serves one person only.
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { update } from '@/core/data/gateway/database';
import type { Person, UserRecord } from '@/core/data/records/user';
import { attempt } from '../attempt';
import { isBrowser } from '../flavour';
import { endPushToken } from './endPushToken';
import { isPushToken } from './isPushEnabled';

/** Holds the uid that the device's token was fetched for, a blank, and the token. */
export const PUSH_TOKEN_KEY = 'pushTokenOf';
const LONGEST_WAIT_MS = 3000;
const ASK_AGAIN_AFTER_MS = 300;
const MOST_TRIES = 100;

const readHeld = () => (localStorage.getItem(PUSH_TOKEN_KEY) ?? '').split(' ');

let turn: Promise<unknown> = Promise.resolve();

/** This device's token for a person. One that may have been somebody else's is ended first. */
export function ownToken(
  gateway: FirebaseGateway,
  { uid }: Person,
  fetchToken: () => Promise<string>,
): Promise<string> {
  // Several screens ask at once, and none may end what another has just fetched.
  const fetched = turn.then(async () => {
    if (readHeld()[0] !== uid) await endFormerToken(gateway, fetchToken);
    const token = await fetchToken();
    localStorage.setItem(PUSH_TOKEN_KEY, `${uid} ${token}`);
    return token;
  });
  turn = fetched.catch(() => {});
  return fetched;
}

/**
 * Android's plugin answers before the token has ended, and gives it out again until then. Should the end fail, as it
 * does without a connection, this person has no token for now, rather than one that brings another's messages.
 */
async function endFormerToken(gateway: FirebaseGateway, fetchToken: () => Promise<string>) {
  if (isBrowser()) return endPushToken(gateway);
  const former = await fetchToken();
  await endPushToken(gateway);
  for (let tries = 0; (await fetchToken()) === former; tries++) {
    if (tries === MOST_TRIES) throw new Error('The former push token has not ended');
    await new Promise((resolve) => setTimeout(resolve, ASK_AGAIN_AFTER_MS));
  }
}

const TOKEN_FIELDS = ['mobileDeviceToken', 'mobilePWAToken'] as const;

/** Empties the fields of a record whose token passes the test. */
const withoutTokens = (user: UserRecord, isUnwanted: (token: string) => boolean) =>
  Object.fromEntries(
    TOKEN_FIELDS.filter((field) => isPushToken(user[field]) && isUnwanted(user[field])).map((field) => [
      field,
      '',
    ]),
  );

/** The change of a record after which pushes reach this device alone. */
export const withoutOtherDevices = (user: UserRecord) =>
  withoutTokens(user, (token) => token !== readHeld()[1]);

async function endHeldToken(gateway: FirebaseGateway) {
  await endPushToken(gateway);
  localStorage.removeItem(PUSH_TOKEN_KEY);
}

/** For a start: a phone without a connection can't end its token with the sign-out, and would go on showing reminders. */
export function endLeftToken(gateway: FirebaseGateway): void {
  const end = () =>
    attempt('end the last push token', async () => {
      await gateway.auth.authStateReady();
      if (readHeld()[1] && !gateway.auth.currentUser) await endHeldToken(gateway);
    });
  const tryInTurn = () => {
    turn = turn.then(end);
  };
  addEventListener('online', tryInTurn);
  tryInTurn();
}

/** For a sign-out: ends this device's token, and takes it out of the record. Never fails, nor waits for a connection. */
export async function giveUpToken(gateway: FirebaseGateway, user: Person): Promise<void> {
  const [, token] = readHeld();
  if (!token) return;
  const emptied = withoutTokens(user, (stored) => stored === token);
  const isStored = Object.keys(emptied).length > 0;
  const steps = [endHeldToken(gateway), isStored && update(gateway.user(user.uid), emptied)];
  const patience = new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT_MS));
  await attempt('give up the push token', () => Promise.race([Promise.all(steps), patience]));
}
