/**
 * The database operations of the app.
 *
 * Without a connection, one-time reads fail instead of answering with the little that the device holds. Writes
 * neither fail nor settle: they wait on the device (see `whenWaiting`).
 */
import {
  addDoc,
  and,
  type CollectionReference,
  type DocumentData,
  type DocumentReference,
  type DocumentSnapshot,
  deleteDoc,
  deleteField,
  doc,
  documentId,
  FieldValue,
  type Firestore,
  where as filter,
  getDoc,
  getDocFromCache,
  getDocFromServer,
  getDocsFromServer,
  onSnapshot,
  or,
  orderBy,
  type Query,
  type QueryFieldFilterConstraint,
  type QuerySnapshot,
  query,
  queryEqual,
  runTransaction,
  setDoc,
  updateDoc,
  type WhereFilterOp,
  writeBatch,
} from 'firebase/firestore';
import type { Timestamp } from '../records/Timestamp';
import { expandModuleKeyWhere } from './expandModuleKeyWhere';
import { namingDeviceFault, noticingDeviceFault } from './keptOnDevice';

export type { CollectionReference, DocumentReference, FieldValue, Query } from 'firebase/firestore';
export {
  arrayRemove,
  arrayUnion,
  deleteField,
  increment,
  limit,
  orderBy,
  query,
  queryEqual,
  refEqual,
  serverTimestamp,
  startAfter,
  startAt,
} from 'firebase/firestore';

export type WithId<T> = T & { id: string };

type Written<V> = V extends Timestamp ? Timestamp | Date : V extends object ? Fields<V> : V;
/** A record as it is written: markers may stand for values, and dates for timestamps. */
export type Fields<T> = { [K in keyof T]: Written<T[K]> | FieldValue };
/** Some fields of a record. A key with dots names a field inside a map. */
export type Changes<T> = Partial<Fields<T>> & { [path: `${string}.${string}`]: unknown };

/** Whether a value of a write is an order to the server, such as its time or an array union. */
export const isMarker = (value: unknown): value is FieldValue => value instanceof FieldValue;
export const isRemoval = (value: unknown): boolean => isMarker(value) && value.isEqual(deleteField());

export type Filter = QueryFieldFilterConstraint;

export function where(field: string, operator: WhereFilterOp, value: unknown) {
  return field === 'leadership_quality'
    ? filter(field, ...expandModuleKeyWhere(operator, value))
    : filter(field, operator, value);
}

/** The rows that fit all of the filters, and at least one of the others. */
export const queryAny = <T>(source: Query<T>, all: Filter[], any: Filter[]): Query<T> =>
  query(source, and(...all, or(...any)));

export const areSameQueries = <T>(some: Query<T>[], others: Query<T>[]): boolean =>
  some.length === others.length && some.every((each, index) => queryEqual(each, others[index] as Query<T>));

export const whereId = (operator: '<=' | '>=' | '>', id: string) => filter(documentId(), operator, id);
export const orderById = (direction: 'asc' | 'desc') => orderBy(documentId(), direction);

/** A document of a collection; without an id, a new one. */
export const documentIn = <T>(collection: CollectionReference<T>, id?: string): DocumentReference<T> =>
  id === undefined ? doc(collection) : doc(collection, id);

/**
 * A field that was emptied to null counts as missing, which is what the screens are prepared for, also inside maps.
 * Lists stay as they are, since an entry is removed by its equal.
 */
export const withoutNulls = (fields: object): object =>
  Object.fromEntries(
    Object.entries(fields).flatMap(([name, value]) =>
      value === null ? [] : [[name, isPlainMap(value) ? withoutNulls(value) : value]],
    ),
  );

/** Not a timestamp or a reference. */
const isPlainMap = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

function fieldsOf<T>(snapshot: DocumentSnapshot<T>): T | undefined {
  // A server time that is still on its way reads as the device's estimate, never as null.
  const fields = snapshot.data({ serverTimestamps: 'estimate' });
  return fields && (withoutNulls(fields) as T);
}

const rowOf = <T>(snapshot: DocumentSnapshot<T>) => ({ ...fieldsOf(snapshot), id: snapshot.id }) as WithId<T>;

const failRead = (error: Error) => Promise.reject(noticingDeviceFault(error));

export const get = async <T>(ref: DocumentReference<T>) =>
  fieldsOf(await getDocFromServer(ref).catch(failRead));
/** Without a connection, the record as the device holds it. */
export const getKnown = async <T>(ref: DocumentReference<T>) => fieldsOf(await getDoc(ref).catch(failRead));
/** The record as the device holds it, with all writes made here so far. Never waits for a connection. */
export const getHeld = async <T>(ref: DocumentReference<T>) =>
  fieldsOf(await getDocFromCache(ref).catch(failRead));
export const getAll = async <T>(query: Query<T>) =>
  (await getDocsFromServer(query).catch(failRead)).docs.map(rowOf);

/** `confirmed` is false while the data come from the device alone: then "missing" and "empty" prove nothing. */
export type Listener<T> = (data: T, confirmed: boolean) => void;

/**
 * Follows a document. After a failure nothing more is delivered. Returns the function that stops it.
 * `hasWaitingWrites` tells that the data hold changes which the server has yet to accept.
 */
export function watch<T>(
  ref: DocumentReference<T>,
  next: (data: T | undefined, confirmed: boolean, hasWaitingWrites: boolean) => void,
  fail: (error: Error) => void,
) {
  return onSnapshot(
    ref,
    { includeMetadataChanges: true },
    (snapshot) => next(fieldsOf(snapshot), !snapshot.metadata.fromCache, snapshot.metadata.hasPendingWrites),
    (error) => fail(noticingDeviceFault(error)),
  );
}

