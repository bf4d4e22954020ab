import { add, type CollectionReference, type Fields, serverTimestamp } from '@/core/data/gateway/database';
import type { AddField, AddForm } from './AddButton';

export const TITLE_AND_AUTHOR = {
  title: { label: '1. Title', placeholder: 'Enter title' },
  author: { label: '2. Author', placeholder: 'Enter content author name' },
} satisfies Record<string, AddField>;

/** Whatever staff add reaches nobody until they switch it on. */
export const addInactive = <T>(collection: CollectionReference<T>, fields: Partial<Fields<NoInfer<T>>>) =>
  add(collection, { ...fields, active: false, createdAt: serverTimestamp() } as Fields<T>);

/** Readers who order by a position leave out a record without one. A new record follows the `others`. */
export const nextPosition = (others: readonly (number | undefined)[]) =>
  1 + Math.max(0, ...others.map((position = 0) => position));

interface Particulars {
  title?: string;
  /** The field that the select fills, and its label. */
  field?: string;
  label?: string;
  addedText?: string;
  /** What else a new record holds, such as the fields that its readers filter and order by. */
  further?(choice: string): object;
}

/** The form of a record with a title, an author and one choice: by default its edition. */
export function authoredForm<T>(
  collection: CollectionReference<T>,
  options: readonly string[] = [],
  {
    title = 'Add a new content set',
    field = 'program',
    label = '3. Select program',
    addedText = 'Added content (category undefined)',
    further,
  }: Particulars = {},
): AddForm<'title' | 'author' | 'choice'> {
  return {
    title,
    fields: { ...TITLE_AND_AUTHOR, choice: { label, options } },
    incompleteText: 'All three values have to be defined to add a content',
    async add({ title, author, choice }) {
      await addInactive<unknown>(collection, {
        title,
        author: [author],
        [field]: choice,
        ...further?.(choice),
      });
      return addedText;
    },
  };
}
