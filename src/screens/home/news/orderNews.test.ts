/*
 * Checks that positions up to 2, including 0, are pinned and reversed, while higher or absent
 * positions follow in their given order.
 */
import { expect, test } from 'vitest';
import { orderNews } from './orderNews';

test.each([
  [
    [4, 1, 2],
    [2, 1, 4],
  ],
  [
    [undefined, 3, 0],
    [0, undefined, 3],
  ],
])('articles at positions %j, newest first, are shown as %j', (positions, expected) => {
  const shown = orderNews(positions.map((position) => ({ position })));
  expect(shown.map(({ position }) => position)).toEqual(expected);
});
