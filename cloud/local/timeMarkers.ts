import * as v from 'valibot';
import { checked } from './http/body';

export const Time = v.pipe(
  v.string(),
  v.transform((text) => new Date(text)),
  v.date('A time is written as "2024-05-05T09:00:00Z".'),
);

const isMap = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

function mapChildren(value: unknown, change: (child: unknown) => unknown) {
  if (Array.isArray(value)) return value.map(change);
  if (!isMap(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, child]) => [key, change(child)]));
}

/** Turns every `{ $time }` into a date. */
export function withDates(value: unknown): unknown {
  return isMap(value) && '$time' in value ? checked(Time, value.$time) : mapChildren(value, withDates);
}

/** Turns every date into a `{ $time }`, so that what was read can be loaded again. */
export function withTimeMarkers(value: unknown): unknown {
  return value instanceof Date ? { $time: value.toISOString() } : mapChildren(value, withTimeMarkers);
}
