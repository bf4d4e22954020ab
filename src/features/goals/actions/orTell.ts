import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { inBackground } from '@/core/data/inBackground';
import { showNotice } from '@/core/data/notice';

export const NOT_SAVED = 'Your change could not be saved. Please try again.';

/** For a write that shows at once and that nobody waits for. Refused, it vanishes again, so the person is told. */
export function orTell(gateway: FirebaseGateway, write: Promise<unknown>, source: string): void {
  write.catch(() => showNotice(NOT_SAVED));
  inBackground(gateway, write, source);
}
