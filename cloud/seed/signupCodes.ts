import type { Plain } from '@cloud/core/Reader';
import type { SignupCodeRecord } from '@/core/data/records/signupCode';
import type { Role, UserRecord } from '@/core/data/records/user';
import { picture } from './picture';
import { TEAMS, type Team } from './teams';

type Code = Plain<SignupCodeRecord> & { code: string };

/** A list that is added to the person's own instead of replacing it. */
const extending = <T extends string>(values: T[]) => [...values, '$$EXTEND' as T];

/** What somebody has in the record who signed up with the team's code. */
export function memberOf({ code, programs, members, brand }: Team): Plain<UserRecord> {
  return { ...members, code, groups: [code], programs, ...(brand && { programCode: code }) };
}

function teamCode(team: Team): Code {
  const { code, owner, programs, members, brand } = team;
  return {
    ...brand,
    code,
    owner,
    programs,
    newUser: memberOf(team),
    addingCode: {
      groups: extending([code]),
      programs: extending(programs),
      roles: extending(members.roles ?? []),
    },
  };
}

function coachCode(code: string, role: Role, newUser: Plain<UserRecord> = {}): Code {
  return {
    code,
    newUser: { code, roles: [role], groups: [code], ...newUser },
    addingCode: { roles: extending([role]), groups: extending([code]) },
  };
}

export const SIGNUP_CODES: Code[] = [
  // Laid over the templates of coaches and teams too, so it must leave `roles`, `groups` and `code` alone.
  { code: 'RESET', newUser: { features: { onboardFutureSelf: true } } },
  {
    code: '#VELMOAICONTENT',
    newUser: { programs: ['default'], features: { onboardFutureSelf: true } },
    addingCode: { programs: extending(['default']), hidePublicContent: false },
  },
  coachCode('#VELMOFORCOACHES', 'REMOTECOACH'),
  coachCode('#VELMOFORTEAMS', 'REMOTECOACH'),
  {
    ...coachCode('#NEWCOACHCREATOR', 'COACHADMIN', {
      achievementGoal: 'Using digital coaching with my clients.',
      ctaText: 'Connect people with your AI Coach.',
      currentCategory: 'people',
      currentLeadershipQuality: 'coaching',
      emailNotifications: 'weekly',
      firstSessionDone: true,
    }),
    programTitle: 'Your Own AI Coach',
    programSubTitle: 'Your method, with your clients every day',
    programImage: picture('scene-creator'),
    programDescription:
      '<p>Your clients see you for an hour. Give them your questions for all the days in between.</p><ul><li><strong>Build a program</strong> from our modules and make it your own.</li><li><strong>Add your brand:</strong> name, logo and colors.</li><li><strong>Invite clients</strong> with one code and follow their progress.</li></ul>',
  },
  ...TEAMS.map(teamCode),
];
