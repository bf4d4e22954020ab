import { areSameQueries, awaitAll, getAll, type Query, queryEqual, type WithId } from '../gateway/database';
import { followEach } from './followEach';
import { type Live, useLive } from './useLive';

/**
 * For what must not change under the reader's hands. It stays on "loading" until the server has answered. Of several
 * queries it gives the rows one after the other.
 */
export function useQueryOnce<T>(asked: Query<T> | Query<T>[]): Live<T[]> {
  return useLive<Query<T>[], T[]>([asked].flat(), {
    none: [],
    isEmpty: (rows) => rows.length === 0,
    isSame: areSameQueries,
    follow: (all, next, fail) =>
      followEach<Query<T>, T[]>(awaitAll)(all, (lists, confirmed) => next(lists.flat(), confirmed), fail),
  });
}

/** The same with each row's id. Without a connection it fails. */
export function useRowsOnce<T>(query: Query<T>): Live<WithId<T>[]> {
  return useLive<Query<T>, WithId<T>[]>(query, {
    none: [],
    isEmpty: (rows) => rows.length === 0,
    isSame: queryEqual,
    follow(source, next, fail) {
      let isWanted = true;
      getAll(source).then(
        (rows) => isWanted && next(rows, true),
        (error) => isWanted && fail(error),
      );
      return () => {
        isWanted = false;
      };
    },
  });
}
