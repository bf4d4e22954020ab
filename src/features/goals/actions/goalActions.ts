import type { ActivityArchiveEntry, FollowUpRecord, GoalState } from '@/core/data/records/followUp';
import { asText } from '@/core/data/storedText';

/** The satisfaction that stands for a status. */
export const GOAL_STATUS_VALUES = { done: 100, onTrack: 75, none: 50, offTrack: 25, failed: 0 };

export const SHORTEST_TITLE = 6;
export const LONGEST_TITLE = 79;
export const SHORTEST_NOTE = 5;

export type StatusAction = { type: 'done' | 'onTrack' | 'offTrack'; value?: number };
export type GoalAction =
  | StatusAction
  | { type: 'priority'; important: boolean; urgent: boolean }
  | { type: 'title' | 'note'; text: string };

type Texts = Pick<FollowUpRecord, 'intention' | 'message' | 'messageInit'>;
type Goal = Texts & Pick<FollowUpRecord, 'activityArchive' | 'date'>;

interface Effect {
  fields: GoalState & Texts;
  entry: ActivityArchiveEntry;
  /** The day's first change earns a point under this name, and tells the diary the statement. */
  point: string;
  statement?: { question: string | undefined; answer: string };
}

/** A note takes the place of `message`. */
const firstMessageOf = (goal: Texts) => goal.messageInit || goal.message;
export const titleOf = (goal: Texts): string => goal.intention || firstMessageOf(goal) || '';

/** The status that a rating from 0 to 100 stands for. */
export const statusOfRating = (value: number): StatusAction => ({
  type: value > 93 ? 'done' : value >= 50 ? 'onTrack' : 'offTrack',
  value,
});

/** What an action changes. Nothing for a text that is too short, or a note that only repeats the goal. */
export function effectOf(goal: Goal, action: GoalAction): Effect | undefined {
  const title = titleOf(goal);
  const aboutTitle = (opening: string) => ({ question: title, answer: opening + title });
  const question = firstMessageOf(goal);

  switch (action.type) {
    case 'done': {
      const { value = GOAL_STATUS_VALUES.done } = action;
      const entry = {
        done: true,
        failed: false,
        important: false,
        urgent: false,
        intentionApproved: false,
        value,
      };
      const fields = { ...entry, onTrack: true, offTrack: false };
      return { fields, entry, point: 'Activity done', statement: aboutTitle('I accomplished ') };
    }
    case 'onTrack':
    case 'offTrack': {
      const onTrack = action.type === 'onTrack';
      const entry = { onTrack, offTrack: !onTrack, value: action.value ?? GOAL_STATUS_VALUES[action.type] };
      return {
        fields: { ...entry, done: false, failed: false },
        entry,
        point: onTrack ? 'On Track' : 'Off Track',
        statement: aboutTitle(
          onTrack ? 'I am on track with: ' : 'I am behind the schedule and have challenges: ',
        ),
      };
    }
    case 'priority': {
      const entry = { important: action.important, urgent: action.urgent };
      const statement = action.urgent ? aboutTitle('Very urgent is: ') : undefined;
      return { fields: entry, entry, point: 'Activity urgent', statement };
    }
    case 'title':
      if (action.text.length < SHORTEST_TITLE) return undefined;
      return {
        fields: { intention: action.text, intentionApproved: true },
        entry: { message: action.text },
        point: action.text,
        statement: { question, answer: `My goal is to ${action.text}` },
      };
    case 'note':
      if (action.text.length < SHORTEST_NOTE || action.text === question) return undefined;
      return {
        fields: { message: action.text, messageInit: question },
        entry: { comment: action.text },
        point: action.text,
        statement: { question, answer: action.text },
      };
  }
}

/**
 * The one entry that stands for today in a goal's archive once `change` is made, at the local time `date`, and the
 * entries that it replaces. Later fields win, but the day keeps its earliest message and comment until they are changed.
 */
export function foldToday(goal: Goal, change: ActivityArchiveEntry, date: string) {
  const archive = goal.activityArchive ?? [];
  const isOfToday = (dated: { date?: string }) => asText(dated.date).startsWith(date.slice(0, 10));
  const replaced = archive.slice(archive.findLastIndex((entry) => !isOfToday(entry)) + 1);
  const earlier: ActivityArchiveEntry[] = archive.length > 0 ? replaced : [{ message: goal.message }];

  const entry: ActivityArchiveEntry = Object.assign({}, ...earlier);
  for (const field of ['message', 'comment'] as const) {
    const earliest = earlier.find((each) => each[field]);
    if (earliest) entry[field] = earliest[field];
  }
  if (change.message || change.comment) entry.value ??= GOAL_STATUS_VALUES.none;

  return {
    replaced,
    entry: { ...entry, ...change, date },
    isFirstChange: archive.length > 0 ? replaced.length === 0 : !isOfToday(goal),
  };
}
