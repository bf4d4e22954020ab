import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDocument } from '@/core/data/live/useDocument';

/** A person's statistics, live. All callers share one listener. */
export const useInsight = (uid: string, options?: { waitsForServer: boolean }) =>
  useDocument(useGateway().insight(uid), options);
