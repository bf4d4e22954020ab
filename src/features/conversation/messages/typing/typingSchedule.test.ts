/*
 * Checks when sentences start and stand complete, spoken and muted.
 */
import { expect, test } from 'vitest';
import { typingSchedule } from './typingSchedule';

const ofLength = (length: number) => 'a'.repeat(length);
/**
 * 450 characters with a full stop at 300, so 300 are spoken: the pause is 300 * 60 + 1000 = 19,000
 * ms, or 300 * 20 + 1000 = 7000 muted.
 */
const LONG = `${ofLength(300)}. ${ofLength(148)}`;
const timesOf = (kind: string, sentences: string[], muted = false) =>
  typingSchedule(sentences, muted).flatMap((step) => (step.kind === kind ? step.at : []));

test.each([
  [[20, 40, 10].map(ofLength), false, [0, 2200, 5600]],
  [[20, 40, 10].map(ofLength), true, [0, 1600, 3800]],
  [['?', 'Next'], false, [0, 1060]],
  [[LONG, 'Next'], false, [0, 19_000]],
  [[LONG, 'Next'], true, [0, 7000]],
  [[`Early stop. ${ofLength(440)}`, 'Next'], false, [0, 25_000]],
])('sentences start after a pause for the one before (%#)', (sentences, muted, starts) => {
  expect(timesOf('start', sentences, muted)).toEqual(starts);
});

test('a very long sentence is typed as far as it is spoken, unless it is the last', () => {
  // The first stops at its 300 spoken letters; the last types all 450, which takes 4500 ms.
  expect(timesOf('complete', [LONG, LONG])).toEqual([3000, 19_000 + 4500]);
});
