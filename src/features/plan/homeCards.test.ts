import { expect, test } from 'vitest';
import { homeCards } from './homeCards';

test.each([
  ['desktop', undefined, true, 'agenda challenges tutorials'],
  ['desktop', 4, true, 'agenda vision challenges achievements tutorials'],
  ['desktop', 5, true, 'vision challenges achievements'],
  ['desktop', 1, false, 'vision tutorials'],
  ['mobile', undefined, true, 'agenda vision'],
  ['mobile', 2, true, 'agenda vision'],
  ['mobile', 3, true, 'vision achievements'],
  ['mobile', 5, true, 'vision engagement achievements'],
  ['mobile', 6, true, 'vision challenges engagement achievements'],
  ['mobile', 6, false, 'vision achievements'],
] as const)('%s after %s chats, challenges %s: %s', (screen, dialogueCounter, showChallenges, expected) => {
  const cards = Object.entries(homeCards({ dialogueCounter, features: { showChallenges } }, screen));
  expect(cards.flatMap(([card, isShown]) => (isShown ? card : [])).join(' ')).toBe(expected);
});
