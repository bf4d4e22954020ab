/*
 * Checks which features XP and chats open and what the person is told, and on which side of a
 * threshold `xpLevel` changes.
 */
import { expect, test } from 'vitest';
import { featureUnlock } from './featureUnlock';
import { xpLevel } from './xpLevel';

// -5 XP count as 0, so "discover" still lacks its full 100. In the second row, four chats open the
// feature without any XP.
test.each([
  [15, 0, 'quotes', 0, 'You are ready to go!'],
  [0, 4, 'extraContent', 0, 'You are ready to go!'],
  [-5, 0, 'discover', 100, 'You need to collect 100 XP, complete 4 chats to access this feature!'],
  [10, 2, 'modules', 15, 'You need only 15 XP more, complete 2 more chats to access this feature!'],
  [5, 1, 'extraContent', 195, 'You need only 195 XP more, complete 3 more chats to access this feature!'],
] as const)('%i XP and %i chats for "%s"', (engagementCounter, dialogueCounter, feature, missing, text) => {
  const status = featureUnlock({ engagementCounter, dialogueCounter }, feature);
  expect(status).toMatchObject({ valid: missing === 0, missing, text });
});

test.each([
  [undefined, 0],
  [3, 0],
  [4, 1],
  [20000, 29],
  [20001, 30],
])('%s XP are level %i', (engagementCounter, level) => {
  expect(xpLevel({ engagementCounter })).toBe(level);
});
