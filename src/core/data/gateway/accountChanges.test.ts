import { emailOf, PASSWORD, testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { readRecord } from '@/screens/accounts/entry/readRecord';
import { doDeleteAccount, doEmailChange, doPasswordChange, doUnlinkAuthProvider } from './accountChanges';
import {
  checkAuthProvider,
  createCredentialForGoogleAlternative,
  doSignInWithCredential,
  doSignInWithEmailAndPassword,
} from './accounts';

const cloud = testCloud();

test("a password is proved against the account's address, whatever the record says", async () => {
  const { gateway } = await cloud.person('una', { email: 'edited@example.com' });
  expect(await doPasswordChange(gateway, PASSWORD, 'a new one')).toEqual({
    success: true,
    errorMessage: 'Password changed!',
  });
  await cloud.signIn({ email: emailOf('una'), password: 'a new one' });
});

test('a new address reaches the record at the first sign-in after its link was opened', async () => {
  const { gateway } = await cloud.person('una', { anonymousSignup: true });
  expect(await doEmailChange(gateway, PASSWORD, 'new@example.com')).toMatchObject({
    success: true,
    awaitsConfirmation: true,
  });
  expect(await cloud.document('users/una')).toMatchObject({ email: emailOf('una') });

  await cloud.put({ [`accountEmails/${emailOf('una')}`]: { userId: 'una' } });
  const [mail] = await cloud.outbox<{ links: { url: string }[] }>();
  await fetch(mail?.links[0]?.url ?? '');
  const device = cloud.gateway();
  await readRecord(device, (await doSignInWithEmailAndPassword(device, 'new@example.com', PASSWORD)).account);

  await expect
    .poll(() => cloud.document('users/una'))
    .toMatchObject({ email: 'new@example.com', anonymousSignup: false });
  await expect.poll(() => cloud.collection('accountEmails')).toEqual([]);
});

test('deleting takes the right password, and leaves an anonymous record', async () => {
  const { gateway } = await cloud.person('una', { username: 'Una' });
  expect(await doDeleteAccount(gateway, 'a wrong one')).toMatchObject({ success: false });
  expect(await cloud.document('users/una')).toMatchObject({ username: 'Una' });

  expect(await doDeleteAccount(gateway, PASSWORD)).toEqual({
    success: true,
    errorMessage: 'Account deleted!',
  });
  expect(await cloud.document('users/una')).toMatchObject({
    email: 'DELETED ACCOUNT',
    emailNotifications: 'never',
  });
  await expect(cloud.signIn({ email: emailOf('una'), password: PASSWORD })).rejects.toThrow();
});

test('a failed deletion restores the record', async () => {
  const { gateway } = await cloud.person('una', { username: 'Una', emailNotifications: 'daily' });
  const before = await cloud.document('users/una');
  if (gateway.auth.currentUser) gateway.auth.currentUser.delete = () => Promise.reject(new Error('cut off'));

  expect(await doDeleteAccount(gateway, PASSWORD)).toMatchObject({ success: false });

  await expect.poll(() => cloud.document('users/una')).toEqual(before);
});

test('unlinking a provider can ask for an anonymous record', async () => {
  const gateway = cloud.gateway();
  const credential = createCredentialForGoogleAlternative('{"sub":"g-1","email":"g@example.com"}');
  const { account } = await doSignInWithCredential(gateway, credential);

  expect(await doUnlinkAuthProvider(gateway, 'facebook.com', true)).toBe(false);
  expect(await doUnlinkAuthProvider(gateway, 'google.com', true)).toBe(true);

  expect(checkAuthProvider(gateway)).toEqual([]);
  await expect
    .poll(() => cloud.document(`users/${account.uid}/accounts/anonymous`))
    .toMatchObject({ makeAnonymous: true });
});
