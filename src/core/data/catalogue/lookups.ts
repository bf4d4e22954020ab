/** A module's value may be dotted: a base, a dot and a variant. Without a dot it is its own base and variant. */

interface Entry {
  value: string;
  valueID?: string;
  text?: string;
}

type List<T> = readonly T[] | undefined;

const baseOf = (value: string) => value.split('.', 1)[0] ?? value;
export const variantOf = (value: string) => value.slice(value.indexOf('.') + 1);

/** The base of a value, or of each value of a list. */
export function stripValueVariant(value: string): string;
export function stripValueVariant(value: readonly string[]): string[];
export function stripValueVariant(value: string | undefined): string | undefined;
export function stripValueVariant(value: string | readonly string[] | undefined) {
  if (typeof value === 'string') return baseOf(value);
  return Array.isArray(value) ? value.map((member) => baseOf(String(member))) : value;
}

/** The program or module with exactly this value, else the first with its base. */
export function findByValue<T extends Entry>(list: List<T>, value: string | undefined): T | undefined {
  if (!value) return undefined;
  const base = stripValueVariant(value);
  return (
    list?.find((entry) => entry.value === value) ??
    list?.find((entry) => (entry.valueID ?? entry.value) === base)
  );
}

/** A field of the matching entry, by default its title. A value that matches nothing stands for its own title. */
export function lookupValueField(
  list: List<Entry>,
  value: string | undefined,
  field?: 'text',
): string | undefined;
export function lookupValueField<T extends Entry, F extends keyof T>(
  list: List<T>,
  value: string | undefined,
  field: F,
): T[F] | undefined;
export function lookupValueField(list: List<Entry>, value: string | undefined, field: keyof Entry = 'text') {
  const entry = findByValue(list, value);
  if (entry) return entry[field];
  return field === 'text' ? value : undefined;
}

/**
 * An entry's title for the people who learn by it. What a creator has switched off they can no longer read, and a
 * neutral word spares them its key.
 */
export const titleFor = (list: List<Entry>, value: string | undefined, neutral: string) =>
  findByValue(list, value)?.text || neutral;

/** Whether the target, or a member of it, is the value, its variant or its base. */
export function matchesValueVariant(
  value: string | undefined,
  target: string | readonly string[] | undefined,
): boolean {
  if (!value) return false;
  const targets = [target].flat();
  return [value, variantOf(value), baseOf(value)].some((form) => targets.includes(form));
}

/** The entries whose field is the value's base; by default the modules of a program. */
export function filterByField<T extends Entry & { category?: string }>(
  list: List<T>,
  value: string | undefined,
  field: keyof T = 'category',
): T[] {
  return value && list ? list.filter((entry) => entry[field] === baseOf(value)) : [];
}
