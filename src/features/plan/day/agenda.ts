import type { UserRecord } from '@/core/data/records/user';

export const AGENDA_CHATS = 4;
const DAY_MS = 86_400_000;
export const OVERDUE_MS = 30_000;

/** In milliseconds since the epoch. */
export const dayAfter = (seconds = 0): number => seconds * 1000 + DAY_MS;

/** A day after the latest chat began, or the journey if there was none. What is overdue comes in half a minute. */
export function nextChatAt(user: UserRecord, time: Date): number {
  const latestChat = Math.max(
    user.primingSessionStartedAt?.seconds ?? 0,
    user.reflectionSessionStartedAt?.seconds ?? 0,
  );
  const due = dayAfter(latestChat || user.journeyStartedAt?.seconds);
  return due > time.getTime() ? due : time.getTime() + OVERDUE_MS;
}

export const progressLine = (chats: number): string =>
  chats < AGENDA_CHATS
    ? `${25 * chats + 5}% of personal AI analysis completed.`
    : `${chats} / ${AGENDA_CHATS} AI chats completed.`;
