/*
 * Puts the questions before a sign-out, and the clearing of the device after it, to the test
 * cloud. No dialog is drawn: the tests read the open question from the `signOutPrompt` store and
 * may answer it there, while the promise of `confirmSignOut` is still pending. The last test calls
 * `doSignOut` directly, without questions.
 */
import { testCloud } from '@testing/testCloud';
import { afterEach, expect, test, vi } from 'vitest';
import { keepAnonymousPassword } from '@/core/platform/anonymousPassword';
import { currentAccount } from '../gateway/accounts';
import { update } from '../gateway/database';
import { doSignOut } from '../gateway/doSignOut';
import { WAITING_AFTER_MS } from '../whenWaiting';
import { confirmSignOut, signOutPrompt } from './signOut';

const cloud = testCloud();
afterEach(() => vi.useRealTimers());

async function askedAboutWaitingWrite() {
  const { gateway, user } = await cloud.person('una');
  await cloud.goOffline(gateway);
  // Not awaited, since offline the write stays pending, and the test would hang here.
  void update(gateway.user('una'), { username: 'Una' });
  // Faked before `confirmSignOut` starts its timers, or the advance below would not reach them.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const confirmed = confirmSignOut(gateway, user);
  await vi.advanceTimersByTimeAsync(WAITING_AFTER_MS);
  vi.useRealTimers();
  expect(signOutPrompt.getState()?.kind).toBe('unsent');
  // `confirmed` travels inside an object: an async function that returned the bare promise would
  // first wait for the answer that its caller has yet to give.
  return { gateway, confirmed };
}

test.each([true, false])('asks before a waiting write is lost, and follows the answer %s', async (answer) => {
  const { confirmed } = await askedAboutWaitingWrite();
  signOutPrompt.getState()?.answer(answer);
  expect(await confirmed).toBe(answer);
  expect(signOutPrompt.getState()).toBeUndefined();
});

test('withdraws the question when the write gets through', async () => {
  const { gateway, confirmed } = await askedAboutWaitingWrite();
  await cloud.goOnline(gateway);
  // Nobody answers here: the sent write settles the race with true.
  expect(await confirmed).toBe(true);
  expect(await cloud.document('users/una')).toMatchObject({ username: 'Una' });
});

test.each([
  ['whose password only this device knows', false],
  ['who has chosen a password, but not an address', true],
])('warns an anonymous tester %s', async (_, anonymousSignup) => {
  const { gateway, user } = await cloud.person('una', { anonymousSignup });
  // Each row trips one half of `canReturn`: a kept password, or `anonymousSignup`.
  if (!anonymousSignup) await keepAnonymousPassword('una', 'generated');
  const confirmed = confirmSignOut(gateway, user);
  expect(signOutPrompt.getState()?.kind).toBe('anonymous');
  signOutPrompt.getState()?.answer(false);
  expect(await confirmed).toBe(false);
});

test('only the branding set survives a sign-out', async () => {
  const { gateway } = await cloud.person('una');
  localStorage.setItem('defaultSet', 'false');
  localStorage.setItem('mobilePWAToken', 'token');
  sessionStorage.setItem('defaultSet', '{}');

  await doSignOut(gateway);

  expect(currentAccount(gateway)).toBeUndefined();
  expect([localStorage.length, localStorage.getItem('defaultSet'), sessionStorage.length]).toEqual([
    1,
    'false',
    0,
  ]);
});
