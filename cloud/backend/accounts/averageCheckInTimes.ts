import { wallClock } from '@cloud/core/wallClock';
import dayjs from 'dayjs';
import type { DialogueRecord, SessionKind } from '@/core/data/records/dialogue';
import type { UserRecord } from '@/core/data/records/user';
import type { WriteDuty } from '../Duty';

const DAY_MINUTES = 24 * 60;
const twoDigits = (number: number) => String(number).padStart(2, '0');

/** A reflection in the small hours ends the evening before: 23:00 and 01:00 average to midnight, not to noon. */
function meanTime(kind: SessionKind, times: Date[]): string {
  const minutes = times.map(
    (time) =>
      time.getHours() * 60 +
      time.getMinutes() +
      (kind === 'reflection' && time.getHours() < 12 ? DAY_MINUTES : 0),
  );
  const mean = Math.round(minutes.reduce((sum, value) => sum + value) / minutes.length) % DAY_MINUTES;
  return `${twoDigits(Math.floor(mean / 60))}:${twoDigits(mean % 60)}`;
}

/** After each chat: when, by the person's own clock, the finished chats of the last four weeks began. */
export const averageCheckInTimes: WriteDuty = {
  on: 'write',
  path: 'dialogues/{id}/postprocess/dialogueEnded',
  run(backend, { after, params }) {
    const uid = after && backend.get<DialogueRecord>(`dialogues/${params.id}`)?.userId;
    const user = uid && backend.get<UserRecord>(`users/${uid}`);
    if (!user) return;

    const { timezone } = user;
    const since = dayjs(backend.now()).subtract(4, 'week').toDate();
    const finished = backend
      .query<DialogueRecord>('dialogues', {
        where: [
          ['userId', '==', uid],
          ['createdAt', '>=', since],
        ],
      })
      .filter(({ id, data }) => data.dialogueEnded || id === params.id);

    function last4Weeks(kind: SessionKind) {
      const times = finished
        .filter(({ data }) => data.dialogueType === kind)
        .map(({ data }) => wallClock(data.createdAt, data.timezone, timezone));
      return times.length > 0 ? { timeLocalMean: meanTime(kind, times) } : {};
    }
    // Readers take the averages only when both maps are there.
    backend.update(`insights/${uid}`, {
      'insightsPriming.last4Weeks': last4Weeks('priming'),
      'insightsReflection.last4Weeks': last4Weeks('reflection'),
    });
  },
};
