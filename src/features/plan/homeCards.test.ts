/*
 * Pins down, per screen and number of chats, which cards the home screen shows. The rows sit on
 * both sides of the thresholds, so moving one by a single chat makes a row fail.
 */
import { expect, test } from 'vitest';
import type { Timestamp } from '@/core/data/records/Timestamp';
import { homeCards } from './homeCards';

// On mobile a missing counter hides the self-assessment, while two chats show it. From two to
// three chats the agenda gives way to the achievements.
test.each([
  ['desktop', undefined, true, 'selfAssessment challenges tutorials'],
  ['desktop', 4, true, 'selfAssessment vision challenges achievements tutorials'],
  ['desktop', 5, true, 'vision challenges achievements'],
  ['desktop', 1, false, 'vision tutorials'],
  ['mobile', undefined, true, 'agenda vision highlights'],
  ['mobile', 2, true, 'selfAssessment agenda vision highlights'],
  ['mobile', 3, true, 'selfAssessment vision highlights achievements'],
  ['mobile', 5, true, 'vision engagement highlights achievements'],
  ['mobile', 6, true, 'vision challenges engagement highlights achievements'],
  ['mobile', 6, false, 'vision highlights achievements'],
] as const)('%s after %s chats, challenges %s: %s', (screen, dialogueCounter, showChallenges, expected) => {
  // Names are joined in the key order of the returned object, so the expected strings depend on
  // that order too.
  const cards = Object.entries(homeCards({ dialogueCounter, features: { showChallenges } }, screen));
  expect(cards.flatMap(([card, isShown]) => (isShown ? card : [])).join(' ')).toBe(expected);
});

test.each(['desktop', 'mobile'] as const)(
  'on %s a first result ends the invitation to assess oneself',
  (screen) => {
    // Any timestamp will do, as the rule asks only whether there is one.
    const userAssessmentUpdatedAt = { seconds: 1 } as Timestamp;
    const user = { dialogueCounter: 1, features: { showChallenges: true }, userAssessmentUpdatedAt };
    expect(homeCards(user, screen)).toMatchObject({ selfAssessment: false, agenda: true });
  },
);

test('a wide screen shows highlights once the person has met a content', () => {
  expect(homeCards({ contentLiked: ['tip'] }, 'desktop').highlights).toBe(true);
});
