// The device's database takes a dozen round trips to open. The first screen is drawn from this copy meanwhile.
import { getCache, removeCache, setCache } from '../cache';
import { withTimestamps } from '../gateway/withTimestamps';
import type { UserRecord } from '../records/user';

const KEPT_FOR_MINUTES = 7 * 24 * 60;

const keyOf = (uid: string) => `record_${uid}`;

export const keepRecordCopy = (uid: string, record: UserRecord): void =>
  setCache(keyOf(uid), { ...record, anonymousPassword: undefined }, KEPT_FOR_MINUTES);

export function readRecordCopy(uid: string): UserRecord | undefined {
  const { cacheData, isCacheExpired } = getCache<UserRecord>(keyOf(uid));
  try {
    return isCacheExpired ? undefined : withTimestamps(cacheData);
  } catch {
    // Others may write into a record, also a map that only poses as a timestamp.
    return undefined;
  }
}

export const dropRecordCopy = (uid: string): void => removeCache(keyOf(uid));
