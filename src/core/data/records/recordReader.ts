/**
 * People write their own records, and the database checks few types. So what a coach or staff see of them passes
 * through a reader: a field that is not what it should be counts as missing, and the rest of the record stays.
 */
import { isMap } from '../storedValues';

/** Gives what can be read of a stored value, or nothing. */
type Reader = (stored: unknown) => unknown;

export const text: Reader = (stored) =>
  ['string', 'number'].includes(typeof stored) ? String(stored) : undefined;
export const number: Reader = (stored) => (Number.isFinite(stored) ? stored : undefined);
export const flag: Reader = (stored) => (typeof stored === 'boolean' ? stored : undefined);
export const time: Reader = (stored) =>
  isMap(stored) && typeof stored.toDate === 'function' ? stored : undefined;
export const map: Reader = (stored) => (isMap(stored) ? stored : undefined);

/** A single value counts as a list of one. */
export const list =
  (read: Reader): Reader =>
  (stored) =>
    [stored].flat().flatMap((entry) => read(entry) ?? []);

/** A map of these fields alone. With the map's type, none of its fields can be forgotten. */
export const only =
  <T = Record<string, unknown>>(readers: Record<keyof T & string, Reader>): Reader =>
  (stored) =>
    isMap(stored)
      ? Object.fromEntries(Object.entries<Reader>(readers).map(([name, read]) => [name, read(stored[name])]))
      : undefined;

export function recordReader<T>(table: [read: Reader, ...fields: (keyof T & string)[]][]) {
  const readers = new Map<string, Reader>(
    table.flatMap(([read, ...fields]) => fields.map((field) => [field, read] as const)),
  );
  return (stored: object): T => {
    const record: Record<string, unknown> = { ...stored };
    for (const field of Object.keys(record)) {
      const read = readers.get(field);
      if (read) record[field] = read(record[field]);
    }
    return record as T;
  };
}
