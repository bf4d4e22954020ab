import { type CollectionReference, documentIn, type Fields, set } from '@/core/data/gateway/database';

export const COPIED_TEXT = 'Copied content without tags and status inactive';

/** Stores an inactive copy with these changes. `record` must be the document's own fields: the `id` of a row is none. */
export function copyRecord<T>(
  collection: CollectionReference<T>,
  record: NoInfer<T>,
  changes: Partial<Fields<NoInfer<T>>> = {},
) {
  return set(documentIn(collection), { ...record, ...changes, active: false } as Fields<T>);
}
