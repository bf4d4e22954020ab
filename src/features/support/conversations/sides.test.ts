import { expect, test } from 'vitest';
import type { SessionUser } from '@/core/data/records/user';
import { boxKeys, whoIsTold } from './sides';

const ulla = { uid: 'ulla', username: 'Ulla', roles: [], groups: ['#A', '$$EXTEND', '#B', '#C'] };
const kim = { uid: 'kim', roles: ['REMOTECOACH'], ownedGroups: ['#B', '#C', '#D'] };
const admin = { uid: 'admin', roles: ['ADMIN'] };
const as = (person: object) => person as SessionUser;

test.each([
  { writer: kim, user: ulla, owners: ['kim', 'max'], told: ['ulla Ulla kim'] },
  { writer: ulla, user: ulla, owners: ['kim', 'max'], told: ['kim Coach kim', 'max Coach max'] },
  { writer: ulla, user: ulla, owners: ['default'], told: ['default Coach default'] },
  { writer: ulla, user: ulla, owners: undefined, told: ['default User Service default'] },
  { writer: kim, user: kim, owners: ['kim', 'max'], told: ['max Coach max'] },
  { writer: kim, user: kim, owners: ['kim'], told: ['default User Service default'] },
])(
  '$writer.uid writes in the conversation of $user.uid, with the owners $owners',
  ({ writer, user, owners, told }) => {
    const all = whoIsTold(as(writer), as(user), owners);
    expect(all.map(({ receiver, coachId }) => `${receiver.uid} ${receiver.username} ${coachId}`)).toEqual(
      told,
    );
  },
);

const ALL = ['default', '#A', '#B', '#C'];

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
  expect(new Set(place?.keys)).toEqual(new Set(keys));
});

test('a coach without a team of the client has no box', () => {
  expect(boxKeys(as({ ...kim, ownedGroups: ['#D'] }), ulla, '#A', true)).toBeUndefined();
});

test("a person's box finds the conversations of her brand, however many teams she is in", () => {
  const joiner = as({ ...ulla, groups: Array.from({ length: 12 }, (_, index) => `#${index}`) });
  const place = boxKeys(joiner, joiner, '#BRAND');
  expect(place).toMatchObject({ key: '#BRAND', keys: expect.arrayContaining(['default', '#BRAND']) });
  expect(place?.keys).toHaveLength(9);
});
