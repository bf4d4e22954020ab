import { scratchFolder } from '@testing/scratchFolder';
import {
  collection,
  collectionGroup,
  disableNetwork,
  doc,
  enableNetwork,
  limit,
  onSnapshot,
  orderBy,
  type Query,
  query,
  serverTimestamp,
  setDoc,
  where,
} from 'firebase/firestore';
import { expect, test } from 'vitest';
import { rulesWith } from './testing/serveFirestore';
import { startForTest } from './testing/startForTest';

/** Keeps each result that the server has confirmed, as "a1 b2" (id and rank), and the code of a refusal. */
function watch(watched: Query) {
  const seen: string[] = [];
  onSnapshot(
    watched,
    { includeMetadataChanges: true },
    ({ docs, metadata }) => {
      const result = docs.map((found) => found.id + found.get('rank')).join(' ');
      if (!metadata.fromCache && result !== seen.at(-1)) seen.push(result);
    },
    ({ code }) => seen.push(code),
  );
  return { seen, shows: (result: string) => expect.poll(() => seen.at(-1)).toBe(result) };
}

const goal = (id: string, rank: number, owner = 'ana') => ({ path: `goals/${id}`, set: { rank, owner } });

test.each([
  ['streaming', {}],
  ['long polling', { experimentalForceLongPolling: true }],
])('a window follows what enters, moves and leaves, by %s', async (_name, settings) => {
  const { connect, documents } = await startForTest();
  documents.commit([goal('a', 2), goal('b', 4), goal('c', 6)]);
  const { shows } = watch(query(collection(connect('ana', settings), 'goals'), orderBy('rank'), limit(2)));
  await shows('a2 b4');
  documents.commit([goal('d', 1)]);
  await shows('d1 a2');
  documents.commit([goal('d', 9)]);
  await shows('a2 b4');
  documents.commit([{ path: 'goals/a', remove: true }, goal('b', 7)]);
  await shows('c6 b7');
});

test('overlapping listeners see a batch as one step, and see everything go', async () => {
  const { connect, documents } = await startForTest();
  documents.commit([goal('a', 1)]);
  const database = connect();
  const own = watch(query(collection(database, 'goals'), where('owner', '==', 'ana')));
  const all = watch(collectionGroup(database, 'goals'));
  await Promise.all([own.shows('a1'), all.shows('a1')]);
  documents.commit([goal('a', 2, 'ben'), goal('b', 3), { path: 'users/u/goals/c', set: { rank: 4 } }]);
  await all.shows('a2 b3 c4');
  documents.clear();
  await Promise.all([own.shows(''), all.shows('')]);
  expect(own.seen).toEqual(['a1', 'b3', '']);
  expect(all.seen).toEqual(['a1', 'a2 b3 c4', '']);
});

test('a listener on a document sees it come and go while the clock is moved back', async () => {
  let now = new Date('2099-01-01');
  const { connect, documents } = await startForTest({ clock: { now: () => now } });
  const seen: unknown[] = [];
  onSnapshot(doc(connect(), 'goals/a'), (snapshot) =>
    seen.push(snapshot.get('at')?.toDate().getUTCFullYear()),
  );
  await expect.poll(() => seen).toEqual([undefined]);
  const writer = connect();
  await setDoc(doc(writer, 'goals/a'), { at: serverTimestamp() });
  now = new Date('2001-01-01');
  await setDoc(doc(writer, 'goals/a'), { at: serverTimestamp() });
  await expect.poll(() => seen).toEqual([undefined, 2099, 2001]);
  documents.commit([{ path: 'goals/a', remove: true }]);
  await expect.poll(() => seen).toEqual([undefined, 2099, 2001, undefined]);
});

test('a listener ends when its right does, before it learns more; its neighbour lives on', async () => {
  const rules = rulesWith(`
    match /goals/{id} { allow read: if exists(/databases/$(database)/documents/coaches/$(request.auth.uid)); }
    match /news/{id} { allow read; }`);
  const { connect, documents } = await startForTest({ rules });
  documents.commit([goal('a', 1), { path: 'coaches/cem', set: {} }]);
  const database = connect('cem');
  const goals = watch(collection(database, 'goals'));
  const news = watch(collection(database, 'news'));
  await goals.shows('a1');
  documents.commit([
    goal('a', 2),
    { path: 'coaches/cem', remove: true },
    { path: 'news/n', set: { rank: 1 } },
  ]);
  await Promise.all([goals.shows('permission-denied'), news.shows('n1')]);
  expect(goals.seen).toEqual(['a1', 'permission-denied']);
});

test('a document that leaves a query for where the reader may not look is not sent along', async () => {
  const rules = rulesWith('match /goals/{id} { allow read: if resource.data.owner == request.auth.uid; }');
  const { connect, documents } = await startForTest({ rules });
  documents.commit([goal('a', 1)]);
  const database = connect('ana');
  const own = watch(query(collection(database, 'goals'), where('owner', '==', 'ana')));
  await own.shows('a1');
  const cached: unknown[] = [];
  onSnapshot(doc(database, 'goals/a'), { source: 'cache' }, (snapshot) => cached.push(snapshot.get('owner')));
  await expect.poll(() => cached).toEqual(['ana']);
  documents.commit([goal('a', 1, 'ben')]);
  await own.shows('');
  await expect.poll(() => cached).toEqual(['ana', undefined]);
});

test('a client that has cached other, newer data at this address keeps nothing of it', async () => {
  const dataDir = scratchFolder();
  const older = await startForTest({ dataDir });
  older.documents.commit([goal('both', 1), goal('kept', 1)]);
  await older.close();

  const newer = await startForTest({ clock: { now: () => new Date('2099-01-01') } });
  newer.documents.commit([goal('both', 2), goal('stale', 2)]);
  const database = newer.connect();
  const { shows } = watch(collection(database, 'goals'));
  await shows('both2 stale2');
  await disableNetwork(database);
  await newer.close();

  await startForTest({ dataDir, port: newer.port });
  await enableNetwork(database);
  await shows('both1 kept1');
});

test('changes are told in order before their commit returns, and a write that changes nothing is none', async () => {
  const { documents } = await startForTest();
  const told: unknown[] = [];
  documents.onChange((changes) => {
    told.push(...changes.map(({ path, before, after }) => [path, before?.rank, after?.rank]));
    documents.commit([{ path: 'goals/a', update: { rank: 2 } }]);
  });
  documents.commit([goal('a', 1)]);
  expect(told).toEqual([
    ['goals/a', undefined, 1],
    ['goals/a', 1, 2],
  ]);
});
