import { Timestamp } from 'firebase/firestore';

const { type: TIMESTAMP_TYPE } = new Timestamp(0, 0).toJSON();

/** A record that went through JSON, with its timestamps as the database hands them out. */
export function withTimestamps<T>(value: T): T {
  if (Array.isArray(value)) return value.map(withTimestamps) as T;
  if (typeof value !== 'object' || value === null) return value;
  if ('type' in value && value.type === TIMESTAMP_TYPE) return Timestamp.fromJSON(value) as T;
  return Object.fromEntries(Object.entries(value).map(([key, field]) => [key, withTimestamps(field)])) as T;
}
