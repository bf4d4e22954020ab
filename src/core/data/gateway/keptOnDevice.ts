// Every write, and every new query, goes into the device's database first, and from there to the server.
import { doc, type Firestore, getDocFromCache } from 'firebase/firestore';
import { codeOf } from '../errors/codeOf';
import { DeviceFullError } from '../errors/DeviceFullError';

let reportRefusedRead = () => {};
/** Sets what happens when something cannot be loaded because the device is full. */
export function onFullDevice(report: () => void) {
  reportRefusedRead = report;
}

/** Only its text tells such a read from one without a connection, for which the screens take it. */
export function noticingFullDevice(error: Error): Error {
  if (error.message.includes('QuotaExceededError')) reportRefusedRead();
  return error;
}

/** A write that can't reach the server waits. So "unavailable" is always the device's word, never the network's. */
export const namingFullDevice = <T>(write: Promise<T>): Promise<T> =>
  write.catch((error) => {
    throw codeOf(error) === 'unavailable' ? new DeviceFullError(error) : error;
  });

/** Tells, without waiting for the server, whether the device has taken a write that was just made. */
export async function isKeptOnDevice({ db }: { db: Firestore }, write: Promise<unknown>): Promise<boolean> {
  let isKept = true;
  write.catch((error) => {
    isKept = !(error instanceof DeviceFullError);
  });
  // The client works in order: when it answers any read, it has dealt with the writes before it.
  await getDocFromCache(doc(db, 'any/document')).catch(() => {});
  return isKept;
}
