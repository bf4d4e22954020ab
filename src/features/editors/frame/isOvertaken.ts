import { deleteField } from '@/core/data/gateway/database';
import { isSame, valueAt } from '@/core/data/storedValues';
import { replacedValues } from './replacedValues';
import { isMergedList, type Write } from './Verdict';

interface Moments {
  /** The value that the person has changed. */
  opened: unknown;
  /** The record as she has last seen it, and as it is now. */
  seen: object;
  now: object;
}

/** Whether a write would replace a value that somebody else has stored, and that the person does not know. */
export function isOvertaken(name: string, write: Write, { opened, seen, now }: Moments): boolean {
  if (isMergedList(write)) return false;
  return Object.entries(replacedValues(write.path ?? name, opened, write.value)).some(([path, wanted]) => {
    const current = valueAt(now, path);
    return !isSame(current, valueAt(seen, path)) && !isSame(current ?? deleteField(), wanted);
  });
}
