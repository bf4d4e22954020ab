/*
 * Checks the text, size and rotation of the words from three lists at a base size of 30.
 */
import { expect, test } from 'vitest';
import { cloudWords } from './cloudWords';

test('words shrink with their rank until they could not be read', () => {
  const words = cloudWords(
    { tagsPrimary: ['work', 'sleep'], tagsSecondary: ['walk', 'ask'], tagsThird: [...'abcdefg'] },
    30,
  );
  // "g" is missing: 30 - 4 * 6 gives 6, below the smallest size of 10.
  expect(words.map(({ text, size, rotate }) => `${text} ${size} ${rotate}`).join(', ')).toBe(
    'Work 60 0, Sleep 55 0, walk 30 0, ask 28 0, a 30 0, b 26 90, c 22 90, d 18 270, e 14 360, f 10 450',
  );
});
