import { fieldReader } from '../fields/fieldPaths';
import { elementsOf, equalValues } from '../fields/values';
import type { StoredDocument } from '../StoredDocument';
import type { Value } from '../wire';
import { type Column, compareKeys, keyReader } from './sortKeys';

export interface IndexShape {
  /** The fields that a query fixes; with `contains`, by one element of a list. */
  fixed: { field: string; contains: boolean }[];
  /** Ends with the document's name, so that no two entries are equal. */
  order: Column[];
}

export interface IndexEntry {
  fixed: Value[];
  key: Value[];
  document: StoredDocument;
}

/** Documents sorted by their fixed fields and then in a query's order, so that a result is one unbroken stretch. */
export class SortedIndex {
  readonly #entries: IndexEntry[];
  readonly #entriesOf: (document: StoredDocument) => IndexEntry[];
  readonly #compare: (a: IndexEntry, b: IndexEntry) => number;

  constructor(shape: IndexShape, documents: Iterable<StoredDocument>) {
    this.#entriesOf = entryReader(shape);
    this.#compare = (a, b) => compareKeys(a.fixed, b.fixed) || compareKeys(a.key, b.key, shape.order);
    this.#entries = [...documents].flatMap(this.#entriesOf).sort(this.#compare);
  }

  add(document: StoredDocument): void {
    for (const entry of this.#entriesOf(document)) this.#entries.splice(this.#positionOf(entry), 0, entry);
  }

  remove(document: StoredDocument): void {
    for (const entry of this.#entriesOf(document)) this.#entries.splice(this.#positionOf(entry), 1);
  }

  /** The entries with these fixed values whose key lies neither before (< 0) nor after (> 0) the stretch wanted. */
  *stretch(fixed: Value[], placeOf: (key: Value[]) => number): Iterable<IndexEntry> {
    const place = (entry: IndexEntry) => compareKeys(entry.fixed, fixed) || placeOf(entry.key);
    for (let position = this.#firstNotBefore(place); ; position++) {
      const entry = this.#entries[position];
      if (!entry || place(entry) > 0) return;
      yield entry;
    }
  }

  #positionOf(wanted: IndexEntry): number {
    return this.#firstNotBefore((entry) => this.#compare(entry, wanted));
  }

  #firstNotBefore(place: (entry: IndexEntry) => number): number {
    let low = 0;
    let high = this.#entries.length;
    while (low < high) {
      const middle = (low + high) >>> 1;
      const entry = this.#entries[middle];
      if (entry && place(entry) < 0) low = middle + 1;
      else high = middle;
    }
    return low;
  }
}

/** A document has one entry for each different element of a list that is searched, and none if it lacks a field. */
function entryReader(shape: IndexShape): (document: StoredDocument) => IndexEntry[] {
  const keyOf = keyReader(shape.order);
  const columns = shape.fixed.map(({ field, contains }) => ({ read: fieldReader(field), contains }));
  return (document) => {
    const key = keyOf(document);
    if (!key) return [];
    let rows: Value[][] = [[]];
    for (const { read, contains } of columns) {
      const value = read(document);
      if (!value) return [];
      const choices = contains ? distinct(elementsOf(value)) : [value];
      rows = rows.flatMap((row) => choices.map((choice) => [...row, choice]));
    }
    return rows.map((fixed) => ({ fixed, key, document }));
  };
}

function distinct(values: Value[]): Value[] {
  return values.filter((value, index) => values.findIndex((other) => equalValues(other, value)) === index);
}
