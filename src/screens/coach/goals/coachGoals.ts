/*
 * Reads and writes the goals that a coach manages for a client. The place of a goal in the list is
 * its `createdAt`, newest first, so moving a goal means writing a new time. `setCoachGoal` looks
 * for a goal of the same context and either takes it over or adds a new one. The functions for
 * single goals return the promise of one update, so that callers can wait for it and report a
 * failure.
 */
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import {
  add,
  arrayUnion,
  getAll,
  limit,
  orderBy,
  query,
  serverTimestamp,
  update,
  where,
} from '@/core/data/gateway/database';
import type { ActivityArchiveEntry } from '@/core/data/records/followUp';
import type { Person } from '@/core/data/records/user';
import { planModules } from '@/core/data/user/planFields';
import { now } from '@/core/platform/clock';
import type { Goal } from '@/features/goals/Goal';

/**
 * The keys are stored as the endings of `intentClass`, so changing one would cut off the goals
 * already filed under it. The labels are only shown.
 */
export const GOAL_CONTEXTS = {
  priority: 'Productivity',
  people: 'Relationships',
  communication: 'Communication',
  success: 'Achievements',
  clarity: 'Meaning',
  mindset: 'Positive Emotions',
  balance: 'Life-Balance',
  business: 'Business Topics',
};

/**
 * Joined with a context to find its goal, whatever the kind: 'people' gives
 * 'inform_activity_people' and eight more. They all go into one `in` filter, which takes a limited
 * number of values.
 */
const INTENT_KINDS = [
  'question_conclusions',
  'inform_accomplishment',
  'inform_activity',
  'inform_sentiment',
  'inform_failurereason',
  'inform_conclusions',
  'inform_intention',
  'inform_indicator',
  'inform_challenge',
];

export interface GoalDraft {
  context: string;
  text: string;
  description: string;
}

const goalsOf = (gateway: FirebaseGateway, uid: string) =>
  query(gateway.journeyFollowUps(), where('userId', '==', uid));

export const recentGoals = (gateway: FirebaseGateway, uid: string) =>
  query(goalsOf(gateway, uid), orderBy('createdAt', 'desc'), limit(40));

/**
 * Hidden goals are dropped before the cut to 12, so they take no place in the list. They do count
 * among the 40 of the query. A goal without `hide` is shown.
 */
export const shownGoals = (recent: Goal[]) => recent.filter(({ hide }) => hide !== true).slice(0, 12);

/** Lists order by `createdAt`, so that is what moves; the first time is kept beside it. */
const movedTo = (goal: Goal, time?: Date) => ({
  createdAt: time ?? serverTimestamp(),
  createdAtInit: goal.createdAtInit ?? goal.createdAt,
});

/** A client has one goal in a context: where there is one already, it becomes the coach's. */
export async function setCoachGoal(gateway: FirebaseGateway, client: Person, draft: GoalDraft) {
  const { context, text, description } = draft;
  // Used twice: as a line in the archive of a goal taken over, or as the first content of a new
  // one.
  const entry = {
    date: `${now().toISOString().slice(0, 10)} Mon 09:00:00`,
    message: text,
    question: description || 'New Goal from your Coach',
  };
  const fields = {
    intention: text,
    message: text,
    intentClass: `inform_intention_${context}`,
    intentionApproved: true,
    important: true,
    urgent: true,
  };
  const classes = INTENT_KINDS.map((kind) => `${kind}_${context}`);
  const [older] = await getAll(
    query(goalsOf(gateway, client.uid), where('intentClass', 'in', classes), limit(1)),
  );

  // The older goal keeps its id and its archive, but starts open again and moves to the top. Its
  // former words are put in front of the coach's entry.
  if (older) {
    return update(gateway.journeyFollowUpAction(older.id), {
      ...fields,
      ...movedTo(older),
      hide: false,
      failed: false,
      done: false,
      onTrack: false,
      offTrack: false,
      activityArchive: arrayUnion(...unarchivedWords(older), entry),
    });
  }
  // No `createdAtInit` is needed here: the first move fills it from `createdAt`.
  await add(gateway.journeyFollowUps(), {
    ...entry,
    ...fields,
    userId: client.uid,
    createdAt: serverTimestamp(),
    bot_utter: `utter_ask_${context}`,
    questionTitle: 'Recommended by Coach',
    leadership_category: client.currentCategory,
    leadership_quality: stripValueVariant(planModules(client)),
    intentSet: true,
  });
}

/** What the client has said, and the coach's text would otherwise erase. */
function unarchivedWords({ date, question, activityArchive, ...goal }: Goal): ActivityArchiveEntry[] {
  const message = goal.message || goal.intention;
  // Compared by text alone. `arrayUnion` leaves out only entries that are equal in each field, so
  // the same words with another date would be stored twice without this.
  const isKept = activityArchive?.some((entry) => entry.message === message);
  return message && !isKept ? [{ date, message, question }] : [];
}

export const markImportant = (gateway: FirebaseGateway, { id }: Goal) =>
  update(gateway.journeyFollowUpAction(id), { important: true });

/**
 * Also moves the goal to the top, which `markImportant` does not.
 */
export const markUrgent = (gateway: FirebaseGateway, goal: Goal) =>
  update(gateway.journeyFollowUpAction(goal.id), { urgent: true, ...movedTo(goal) });

export const archiveGoal = (gateway: FirebaseGateway, { id }: Goal) =>
  update(gateway.journeyFollowUpAction(id), { hide: true });

/**
 * One second later than the neighbour puts the goal just above it, and still below goals that are
 * more than a second newer. A neighbour without a time gives no time to go by, and the goal then
 * takes the server's time.
 */
export function moveAbove(gateway: FirebaseGateway, goal: Goal, { createdAt }: Goal) {
  const justLater = createdAt && new Date(createdAt.toMillis() + 1000);
  return update(gateway.journeyFollowUpAction(goal.id), movedTo(goal, justLater));
}

/**
 * Writes to the client's record; the goal itself stays as it is and where it is.
 */
export const makeCallToAction = (gateway: FirebaseGateway, { userId, message }: Goal) =>
  update(gateway.user(userId), { ctaText: message });
