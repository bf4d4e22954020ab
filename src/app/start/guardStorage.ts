// This runs on import, since other modules use the storages while they load.
import { makeRoom } from '@/core/data/cache';
import { MemoryStorage } from './MemoryStorage';

const works = (use: () => unknown) => {
  try {
    use();
    return true;
  } catch {
    return false;
  }
};

// In a frame on somebody else's site, a browser that blocks third-party cookies throws at the mere mention of a storage.
for (const name of ['localStorage', 'sessionStorage'] as const) {
  if (!works(() => window[name].getItem('')))
    Object.defineProperty(window, name, { value: new MemoryStorage() });
}

// The database client notes each write in the local storage for the other tabs, and dies for good when one is refused.
// It takes no storage of ours, so the storage itself makes room, and holds in memory what still does not fit.
const { getItem, setItem, removeItem, clear } = Storage.prototype;
const overflow = new MemoryStorage();
const isLocal = (storage: Storage) => storage === localStorage;

Object.assign(Storage.prototype, {
  getItem(this: Storage, key: string) {
    return (isLocal(this) ? overflow.getItem(key) : null) ?? getItem.call(this, key);
  },
  setItem(this: Storage, key: string, value: string) {
    const store = () => setItem.call(this, key, value);
    if (!isLocal(this)) return store();
    overflow.removeItem(key);
    if (works(store)) return;
    makeRoom();
    if (!works(store)) overflow.setItem(key, value);
  },
  removeItem(this: Storage, key: string) {
    if (isLocal(this)) overflow.removeItem(key);
    removeItem.call(this, key);
  },
  clear(this: Storage) {
    if (isLocal(this)) overflow.clear();
    clear.call(this);
  },
});
