import { isBrowser } from '../flavour';
import { fetchPage } from './fetchPage';

const FIRST_PATIENCE_MS = 3000;
const PATIENCE_MS = 20_000;
const RETRY_AFTER_MS = 2000;

/** Whether a reload would find the page. A blind one would end on the browser's own error page. */
export async function isPageReachable(patienceMs = FIRST_PATIENCE_MS): Promise<boolean> {
  // A phone has the page on board.
  return !isBrowser() || Boolean((await fetchPage(patienceMs))?.ok);
}

/** Loads the page anew as soon as it can be had. */
export async function reloadWhenReachable(onWaiting?: () => void): Promise<void> {
  if (!(await isPageReachable())) {
    onWaiting?.();
    do await new Promise((resolve) => setTimeout(resolve, RETRY_AFTER_MS));
    while (!(await isPageReachable(PATIENCE_MS)));
  }
  location.reload();
}
