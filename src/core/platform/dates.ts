import dayjs from 'dayjs';

/** A date, or a timestamp from the database or the cache. */
type Instant = Date | { readonly seconds: number };

const EMPTY_DATE = '2000-01-01 [00:00]';

function dateOf(instant: Instant) {
  if (instant instanceof Date) return instant;
  // A stranger's record can hold anything here.
  return new Date(typeof instant.seconds === 'number' ? instant.seconds * 1000 : Number.NaN);
}

/** The local calendar day as records hold it: "2025-03-05". */
export const dayText = (date: Date): string => dayjs(date).format('YYYY-MM-DD');

/** The local time as records hold it: "2025-03-05 Wed 14:07:09". */
export const dateTimeText = (date: Date): string => dayjs(date).format('YYYY-MM-DD ddd HH:mm:ss');

/** The calendar day that one of these texts begins with, at local midnight: no time zone shifts it. */
export function dayOfText(text: unknown): Date | undefined {
  const day = typeof text === 'string' ? text.match(/^\d{4}-\d\d-\d\d/)?.[0] : undefined;
  return day && dayjs(day).isValid() ? dayjs(day).toDate() : undefined;
}

/** In the device's time: "2025-03-05 [14:07]", or short "2025-Mar-05". */
export function formatDateTime(instant: Instant | null | undefined, short = false): string {
  if (!instant) return EMPTY_DATE;
  const date = dayjs(dateOf(instant));
  return short ? date.format('YYYY-MMM-DD') : `${date.format('YYYY-MM-DD')} [${date.format('HH:mm')}]`;
}

/** In somebody else's time: "2025-Mar-05 [14:07]", with "weekday" followed by " Wed". */
export function formatDateTimeInZone(
  instant: Instant | null | undefined,
  timeZone: string | undefined,
  variant: 'default' | 'weekday' = 'default',
): string {
  const clock = timeZone ? wallClock(timeZone) : undefined;
  if (!instant || !clock) return formatDateTime(instant);
  const { year, month, day, hour, minute, weekday } = Object.fromEntries(
    clock.formatToParts(dateOf(instant)).map(({ type, value }) => [type, value]),
  );
  const text = `${year}-${month}-${day} [${hour}:${minute}]`;
  return variant === 'weekday' ? `${text} ${weekday}` : text;
}

/** Nothing for a zone that this device does not know. */
function wallClock(timeZone: string) {
  try {
    return new Intl.DateTimeFormat('en-US', {
      timeZone,
      year: 'numeric',
      month: 'short',
      day: '2-digit',
      hour: '2-digit',
      minute: '2-digit',
      weekday: 'short',
      hourCycle: 'h23',
    });
  } catch {
    return undefined;
  }
}
