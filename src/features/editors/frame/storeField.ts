import { sayingWhy } from '@/core/data/errors/sayingWhy';
import { deleteField, merge, updateInSteps } from '@/core/data/gateway/database';
import { listSteps, mergeList } from '@/core/data/listChanges';
import { listOf, valueAt } from '@/core/data/storedValues';
import { applyChange } from '../applyChange';
import type { AnyRecord, Binding } from '../EditedRecord';
import { replacedValues } from './replacedValues';
import { type FieldWrite, isMergedList } from './Verdict';

export type Target = Binding<AnyRecord> & { updateCopyTo?: string };

/**
 * Returns the function that writes one field of a save, tells the host, and gives the change. Only what differs from
 * the opened value is written, so that what others have stored stays. The record that the host is told holds all fields
 * that this save has stored so far.
 */
export function fieldStore({
  content = {},
  dbUpdateLink,
  updateExtraChange,
  updateCopyTo,
  updateState,
}: Target) {
  let record = content;

  return async ({ name, opened, ...write }: FieldWrite): Promise<AnyRecord> => {
    const { path = name, along, told, isUnstamped, isMerge, after } = write;
    if (isMerge && dbUpdateLink) {
      await saying(merge(dbUpdateLink, { [path]: write.value }));
      return { [path]: write.value };
    }

    const current = listOf(valueAt(content, path));
    const list = isMergedList(write) ? mergeList(listOf(opened), write.value, current) : undefined;
    const value = list ?? write.value;
    const extra = isUnstamped
      ? undefined
      : typeof updateExtraChange === 'function'
        ? updateExtraChange({ ...told, [path]: value })
        : updateExtraChange;
    const further = { ...extra, ...along, ...(updateCopyTo && { [updateCopyTo]: value ?? deleteField() }) };
    // Whoever replaces a whole has been shown what is stored now, and none of its parts may stay among the new ones.
    const replaced = write.isWhole ? valueAt(content, path) : opened;
    const change = list ? { [path]: list } : replacedValues(path, replaced, value);

    if (dbUpdateLink) {
      const [first, ...others] = list ? listSteps(path, current, list) : [change];
      await saying(updateInSteps(dbUpdateLink, [{ ...first, ...further }, ...others]));
    }
    record = applyChange(record, { ...change, ...further });
    updateState?.({ ...told, ...change, ...further } as never, record);
    after?.(change);
    return change;
  };
}

const saying = (write: Promise<void>) => sayingWhy('Your change was not saved.', write);
