import { isDocumentId } from '@/core/data/isDocumentId';
import type { Backend } from './Backend';

/**
 * One address and nothing else, which can also be the id of its entry in `accountEmails`. Mailers deliver as well to
 * " maya@example.com", "<maya@example.com>", lists, letters that look alike and "maya%example.com@example.com", some to
 * what "=?utf-8?q?maya=40example.com?=" encodes, and no account is found by any of these.
 */
export const isPlainAddress = (email: string): boolean =>
  /^[a-z0-9.#$&'*+=^_`{|}~-]+@([a-z0-9-]+\.)+[a-z][a-z0-9-]+$/i.test(email) && isDocumentId(email);

/**
 * Whether a mail may follow the address in the record of `uid`. People write any into their records, and their own
 * words into the mails that go there: never to somebody else who signs in with it. Only the sign-in service knows who
 * that is: a token outlives its account, and can still enter its address in `accountEmails`.
 */
export function mayMail(backend: Backend, email: string, uid: string): boolean {
  return isPlainAddress(email) && [undefined, uid].includes(backend.accountOf(email));
}
