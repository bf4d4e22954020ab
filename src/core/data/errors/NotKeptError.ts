/** A write that the device could not keep, and so never sent. */
export class DeviceFullError extends Error {
  constructor(cause: unknown) {
    super('This device has no storage space left, so nothing was saved. Please free some and try again.', {
      cause,
    });
  }
}
