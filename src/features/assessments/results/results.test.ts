/*
 * Pins down how stored scores become the rows of a result and the axes of a radar. The cases dwell
 * on the edges: band limits, missing scores, texts that replace others, and damaged records.
 */
import { expect, test } from 'vitest';
import { bigFiveAxes, customAxes, permaAxes } from './radarAxes';
import { scoreBand, traitRows } from './traitRows';

// Each pair sits on both sides of a limit. The middle band includes 45 and 55, while 75 and 25
// belong to the outer bands.
test.each([
  [75, '75'],
  [74, '55'],
  [56, '55'],
  [55, '50'],
  [45, '50'],
  [44, '45'],
  [26, '45'],
  [25, '25'],
])('a score of %s lies in the band %s', (score, band) => expect(scoreBand(score)).toBe(band));

test("a questionnaire's text replaces the built-in one whole, and the rows keep the traits' order", () => {
  // Having O makes this a set of the five factors, so pP gets no row and the missing C gets 50.
  // The text for E has only a name; its ends fall back to Low and High, and the score of 80 finds
  // no verdict.
  const rows = traitRows({ userAssessment: { N: 0, E: 80, O: 56, pP: 10 } }, { E: { text: 'Drive' } });
  expect(rows).toMatchObject([
    { name: 'Openness', low: 'Closed', score: 56, verdict: 'You are often curious.' },
    { name: 'Conscientiousness', score: 50 },
    { name: 'Drive', low: 'Low', high: 'High', verdict: undefined, info: undefined },
    { name: 'Agreeableness' },
    { name: 'Neuroticism', score: 0, verdict: 'You are calm and resilient.' },
  ]);
});

test('partner scores are shown as they come, test by test', () => {
  // The 0 must survive as a real score, while the empty entry falls back to its key and to 50. The
  // O score is ignored because partner scores are present.
  const scores = { one: { a: { trait_name: 'Pace', test_name: 'One', value: 0 } }, two: { a: {} } };
  expect(traitRows({ scores, userAssessment: { O: 1 } })).toMatchObject([
    { name: 'Pace', info: 'One', score: 0 },
    { name: 'a', score: 50 },
  ]);
});

// Values that are not finite numbers give no row in userAssessment. In partner scores a damaged
// trait keeps its row with 50, but a test that is null has none.
test.each<[object, object[]]>([
  [{ userAssessment: 7 }, []],
  [{ userAssessment: { a: { b: 1 }, c: Number.NaN, d: 40 } }, [{ name: 'd', score: 40 }]],
  [{ scores: { one: null, two: { a: null } } }, [{ name: 'a', score: 50 }]],
  [
    { scores: { one: { a: { trait_name: {}, trait_description: {}, value: 'high' } } } },
    [{ name: 'a', description: '', score: 50 }],
  ],
])('of the damaged run %j only what can be drawn is', (run, rows) => {
  expect(traitRows(run)).toMatchObject(rows);
});

test('the radar draws only a missing score as the average, and turns "Neuroticism" round', () => {
  // N turns from 30 into 70, and the missing E becomes 50.
  expect(bigFiveAxes({ O: 80, C: 0, A: 65, N: 30 }).map(({ value }) => value)).toEqual([80, 0, 50, 65, 70]);
  expect(permaAxes({ pP: 0, pV: 30 }).map(({ value }) => value)).toEqual([0, 50, 50, 50, 50, 30]);
});

// Twelve characters fit whole; thirteen are cut to eleven and dots. The scored c has no name,
// which gives an empty list, whereas no matching score gives undefined.
test.each([
  [
    { a: 0, b: 70, c: 20 },
    [
      { label: 'Twelve chars', value: 0 },
      { label: 'Thirteen ch...', value: 70 },
    ],
  ],
  [{ c: 20 }, []],
  [{ O: 50 }, undefined],
])('the axes of a custom questionnaire for the scores %j', (scores, axes) => {
  expect(customAxes(scores, { a: { text: 'Twelve chars' }, b: { text: 'Thirteen char' }, c: {} })).toEqual(
    axes,
  );
});
