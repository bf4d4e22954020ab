import { teamCode } from '@cloud/backend/teams/teamCode';
import type { Plain } from '@cloud/core/Reader';
import type { GroupRecord, MemberDefaults } from '@/core/data/records/group';
import type { DefaultSet } from '@/core/data/records/signupCode';
import { DEMO_PROJECT } from '@/core/demoProject';
import { daysAgo } from '../daysAgo';
import { DEMO_PEOPLE } from '../people';
import { picture } from '../picture';

/** A team's record in its parts. */
export interface Team {
  code: string;
  title: string;
  parentGroup: string;
  owner: string[];
  programs: string[];
  members: MemberDefaults;
  brand?: DefaultSet;
}

const { coach, coachAdmin, creator } = DEMO_PEOPLE;
const northlight = DEMO_PROJECT.brandedEditions.northlight;

const MEMBERS: MemberDefaults = {
  emailNotifications: 'casually',
  mobileNotifications: 'casually',
  onboardingRequired: true,
  onboardingResponses: ['Professional'],
  ctaText: 'Start your AI Coach every day for a 5-minute self-coaching chat.',
};

export const HARBOR_TEAM: Team = {
  code: '#HARBORTEAM',
  title: 'Harbor Product Team',
  parentGroup: 'Harbor Studio',
  owner: [coach.uid, coachAdmin.uid],
  programs: ['default'],
  members: {
    ...MEMBERS,
    roles: ['COACHEE'],
    groupCompetitionId: 'Harbor Studio_#65a1c0de7b3f4e2a9d08c511',
    currentCategory: 'people',
    currentLeadershipQuality: 'feedback',
    achievementGoal: 'We say what we think, kindly and early.',
  },
};

export const HARBOR_LEADS: Team = {
  code: '#HARBORLEADS',
  title: 'Harbor Team Leads',
  parentGroup: 'Harbor Studio',
  owner: [coachAdmin.uid],
  programs: ['default'],
  members: {
    ...MEMBERS,
    roles: ['OBSERVE'],
    currentCategory: 'new_leader',
    currentLeadershipQuality: 'delegation',
    achievementGoal: 'I lead a team that does great work without me in the room.',
  },
};

export const NORTHLIGHT_TEAM: Team = {
  code: northlight.code,
  title: 'Northlight Clients',
  parentGroup: 'Northlight Coaching',
  owner: [creator.uid],
  programs: [northlight.code, 'default'],
  members: {
    ...MEMBERS,
    roles: ['OBSERVE'],
    currentCategory: 'steady_lead',
    currentLeadershipQuality: 'bearings.values',
    achievementGoal: 'I am the steady point that my team can steer by.',
  },
  brand: {
    programCode: northlight.code,
    programTitle: northlight.title,
    programSubTitle: 'Steady leadership, five minutes a day',
    programDescription:
      '<p>Change rarely waits for your next coaching session. Northlight keeps you company in between: a short chat in the morning to set your course, and one in the evening to see how far you came.</p><h3>What you get</h3><ul><li><strong>Lead Through Change</strong>, the four-part program by Freya Lindqvist</li><li>Nora, an AI coach who asks one good question at a time</li><li>A journal that writes itself as you answer</li><li>A direct line to Freya when you want to talk to a person</li></ul><p>Your coach sees your plan and your progress. She reads your chats only if you choose to share them.</p>',
    programLogo: picture('northlight-logo'),
    programImage: picture('northlight-teaser'),
    programBrand: picture('northlight-brand'),
    programCompany: 'Northlight Coaching, Bergen, Norway',
    programSupportURL: 'https://northlight.example.com/support',
    programEmail: 'hello@northlight.example.com',
    programColorBack: '#12343B',
    programColorButton: '#17695F',
    programColorInfo: '#1A7F73',
    programColorFront: '#F7FAF8',
    programColorPrimary: '#E9F1ED',
    programAvatarName: 'Nora',
    programMinPrograms: [northlight.code, 'default'],
    programIntro: {
      Hello: ['Welcome to Northlight.', 'I am Nora. Have we met before?'],
      Welcome: [
        'Hello, I am Nora, your AI coach at Northlight.',
        'I keep you company between your sessions with Freya.',
        'Five minutes a day is all we need.',
      ],
      Private: [
        'Freya sees your plan and your progress.',
        'She reads our chats only if you choose to share them.',
      ],
      Personalized: ['Change looks different from every seat.', 'Which of these is closest to yours?'],
    },
    programLifeStages: {
      Available: ['Between roles'],
      Professional: ['Team lead'],
      Executive: ['Senior leader'],
    },
  },
};

export const TEAMS = [HARBOR_TEAM, HARBOR_LEADS, NORTHLIGHT_TEAM];

export function groupOf({ members, brand, ...team }: Team): Plain<GroupRecord> {
  return {
    ...team,
    ...members,
    ...brand,
    partnerProgram: brand !== undefined,
    active: true,
    createdAt: daysAgo(60),
  };
}

/** What somebody has in the record who signed up with the team's code. */
export const memberOf = (team: Team) => teamCode(team.code, groupOf(team)).newUser;
