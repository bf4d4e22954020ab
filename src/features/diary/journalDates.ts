import dayjs from 'dayjs';

/** The id of the journal week that holds a day: the Saturday that ends it. */
export const journalWeekOf = (date: Date): string => dayjs(date).day(6).format('YYYY-MM-DD');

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
    date: dayjs(windowStart).format('YYYY-MM-DD ddd HH:mm:ss'),
  };
}
