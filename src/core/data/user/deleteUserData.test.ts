/*
 * Runs `deleteUserData` against a test cloud, in runs that must succeed and runs that must be
 * refused. Both tests sign in an actor with certain rights, seed the same client, and read the
 * cloud back: nothing may be left after a success, and the full count must remain after a refusal.
 */
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { deleteUserData } from './deleteUserData';

const cloud = testCloud();
const STAFF = { roles: ['ADMIN'] };
const COACH = { ownedGroups: ['#TEAM'] };

async function seedClient(record: object) {
  const documents = {
    'users/client': { groups: ['#TEAM'], ...record },
    'users/client/badges/first': { done: true },
    'users/client/rankings/program': { userId: 'client' },
    'users/client/notificationsScheduled/alert': { userId: 'client' },
    'users/client/notificationsSent/alert': { userId: 'client' },
    'dialogues/chat': { userId: 'client' },
    'messages/hello': { userId: 'client' },
  };
  // The foreign message stays out of `documents`, so neither `left` nor `count` includes it.
  await cloud.put({ ...documents, 'messages/foreign': { userId: 'other' } });
  const left = async () =>
    (await Promise.all(Object.keys(documents).map((path) => cloud.document(path)))).filter(Boolean);
  return { left, count: Object.keys(documents).length };
}

test.each([
  ['staff', STAFF, {}],
  ['a coach with whom the chats are shared', COACH, { coachAccess: true }],
])("%s deletes all of a person's data, and nobody else's", async (_, actor, record) => {
  const { gateway } = await cloud.person('actor', actor);
  const { left } = await seedClient(record);
  // With `messages/hello` the client has 511 messages. `removeAll` writes at most 400 per batch,
  // so they need a second one with 111.
  await cloud.put(
    Object.fromEntries(Array.from({ length: 510 }, (_, n) => [`messages/${n}`, { userId: 'client' }])),
  );
  await deleteUserData(gateway, 'client');
  expect(await left()).toEqual([]);
  expect(await cloud.collection('messages')).toMatchObject([{ id: 'foreign' }]);
});

// The coach is stopped by the database's own permission error, the others by a sentence thrown
// before anything is removed. "anna" fails because an id needs more than four characters.
test.each([
  ['a coach with whom the chats are not shared', COACH, {}, 'client', /permission/i],
  ['staff, for an administrator', STAFF, { roles: ['ADMIN'] }, 'client', /staff accounts/],
  ['staff, for a member of the team', STAFF, { roles: ['TEAM'] }, 'client', /staff accounts/],
  ['staff, with a path for an id', STAFF, {}, 'client/badges/first', /not the id/],
  ['staff, with a short id', STAFF, {}, 'anna', /not the id/],
])('%s: it fails, and nothing is deleted', async (_, actor, record, uid, reason) => {
  const { gateway } = await cloud.person('actor', actor);
  const { left, count } = await seedClient(record);
  await expect(deleteUserData(gateway, uid)).rejects.toThrow(reason);
  expect(await left()).toHaveLength(count);
});
