import { logError } from './errors/logError';
import { messageOf } from './errors/messageOf';
import type { FirebaseGateway } from './gateway/createGateway';

/** For work that nobody waits for: its failure is logged instead of lost. */
export function inBackground(gateway: FirebaseGateway, work: Promise<unknown>, source: string): void {
  work.catch((error) => {
    console.error(source, error);
    return logError(gateway, messageOf(error), source);
  });
}
