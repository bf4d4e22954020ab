/*
 * Turns a client's last engagement and chat count into a colour and into short texts. The time is
 * compared in milliseconds, while the record holds seconds.
 */
import type { Timestamp } from '@/core/data/records/Timestamp';
import type { UserRecord } from '@/core/data/records/user';
import { formatDateTime } from '@/core/platform/dates';

export type Activity = 'green' | 'orange' | 'red';

const RECENT_MS = 14 * 24 * 60 * 60 * 1000;

/**
 * A client who was never engaged gets 0, which is far outside the two weeks and sorts behind
 * everybody else.
 */
export const engagedAt = ({ lastEngagement }: UserRecord): number => (lastEngagement?.seconds ?? 0) * 1000;

/** Red with fewer chats than the screen asks for; else green after an engagement in the last two weeks. */
export function activityOf(user: UserRecord, now: Date, fewestChats: number): Activity {
  if ((user.dialogueCounter ?? 0) < fewestChats) return 'red';
  // Exactly 14 days ago is already orange.
  return engagedAt(user) > now.getTime() - RECENT_MS ? 'green' : 'orange';
}

export const dateOrBlank = (time: Timestamp | undefined) => (time ? formatDateTime(time, true) : '');

export const activityText = ({ lastEngagement, dialogueCounter = 0, engagementCounter = 0 }: UserRecord) =>
  `Last Engagement: ${dateOrBlank(lastEngagement) || '-'}, AI Chats ${dialogueCounter}, Experience Points (XP): ${engagementCounter}`;
