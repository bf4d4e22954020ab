/*
 * Checks what is reported for one occurrence: first the events that `analyticsEvents` builds, then
 * the plugin calls that `logAnalyticsEvent` makes of them on a phone.
 */
import { phoneShell } from '@testing/phoneShell';
import { expect, test } from 'vitest';
import { analyticsEvents, logAnalyticsEvent } from './analytics';

const phone = phoneShell();

test.each([
  [undefined, 'unknown', ['sign_up']],
  [['Student', 'Professional'], 'Professional', ['sign_up_target', 'sign_up']],
  ['I am a TeamLeader', 'Executive', ['sign_up_target', 'sign_up']],
  [['TeamLeader', 'student'], 'Student', ['sign_up']],
])('a sign-up with the life stages %j counts as %s', (stages, user_profile, names) => {
  expect(analyticsEvents('sign_up', 'email', stages)).toEqual(
    names.map((name) => ({ name, params: { method: 'email', user_profile } })),
  );
});

test('a screen has a class only when one is given', () => {
  const params = (extra?: string) => analyticsEvents('screen_view', 'PageSignIn', extra)[0]?.params;
  expect(params()).toEqual({ firebase_screen: 'PageSignIn' });
  expect(params('SignInUser')).toEqual({
    firebase_screen: 'PageSignIn',
    firebase_screen_class: 'SignInUser',
  });
});

test('a phone drops "firebase_" parameters, so it reports a screen by a call of its own', async () => {
  phone.answers = { 'FirebaseAnalytics.setCurrentScreen': {}, 'FirebaseAnalytics.logEvent': {} };
  logAnalyticsEvent('screen_view', 'PageSignIn', 'SignInUser');
  // Its parameters hold no `firebase_screen`, so `send` takes `logEvent`.
  logAnalyticsEvent('returning', 'GoalCompleteChat');
  // `logAnalyticsEvent` returns before its plugin is loaded, so the calls have to be polled for.
  await expect
    .poll(() => phone.asked)
    .toEqual({
      'FirebaseAnalytics.setCurrentScreen': { screenName: 'PageSignIn', screenClassOverride: 'SignInUser' },
      'FirebaseAnalytics.logEvent': { name: 'returning', params: { name: 'GoalCompleteChat' } },
    });
});
