/*
 * Writes one list field of a record, whole or by appending. A full save reads the stored list and
 * writes the edited one in a single transaction, so the edits land on current entries. An append
 * needs no read; arrayUnion skips texts already present.
 */
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { arrayUnion, transaction, update } from '@/core/data/gateway/database';
import { listOf } from '@/core/data/storedValues';
import type { StoredList } from '../assigning/giveToIntent';
import { applyEdits, type Edits } from './listEdits';

/** Applies the edits to the list as it is stored now, and gives the result. */
export function saveEdits(
  gateway: FirebaseGateway,
  { ref, field }: StoredList,
  edits: Edits,
  sorted: boolean,
) {
  return transaction(gateway, async (steps) => {
    const stored: unknown = Reflect.get((await steps.get(ref)) ?? {}, field);
    const list = applyEdits(listOf(stored), edits);
    if (sorted) list.sort();
    steps.update(ref, { [field]: list });
    return list;
  });
}

export const addToList = ({ ref, field }: StoredList, texts: string[]) =>
  update(ref, { [field]: arrayUnion(...texts) });
