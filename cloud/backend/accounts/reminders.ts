import type { Plain } from '@cloud/core/Reader';
import { wallClock } from '@cloud/core/wallClock';
import dayjs from 'dayjs';
import { SESSION_KINDS, type SessionKind } from '@/core/data/records/dialogue';
import type { InsightRecord } from '@/core/data/records/insight';
import type { NotificationChannel, ScheduledNotificationRecord } from '@/core/data/records/notification';
import type { UserRecord, Weekday } from '@/core/data/records/user';
import { asText } from '@/core/data/storedText';
import { isPushEnabled } from '@/core/platform/push/isPushEnabled';
import { windowStartToday } from '@/features/diary/sessionWindows';
import {
  DEFAULT_APP_FREQUENCY,
  DEFAULT_DAYS,
  REMINDER_TIME_FIELDS,
  usualTimes,
} from '@/features/profile/notifications/reminderSettings';
import type { Backend } from '../Backend';

type User = Plain<UserRecord>;

/** A person has at most one waiting reminder for each channel and chat. Its delivery schedules the next. */
interface Slot {
  channel: NotificationChannel;
  kind: SessionKind;
}

export const CHANNELS = ['mobile', 'email'] as const;
const SLOTS: Slot[] = CHANNELS.flatMap((channel) => SESSION_KINDS.map((kind) => ({ channel, kind })));
const idOf = ({ channel, kind }: Slot) => `reminder_${channel}_${kind}`;

/** In the order of `Date.getDay`. */
const WEEK: Weekday[] = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'];

const TEXTS = {
  priming: { comment: 'Time for your morning mindset', context: 'What would make today a good day?' },
  reflection: { comment: 'Time for your evening reflection', context: 'What went well for you today?' },
};

/** Whoever allowed pushes without choosing a frequency gets the one that the settings show. */
function frequencyOf(user: User, channel: NotificationChannel) {
  const isPushed = channel === 'mobile' && isPushEnabled(user as UserRecord);
  return user[`${channel}Notifications`] ?? (isPushed ? DEFAULT_APP_FREQUENCY : undefined);
}

function daysOf(user: User, { channel, kind }: Slot): Weekday[] {
  switch (frequencyOf(user, channel)) {
    case 'daily':
      return WEEK;
    case 'casually':
      return [DEFAULT_DAYS[kind]];
    case 'weekly':
      return kind === 'priming' ? ['mon'] : [];
    case 'fixed':
      return [user[`${kind}Day`] ?? DEFAULT_DAYS[kind]];
    default:
      return [];
  }
}

/** Mails only stand in where pushes don't arrive. */
export const isRemindedByPush = (user: User): boolean =>
  isPushEnabled(user as UserRecord) && daysOf(user, { channel: 'mobile', kind: 'priming' }).length > 0;

/** When the day of a chat began. As in the diary, an evening lasts until the next morning's window opens. */
function dayOf(kind: SessionKind, user: User, instant: Date) {
  const clock = wallClock(instant, user.timezone);
  const start =
    kind === 'priming' ? dayjs(clock).startOf('day') : dayjs(windowStartToday('priming', user, clock));
  return start.subtract(Number(start.isAfter(clock)), 'day');
}

/** Whether a chat has been finished since its window opened on the day of its reminder. */
export function isDone(kind: SessionKind, user: User, due: Date): boolean {
  const finishedAt = user[`${kind}SessionFinishedAt`];
  const opening = windowStartToday(kind, user, dayOf(kind, user, due).toDate());
  return finishedAt instanceof Date && wallClock(finishedAt, user.timezone) >= opening;
}

/** The first instant from now on when the person's clock shows `time` on a day of the slot. `first` counts from today. */
function nextInstant(now: Date, user: User, slot: Slot, time: string, first: number) {
  const offsetAt = (instant: number) => wallClock(new Date(instant), user.timezone).getTime() - instant;
  const [hour = 0, minute = 0] = time.split(':').map(Number);
  const today = dayOf(slot.kind, user, now);
  const days = daysOf(user, slot);

  return (
    Array.from({ length: WEEK.length + 1 }, (_, ahead) => today.add(first + ahead, 'day'))
      .filter((day) => days.some((name) => name === WEEK[day.day()]))
      .map((day) => {
        const due = day.hour(hour).minute(minute);
        return due.isBefore(day) ? due.add(1, 'day') : due;
      })
      // The second look at the offset is for the days on which the clocks change.
      .map((due) => new Date(+due - offsetAt(+due - offsetAt(+due))))
      .find((instant) => instant > now)
  );
}

function schedule(backend: Backend, uid: string, user: User, slot: Slot, first = 0) {
  const path = `users/${uid}/notificationsScheduled/${idOf(slot)}`;
  // Coaches write into the record too, and a value of the wrong kind must not end all reminders.
  const time =
    asText(user[REMINDER_TIME_FIELDS[slot.kind]]) ||
    usualTimes(backend.get<InsightRecord>(`insights/${uid}`))[slot.kind];
  const scheduledAt = nextInstant(backend.now(), user, slot, time, first);
  if (!scheduledAt) return backend.remove(path);

  backend.set(path, {
    ...TEXTS[slot.kind],
    createdAt: backend.now(),
    scheduledAt,
    channel: slot.channel,
    movable: false,
    prio: 1,
    emailsId: `reminder_${slot.kind}`,
    status: 'open',
    userId: uid,
    messageUserName: asText(user.username).split(/[ @/]/)[0] ?? '',
    senderName: 'Velmo',
  } satisfies Plain<ScheduledNotificationRecord>);
}

/** Replaces the waiting reminders of a channel by those that the person's settings ask for. */
export function scheduleReminders(backend: Backend, uid: string, user: User, channel: NotificationChannel) {
  for (const kind of SESSION_KINDS) schedule(backend, uid, user, { channel, kind });
}

/** If the scheduled notification of this id is a reminder, schedules that of the next day on, and gives its contents. */
export function renewReminder(backend: Backend, uid: string, user: User, id: string) {
  const slot = SLOTS.find((candidate) => idOf(candidate) === id);
  if (!slot) return undefined;
  schedule(backend, uid, user, slot, 1);
  return { kind: slot.kind, ...TEXTS[slot.kind] };
}
