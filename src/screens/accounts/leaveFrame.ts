import { isBrowser } from '@/core/platform/flavour';

/**
 * Where the app runs inside a frame, tells the embedding page and moves the outer window to the route.
 * False means that the caller must use its own router: there is no frame, or the outer page is somebody else's.
 */
export function leaveFrame(route: string): boolean {
  if (!isBrowser() || typeof window === 'undefined' || !window.top || window.parent === window) return false;
  try {
    window.parent.postMessage({ loggedIn: true }, location.origin);
    window.parent.postMessage('loggedIn: true', location.origin);
    window.top.location.hash = route;
    return true;
  } catch (error) {
    console.warn('The outer window cannot be moved', error);
    return false;
  }
}
