import { HttpError } from '../http/HttpError';

/** Ends a call with one of the protocol's error names, which the client turns into an "auth/…" code. */
export function refuse(name: string): never {
  throw new HttpError(400, name);
}
