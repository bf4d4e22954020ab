import dayjs from 'dayjs';
import type { WithId } from '@/core/data/gateway/database';
import type { DialogueRecord, SessionKind } from '@/core/data/records/dialogue';

export type Dialogue = WithId<DialogueRecord>;

interface Half {
  /** The day's newest chat of this kind, with its mood from 1 to 5. */
  session?: { dialogue: Dialogue; mood: number };
  /** The mean of the last seven moods of this kind. */
  average: number;
}

export interface SessionDay extends Record<SessionKind, Half> {
  day: Date;
  /** One of its chats was finished. */
  ended: boolean;
}

const DAYS_BACK = 180;
const MOODS_AVERAGED = 7;
/** Stands for a mood that was not given, and begins every average. */
const MIDDLING = 3;

const moodOf = ({ measurement = 0 }: Dialogue) =>
  measurement >= 1 && measurement <= 5 ? Number(measurement) : MIDDLING;

/** The days of the last half year that have a chat. Dialogues and days come newest first. */
export function sessionDays(dialogues: Dialogue[], now: Date): SessionDay[] {
  const dayOf = ({ createdAt }: Dialogue) =>
    dayjs(createdAt.seconds * 1000)
      .startOf('day')
      .valueOf();
  const first = dayjs(now).subtract(DAYS_BACK, 'day').startOf('day').valueOf();
  const last = dayjs(now).add(1, 'day').valueOf();
  const chats = dialogues.filter(
    (chat) =>
      chat.createdAt &&
      dayOf(chat) >= first &&
      dayOf(chat) <= last &&
      ['priming', 'reflection'].includes(chat.dialogueType),
  );
  const moods = { priming: [MIDDLING], reflection: [MIDDLING] };

  function halfOf(day: number, kind: SessionKind): Half {
    const dialogue = chats.find((chat) => chat.dialogueType === kind && dayOf(chat) === day);
    const session = dialogue && { dialogue, mood: moodOf(dialogue) };
    if (session) moods[kind] = [...moods[kind], session.mood].slice(-MOODS_AVERAGED);
    return { session, average: moods[kind].reduce((sum, mood) => sum + mood) / moods[kind].length };
  }

  return [...new Set(chats.map(dayOf))]
    .reverse()
    .map((day) => {
      const priming = halfOf(day, 'priming');
      const reflection = halfOf(day, 'reflection');
      const ended = [priming, reflection].some(({ session }) => session?.dialogue.phase === 'session_ended');
      return { day: new Date(day), priming, reflection, ended };
    })
    .reverse();
}
