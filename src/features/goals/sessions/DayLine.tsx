import dayjs from 'dayjs';

/** "Mon Mar 4", with the weekday in bold. */
export function DayLine({ day }: { day: Date }) {
  return (
    <>
      <strong>{dayjs(day).format('ddd')}</strong> {dayjs(day).format('MMM D')}
    </>
  );
}
