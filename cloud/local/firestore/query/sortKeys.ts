import { fieldReader } from '../fields/fieldPaths';
import { compareValues } from '../fields/values';
import type { StoredDocument } from '../StoredDocument';
import type { Value } from '../wire';

export interface Column {
  field: string;
  descending: boolean;
}

/** Reads a document's values for the columns. One that lacks a field has no key, and so no place in that order. */
export function keyReader(columns: Column[]): (document: StoredDocument) => Value[] | undefined {
  const readers = columns.map(({ field }) => fieldReader(field));
  return (document) => {
    const key = readers.map((read) => read(document));
    return key.every((value) => value !== undefined) ? key : undefined;
  };
}

/** Compares as far as the shorter key goes. Without columns, all is ascending. */
export function compareKeys(a: Value[], b: Value[], columns: Column[] = []): number {
  for (let index = 0; ; index++) {
    const left = a[index];
    const right = b[index];
    if (!left || !right) return 0;
    const order = compareValues(left, right);
    if (order) return columns[index]?.descending ? -order : order;
  }
}
