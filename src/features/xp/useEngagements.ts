import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDocument } from '@/core/data/live/useDocument';
import type { Engagements } from '@/core/data/records/insight';
import { useSessionUser } from '@/core/data/session/useSessionUser';

/** The signed-in person's points, live; nothing until they have arrived. All callers share one listener. */
export function useEngagements(): Engagements | undefined {
  return useDocument(useGateway().insight(useSessionUser().uid)).data?.engagements;
}
