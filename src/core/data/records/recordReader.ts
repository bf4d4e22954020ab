/**
 * People write their own records, and the database checks few types. So what a screen gets of them passes through a
 * reader: a field that is not what it should be counts as missing, and so does one that the record's type lacks. What
 * is stored stays as it is.
 */
import { isMap } from '../storedValues';
import type { Timestamp } from './Timestamp';

/** Gives what can be read of a stored value, or nothing. */
export type Reader<Value> = (stored: unknown) => Value | undefined;

/** A value's type but for which texts and numbers are allowed: old records and later releases know others. */
type Kind<Value> = Value extends string
  ? string
  : Value extends number
    ? number
    : Value extends (infer Entry)[]
      ? Kind<Entry>[]
      : Value;

/** One line for each field of a record. The compiler names a forgotten one. */
export type Readers<Fields> = { [Name in keyof Fields]-?: Reader<Kind<NonNullable<Fields[Name]>>> };

export const text: Reader<string> = (stored) =>
  ['string', 'number'].includes(typeof stored) ? String(stored) : undefined;
export const number: Reader<number> = (stored) => (Number.isFinite(stored) ? (stored as number) : undefined);
export const flag: Reader<boolean> = (stored) => (typeof stored === 'boolean' ? stored : undefined);
export const time: Reader<Timestamp> = (stored) =>
  isMap(stored) && typeof stored.toDate === 'function' ? (stored as unknown as Timestamp) : undefined;
export const anything: Reader<unknown> = (stored) => stored;
/** A map as it is stored, whatever is in it. */
export const map = <Fields extends object>(stored: unknown) =>
  isMap(stored) ? (stored as Fields) : undefined;

/** Entries of another kind are left out. A single value counts as a list of one. */
export const list =
  <Entry>(read: Reader<Entry>): Reader<Entry[]> =>
  (stored) => {
    if (Array.isArray(stored)) return stored.flatMap((entry) => read(entry) ?? []);
    const single = read(stored);
    return single === undefined ? undefined : [single];
  };

/** A map with any keys, and values of one kind. */
export const mapTo =
  <Value>(read: Reader<Value>): Reader<Record<string, Value>> =>
  (stored) =>
    isMap(stored)
      ? (filled(Object.entries(stored).map(([key, value]) => [key, read(value)])) as Record<string, Value>)
      : undefined;

/** A map of these fields alone, each of which may be missing. Name its type, and none can be forgotten. */
export const only = <Fields extends object>(readers: Readers<Fields>): Reader<Partial<Fields>> => {
  const read = recordReader(readers);
  return (stored) => (isMap(stored) ? read(stored) : undefined);
};

/** For a map whose type allows no gaps. */
export const withDefaults =
  <Fields extends object, Defaults extends Partial<Fields>>(
    read: Reader<Fields>,
    defaults: Defaults,
  ): Reader<Fields & Defaults> =>
  (stored) => {
    const fields = read(stored);
    return fields && { ...defaults, ...fields };
  };

/** The same stored record is read once, so that a row which did not change keeps its identity. */
export function recordReader<T extends object>(readers: Readers<T>) {
  const fields = Object.entries(readers) as [string, Reader<unknown>][];
  const records = new WeakMap<object, T>();
  return (stored: object): T => {
    const record =
      records.get(stored) ??
      (filled(fields.map(([name, read]) => [name, read((stored as Record<string, unknown>)[name])])) as T);
    records.set(stored, record);
    return record;
  };
}

const filled = (entries: [string, unknown][]) =>
  Object.fromEntries(entries.filter(([, value]) => value !== undefined));
