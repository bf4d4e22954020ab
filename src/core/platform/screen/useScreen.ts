/*
 * Gives components the window's width and the layout for it from one shared store, made at first
 * use. A resize event restarts a timer of half a second, and only when it runs out is the window
 * measured again.
 */
import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';

export type Screen = 'desktop' | 'mobile';

/**
 * The first width that counts as desktop: 1199 is still 'mobile'.
 */
const DESKTOP_MIN_WIDTH = 1200;
const RESIZE_REST_MS = 500;

function measure(): { screen: Screen; screenWidth: number } {
  const screenWidth = window.innerWidth;
  return { screen: screenWidth >= DESKTOP_MIN_WIDTH ? 'desktop' : 'mobile', screenWidth };
}

function followWindow() {
  const store = createStore(measure);
  let timer: number | undefined;
  window.addEventListener('resize', () => {
    window.clearTimeout(timer);
    timer = window.setTimeout(() => {
      // A change of height alone fires the event too, but must not redraw the components.
      if (window.innerWidth !== store.getState().screenWidth) store.setState(measure());
    }, RESIZE_REST_MS);
  });
  return store;
}

let size: ReturnType<typeof followWindow> | undefined;

/** The window's width and the presentation that goes with it, taken once resizing has come to rest. */
export function useScreen() {
  size ??= followWindow();
  return useStore(size);
}

export const useIsDesktop = (): boolean => useScreen().screen === 'desktop';
