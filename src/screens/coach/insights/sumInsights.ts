import type { InsightRecord } from '@/core/data/records/insight';

type Fields = Record<string, unknown>;

const hasEntries = (value: unknown): value is Fields =>
  Array.isArray(value) || (value instanceof Object && Object.getPrototypeOf(value) === Object.prototype);

function sum(total: unknown, addend: unknown): unknown {
  if (total === undefined) return addend;
  if (typeof total === 'number' && typeof addend === 'number') return total + addend;
  if (!hasEntries(total) || !hasEntries(addend)) return total;

  const before = new Map(Object.entries(total));
  const sums = Object.entries(addend).map(([key, value]) => [key, sum(before.get(key), value)]);
  return Object.assign(Array.isArray(total) ? [] : {}, total, Object.fromEntries(sums));
}

/** A team's statistics: counts are added, and of anything else the first holds. The records stay as they are. */
export const sumInsights = (records: (InsightRecord | undefined)[]) =>
  records.reduce<unknown>(sum, {}) as InsightRecord;
