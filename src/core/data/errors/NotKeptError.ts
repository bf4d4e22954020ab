import { messageOf } from './messageOf';

/** Only its text tells such a failure from others, and from a lost connection. */
export const isDeviceFull = (error: unknown): boolean => messageOf(error).includes('QuotaExceededError');

/** A write that the device could not keep, and so never sent. */
export class NotKeptError extends Error {
  constructor(cause: unknown) {
    super(
      isDeviceFull(cause)
        ? 'This device has no storage space left, so nothing was saved. Please free some and try again.'
        : "The browser does not let the app use this device's storage, so nothing was saved. Please reload the page and try again.",
      { cause },
    );
  }
}
