import dayjs from 'dayjs';
import { isDocumentId } from '@/core/data/isDocumentId';
import type { DialogueRecord, SessionKind } from '@/core/data/records/dialogue';
import type { UserRecord } from '@/core/data/records/user';
import type { WeekOfMoods } from '@/core/data/records/weeklyInsight';
import { journalWeekOf, moodIndexOf } from '@/features/diary/journalDates';
import { journalTimeOf } from '../chat/journalTimeOf';
import type { WriteDuty } from '../Duty';

/** Further than this, no chat of the same week can lie. */
const REACH_DAYS = 8;

/** When a chat gets its mood: the mean moods of each day of its journal week. */
export const renewWeeklyMoods: WriteDuty = {
  on: 'write',
  path: 'dialogues/{id}',
  run(backend, { path, before, after }) {
    if (!after || after.measurement === before?.measurement) return;
    const dialogue = backend.get<DialogueRecord>(path);
    if (!dialogue?.createdAt || !isDocumentId(dialogue.userId)) return;
    const { userId, createdAt } = dialogue;
    const user = backend.get<UserRecord>(`users/${userId}`);
    if (!user) return;

    const week = journalWeekOf(journalTimeOf(dialogue, user));
    const chats = backend
      .query<DialogueRecord>('dialogues', {
        where: [
          ['userId', '==', userId],
          ['createdAt', '>=', dayjs(createdAt).subtract(REACH_DAYS, 'day').toDate()],
          ['createdAt', '<=', dayjs(createdAt).add(REACH_DAYS, 'day').toDate()],
        ],
      })
      .map(({ data }) => ({
        kind: data.dialogueType,
        mood: Number(data.measurement),
        day: journalTimeOf(data, user),
      }))
      .filter(({ mood, day }) => mood >= 1 && mood <= 5 && journalWeekOf(day) === week);

    function moodsOf(kind: SessionKind): WeekOfMoods {
      const weekdaySummary = Array.from({ length: 7 }, (_, index) => {
        const ofDay = chats.filter((chat) => chat.kind === kind && moodIndexOf(chat.day) === index);
        const sum = ofDay.reduce((total, { mood }) => total + mood, 0);
        return { meanMeasurement: ofDay.length > 0 ? sum / ofDay.length : '-' };
      });
      return { currentWeek: { weekdaySummary } };
    }

    backend.update(`insights/${userId}/archive/${week}`, {
      insightsPriming: moodsOf('priming'),
      insightsReflection: moodsOf('reflection'),
    });
  },
};
