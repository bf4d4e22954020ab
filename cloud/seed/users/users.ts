import type { Plain } from '@cloud/core/Reader';
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import type { UserRecord } from '@/core/data/records/user';
import { achievementSelf } from '../catalogue/futureSelves';
import { NORTHLIGHT } from '../catalogue/northlight';
import { daysAgo } from '../daysAgo';
import { DEMO_PEOPLE, type DemoPerson } from '../people';
import { experienceOf } from './insights';
import { HARBOR_TEAM, memberOf, NORTHLIGHT_TEAM, TEAMS } from './teams';

type User = Plain<UserRecord>;

const JUST_SIGNED_UP: User = {
  roles: ['default'],
  code: '',
  programs: ['default'],
  currentCategory: 'priority',
  currentLeadershipQuality: 'focus',
  achievementGoal: 'Reflecting 5 minutes a day',
  ctaText: 'Practice daily with Velmo!',
  emailNotifications: 'casually',
  // Their reminders are built with the first visit.
  emailNotificationsInitiated: false,
  mobileNotificationsInitiated: false,
  primingFrom: '04:00',
  primingUntil: '15:00',
  reflectionFrom: '15:00',
  reflectionUntil: '04:00',
  homeStatus: 'idle_day',
  firstSessionDone: false,
  dialogueCounter: 0,
  journeyStartedAt: daysAgo(0),
};

const ONBOARDED: User = {
  onboardingDone: true,
  onboardingRequired: false,
  onboardingResponses: ['Professional'],
};

function settledIn({ days, chats }: { days: number; chats: number }): User {
  return {
    ...ONBOARDED,
    firstSessionDone: true,
    journeyStartedAt: daysAgo(days),
    dialogueCounter: chats,
    lastEngagement: daysAgo(1),
  };
}

function coachWith(code: string): User {
  return {
    code,
    groups: [code],
    currentCategory: 'people',
    currentLeadershipQuality: 'coaching',
    achievementGoal: 'Using digital coaching with my clients.',
    emailNotifications: 'weekly',
  };
}

const OWN_FIELDS: Record<DemoPerson, User> = {
  user: {
    ...settledIn({ days: 24, chats: 18 }),
    username: 'Maya Okafor',
    achievementSelf: achievementSelf('focused_maker'),
    achievementGoal: 'I do my best work in the morning and am home in time for dinner.',
    ctaText: 'Give my most important task 45 quiet minutes every day.',
    additionalLeadershipQuality1: 'prioritizing',
    additionalLeadershipQuality2: 'boundaries',
    tutorialChecked: true,
  },
  newUser: { username: 'Noah Berg', features: { onboardFutureSelf: true } },
  firstDay: {
    ...ONBOARDED,
    username: 'Ines Duarte',
    onboardingResponses: ['Student'],
    achievementSelf: achievementSelf('brave_voice'),
    achievementGoal: 'I say what I think, even when my heart beats faster.',
    currentCategory: 'confidence',
    currentLeadershipQuality: 'courage',
    additionalLeadershipQuality1: 'clear_message',
    features: { showChallenges: true },
  },
  sixChats: {
    ...settledIn({ days: 5, chats: 6 }),
    username: 'Sam Whitfield',
    achievementSelf: achievementSelf('calm_center'),
    achievementGoal: 'I have energy left for my family when work is done.',
    currentCategory: 'balance',
    currentLeadershipQuality: 'recovery',
    additionalLeadershipQuality1: 'boundaries',
    features: { showChallenges: true, gamification: true },
  },
  coachee: {
    ...memberOf(HARBOR_TEAM),
    ...settledIn({ days: 16, chats: 9 }),
    username: 'Jonas Keller',
    timezone: 'Europe/Berlin',
    additionalLeadershipQuality1: 'listening',
    coachAccess: true,
  },
  coach: {
    ...settledIn({ days: 70, chats: 7 }),
    ...coachWith('#VELMOFORCOACHES'),
    username: 'Clara Moreau',
    roles: ['REMOTECOACH'],
  },
  coachAdmin: {
    ...settledIn({ days: 75, chats: 0 }),
    ...coachWith('#VELMOFORTEAMS'),
    username: 'Amir Haddad',
    roles: ['COACHADMIN', 'REMOTECOACH'],
    achievementGoal: 'Using digital coaching with my team.',
    onboardingResponses: ['Executive'],
  },
  creator: {
    ...settledIn({ days: 65, chats: 0 }),
    ...coachWith('#NEWCOACHCREATOR'),
    username: 'Freya Lindqvist',
    roles: ['COACHADMIN'],
    programs: ['default', NORTHLIGHT_TEAM.code],
    adminPrograms: [NORTHLIGHT_TEAM.code],
    adminValues: [NORTHLIGHT.program, ...NORTHLIGHT.modules].map(({ value }) => stripValueVariant(value)),
    programCode: NORTHLIGHT_TEAM.code,
  },
  staff: {
    ...settledIn({ days: 120, chats: 0 }),
    username: 'Tess Nakamura',
    roles: ['default', 'ADMIN', 'TEAM'],
    programs: ['default', NORTHLIGHT_TEAM.code],
    adminPrograms: ['default', 'default_all'],
  },
  service: {
    ...settledIn({ days: 120, chats: 0 }),
    username: 'Velmo Support',
    roles: ['default', 'ADMIN'],
    emailNotifications: 'never',
  },
};

export function userOf(person: DemoPerson): User {
  const { uid, email } = DEMO_PEOPLE[person];
  const ownedGroups = TEAMS.filter((team) => team.owner.includes(uid)).map((team) => team.code);
  return {
    ...JUST_SIGNED_UP,
    ...OWN_FIELDS[person],
    ...(ownedGroups.length > 0 && { ownedGroups }),
    email,
    engagementCounter: experienceOf(person),
  };
}

/** Somebody who only appears beside the people of the demo. */
export const peerOf = (fields: User): User => ({
  ...JUST_SIGNED_UP,
  ...settledIn({ days: 50, chats: 40 }),
  ...fields,
});
