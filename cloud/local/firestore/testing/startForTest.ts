import { type FirestoreSettings, setLogLevel, terminate } from 'firebase/firestore';
import { onTestFinished } from 'vitest';
import { connectClient } from './connectClient';
import { serveFirestore } from './serveFirestore';

// The client would print each refusal and each lost connection that the tests bring about.
setLogLevel('silent');

/** A database and its clients, all ended with the running test. */
export async function startForTest(options?: Parameters<typeof serveFirestore>[0]) {
  const server = await serveFirestore(options);
  onTestFinished(server.close);
  return {
    ...server,
    connect(uid?: string, settings?: FirestoreSettings) {
      const database = connectClient(server.port, uid, settings);
      onTestFinished(() => terminate(database));
      return database;
    },
  };
}
