import dayjs from 'dayjs';
import { now } from '@/core/platform/clock';
import { dateTimeText } from '@/core/platform/dates';
import { stripValueVariant } from '../catalogue/lookups';
import type { FirebaseGateway } from '../gateway/createGateway';
import { batch, documentIn, type Fields, serverTimestamp, type Writes } from '../gateway/database';
import { inBackground } from '../inBackground';
import type { EngagementRecord } from '../records/engagement';

export type Act = Omit<EngagementRecord, 'createdAt' | 'day' | 'date' | 'points' | 'leadership_quality'> & {
  points?: number;
  /** A single module is stored by its base; a list as it is. */
  leadership_quality?: string | string[];
};

/** The record of an act that earns experience points, at least one. */
export function engagementFields(act: Act): Fields<EngagementRecord> {
  const { points = 1, leadership_quality: modules } = act;
  const time = now();
  return {
    ...act,
    points: points > 0 ? points : 1,
    leadership_quality: typeof modules === 'string' ? [stripValueVariant(modules)] : modules,
    createdAt: serverTimestamp(),
    day: dayjs(time).format('ddd'),
    date: dateTimeText(time),
  };
}

/** Records an act as part of a batch, so that its points stand or fall with it. */
export function writeEngagement(gateway: FirebaseGateway, writes: Writes, act: Act): void {
  writes.set(documentIn(gateway.insightsEngagement()), engagementFields(act));
}

/** Records an act by itself. Nobody waits for it. */
export function addEngagement(gateway: FirebaseGateway, act: Act): void {
  if (!act.userId) {
    console.warn('Missing user Id for engagement score');
    return;
  }
  const written = batch(gateway, (writes) => writeEngagement(gateway, writes, act));
  inBackground(gateway, written, 'addEngagement');
}
