/*
 * Checks which key a chat box writes with and under which keys it searches, for coaches, admins
 * and people in their own box.
 */
import { expect, test } from 'vitest';
import type { SessionUser } from '@/core/data/records/user';
import { boxKeys } from './sides';

/**
 * `$$EXTEND` is missing from every expected list below: it is a group, but doesn't count as a
 * team.
 */
const ulla = { uid: 'ulla', username: 'Ulla', roles: [], groups: ['#A', '$$EXTEND', '#B', '#C'] };
/**
 * Shares #B and #C with the client. #D is his but not hers, so it must never become a key.
 */
const kim = { uid: 'kim', roles: ['REMOTECOACH'], ownedGroups: ['#B', '#C', '#D'] };
const admin = { uid: 'admin', roles: ['ADMIN'] };
const as = (person: object) => person as SessionUser;

const ALL = ['default', '#A', '#B', '#C'];

// For example, 'Unsorted' is no team of the client: the coach falls back to #B, the first shared
// team, and the admin, who owns none, to 'default'. In the last row the client writes in her own
// box, where the coach mode makes the given key count for nothing.
test.each([
  { writer: kim, given: '#C', key: '#C', keys: ['#B', '#C'] },
  { writer: kim, given: '', key: '#B', keys: ['#B', '#C'] },
  { writer: kim, given: 'Unsorted', key: '#B', keys: ['#B', '#C'] },
  { writer: kim, given: '#D', key: '#B', keys: ['#B', '#C'] },
  { writer: kim, given: 'default', key: '#B', keys: ['#B', '#C'] },
  { writer: admin, given: 'Unsorted', key: 'default', keys: ALL },
  { writer: admin, given: '#A', key: '#A', keys: ALL },
  { writer: { ...admin, ownedGroups: ['#C'] }, given: '', key: '#C', keys: ALL },
  { writer: { ...admin, ownedGroups: ['#C'] }, given: 'default', key: 'default', keys: ALL },
  { writer: ulla, given: '#B', key: 'default', keys: ALL },
])('the coach box of $writer.uid that is given "$given" writes with $key', ({ writer, given, key, keys }) => {
  const place = boxKeys(as(writer), ulla, given, true);
  expect(place?.key).toBe(key);
  // Compared as sets, since the order differs: given #C, the coach's keys come as #C, #B.
  expect(new Set(place?.keys)).toEqual(new Set(keys));
});

test('a coach without a team of the client has no box', () => {
  expect(boxKeys(as({ ...kim, ownedGroups: ['#D'] }), ulla, '#A', true)).toBeUndefined();
});

test("a person's box finds the conversations of her brand, however many teams she is in", () => {
  // None of the twelve teams is #BRAND, so the key is accepted without membership.
  const joiner = as({ ...ulla, groups: Array.from({ length: 12 }, (_, index) => `#${index}`) });
  const place = boxKeys(joiner, joiner, '#BRAND');
  expect(place).toMatchObject({ key: '#BRAND', keys: ['default', '#BRAND', ...(joiner.groups ?? [])] });
});
