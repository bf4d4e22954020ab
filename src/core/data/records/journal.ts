import type { Timestamp } from './Timestamp';

/** A question and its answer in the weekly journal. */
export interface JournalMessageEntry {
  userId: string;
  dialogueId: string;
  /** The message that holds the answer. */
  messageId: string;
  /** Only good for ordering: it lies about a day before `date`. */
  createdAt: Timestamp;
  /** The start of the session window on the device, as "2024-05-04 Sat 04:00:00". */
  date: string;
  /** The weekday of `createdAt`, so the day before `date`. Take the weekday from `date`. */
  day: string;
  message: string;
  /** The utterance class of the question. */
  bot_utter: string;
  question: string;
  questionTitle: string;
}

/** insightsWords/{uid}/archive/{id}. A journal week has its closing Saturday as id, as "2024-05-04". */
export interface JournalArchiveRecord {
  category: 'weeklyJournal' | 'wordCloud';
  messages?: JournalMessageEntry[];
}
