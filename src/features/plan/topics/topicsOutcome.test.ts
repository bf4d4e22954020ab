/*
 * Checks how two records are compared, with each row's changes laid over `before`. The first row
 * shows that an unwatched field and an empty one do not count, the last that a new module
 * outweighs a new name.
 */
import { expect, test } from 'vitest';
import { topicsOutcome } from './topicsOutcome';

const before = { username: 'Ada', currentLeadershipQuality: 'focus' };

test.each([
  [{ engagementCounter: 5, todaysLeadershipQuality: '' }, 'same'],
  [{ username: 'Grace' }, 'changed'],
  [{ achievementGoal: 'I sleep well.' }, 'changed'],
  [{ username: 'Grace', currentLeadershipQuality: 'calm' }, 'otherModule'],
])('%o counts as %s', (changes, expected) => {
  expect(topicsOutcome(before, { ...before, ...changes })).toBe(expected);
});
