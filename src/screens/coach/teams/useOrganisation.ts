import { useState } from 'react';
import { type CoachTeams, chosenOrganisation } from './coachTeams';

/** The organisation that a panel shows, and the way to choose another by its name. */
export function useOrganisation(teams: CoachTeams) {
  const [chosen, choose] = useState<string>();
  const organisation = chosenOrganisation(teams, chosen);
  // The first counts as chosen too, or a new team could bring another first one.
  if (organisation && organisation.name !== chosen) choose(organisation.name);
  return [organisation, choose] as const;
}
