/** Changes to the signed-in account. None of them fails to its caller. */

import {
  deleteUser,
  EmailAuthProvider,
  reauthenticateWithCredential,
  type User,
  unlink,
  updateEmail,
  updatePassword,
  verifyBeforeUpdateEmail,
} from 'firebase/auth';
import { accountFailureText } from '../errors/accountFailureText';
import { codeOf } from '../errors/codeOf';
import { inBackground } from '../inBackground';
import type { UserRecord } from '../records/user';
import { withdrawAccountEmail } from '../session/keepAccountEmail';
import { RANKING_KINDS } from '../user/rankingEntries';
import type { FirebaseGateway } from './createGateway';
import { batch, deleteField, documentIn, get, merge, update } from './database';

export interface AccountResult {
  success: boolean;
  /** The text for the person, also after a success. */
  errorMessage: string;
  error?: unknown;
  /** The new address counts only once the link in a mail is opened: the record must keep the old one. */
  awaitsConfirmation?: boolean;
}

type Outcome = Pick<AccountResult, 'errorMessage' | 'awaitsConfirmation'>;

/** Proves the password against the account's own address, which need not be the one in the record. */
async function withPassword(
  { auth }: FirebaseGateway,
  password: string,
  change: (user: User) => Promise<Outcome>,
): Promise<AccountResult> {
  try {
    const user = auth.currentUser;
    if (!user?.email) throw new Error('Please log in with your email address first.');
    await reauthenticateWithCredential(user, EmailAuthProvider.credential(user.email, password));
    return { success: true, ...(await change(user)) };
  } catch (error) {
    return { success: false, error, errorMessage: accountFailureText(error) };
  }
}

export const doEmailChange = (gateway: FirebaseGateway, password: string, newEmail: string) =>
  withPassword(gateway, password, async (user) => {
    try {
      await updateEmail(user, newEmail);
      return { errorMessage: 'Email changed!' };
    } catch (error) {
      // Projects that protect their addresses from enumeration refuse the direct change.
      if (codeOf(error) !== 'auth/operation-not-allowed') throw error;
      await verifyBeforeUpdateEmail(user, newEmail);
      return {
        errorMessage: `We have sent a link to ${newEmail}. The change counts once you have opened it.`,
        awaitsConfirmation: true,
      };
    }
  });

export const doPasswordChange = (gateway: FirebaseGateway, password: string, newPassword: string) =>
  withPassword(gateway, password, async (user) => {
    await updatePassword(user, newPassword);
    return { errorMessage: 'Password changed!' };
  });

const DELETED = {
  username: 'DELETED ACCOUNT',
  email: 'DELETED ACCOUNT',
  mobileNotificationsInitiated: true,
  emailNotificationsInitiated: true,
  mobileNotifications: 'never',
  emailNotifications: 'never',
  mobileDeviceToken: '',
} satisfies UserRecord;

/** The record is made anonymous first, since nobody may write to it afterwards. The person's other data stay. */
export const doDeleteAccount = (gateway: FirebaseGateway, password: string) =>
  withPassword(gateway, password, async (user) => {
    const ref = gateway.user(user.uid);
    const before = await get(ref);
    await batch(gateway, (writes) => {
      for (const kind of RANKING_KINDS)
        writes.remove(documentIn(gateway.userCollection(user.uid, 'rankings'), kind));
      writes.update(ref, DELETED);
    });
    try {
      await withdrawAccountEmail(gateway, user.uid, user.email ?? '');
      await deleteUser(user);
    } catch (error) {
      const fields = Object.keys(DELETED) as (keyof typeof DELETED)[];
      const restored = Object.fromEntries(fields.map((field) => [field, before?.[field] ?? deleteField()]));
      // Most likely the connection is gone: the write then waits on the device, and the person hears at once.
      inBackground(gateway, update(ref, restored), 'doDeleteAccount');
      throw error;
    }
    return { errorMessage: 'Account deleted!' };
  });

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
