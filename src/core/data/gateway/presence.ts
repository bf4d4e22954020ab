import {
  connectDatabaseEmulator,
  forceWebSockets,
  getDatabase,
  goOffline,
  goOnline,
  onValue,
  ref,
} from 'firebase/database';
import type { FirebaseGateway } from './createGateway';
import { emulatorAt } from './emulatorAt';

const RESTART_EVERY_MS = 15_000;

/** Reports whether the realtime channel is up, beginning with false. Load this file by `import()`. */
export function watchPresence(
  { app, localCloud }: FirebaseGateway,
  report: (connected: boolean) => void,
  fail: (error: Error) => void,
): void {
  // After one failed WebSocket the client would turn to long polling, which the local cloud does not speak.
  if (localCloud) forceWebSockets();
  const database = getDatabase(app);
  if (localCloud) connectDatabaseEmulator(database, ...emulatorAt(localCloud));

  // Left alone, the client's pauses between attempts grow to five minutes, which the person would sit through.
  let restarts: ReturnType<typeof setInterval> | undefined;
  function restart() {
    goOffline(database);
    goOnline(database);
  }

  onValue(
    ref(database, '.info/connected'),
    (snapshot) => {
      const connected = snapshot.val() === true;
      clearInterval(restarts);
      if (!connected) restarts = setInterval(restart, RESTART_EVERY_MS);
      report(connected);
    },
    fail,
  );
}
