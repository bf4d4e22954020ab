import { compareValues, typeOrder } from '../fields/values';
import type { StoredDocument } from '../StoredDocument';
import type { Value } from '../wire';
import type { Condition } from './alternatives';
import { fixesValue, type Query } from './compileQuery';
import { type IndexEntry, type IndexShape, SortedIndex } from './SortedIndex';
import { compareKeys } from './sortKeys';

/**
 * The documents of one collection or collection group. The first query of each shape builds an index, which is
 * kept up from then on: later ones cost what they return, and writes pay only for indexes that are used.
 */
export class Scope {
  readonly #documents = new Map<string, StoredDocument>();
  readonly #indexes = new Map<string, SortedIndex>();

  get isEmpty(): boolean {
    return this.#documents.size === 0;
  }

  put(name: string, document: StoredDocument | undefined): void {
    const before = this.#documents.get(name);
    for (const index of this.#indexes.values()) {
      if (before) index.remove(before);
      if (document) index.add(document);
    }
    if (document) this.#documents.set(name, document);
    else this.#documents.delete(name);
  }

  run(query: Query): StoredDocument[] {
    const found = query.alternatives.flatMap((conditions) => this.#search(query, conditions));
    if (query.alternatives.length > 1) found.sort((a, b) => compareKeys(a.key, b.key, query.order));
    const documents = new Set(found.map(({ document }) => document));
    return [...documents].slice(query.offset, query.offset + query.limit);
  }

  #search(query: Query, conditions: Condition[]): IndexEntry[] {
    const fixed = conditions.filter(fixesValue);
    const index = this.#index({
      fixed: fixed.map(({ field, operator }) => ({ field, contains: operator === 'contains' })),
      order: query.order,
    });
    const values = fixed.map(({ value }) => value);
    const found: IndexEntry[] = [];
    for (const entry of index.stretch(values, boundsOf(query, conditions))) {
      if (found.length >= query.offset + query.limit) break;
      if (query.matches(entry.document)) found.push(entry);
    }
    return found;
  }

  #index(shape: IndexShape): SortedIndex {
    const id = JSON.stringify(shape);
    const index = this.#indexes.get(id) ?? new SortedIndex(shape, this.#documents.values());
    this.#indexes.set(id, index);
    return index;
  }
}

/** The cursors, and the ranges on the first field of the order, tell where a search starts and ends. */
function boundsOf(query: Query, conditions: Condition[]): (key: Value[]) => number {
  const [first] = query.order;
  const sign = first?.descending ? -1 : 1;
  const ranges = conditions.filter(({ field, operator }) => field === first?.field && /[<>]/.test(operator));
  return (key) => {
    const [value] = key;
    const places = [
      query.placeOf(key),
      ...ranges.map((range) => (value ? sign * placeInRange(value, range) : 0)),
    ];
    return Math.min(...places) < 0 ? -1 : Math.max(...places);
  };
}

/** Whether a value lies below (-1), in (0) or above (1) a range. A range holds values of one type only. */
function placeInRange(found: Value, { operator, value }: Condition): number {
  const otherType = Math.sign(typeOrder(found) - typeOrder(value));
  if (otherType) return otherType;
  const order = compareValues(found, value);
  if (operator === '>') return order > 0 ? 0 : -1;
  if (operator === '>=') return order >= 0 ? 0 : -1;
  if (operator === '<') return order < 0 ? 0 : 1;
  return order <= 0 ? 0 : 1;
}
