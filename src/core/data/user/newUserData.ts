/*
 * Holds the starting values of user records for four kinds of people. Each later record spreads an
 * earlier one and overrides some fields, so a change to a base reaches the records built on it
 * wherever they don't set that field themselves.
 */
import { PUBLIC_EDITION } from '../catalogue/publicEdition';
import type { UserRecord } from '../records/user';

export const CREATOR_CODE = '#NEWCOACHCREATOR';

/**
 * `Readonly` protects only the fields, not the arrays in them. The four records share one
 * `programs` array, so copy it before changing it.
 */
export const defaultNewUserData: Readonly<UserRecord> = {
  emailNotifications: 'casually',
  achievementGoal: 'Reflecting 5 minutes a day',
  roles: ['default'],
  code: '',
  programs: [PUBLIC_EDITION],
  ctaText: 'Practice daily with Velmo!',
  currentCategory: 'priority',
  currentLeadershipQuality: 'focus',
  firstSessionDone: false,
  primingFrom: '04:00',
  primingUntil: '15:00',
  reflectionFrom: '15:00',
  reflectionUntil: '04:00',
  homeStatus: 'idle_day',
  dialogueCounter: 0,
};

/**
 * `code` is repeated in `groups`, here and in the two records below, so change both together.
 */
export const coachesNewUserData: Readonly<UserRecord> = {
  ...defaultNewUserData,
  emailNotifications: 'weekly',
  achievementGoal: 'Using digital coaching with my clients.',
  roles: ['REMOTECOACH'],
  code: '#VELMOFORCOACHES',
  groups: ['#VELMOFORCOACHES'],
  ctaText: 'Connect people with Velmo for COACHES.',
  currentCategory: 'people',
  currentLeadershipQuality: 'coaching',
  firstSessionDone: true,
  onboardingDone: false,
  onBoardingDone: false,
};

export const teamsNewUserData: Readonly<UserRecord> = {
  ...coachesNewUserData,
  achievementGoal: 'Using digital coaching with my team.',
  code: '#VELMOFORTEAMS',
  groups: ['#VELMOFORTEAMS'],
  ctaText: 'Connect my team with VELMO for TEAMS.',
};

export const creatorNewUserData: Readonly<UserRecord> = {
  ...coachesNewUserData,
  roles: ['COACHADMIN'],
  code: CREATOR_CODE,
  groups: [CREATOR_CODE],
  ctaText: 'Connect people with your AI Coach.',
};
