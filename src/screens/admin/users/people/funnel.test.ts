/*
 * Pins down the funnel rules on small made-up records: which flags a person raises, how a group's
 * share is rounded, and how last answers are counted as roles. All times are seconds from zero,
 * with the cutoff fixed at day 100, so no case depends on the real clock. The flag cases name
 * every flag they expect, and a flag raised in excess fails them as well.
 */
import { timestampAt } from '@testing/timestampAt';
import { expect, test } from 'vitest';
import type { UserRecord } from '@/core/data/records/user';
import { type Counter, countRoles, figureOf, funnelFlags } from './funnel';

/**
 * In seconds, like the `seconds` of a timestamp.
 */
const HOUR = 3600;
const DAY = 24 * HOUR;
/**
 * Late enough that stays of 30 or 40 days end before it, and so test retention without making the
 * person active.
 */
const CUTOFF = 100 * DAY;
/**
 * The cutoff is a Date and needs milliseconds, hence the factor of 1000.
 */
const flagsOf = (user: UserRecord) => funnelFlags(user, new Date(CUTOFF * 1000));
/**
 * With the start at zero, `seconds` is the whole span. The limits are strict: exactly nine hours
 * raise nothing, and one second more raises `returningUsers`.
 */
const stayed = (seconds: number) => ({
  journeyStartedAt: timestampAt(0),
  lastEngagement: timestampAt(seconds),
});
/**
 * What three chats raise by themselves. Two would lack `topActiveChatters` and
 * `finishedOnboarding`; `successUsers` joins at fourteen.
 */
const CHATTER = 'tryingUsers interestedUsers topActiveChatters returningUsers startedChat finishedOnboarding';

// biome-ignore format: one line a case
test.each<[string, UserRecord, string]>([
  ['an empty record', {}, ''],
  ['nine hours', stayed(9 * HOUR), ''],
  ['nine hours and a second', stayed(9 * HOUR + 1), 'returningUsers'],
  ['a day and a second', stayed(DAY + 1), 'returningUsers day1Retention'],
  ['thirty days', stayed(30 * DAY), 'returningUsers day1Retention day7Retention'],
  ['a visit after the cutoff', stayed(CUTOFF + 1), 'activeUsers returningUsers day1Retention day7Retention day30Retention'],
  ['a visit at the cutoff, without a start', { lastEngagement: timestampAt(CUTOFF) }, ''],
  ['a start after the cutoff', { journeyStartedAt: timestampAt(CUTOFF + 1) }, 'activeUsers'],
  ['no mails, but a phone', { emailNotifications: 'never', mobileDeviceToken: 'abc' }, ''],
  ['no mails and no phone', { ...stayed(40 * DAY), emailNotifications: 'never' }, 'deactivatedUsers returningUsers'],
  ['resting mails', { emailNotifications: 'inactive' }, ''],
  ['resting mails, the app removed', { emailNotifications: 'inactive', mobileDeviceToken: '' }, 'deactivatedUsers'],
  ['pushes in the browser', { mobilePWAPushNotificationAllowed: true }, 'activeNotifications'],
  ['a rating', { ratedApp: true }, 'successUsers'],
  ['a begun chat', { dialogueStatus: 'open' }, 'startedChat'],
  ['one chat', { dialogueCounter: 1 }, 'tryingUsers startedChat'],
  ['one chat, excused from onboarding', { dialogueCounter: 1, onboardingRequired: false }, 'tryingUsers startedChat finishedOnboarding'],
  ['both chats begun', { primingSessionStartedAt: timestampAt(0), reflectionSessionStartedAt: timestampAt(0) }, 'interestedUsers returningUsers startedChat'],
  ['two chats, one lately', { dialogueCounter: 2, primingSessionFinishedAt: timestampAt(CUTOFF + 1) }, 'tryingUsers interestedUsers returningUsers startedChat'],
  ['three chats, one lately', { dialogueCounter: 3, reflectionSessionFinishedAt: timestampAt(CUTOFF + 1) }, `${CHATTER} activeUsers`],
  ['thirteen chats', { dialogueCounter: 13 }, CHATTER],
  ['fourteen chats', { dialogueCounter: 14 }, `${CHATTER} successUsers`],
  ['a future self', { achievementSelf: { value: 'abc' } }, 'profiledUsers'],
  ['one answer', { onboardingResponses: ['Student'], onboardingDone: true }, 'finishedOnboarding'],
  ['two answers', { onboardingResponses: ['calm', 'Student'], onBoardingDone: true }, 'profiledUsers'],
])('%s', (_, user, expected) => {
  // `flatMap` drops the empty arrays of lowered flags and keeps the names of raised ones.
  const raised = Object.entries(flagsOf(user)).flatMap(([name, isRaised]) => (isRaised ? name : []));
  // Splitting an empty text gives one empty name, which the filter removes, so '' means no flags.
  // Both sides are sorted because the order of the flags doesn't matter.
  expect(raised.sort()).toEqual(expected.split(' ').filter(Boolean).sort());
});

// Two of three is 66.67 percent, cut to 66 except for `successUsers`. An empty group must give 0
// and not NaN.
test.each<[Counter, number, number, string]>([
  ['tryingUsers', 2, 3, '66'],
  ['tryingUsers', 29, 100, '29'],
  ['tryingUsers', 0, 0, '0'],
  ['successUsers', 2, 3, '66.67'],
])('%s: %i of %i are %s percent', (counter, count, size, percentage) => {
  // Fourteen chats raise both counters used here, and zero chats raise neither.
  const group = Array.from({ length: size }, (_, index) => ({
    flags: flagsOf({ dialogueCounter: index < count ? 14 : 0 }),
  }));
  expect(figureOf(group, counter)).toEqual({ count, percentage });
});

test('a role is the last answer, if that is a life stage', () => {
  // Only the first and third lists count. In the second, 'Student' isn't the last answer; 'Total'
  // and 'constructor' are no life stages, though they could clash with keys of an object.
  const answers = [
    ['calm', 'Student'],
    ['Student', 'calm'],
    ['Executive'],
    ['Total'],
    ['constructor'],
    undefined,
  ];
  // Compared as JSON text, which also fixes the order of the keys; `toEqual` would ignore it.
  expect(JSON.stringify(countRoles(answers.map((onboardingResponses) => ({ onboardingResponses }))))).toBe(
    '{"Executive":1,"Professional":0,"Available":0,"Student":1,"Teenager":0,"Total":2}',
  );
});
