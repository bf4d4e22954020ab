/*
 * Follows a push token from one person at a device to the next, against a test cloud and with the
 * browser's notification API stubbed. setupPwaPush() fetches the token and stores it in the
 * record, giveUpToken() ends it, and a second arrival on the same device must then bring a
 * different one. What passes between these steps is the localStorage and the module state that
 * they share, so the order of calls within a test matters.
 */
import { testCloud } from '@testing/testCloud';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import type { Person } from '@/core/data/records/user';
import { giveUpToken } from './ownToken';
import { setupPwaPush } from './setupPwaPush';

const cloud = testCloud();

beforeEach(() => {
  const requestPermission = async () => 'granted';
  vi.stubGlobal('Notification', { permission: 'granted', requestPermission });
  vi.stubGlobal('WebSocket', WebSocket);
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** Somebody whom pushes reach on this device. */
async function arrive(uid: string) {
  const { gateway, user } = await cloud.person(uid);
  await setupPwaPush(gateway, user, true);
  const token = String((await cloud.document(`users/${uid}`))?.mobilePWAToken);
  // More than 20 characters, as isPushToken() demands. A record without a token gives the text
  // "undefined", whose 9 letters fail here.
  expect(token).toMatch(/.{21}/);
  // giveUpToken() empties only those fields of the person it is handed that equal the held token,
  // so the stored token has to be put into that person first.
  return { gateway, user: { ...user, mobilePWAToken: token }, token };
}

async function signOutOffline(gateway: FirebaseGateway, user: Person) {
  await cloud.goOffline(gateway);
  // Without a connection the write to the record can't finish, and giveUpToken() stops waiting
  // after 3000 ms. With setTimeout faked, that wait passes at once.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const isLeft = giveUpToken(gateway, user);
  await vi.runAllTimersAsync();
  await isLeft;
  vi.useRealTimers();
}

test.each([
  ['after a sign-out', giveUpToken, ''],
  ['after a sign-out without a connection', signOutOffline, 'kept'],
  ['after a sign-in that ended by itself', async () => {}, 'kept'],
])('%s, the next person at a device gets a new token', async (_, leave, left) => {
  const anna = await arrive('anna');
  await leave(anna.gateway, anna.user);
  const stored = (await cloud.document('users/anna'))?.mobilePWAToken;
  // An empty `left` expects an emptied field; 'kept' expects Anna's token still in her record.
  expect(stored).toBe(left && anna.token);

  expect((await arrive('ben')).token).not.toBe(anna.token);
});

test("a sign-out leaves another device's token in the record, and screens that ask together get one token", async () => {
  const { gateway, user } = await cloud.person('anna');
  // The three calls queue up in ownToken(). The first notes Anna's uid beside the token, so the
  // other two find her there and end nothing.
  await Promise.all([1, 2, 3].map(() => setupPwaPush(gateway, user, true)));
  const token = (await cloud.document('users/anna'))?.mobilePWAToken;
  expect(localStorage.getItem('mobilePWAToken')).toBe(token);

  await cloud.put({ 'users/anna': { ...user, mobilePWAToken: 'of another browser' } });
  await giveUpToken(gateway, { ...user, mobilePWAToken: 'of another browser' });
  expect(await cloud.document('users/anna')).toMatchObject({ mobilePWAToken: 'of another browser' });
});
