import dayjs from 'dayjs';
import { now } from '@/core/platform/clock';
import { stripValueVariant } from '../catalogue/lookups';
import type { FirebaseGateway } from '../gateway/createGateway';
import { add, serverTimestamp } from '../gateway/database';
import { inBackground } from '../inBackground';
import type { EngagementRecord } from '../records/engagement';

type Act = Omit<EngagementRecord, 'createdAt' | 'day' | 'date' | 'points' | 'leadership_quality'> & {
  points?: number;
  /** A single module is stored by its base; a list as it is. */
  leadership_quality?: string | string[];
};

/** Records an act that earns experience points, at least one. Nobody waits for it. */
export function addEngagement(gateway: FirebaseGateway, act: Act): void {
  if (!act.userId) {
    console.warn('Missing user Id for engagement score');
    return;
  }
  const { points = 1, leadership_quality: modules } = act;
  const time = dayjs(now());
  const written = add(gateway.insightsEngagement(), {
    ...act,
    points: points > 0 ? points : 1,
    leadership_quality: typeof modules === 'string' ? [stripValueVariant(modules)] : modules,
    createdAt: serverTimestamp(),
    day: time.format('ddd'),
    date: time.format('YYYY-MM-DD ddd HH:mm:ss'),
  });
  inBackground(gateway, written, 'addEngagement');
}
