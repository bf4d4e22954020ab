import dayjs from 'dayjs';
import type { WithId } from '@/core/data/gateway/database';
import type { JournalArchiveRecord, JournalMessageEntry } from '@/core/data/records/journal';
import type { WeeklyInsightRecord, WeekOfMoods } from '@/core/data/records/weeklyInsight';
import { dayOfText } from '@/core/platform/dates';
import { moodIndexOf } from '@/features/diary/journalDates';

export type Week = WithId<JournalArchiveRecord>;
/** Old entries may lack any field. */
export type Entry = Partial<JournalMessageEntry>;

export interface JournalDay {
  /** "Sun" to "Sat", or `WHOLE_WEEK`. */
  name: string;
  date: Date | undefined;
  /** The day's longest answer; of equally long ones the first. */
  key: Entry & { message: string };
  /** Newest first. */
  entries: Entry[];
}

/** The day of entries that name none. */
const WHOLE_WEEK = 'Week';
const LATEST_FIRST = ['Sat', 'Fri', 'Thu', 'Wed', 'Tue', 'Mon', 'Sun'];

function dayNameOf({ day, date }: Entry) {
  if (!day) return WHOLE_WEEK;
  // The stored `day` is the one before.
  const calendarDay = dayOfText(date);
  return calendarDay ? dayjs(calendarDay).format('ddd') : day;
}

/** The days of a week that have an answer, latest first. */
export function journalDays(entries: Entry[] = []): JournalDay[] {
  const names = entries.map(dayNameOf);
  return [...new Set([...LATEST_FIRST, ...names])].flatMap((name) => {
    const ofDay = entries.filter((entry, index) => names[index] === name && entry.message);
    const [key] = ofDay.toSorted((a, b) => (b.message?.length ?? 0) - (a.message?.length ?? 0));
    if (!key?.message) return [];
    return {
      name,
      date: dayOfText(key.date),
      key: { ...key, message: key.message },
      entries: ofDay.reverse(),
    };
  });
}

/** "04:00"; among the entries of a whole week "12-16 04:00". */
export function timeLabel({ date = '' }: Entry, dayName: string): string {
  const time = date.slice(15, 20);
  return dayName === WHOLE_WEEK ? `${date.slice(5, 10).replace(/^0/, '')} ${time}`.trim() : time;
}

/** From 1 to 5; 0 where no mood was given, and missing where the week's record has nothing on that day. */
export interface Moods {
  morning?: number;
  evening?: number;
}

export function moodsOf(record: WeeklyInsightRecord | undefined, date: Date | undefined): Moods {
  function levelIn(week: WeekOfMoods | undefined) {
    const day = date && week?.currentWeek?.weekdaySummary?.[moodIndexOf(date)];
    return day ? Math.round(Number(day.meanMeasurement)) || 0 : undefined;
  }
  return { morning: levelIn(record?.insightsPriming), evening: levelIn(record?.insightsReflection) };
}

/** Weeks, given newest first, by their month, as "2024-03". */
export function byMonth(weeks: Week[]): [month: string, weeks: Week[]][] {
  const months = new Map<string, Week[]>();
  for (const week of weeks) {
    const month = week.id.slice(0, 7);
    months.set(month, [...(months.get(month) ?? []), week]);
  }
  return [...months];
}
