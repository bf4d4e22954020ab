/*
 * Checks when cache entries expire, what is returned for damaged ones, and what clearing leaves
 * behind.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { clearCache, getCache, setCache } from './cache';

afterEach(() => {
  vi.useRealTimers();
});

// Stored at second 1000 for 10 minutes, the entry expires at 1000 + 10 × 70 = 1700. At 1,699,999
// ms the clock is rounded down to 1699 and the entry is still fresh; at 1700 it is not.
test('an entry lives 70 seconds a minute, and stays readable afterwards', () => {
  vi.setSystemTime(1_000_000);
  setCache('list', [], 10);
  vi.setSystemTime(1_699_999);
  expect(getCache('list')).toEqual({
    cacheAvailable: true,
    cacheData: [],
    isCacheExpired: false,
    expirationDate: 1700,
  });
  vi.setSystemTime(1_700_000);
  expect(getCache('list')).toMatchObject({ cacheData: [], isCacheExpired: true });
});

// A missing or unreadable expiry gives NaN, and no comparison with NaN is true. Broken JSON makes
// the whole read fail, so even its valid expiry does not count.
test.each([
  ['nothing', {}, false],
  ['broken JSON', { key: '{', key_TimeToLive: '99999999999' }, false],
  ['no expiry', { key: '1' }, true],
  ['an expiry that is no number', { key: '1', key_TimeToLive: 'soon' }, true],
])('%s counts as expired', (_, stored, cacheAvailable) => {
  for (const [key, text] of Object.entries(stored)) localStorage.setItem(key, text);
  expect(getCache('key')).toMatchObject({ cacheAvailable, isCacheExpired: true });
});

test('storing nothing leaves the older entry', () => {
  setCache('count', 0, 1);
  setCache('count', undefined, 1);
  setCache('count', null, 1);
  expect(getCache('count').cacheData).toBe(0);
});

// Entries are found by their expiry keys. "defaultSet" has none and survives.
test('clearing removes the entries and nothing else', () => {
  setCache('a', 1, 1);
  setCache('b', 2, 1);
  localStorage.setItem('defaultSet', '{}');
  clearCache();
  expect([localStorage.length, localStorage.key(0)]).toEqual([1, 'defaultSet']);
});
