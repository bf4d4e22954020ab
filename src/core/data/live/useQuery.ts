import { type Query, queryEqual, type WithId, watchAll } from '../gateway/database';
import { lingering } from './lingering';
import { type Live, useLive } from './useLive';

const queries = lingering<Query<unknown>, unknown[]>(watchAll, queryEqual);

/** Follows a query while the component is mounted. Without a query it stays on "loading". */
export function useQuery<T>(query: Query<T> | undefined): Live<WithId<T>[]> {
  return useLive(query, { ...queries, none: [], isEmpty: (rows) => rows.length === 0 }) as Live<WithId<T>[]>;
}
