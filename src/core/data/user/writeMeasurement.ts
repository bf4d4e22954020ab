import { now } from '@/core/platform/clock';
import { dayText } from '@/core/platform/dates';
import type { FirebaseGateway } from '../gateway/createGateway';
import { serverTimestamp, type Writes } from '../gateway/database';
import { isDocumentId } from '../isDocumentId';
import type { MeasurementRecord } from '../records/measurement';

export type Measurement = Omit<MeasurementRecord, 'createdAt' | 'date' | 'source'>;

/** Adds to today's record of a key, as part of a batch. Throws for a key that could steer the path elsewhere. */
export function writeMeasurement(gateway: FirebaseGateway, writes: Writes, measurement: Measurement): void {
  const { userId, category = 'goals', key } = measurement;
  const date = dayText(now());
  const id = `${date}_${category}_${key}`;
  if (!isDocumentId(key) || !isDocumentId(id)) throw new Error(`Nothing can be measured as "${key}".`);
  writes.merge(gateway.insightAssessment(userId, id), {
    ...measurement,
    createdAt: serverTimestamp(),
    date,
    source: 'self',
  });
}
