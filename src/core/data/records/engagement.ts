import type { Timestamp } from './Timestamp';

export type EngagementType = 'chat' | 'content' | 'social' | 'followUp';

/** insightsEngagement/{id}: one act that earned experience points. */
export interface EngagementRecord {
  userId: string;
  /** 1, 2 or 3. */
  points: number;
  type: EngagementType;
  /** What was done. The chat stores a list of one text. */
  message: string | string[];
  /** "resources" for acts on a content, "days" for acts on a goal. */
  origin?: 'resources' | 'days';
  /** The text of a goal that was taken from a content. */
  intention?: string;
  contentId?: string;
  contentTitle?: string;
  dialogueId?: string;
  messageId?: string;
  /** The value of the program. */
  leadership_category?: string;
  /** The values of the modules. */
  leadership_quality?: string[];
  createdAt: Timestamp;
  /** The weekday on the device, as "Sun". */
  day?: string;
  /** The time on the device, as "2025-01-05 Sun 09:04:07". */
  date?: string;
}
