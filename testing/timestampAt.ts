import { Timestamp } from 'firebase/firestore';

/** A time as the database delivers it. */
export const timestampAt = (seconds: number) => new Timestamp(seconds, 0);
