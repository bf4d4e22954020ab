/*
 * Checks the row that `addEngagement` stores for sparse or differently shaped input, and that its
 * day and date come from the device's clock.
 */
import { testCloud } from '@testing/testCloud';
import { afterEach, expect, test, vi } from 'vitest';
import { get } from '../gateway/database';
import { addEngagement } from './addEngagement';

const cloud = testCloud();
afterEach(() => void vi.useRealTimers());

// Points of 0 or none become 1, while 3 stays. The text 'x.y' is cut to the list ['x'], but a list
// keeps its 'x.y' whole.
test.each([
  [
    { points: 0, leadership_quality: 'x.y' },
    { points: 1, leadership_quality: ['x'] },
  ],
  [
    { points: 3, leadership_quality: ['x.y'] },
    { points: 3, leadership_quality: ['x.y'] },
  ],
  [{}, { points: 1 }],
])('%j is stored as %j, with the time on the device', async (given, stored) => {
  const { gateway } = await cloud.person('anna');
  // The client's first request sets the timer of its token, which must not see the moved clock.
  await get(gateway.user('anna'));
  // Months count from 0, so this is 5 January 2025, a Sunday.
  vi.setSystemTime(new Date(2025, 0, 5, 9, 4, 7));
  addEngagement(gateway, { userId: 'anna', type: 'content', message: 'Read: Focus', ...given });
  vi.useRealTimers();
  await expect
    .poll(() => cloud.collection('insightsEngagement'))
    .toMatchObject([{ ...stored, userId: 'anna', day: 'Sun', date: '2025-01-05 Sun 09:04:07' }]);
});
