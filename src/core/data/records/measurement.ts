import type { Timestamp } from './Timestamp';

/** insights/{uid}/assessments/{date}_{category}_{key}: what a person said about one thing on one day. */
export interface MeasurementRecord {
  createdAt: Timestamp;
  /** The person's own calendar day, as "2025-03-05". */
  date: string;
  category: string;
  key: string;
  question: string;
  comment?: string;
  source: string;
  userId: string;
}
