/*
 * Builds one live query from the session user's uid and the caller's count. The descending order
 * is what makes the limit keep the newest dialogues.
 */
import { limit, orderBy, query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import { useSessionUser } from '@/core/data/session/useSessionUser';

/** The signed-in person's latest dialogues, live, the newest first. */
export function useRecentDialogues(count: number) {
  const own = where('userId', '==', useSessionUser().uid);
  return useQuery(query(useGateway().dialogues(), own, orderBy('createdAt', 'desc'), limit(count)));
}
