import type { DefaultSet } from './signupCode';
import type { Timestamp } from './Timestamp';
import type { UserRecord } from './user';

/** What a person who joins the team starts with. */
export type MemberDefaults = Pick<
  UserRecord,
  | 'roles'
  | 'currentCategory'
  | 'currentLeadershipQuality'
  | 'achievementGoal'
  | 'ctaText'
  | 'onboardingRequired'
  | 'onboardingResponses'
  | 'hidePublicContent'
  | 'contentBookmarked'
  | 'groupCompetitionId'
  | 'features'
  | 'emailNotifications'
  | 'mobileNotifications'
  | 'primingDay'
  | 'reflectionDay'
  | 'emailPrimingReminderTime'
  | 'emailReflectionReminderTime'
>;

/** groups/{code}: a coach's team. Any field may be missing. */
export interface GroupRecord extends MemberDefaults, DefaultSet {
  code?: string;
  title?: string;
  active?: boolean;
  createdAt?: Timestamp;
  /** Uids of its coaches. Each of them holds the code in `ownedGroups`. */
  owner?: string[];
  /** The name of the organisation. */
  parentGroup?: string;
  /** The team is a branded edition. */
  partnerProgram?: boolean;
  teamProgramLogo?: string;
}
