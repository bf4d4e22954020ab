import dayjs from 'dayjs';
import type { ContentRecord } from '@/core/data/records/content';
import type { FollowUpRecord } from '@/core/data/records/followUp';
import { dateTimeText, dayText } from '@/core/platform/dates';
import { effectOf, foldToday, GOAL_STATUS_VALUES } from '@/features/goals/actions/goalActions';
import type { Replay } from './createReplay';
import type { GoalStep, Past } from './Past';

const FAILED = { failed: true, intentionApproved: false, value: GOAL_STATUS_VALUES.failed };

/** What a person did outside the chats: commitments, changes of goals, ratings. */
export function replayGoals(replay: Replay, userId: string, past: Past, now: Date) {
  const evening = (daysAgo: number) => dayjs(now).subtract(daysAgo, 'day').startOf('day').hour(21).toDate();

  for (const [daysAgo, tip] of past.commitments ?? []) commit(replay, userId, tip, evening(daysAgo));
  for (const [title, steps] of Object.entries(past.goals ?? {})) {
    for (const [daysAgo, action] of steps) change(replay, userId, title, action, evening(daysAgo));
  }
  for (const [daysAgo, key, value, comment] of past.ratings ?? []) {
    const createdAt = evening(daysAgo);
    const date = dayText(createdAt);
    replay.write(`insights/${userId}/assessments/${date}_goals_${key}`, {
      ...{ userId, createdAt, date, key, value, comment },
      ...{ category: 'goals', source: 'self', measure: 'satisfaction', type: 'scale', scale: '100%' },
    });
  }
}

function commit(replay: Replay, userId: string, title: string, createdAt: Date) {
  const [tip] = replay.backend.query<ContentRecord>('contents', { where: [['title', '==', title]] });
  if (!tip) throw new Error(`The demo has no tip "${title}".`);
  const actions = tip.data.actions?.slice(0, 1) ?? [];
  replay.write(`${tip.path}/contentsEngagement/${userId}`, { userId, contentId: tip.id, createdAt, actions });
  replay.write(`usersFollowUps/${replay.backend.newId()}`, {
    userId,
    createdAt,
    date: dateTimeText(createdAt),
    contentId: tip.id,
    message: `I want to apply ${title}`,
    intention: actions[0],
    intentionApproved: true,
    important: true,
    question: tip.data.subtitle,
    questionTitle: title,
    leadership_category: tip.data.leadership_category,
    leadership_quality: tip.data.leadership_quality,
  });
}

function change(replay: Replay, userId: string, title: string, action: GoalStep[1], time: Date) {
  const [found] = replay.backend.query<FollowUpRecord>('usersFollowUps', {
    where: [
      ['userId', '==', userId],
      ['intention', '==', title],
    ],
  });
  const effect =
    found && (action.type === 'failed' ? { fields: FAILED, entry: FAILED } : effectOf(found.data, action));
  if (!found || !effect) throw new Error(`The demo cannot change the goal "${title}".`);

  const { activityArchive = [], createdAt, createdAtInit = createdAt } = found.data;
  const { replaced, entry } = foldToday(found.data, effect.entry, dateTimeText(time));
  replay.write(found.path, {
    ...effect.fields,
    ...(action.type !== 'done' && { createdAt: time, createdAtInit }),
    activityArchive: [...activityArchive.filter((each) => !replaced.includes(each)), entry],
  });
}
