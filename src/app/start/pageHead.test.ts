/*
 * Checks that the title and the number of entries follow from how much of a branding set is filled
 * in.
 */
import { expect, test } from 'vitest';
import { pageHead } from './pageHead';

// 'Hi' does not count as a title, and an image adds a sixth entry to the usual five.
test.each([
  [{}, 'Plain', 0],
  [{ programTitle: 'Hi' }, 'Plain', 0],
  [{ programTitle: 'North' }, 'North - AI Coaching', 5],
  [
    { programTitle: 'North', programSubTitle: 'Lead well', programImage: 'https://a/b' },
    'North - Lead well',
    6,
  ],
])('the set %j gives the title "%s" and %i entries', (set, title, entries) => {
  const head = pageHead(set, 'Plain');
  expect(head.title).toBe(title);
  expect(head.entries).toHaveLength(entries);
});
