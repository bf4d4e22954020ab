import { isDenied } from '@/core/data/errors/codeOf';
import { endSignIn } from '@/core/data/gateway/accounts';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { WAITING_TEXT, whenWaiting } from '@/core/data/whenWaiting';
import { AUTH_TEXTS } from '../authTexts';
import { entryProgress } from './entryProgress';
import { EntryError } from './problemOf';

/** The account is signed out again, and the sign-in page says why. */
export class Refusal extends EntryError {}

/** Nobody stays signed in without a record: that would be a loading page for ever. */
export async function refuse(gateway: FirebaseGateway, message: string): Promise<never> {
  entryProgress.setState({ refusal: message });
  await endSignIn(gateway);
  throw new Refusal(message);
}

/** Waits for a write to the record of somebody who is coming in, for as long as it takes. */
export async function storeRecord<T>(gateway: FirebaseGateway, write: Promise<T>): Promise<T> {
  try {
    return await whenWaiting(write, () => entryProgress.setState({ remark: WAITING_TEXT }));
  } catch (error) {
    if (!isDenied(error)) throw error;
    return refuse(gateway, AUTH_TEXTS.ERROR_MSG_RECORD_REFUSED);
  }
}
