import { type Sort, sortRows } from '@/screens/admin/frames/list/sortRows';

/**
 * Sorts rows when they are first listed and at a click on a column. In between each keeps its place and new ones come
 * last, so a press never meets another row than the one in sight.
 */
export function holdOrder<Row extends { id: string }>(): typeof sortRows<Row> {
  let places = new Map<string, number>();
  let current: Sort | undefined;
  return (rows, columns, sort) => {
    if (sort !== current) places = new Map();
    current = sort;
    const sorted = sortRows(rows, columns, sort);
    for (const { id } of sorted) if (!places.has(id)) places.set(id, places.size);
    const placeOf = ({ id }: Row) => places.get(id) ?? 0;
    return sorted.toSorted((a, b) => placeOf(a) - placeOf(b));
  };
}
