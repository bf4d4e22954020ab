const LONGEST_WAIT_MS = 500;

/** Waits until the browser has drawn what it had to. Safari does not tell, and gets the longest wait. */
export const whenIdle = () =>
  new Promise<unknown>((resolve) => {
    if ('requestIdleCallback' in globalThis) requestIdleCallback(resolve, { timeout: LONGEST_WAIT_MS });
    else setTimeout(resolve, LONGEST_WAIT_MS);
  });
