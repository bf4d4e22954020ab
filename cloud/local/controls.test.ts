import { emailOf, PASSWORD, testCloud } from '@testing/testCloud';
import { doc, getDocFromServer, onSnapshot, serverTimestamp, updateDoc } from 'firebase/firestore';
import { expect, test } from 'vitest';

const cloud = testCloud();
const MAY = new Date('2024-05-05T09:00:00Z');

test('a fixture reaches an open page, and reads back as it was given', async () => {
  const { gateway } = await cloud.person('ana');
  let seen: Date | undefined;
  const stop = onSnapshot(doc(gateway.db, 'users/ana'), (snapshot) => {
    seen = snapshot.get('visits')?.[0].at.toDate();
  });

  const fields = { visits: [{ at: { $time: MAY.toISOString() }, note: null }] };
  await cloud.put({ 'users/ana': fields });
  await expect.poll(() => seen).toEqual(MAY);
  stop();
  expect(await cloud.document('users/ana')).toEqual(fields);
  expect(await cloud.call('documents?path=users')).toEqual({ ana: fields });
  expect(await cloud.document('users/nobody')).toBeUndefined();
});

test('"clear" leaves only what comes with it', async () => {
  await cloud.person('ana');
  await cloud.fixture({ clear: true, documents: { 'users/ben': {} } });
  expect(await cloud.collection('users')).toEqual([{ id: 'ben' }]);
  await expect(cloud.signIn({ email: emailOf('ana'), password: PASSWORD })).rejects.toThrow(
    'invalid-credential',
  );
});

test.each([
  [{ documents: { users: {} } }, 'path of a collection'],
  [{ documents: { 'users/ben': { at: { $time: 'soon' } } } }, 'A time is written as'],
  [{ document: {} }, 'document'],
  [
    { accounts: ['b', 'c'].map((uid) => ({ uid, email: 'same@example.com', password: PASSWORD })) },
    'Two accounts',
  ],
])('the faulty fixture %j is refused whole', async (fixture, reason) => {
  await cloud.put({ 'users/ana': {} });
  await expect(cloud.call('fixture', { clear: true, ...fixture })).rejects.toThrow(
    new RegExp(`400.*${reason}`),
  );
  expect(await cloud.collection('users')).toEqual([{ id: 'ana' }]);
});

test('the server stamps writes by the clock that was set, until it is given back', async () => {
  const record = doc((await cloud.person('ana')).gateway.db, 'users/ana');
  async function minutesAfter(time: Date) {
    await updateDoc(record, { lastEngagement: serverTimestamp() });
    const stamp = (await getDocFromServer(record)).get('lastEngagement').toMillis();
    return Math.abs(Math.trunc((stamp - time.getTime()) / 60_000));
  }

  await cloud.setClock(MAY);
  expect(await minutesAfter(MAY)).toBe(0);
  await cloud.setClock();
  expect(await minutesAfter(new Date())).toBe(0);
});
