import dayjs from 'dayjs';
import type { SessionKind } from '@/core/data/records/dialogue';
import type { UserRecord } from '@/core/data/records/user';
import { now } from '@/core/platform/clock';

type WindowStarts = Pick<UserRecord, 'primingFrom' | 'reflectionFrom'>;

const USUAL_START = { priming: '04:00', reflection: '15:00' };

/** A time of day such as "04:00" on today's date, by the device's clock. */
const todayAt = (time: string, today = now()) =>
  dayjs(today)
    .startOf('day')
    .hour(Number(time.slice(0, 2)))
    .minute(Number(time.slice(3)));

/** Whether now lies strictly inside a daily window, which may run past midnight. */
export function isInTimeWindow(from?: string, until?: string): boolean {
  const time = dayjs(now());
  const start = todayAt(from || USUAL_START.priming);
  const end = todayAt(until || USUAL_START.reflection);
  if (!start.isAfter(end)) return time.isAfter(start) && time.isBefore(end);
  return time.hour() < 12 ? time.isAfter(time.startOf('day')) && time.isBefore(end) : time.isAfter(start);
}

/** When the window of this kind opens today, also if that is still to come. */
export const windowStartToday = (kind: SessionKind, user: WindowStarts, today = now()): Date =>
  todayAt(user[`${kind}From`] || USUAL_START[kind], today).toDate();

/** When the present window began. The small hours belong to the reflection of the evening before. */
export function sessionWindowStart(kind: SessionKind, user: WindowStarts, time = now()): Date {
  const start = windowStartToday(kind, user, time);
  return kind === 'reflection' && time < start ? dayjs(start).subtract(1, 'day').toDate() : start;
}
