import { testCloud } from '@testing/testCloud';
import { expect, test, vi } from 'vitest';
import { setCache } from '@/core/data/cache';
import { readAnonymousPassword } from '@/core/platform/anonymousPassword';
import { moveAnonymousPassword } from './moveAnonymousPassword';

const cloud = testCloud();

test("an old record's password moves to the device, where it outlasts the clearing of a full cache", async () => {
  const { gateway, user } = await cloud.person('una', { anonymousPassword: 'generated' });

  moveAnonymousPassword(gateway, user);
  await expect.poll(() => cloud.document('users/una')).not.toHaveProperty('anonymousPassword');

  localStorage.setItem('other', 'entry');
  vi.spyOn(localStorage, 'setItem').mockImplementationOnce(() => {
    throw new Error('The storage is full');
  });
  setCache('large', 'value', 1);
  expect([localStorage.getItem('other'), readAnonymousPassword('una')]).toEqual([null, 'generated']);
});
