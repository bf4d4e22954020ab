import { demoData } from '@cloud/seed/demoData';

/** A time in January 2031 in the browser's time zone, as "06T07:10". The 6th is a Monday. */
export const inBerlin = (dayAndTime: string) => new Date(`2031-01-${dayAndTime}+01:00`);

/** When every journey begins. Greetings, cards and the chat that is due all hang on the day and the hour. */
export const START = inBerlin('05T10:00');

/** The demo data, as if it had been loaded at `START`. */
export const demoDataAtStart = (url: string) => demoData(url, START);
