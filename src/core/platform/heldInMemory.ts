import { MemoryStorage } from './MemoryStorage';

/** What the device refused to take into its local storage. It reads as stored there, but only until the page goes. */
export const heldInMemory = new MemoryStorage();

/**
 * Whether the browser keeps nothing for this page, as with cookies blocked: `guardStorage` has then put the memory in
 * the local storage's place. Some browsers also refuse databases, locks and channels between tabs, by an exception.
 */
export const isStorageBlocked = (): boolean => globalThis.localStorage === heldInMemory;
