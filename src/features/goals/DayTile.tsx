/*
 * Shows a day as its short month name and day number.
 */
import dayjs from 'dayjs';
import { DateTile } from '@/core/widgets/tiles/DateTile';

export function DayTile({ day }: { day: Date }) {
  return <DateTile valueMonth={dayjs(day).format('MMM')} valueDay={dayjs(day).format('D')} />;
}
