import { emailOf, PASSWORD, testCloud } from '@testing/testCloud';
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { getCache, setCache } from '../cache';
import { doSignInWithEmailAndPassword, endSignIn } from '../gateway/accounts';
import type { FirebaseGateway } from '../gateway/createGateway';
import { get, remove, set, update } from '../gateway/database';
import type { SessionUser } from '../records/user';
import { createSession } from './createSession';
import { REPAIR_AFTER_MS } from './followRecord';
import { readRecordCopy } from './recordCopy';
import { readStoredAuthUser, storeAuthUser } from './storedAuthUser';

const cloud = testCloud();
afterEach(() => vi.useRealTimers());

type Duties = Partial<Parameters<typeof createSession>[1]>;

function run(gateway: FirebaseGateway, duties: Duties = {}) {
  const repairRecord = vi.fn(({ uid }: { uid: string }) => set(gateway.user(uid), { roles: ['default'] }));
  const session = createSession(gateway, { repairRecord, ...duties });
  onTestFinished(session.start());
  return { session, repairRecord, state: session.getState };
}

async function accountWithoutRecord() {
  const account = { uid: 'una', email: emailOf('una'), password: PASSWORD };
  await cloud.fixture({ accounts: [account] });
  return cloud.signIn(account);
}

/** Time runs on by itself, as the database client needs, and can be pushed ahead. */
const takeOverTime = () =>
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true });

test('follows the record, laid over the account', async () => {
  const gateway = await accountWithoutRecord();
  await cloud.put({ 'users/una': { email: 'other@example.com', uid: 'somebody else' } });
  const { state } = run(gateway);
  expect(state()).toEqual({ user: undefined, loading: true });

  await expect
    .poll(state)
    .toMatchObject({ loading: false, user: { uid: 'una', email: 'other@example.com', roles: [] } });

  await cloud.change('users/una', { timezone: 'Europe/Dublin' });
  await expect.poll(readStoredAuthUser).toEqual({ uid: 'una', timezone: 'Europe/Dublin', roles: [] });
});

test('takes an emptied field for a missing one', async () => {
  const gateway = await accountWithoutRecord();
  await cloud.put({ 'users/una': { username: 'Una', achievementGoal: null } });
  const { state } = run(gateway);

  await expect.poll(() => state().user?.username).toBe('Una');
  expect(state().user).not.toHaveProperty('achievementGoal');
});

test('takes what a coach has written in a wrong kind for missing, and keeps the rest', async () => {
  const { gateway } = await cloud.person('una', {
    currentCategory: { a: 1 },
    programs: ['default', { a: 1 }],
    features: { darkmode: true, voiceId: { a: 1 } },
    dialogueCounter: 3,
  });
  const { state } = run(gateway);

  await expect.poll(() => state().user?.dialogueCounter).toBe(3);
  const { currentCategory, programs, features } = state().user ?? {};
  expect({ currentCategory, programs, features }).toEqual({
    currentCategory: undefined,
    programs: ['default'],
    features: { darkmode: true },
  });
});

test('does not take the stored user for a signed-in one, but tells of the lost sign-in', async () => {
  storeAuthUser({ uid: 'una', roles: ['ADMIN'] });
  const onSignInLost = vi.fn();
  const { state } = run(cloud.gateway(), { onSignInLost });
  expect(state().user).toBeUndefined();
  await expect.poll(state).toEqual({ user: undefined, loading: false });
  expect(onSignInLost).toHaveBeenCalledOnce();
  expect(readStoredAuthUser()).toBeUndefined();
});

test("begins with the copy of the last visit's record, but only for the account that is signed in", async () => {
  const { gateway } = await cloud.person('una');
  await cloud.change('users/una', {
    username: 'Una',
    primingSessionStartedAt: new Date(5000),
    anonymousPassword: 'secret',
  });
  const lastVisit = run(gateway);
  await expect.poll(() => lastVisit.state().user?.username).toBe('Una');
  lastVisit.session.close();
  await cloud.change('users/una', { username: 'Una Maria' });

  const onUser = vi.fn();
  const session = createSession(await cloud.signIn({ email: emailOf('una'), password: PASSWORD }), {
    repairRecord: vi.fn(),
    onUser,
  });
  const shown: SessionUser[] = [];
  session.subscribe(({ user }) => user && shown.push(user));
  onTestFinished(session.start());

  await expect.poll(() => shown.map(({ username }) => username)).toEqual(['Una', 'Una Maria']);
  expect(shown[0]?.primingSessionStartedAt?.toMillis()).toBe(5000);
  expect(shown[0]).not.toHaveProperty('anonymousPassword');
  expect(onUser.mock.calls).toEqual([[shown[1]]]);

  session.close();
  const { state } = run(cloud.gateway());
  await expect.poll(state).toEqual({ user: undefined, loading: false });
  expect(readRecordCopy('una')).toBeUndefined();
});

test('starts although somebody has put a false timestamp into the record', async () => {
  const { gateway } = await cloud.person('una');
  await cloud.change('users/una', { newMessages: [{ type: 'firestore/timestamp/1.0' }] });
  const lastVisit = run(gateway);
  await expect.poll(() => lastVisit.state().user?.newMessages).toHaveLength(1);
  lastVisit.session.close();

  const { state } = run(gateway);
  await expect.poll(() => state().user?.uid).toBe('una');
});

