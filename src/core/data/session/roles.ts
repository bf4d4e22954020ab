import type { Role, SessionUser } from '../records/user';

/** The roles that open screens. What data a person gets is up to the access rules. */
export const ROLES = {
  ADMIN: 'ADMIN',
  TEAM: 'TEAM',
  COACHADMIN: 'COACHADMIN',
  REMOTECOACH: 'REMOTECOACH',
} as const satisfies Record<string, Role>;

type Holder = { roles?: Role[] } | undefined;

/** Whether the person has any of the roles. */
export const hasRole = (user: Holder, ...roles: Role[]): boolean =>
  roles.some((role) => user?.roles?.includes(role));

export const isStaff = (user: Holder) => hasRole(user, ROLES.ADMIN, ROLES.TEAM);
export const isCoach = (user: Holder) => hasRole(user, ROLES.COACHADMIN, ROLES.REMOTECOACH);
/** Somebody whose plan and vision are set by a coach. */
export const isCoachee = (user: Holder) => hasRole(user, 'COACHEE');

/** Somebody who has joined a team by its code, coached or only observed. */
export const isTeamMember = (user: Holder) => hasRole(user, 'COACHEE', 'OBSERVE');

/** What a guard asks of the signed-in person. */
export type AccessCondition = (user: SessionUser | undefined) => boolean;

export const isSignedIn: AccessCondition = (user) => user !== undefined;
export const isAdmin: AccessCondition = (user) => hasRole(user, ROLES.ADMIN);
export const mayTrainBot: AccessCondition = (user) => isStaff(user) || Boolean(user?.adminIntents);
export const mayCoach: AccessCondition = (user) => isStaff(user) || isCoach(user);

export const NO_ACCESS_TEXT =
  'Your account does not have the necessary access rights to view this page. Please try using a different account.';
