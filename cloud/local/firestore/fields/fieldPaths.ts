import type { StoredDocument } from '../StoredDocument';
import type { Fields, Value } from '../wire';

/** The field path that stands for a document's name. */
export const NAME_FIELD = '__name__';

/** "a.`b.c`.d" has the three keys a, b.c and d. */
export function parseFieldPath(fieldPath: string): string[] {
  const keys = fieldPath.match(/`(?:\\.|[^`\\])*`|[^.]+/gs) ?? [];
  return keys.map((key) => (key.startsWith('`') ? key.slice(1, -1).replace(/\\(.)/gs, '$1') : key));
}

/** The reverse of `parseFieldPath`, quoted as the client quotes. */
export function formatFieldPath(keys: string[]): string {
  const quoted = (key: string) => `\`${key.replace(/[\\`]/g, '\\$&')}\``;
  return keys.map((key) => (/^[A-Za-z_]\w*$/.test(key) ? key : quoted(key))).join('.');
}

export function getField(fields: Fields, keys: string[]): Value | undefined {
  let inner: Fields | undefined = fields;
  let value: Value | undefined;
  for (const key of keys) {
    value = inner && Object.hasOwn(inner, key) ? inner[key] : undefined;
    inner = value?.mapValue?.fields;
  }
  return value;
}

/** A copy with one field set or, with `undefined`, deleted. What is untouched is shared. */
export function withField(fields: Fields, [key, ...rest]: string[], value: Value | undefined): Fields {
  if (key === undefined) return fields;
  if (rest.length > 0) {
    const map = getField(fields, [key])?.mapValue;
    if (!map && !value) return fields;
    return { ...fields, [key]: { mapValue: { fields: withField(map?.fields ?? {}, rest, value) } } };
  }
  if (value) return { ...fields, [key]: value };
  const { [key]: _deleted, ...others } = fields;
  return others;
}

export function fieldReader(fieldPath: string): (document: StoredDocument) => Value | undefined {
  if (fieldPath === NAME_FIELD) return ({ name }) => ({ referenceValue: name });
  const keys = parseFieldPath(fieldPath);
  return ({ fields }) => getField(fields, keys);
}
