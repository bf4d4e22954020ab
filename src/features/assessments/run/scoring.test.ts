/*
 * Checks `scoreRun` for each way of scoring: Big Five and custom scores walk from 50, while
 * PERMA-V and other categories take a mean. The inputs sit at the limits, where clipping and
 * rounding set in.
 */
import { expect, test } from 'vitest';
import type { Weights } from '@/core/data/records/questionnaire';
import { scoreRun } from './scoring';

const answer = (weights: Weights | undefined, factor = 1) => ({ weights, factor });
const times = (count: number, weights: Weights, factor = 1) => Array(count).fill(answer(weights, factor));
const MIDDLE = { O: 50, C: 50, E: 50, A: 50, N: 50 };
/**
 * A PERMA-V key that no answer weighs still appears, as 0.
 */
const NOTHING = { pP: 0, pE: 0, pR: 0, pM: 0, pA: 0, pV: 0 };

// A step is weight * factor * 10 / number of answers. Twelve answers of 6 add 5 each, so 50 grows
// to 110 and is stored as 95; one step of 10 / 3 gives 53.3, hence 54.
test.each([
  ['an overshoot becomes 95', times(12, { E: 6 }), { E: 95 }],
  ['exactly 100 stays', times(12, { E: 5 }), { E: 100 }],
  ['below 0 becomes 0', times(3, { N: 6 }, -2), { N: 0 }],
  ['the noise of arithmetic wins no point', times(7, { O: 3 }), { O: 80 }],
  ['a fraction is rounded up', [answer({ C: 1 }), answer(undefined), answer({ A: 6 }, 0)], { C: 54 }],
  ['nothing is clipped on the way', [answer({ O: 12 }), answer({ O: -6 })], { O: 80 }],
  ['other keys are ignored', [answer({ pP: 5 })], {}],
])('Big Five: %s', (_, answers, moved) => {
  expect(scoreRun('OCEAN', answers)).toEqual({
    category: 'OCEAN',
    type: 'onboardingQuiz',
    userAssessment: { ...MIDDLE, ...moved },
  });
});

// Here each step is clipped: 50 + 50 reaches 100 and is held at 98, then -10 leaves 88.
test.each([
  ['held at 98, and moved on from there', [answer({ x: 10 }), answer({ x: -2 })], { x: 88 }],
  ['held at 2', [answer({ x: -10 }, 2)], { x: 2 }],
  ['above 99 becomes 95, below 1 becomes 5', [answer({ x: 4.95, y: -4.95 })], { x: 95, y: 5 }],
  [
    'a key that is only named stays in the middle',
    [answer({ x: 0 }), answer({ 'a.b': 2 })],
    { x: 50, 'a.b': 60 },
  ],
  ['no weights, no scores', [answer(undefined)], {}],
])('custom: %s', (_, answers, userAssessment) => {
  expect(scoreRun('CUSTOM', answers)).toEqual({ category: 'CUSTOM', type: 'onboardingQuiz', userAssessment });
});

// A negative weight gives -10 * (3 - 10) = 70, where +10 gives 30.
test.each([
  ['the mean of a key, rounded up', [answer({ pP: 1 }, 7), answer({ pP: 1, pE: 0 }, 8)], { pP: 8 }],
  [
    'a 0 counts, an answer about another key does not',
    [answer({ pP: 10, pE: 10 }, 8), answer({ pP: 10 }, 0)],
    { pP: 40, pE: 80 },
  ],
  [
    'a negative weight turns round its own key only',
    [answer({ pP: -10, pE: 10, pR: -10 }, 3)],
    { pP: 70, pE: 30, pR: 70 },
  ],
])('PERMA-V: %s', (_, answers, scored) => {
  expect(scoreRun('PERMA-V', answers)).toEqual({
    category: 'PERMA-V',
    type: 'self-assessement',
    userAssessment: { ...NOTHING, ...scored },
  });
});

// The mean for `d` is 10 * 10 = 100, which the custom limit turns into 95.
test('any other category is averaged, and stored like a custom one', () => {
  expect(scoreRun('DISC', [answer({ d: 10, i: 5 }, 10)])).toMatchObject({
    category: 'CUSTOM',
    userAssessment: { d: 95, i: 50 },
  });
});
