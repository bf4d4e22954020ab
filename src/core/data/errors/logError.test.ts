/*
 * Runs `logError` against the test cloud, once with a person signed in and once with nobody.
 */
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { logError } from './logError';

const cloud = testCloud();

// An unreadable stored user must not cost the entry: it is still stored, and only its `userId`
// falls back to "not available".
test.each([
  ['{"uid":"anna"}', 'anna'],
  ['{broken', 'not available'],
])('with the stored user %s, a bare entry is filed under "%s"', async (storedUser, userId) => {
  const { gateway } = await cloud.person('anna');
  localStorage.setItem('authUser', storedUser);
  expect(await logError(gateway)).toBe(true);
  expect(await cloud.collection('appErrors')).toEqual([
    { id: expect.any(String), createdAt: expect.anything(), userId, errorMessage: 'undefined error' },
  ]);
});

test('a refused entry is reported as not stored, without failing', async () => {
  expect(await logError(cloud.gateway(), 'Nobody is signed in')).toBe(false);
});
