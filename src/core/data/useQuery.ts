import { type Query, queryEqual, type WithId, watchAll } from './gateway/database';
import { type Live, useLive } from './useLive';

/** Follows a query while the component is mounted. Without a query it stays on "loading". */
export function useQuery<T>(query: Query<T> | undefined): Live<WithId<T>[]> {
  return useLive<Query<T>, WithId<T>[]>(query, {
    none: [],
    isEmpty: (rows) => rows.length === 0,
    isSame: queryEqual,
    follow: watchAll,
  });
}
