import { cellText } from './cellText';
import type { Column } from './columns';

export interface Sort {
  header: string;
  direction: 'asc' | 'desc';
}

/** A new column sorts ascending, and the same one again turns the order round. */
export const nextSort = (before: Sort | undefined, header: string): Sort => ({
  header,
  direction: before?.header === header && before.direction === 'asc' ? 'desc' : 'asc',
});

/** Equal rows keep their order, and descending is ascending backwards. Without a sort the rows stay as they are. */
export function sortRows<Row>(
  rows: readonly Row[],
  columns: readonly Column<Row>[],
  sort: Sort | undefined,
): readonly Row[] {
  const column = columns.find(({ header }) => header === sort?.header);
  if (!column) return rows;

  const sortValue = column.sortValue ?? column.value;
  const sorted = rows
    .map((row) => ({ row, key: keyOf(sortValue(row)) }))
    .sort((a, b) => compare(a.key, b.key))
    .map(({ row }) => row);
  return sort?.direction === 'desc' ? sorted.reverse() : sorted;
}

const keyOf = (value: unknown) => (typeof value === 'number' ? value : cellText(value));

/** Numbers by size, texts by character codes. The dash of a missing number comes before all numbers. */
function compare(a: number | string, b: number | string): number {
  if (typeof a !== typeof b) return typeof a === 'string' ? -1 : 1;
  return a < b ? -1 : Number(a > b);
}
