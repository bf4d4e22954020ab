import { SESSION_KINDS, type SessionKind } from '@/core/data/records/dialogue';
import type { InsightRecord } from '@/core/data/records/insight';
import type { UserRecord } from '@/core/data/records/user';

export const REMINDER_TIME_FIELDS = {
  priming: 'emailPrimingReminderTime',
  reflection: 'emailReflectionReminderTime',
} as const;

export const DEFAULT_APP_FREQUENCY = 'casually';
export const DEFAULT_DAYS = { priming: 'tue', reflection: 'thu' } as const;

export const WEEKDAYS = {
  mon: 'Monday',
  tue: 'Tuesday',
  wed: 'Wednesday',
  thu: 'Thursday',
  fri: 'Friday',
  sat: 'Saturday',
  sun: 'Sunday',
};

type UsualTimes = Record<SessionKind, string>;

export type ReminderSettings = Required<
  Pick<
    UserRecord,
    | 'mobileNotifications'
    | 'emailNotifications'
    | 'primingDay'
    | 'reflectionDay'
    | 'emailPrimingReminderTime'
    | 'emailReflectionReminderTime'
  >
>;

/** When the person checks in on average, or a good guess. A reminder without a time of its own comes then. */
export function usualTimes(insight: InsightRecord | undefined): UsualTimes {
  const priming = insight?.insightsPriming?.last4Weeks;
  const reflection = insight?.insightsReflection?.last4Weeks;
  if (!priming || !reflection) return { priming: '07:45', reflection: '18:45' };
  return { priming: priming.timeLocalMean || '09:15', reflection: reflection.timeLocalMean || '19:15' };
}

/** What the form shows: the edits, laid over the record. `usual` is missing until the averages are read. */
export function shownSettings(
  user: UserRecord,
  edits: Partial<ReminderSettings>,
  usual?: UsualTimes,
): ReminderSettings {
  return {
    mobileNotifications: user.mobileNotifications ?? DEFAULT_APP_FREQUENCY,
    emailNotifications: user.emailNotifications ?? 'weekly',
    primingDay: user.primingDay ?? DEFAULT_DAYS.priming,
    reflectionDay: user.reflectionDay ?? DEFAULT_DAYS.reflection,
    emailPrimingReminderTime: user.emailPrimingReminderTime || usual?.priming || '',
    emailReflectionReminderTime: user.emailReflectionReminderTime || usual?.reflection || '',
    ...edits,
  };
}

/** Why a newly picked reminder can't be that chat's. The evening runs past midnight, and old times are left alone. */
export function timeRefusal(
  user: UserRecord,
  edits: Partial<ReminderSettings>,
  kind: SessionKind,
): string | undefined {
  const field = REMINDER_TIME_FIELDS[kind];
  const time = edits[field];
  const from = user[`${kind}From`];
  const until = user[`${kind}Until`];
  if (!time || time === user[field] || !from || !until) return undefined;
  const fits = from <= until ? time >= from && time <= until : time >= from || time <= until;
  return fits ? undefined : `Please choose a time between ${from} and ${until}.`;
}

/**
 * Only what the person has edited, and what the record lacks: the device may not know yet what another has changed.
 * A time that equals the average is stored as "", so that the reminder goes on following the person's habit.
 */
export function settingsToStore(
  user: UserRecord,
  edits: Partial<ReminderSettings>,
  usual?: UsualTimes,
): Partial<ReminderSettings> {
  const shown = shownSettings(user, edits, usual);
  for (const kind of SESSION_KINDS) {
    const field = REMINDER_TIME_FIELDS[kind];
    if (shown[field] === usual?.[kind]) shown[field] = '';
  }
  const fields = Object.keys(shown) as (keyof ReminderSettings)[];
  const sent = fields.filter((field) => field in edits || user[field] === undefined);
  return Object.fromEntries(sent.map((field) => [field, shown[field]]));
}
