import { type CollectionReference, documentIn, type Fields, set } from '@/core/data/gateway/database';

export const COPIED_TEXT = 'Copied content without tags and status inactive';

/**
 * Stores an inactive copy with these changes; with an `id`, in place of what is there. `record` must be the
 * document's own fields: the `id` of a list's row is none of them.
 */
export function copyRecord<T>(
  collection: CollectionReference<T>,
  record: NoInfer<T>,
  changes: Partial<Fields<NoInfer<T>>> = {},
  id?: string,
) {
  return set(documentIn(collection, id), { ...record, ...changes, active: false } as Fields<T>);
}
