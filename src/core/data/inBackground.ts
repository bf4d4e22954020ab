import { logError } from './errors/logError';
import { messageOf } from './errors/messageOf';
import { NotKeptError } from './errors/NotKeptError';
import type { FirebaseGateway } from './gateway/createGateway';
import { showNotice } from './notice';

/** For work that nobody waits for: its failure is logged instead of lost. */
export function inBackground(gateway: FirebaseGateway, work: Promise<unknown>, source: string): void {
  work.catch((error) => {
    console.error(source, error);
    // The log's entry would not be kept either, and only the person can help.
    if (error instanceof NotKeptError) showNotice(error.message);
    else void logError(gateway, messageOf(error), source);
  });
}
