import { awaitAll, type Query, queryEqual } from '../gateway/database';
import { type Live, useLive } from './useLive';

/** For what must not change under the reader's hands. It stays on "loading" until the server has answered. */
export function useQueryOnce<T>(query: Query<T>): Live<T[]> {
  return useLive<Query<T>, T[]>(query, {
    none: [],
    isEmpty: (rows) => rows.length === 0,
    isSame: queryEqual,
    follow: awaitAll,
  });
}
