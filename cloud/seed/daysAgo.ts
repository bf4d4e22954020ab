const DAY_MS = 24 * 60 * 60 * 1000;

/** The demo is as fresh as its first start: no time in it is a fixed date. */
export const daysAgo = (days: number) => new Date(Date.now() - days * DAY_MS);
