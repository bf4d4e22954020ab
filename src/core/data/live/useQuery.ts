import { type Query, queryEqual, type WithId, watchAll } from '../gateway/database';
import { lingering } from './lingering';
import { type Live, useLive } from './useLive';

const queries = lingering<Query<unknown>, unknown[]>(watchAll, queryEqual);

/**
 * Follows a query while the component is mounted. Without a query it stays on "loading". With `waitsForServer` it
 * does so too while it has only the few rows that the device happens to hold.
 */
export function useQuery<T>(query: Query<T> | undefined, { waitsForServer = false } = {}): Live<WithId<T>[]> {
  const isEmpty = (rows: unknown[]) => waitsForServer || rows.length === 0;
  return useLive(query, { ...queries, none: [], isEmpty }) as Live<WithId<T>[]>;
}
