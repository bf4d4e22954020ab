import { connectDatabaseEmulator, forceWebSockets, getDatabase, onValue, ref } from 'firebase/database';
import type { FirebaseGateway } from './createGateway';

/** Reports whether the realtime channel is up, beginning with false. Load this file by `import()`. */
export function watchPresence(
  { app, localCloud }: FirebaseGateway,
  report: (connected: boolean) => void,
  fail: (error: Error) => void,
): void {
  // After one failed WebSocket the client would turn to long polling, which the local cloud does not speak.
  if (localCloud) forceWebSockets();
  const database = getDatabase(app);
  if (localCloud) {
    const { hostname, port } = new URL(localCloud);
    connectDatabaseEmulator(database, hostname, Number(port || 80));
  }
  onValue(ref(database, '.info/connected'), (snapshot) => report(snapshot.val() === true), fail);
}
