// What queries must return, on the local database and on Google's emulator alike. The rules must allow everything.
import {
  Bytes,
  collection,
  collectionGroup,
  doc,
  documentId,
  endAt,
  endBefore,
  type Firestore,
  GeoPoint,
  getCountFromServer,
  getDocsFromServer,
  limit,
  limitToLast,
  or,
  orderBy,
  type Query,
  type QueryConstraint,
  query,
  startAfter,
  startAt,
  Timestamp,
  where,
  writeBatch,
} from 'firebase/firestore';

const day = (date: number) => new Date(Date.UTC(2024, 4, date));
const numbers = (length: number) => Array.from({ length }, (_, index) => index);

/** In the database's order. */
const VALUES = {
  null: null,
  false: false,
  true: true,
  nan: Number.NaN,
  negative: -1.5,
  two: 2,
  ten: 10,
  infinity: Number.POSITIVE_INFINITY,
  time: new Timestamp(1, 0),
  later: new Timestamp(1, 1000),
  upper: 'Z',
  lower: 'a',
  ligature: 'ﬁ',
  emoji: '😀',
  bytes: Bytes.fromBase64String('AQ=='),
  place: new GeoPoint(1, 2),
  short: [1],
  long: [1, 0],
  greater: [2],
  map: { b: 0, a: 1 },
  otherMap: { b: 0 },
};

const DOCUMENTS: Record<string, object> = {
  'goals/a': { owner: 'ana', rank: 3, tags: ['calm', 'focus', 'calm'], due: day(3), plan: { step: 1 } },
  'goals/b': { owner: 'ben', rank: 1, tags: ['focus'], due: day(1), plan: { step: 2 } },
  'goals/c': { owner: 'ana', rank: 2, tags: [], due: day(2) },
  'goals/d': { owner: 'cem', rank: 2, tags: ['calm', 'sleep'] },
  'goals/e': { owner: null, rank: '2', tags: 'calm' },
  'goals/f': { plan: 1 },
  'goals/a/notes/n1': { rank: 2 },
  'goals/a-b/notes/n2': { rank: 1 },
  'notes/n3': { rank: 2 },
  'goals/a/footnotes/n4': { rank: 2 },
  ...Object.fromEntries(Object.entries(VALUES).map(([id, value]) => [`values/${id}`, { value }])),
};

export interface QueryCase {
  name: string;
  query(database: Firestore): Query;
  /** The ids in order, their number if `countOnly`, or the code of the refusal. */
  expected: string;
  countOnly: boolean;
}

const from =
  (path: string) =>
  (...constraints: QueryConstraint[]) =>
  (database: Firestore) =>
    query(collection(database, path), ...constraints);
const goals = from('goals');
const values = from('values');
const allNotes =
  (...constraints: QueryConstraint[]) =>
  (database: Firestore) =>
    query(collectionGroup(database, 'notes'), ...constraints);

