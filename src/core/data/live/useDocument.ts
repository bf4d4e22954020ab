import { type DocumentReference, type Listener, refEqual, watch } from '../gateway/database';
import { lingering } from './lingering';
import { type Live, useLive } from './useLive';

const documents = lingering<DocumentReference<unknown>, unknown>(watch, refEqual);

/**
 * Follows a document while the component is mounted. Without a reference it stays on "loading". With `waitsForServer`
 * it does so too while it has only the device's copy.
 */
export function useDocument<T>(
  ref: DocumentReference<T> | undefined,
  { waitsForServer = false } = {},
): Live<T | undefined> {
  const isEmpty = (data: unknown) => waitsForServer || data === undefined;
  return useLive(ref, { ...documents, none: undefined, isEmpty }) as Live<T | undefined>;
}

/** Joins the listener of `useDocument`, for what follows many documents. */
export const followDocument = <T>(
  ref: DocumentReference<T>,
  next: Listener<T | undefined>,
  fail: (error: Error) => void = console.error,
) => documents.follow(ref, next as Listener<unknown>, fail);
