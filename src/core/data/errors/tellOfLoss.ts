import type { FirebaseGateway } from '../gateway/createGateway';
import { get } from '../gateway/database';
import { showNotice } from '../notice';
import { isClosed } from '../user/names';

/**
 * Says that something was not stored. After the deletion of the account all is refused that this device still held: then
 * the page is about to leave, and its farewell says more.
 */
export async function tellOfLoss(gateway: FirebaseGateway, text: string): Promise<void> {
  const uid = gateway.auth.currentUser?.uid;
  const record = uid ? await get(gateway.user(uid)).catch(() => ({})) : {};
  if (record && !isClosed(record)) showNotice(text);
}
