import type { UserRecord } from '@/core/data/records/user';

export const AGENDA_CHATS = 4;
const DAY_MS = 86_400_000;
export const OVERDUE_MS = 30_000;

/** When a countdown to a day after `seconds` ends. One that is overdue gets half a minute. */
export function dayAfter(seconds: number, time: Date): number {
  const due = seconds * 1000 + DAY_MS;
  return due > time.getTime() ? due : time.getTime() + OVERDUE_MS;
}

/** A day after the latest chat began, or the journey if there was none. In milliseconds since the epoch. */
export function nextChatAt(user: UserRecord, time: Date): number {
  const latestChat = Math.max(
    user.primingSessionStartedAt?.seconds ?? 0,
    user.reflectionSessionStartedAt?.seconds ?? 0,
  );
  return dayAfter(latestChat || (user.journeyStartedAt?.seconds ?? 0), time);
}

export const progressLine = (chats: number): string =>
  chats < AGENDA_CHATS
    ? `${25 * chats + 5}% of personal AI analysis completed.`
    : `${chats} / ${AGENDA_CHATS} AI chats completed.`;
