import type { Timestamp } from './Timestamp';

/** "goals" holds the vision and the modules; "followups" the goals. */
type MeasurementCategory = 'goals' | 'followups';

/** insights/{uid}/assessments/{date}_{category}_{key}: what a person said about one thing on one day. */
export interface MeasurementRecord {
  createdAt: Timestamp;
  /** The person's own calendar day, as "2025-03-05". */
  date: string;
  /** A module's value, "achievementGoal" for the vision, or a goal's `messageId`. */
  key: string;
  source: 'self';
  userId: string;
  /** Missing on a day with nothing but a note. */
  category?: MeasurementCategory;

  /** The rating, 0 to 100. */
  value?: number;
  scale?: '100%';
  measure?: 'satisfaction';
  type?: 'scale';
  question?: string;
  /** The text of what was rated. */
  response?: string;
  /** A note, or the new vision. */
  comment?: string;
  messageId?: string;
}
