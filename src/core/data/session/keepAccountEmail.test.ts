/*
 * Runs keepAccountEmail and the deletion of an account against the test cloud and compares the
 * stored address entries afterwards. What localStorage remembers decides whether the device
 * writes, so it is emptied before each test. The writes go on in the background, which is why the
 * results are polled or the pending writes awaited.
 */
import { emailOf, PASSWORD, testCloud } from '@testing/testCloud';
import { waitForPendingWrites } from 'firebase/firestore';
import { beforeEach, expect, test } from 'vitest';
import { doDeleteAccount } from '../gateway/accountChanges';
import { keepAccountEmail } from './keepAccountEmail';

const cloud = testCloud();
const entries = () => cloud.collection('accountEmails');
beforeEach(() => localStorage.clear());

test('the address of the sign-in is entered, whatever the record says, and only once', async () => {
  const { gateway, user } = await cloud.person('una');
  keepAccountEmail(gateway, { ...user, email: 'edited@example.com' });
  await expect.poll(entries).toEqual([{ id: emailOf('una'), userId: 'una' }]);

  // The marker takes the place of the person's id. A second write would put the id back, so the
  // marker survives only if the remembered address stops it.
  await cloud.put({ [`accountEmails/${emailOf('una')}`]: { userId: 'untouched' } });
  keepAccountEmail(gateway, user);
  await waitForPendingWrites(gateway.db);
  expect(await entries()).toMatchObject([{ userId: 'untouched' }]);
});

test('a new address replaces the old entry', async () => {
  const { gateway, user } = await cloud.person('una');
  await cloud.put({ 'accountEmails/old@example.com': { userId: 'una' } });
  // With an earlier address remembered, the call withdraws that entry as well as writing the new
  // one.
  localStorage.setItem('accountEmail:una', 'old@example.com');
  keepAccountEmail(gateway, user);
  await expect.poll(entries).toEqual([{ id: emailOf('una'), userId: 'una' }]);
});

test('deleting the account takes its entry along', async () => {
  const { gateway } = await cloud.person('una');
  await cloud.put({ [`accountEmails/${emailOf('una')}`]: { userId: 'una' } });
  expect(await doDeleteAccount(gateway, PASSWORD)).toMatchObject({ success: true });
  expect(await entries()).toEqual([]);
});
