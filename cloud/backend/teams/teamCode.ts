import type { Plain } from '@cloud/core/Reader';
import { brandingOf } from '@/core/data/brand/brandingOf';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { GroupRecord, MemberDefaults } from '@/core/data/records/group';
import type { SignupCodeRecord } from '@/core/data/records/signupCode';
import type { UserRecord } from '@/core/data/records/user';
import { isStaff } from '@/core/data/session/roles';
import { EXTEND } from '@/core/data/user/teamsOf';

const HANDED_ON = {
  currentCategory: true,
  currentLeadershipQuality: true,
  achievementGoal: true,
  ctaText: true,
  onboardingRequired: true,
  onboardingResponses: true,
  hidePublicContent: true,
  contentBookmarked: true,
  groupCompetitionId: true,
  features: true,
  emailNotifications: true,
  mobileNotifications: true,
  primingDay: true,
  reflectionDay: true,
  emailPrimingReminderTime: true,
  emailReflectionReminderTime: true,
  programCode: true,
  programLogo: true,
} satisfies Record<Exclude<keyof MemberDefaults, 'roles'> | 'programCode' | 'programLogo', true>;

/** A list that is added to the person's own instead of replacing it. */
export const extending = <T extends string>(values: T[]) => [...values, EXTEND as T];

const listed = <T>(list: T[] | undefined) => (Array.isArray(list) ? list : []);

/** The sign-up code of a team: what a new member starts with, what a joining one gets, and its brand. */
export function teamCode(code: string, team: Plain<GroupRecord>) {
  const programs = listed(team.programs).length > 0 ? listed(team.programs) : [PUBLIC_EDITION];
  // An invited account is made past the rules, so no team may hand out a staff role.
  const roles = listed(team.roles).filter((role) => !isStaff({ roles: [role] }));
  // An emptied setting leaves the sign-up's own default.
  const settings = (Object.keys(HANDED_ON) as (keyof typeof HANDED_ON)[])
    .filter((field) => (team[field] ?? '') !== '')
    .map((field) => [field, team[field]]);
  const newUser: Plain<UserRecord> = {
    ...Object.fromEntries(settings),
    ...(roles.length > 0 && { roles }),
    code,
    groups: [code],
    programs,
  };

  return {
    ...(team.partnerProgram && brandingOf(team)),
    code,
    owner: listed(team.owner),
    programs,
    newUser,
    addingCode: { groups: extending([code]), programs: extending(programs), roles: extending(roles) },
  } satisfies Plain<SignupCodeRecord>;
}
