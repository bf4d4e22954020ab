/*
 * Keeps documents in memory, grouped by collection, and offers them through the Backend interface
 * that duties expect. The standing documents are loaded first without starting a duty. The caller
 * then sets the clock and writes as a device would; each write runs the matching duties, whose own
 * changes go straight to commit. At the end, documents() returns what was touched after loading.
 */
import type { Backend, PlainFields } from '@cloud/backend/Backend';
import type { WriteDuty } from '@cloud/backend/Duty';
import type { Found, Plain, Search } from '@cloud/core/Reader';
import { applied } from '@cloud/local/duties/runDuty';
import { matchPath } from '@cloud/local/duties/startDuties';
import type { PlainWrite } from '@cloud/local/firestore/Documents';
import type { Document } from '../Document';

type Condition = NonNullable<Search['where']>[number];

/**
 * A missing field becomes NaN in the four comparisons and so never matches. Equality is by
 * identity, so two Date objects for the same moment are not equal here.
 */
const HOLDS: Record<Condition[1], (stored: unknown, given: unknown) => boolean> = {
  '==': (stored, given) => stored === given,
  '<': (stored, given) => Number(stored) < Number(given),
  '<=': (stored, given) => Number(stored) <= Number(given),
  '>': (stored, given) => Number(stored) > Number(given),
  '>=': (stored, given) => Number(stored) >= Number(given),
  in: (stored, given) => (given as unknown[]).includes(stored),
  'array-contains': (stored, given) => Array.isArray(stored) && stored.includes(given),
};

/**
 * A database in memory with a clock of its own, in which the past happens once more: what a device writes starts the
 * given duties. It compares and orders only times and numbers, and sends nothing.
 */
export function createReplay(standing: Document[], duties: WriteDuty[]) {
  const collections = new Map<string, Map<string, PlainFields>>();
  const written = new Set<string>();
  let time = new Date();
  let lastId = 0;

  const collectionOf = (path: string) => path.slice(0, path.lastIndexOf('/'));
  const get = (path: string) => collections.get(collectionOf(path))?.get(path);

  function commit(write: PlainWrite) {
    const documents = collections.get(collectionOf(write.path)) ?? new Map();
    collections.set(collectionOf(write.path), documents);
    const fields = applied(get(write.path), write);
    if (fields) documents.set(write.path, fields);
    else documents.delete(write.path);
    // Removed paths are noted too, but documents() leaves out those that no longer exist.
    written.add(write.path);
  }

  function query<T>(collection: string, { where = [], orderBy, limit }: Search = {}) {
    const found = [...(collections.get(collection) ?? [])]
      .filter(([, data]) => where.every(([field, operator, value]) => HOLDS[operator](data[field], value)))
      .map(([path, data]) => ({ id: path.slice(collection.length + 1), path, data }));
    if (orderBy) found.sort((a, b) => Number(a.data[orderBy[0]]) - Number(b.data[orderBy[0]]));
    // Reversing after the sort also turns round records that tie, so with 'desc' the one stored
    // later comes first.
    if (orderBy?.[1] === 'desc') found.reverse();
    return found.slice(0, limit) as Found<T>[];
  }

  const backend: Backend = {
    get: <T>(path: string) => get(path) as Plain<T> | undefined,
    query,
    set: (path, fields) => commit({ path, set: fields }),
    update: (path, changes) => commit({ path, update: changes }),
    remove: (path) => commit({ path, remove: true }),
    // One counter serves all collections, so ids do not repeat within a replay, and the same run
    // gives the same ids: past-0001, past-0002.
    newId: () => `past-${String(++lastId).padStart(4, '0')}`,
    now: () => time,
    uidOf: () => undefined,
    signInOf: () => undefined,
    createAccount() {
      throw new Error('The past of the demo opens no accounts.');
    },
    sendMail() {},
    sendPush() {},
    appUrl: '',
  };

  for (const [path, fields] of standing) commit({ path, update: fields });
  // Without this, documents() would return the whole standing list as if the replay had written
  // it.
  written.clear();

  return {
    backend,
    setTime(to: Date) {
      time = to;
    },
    /** A write of the person's device. */
    write(path: string, changes: object) {
      // Has to be read before the commit, since duties compare both states.
      const before = get(path);
      commit({ path, update: changes });
      const after = get(path);
      for (const duty of duties) {
        const params = matchPath(duty.path, path);
        const steps = params && duty.run(backend, { path, params, before, after });
        // The steps of one duty finish before the next duty runs. They write through the backend
        // and not through write, so they start no further duties.
        for (const step of steps ?? []) step(backend);
      }
    },
    /** All that has been written since the start, as it now stands. */
    documents: () =>
      [...written].flatMap((path): Document[] => (get(path) ? [[path, { ...get(path) }]] : [])),
  };
}

export type Replay = ReturnType<typeof createReplay>;
