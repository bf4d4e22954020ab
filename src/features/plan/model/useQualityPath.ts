import { useEffect, useMemo } from 'react';
import { type ResolvedQualityPath, resolveQualityPath } from '@/core/data/catalogue/resolveQualityPath';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { planRepairs, repairPlan } from './repairPlan';

/** The signed-in person's path, live. Module values that the catalogue has outgrown are repaired on the way. */
export function useQualityPath(): ResolvedQualityPath {
  const gateway = useGateway();
  const user = useSessionUser();
  const catalogue = useCatalogue();

  const repairs = JSON.stringify(planRepairs(user, catalogue.leadershipQualities));
  useEffect(() => {
    if (repairs) inBackground(gateway, repairPlan(gateway, user.uid), 'Need to update inherited modules');
  }, [gateway, user.uid, repairs]);

  return useMemo(() => resolveQualityPath(user, catalogue), [user, catalogue]);
}
