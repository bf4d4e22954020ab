import type { Fixture } from '@cloud/local/fixture';
import { withTimeMarkers } from '@cloud/local/timeMarkers';
import { demoData } from '@cloud/seed/demoData';

/** A time in January 2031 in the browser's time zone, as "06T07:10". The 6th is a Monday. */
export const inBerlin = (dayAndTime: string) => new Date(`2031-01-${dayAndTime}+01:00`);

/** When every journey begins. Greetings, cards and the chat that is due all hang on the day and the hour. */
export const START = inBerlin('05T10:00');

/** The demo data, as if it had been loaded at `START`. */
export function demoDataAtStart(url: string): Fixture {
  const shift = START.getTime() - Date.now();
  return JSON.parse(JSON.stringify(withTimeMarkers(demoData(url))), (key, value) =>
    key === '$time' ? new Date(Date.parse(value) + shift).toISOString() : value,
  );
}
