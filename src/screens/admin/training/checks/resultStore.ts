import { createStore, type StoreApi } from 'zustand/vanilla';
import type { NluExampleResult } from '@/core/data/records/training';
import type { Results } from './checkList';

/** What the parser has said about the entries of one list. Each row follows its own entry. */
export type ResultStore = StoreApi<Results>;

export const createResultStore = (): ResultStore => createStore<Results>(() => new Map());

export const keepResult = (store: ResultStore, result: NluExampleResult) =>
  store.setState((results) => new Map(results).set(result.text, result), true);

/** For a host that keeps the results of its lists while their editors come and go. */
export function createResultStores() {
  const stores = new Map<string, ResultStore>();
  return (recordId: string, list: string) => {
    const key = `${recordId}/${list}`;
    const store = stores.get(key) ?? createResultStore();
    stores.set(key, store);
    return store;
  };
}

export type ResultStores = ReturnType<typeof createResultStores>;
