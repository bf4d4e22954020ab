import { createStore } from 'zustand/vanilla';

interface Notice {
  text?: string;
  /** Shows a button that reloads the page. */
  offersReload?: boolean;
}

export const noticeStore = createStore<Notice>(() => ({}));

/** Tells the person something on whichever screen is open: for news that comes when its dialog has gone. */
export const showNotice = (text: string, { offersReload }: Omit<Notice, 'text'> = {}) =>
  noticeStore.setState({ text, offersReload });
export const clearNotice = () => noticeStore.setState({ text: undefined });
