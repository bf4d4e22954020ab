import { isBrowser } from '@/core/platform/flavour';

/**
 * Where the app runs inside a frame, tells the embedding page and opens the app at the route in the outer window.
 * False means that the caller must use its own router: there is no frame, or the outer page is somebody else's.
 */
export function leaveFrame(route: string): boolean {
  if (!isBrowser() || typeof window === 'undefined' || !window.top || window.parent === window) return false;
  try {
    window.parent.postMessage({ loggedIn: true }, location.origin);
    window.parent.postMessage('loggedIn: true', location.origin);
    // Unlike `href`, this throws where the outer page is somebody else's.
    window.top.location.assign(new URL(`#${route}`, location.href));
    return true;
  } catch (error) {
    console.warn('The outer window cannot be moved', error);
    return false;
  }
}
