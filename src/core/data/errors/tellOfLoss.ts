import type { FirebaseGateway } from '../gateway/createGateway';
import { get } from '../gateway/database';
import { showNotice } from '../notice';
import { isClosed } from '../user/names';
import { NotKeptError } from './NotKeptError';

/**
 * Says that something was not stored. After the deletion of the account all is refused that this device still held: then
 * the page is about to leave, and its farewell says more. So does `inBackground` of what the device could not keep.
 */
export async function tellOfLoss(gateway: FirebaseGateway, error: unknown, text: string): Promise<void> {
  if (error instanceof NotKeptError) return;
  const uid = gateway.auth.currentUser?.uid;
  const record = uid ? await get(gateway.user(uid)).catch(() => ({})) : {};
  if (record && !isClosed(record)) showNotice(text);
}
