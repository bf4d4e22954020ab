import { createStore } from 'zustand/vanilla';

export const noticeStore = createStore<{ text?: string }>(() => ({}));

/** Tells the person something on whichever screen is open: for news that comes when its dialog has gone. */
export const showNotice = (text: string) => noticeStore.setState({ text });
export const clearNotice = () => noticeStore.setState({ text: undefined });
