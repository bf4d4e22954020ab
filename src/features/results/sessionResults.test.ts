/*
 * Checks the score, the points and the effort lines computed from a session's record, and that a
 * session without keys has no results.
 */
import { expect, test } from 'vitest';
import { sessionResults } from './sessionResults';

/**
 * Only the number of entries counts, so the indexes serve as words.
 */
const words = (count: number) => Object.fromEntries(Array.from({ length: count }, (_, word) => [word, 1]));
const wordCollection = { keys: words(12), actions: words(30) };

// First 0.1 * 12 + 0.01 * 30 = 1.5, times 20 is 30 percent, and 4 + 131 - 120 = 15 points. Then 60
// keys would give 6, which is capped at 5, and an `xpEnd` of 0 gives no points.
test.each([
  [
    { wordCollection, xpStart: 120, xpEnd: 131 },
    { percentage: 30, points: 15 },
  ],
  [
    { wordCollection: { keys: words(60) }, xpStart: 120, xpEnd: 0 },
    { percentage: 100, points: 0 },
  ],
])('score and points of session %#', (dialogue, results) => {
  expect(sessionResults(dialogue)).toMatchObject(results);
});

test('a session without words has no results', () => {
  expect(sessionResults({})).toBeUndefined();
  expect(sessionResults({ wordCollection: { actions: words(5) } })).toBeUndefined();
});

test.each([
  [
    { dialogueStats: { counterQuestions: 5, counterResponses: 3, counterReflections: 0 } },
    ['✓ Interacted with 5 questions', '3 descriptive responses', 'Add more reflective articulations'],
  ],
  [{ dialogueEnded: true }, ['Reflection started', 'Finished the reflection', 'Keywords identified']],
])('the efforts of %j', (dialogue, lines) => {
  const efforts = sessionResults({ wordCollection, ...dialogue })?.efforts;
  expect(efforts?.map(({ text, isGood }) => (isGood ? `✓ ${text}` : text))).toEqual(lines);
});
