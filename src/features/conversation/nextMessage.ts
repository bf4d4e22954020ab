import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { documentIn } from '@/core/data/gateway/database';

let idPrefix: string | undefined;
let messagesWritten = 0;

/**
 * Messages that wait on the device are ordered by the whole second, and then by id. With random ids a quick reply
 * could stand before its answer, so the ids of one page count up.
 */
export function nextMessage(gateway: FirebaseGateway) {
  idPrefix ??= documentIn(gateway.messages()).id.slice(0, 14);
  messagesWritten += 1;
  return gateway.message(idPrefix + String(messagesWritten).padStart(6, '0'));
}
