import { useMemo } from 'react';
import { type Listener, type Query, queryEqual, type WithId, watchAll } from '../gateway/database';
import { lingering } from './lingering';
import { type Live, useLive } from './useLive';

type Rows = WithId<unknown>[];

const queries = lingering<Query<unknown>[], Rows>(
  watchEach,
  (a, b) => a.length === b.length && a.every((query, index) => queryEqual(query, b[index] as Query<unknown>)),
);

/** One list of what all the queries find, each row once, as soon as all have answered. */
function watchEach(all: Query<unknown>[], next: Listener<Rows>, fail: (error: Error) => void) {
  const answers = new Map<Query<unknown>, { rows: Rows; confirmed: boolean }>();

  function answer(query: Query<unknown>, rows: Rows, confirmed: boolean) {
    answers.set(query, { rows, confirmed });
    if (answers.size < all.length) return;
    const given = all.flatMap((each) => answers.get(each) ?? []);
    const united = new Map(given.flatMap((each) => each.rows).map((row) => [row.id, row]));
    next(
      all.length === 1 ? rows : [...united.values()],
      given.every((each) => each.confirmed),
    );
  }

  const stops = all.map((query) =>
    watchAll(
      query,
      (rows, confirmed) => answer(query, rows, confirmed),
      (error) => {
        stop();
        fail(error);
      },
    ),
  );
  function stop() {
    for (const end of stops) end();
  }
  return stop;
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
