import { deleteField } from '@/core/data/gateway/database';
import { isMap, isSame, mapOf } from '@/core/data/storedValues';

/** What the database takes as one word of a path. */
const isWord = (key: string) => /^[^.~*/[\]]+$/.test(key);

/** The values that a save replaces, by their paths: a map is changed key by key, so that its other keys stay. */
export function replacedValues(path: string, opened: unknown, wanted: unknown): Record<string, unknown> {
  const before = mapOf(opened);
  const keys = Object.keys({ ...before, ...mapOf(wanted) });
  if (!isMap(wanted) || !keys.every(isWord)) return { [path]: wanted ?? deleteField() };
  const edited = keys.filter((key) => !isSame(before[key], wanted[key]));
  return Object.assign(
    {},
    ...edited.map((key) => replacedValues(`${path}.${key}`, before[key], wanted[key])),
  );
}
