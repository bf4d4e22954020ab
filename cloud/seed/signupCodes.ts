import { extending, teamCode } from '@cloud/backend/teams/teamCode';
import type { Plain } from '@cloud/core/Reader';
import type { SignupCodeRecord } from '@/core/data/records/signupCode';
import type { Role, UserRecord } from '@/core/data/records/user';
import { picture } from './picture';
import { groupOf, TEAMS } from './users/teams';

type Code = Plain<SignupCodeRecord> & { code: string };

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
  ...TEAMS.map((team) => teamCode(team.code, groupOf(team))),
];
