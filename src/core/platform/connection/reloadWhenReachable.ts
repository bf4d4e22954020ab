import { isBrowser } from '../flavour';
import { fetchPage } from './fetchPage';

const FIRST_PATIENCE_MS = 3000;
const PATIENCE_MS = 20_000;
const RETRY_AFTER_MS = 2000;

/** Loads the page anew as soon as it can be had. A blind reload would end on the browser's own error page. */
export async function reloadWhenReachable(onWaiting?: () => void): Promise<void> {
  // A phone has the page on board.
  if (isBrowser() && !(await isReachable(FIRST_PATIENCE_MS))) {
    onWaiting?.();
    do await new Promise((resolve) => setTimeout(resolve, RETRY_AFTER_MS));
    while (!(await isReachable(PATIENCE_MS)));
  }
  location.reload();
}

const isReachable = async (patienceMs: number) => Boolean((await fetchPage(patienceMs))?.ok);
