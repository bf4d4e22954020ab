import { ANONYMOUS_PASSWORD_KEY } from '@/core/platform/anonymousPassword';
import { now } from '@/core/platform/clock';
import { AUTH_USER_KEY } from './session/storedAuthUser';

const EXPIRY_SUFFIX = '_TimeToLive';
/** Entries get ten seconds of grace for each minute of their lifetime. */
const SECONDS_PER_MINUTE = 70;
/** What cannot be loaded again. */
const SPARED_KEYS = [AUTH_USER_KEY, ANONYMOUS_PASSWORD_KEY];
/** The sign-in, and what the database clients of the open tabs tell each other. */
const FIREBASE_KEY = /^(firebase:|firestore_)/;

interface CacheEntry<T> {
  cacheAvailable: boolean;
  /** Handed out even when expired: the caller decides whether stale data will do. */
  cacheData?: T;
  isCacheExpired: boolean;
  /** In seconds since the epoch. */
  expirationDate?: number;
}

/** Reads an entry of the device's cache. Never fails. */
export function getCache<T>(key: string): CacheEntry<T> {
  try {
    const text = localStorage.getItem(key);
    const expiry = Number.parseInt(localStorage.getItem(key + EXPIRY_SUFFIX) ?? '', 10);
    return {
      cacheAvailable: Boolean(text),
      cacheData: text ? JSON.parse(text) : undefined,
      isCacheExpired: !(expiry > Math.floor(now().getTime() / 1000)),
      expirationDate: Number.isNaN(expiry) ? undefined : expiry,
    };
  } catch {
    return { cacheAvailable: false, isCacheExpired: true };
  }
}

/** Stores a value for some minutes. A full storage is emptied once, but for the stored user. Never fails. */
export function setCache(key: string, value: unknown, minutes: number): void {
  if (value === undefined || value === null) return;
  const expiry = Math.round(now().getTime() / 1000 + minutes * SECONDS_PER_MINUTE);
  const write = () => {
    localStorage.setItem(key, JSON.stringify(value));
    localStorage.setItem(key + EXPIRY_SUFFIX, String(expiry));
  };
  try {
    write();
  } catch {
    try {
      makeRoom();
      write();
    } catch {
      // The app works without a cache, only more slowly.
    }
  }
}

const storedKeys = () =>
  Array.from({ length: localStorage.length }, (_, index) => localStorage.key(index) ?? '');

/** Empties a full local storage of all that can be loaded again. */
export function makeRoom(): void {
  console.info('Removing cache');
  for (const key of storedKeys()) {
    if (!SPARED_KEYS.includes(key) && !FIREBASE_KEY.test(key)) localStorage.removeItem(key);
  }
  console.info('Restore Session');
}

/** Removes every entry that `setCache` wrote, so that the next person sees nothing of the last one. */
export function clearCache(): void {
  for (const expiryKey of storedKeys().filter((key) => key.endsWith(EXPIRY_SUFFIX))) {
    localStorage.removeItem(expiryKey.slice(0, -EXPIRY_SUFFIX.length));
    localStorage.removeItem(expiryKey);
  }
}
