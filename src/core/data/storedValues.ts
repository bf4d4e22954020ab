/** Few fields have a type check in the database, so whoever reads them must survive whatever is there. */

export const isMap = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const mapOf = (value: unknown): Record<string, unknown> => (isMap(value) ? value : {});
export const listOf = <Entry = unknown>(value: unknown): Entry[] => (Array.isArray(value) ? value : []);
/**
 * Any value in writing, as an input shows it: a map as its JSON, since `String` fails on one with a field "toString".
 * `asText` lets only a text through.
 */
export function inWriting(value: unknown): string {
  if (Array.isArray(value)) return value.map(inWriting).join(',');
  return isMap(value) ? JSON.stringify(value) : String(value ?? '');
}

/** 0 and false are values. */
export const isBlank = (value: unknown) => value === undefined || value === null || value === '';

/** The value at a field, or at a dotted path into maps. */
export const valueAt = (record: unknown, path: string): unknown =>
  path.split('.').reduce((reached, key) => mapOf(reached)[key], record) ?? undefined;

/** A text that is the same for equal values, in whatever order their keys stand. */
export const fingerprint = (value: unknown): string | undefined =>
  JSON.stringify(value, (_, part) =>
    isMap(part) ? Object.fromEntries(Object.entries(part).sort(([a], [b]) => (a < b ? -1 : 1))) : part,
  );

export const isSame = (one: unknown, other: unknown) => fingerprint(one) === fingerprint(other);

/** The texts of stored lists, each once. People write these lists, and may have left anything in them. */
export const textsIn = (...lists: unknown[]): string[] => [
  ...new Set(
    lists.flatMap(listOf).filter((entry): entry is string => typeof entry === 'string' && entry !== ''),
  ),
];
