/** How a person's changes of a list are stored, and those of others stay. */
import { arrayRemove, arrayUnion, type FieldValue } from './gateway/database';
import { fingerprint, isSame } from './storedValues';

const hasEqualEntries = (list: unknown[]) => new Set(list.map(fingerprint)).size < list.length;

function membership(list: unknown[]) {
  const known = new Set(list.map(fingerprint));
  return (entry: unknown) => known.has(fingerprint(entry));
}

/** What somebody has made of the list that she opened, laid over the list as it is now. */
export function mergeList<Entry>(opened: Entry[], wanted: Entry[], current: Entry[]): Entry[] {
  const [wasThere, isWanted, isThere] = [membership(opened), membership(wanted), membership(current)];
  return [
    ...wanted.filter((entry) => !wasThere(entry) || isThere(entry)),
    ...current.filter((entry) => !wasThere(entry) && !isWanted(entry)),
  ];
}

/**
 * The updates that turn a field from one list into another, for `updateInSteps`. Their markers spare what others store
 * before the write arrives. Unlike a transaction they wait for a connection.
 */
export function listSteps<Field extends string, Entry>(
  field: Field,
  current: Entry[],
  wanted: Entry[],
): Record<Field, FieldValue | Entry[]>[] {
  const step = (value: FieldValue | Entry[]) => ({ [field]: value }) as Record<Field, typeof value>;
  // Markers can't tell them apart.
  if (hasEqualEntries(current) || hasEqualEntries(wanted)) return [step(wanted)];

  const kept = current.filter(membership(wanted));
  // What stands behind the first change is taken out and put back, or the new entry would move to the end.
  const place = wanted.findIndex((entry, position) => !isSame(entry, kept[position]));
  const start = place < 0 ? kept : kept.slice(0, place);
  const removed = current.filter((entry) => !start.includes(entry));
  const added = wanted.slice(start.length);
  return [
    ...(removed.length > 0 ? [step(arrayRemove(...removed))] : []),
    ...(added.length > 0 ? [step(arrayUnion(...added))] : []),
  ];
}
