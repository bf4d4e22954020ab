import { now } from '@/core/platform/clock';
import { heldInMemory } from '@/core/platform/heldInMemory';

const EXPIRY_SUFFIX = '_TimeToLive';
/** Entries get ten seconds of grace for each minute of their lifetime. */
const SECONDS_PER_MINUTE = 70;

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

/** Stores a value for some minutes. A full storage makes room by itself (`guardStorage`). */
export function setCache(key: string, value: unknown, minutes: number): void {
  if (value === undefined || value === null) return;
  const expiry = Math.round(now().getTime() / 1000 + minutes * SECONDS_PER_MINUTE);
  localStorage.setItem(key, JSON.stringify(value));
  localStorage.setItem(key + EXPIRY_SUFFIX, String(expiry));
}

export function removeCache(key: string): void {
  localStorage.removeItem(key);
  localStorage.removeItem(key + EXPIRY_SUFFIX);
}

const keysOf = (storage: Storage) =>
  Array.from({ length: storage.length }, (_, index) => storage.key(index) ?? '');

/** Removes every entry that `setCache` wrote, so that the next person sees nothing of the last one. */
export function clearCache(): void {
  const keys = [localStorage, heldInMemory].flatMap(keysOf);
  for (const expiryKey of keys.filter((key) => key.endsWith(EXPIRY_SUFFIX))) {
    removeCache(expiryKey.slice(0, -EXPIRY_SUFFIX.length));
  }
}
