/*
 * Reads journal weeks live, either all of them or the one that holds a given day. Both hooks run
 * on each render, as React requires, and the one that isn't needed gets undefined in place of a
 * query or record. Their results meet in one memoized list, from which weeks without messages are
 * dropped.
 */
import { useMemo } from 'react';
import { query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { isDocumentId } from '@/core/data/isDocumentId';
import { useDocument } from '@/core/data/live/useDocument';
import type { Live } from '@/core/data/live/useLive';
import { useQuery } from '@/core/data/live/useQuery';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { dayOfText } from '@/core/platform/dates';
import { journalWeekOf } from '@/features/diary/journalDates';
import type { Week } from './journalDays';

/** The signed-in person's journal weeks, newest first; with a day, only the week that holds it. */
export function useWeeks(day: string | undefined): Live<Week[]> {
  const gateway = useGateway();
  const { uid } = useSessionUser();
  const date = dayOfText(day);
  // A text in which `dayOfText` finds no date is itself taken as the id of a week.
  const id = date ? journalWeekOf(date) : day;

  const all = useQuery(
    day ? undefined : query(gateway.insightsWordsArchive(uid), where('category', '==', 'weeklyJournal')),
  );
  const one = useDocument(isDocumentId(id) ? gateway.insightsWordsArchiveMessages(uid, id) : undefined);
  const data = useMemo(() => {
    const weeks = id && one.data ? [{ ...one.data, id }] : all.data.toReversed();
    return weeks.filter(({ messages }) => messages?.length);
  }, [id, one.data, all.data]);

  if (!day) return { ...all, data };
  // An id that can't name a document is never looked up, so there is nothing to wait for and the
  // status is "ready".
  return { ...one, data, status: isDocumentId(id) ? one.status : 'ready' };
}
