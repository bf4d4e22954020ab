import type { FirebaseGateway } from '../gateway/createGateway';
import { getHeld, watch } from '../gateway/database';
import type { UserRecord } from '../records/user';
import { isClosed } from '../user/names';
import { readStoredAuthUser } from './storedAuthUser';

export const REPAIR_AFTER_MS = 5000;
const REMOVED_AFTER_MS = 500;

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
  /** Whoever was here before had a record. What the server once knew and now lacks was deleted on purpose. */
  let existed = readStoredAuthUser()?.uid === uid;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function cancel() {
    clearTimeout(timer);
    timer = undefined;
  }

  /**
   * Where several tabs are open, the database client takes the server's answer without the writes that still wait. So a
   * record that another tab is just creating looks missing until the server has it.
   */
  function ifStillMissing(delay: number, act: () => void) {
    const check = setTimeout(async () => {
      const isOnItsWay = await getHeld(gateway.user(uid));
      if (timer !== check) return;
      if (isOnItsWay) ifStillMissing(delay, act);
      else act();
    }, delay);
    timer = check;
  }

  function repair() {
    handlers.repair().catch((error) => {
      console.error('The missing record could not be created', error);
      if (timer) ifStillMissing(REPAIR_AFTER_MS, repair);
    });
  }

  function deliver(record: UserRecord | undefined, confirmed: boolean, hasWaitingWrites: boolean) {
    if (record || !confirmed) cancel();
    if (record && isClosed(record)) {
      if (confirmed && !hasWaitingWrites) handlers.onDeleted('closed');
    } else if (record) {
      existed = true;
      handlers.onRecord(record);
    } else if (confirmed && !timer && existed) {
      ifStillMissing(REMOVED_AFTER_MS, () => handlers.onDeleted('removed'));
    } else if (confirmed && !timer) {
      handlers.onMissing();
      ifStillMissing(REPAIR_AFTER_MS, repair);
    }
  }

  const stop = watch(gateway.user(uid), deliver, (error) => {
    cancel();
    handlers.onFailure(error);
  });
  return () => {
    cancel();
    stop();
  };
}
