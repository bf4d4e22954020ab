/*
 * Checks which slider range a stored rating yields and which labels a likert question shows.
 */
import { expect, test } from 'vitest';
import { answerOptions, scaleOf } from './questions';

// An end of 0 counts as unset, so -4 to 0 becomes -4 to 5, with the slider at 3.
test.each([
  [undefined, undefined, { min: 1, max: 5, initial: 3 }],
  [0, 10, { min: 0, max: 10, initial: 5 }],
  [-4, 0, { min: -4, max: 5, initial: 3 }],
  [undefined, 2, { min: 1, max: 2, initial: 2 }],
  [9, 3, undefined],
])('a rating from %s to %s', (scalePointsStart, scalePointsEnd, scale) => {
  expect(
    scaleOf({ id: 'q', type: 'rating', pointsScaleRating: {}, scalePointsStart, scalePointsEnd }),
  ).toEqual(scale);
});

// Entry 0 is skipped, and an empty label gives way to the default.
test('the own labels of a likert question are counted from 1', () => {
  const options = answerOptions({ id: 'q', type: 'likert', answers: ['unused', 'Never', '', 'Sometimes'] });
  expect(options.map(({ text }) => text)).toEqual([
    'Never',
    'Disagree',
    'Sometimes',
    'Agree',
    'Strongly agree',
  ]);
});
