/*
 * Runs the account changes against the test cloud and compares what they answer with what is left
 * in the records and at the sign-in service. Several tests sign in a second time on another
 * gateway, because only that proves that a password, an address or an account has really changed.
 * The deletion tests also replace the last step of a deletion, to see how a broken run is told
 * from a finished one.
 */
import { emailOf, PASSWORD, testCloud } from '@testing/testCloud';
import type { User } from 'firebase/auth';
import { expect, test } from 'vitest';
import { readRecord } from '@/screens/accounts/entry/readRecord';
import { doDeleteAccount, doEmailChange, doPasswordChange, doUnlinkAuthProvider } from './accountChanges';
import {
  checkAuthProvider,
  createCredentialForGoogleAlternative,
  doSignInWithCredential,
  doSignInWithEmailAndPassword,
  endAccount,
} from './accounts';
import type { FirebaseGateway } from './createGateway';

const cloud = testCloud();
const DELETED = { success: true, errorMessage: 'Account deleted!' };

test("a password is proved against the account's address, whatever the record says", async () => {
  const { gateway } = await cloud.person('una', { email: 'edited@example.com' });
  expect(await doPasswordChange(gateway, PASSWORD, 'a new one')).toEqual({
    success: true,
    errorMessage: 'Password changed!',
  });
  // Rejects, and so fails the test, unless the new password holds for the account's own address.
  await cloud.signIn({ email: emailOf('una'), password: 'a new one' });
});

test('a new address reaches the record at the first sign-in after its link was opened', async () => {
  const { gateway } = await cloud.person('una', { anonymousSignup: true });
  expect(await doEmailChange(gateway, PASSWORD, 'new@example.com')).toMatchObject({
    success: true,
    awaitsConfirmation: true,
  });
  // The link is not opened yet, so the record must still name the old address.
  expect(await cloud.document('users/una')).toMatchObject({ email: emailOf('una') });

  // An entry under the old address, to see below that the first sign-in with the new one removes
  // it.
  await cloud.put({ [`accountEmails/${emailOf('una')}`]: { userId: 'una' } });
  const [mail] = await cloud.outbox<{ links: { url: string }[] }>();
  // Opening the link is what changes the address at the service; the sign-in below would fail
  // without it.
  await fetch(mail?.links[0]?.url ?? '');
  const device = cloud.gateway();
  await readRecord(device, (await doSignInWithEmailAndPassword(device, 'new@example.com', PASSWORD)).account);

  // Polled, since these writes may still be under way when `readRecord` returns.
  await expect
    .poll(() => cloud.document('users/una'))
    .toMatchObject({ email: 'new@example.com', anonymousSignup: false });
  await expect.poll(() => cloud.collection('accountEmails')).toEqual([]);
});

test('deleting takes the right password, closes the teams that nobody else owns, and leaves only rights', async () => {
  const rights = { roles: ['REMOTECOACH'], adminIntents: ['sleep'], adminValues: null };
  const { gateway } = await cloud.person('una', {
    ...rights,
    username: 'Una',
    achievementGoal: 'Be kind',
    ownedGroups: ['#ALONE', '#SHARED'],
  });
  await cloud.put({
    'groups/#ALONE': { owner: ['una'], active: true },
    'groups/#SHARED': { owner: ['una', 'kim'], active: true },
    'messages/hello': { userId: 'una', text: ['Hello'] },
  });
  // The proof comes before any deletion, so a wrong password must leave the record as it was.
  expect(await doDeleteAccount(gateway, 'a wrong one')).toMatchObject({ success: false });
  expect(await cloud.document('users/una')).toMatchObject({ username: 'Una' });

  expect(await doDeleteAccount(gateway, PASSWORD)).toEqual(DELETED);
  // `toEqual` admits no further field: `achievementGoal` has to be gone, while the rights stay,
  // even the one that is null.
  expect(await cloud.document('users/una')).toEqual({
    ...rights,
    ownedGroups: [],
    username: 'DELETED ACCOUNT',
    email: 'DELETED ACCOUNT',
    emailNotifications: 'never',
    emailNotificationsInitiated: true,
    mobileNotifications: 'never',
    mobileNotificationsInitiated: true,
    mobileDeviceToken: '',
  });
  // "#ALONE" loses its only owner and is closed; "#SHARED" still has kim and stays active.
  expect(await cloud.collection('groups')).toMatchObject([
    { owner: [], active: false },
    { owner: ['kim'], active: true },
  ]);
  expect(await cloud.collection('messages')).toEqual([]);
  await expect(cloud.signIn({ email: emailOf('una'), password: PASSWORD })).rejects.toThrow();
});

/** The last step of the next deletion runs `instead`, and fails. */
function cutOffDeletion(gateway: FirebaseGateway, instead = async () => {}) {
  // `deleteUser` calls the user's own `delete`, so replacing that method on this one object cuts
  // off the deletion after the data has gone. Users of other gateways keep theirs.
  const user = gateway.auth.currentUser as User;
  const remove = user.delete.bind(user);
  user.delete = async () => {
    // Put back before anything else, so that only one run is cut off and a repeated one reaches
    // the real method.
    user.delete = remove;
    await instead();
    throw new Error('cut off');
  };
}

test('a deletion that is cut off says so, and can be repeated', async () => {
  const { gateway } = await cloud.person('una');
  cutOffDeletion(gateway);

  // The record is closed by now, but the account can still be reloaded, so `doDeleteAccount` does
  // not take the failure for a lost answer.
  expect(await doDeleteAccount(gateway, PASSWORD)).toMatchObject({
    success: false,
    errorMessage: expect.stringContaining('try again'),
  });
  expect(await doDeleteAccount(gateway, PASSWORD)).toEqual(DELETED);
});

test('a deletion whose last answer is lost has succeeded', async () => {
  const { gateway } = await cloud.person('una');
  // Must be signed in before the deletion starts: this second device removes the account in the
  // middle of it.
  const other = await cloud.signIn({ email: emailOf('una'), password: PASSWORD });
  cutOffDeletion(gateway, () => endAccount(other));

  // The step threw, yet the record is closed and reloading the user fails as expired, which
  // together count as success.
  expect(await doDeleteAccount(gateway, PASSWORD)).toEqual(DELETED);
});

test('unlinking a provider can ask for an anonymous record', async () => {
  const gateway = cloud.gateway();
  const credential = createCredentialForGoogleAlternative('{"sub":"g-1","email":"g@example.com"}');
  const { account } = await doSignInWithCredential(gateway, credential);
  await cloud.put({ [`users/${account.uid}`]: { roles: ['default'] } });

  // This provider was never linked, so unlinking fails and no anonymous record is asked for.
  expect(await doUnlinkAuthProvider(gateway, 'facebook.com', true)).toBe(false);
  expect(await doUnlinkAuthProvider(gateway, 'google.com', true)).toBe(true);

  expect(checkAuthProvider(gateway)).toEqual([]);
  // The request is written in the background, after the answer was given, hence the polling.
  await expect
    .poll(() => cloud.document(`users/${account.uid}/accounts/anonymous`))
    .toMatchObject({ makeAnonymous: true });
});
