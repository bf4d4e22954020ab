import { createContext, use } from 'react';
import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';

export const createDrafts = () => createStore<Record<string, string | undefined>>(() => ({}));

/** The view holds them, so that they outlast its dialog. */
export const DraftsContext = createContext(createDrafts());

/** What the person has typed into a field of an item. It is there again when the item is opened again. */
export function useDraft(contentId: string, field: string) {
  const drafts = use(DraftsContext);
  const key = `${contentId}/${field}`;
  const draft = useStore(drafts, (all) => all[key]);
  return [draft, (text: string | undefined) => drafts.setState({ [key]: text })] as const;
}
