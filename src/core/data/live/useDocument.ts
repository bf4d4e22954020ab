import { type DocumentReference, type Listener, refEqual, watch } from '../gateway/database';
import { lingering } from './lingering';
import { type Live, useLive } from './useLive';

const documents = lingering<DocumentReference<unknown>, unknown>(watch, refEqual);

/** Follows a document while the component is mounted. Without a reference it stays on "loading". */
export function useDocument<T>(ref: DocumentReference<T> | undefined): Live<T | undefined> {
  return useLive(ref, { ...documents, none: undefined, isEmpty: (data) => data === undefined }) as Live<
    T | undefined
  >;
}

/** Joins the listener of `useDocument`, for what must see every state and know whether the server has answered. */
export const followDocument = <T>(
  ref: DocumentReference<T>,
  next: Listener<T | undefined>,
  fail: (error: Error) => void = console.error,
) => documents.follow(ref, next as Listener<unknown>, fail);
