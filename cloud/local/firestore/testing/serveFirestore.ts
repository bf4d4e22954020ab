import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createFirestore, type FirestoreOptions } from '../createFirestore';

export const rulesWith = (matches: string) =>
  `rules_version = '2'; service cloud.firestore { match /databases/{database}/documents { ${matches} } }`;

export const OPEN_RULES = rulesWith('match /{any=**} { allow read, write; }');

/** The database alone on a port, open to all unless rules are given. A token is the bare uid. */
export async function serveFirestore({
  port = 0,
  ...options
}: Partial<FirestoreOptions> & { port?: number } = {}) {
  const firestore = createFirestore({
    clock: { now: () => new Date() },
    rules: OPEN_RULES,
    readToken: (uid) => ({ sub: uid }),
    ...options,
  });
  const server = createServer((request, response) => {
    if (!firestore.handle(request, response)) response.writeHead(404).end();
  });
  await once(server.listen(port, '127.0.0.1'), 'listening');
  return {
    port: (server.address() as AddressInfo).port,
    documents: firestore.documents,
    async close() {
      if (!server.listening) return;
      firestore.close();
      server.close().closeAllConnections();
      await once(server, 'close');
    },
  };
}
