import type { Timestamp } from './Timestamp';
import type { RecognisedIntent } from './training';

export interface GoalState {
  important?: boolean;
  urgent?: boolean;
  onTrack?: boolean;
  offTrack?: boolean;
  done?: boolean;
  failed?: boolean;
  /** The intention is confirmed and active. */
  intentionApproved?: boolean;
  /** Of the latest status: 100 done, 75 on track, 25 off track, 0 failed. */
  value?: number;
}

/** What changed in a goal on one day. A coach or a renewed commitment may add further entries of the same day. */
export interface ActivityArchiveEntry extends GoalState {
  /** Local time, as "2024-05-04 Sat 04:00:00". */
  date?: string;
  message?: string;
  comment?: string;
  question?: string;
}

/** `usersFollowUps/{id}`: a goal, from a chat answer, a commitment to a tip, or a coach. */
export interface FollowUpRecord extends GoalState {
  userId: string;
  /** Refreshed by most changes, since lists order by it; `createdAtInit` keeps the first. */
  createdAt: Timestamp;
  createdAtInit?: Timestamp;
  /** Local time of creation, as "2024-05-04 Sat 04:00:00". */
  date?: string;
  day?: string;

  /** The statement shown. The latest comment replaces it; `messageInit` keeps the first. */
  message?: string;
  messageInit?: string;
  /** The title. A renewed commitment finds its goal by it. */
  intention?: string;
  question?: string;
  questionTitle?: string;
  /** Only in old records: what to ask about the progress, and a note. */
  questionProgress?: string;
  comment?: string;

  /** The tip that was committed to. The next three come with that commitment's points, and are not read. */
  contentId?: string;
  points?: number;
  type?: string;
  origin?: string;

  leadership_category?: string;
  leadership_quality?: string[];

  /** It came from a recognised intent. */
  intentSet?: boolean;
  /** Such as "inform_intention_focus"; the third part groups goals. No list shows a goal without one. */
  intentClass?: string;
  intentCoach?: RecognisedIntent;
  intentUser?: RecognisedIntent;
  /** The utterance class of the question. */
  bot_utter?: string;
  messageId?: string;

  /** Stashed. */
  hide?: boolean;
  /** Oldest first. */
  activityArchive?: ActivityArchiveEntry[];
}
