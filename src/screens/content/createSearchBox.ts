import { createStore } from 'zustand/vanilla';

interface SearchBoxState {
  /** What the field shows: the person's words, or how their search is doing. */
  text: string;
  /** The words behind a status, for as long as that is unedited. */
  keywords?: string;
  hasFailed: boolean;
}

/** A field that also carries the status of its search. Only the newest search counts. */
export function createSearchBox() {
  const store = createStore<SearchBoxState>(() => ({ text: '', hasFailed: false }));
  let newest = 0;

  /** Gives the words and their hits; nothing for a search that failed or was overtaken. */
  async function search(find: (keywords: string) => Promise<string[]>) {
    const { text, keywords = text } = store.getState();
    if (!keywords.trim()) return undefined;
    const turn = ++newest;
    store.setState({ text: 'searching...', keywords, hasFailed: false });
    const ids = await find(keywords).catch((error) => void console.error(error));
    if (turn !== newest) return undefined;

    const isUnedited = store.getState().keywords !== undefined;
    if (!ids) {
      store.setState({ hasFailed: true, ...(isUnedited && { text: keywords, keywords: undefined }) });
      return undefined;
    }
    if (isUnedited) store.setState({ text: `${ids.length > 0 ? 'results' : 'no results for'}: ${keywords}` });
    return { keywords, ids };
  }

  return {
    store,
    search,
    type: (text: string) => store.setState({ text, keywords: undefined }),
    /** Drops the search that is under way. */
    leave: () => void newest++,
  };
}
