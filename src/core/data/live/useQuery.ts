import { useMemo } from 'react';
import { type Query, queryEqual, type WithId, watchAll } from '../gateway/database';
import { lingering } from './lingering';
import { type Live, useLive } from './useLive';

const queries = lingering<Query<unknown>, unknown[]>(watchAll, queryEqual);

interface Options<T> {
  /** Also "loading" while there are only the few rows that the device happens to hold. */
  waitsForServer?: boolean;
  /** A `recordReader`, for rows that may hold anything. */
  read?(row: WithId<T>): WithId<T>;
}

/** Follows a query while the component is mounted. Without a query it stays on "loading". */
export function useQuery<T>(
  query: Query<T> | undefined,
  { waitsForServer = false, read }: Options<T> = {},
): Live<WithId<T>[]> {
  const isEmpty = (rows: unknown[]) => waitsForServer || rows.length === 0;
  const live = useLive(query, { ...queries, none: [], isEmpty }) as Live<WithId<T>[]>;
  const data = useMemo(() => (read ? live.data.map((row) => read(row)) : live.data), [live.data, read]);
  return { ...live, data };
}
