import type { WithId } from '@/core/data/gateway/database';
import type { FollowUpRecord } from '@/core/data/records/followUp';
import { recognisedIntent } from '@/core/data/records/recognisedIntent';
import { flag, list, map, number, recordReader, text, time } from '@/core/data/records/recordReader';

export type Goal = WithId<FollowUpRecord>;

/** Coaches write goals too, and one with a field of the wrong kind would break the home screen. */
export const readGoal = recordReader<Goal>({
  id: text,
  userId: text,
  createdAt: time,
  createdAtInit: time,
  date: text,
  day: text,

  message: text,
  messageInit: text,
  intention: text,
  question: text,
  questionTitle: text,
  questionProgress: text,
  comment: text,

  contentId: text,
  points: number,
  type: text,
  origin: text,

  leadership_category: text,
  leadership_quality: list(text),

  intentSet: flag,
  intentClass: text,
  intentCoach: recognisedIntent,
  intentUser: recognisedIntent,
  bot_utter: text,
  messageId: text,

  important: flag,
  urgent: flag,
  onTrack: flag,
  offTrack: flag,
  done: flag,
  failed: flag,
  intentionApproved: flag,
  value: number,
  hide: flag,
  // Whole, since an entry is replaced by removing its equal.
  activityArchive: list(map),
});

export const goalOf = (record: FollowUpRecord, id: string): Goal => readGoal({ ...record, id });

const UP_TO_DATE_MS = 36 * 60 * 60 * 1000;

export const isOpen = (goal: Pick<Goal, 'hide' | 'failed' | 'done'>): boolean =>
  !goal.hide && !goal.failed && !goal.done;
export const isPressing = (goal: Goal): boolean => Boolean(goal.important || goal.urgent);

/** Made or followed up in the last 36 hours. */
export const isUpToDate = ({ createdAt }: Goal, now: Date): boolean =>
  now.getTime() - (createdAt?.seconds ?? 0) * 1000 < UP_TO_DATE_MS;

/** The goal's program, where it has one. */
export const pillarOf = ({ leadership_category: value }: Goal) =>
  value && value.length > 1 ? value : undefined;
