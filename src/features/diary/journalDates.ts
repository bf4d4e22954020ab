import dayjs from 'dayjs';
import { dateTimeText } from '@/core/platform/dates';

/** The id of the journal week that holds a day: the Saturday that ends it. */
export const journalWeekOf = (date: Date): string => dayjs(date).day(6).format('YYYY-MM-DD');

/** A day's place in the moods of its week, which begin with the Saturday. */
export const moodIndexOf = (date: Date): number => (date.getDay() + 1) % 7;

/**
 * The dates of a journal entry. `createdAt` and `day` lie on the day before the window, a few seconds apart
 * from other entries: all stored entries have this form, so new ones keep it.
 */
export function journalDates(windowStart: Date) {
  const scatterSeconds = 9 + Math.floor(Math.random() * 110);
  const createdAt = dayjs(windowStart).subtract(scatterSeconds, 'second').subtract(1, 'day');
  return {
    createdAt: createdAt.toDate(),
    day: createdAt.format('ddd'),
    date: dateTimeText(windowStart),
  };
}
