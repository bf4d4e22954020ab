import { type CollectionReference, getAll, limit, query, where } from '@/core/data/gateway/database';
import type { AddForm } from '@/screens/admin/frames/list/AddButton';
import { addInactive } from '@/screens/admin/frames/list/addForms';

/** Plans, articles and lines name a record by its value, which cannot be changed later. So no other may have it. */
export async function refuseTakenValue(collection: CollectionReference<unknown>, value: string) {
  const others = await getAll(query(collection, where('value', '==', value), limit(1)));
  if (others.length > 0) throw new Error(`The ID value "${value}" is taken already.`);
}

/** The add form of programs, modules and future selves. The value is stored as it is typed. */
export function catalogueForm(
  collection: CollectionReference<unknown>,
  editions: readonly string[] = [],
  { addedText = 'Added category', further }: { addedText?: string; further?: object } = {},
): AddForm<'text' | 'value' | 'program'> {
  return {
    title: 'Add a new category (only masters)',
    fields: {
      text: { label: '1. Title', placeholder: 'Enter name' },
      value: {
        label: '2. internal ID value (cannot be changed/no duplicates)',
        placeholder: 'Enter value (small letters, no space)',
      },
      program: { label: '3. Select program', options: editions },
    },
    incompleteText: 'All three values have to be defined to add a category',
    async add(entries) {
      await refuseTakenValue(collection, entries.value);
      await addInactive(collection, { ...entries, ...further });
      return addedText;
    },
  };
}
