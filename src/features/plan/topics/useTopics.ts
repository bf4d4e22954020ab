import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { findByValue } from '@/core/data/catalogue/lookups';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { Person } from '@/core/data/records/user';
import { isCoachee } from '@/core/data/session/roles';
import { useQualityPath } from '../model/useQualityPath';
import { chooseTopic } from './chooseTopic';

/** The modules that the person may talk about today. `choose` tells whether it changed the plan. */
export function useTopics(user: Person) {
  const gateway = useGateway();
  const { leadershipQualities } = useCatalogue();
  const { modules, mainQuality } = useQualityPath(user);

  function choose(module: ModuleEntry): boolean {
    // What only leads in place of the main module is chosen like any other.
    if (module === findByValue(leadershipQualities, user.currentLeadershipQuality)) return false;
    void chooseTopic(gateway, user, leadershipQualities, module);
    return true;
  }

  return {
    topics: modules.filter(({ text = '' }) => text.length > 3),
    current: mainQuality,
    mayAdd: !isCoachee(user),
    choose,
  };
}
