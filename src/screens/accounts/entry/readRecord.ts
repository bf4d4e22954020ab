import { type Account, endAccount } from '@/core/data/gateway/accounts';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { deleteField, get, update } from '@/core/data/gateway/database';
import { inBackground } from '@/core/data/inBackground';
import type { UserRecord } from '@/core/data/records/user';
import { withdrawAccountEmail } from '@/core/data/session/keepAccountEmail';
import { isClosed } from '@/core/data/user/names';
import { readUser } from '@/core/data/user/readPerson';
import { FAREWELLS } from '../farewells';
import { refuse } from './storeRecord';

/**
 * The record of somebody who has just signed in, if there is one. Where only the account has outlived its deletion, that
 * is finished here, for the sign-in is recent. What was changed by a mail's link, far from the app, the record learns
 * here: the address, and that a `typed` password has taken the place of a generated one.
 */
export async function readRecord(
  gateway: FirebaseGateway,
  account: Account,
  typed?: string,
): Promise<UserRecord | undefined> {
  const ref = gateway.user(account.uid);
  const stored = await get(ref);
  const record = stored && readUser(stored);
  if (record && isClosed(record)) {
    await endAccount(gateway);
    return refuse(gateway, FAREWELLS.closed);
  }
  if (record?.anonymousPassword && typed && record.anonymousPassword !== typed) {
    inBackground(gateway, update(ref, { anonymousPassword: deleteField() }), 'readRecord');
  }
  const email = account.email?.toLowerCase();
  if (record && email && email !== record.email?.toLowerCase()) {
    const isNamed = record.anonymousSignup && account.emailVerified;
    const changes = { email, ...(isNamed && { anonymousSignup: false }) };
    inBackground(gateway, update(ref, changes), 'readRecord');
    inBackground(gateway, withdrawAccountEmail(gateway, account.uid, record.email ?? ''), 'readRecord');
  }
  return record;
}
