/*
 * Resolves a person's path from the live catalogue and, as a side effect, starts a repair in the
 * background when stored module values differ from the catalogue's own.
 */
import { useEffect, useMemo } from 'react';
import { type ResolvedQualityPath, resolveQualityPath } from '@/core/data/catalogue/resolveQualityPath';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import type { Person } from '@/core/data/records/user';
import { planRepairs, repairPlan } from './repairPlan';

/** A person's path, live. Module values that the catalogue has outgrown are repaired on the way. */
export function useQualityPath(user: Person): ResolvedQualityPath {
  const gateway = useGateway();
  const catalogue = useCatalogue();

  // As a string, equal repairs compare equal between renders, so the effect does not start another
  // transaction each time. With nothing to repair it is undefined.
  const repairs = JSON.stringify(planRepairs(user, catalogue.leadershipQualities));
  useEffect(() => {
    if (repairs) inBackground(gateway, repairPlan(gateway, user.uid), 'Need to update inherited modules');
  }, [gateway, user.uid, repairs]);

  return useMemo(() => resolveQualityPath(user, catalogue), [user, catalogue]);
}
