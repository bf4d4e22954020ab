import { isStorageBlocked } from './heldInMemory';

/** Locks that all tabs of the browser share. Pages without https have none, and those whose storage is blocked may not use them. */
export const tabLocks = (): LockManager | undefined =>
  isStorageBlocked() ? undefined : globalThis.navigator?.locks;
