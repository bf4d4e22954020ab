/*
 * Checks how counted statements become a score, how the score selects a mindset, and which topics
 * are listed beside it.
 */
import { expect, test } from 'vitest';
import { mindsetOf, mindsetScore, topResponses } from './mindset';

/**
 * Kinds left out count 0, so `counts(0, 2)` means two statements of intention and no others.
 */
const counts = (...[positive, intention, neutral, negative]: number[]) => ({
  total: {
    positive: { engagements: positive ?? 0 },
    intention: { engagements: intention ?? 0 },
    neutral: { engagements: neutral ?? 0 },
    negative: { engagements: negative ?? 0 },
  },
});

// The first row is (2 * 14 + 6 + 4) / 40 = 0.95. The second, (14 + 1) / 20 = 0.75, and the fifth,
// (4 + 2) / 30 = 0.2, lie exactly on a border and must belong to the higher mindset.
test.each([
  [[2, 1, 1, 0], 0.95, 'Winning'],
  [[1, 0, 0, 1], 0.75, 'Winning'],
  [[0, 3, 3, 0], 0.5, 'Acting'],
  [[0, 1, 2, 1], 0.375, 'Thinking'],
  [[0, 0, 1, 2], 0.2, 'Thinking'],
  [[0, 0, 0, 3], 0.1, 'Feeling'],
  [[0, 0, 0, 0], undefined, 'Thinking'],
])('the statements %j score %s: %s', (statements, ...expected) => {
  const score = mindsetScore(counts(...statements));
  expect([score, mindsetOf(score).word]).toEqual(expected);
});

test('a topic is named once, and the prevailing mindset stands out only where there is a score', () => {
  const topics = {
    '1stRank': {
      positive: { value: 'health_sleep', title: '-' },
      intention: { value: 'work', title: 'My Job' },
      neutral: { value: 'work' },
      negative: { value: '' },
    },
  };
  // A title of one character gives way to the end of the value, "sleep". The neutral "work" is
  // dropped as a repetition, the empty value as no topic. The score is 12 / 20 = 0.6, hence
  // Acting.
  expect(topResponses({ ...topics, ...counts(0, 2) })).toMatchObject([
    { word: 'Winning', topic: 'sleep', prevails: false },
    { word: 'Acting', topic: 'My Job', prevails: true },
  ]);
  // Without a score `mindsetOf` falls back to Thinking, yet that line must not stand out.
  expect(topResponses({ '1stRank': { neutral: { value: 'work' } } })).toMatchObject([{ prevails: false }]);
});
