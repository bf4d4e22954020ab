// Every write, and every new query, goes into the device's database first, and from there to the server.
import { doc, type Firestore, getDocFromCache, onSnapshotsInSync } from 'firebase/firestore';
import { codeOf } from '../errors/codeOf';
import { messageOf } from '../errors/messageOf';
import { isDeviceFull, NotKeptError } from '../errors/NotKeptError';

/** WebKit cuts a page off from its databases when their process ends. Only a new page gets them back. */
const LOST = 'Connection to Indexed Database server lost';
const isLost = (error: unknown) => messageOf(error).includes(LOST);

const reports = { full() {}, lost() {} };
/** Sets what happens when something cannot be loaded because the device is full, and when its storage is lost. */
export const onDeviceFault = (wanted: typeof reports) => Object.assign(reports, wanted);

/** Screens take such a read for one without a connection. */
export function noticingDeviceFault(error: Error): Error {
  if (isDeviceFull(error)) reports.full();
  if (isLost(error)) reports.lost();
  return error;
}

/** A write that can't reach the server waits. So "unavailable" is always the device's word, never the network's. */
export const namingDeviceFault = <T>(write: Promise<T>): Promise<T> =>
  write.catch((error) => {
    if (isLost(error)) reports.lost();
    throw codeOf(error) === 'unavailable' ? new NotKeptError(error) : error;
  });

/** So long a database may take to answer. One that says nothing at all is lost, too. */
const LONGEST_SILENCE_S = 10;

/**
 * Settles when the device's database has dealt with all that came before, since the client works in order. Tells
 * whether the page still has that database.
 */
export async function askDevice({ db }: { db: Firestore }): Promise<boolean> {
  let watch: ReturnType<typeof setInterval> | undefined;
  const silence = new Promise((_, fail) => {
    let seconds = 0;
    // Counted one by one, since a page that slept in the background has not waited.
    watch = setInterval(() => ++seconds === LONGEST_SILENCE_S && fail(new Error(LOST)), 1000);
  });
  try {
    // Starts the whole client. The read below needs only half of it, which would miss who signs in later. It would then
    // never tell the other tabs that their writes are stored.
    onSnapshotsInSync(db, () => {})();
    await Promise.race([getDocFromCache(doc(db, 'any/document')), silence]);
    return true;
  } catch (error) {
    return !isLost(noticingDeviceFault(error as Error));
  } finally {
    clearInterval(watch);
  }
}

/** Tells, without waiting for the server, whether the device has taken a write that was just made. */
export async function isKeptOnDevice(gateway: { db: Firestore }, write: Promise<unknown>): Promise<boolean> {
  let isKept = true;
  write.catch((error) => {
    isKept = !(error instanceof NotKeptError);
  });
  const hasAnswered = await askDevice(gateway);
  return hasAnswered && isKept;
}
