/** An instant as the database hands it out. A `Date` written by the app reads back as one. */
export interface Timestamp {
  readonly seconds: number;
  toDate(): Date;
  toMillis(): number;
}
