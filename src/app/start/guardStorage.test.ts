// @vitest-environment jsdom
// @vitest-environment-options { "storageQuota": 1000 }
import './guardStorage';
import { expect, test } from 'vitest';
import { clearCache, getCache, setCache } from '@/core/data/cache';
import { keepAnonymousPassword, readAnonymousPassword } from '@/core/platform/anonymousPassword';

/**
 * Must match the `storageQuota` of the test environment, since `fillUp` works out from it how much
 * still fits.
 */
const QUOTA = 1000;

/** What a reload would find. */
const onDevice = (): Record<string, string> => ({ ...localStorage });

/**
 * Leaves no room at all: the new key and its value bring the lengths of all keys and values to
 * exactly `QUOTA`. With 100 characters in use, the key 'other' takes 5 and its value 895.
 */
function fillUp(key: string) {
  const used = Object.entries(onDevice()).flat().join('').length;
  localStorage.setItem(key, 'x'.repeat(QUOTA - used - key.length));
}

test('a full storage is emptied of all that can be loaded again', async () => {
  const spared = ['authUser', 'drafts', 'firebase:authUser:key', 'firestore_clients'];
  for (const key of spared) localStorage.setItem(key, '{}');
  await keepAnonymousPassword('una', 'generated');
  setCache('old', 1, 1);
  fillUp('other');

  // The first attempt is refused, so the patched `setItem` removes 'old' and 'other' and then
  // stores the value again.
  setCache('new', 2, 1);
  expect(Object.keys(onDevice())).toEqual([...spared, 'anonymousPassword', 'new', 'new_TimeToLive']);
});

test('where no room can be made, values are held in memory, and go with the person like any other', () => {
  // The prefix `firestore_` keeps this entry from being removed, so the second attempt fails as
  // well and the value goes to memory.
  fillUp('firestore_leftover');
  setCache('goals', ['Rest'], 1);
  expect(getCache('goals')).toMatchObject({ cacheData: ['Rest'], isCacheExpired: false });
  expect(Object.keys(onDevice())).toEqual(['firestore_leftover']);

  clearCache();
  expect(getCache('goals').cacheAvailable).toBe(false);
});

test('a password that is only held in memory can be used, but does not count as kept', async () => {
  fillUp('firestore_leftover');
  expect(await keepAnonymousPassword('una', 'generated')).toBe(false);
  expect(readAnonymousPassword('una')).toBe('generated');

  // Once there is room, the same call reaches the device.
  localStorage.removeItem('firestore_leftover');
  expect(await keepAnonymousPassword('una', 'generated')).toBe(true);
  expect(onDevice().anonymousPassword).toContain('generated');
});
