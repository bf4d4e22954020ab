import type { WithId } from '@/core/data/gateway/database';
import type { GroupRecord } from '@/core/data/records/group';
import type { DefaultSet } from '@/core/data/records/signupCode';
import type { UserRecord } from '@/core/data/records/user';
import { hasRole } from '@/core/data/session/roles';
import { asText } from '@/core/data/storedText';

/** Its id is its code. */
export type Team = WithId<GroupRecord>;

export interface Organisation {
  name: string;
  teams: Team[];
}

export interface CoachTeams {
  teams: Team[];
  /** In the order in which the teams first name them. */
  organisations: Organisation[];
  competitionIds: string[];
}

const UNSORTED = 'Unsorted';
/** The competition of all users of the app. */
export const ANY_USER = { value: 'default', text: 'Any App User' };

export const codesOf = (teams: Team[] = []) => teams.map(({ id }) => id);
export const teamLabel = ({ id, title }: Team) => `${id} - ${asText(title)}`;
export const organisationName = ({ parentGroup }: GroupRecord) => asText(parentGroup) || UNSORTED;

/** Somebody who runs an organisation or the whole app. */
export const isManager = (user: UserRecord) => hasRole(user, 'ADMIN', 'COACHADMIN');

/** The code of the brand that a person administers: the own, else the one that the app wears. */
export const administeredBrand = (user: UserRecord, worn: DefaultSet) =>
  isManager(user)
    ? [user.programCode, worn.programCode].find((code) => code && user.adminPrograms?.includes(code))
    : undefined;

/** Of all owned teams, a brand's administrator works with those of the brand, and others with the active ones. */
export function coachTeams(owned: Team[], brandCode?: string): CoachTeams {
  const shown = owned.filter((team) => (brandCode ? team.programCode === brandCode : team.active === true));
  const teams = shown.filter(({ code }) => code);
  const competitions = new Set(shown.map(({ groupCompetitionId }) => asText(groupCompetitionId)));

  return {
    teams,
    organisations: [...new Set(shown.map(organisationName))].map((name) => ({
      name,
      teams: teams.filter((team) => organisationName(team) === name),
    })),
    competitionIds: [...competitions].filter((id) => id && id !== ANY_USER.value),
  };
}

/** The chosen organisation while it exists, else the first. */
export const chosenOrganisation = ({ organisations }: CoachTeams, chosen: string | undefined) =>
  organisations.find(({ name }) => name === chosen) ?? organisations[0];
