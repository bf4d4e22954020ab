/*
 * Checks when a lost change leads to a notice. Each test clears the shared notice store first,
 * since a text left by an earlier one would falsify the result.
 */
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { clearNotice, noticeStore } from '../notice';
import { NotKeptError } from './NotKeptError';
import { tellOfLoss } from './tellOfLoss';

const cloud = testCloud();
const CLOSED = { username: 'DELETED ACCOUNT', email: 'DELETED ACCOUNT' };

test.each([
  ['is still there', () => undefined, 'Lost'],
  ['was closed', () => cloud.change('users/una', CLOSED), undefined],
  ['was removed', () => cloud.fixture({ clear: true }), undefined],
])('whoever has lost a change hears of it where her account %s', async (_, happens, text) => {
  clearNotice();
  const { gateway } = await cloud.person('una');
  await happens();
  await tellOfLoss(gateway, new Error(), 'Lost');
  expect(noticeStore.getState().text).toBe(text);
});

// The account is open here, so "Lost" would appear if `tellOfLoss` did not return early for a
// `NotKeptError`.
test('a full device is not hidden behind the loss that it brings', async () => {
  clearNotice();
  const { gateway } = await cloud.person('una');
  await tellOfLoss(gateway, new NotKeptError(new Error('QuotaExceededError')), 'Lost');
  expect(noticeStore.getState().text).toBeUndefined();
});
