import { type Sort, sortRows } from '@/screens/admin/frames/list/sortRows';

export interface HeldRow {
  id: string;
  /** Listed no more, though it was not taken away here. Somebody else may have dealt with it. */
  hasLeft?: boolean;
}

/** The ids of what was deleted on this device, or went to another intent. */
export const takenHere = new Set<string>();

/**
 * Sorts rows when they are first listed and at a click on a column. In between each keeps its place until it is taken
 * away here, and new ones come last, so a press never meets another row than the one in sight.
 */
export function holdRows<Row extends HeldRow>(): typeof sortRows<Row> {
  let held = new Map<string, Row>();
  let current: Sort | undefined;
  return (rows, columns, sort) => {
    if (sort !== current) held = new Map();
    current = sort;
    for (const [id, row] of held) held.set(id, { ...row, hasLeft: true });
    for (const row of sortRows(rows, columns, sort)) held.set(row.id, row);
    return [...held.values()].filter(({ id, hasLeft }) => !hasLeft || !takenHere.has(id));
  };
}
