/*
 * Checks how intents are sorted into buckets: two matches in one intent, two intents for one
 * bucket, no match and a missing intent.
 */
import { expect, test } from 'vitest';
import { bucketIntents } from './availableIntents';

test('an intent goes into the first bucket that fits, or into none', () => {
  const intents = [
    'inform_goal_inform_challenge',
    'inform_activity_work',
    'inform_intention',
    'greet',
    undefined,
  ];
  // The first intent names a goal as well, but the challenge test comes earlier.
  expect(bucketIntents(intents.map((intent) => ({ intent })))).toEqual({
    challenges: ['inform_goal_inform_challenge'],
    intentions: ['inform_activity_work', 'inform_intention'],
  });
});
