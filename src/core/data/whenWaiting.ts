export const WAITING_AFTER_MS = 10_000;
export const WAITING_TEXT = 'Your change is kept on this device and waits for the connection.';

/** Without a connection a write stays pending. This keeps waiting for it, and says so after ten seconds. */
export async function whenWaiting<T>(write: Promise<T>, tell: () => void): Promise<T> {
  const timer = setTimeout(tell, WAITING_AFTER_MS);
  try {
    return await write;
  } finally {
    clearTimeout(timer);
  }
}
