import { useMemo } from 'react';
import { areSameQueries, type Query, type WithId, watchAll } from '../gateway/database';
import { followEach } from './followEach';
import { lingering } from './lingering';
import { type Live, useLive } from './useLive';

type Rows = WithId<unknown>[];

const followLists = followEach<Query<unknown>, Rows>(watchAll);

const queries = lingering<Query<unknown>[], Rows>(
  (all, next, fail) => followLists(all, (lists, confirmed) => next(united(lists), confirmed), fail),
  areSameQueries,
);

/** Each row once. Several queries must be for one collection, where an id names one document. */
function united([first = [], ...others]: Rows[]): Rows {
  if (others.length === 0) return first;
  return [...new Map([first, ...others].flat().map((row) => [row.id, row])).values()];
}

interface Options<T> {
  /** Also "loading" while there are only the few rows that the device happens to hold. */
  waitsForServer?: boolean;
  /** A `recordReader`, for rows that may hold anything. */
  read?(row: WithId<T>): WithId<T>;
}

/**
 * Follows a query while the component is mounted, or several as one list. Without a query it stays on "loading", and
 * an empty list of them finds nothing.
 */
export function useQuery<T>(
  asked: Query<T> | Query<T>[] | undefined,
  { waitsForServer = false, read }: Options<T> = {},
): Live<WithId<T>[]> {
  const isEmpty = (rows: Rows) => waitsForServer || rows.length === 0;
  const source = asked && ([asked].flat() as Query<unknown>[]);
  const live = useLive(source, { ...queries, none: [], isEmpty }) as Live<WithId<T>[]>;
  const data = useMemo(() => (read ? live.data.map((row) => read(row)) : live.data), [live.data, read]);
  return { ...live, data, status: source?.length === 0 ? 'ready' : live.status };
}
