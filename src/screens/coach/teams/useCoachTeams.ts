import { useMemo, useState } from 'react';
import { useBrand } from '@/core/data/brand/useBrand';
import type { Live } from '@/core/data/live/useLive';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useOwnedTeams } from '@/features/support/teams/useOwnedTeams';
import { administeredBrand, type CoachTeams, coachTeams, type Team } from './coachTeams';

/** The teams that the signed-in coach works with, live, and sorted into organisations. */
export function useCoachTeams(): Live<CoachTeams> {
  const user = useSessionUser();
  const brandCode = administeredBrand(user, useBrand());
  const owned = useOwnedTeams();

  // While a team comes or goes the others stay, and with them whatever is open on the screen.
  const [known, setKnown] = useState<Team[]>();
  if (owned.status === 'ready' && owned.data !== known) setKnown(owned.data);

  const { ownedGroups } = user;
  const data = useMemo(
    () => coachTeams(known?.filter(({ id }) => ownedGroups?.includes(id)) ?? [], brandCode),
    [known, ownedGroups, brandCode],
  );
  return { ...owned, data, status: owned.status === 'loading' && known ? 'ready' : owned.status };
}
