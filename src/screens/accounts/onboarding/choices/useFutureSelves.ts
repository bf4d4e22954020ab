import { query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQueryOnce } from '@/core/data/live/useQueryOnce';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { lifeStageKey } from '@/core/data/user/lifeStages';

/** The future selves for the person's life stage or for every situation; without a stage, the public ones. */
export function useFutureSelves() {
  const stage = lifeStageKey(useSessionUser().onboardingResponses);
  const suits = stage
    ? where('requirements', 'array-contains-any', [stage, 'default'])
    : where('public', '==', true);
  return useQueryOnce(
    query(useGateway().collectionByName('leadership_programs'), where('active', '==', true), suits),
  );
}
