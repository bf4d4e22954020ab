/*
 * Checks which earned badges are listed, in what order, and which count as the latest. The helper
 * turns a short string into badges and hands them over oldest first, so the expected order can
 * only come from sorting by time.
 */
import { Timestamp } from 'firebase/firestore';
import { expect, test } from 'vitest';
import { type Badge, earnedBadges } from './badgeLists';
import { milestones } from './milestones';

/** Newest first. The letter is the family, "t" that of the total; "?" is still open, "-" has no picture. */
const badges = (ids: string): Badge[] =>
  ids
    .split(' ')
    .map((id, age) => ({
      id,
      family: id.startsWith('t') ? 'total' : id.charAt(0),
      category: id.startsWith('t') ? 'total' : 'leadership_category',
      completed: !id.endsWith('?'),
      iconUrl: id.endsWith('-') ? '' : 'https://example.com/badge.png',
      createdAt: Timestamp.fromMillis(1000 - age),
    }))
    .reverse();

// The count ends the list only once a total badge has been met. In the last row a1 and b1 are both
// listed despite a count of 1, and t1 then stops the loop; in the row before, t1 comes first and
// stops it at one.
test.each([
  ['a1 b1 a2', 'all', 10, 'b1 a1', 'a1', undefined],
  ['a1 b1 a2 a3', 'a', 10, 'a1 a2 a3', 'a1', undefined],
  ['a1 a2 a3 a4 a5 a6', 'a', 10, 'a1 a2 a3 a4 a5', 'a1', undefined],
  ['t1? a1- t2 a2 t3', 'all', 10, 'a2 t2', 'a2', 't2'],
  ['t1 a1', 'all', 1, 't1', 'a1', 't1'],
  ['a1 b1 t1 c1', 'all', 1, 'b1 a1', 'a1', 't1'],
])('of "%s" the family %s lists %i as "%s"', (ids, family, count, ...expected) => {
  const { list, latest, latestTotal } = earnedBadges(badges(ids), family, count);
  expect([list.map(({ id }) => id).join(' '), latest?.id, latestTotal?.id]).toEqual(expected);
});

// The only badge is still open, so the earned list is empty and the fixed starting badge takes its
// place.
test('somebody who has earned nothing has at least started', () => {
  expect(milestones(badges('t1?'), 'all', 1)).toMatchObject([
    { description: 'Started the Journey with Velmo' },
  ]);
});
