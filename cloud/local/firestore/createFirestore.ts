import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { DEMO_PROJECT } from '@/core/demoProject';
import type { IndexFile } from '../indexes/IndexFile';
import { missingIndex } from '../indexes/missingIndex';
import { createAccess } from '../rules/createAccess';
import type { Auth, DocumentSource } from './Access';
import { Caller } from './Caller';
import { createDocuments, type Documents } from './Documents';
import { databaseRoot } from './names';
import { serveClients } from './protocol/serveClients';
import { RpcError } from './RpcError';
import { Store } from './store/Store';
import type { StructuredQuery } from './wire';

export interface FirestoreOptions {
  /** Without one, the documents live in memory only. */
  dataDir?: string;
  clock: { now(): Date };
  /** The text of a rules file. */
  rules: string;
  /** Without them, no query needs an index. */
  indexes?: IndexFile;
  /** Hears, in words for developers, why the rules refuse a write. */
  onRefusedWrite?(refusal: string): void;
  /** Gives the claims of an ID token, or nothing if it is not valid. */
  readToken(bearer: string): { sub: string } | undefined;
}

export interface Firestore {
  /** Tells whether the request was one for the database. */
  handle(request: IncomingMessage, response: ServerResponse): boolean;
  documents: Documents;
  /** For the rules of other services. */
  storedDocument: DocumentSource['get'];
  close(): void;
}

/** The database of the local cloud. Throws a `StartupError` if its rules or its data folder can't be used. */
export function createFirestore(options: FirestoreOptions): Firestore {
  const { dataDir, clock, rules, indexes, onRefusedWrite, readToken } = options;
  // The rules are read first, so that a fault in them leaves the data folder unlocked.
  const stored = { get: (name: string) => store.get(name), now: () => store.now() };
  const access = createAccess(rules, stored, onRefusedWrite);
  const store: Store = new Store(clock, dataDir && join(dataDir, 'firestore.log'));

  function authOf(authorization: string | undefined): Auth {
    if (!authorization) return null;
    const claims = readToken(authorization.replace(/^Bearer /i, ''));
    if (!claims) throw new RpcError('UNAUTHENTICATED', 'The ID token is not valid, or has expired.');
    return { uid: claims.sub, token: { ...claims } };
  }

  function requireIndex(query: StructuredQuery): void {
    const missing = indexes && missingIndex(query, indexes);
    if (!missing) return;
    const [entry] = Object.entries(missing).map(([list, index]) => `"${list}": ${JSON.stringify(index)}`);
    const message = `The query requires an index. In cloud/firestore.indexes.json, add to the list ${entry}`;
    console.error(message);
    throw new RpcError('FAILED_PRECONDITION', message);
  }

  const clients = serveClients(store, (header) => new Caller(store, access, requireIndex, authOf(header)));
  return {
    handle: clients.handle,
    documents: createDocuments(store, databaseRoot(DEMO_PROJECT.projectId), requireIndex),
    storedDocument: (name) => store.get(name),
    close() {
      clients.close();
      store.close();
    },
  };
}
