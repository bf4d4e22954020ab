import type { FirebaseGateway } from '../gateway/createGateway';
import { watch } from '../gateway/database';
import type { UserRecord } from '../records/user';
import { isClosed } from '../user/names';

export const REPAIR_AFTER_MS = 5000;

/** A closed account leaves a record that says so. Staff and coaches remove the record, but not the account. */
export type Deletion = 'closed' | 'removed';

interface Handlers {
  onRecord(record: UserRecord): void;
  /** The server says that the account has no record yet. */
  onMissing(): void;
  /** The server has confirmed it. */
  onDeleted(deletion: Deletion): void;
  onFailure(error: Error): void;
  repair(): Promise<unknown>;
}

/**
 * Follows a person's record, beginning with the device's copy. A record that the server has never had is
 * repaired; the wait leaves a sign-up in another tab the time to write it. Returns the function that stops it.
 */
export function followRecord(gateway: FirebaseGateway, uid: string, handlers: Handlers): () => void {
  /** The device's copy counts as well: what the server once knew and now lacks was deleted on purpose. */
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
    if (record || !confirmed) cancelRepair();
    if (record && isClosed(record)) {
      if (confirmed && !hasWaitingWrites) handlers.onDeleted('closed');
    } else if (record) {
      existed = true;
      handlers.onRecord(record);
    } else if (confirmed && existed) {
      handlers.onDeleted('removed');
    } else if (confirmed) {
      handlers.onMissing();
      if (!timer) planRepair();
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
