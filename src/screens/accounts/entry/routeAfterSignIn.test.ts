/*
 * Checks which route a sign-in leads to by calling destinationAfterSignIn directly, so no
 * navigation takes place. The table covers login types and records; the last test then sets the
 * flag for hidden details. Nothing in these tests resets it, so a case that expects '/onboarding'
 * belongs above that one.
 */
import { expect, test } from 'vitest';
import type { UserRecord } from '@/core/data/records/user';
import { rememberDetailsHidden } from '../addressFlags';
import { destinationAfterSignIn, type LoginType } from './routeAfterSignIn';

/**
 * Adding a second program, as 'x' below, is enough to turn '/onboarding' into '/onboardquick'.
 */
const futureSelf = { features: { onboardFutureSelf: true }, programs: ['default'] };

test.each<[LoginType, UserRecord | undefined, string]>([
  ['normal', undefined, '/home'],
  ['normal', { onboardingDone: true }, '/home'],
  ['normal', { onboardingRequired: false, onboardingDone: false }, '/home'],
  ['normal', { roles: ['COACHADMIN'], onboardingDone: false }, '/home'],
  ['normal', {}, '/onboardquick'],
  ['normal', futureSelf, '/onboarding'],
  ['normal', { ...futureSelf, programs: ['default', 'x'] }, '/onboardquick'],
  ['coachPanel', futureSelf, '/home'],
  ['alexaLinking', futureSelf, '/alexasignin'],
])('a %s sign-in with the record %j leads to %s', (loginType, user, destination) => {
  expect(destinationAfterSignIn(loginType, user)).toBe(destination);
});

test('who came without the details gets the short onboarding', () => {
  rememberDetailsHidden();
  expect(destinationAfterSignIn('normal', futureSelf)).toBe('/onboardquick');
});
