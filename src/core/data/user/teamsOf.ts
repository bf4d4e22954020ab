import type { UserRecord } from '../records/user';
import { coachesNewUserData, creatorNewUserData, teamsNewUserData } from './newUserData';

/** In a sign-up code's list it asks to unite that list with the person's. It can end up in `groups`, but is no team. */
export const EXTEND = '$$EXTEND';

export const teamsOf = (user: UserRecord): string[] => (user.groups ?? []).filter((code) => code !== EXTEND);

/** The codes that the app itself gives to coaches and creators: the rules let nobody found a team of that name. */
export const OWN_CODES = [coachesNewUserData, teamsNewUserData, creatorNewUserData].flatMap(teamsOf);

/** The teams that have a coach. */
export const foundedTeamsOf = (user: UserRecord): string[] =>
  teamsOf(user).filter((code) => !OWN_CODES.includes(code));

/** Then a coach can read the person's record, whatever her role: coaches change roles. */
export const isInTeam = (user: UserRecord): boolean => foundedTeamsOf(user).length > 0;
