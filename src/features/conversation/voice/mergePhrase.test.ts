/*
 * Pins how a phrase joins the text: trimmed, with a small first letter, and without repeating it.
 */
import { expect, test } from 'vitest';
import { mergePhrase } from './mergePhrase';

test.each([
  [' I feel ', 'Tired today', 'I feel tired today'],
  ['I feel', 'I feel tired', 'I feel tired'],
  ['', 'Hello there', 'Hello there'],
  ['I feel', '', 'I feel'],
])('%j and %j give %j', (existing, phrase, merged) => {
  expect(mergePhrase(existing, phrase)).toBe(merged);
});
