/** Few fields have a type check in the database, so a list shows whatever it finds: a map as its JSON. */
export function cellText(value: unknown, separator = ','): string {
  if (Array.isArray(value)) return value.map((entry) => cellText(entry)).join(separator);
  if (typeof value === 'object' && value !== null) return JSON.stringify(value);
  return String(value ?? '');
}