/** Follows a query. Rows that did not change keep their identity, and so does the list while none did. */
export const watchAll = <T>(query: Query<T>, next: Listener<WithId<T>[]>, fail: (error: Error) => void) =>
  watchRows(query, rowOf, next, fail);

/** The same with rows that `read` makes, as for a collection group, where an id does not tell a document's place. */
export const watchGroup = <T, Row>(
  query: Query<T>,
  read: (fields: T, ref: DocumentReference<T>) => Row,
  next: Listener<Row[]>,
  fail: (error: Error) => void,
) => watchRows(query, (snapshot) => read(fieldsOf(snapshot) as T, snapshot.ref), next, fail);

function watchRows<T, Row>(
  query: Query<T>,
  toRow: (snapshot: DocumentSnapshot<T>) => Row,
  next: Listener<Row[]>,
  fail: (error: Error) => void,
) {
  let rows: Row[] | undefined;
  const deliver = (snapshot: QuerySnapshot<T>) => {
    const changes = snapshot.docChanges();
    if (!rows || changes.length > 0) {
      rows = [...(rows ?? [])];
      for (const { doc, oldIndex, newIndex } of changes) {
        if (oldIndex >= 0) rows.splice(oldIndex, 1);
        if (newIndex >= 0) rows.splice(newIndex, 0, toRow(doc));
      }
    }
    next(rows, !snapshot.metadata.fromCache);
  };
  return onSnapshot(query, { includeMetadataChanges: true }, deliver, (error) =>
    fail(noticingDeviceFault(error)),
  );
}

/**
 * Reads a query once, and waits for a connection where `getAll` would fail. The rows are the documents' own fields,
 * without the document id. Returns the function that calls the read off.
 */
export function awaitAll<T>(query: Query<T>, next: Listener<T[]>, fail: (error: Error) => void) {
  const deliver = (snapshot: QuerySnapshot<T>) => {
    if (snapshot.metadata.fromCache) return;
    stop();
    next(
      snapshot.docs.map((row) => fieldsOf(row) as T),
      true,
    );
  };
  const stop = onSnapshot(query, { includeMetadataChanges: true }, deliver, (error) =>
    fail(noticingDeviceFault(error)),
  );
  return stop;
}

// The client's own types for writes know nothing of our timestamps; `Fields` and `Changes` do the checking.
const untyped = <T>(ref: DocumentReference<T>) => ref as DocumentReference<DocumentData>;

export const set = <T>(ref: DocumentReference<T>, fields: Fields<NoInfer<T>>) =>
  namingDeviceFault(setDoc(untyped(ref), fields as DocumentData));
/** Changes the given fields, also inside maps, and creates the document when it is missing. */
export const merge = <T>(ref: DocumentReference<T>, fields: Partial<Fields<NoInfer<T>>>) =>
  namingDeviceFault(setDoc(untyped(ref), fields, { merge: true }));
/** Fails when the document is missing. */
export const update = <T>(ref: DocumentReference<T>, changes: Changes<NoInfer<T>>) =>
  namingDeviceFault(updateDoc(untyped(ref), changes as DocumentData));
export const remove = <T>(ref: DocumentReference<T>) => namingDeviceFault(deleteDoc(ref));
export const add = async <T>(collection: CollectionReference<T>, fields: Fields<NoInfer<T>>) =>
  (await namingDeviceFault(addDoc(collection as CollectionReference<DocumentData>, fields as DocumentData)))
    .id;

/** The writes of a batch or a transaction. */
export interface Writes {
  set<T>(ref: DocumentReference<T>, fields: Fields<NoInfer<T>>): void;
  merge<T>(ref: DocumentReference<T>, fields: Partial<Fields<NoInfer<T>>>): void;
  update<T>(ref: DocumentReference<T>, changes: Changes<NoInfer<T>>): void;
  remove<T>(ref: DocumentReference<T>): void;
}

interface Collector {
  set(ref: DocumentReference, fields: DocumentData, options: { merge: boolean }): unknown;
  update(ref: DocumentReference, changes: DocumentData): unknown;
  delete(ref: DocumentReference): unknown;
}

const writesInto = (collector: Collector): Writes => ({
  set: (ref, fields) => collector.set(untyped(ref), fields, { merge: false }),
  merge: (ref, fields) => collector.set(untyped(ref), fields, { merge: true }),
  update: (ref, changes) => collector.update(untyped(ref), changes),
  remove: (ref) => collector.delete(untyped(ref)),
});

/** All or nothing. Like a single write it shows at once on this device, and waits for a connection. */
export function batch({ db }: { db: Firestore }, collect: (writes: Writes) => void) {
  const pending = writeBatch(db);
  collect(writesInto(pending));
  return namingDeviceFault(pending.commit());
}

/** Several updates of one document as one write, since a field takes only one marker in each. */
export const updateInSteps = <T>(ref: DocumentReference<T>, steps: Changes<NoInfer<T>>[]) =>
  batch({ db: ref.firestore }, (writes) => {
    for (const changes of steps) writes.update(ref, changes);
  });

export interface Transaction extends Writes {
  get<T>(ref: DocumentReference<T>): Promise<T | undefined>;
}

/** For a write that hangs on the newest state. It needs a connection, and `steps` may run more than once. */
export function transaction<R>({ db }: { db: Firestore }, steps: (transaction: Transaction) => Promise<R>) {
  return runTransaction(db, (running) =>
    steps({ ...writesInto(running), get: async (ref) => fieldsOf(await running.get(ref)) }),
  );
}
