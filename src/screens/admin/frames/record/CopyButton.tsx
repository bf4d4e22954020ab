import type { CollectionReference, Fields } from '@/core/data/gateway/database';
import { useBinding } from '@/features/editors/EditedRecord';
import { COPIED_TEXT, copyRecord } from './copyRecord';
import { DeedButton } from './DeedButton';

interface Props<T> {
  into: CollectionReference<T>;
  changes?: Partial<Fields<NoInfer<T>>>;
  label?: string;
  doneText?: string;
}

/** Stands among the cards of a record, and stores an inactive copy of it with these changes. */
export function CopyButton<T>({ into, changes, label = 'Duplicate', doneText = COPIED_TEXT }: Props<T>) {
  const record = useBinding({}).content as T;
  return (
    <DeedButton deed={() => copyRecord(into, record, changes)} doneText={doneText}>
      {label}
    </DeedButton>
  );
}
