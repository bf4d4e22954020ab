/** Changes to the signed-in account. None of them fails to its caller. */

import {
  EmailAuthProvider,
  reauthenticateWithCredential,
  reload,
  type User,
  unlink,
  updateEmail,
  updatePassword,
  verifyBeforeUpdateEmail,
} from 'firebase/auth';
import { accountFailureText } from '../errors/accountFailureText';
import { codeOf } from '../errors/codeOf';
import { inBackground } from '../inBackground';
import { withdrawAccountEmail } from '../session/keepAccountEmail';
import { deleteOwnData } from '../user/deleteUserData';
import { isClosed } from '../user/names';
import { endAccount } from './accounts';
import type { FirebaseGateway } from './createGateway';
import { get, merge } from './database';

export interface AccountResult {
  success: boolean;
  /** The text for the person, also after a success. */
  errorMessage: string;
  error?: unknown;
  /** The new address counts only once the link in a mail is opened: the record must keep the old one. */
  awaitsConfirmation?: boolean;
}

type Outcome = Pick<AccountResult, 'errorMessage' | 'awaitsConfirmation'>;

/** The password or, for an account that has none, a new sign-in at its provider. */
type Proof = string | (() => Promise<unknown>);

/** A password is proven against the account's own address, which need not be the one in the record. */
async function prove({ auth }: FirebaseGateway, proof: Proof): Promise<User> {
  const user = auth.currentUser;
  if (!user?.email) throw new Error('Please log in with your email address first.');
  if (typeof proof === 'function') await proof();
  else await reauthenticateWithCredential(user, EmailAuthProvider.credential(user.email, proof));
  return user;
}

async function withProof(
  gateway: FirebaseGateway,
  proof: Proof,
  change: (user: User) => Promise<Outcome>,
): Promise<AccountResult> {
  try {
    const user = await prove(gateway, proof);
    return { success: true, ...(await change(user)) };
  } catch (error) {
    return { success: false, error, errorMessage: accountFailureText(error) };
  }
}

export const doEmailChange = (gateway: FirebaseGateway, password: string, newEmail: string) =>
  withProof(gateway, password, async (user) => {
    try {
      await updateEmail(user, newEmail);
      return { errorMessage: 'Email changed!' };
    } catch (error) {
      // Projects that protect their addresses from enumeration refuse the direct change.
      if (codeOf(error) !== 'auth/operation-not-allowed') throw error;
      await verifyBeforeUpdateEmail(user, newEmail);
      return {
        errorMessage: `We have sent a link to ${newEmail}. The change counts once you have opened it. If no mail comes, that address may already have an account.`,
        awaitsConfirmation: true,
      };
    }
  });

export const doPasswordChange = (gateway: FirebaseGateway, password: string, newPassword: string) =>
  withProof(gateway, password, async (user) => {
    await updatePassword(user, newPassword);
    return { errorMessage: 'Password changed!' };
  });

const ACCOUNT_DELETED: Outcome = { errorMessage: 'Account deleted!' };
const BROKEN_OFF =
  'The deletion has stopped halfway, and your account is still there. Please try again to delete the rest.';

/**
 * Deletes the person's data, then the account. A broken run can be repeated. Should only the account be left, the next
 * sign-in ends it.
 */
export async function doDeleteAccount(gateway: FirebaseGateway, proof: Proof): Promise<AccountResult> {
  const { currentUser } = gateway.auth;
  const result = await withProof(gateway, proof, async (user) => {
    try {
      await deleteOwnData(gateway, user.uid);
      await withdrawAccountEmail(gateway, user.uid, user.email ?? '');
      // The service wants a recent sign-in, and the data may have taken long. Nobody is asked at a provider twice.
      if (typeof proof === 'string') await prove(gateway, proof);
      await endAccount(gateway);
    } catch (cause) {
      throw new Error(`${BROKEN_OFF} ${accountFailureText(cause)}`, { cause });
    }
    return ACCOUNT_DELETED;
  });
  if (result.success || !currentUser || codeOf(result.error) === 'auth/network-request-failed') return result;
  return (await hasLostAccount(gateway, currentUser)) ? { success: true, ...ACCOUNT_DELETED } : result;
}

/** The answer to the last step of a deletion can get lost. The service turns away a deleted account like an old sign-in. */
async function hasLostAccount(gateway: FirebaseGateway, user: User): Promise<boolean> {
  const record = await get(gateway.user(user.uid)).catch(() => undefined);
  if (!record || !isClosed(record)) return false;
  return reload(user).then(
    () => false,
    (error) => codeOf(error) === 'auth/user-token-expired',
  );
}

/** Tells whether the provider was unlinked. */
export async function doUnlinkAuthProvider(
  gateway: FirebaseGateway,
  providerId: string,
  makeAnonymous = false,
): Promise<boolean> {
  const user = gateway.auth.currentUser;
  if (!user || !providerId) return false;
  try {
    await unlink(user, providerId);
  } catch (error) {
    console.error(error);
    return false;
  }
  if (makeAnonymous) {
    const request = merge(gateway.linkedAccount(user.uid, 'anonymous'), { makeAnonymous });
    inBackground(gateway, request, 'doUnlinkAuthProvider');
  }
  return true;
}
