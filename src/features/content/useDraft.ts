import { createContext, use } from 'react';
import { useStore } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { createStore, type StoreApi } from 'zustand/vanilla';

type Drafts = Record<string, string | undefined>;

export const createDrafts = () => createStore<Drafts>(() => ({}));

/** Those of the lists, which outlast a change of screen, and so a reload too. */
const draftsOfTab = createStore<Drafts>()(
  persist(() => ({}), { name: 'drafts', storage: createJSONStorage(() => sessionStorage) }),
);

/** The view of an item holds its own, so that they outlast its dialog. */
export const DraftsContext = createContext<StoreApi<Drafts>>(draftsOfTab);

/** What the person has typed into a field of an item. It is there again when the item is opened again. */
export function useDraft(contentId: string, field: string) {
  const drafts = use(DraftsContext);
  const key = `${contentId}/${field}`;
  const draft = useStore(drafts, (all) => all[key]);
  return [draft, (text: string | undefined) => drafts.setState({ [key]: text })] as const;
}
