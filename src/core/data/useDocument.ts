import { type DocumentReference, refEqual, watch } from './gateway/database';
import { type Live, useLive } from './useLive';

/** Follows a document while the component is mounted. Without a reference it stays on "loading". */
export function useDocument<T>(ref: DocumentReference<T> | undefined): Live<T | undefined> {
  return useLive<DocumentReference<T>, T | undefined>(ref, {
    none: undefined,
    isEmpty: (data) => data === undefined,
    isSame: refEqual,
    follow: watch,
  });
}