test('keeps no copy of a record that was deleted', async () => {
  const { gateway } = await cloud.person('una');
  run(gateway);
  await expect.poll(() => readRecordCopy('una')).toBeDefined();

  const staff = await cloud.person('staff', { roles: ['ADMIN'] });
  await remove(staff.gateway.user('una'));
  await expect.poll(() => readRecordCopy('una')).toBeUndefined();
});

test('leaves nothing of a person whose sign-in has ended by itself', async () => {
  const { gateway } = await cloud.person('una');
  const { state } = run(gateway);
  await expect.poll(() => state().user?.uid).toBe('una');
  setCache('latestDialogues', ['private'], 10);

  await endSignIn(gateway);

  await expect.poll(state).toEqual({ user: undefined, loading: false });
  expect(getCache('latestDialogues').cacheAvailable).toBe(false);
});

test('tells of a removal also where a change of the old record still waits', async () => {
  const { gateway } = await cloud.person('una', { username: 'Una' });
  const { session, state } = run(gateway);
  await expect.poll(() => state().user?.uid).toBe('una');
  await cloud.goOffline(gateway);
  void update(gateway.user('una'), { username: 'Una Maria' }).catch(() => {});
  session.close();
  const staff = await cloud.person('staff', { roles: ['ADMIN'] });
  await remove(staff.gateway.user('una'));

  const onDeleted = vi.fn();
  run(gateway, { onDeleted });
  await cloud.goOnline(gateway);

  await expect.poll(() => onDeleted.mock.calls).toContainEqual(['removed']);
});

test('tells of a removal also where the page has loaded anew since', async () => {
  const { gateway } = await cloud.person('una');
  const { session, state } = run(gateway);
  await expect.poll(() => state().user?.uid).toBe('una');
  session.close();
  const staff = await cloud.person('staff', { roles: ['ADMIN'] });
  await remove(staff.gateway.user('una'));

  const onDeleted = vi.fn();
  const anew = run(await cloud.signIn({ email: emailOf('una'), password: PASSWORD }), { onDeleted });

  await expect.poll(() => onDeleted.mock.calls).toEqual([['removed']]);
  expect(anew.repairRecord).not.toHaveBeenCalled();
});

test('stays with a record that staff remove and that is back a moment later', async () => {
  const { gateway } = await cloud.person('una', { username: 'Una' });
  const staff = await cloud.person('staff', { roles: ['ADMIN'] });
  const otherDevice = await cloud.signIn({ email: emailOf('una'), password: PASSWORD });
  takeOverTime();
  const onDeleted = vi.fn();
  const { state } = run(gateway, { onDeleted });
  await expect.poll(() => state().user?.username).toBe('Una');

  await remove(staff.gateway.user('una'));
  await set(otherDevice.user('una'), { roles: ['default'], username: 'Una Maria' });
  await expect.poll(() => state().user?.username).toBe('Una Maria');
  await vi.advanceTimersByTimeAsync(REPAIR_AFTER_MS);

  expect(onDeleted).not.toHaveBeenCalled();
});

test('subscribes anew after a second sign-in of the same account, which the service does not report', async () => {
  const { gateway } = await cloud.person('una');
  const { session, state } = run(gateway);
  await expect.poll(() => state().user?.uid).toBe('una');

  await session.signingIn(() => doSignInWithEmailAndPassword(gateway, emailOf('una'), PASSWORD));
  await cloud.change('users/una', { username: 'Una' });

  await expect.poll(() => state().user?.username).toBe('Una');
});

test('has a missing record repaired, but only once the server says that it is missing', async () => {
  const gateway = await accountWithoutRecord();
  await cloud.goOffline(gateway);
  takeOverTime();
  const { state, repairRecord } = run(gateway);
  await get(gateway.user('una')).catch(() => {});
  await vi.advanceTimersByTimeAsync(3 * REPAIR_AFTER_MS);
  expect(repairRecord).not.toHaveBeenCalled();

  await cloud.goOnline(gateway);
  await get(gateway.user('una'));
  await vi.advanceTimersByTimeAsync(REPAIR_AFTER_MS);

  await expect.poll(() => state().user?.uid).toBe('una');
  expect(repairRecord).toHaveBeenCalledOnce();
});

test('repairs nothing while a sign-up is under way', async () => {
  const gateway = await accountWithoutRecord();
  takeOverTime();
  const { session, repairRecord } = run(gateway);

  await session.signingIn(async () => {
    await get(gateway.user('una'));
    await vi.advanceTimersByTimeAsync(2 * REPAIR_AFTER_MS);
  });

  expect(repairRecord).not.toHaveBeenCalled();
});

test.each([
  ['removed', (staff: FirebaseGateway) => remove(staff.user('una'))],
  [
    'closed',
    (staff: FirebaseGateway) =>
      update(staff.user('una'), { username: 'DELETED ACCOUNT', email: 'DELETED ACCOUNT' }),
  ],
] as const)('tells that the account was %s elsewhere, and brings nothing back', async (deletion, deed) => {
  const { gateway } = await cloud.person('una', { username: 'Una' });
  const staff = await cloud.person('staff', { roles: ['ADMIN'] });
  takeOverTime();
  const onDeleted = vi.fn();
  const { session, state, repairRecord } = run(gateway, { onDeleted });
  await expect.poll(() => state().user?.uid).toBe('una');
  const shown = vi.fn();
  session.subscribe(shown);

  await deed(staff.gateway);
  await expect.poll(() => onDeleted.mock.calls).toContainEqual([deletion]);
  await vi.advanceTimersByTimeAsync(2 * REPAIR_AFTER_MS);

  expect(repairRecord).not.toHaveBeenCalled();
  expect(shown).not.toHaveBeenCalled();
});
