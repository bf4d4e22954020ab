import type { FirebaseGateway } from '../gateway/createGateway';
import { watch } from '../gateway/database';
import type { UserRecord } from '../records/user';

export const REPAIR_AFTER_MS = 5000;

interface Handlers {
  onRecord(record: UserRecord): void;
  /** The server says that the account has no record: not yet, or no longer. */
  onMissing(wasDeleted: boolean): void;
  onFailure(error: Error): void;
  repair(): Promise<unknown>;
}

/**
 * Follows a person's record, beginning with the device's copy. A record that the server keeps calling missing is
 * repaired; the wait leaves a sign-up in another tab the time to write it. Returns the function that stops it.
 */
export function followRecord(gateway: FirebaseGateway, uid: string, handlers: Handlers): () => void {
  let existed = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function cancelRepair() {
    clearTimeout(timer);
    timer = undefined;
  }

  function planRepair() {
    timer = setTimeout(() => {
      handlers.repair().catch((error) => {
        console.error('The missing record could not be created', error);
        if (timer) planRepair();
      });
    }, REPAIR_AFTER_MS);
  }

  function deliver(record: UserRecord | undefined, confirmed: boolean, hasWaitingWrites: boolean) {
    // A write to the device's old copy keeps that copy alive until the server has turned the write down.
    if (timer && hasWaitingWrites) return;
    if (record) {
      existed ||= confirmed && !hasWaitingWrites;
      cancelRepair();
      handlers.onRecord(record);
    } else if (!confirmed) {
      cancelRepair();
    } else {
      handlers.onMissing(existed);
      // A record that vanishes before our eyes was deleted on purpose, and stays so.
      if (!existed && !timer) planRepair();
    }
  }

  const stop = watch(gateway.user(uid), deliver, (error) => {
    cancelRepair();
    handlers.onFailure(error);
  });
  return () => {
    cancelRepair();
    stop();
  };
}
