import { MemoryStorage } from './MemoryStorage';

/** What the device refused to take into its local storage. It reads as stored there, but only until the page goes. */
export const heldInMemory = new MemoryStorage();
