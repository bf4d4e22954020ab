/*
 * Builds the list of challenges for a day: one for the chat, followed by one for each task whose
 * feature the person has unlocked. The two kinds are judged by different evidence. A task is done
 * when an act of its type is recent enough, while the chat looks at the status of the sessions
 * whose window is open. Callers fetch acts from `earliestAct` onwards and hand them to
 * `dailyChallenges`, which applies each task's shorter or equal span itself.
 */
import dayjs from 'dayjs';
import type { EngagementRecord, EngagementType } from '@/core/data/records/engagement';
import type { UserRecord } from '@/core/data/records/user';
import { featureUnlock } from '@/core/data/user/featureUnlock';
import { ROUTES } from '@/core/routes';
import type { SessionTiming } from '@/features/diary/sessionStatus';
import { openSessions } from './openSessions';

export interface Challenge {
  type: EngagementType;
  title: string;
  openText: string;
  doneText: string;
  action: string;
  route: string;
  isDone: boolean;
}

/** The challenges beside the chat. An act of their type solves them for some `days`. */
const TASKS = [
  {
    type: 'content',
    days: 2,
    title: 'Explore',
    openText: 'Personalized Tips & Inspirations',
    doneText: 'Learned!',
    action: 'Read',
    route: ROUTES.CONTENT,
  },
  {
    type: 'followUp',
    days: 1,
    title: 'Goals',
    openText: 'Track Status & Update Journal',
    doneText: 'On Track!',
    action: 'Check',
    route: ROUTES.JOURNAL,
  },
  {
    type: 'social',
    days: 4,
    title: 'Discuss',
    openText: 'Share Ideas & Help the Community',
    doneText: 'Shared!',
    action: 'Share',
    route: ROUTES.MESSAGES,
  },
] as const;

const START_TEXTS = {
  priming: 'Start AI Chat and answer questions to set the scene for your day.',
  reflection: 'Start AI Chat and answer questions to reflect on the day.',
};

/** No older act solves anything. It is a midnight, so that a query from there stays the same all day. */
export const earliestAct = (time: Date): Date =>
  dayjs(time)
    .subtract(Math.max(...TASKS.map(({ days }) => days)), 'day')
    .startOf('day')
    .toDate();

/** The day's chat, then the tasks that the person has unlocked. */
export function dailyChallenges(
  user: UserRecord,
  timing: SessionTiming,
  acts: readonly Pick<EngagementRecord, 'type' | 'createdAt'>[],
  time: Date,
): Challenge[] {
  // Taking `days` out here keeps it from leaking into the returned challenge.
  const tasks = TASKS.filter(({ type }) => featureUnlock(user, type).valid).map(({ days, ...task }) => {
    // The span rolls with the clock and is in seconds, like `createdAt`. At 9:00 a follow-up from
    // 10:00 yesterday still counts, one from 8:00 yesterday does not.
    const since = dayjs(time).subtract(days, 'day').unix();
    return {
      ...task,
      isDone: acts.some(({ type, createdAt }) => type === task.type && createdAt.seconds >= since),
    };
  });
  return [chatChallenge(timing), ...tasks];
}

function chatChallenge(timing: SessionTiming): Challenge {
  // With no window open this is empty, so `isDone` is false and the text falls back to further
  // questions. With two open, one finished chat is enough.
  const sessions = openSessions(timing);
  const [first] = sessions;
  const openText = first && (first.status === 'START' ? START_TEXTS[first.kind] : 'Continue with AI Chat.');
  return {
    type: 'chat',
    title: timing.primingInTimeRange ? 'Coaching Chat' : 'Reflective Chat',
    openText: openText ?? 'Get more coaching questions',
    doneText: 'Done!',
    action: 'Chat',
    route: ROUTES.ROUTINE,
    isDone: sessions.some(({ status }) => status === 'DONE'),
  };
}
