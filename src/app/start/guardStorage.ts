// This runs on import, since other modules use the storages while they load.
import { DRAFTS_KEY } from '@/core/data/drafts';
import { AUTH_USER_KEY } from '@/core/data/session/storedAuthUser';
import { ANONYMOUS_PASSWORD_KEY } from '@/core/platform/anonymousPassword';
import { heldInMemory } from '@/core/platform/heldInMemory';
import { MemoryStorage } from '@/core/platform/MemoryStorage';

/** What cannot be loaded again. */
const SPARED_KEYS = [AUTH_USER_KEY, ANONYMOUS_PASSWORD_KEY, DRAFTS_KEY];
/** The sign-in, and what the database clients of the open tabs tell each other. */
const FIREBASE_KEY = /^(firebase:|firestore_)/;

const works = (use: () => unknown) => {
  try {
    use();
    return true;
  } catch {
    return false;
  }
};

// In a frame on somebody else's site, a browser that blocks third-party cookies throws at the mere mention of a storage.
if (!works(() => localStorage.getItem('')))
  Object.defineProperty(window, 'localStorage', { value: heldInMemory });
if (!works(() => sessionStorage.getItem('')))
  Object.defineProperty(window, 'sessionStorage', { value: new MemoryStorage() });

// The database client notes each write in the local storage for the other tabs, and dies for good when one is refused.
// It takes no storage of ours, so the storage itself makes room, and holds in memory what still does not fit.
const { getItem, setItem, removeItem, clear } = Storage.prototype;
const isLocal = (storage: Storage) => storage === localStorage;

/** Empties the device's storage of all that can be loaded again. */
function makeRoom() {
  console.info('Removing cache');
  for (const key of Object.keys(localStorage)) {
    if (!SPARED_KEYS.includes(key) && !FIREBASE_KEY.test(key)) removeItem.call(localStorage, key);
  }
  console.info('Restore Session');
}

Object.assign(Storage.prototype, {
  getItem(this: Storage, key: string) {
    return (isLocal(this) ? heldInMemory.getItem(key) : null) ?? getItem.call(this, key);
  },
  setItem(this: Storage, key: string, value: string) {
    const store = () => setItem.call(this, key, value);
    if (!isLocal(this)) return store();
    heldInMemory.removeItem(key);
    if (works(store)) return;
    makeRoom();
    if (!works(store)) heldInMemory.setItem(key, value);
  },
  removeItem(this: Storage, key: string) {
    if (isLocal(this)) heldInMemory.removeItem(key);
    removeItem.call(this, key);
  },
  clear(this: Storage) {
    if (isLocal(this)) heldInMemory.clear();
    clear.call(this);
  },
});
