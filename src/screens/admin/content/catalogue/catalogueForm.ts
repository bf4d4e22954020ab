import type { CollectionReference } from '@/core/data/gateway/database';
import type { AddForm } from '@/screens/admin/frames/list/AddButton';
import { addInactive } from '@/screens/admin/frames/list/addForms';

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
      await addInactive(collection, { ...entries, ...further });
      return addedText;
    },
  };
}
