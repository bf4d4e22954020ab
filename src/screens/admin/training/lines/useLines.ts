import { type Query, queryEqual, watchGroup } from '@/core/data/gateway/database';
import { lingering } from '@/core/data/live/lingering';
import { type Live, useLive } from '@/core/data/live/useLive';
import type { UtteranceRecord } from '@/core/data/records/training';
import { type Line, readLine } from './Line';

type LineQuery = Query<UtteranceRecord>;

const queries = lingering<LineQuery, Line[]>(
  (query, next, fail) => watchGroup(query, readLine, next, fail),
  queryEqual,
);
const NONE: Line[] = [];

/**
 * Follows a query of lines. Without a query there are none. One that is searched for words is loading until the server
 * has answered: what the device happens to hold of it proves nothing.
 */
export function useLines(query: LineQuery | undefined, isSearched = false): Live<Line[]> {
  const isEmpty = (rows: Line[]) => isSearched || rows.length === 0;
  const lines = useLive(query, { ...queries, none: NONE, isEmpty });
  return query ? lines : { ...lines, status: 'ready' };
}
