/*
 * Checks which content ids are picked for a module, their order and the removal of repeats.
 */
import { expect, test } from 'vitest';
import { recentContentIds } from './recentContentIds';

const tip = (contentId: string | undefined, ...leadership_quality: string[]) => ({
  contentId,
  leadership_quality,
});
const dialogues = [
  {
    contentSelection: [tip('both', 'focus', 'calm'), tip(undefined, 'focus'), { contentId: 'of no module' }],
  },
  {},
  { contentSelection: [tip('older', 'focus'), tip('both', 'focus', 'calm')] },
];

// For `focus` the matches run both, older, both; the set keeps both, older, and the reversal gives
// older, both.
test.each([
  ['focus', ['older', 'both']],
  ['calm', ['both']],
  ['keel.calm', ['both']],
  ['trust', []],
])('the recent tips on %s', (module, expected) => {
  expect(recentContentIds(dialogues, module)).toEqual(expected);
});
