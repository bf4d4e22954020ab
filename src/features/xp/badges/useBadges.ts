import { query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import { useSessionUser } from '@/core/data/session/useSessionUser';

/** The own badges, open and earned, live. They are few, so one listener serves every list of them. */
export function useBadges(options?: { waitsForServer: boolean }) {
  const own = useGateway().userCollection(useSessionUser().uid, 'badges');
  return useQuery(query(own, where('active', '==', true)), options);
}
