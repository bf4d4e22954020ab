/*
 * Runs the reading helpers against the test cloud: one-time reads with `get` and `getAll`, and
 * lists followed with `watchAll`. The tests switch the connection off and on to tell what the
 * device holds from what the server has confirmed.
 */
import { testCloud } from '@testing/testCloud';
import { expect, test, vi } from 'vitest';
import type { ProgramRecord } from '../records/catalogue';
import type { FirebaseGateway } from './createGateway';
import { get, getAll, query, type WithId, watchAll, where } from './database';

const cloud = testCloud();
const activePrograms = (gateway: FirebaseGateway) =>
  query(gateway.leadershipCategories(), where('active', '==', true));
const putProgram = (id: string, text: string, active = true) =>
  cloud.put({ [`leadership_categories/${id}`]: { text, active } });

function follow(gateway: FirebaseGateway) {
  // One object, overwritten at each report, so that a poll on it sees the latest rows.
  const seen = { rows: [] as WithId<ProgramRecord>[], confirmed: undefined as boolean | undefined };
  watchAll(activePrograms(gateway), (rows, confirmed) => Object.assign(seen, { rows, confirmed }), vi.fn());
  return seen;
}

test('without a connection, one-time reads fail although the device holds the answer', async () => {
  const { gateway } = await cloud.person('anna');
  await putProgram('a', 'Focus');
  const seen = follow(gateway);
  // Waits until the device holds the row; otherwise the failure below would prove nothing about
  // stored answers.
  await expect.poll(() => seen.rows).toHaveLength(1);

  await cloud.goOffline(gateway);
  await expect(getAll(activePrograms(gateway))).rejects.toMatchObject({ code: 'unavailable' });
  await expect(get(gateway.user('anna'))).rejects.toMatchObject({ code: 'unavailable' });
});

test('a field that was emptied to null is missing, while other empty values and lists stay', async () => {
  const { gateway } = await cloud.person('anna');
  // The null inside the list must survive, unlike the two null fields added below.
  const kept = { userId: 'anna', isCoach: false, message: '', buttons: [{ title: 'Yes', payload: null }] };
  await cloud.put({ 'messages/one': { ...kept, voteUser: null, intentUser: { text: null } } });
  // Changes only the expectation, as the record is already written: `voteUser` vanishes, and
  // `intentUser` stays as an empty object.
  Object.assign(kept, { intentUser: {} });
  expect(await get(gateway.message('one'))).toStrictEqual(kept);
  expect(await getAll(query(gateway.messages(), where('userId', '==', 'anna')))).toStrictEqual([
    { ...kept, id: 'one' },
  ]);
});

test('an empty list is confirmed only by the server', async () => {
  const { gateway } = await cloud.person('anna');
  await cloud.goOffline(gateway);
  const seen = follow(gateway);
  await expect.poll(() => seen).toEqual({ rows: [], confirmed: false });
  await cloud.goOnline(gateway);
  await expect.poll(() => seen).toEqual({ rows: [], confirmed: true });
});

test('a followed list takes in each change, and untouched rows keep their identity', async () => {
  const { gateway } = await cloud.person('anna');
  await Promise.all([putProgram('b', 'Balance'), putProgram('c', 'Clarity'), putProgram('d', 'Drive')]);
  const seen = follow(gateway);
  await expect.poll(() => seen.rows).toHaveLength(3);
  // Clarity is second among b, c and d. Later b leaves and a joins, so it is second again among a,
  // c and d.
  const clarity = seen.rows[1];

  await Promise.all([
    putProgram('a', 'Agility'),
    putProgram('b', 'Balance', false),
    putProgram('d', 'Daring'),
  ]);
  await expect.poll(() => seen.rows.map(({ text }) => text)).toEqual(['Agility', 'Clarity', 'Daring']);
  // `toBe` compares identity: an equal copy of the row would fail here.
  expect(seen.rows[1]).toBe(clarity);
});
