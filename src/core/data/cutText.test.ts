/*
 * Pins where a cut may fall. A limit inside a character drops the whole character, with
 * `Intl.Segmenter` and without it.
 */
import { expect, test, vi } from 'vitest';
import { cutText, firstCharacters } from './cutText';

test.each([
  ['abc', 3, 'abc'],
  ['abcd', 3, 'abc'],
  ['ab😀', 3, 'ab'],
  ['ab😀c', 4, 'ab😀'],
  ['a👩‍👩‍👧b', 6, 'a'],
  ['cafe\u0301s', 4, 'caf'],
])('"%s" cut to %i', (text, longest, expected) => {
  expect(cutText(text, longest)).toBe(expected);
});

test('a limit that counts an emoji as one', () => {
  expect(firstCharacters('a😀b😀', 3)).toBe('a😀b');
  expect(firstCharacters('a👩‍👩‍👧b', 3)).toBe('a');
});

test('without a segmenter no emoji is halved either', async () => {
  // `cutText.ts` looks for the segmenter once, while it loads, so the module must be loaded anew
  // after this.
  vi.stubGlobal('Intl', {});
  vi.resetModules();
  const { cutText } = await import('./cutText');
  expect(['ab😀c', 'abcd'].map((text) => cutText(text, 3))).toEqual(['ab', 'abc']);
  vi.unstubAllGlobals();
});
