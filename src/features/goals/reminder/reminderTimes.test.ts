/*
 * Pins what a reminder form opens with and which quick times it offers, hour by hour. Each case
 * feeds the result of `openingTime` into `quickSlots`, as the "In 1 hour" slot repeats it.
 */
import { expect, test } from 'vitest';
import { openingTime, quickSlots } from './reminderTimes';

test.each([
  [0, '30 01:45', 'In 1 hour 30 01:45, Morning 30 09:45, Afternoon 30 13:45, Evening 30 17:45'],
  [13, '30 14:45', 'In 1 hour 30 14:45, Afternoon 30 13:45, Evening 30 17:45, Morning 01 09:45'],
  [21, '30 22:45', 'In 1 hour 30 22:45, Morning 01 09:45, Afternoon 01 13:45'],
  [22, '01 09:45', 'Morning 01 09:45, Afternoon 01 13:45'],
])('at %i:30 on the last of a month a form opens with %s and offers %s', (hour, opens, offers) => {
  // Month 3 is April, which has 30 days, so a slot for tomorrow has to roll over to 01.
  const now = new Date(2024, 3, 30, hour, 30);
  const told = ({ date, time }: { date: string; time: string }) => `${date.slice(8)} ${time}`;
  const opening = openingTime(now);
  expect(told(opening)).toBe(opens);
  expect(
    quickSlots(now, opening)
      .map((slot) => `${slot.label} ${told(slot)}`)
      .join(', '),
  ).toBe(offers);
});
