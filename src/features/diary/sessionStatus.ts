import dayjs from 'dayjs';
import type { SessionKind } from '@/core/data/records/dialogue';
import type { Timestamp } from '@/core/data/records/Timestamp';
import type { UserRecord } from '@/core/data/records/user';
import { now } from '@/core/platform/clock';
import { isInTimeWindow, windowStartToday } from './sessionWindows';

/**
 * START: a new session is due. CONTINUE: one is under way. DONE: one was finished within twelve hours.
 * TIME: the window is still to come today. PASSED: it has gone by unused.
 */
export type SessionStatus = 'START' | 'CONTINUE' | 'DONE' | 'TIME' | 'PASSED';

export interface SessionTiming {
  primingInTimeRange: boolean;
  primingStatus: SessionStatus;
  reflectionInTimeRange: boolean;
  reflectionStatus: SessionStatus;
  /** Set until the person has finished a first session. */
  scope?: 'current';
}

const TWELVE_HOURS = 43_200;
const GRACE_SECONDS = 45 * 60;
const UNDER_WAY = ['created', 'session_requested', 'utterance_sent', 'running'];

/** A device's clock may be slow. But a session that has begun far ahead of it would never end. */
function secondsSince(stamp: Timestamp | undefined): number {
  const seconds = stamp ? dayjs(now()).unix() - stamp.seconds : Number.POSITIVE_INFINITY;
  return seconds < -TWELVE_HOURS ? Number.POSITIVE_INFINITY : seconds;
}

/** Which chat is due, told from the person's record alone. */
export function sessionStatus(user: UserRecord): SessionTiming {
  const primingInTimeRange = isInTimeWindow(user.primingFrom, user.primingUntil);
  const reflectionInTimeRange = isInTimeWindow(user.reflectionFrom, user.reflectionUntil);
  return {
    primingInTimeRange,
    primingStatus: (primingInTimeRange ? statusInWindow : statusOutsideWindow)('priming', user),
    reflectionInTimeRange,
    reflectionStatus: (reflectionInTimeRange ? statusInWindow : statusOutsideWindow)('reflection', user),
    ...(!user.firstSessionDone && { scope: 'current' }),
  };
}

function statusInWindow(kind: SessionKind, user: UserRecord): SessionStatus {
  const sinceStart = secondsSince(user[`${kind}SessionStartedAt`]);
  const sinceFinish = secondsSince(user[`${kind}SessionFinishedAt`]);
  // Yesterday's session may have been finished late, in a chat that was left open.
  const isOfToday = sinceFinish < Math.min(TWELVE_HOURS, secondsInWindow(kind, user));
  if (Number.isFinite(sinceStart) && sinceFinish < sinceStart && isOfToday) return 'DONE';
  const isUnderWay = user.phase === kind && UNDER_WAY.includes(user.dialogueStatus ?? '');
  return isUnderWay && sinceStart <= TWELVE_HOURS ? 'CONTINUE' : 'START';
}

function secondsInWindow(kind: SessionKind, user: UserRecord) {
  const start = dayjs(windowStartToday(kind, user));
  return dayjs(now()).diff(start.isAfter(now()) ? start.subtract(1, 'day') : start, 'second');
}

function statusOutsideWindow(kind: SessionKind, user: UserRecord): SessionStatus {
  const finished = user[`${kind}SessionFinishedAt`];
  if (finished && secondsSince(finished) < TWELVE_HOURS) {
    // A reflection that ended after midnight was yesterday's: today's is still to come.
    return kind === 'reflection' && dayjs.unix(finished.seconds).isSame(now(), 'day') ? 'TIME' : 'DONE';
  }
  return now() > windowStartToday(kind, user) ? 'PASSED' : 'TIME';
}

/**
 * A session so young that it goes on when its window has closed. One that is over makes way as soon as the other kind
 * is due; another round counts as going on.
 */
export function freshSession(user: UserRecord): SessionKind | undefined {
  const since = (kind: SessionKind, event: 'Started' | 'Finished') =>
    secondsSince(user[`${kind}Session${event}At`]);
  const isEvening = since('reflection', 'Started') < since('priming', 'Started');
  const latest = isEvening ? 'reflection' : 'priming';
  const other = isEvening ? 'priming' : 'reflection';
  const age = since(latest, 'Started');

  const isOver = user.dialogueStatus === 'ended' && since(latest, 'Finished') < age;
  const makesWay = isOver && sessionStatus(user)[`${other}InTimeRange`];
  return age < GRACE_SECONDS && !makesWay ? latest : undefined;
}
