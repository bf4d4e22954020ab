import { useSyncExternalStore } from 'react';

const WIDEST_PHONE = 500;

/** Whether to lay out for a phone. Only phones and tablets have `window.orientation`, unlike `screen.orientation`. */
export const isMobile = (): boolean =>
  window.innerWidth <= WIDEST_PHONE || 'orientation' in window || navigator.userAgent.includes('IEMobile');

function onResize(changed: () => void) {
  window.addEventListener('resize', changed);
  return () => window.removeEventListener('resize', changed);
}

/** `isMobile` for a component that must follow the window's size. */
export const useIsMobile = (): boolean => useSyncExternalStore(onResize, isMobile);
