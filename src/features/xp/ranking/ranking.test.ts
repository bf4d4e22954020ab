/*
 * Runs `ranking` on boards written as short strings, for a person "me" whose session holds 50
 * points, and compares the podium and the own place.
 */
import { expect, test } from 'vitest';
import { ranking } from './ranking';

/** "Name points"; a star marks staff, a dash somebody without a name. */
const board = (rows: string) =>
  rows.split(', ').map((row) => {
    const [id = '', points] = row.split(' ');
    return {
      userId: id,
      board: 'b',
      name: id.replace(/[*-]/, ''),
      points: Number(points),
      staff: id.endsWith('*'),
    };
  });

// Only more points put a rival ahead, so "me" passes Cy at 50 each. In the sixth case the board
// still says 30, but the 50 of the session count. In the last one the own entry is missing, and
// four rivals ahead make place 5.
test.each([
  ['Ana 90, Ben 80, me 50, Cy 10', 'Ana 90, Ben 80, Me 50', undefined],
  ['Ana 90, Ben 80, Cy 70, me 50', 'Ana 90, Ben 80, Cy 70', 4],
  ['Ana 90, Ben 80, Cy 50, me 50', 'Ana 90, Ben 80, Me 50', undefined],
  ['Tess* 99, - 90, Ben 80, me 50', 'User_2 90, Ben 80, Me 50', undefined],
  ['Tess* 99, me 50, Ben 10', 'Me 50, Ben 10, Tess 99', undefined],
  ['Ana 40, me 30', 'Me 50, Ana 40', undefined],
  ['Ana 90, Ben 80, Cy 70, Di 60', 'Ana 90, Ben 80, Cy 70', 5],
])('with 50 points among "%s"', (rows, ...expected) => {
  const { podium, ownPlace } = ranking(board(rows), { uid: 'me', points: 50 });
  expect([podium.map(({ name, points }) => `${name} ${points}`).join(', '), ownPlace]).toEqual(expected);
});
