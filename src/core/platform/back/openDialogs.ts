import { createStore } from 'zustand/vanilla';

type Close = () => void;

/** The way to close each open dialog, the uppermost last. */
export const openDialogs = createStore<readonly Close[]>(() => []);

/** Gives back the function that takes the dialog off the list again. */
export function addOpenDialog(close: Close): () => void {
  openDialogs.setState((open) => [...open, close], true);
  return () => openDialogs.setState((open) => open.filter((other) => other !== close), true);
}

/** Asks the uppermost dialog to close; false when none is open. */
export function closeTopDialog(): boolean {
  const close = openDialogs.getState().at(-1);
  close?.();
  return close !== undefined;
}
