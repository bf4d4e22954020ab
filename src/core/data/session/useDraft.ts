import { useEffect, useSyncExternalStore } from 'react';
import { followDrafts, keepDraft, readDraft } from '../drafts';
import { useSessionUser } from './useSessionUser';

type Draft = string | undefined;

/**
 * The text of a field as the signed-in person has left it, also before a reload; nothing while there is none. Whoever
 * sends the text sets it to `undefined`. `subject` tells it from those of all other fields.
 */
export function useDraft(subject: string) {
  const { uid } = useSessionUser();
  const draft = useSyncExternalStore(followDrafts, () => readDraft(uid, subject));
  const setDraft = (next: Draft | ((current: Draft) => Draft)) =>
    keepDraft(uid, subject, next instanceof Function ? next(readDraft(uid, subject)) : next);

  // A field that was left empty would hide the stored text, which others may go on reading.
  useEffect(() => {
    if (!readDraft(uid, subject)?.trim()) keepDraft(uid, subject, undefined);
  }, [uid, subject]);
  return [draft, setDraft] as const;
}
