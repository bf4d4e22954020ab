/** Each deed checks what was typed, and fails with the sentence that the person is to read. */
import {
  type AccountResult,
  doDeleteAccount,
  doEmailChange,
  doPasswordChange,
  doUnlinkAuthProvider,
} from '@/core/data/gateway/accountChanges';
import { checkAuthProvider, currentAccount } from '@/core/data/gateway/accounts';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { deleteField, update } from '@/core/data/gateway/database';
import { inBackground } from '@/core/data/inBackground';
import type { SessionUser } from '@/core/data/records/user';
import { forgetAnonymousPassword, readAnonymousPassword } from '@/core/platform/anonymousPassword';
import { silenceOtherDevices } from '@/core/platform/push/silenceOtherDevices';
import type { SocialProvider } from '@/core/socialProviders';
import { changeProfile } from '@/features/profile/changeProfile';
import { proveAtProvider } from '@/screens/accounts/entry/enterAtProvider';

/** The password that an anonymous tester never saw, until they choose one. Empty for everybody else. */
export const generatedPassword = (user: SessionUser): string =>
  readAnonymousPassword(user.uid) ?? user.anonymousPassword ?? '';

async function succeeded(change: Promise<AccountResult>) {
  const result = await change;
  if (!result.success) throw new Error(result.errorMessage);
  return result;
}

export async function changeUsername(gateway: FirebaseGateway, user: SessionUser, username: string) {
  if (username.trim().length < 2) throw new Error('Username too short!');
  await changeProfile(gateway, user, { fields: { username } });
}

/** Gives the outcome in words. An address that a mail must confirm reaches the record at the next sign-in. */
export async function changeEmail(
  gateway: FirebaseGateway,
  user: SessionUser,
  password: string,
  typed: string,
) {
  const email = typed.toLowerCase();
  if (password.length <= 1 || email.length <= 5) throw new Error('Please add your password and email!');
  // The record may have another address than the sign-in.
  if (email === currentAccount(gateway)?.email?.toLowerCase())
    throw new Error('Old and new email are the same!');

  const { errorMessage, awaitsConfirmation } = await succeeded(doEmailChange(gateway, password, email));
  if (!awaitsConfirmation) await update(gateway.user(user.uid), { email, anonymousSignup: false });
  return errorMessage;
}

/** Gives the outcome in words. */
export async function changePassword(
  gateway: FirebaseGateway,
  user: SessionUser,
  password: string,
  chosen: string,
) {
  if (password.length <= 1 || chosen.length < 4) throw new Error('Please add your old and new password!');
  if (password === chosen) throw new Error('Both passwords are the same!');

  const { errorMessage } = await succeeded(doPasswordChange(gateway, password, chosen));
  await forgetAnonymousPassword(user.uid);
  void silenceOtherDevices(gateway, user.uid);
  if (user.anonymousPassword) {
    inBackground(
      gateway,
      update(gateway.user(user.uid), { anonymousPassword: deleteField() }),
      'changePassword',
    );
  }
  return errorMessage;
}

/** Gives the outcome in words. An account without a password names the provider that signs the person in. */
export async function deleteAccount(
  gateway: FirebaseGateway,
  { password = '', provider }: { password?: string; provider?: SocialProvider },
) {
  if (!provider && password.length <= 1) throw new Error('Please add your password to delete the account!');
  const proof = provider ? () => proveAtProvider(gateway, provider) : password;
  return (await succeeded(doDeleteAccount(gateway, proof))).errorMessage;
}

/** An account that loses its only sign-in becomes an anonymous one. */
export async function unlinkProvider(gateway: FirebaseGateway, providerId: string) {
  const isOnlyOne = checkAuthProvider(gateway).length === 1;
  if (!(await doUnlinkAuthProvider(gateway, providerId, isOnlyOne))) {
    throw new Error('Sorry, something went wrong, please contact the support');
  }
}
