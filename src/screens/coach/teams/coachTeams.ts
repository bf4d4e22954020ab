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

/** The active ones of all owned teams. Those of the brand that a person administers come first, inactive ones too. */
export function coachTeams(owned: Team[], brandCode?: string): CoachTeams {
  const isOfBrand = ({ programCode }: Team) => Boolean(brandCode) && programCode === brandCode;
  const others = owned.filter((team) => !isOfBrand(team) && team.active === true);
  const shown = [...owned.filter(isOfBrand), ...others];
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
