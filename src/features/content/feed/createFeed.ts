import { createStore } from 'zustand/vanilla';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import type { ContentItem } from '../ContentItem';
import type { FeedRequest } from './FeedRequest';
import { nextPage } from './nextPage';
import { NO_PROGRESS } from './Progress';
import { readPage } from './readPage';
import { takePage } from './takePage';

export interface FeedState {
  items: ContentItem[];
  /** "paused" has enough for now. "ended" has been through all phases, or has reached its limit. */
  status: 'loading' | 'paused' | 'ended' | 'failed';
}

/** Loads a feed page by page, one at a time, and only while it is shown. */
export function createFeed(gateway: FirebaseGateway, request: FeedRequest) {
  const store = createStore<FeedState>(() => ({ items: [], status: 'loading' }));
  let progress = NO_PROGRESS;
  let isShown = false;
  let isRunning = false;

  async function run() {
    if (isRunning) return;
    isRunning = true;
    try {
      while (isShown && store.getState().status === 'loading') await loadPage();
    } catch (error) {
      console.error(error);
      store.setState({ status: 'failed' });
    } finally {
      isRunning = false;
    }
  }

  async function loadPage() {
    // Nothing is kept of a page that fails, so that it is the next to be tried.
    const planned = nextPage(progress, request);
    const rows = await readPage(gateway, planned.page, request.category);
    const taken = takePage(planned.progress, rows, request, planned.page);
    progress = taken.progress;
    store.setState({ items: progress.items, status: STATUS[taken.next] });
  }

  return {
    store,
    /** Returns the function that says that it is out of sight again. */
    show() {
      isShown = true;
      void run();
      return () => {
        isShown = false;
      };
    },
    loadMore() {
      store.setState({ status: 'loading' });
      return run();
    },
  };
}

const STATUS = { load: 'loading', pause: 'paused', end: 'ended' } as const;
