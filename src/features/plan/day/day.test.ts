/*
 * Checks the challenges and the agenda against a fixed moment, so that results don't depend on
 * when the tests run. Ages are given in hours before `NOW`, and `timing` builds the state of the
 * two chat windows. The cases sit close to the limits where an act stops counting or a countdown
 * runs out.
 */
import { Timestamp } from 'firebase/firestore';
import { describe, expect, test } from 'vitest';
import type { UserRecord } from '@/core/data/records/user';
import type { SessionStatus, SessionTiming } from '@/features/diary/sessionStatus';
import { nextChatAt, progressLine } from './agenda';
import { dailyChallenges, earliestAct } from './challenges';

const HOUR_MS = 3_600_000;
/**
 * Months count from zero, so this is 14 May, 9:00 local time.
 */
const NOW = new Date(2025, 4, 14, 9);
const hoursAgo = (hours: number) => Timestamp.fromMillis(NOW.getTime() - hours * HOUR_MS);

/** A window is open when it has a status. */
const timing = (priming?: SessionStatus, reflection?: SessionStatus): SessionTiming => ({
  primingInTimeRange: Boolean(priming),
  primingStatus: priming ?? 'DONE',
  reflectionInTimeRange: Boolean(reflection),
  reflectionStatus: reflection ?? 'DONE',
});

describe('the daily challenges', () => {
  test.each([
    [{}, ['chat']],
    [{ engagementCounter: 45 }, ['chat', 'content', 'social']],
    [{ dialogueCounter: 4 }, ['chat', 'content', 'followUp', 'social']],
  ])('of %j are %j', (user, expected) => {
    expect(dailyChallenges(user, timing('START'), [], NOW).map(({ type }) => type)).toEqual(expected);
  });

  // The hours lie one on each side of the spans of 24, 48 and 96 hours. A chat act solves nothing,
  // because the chat is judged by its sessions.
  test.each([
    ['followUp', 23, ['followUp']],
    ['followUp', 25, []],
    ['content', 47, ['content']],
    ['content', 49, []],
    ['social', 95, ['social']],
    ['social', 97, []],
    ['chat', 1, []],
  ] as const)('count a %s act of %i hours ago for %j', (type, hours, expected) => {
    // Acts pass the cut-off first, as those from a query would. It falls on midnight of 10 May,
    // 105 hours back, so the act of 97 hours gets through here and must be turned down by the
    // task's own span.
    const acts = [{ type, createdAt: hoursAgo(hours) }].filter(
      ({ createdAt }) => createdAt.toDate() >= earliestAct(NOW),
    );
    const done = dailyChallenges({ dialogueCounter: 4 }, timing('START'), acts, NOW).filter(
      ({ isDone }) => isDone,
    );
    expect(done.map((challenge) => challenge.type)).toEqual(expected);
  });

  test.each([
    [
      timing('START'),
      { title: 'Coaching Chat', openText: expect.stringContaining('set the scene'), isDone: false },
    ],
    [
      timing(undefined, 'START'),
      { title: 'Reflective Chat', openText: expect.stringContaining('reflect on'), isDone: false },
    ],
    [timing('CONTINUE', 'START'), { openText: 'Continue with AI Chat.', isDone: false }],
    [timing('START', 'DONE'), { isDone: true }],
    [timing(), { openText: 'Get more coaching questions', isDone: false }],
  ])('judge the chat by its open windows: %#', (windows, expected) => {
    expect(dailyChallenges({}, windows, [], NOW)[0]).toMatchObject(expected);
  });
});

describe('the agenda', () => {
  // In hours, like the other figures of the table: 3600 / 120 = 30 seconds.
  const HALF_A_MINUTE = 1 / 120;

  // The chat of 30 hours ago was due 6 hours ago, so the wait is half a minute. The newer start of
  // the journey doesn't matter once there has been a chat.
  test.each<[string, UserRecord, number]>([
    ['the journey', { journeyStartedAt: hoursAgo(3) }, 21],
    [
      'a later morning chat',
      { primingSessionStartedAt: hoursAgo(2), reflectionSessionStartedAt: hoursAgo(12) },
      22,
    ],
    [
      'a later evening chat',
      { primingSessionStartedAt: hoursAgo(20), reflectionSessionStartedAt: hoursAgo(12) },
      12,
    ],
    [
      'a chat of long ago',
      { primingSessionStartedAt: hoursAgo(30), journeyStartedAt: hoursAgo(1) },
      HALF_A_MINUTE,
    ],
    ['nothing', {}, HALF_A_MINUTE],
  ])('counts down from %s', (_, user, hours) => {
    expect(nextChatAt(user, NOW) - NOW.getTime()).toBeCloseTo(hours * HOUR_MS);
  });

  // Three chats give 25 * 3 + 5 = 80 per cent; the fourth switches to counting chats.
  test.each([
    [0, '5% of personal AI analysis completed.'],
    [3, '80% of personal AI analysis completed.'],
    [4, '4 / 4 AI chats completed.'],
  ])('after %i chats says "%s"', (chats, expected) => {
    expect(progressLine(chats)).toBe(expected);
  });
});
