/*
 * Writes the changes of a goal to the database. changeGoal lets goalActions work out the new
 * fields and today's archive entry, sends both in one batch with the point for the day's first
 * change, and leaves the diary statement to the background. Stashing, deleting and assigning a
 * program are single writes that touch neither points nor diary.
 */
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import {
  arrayRemove,
  arrayUnion,
  batch,
  remove,
  serverTimestamp,
  update,
  type Writes,
} from '@/core/data/gateway/database';
import { inBackground } from '@/core/data/inBackground';
import type { SessionUser } from '@/core/data/records/user';
import { writeEngagement } from '@/core/data/user/addEngagement';
import { logAnalyticsEvent } from '@/core/platform/analytics';
import { now } from '@/core/platform/clock';
import { dateTimeText } from '@/core/platform/dates';
import { addDiaryStatement } from '@/features/diary/addDiaryStatement';
import type { Goal } from '../Goal';
import { effectOf, foldToday, type GoalAction, titleOf } from './goalActions';

/**
 * Changes a goal and today's entry of its archive. The day's first change also earns a point and tells the diary.
 * What `alongside` writes stands or falls with the change.
 */
export async function changeGoal(
  gateway: FirebaseGateway,
  user: SessionUser,
  goal: Goal,
  action: GoalAction,
  alongside?: (writes: Writes) => void,
): Promise<void> {
  const effect = effectOf(goal, action);
  // Nothing is written for a text that is too short or a note that repeats the goal, and alongside
  // is not called either.
  if (!effect) return;
  const { replaced, entry, isFirstChange } = foldToday(goal, effect.entry, dateTimeText(now()));
  const record = gateway.journeyFollowUpAction(goal.id);
  const { type } = action;
  // An open goal rises to the top of its lists.
  const touch = type !== 'done' && {
    createdAt: serverTimestamp(),
    createdAtInit: goal.createdAtInit || goal.createdAt,
  };

  const written = batch(gateway, (writes) => {
    alongside?.(writes);
    // Not the whole list: that would erase what a coach or another device has added meanwhile.
    if (replaced.length > 0) writes.update(record, { activityArchive: arrayRemove(...replaced) });
    // Must follow the removal: if the new entry equals a replaced one, adding it first would
    // change nothing and the removal would then take it away.
    writes.update(record, { ...effect.fields, ...touch, activityArchive: arrayUnion(entry) });
    if (!isFirstChange) return;
    writeEngagement(gateway, writes, {
      userId: user.uid,
      type: 'followUp',
      origin: 'days',
      message: effect.point,
      leadership_category: goal.leadership_category || undefined,
      leadership_quality: goal.leadership_quality,
    });
    if (type === 'priority') writes.update(gateway.user(user.uid), { ctaText: titleOf(goal) });
  });

  // A priority that is not urgent has no statement, even as the first change.
  if (isFirstChange && effect.statement) {
    const statement = {
      ...effect.statement,
      utteranceClass: 'utter_ask_activity',
      category: 'activities',
    } as const;
    inBackground(gateway, addDiaryStatement(gateway, user, statement), 'changeGoal');
  }
  // A priority counts once a day, on track and off track never, and done, title and note each
  // time.
  const isCounted = type === 'priority' ? isFirstChange : type !== 'onTrack' && type !== 'offTrack';
  if (isCounted) logAnalyticsEvent('goal_completion', 'GoalManagePriorities');
  // Awaited last, so a slow connection does not hold up the steps above, while a refused batch
  // still rejects for the caller.
  await written;
}

/**
 * Keeps the record and its archive, but isOpen and GoalsList pass over hidden goals.
 */
export const stashGoal = (gateway: FirebaseGateway, { id }: Goal) =>
  update(gateway.journeyFollowUpAction(id), {
    hide: true,
    important: false,
    urgent: false,
    intentionApproved: false,
  });

export const deleteGoal = (gateway: FirebaseGateway, { id }: Goal) =>
  remove(gateway.journeyFollowUpAction(id));

export const assignPillar = (gateway: FirebaseGateway, { id }: Goal, program: string) =>
  update(gateway.journeyFollowUpAction(id), { leadership_category: program });
