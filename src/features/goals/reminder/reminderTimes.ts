import dayjs from 'dayjs';
import { dayText } from '@/core/platform/dates';

/** As the fields hold them: "2025-03-05" and "09:45". Either is empty while it is being typed. */
export interface DateAndTime {
  date: string;
  time: string;
}

const TOO_LATE_HOUR = 22;

const tomorrowOf = (now: Date) => dayText(dayjs(now).add(1, 'day').toDate());

/** What a form opens with: a quarter to the hour after next, or late at night tomorrow morning. */
export function openingTime(now: Date): DateAndTime {
  if (now.getHours() >= TOO_LATE_HOUR) return { date: tomorrowOf(now), time: '09:45' };
  return { date: dayText(now), time: `${String(now.getHours() + 1).padStart(2, '0')}:45` };
}

/** The times on offer for something urgent. */
export function quickSlots(now: Date, opening: DateAndTime) {
  const hour = now.getHours();
  const [today, tomorrow] = [dayText(now), tomorrowOf(now)];
  return [
    hour < TOO_LATE_HOUR && { value: '1hour', label: 'In 1 hour', ...opening },
    hour < 9 && { value: 'morning', label: 'Morning', date: today, time: '09:45' },
    hour < 14 && { value: 'afternoon', label: 'Afternoon', date: today, time: '13:45' },
    hour < 17 && { value: 'evening', label: 'Evening', date: today, time: '17:45' },
    hour >= 13 && { value: 'nextmorning', label: 'Morning', date: tomorrow, time: '09:45' },
    hour >= 17 && { value: 'nextafternoon', label: 'Afternoon', date: tomorrow, time: '13:45' },
  ].filter((slot) => slot !== false);
}

/** In the device's time zone. Nothing while date or time is missing. */
export function instantOf({ date, time }: DateAndTime): Date | undefined {
  const instant = new Date(`${date}T${time}`);
  return Number.isNaN(instant.getTime()) ? undefined : instant;
}