const TABLE: [name: string, query: QueryCase['query'], expected: string][] = [
  ['no order means by id', goals(limit(4)), 'a b c d'],
  ['an empty collection', from('nothing')(), ''],
  ['==', goals(where('owner', '==', 'ana')), 'a c'],
  ['== minds the type', goals(where('rank', '==', 2)), 'c d'],
  ['== null is not a missing field', goals(where('owner', '==', null)), 'e'],
  ['== NaN', values(where('value', '==', Number.NaN)), 'nan'],
  ['== on a whole map', values(where('value', '==', { a: 1, b: 0 })), 'map'],
  ['== inside a map', goals(where('plan.step', '==', 1)), 'a'],
  ['two equalities', goals(where('owner', '==', 'ana'), where('rank', '==', 2)), 'c'],
  ['!= skips null and missing', goals(where('owner', '!=', 'ana')), 'b d'],
  ['!= null', goals(where('owner', '!=', null)), 'a c b d'],
  ['!= crosses types', goals(where('rank', '!=', 2)), 'b a e'],
  ['<', goals(where('rank', '<', 2)), 'b'],
  ['<=', goals(where('rank', '<=', 2)), 'b c d'],
  ['> stays within its type', goals(where('rank', '>', 2)), 'a'],
  ['>=', goals(where('rank', '>=', 2)), 'c d a'],
  ['< stays within its type', values(where('value', '<', 'a')), 'upper'],
  ['not-in with null finds nothing', goals(where('owner', 'not-in', [null, 'ana'])), ''],
  ['a range of times', goals(where('due', '>', day(1)), where('due', '<=', day(2))), 'c'],
  ['an empty range', goals(where('rank', '>', 2), where('rank', '<', 2)), ''],
  ['a range, descending', goals(where('rank', '<', 3), orderBy('rank', 'desc'), limit(2)), 'd c'],
  ['ranges on two fields', goals(where('rank', '>', 1), where('due', '<', day(3))), 'c'],
  ['an equality and a range', goals(where('owner', '==', 'ana'), where('rank', '>', 2)), 'a'],
  ['array-contains', goals(where('tags', 'array-contains', 'calm')), 'a d'],
  ['array-contains-any', goals(where('tags', 'array-contains-any', ['calm', 'focus']), limit(3)), 'a b d'],
  ['in', goals(where('owner', 'in', ['cem', 'ana', 'ana'])), 'a c d'],
  ['in, ordered and cut', goals(where('owner', 'in', ['ana', 'ben']), orderBy('rank'), limit(2)), 'b c'],
  ['not-in', goals(where('owner', 'not-in', ['ana', 'cem'])), 'b'],
  ['in with 30 values', goals(where('rank', 'in', numbers(30))), 'a b c d'],
  ['in with 31 values', goals(where('rank', 'in', numbers(31))), 'invalid-argument'],
  ['array-contains-any with 31', goals(where('tags', 'array-contains-any', numbers(31))), 'invalid-argument'],
  ['not-in with 11 values', goals(where('rank', 'not-in', numbers(11))), 'invalid-argument'],
  [
    'lists that multiply to more than 30',
    goals(where('rank', 'in', numbers(6)), where('tags', 'array-contains-any', numbers(6))),
    'invalid-argument',
  ],
  [
    'or',
    (database) =>
      query(goals()(database), or(where('owner', '==', 'ana'), where('tags', 'array-contains', 'calm'))),
    'a c d',
  ],
  ['ids in a list', goals(where(documentId(), 'in', ['d', 'b', 'x'])), 'b d'],
  ['a range of ids', goals(where(documentId(), '>=', 'b'), where(documentId(), '<=', 'd')), 'b c d'],
  ['an order leaves out who lacks the field', goals(orderBy('due', 'desc')), 'a c b'],
  ['ties go by id, in the same direction', goals(orderBy('rank', 'desc'), limit(3)), 'e a d'],
  ['two orders', goals(orderBy('owner'), orderBy('rank', 'desc'), limit(2)), 'e a'],
  ['the last ones', goals(orderBy('due'), limitToLast(2)), 'c a'],
  ['startAt and endBefore', goals(orderBy('rank'), startAt(2), endBefore(3)), 'c d'],
  ['startAfter and endAt', goals(orderBy('rank'), startAfter(1), endAt(2)), 'c d'],
  [
    'a cursor between ties',
    goals(orderBy('rank'), orderBy(documentId()), startAfter(2, 'c'), limit(2)),
    'd a',
  ],
  ['a cursor, descending', goals(orderBy('rank', 'desc'), startAfter(3), limit(2)), 'd c'],
  ['a sub-collection', from('goals/a/notes')(), 'n1'],
  ['a group', allNotes(where('rank', '==', 2)), 'n1 n3'],
  ['a group goes by the segments of its paths', allNotes(limit(1)), 'n1'],
  // The client sorts what it gets once more; only a limit shows the server's own order.
  ...Object.entries(VALUES).map(([id, value], index, all): (typeof TABLE)[number] => [
    `what follows the value "${id}"`,
    values(orderBy('value'), startAfter(value), limit(1)),
    all[index + 1]?.[0] ?? '',
  ]),
];

/** Here the client's own matching differs from the server's: with such a document cached, a read never ends. */
const COUNTED: typeof TABLE = [
  ['NaN lies in no range', values(where('value', '<', 3)), '2'],
  ['null bounds no range', values(where('value', '<=', null)), '0'],
  ['in does not find null', goals(where('owner', 'in', [null, 'ana'])), '2'],
];

export const QUERY_CASES: QueryCase[] = [
  ...TABLE.map(([name, query, expected]) => ({ name, query, expected, countOnly: false })),
  ...COUNTED.map(([name, query, expected]) => ({ name, query, expected, countOnly: true })),
];

export async function writeQueryDocuments(database: Firestore): Promise<void> {
  const batch = writeBatch(database);
  for (const [path, fields] of Object.entries(DOCUMENTS)) batch.set(doc(database, path), fields);
  await batch.commit();
}

/** In the form of `expected`. The client hides documents that don't match, so the server has to count as well. */
export async function runQueryCase(database: Firestore, queryCase: QueryCase): Promise<string> {
  try {
    const asked = queryCase.query(database);
    const { count } = (await getCountFromServer(asked)).data();
    if (queryCase.countOnly) return String(count);
    const ids = (await getDocsFromServer(asked)).docs.map(({ id }) => id);
    return count === ids.length ? ids.join(' ') : `${ids.join(' ')}, but counted ${count}`;
  } catch (error) {
    if (error instanceof Error && 'code' in error) return String(error.code);
    throw error;
  }
}
