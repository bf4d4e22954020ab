export const DAY_MS = 24 * 60 * 60 * 1000;

/** A time that keeps its distance from the present: `demoData` counts it back from the "now" that it is given. */
export class Ago extends Date {
  readonly distance: number;

  constructor(distance: number) {
    super(Date.now() - distance);
    this.distance = distance;
  }
}

/** The demo is as fresh as its first start: no time in it is a fixed date. */
export const daysAgo = (days: number): Date => new Ago(days * DAY_MS);
