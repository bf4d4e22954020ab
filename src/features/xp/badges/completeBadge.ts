import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { documentIn, update } from '@/core/data/gateway/database';
import { inBackground } from '@/core/data/inBackground';

/** The back end answers by opening the next badge of the chain. */
export function completeBadge(gateway: FirebaseGateway, uid: string, badgeId: string): void {
  const badge = documentIn(gateway.userCollection(uid, 'badges'), badgeId);
  inBackground(gateway, update(badge, { completed: true }), 'completeBadge');
}
