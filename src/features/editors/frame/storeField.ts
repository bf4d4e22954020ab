import { sayingWhy } from '@/core/data/errors/sayingWhy';
import { deleteField, merge, update } from '@/core/data/gateway/database';
import { applyChange } from '../applyChange';
import type { AnyRecord, Binding } from '../EditedRecord';
import type { Write } from './Verdict';

export type Target = Binding<AnyRecord> & { updateCopyTo?: string };

/**
 * Returns the function that writes one field of a save, and then tells the host. The record that the host is told
 * holds all fields that this save has stored so far.
 */
export function fieldStore({
  content = {},
  dbUpdateLink,
  updateExtraChange,
  updateCopyTo,
  updateState,
}: Target) {
  let record = content;

  return async (name: string, { value, path = name, along, told, isUnstamped, isMerge, after }: Write) => {
    if (isMerge && dbUpdateLink) return saying(merge(dbUpdateLink, { [path]: value }));

    const written = value ?? deleteField();
    const extra = isUnstamped
      ? undefined
      : typeof updateExtraChange === 'function'
        ? updateExtraChange({ ...told, [path]: value })
        : updateExtraChange;
    const change = { [path]: written, ...extra, ...along, ...(updateCopyTo && { [updateCopyTo]: written }) };
    if (dbUpdateLink) await saying(update(dbUpdateLink, change));

    record = applyChange(record, change);
    updateState?.({ ...told, ...change } as never, record);
    after?.(change);
  };
}

const saying = (write: Promise<void>) => sayingWhy('Your change was not saved.', write);
