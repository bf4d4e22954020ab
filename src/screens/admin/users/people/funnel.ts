import type { Timestamp } from '@/core/data/records/Timestamp';
import type { UserRecord } from '@/core/data/records/user';
import { chatsOf } from '@/core/data/user/counters';

/** 27 days, 21 hours and 20 minutes: a little short of four weeks, and the figures are compared on it. */
export const ACTIVE_WITHIN_MS = 2_409_600_000;

const HOUR = 60 * 60;
const DAY = 24 * HOUR;

export const allowsPush = (user: UserRecord): boolean =>
  Boolean(user.mobilePWAPushNotificationAllowed || user.mobileDevicePushNotificationAllowed);

/** The figures for which a person counts. Who has done something after `cutoff` is active. */
export function funnelFlags(user: UserRecord, cutoff: Date) {
  const { journeyStartedAt: first, lastEngagement: last, mobileDeviceToken: token } = user;
  const chats = chatsOf(user);
  const span = first && last ? last.seconds - first.seconds : 0;
  const isRecent = (time: Timestamp | undefined) =>
    time !== undefined && time.seconds * 1000 > cutoff.getTime();

  const isDeactivated =
    (user.emailNotifications === 'never' && (token ?? '').length <= 2) ||
    (user.emailNotifications === 'inactive' && token === '');
  const isInterested = chats > 1 || Boolean(user.primingSessionStartedAt && user.reflectionSessionStartedAt);
  const hasFinishedLately = [user.primingSessionFinishedAt, user.reflectionSessionFinishedAt].some(isRecent);
  const hasStayed = (days: number) => span > days * DAY && !isDeactivated;

  return {
    deactivatedUsers: isDeactivated,
    activeUsers: isRecent(last) || isRecent(first) || (chats >= 3 && hasFinishedLately),
    activeNotifications: allowsPush(user),
    successUsers: Boolean(user.ratedApp) || chats >= 14,
    day1Retention: hasStayed(1),
    day7Retention: hasStayed(7),
    day30Retention: hasStayed(30),
    tryingUsers: chats > 0,
    interestedUsers: isInterested,
    topActiveChatters: chats >= 3,
    returningUsers: span > 9 * HOUR || isInterested,
    startedChat: user.dialogueStatus !== undefined || chats > 0 || isInterested,
    profiledUsers:
      (user.achievementSelf?.value ?? '').length > 2 || (user.onboardingResponses ?? []).length > 1,
    finishedOnboarding:
      Boolean(user.onboardingDone) || (user.onboardingRequired === false && chats >= 1) || chats >= 3,
  };
}

export type FunnelFlags = ReturnType<typeof funnelFlags>;
export type Counter = keyof FunnelFlags;

/** How many of a group count, and their share in percent: cut, except for the success rate. */
export function figureOf(group: readonly { flags: FunnelFlags }[], counter: Counter) {
  const count = group.filter(({ flags }) => flags[counter]).length;
  // Multiplied first: 29 / 100 * 100 is a hair below 29.
  const share = (count * 100) / (group.length || 1);
  return { count, percentage: counter === 'successUsers' ? share.toFixed(2) : String(Math.floor(share)) };
}

/** By each person's last answer. */
export function countRoles(group: readonly UserRecord[]) {
  const answers = group.map((user) => user.onboardingResponses?.at(-1));
  const counts = ['Executive', 'Professional', 'Available', 'Student', 'Teenager'].map(
    (role) => [role, answers.filter((answer) => answer === role).length] as const,
  );
  return { ...Object.fromEntries(counts), Total: counts.reduce((sum, [, count]) => sum + count, 0) };
}
