import { keepNothingOnDevice } from '@testing/keepNothingOnDevice';
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { update } from '@/core/data/gateway/database';
import { readAnonymousPassword } from '@/core/platform/anonymousPassword';
import { moveAnonymousPassword } from './moveAnonymousPassword';

const cloud = testCloud();

test("an old record's password moves to the device", async () => {
  const { gateway, user } = await cloud.person('una', { anonymousPassword: 'generated' });

  moveAnonymousPassword(gateway, user);
  await expect.poll(() => cloud.document('users/una')).not.toHaveProperty('anonymousPassword');
  expect(readAnonymousPassword('una')).toBe('generated');
});

test('it stays in the record where the device can keep nothing', async () => {
  const { gateway, user } = await cloud.person('ben', { anonymousPassword: 'generated' });
  keepNothingOnDevice();

  moveAnonymousPassword(gateway, user);
  await expect.poll(() => readAnonymousPassword('ben')).toBe('generated');
  // Writes arrive in order, so a removal would have come before this one.
  await update(gateway.user('ben'), { username: 'Ben' });
  expect(await cloud.document('users/ben')).toHaveProperty('anonymousPassword');
});
