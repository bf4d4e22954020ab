import {
  arrayRemove,
  arrayUnion,
  deleteDoc,
  deleteField,
  doc,
  FieldPath,
  getDocFromServer,
  increment,
  runTransaction,
  serverTimestamp,
  setDoc,
  updateDoc,
  writeBatch,
} from 'firebase/firestore';
import { expect, test } from 'vitest';
import { rulesWith } from './testing/serveFirestore';
import { startForTest } from './testing/startForTest';

const BEFORE = { n: 1, tags: ['a', 'b', 'a'], map: { kept: true, inner: 1 } };
const NOW = new Date('2024-05-05T09:00:00Z');

test.each([
  ['a dotted path', { 'map.inner': 2 }, { map: { kept: true, inner: 2 } }],
  ['a whole map', { map: { inner: 2 } }, { map: { inner: 2 } }],
  ['a path through a number', { 'n.deep': 'é😀' }, { n: { deep: 'é😀' } }],
  ['a deletion', { 'map.inner': deleteField(), 'no.such': deleteField() }, { map: { kept: true } }],
  ['increments', { n: increment(0.5), fresh: increment(2) }, { n: 1.5, fresh: 2 }],
  ['an array union', { tags: arrayUnion('b', 'c', 'c') }, { tags: ['a', 'b', 'a', 'c'] }],
  ['an array removal', { tags: arrayRemove('a') }, { tags: ['b'] }],
  ['a server timestamp', { at: serverTimestamp() }, { at: NOW }],
])('an update with %s', async (_name, update, changed) => {
  const { connect, documents } = await startForTest({ clock: { now: () => NOW } });
  documents.commit([{ path: 'things/a', set: BEFORE }]);
  await updateDoc(doc(connect(), 'things/a'), update);
  expect(documents.get('things/a')).toEqual({ ...BEFORE, ...changed });
});

test('set replaces, a merge reaches into maps, odd keys stay whole, and delete removes', async () => {
  const { connect, documents } = await startForTest();
  const thing = doc(connect(), 'things/a');
  await setDoc(thing, BEFORE);
  await setDoc(thing, { map: { kept: true } });
  await setDoc(thing, { map: { 'a.b`c': 1 } }, { merge: true });
  await updateDoc(thing, new FieldPath('map', 'a.b`c'), increment(1));
  expect(documents.get('things/a')).toEqual({ map: { kept: true, 'a.b`c': 2 } });
  await deleteDoc(thing);
  expect((await getDocFromServer(thing)).exists()).toBe(false);
});

test('a batch that updates a missing document applies nothing', async () => {
  const { connect, documents } = await startForTest();
  const database = connect();
  const batch = writeBatch(database)
    .set(doc(database, 'things/a'), {})
    .update(doc(database, 'things/b'), { n: 1 });
  await expect(batch.commit()).rejects.toMatchObject({ code: 'not-found' });
  expect(documents.isEmpty()).toBe(true);
});

test('a document of more than 1 MiB is refused', async () => {
  const { connect } = await startForTest();
  const write = setDoc(doc(connect(), 'things/a'), { text: 'x'.repeat(1024 * 1024) });
  await expect(write).rejects.toMatchObject({ code: 'invalid-argument' });
});

test('the neighbours of a refused write are applied exactly once', async () => {
  const rules = rulesWith('match /users/{uid} { allow write: if request.auth.uid == uid; }');
  const { connect, documents } = await startForTest({ rules });
  const database = connect('ana');
  const count = (uid: string) => setDoc(doc(database, 'users', uid), { n: increment(1) }, { merge: true });
  const outcomes = await Promise.allSettled(['ana', 'ben', 'ana', 'ana'].map(count));
  expect(outcomes.map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'fulfilled', 'fulfilled']);
  expect(documents.list('users')).toEqual([{ id: 'ana', path: 'users/ana', data: { n: 3 } }]);
});

test.each([
  ['changed', { n: 1 }],
  ['created', undefined],
])('a transaction starts again when what it has read is %s meanwhile', async (_name, initial) => {
  const { connect, documents } = await startForTest();
  if (initial) documents.commit([{ path: 'things/a', set: initial }]);
  const database = connect();
  await runTransaction(database, async (transaction) => {
    const read = await transaction.get(doc(database, 'things/a'));
    documents.commit([{ path: 'things/a', set: { n: 10 } }]);
    transaction.set(doc(database, 'things/copy'), read.data() ?? {});
  });
  expect(documents.get('things/copy')).toEqual({ n: 10 });
});

test('a token that is not valid is refused, not taken for nobody', async () => {
  const { connect } = await startForTest({ readToken: () => undefined });
  const database = connect('forged');
  const read = runTransaction(database, (transaction) => transaction.get(doc(database, 'things/a')), {
    maxAttempts: 1,
  });
  await expect(read).rejects.toMatchObject({ code: 'unauthenticated' });
});
