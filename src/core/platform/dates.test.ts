/*
 * Checks the texts for local and zoned times, and what stands in for a missing date.
 */
import { expect, test } from 'vitest';
import { formatDateTime, formatDateTimeInZone } from './dates';

/**
 * Built from local parts, so the expected texts hold in the test machine's own zone. Month 2 is
 * March.
 */
const local = new Date(2025, 2, 5, 4, 7);

test.each([
  [local, false, '2025-03-05 [04:07]'],
  [{ seconds: local.getTime() / 1000 }, true, '2025-Mar-05'],
  [null, true, '2000-01-01 [00:00]'],
])('%j, short %s, reads %s', (date, short, text) => {
  expect(formatDateTime(date, short)).toBe(text);
});

// Berlin is two hours ahead of UTC in September, so 22:05 becomes 00:05 of the next day. An
// unknown zone falls back to the local text, without the weekday.
test.each([
  [{ seconds: 0 }, 'America/New_York', '1969-Dec-31 [19:00] Wed'],
  [new Date('2025-09-04T22:05:00Z'), 'Europe/Berlin', '2025-Sep-05 [00:05] Fri'],
  [local, '', '2025-03-05 [04:07]'],
  [local, 'Mars/Olympus', '2025-03-05 [04:07]'],
  [undefined, 'UTC', '2000-01-01 [00:00]'],
])('%j in "%s" reads %s', (date, zone, text) => {
  expect(formatDateTimeInZone(date, zone, 'weekday')).toBe(text);
});
