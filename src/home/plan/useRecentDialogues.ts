/*
 * Queries the dialogues by the user's id and hands on what `useQuery` returns, its status
 * included.
 */
import { limit, orderBy, query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useQuery } from '@/core/data/useQuery';

/** The signed-in person's latest dialogues, live, the newest first. */
export function useRecentDialogues(count: number) {
  const own = where('userId', '==', useSessionUser().uid);
  // The falling order makes `limit` keep the newest ones, not the oldest.
  return useQuery(query(useGateway().dialogues(), own, orderBy('createdAt', 'desc'), limit(count)));
}
