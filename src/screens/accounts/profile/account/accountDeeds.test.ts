/*
 * Runs the account changes against a test cloud and checks both what they answer and what they
 * leave in the user's record. Refusals must come as readable sentences and write nothing; changes
 * must bring the record in line with the account. The deeds take the gateway and the user as
 * arguments, so no dialog has to be drawn.
 */
import { PASSWORD, testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { createCredentialForGoogleAlternative, doSignInWithCredential } from '@/core/data/gateway/accounts';
import { proveEmail } from '@/core/data/session/proveEmail';
import { changeEmail, changePassword, changeUsername, deleteAccount, unlinkProvider } from './accountDeeds';

// On such a project an address changes at once. The way through a mail is walked in a browser.
const cloud = testCloud({ enumerationProtection: false });

test('what is incomplete, unchanged or unproven is refused in words, and changes nothing', async () => {
  const { gateway, user } = await cloud.person('ana');
  const before = await cloud.document('users/ana');
  const refusals: [() => Promise<unknown>, string][] = [
    [() => changeUsername(gateway, user, 'A '), 'Username too short!'],
    [() => changeEmail(gateway, user, '', 'new@example.com'), 'Please add your password and email!'],
    [() => changeEmail(gateway, user, PASSWORD, 'Ana@example.com'), 'Old and new email are the same!'],
    [() => changeEmail(gateway, user, 'wrong', 'new@example.com'), 'The password is not right.'],
    [() => changePassword(gateway, user, PASSWORD, 'abc'), 'Please add your old and new password!'],
    [() => changePassword(gateway, user, PASSWORD, PASSWORD), 'Both passwords are the same!'],
    [() => changePassword(gateway, user, PASSWORD, 'abcd'), 'Password should be at least 6 characters.'],
    [() => deleteAccount(gateway, {}), 'Please add your password to delete the account!'],
    [() => deleteAccount(gateway, { password: 'wrong' }), 'The password is not right.'],
    [() => unlinkProvider(gateway, 'google.com'), 'Sorry, something went wrong'],
  ];
  for (const [deed, sentence] of refusals) await expect(deed()).rejects.toThrow(sentence);
  // One comparison after the loop covers all the refusals, since they work on the same person.
  expect(await cloud.document('users/ana')).toEqual(before);
});

test('a new address is stored in lower case, also where the record has it already, and ends the anonymity', async () => {
  // The record already has the new address while the account does not, so a look at the record
  // alone would find nothing to change.
  const { gateway, user } = await cloud.person('ana', { anonymousSignup: true, email: 'new@example.com' });
  expect(await changeEmail(gateway, user, PASSWORD, 'New@Example.com')).toBe('Email changed!');
  expect(await cloud.document('users/ana')).toMatchObject({
    email: 'new@example.com',
    anonymousSignup: false,
  });
});

test('unlinking the only sign-in takes the address out of the record', async () => {
  const gateway = cloud.gateway();
  // The claims are given as plain JSON. The account made from them has Google as its only sign-in,
  // which is the case to be tested.
  const token = JSON.stringify({ sub: 'g1', email: 'gil@example.com', email_verified: true });
  const { account } = await doSignInWithCredential(gateway, createCredentialForGoogleAlternative(token));
  const emailProof = { email: account.email, provenAt: new Date() };
  const record = { email: account.email, emailProof, emailNotifications: 'daily' };
  await cloud.put({ [`users/${account.uid}`]: record });

  // The record is polled, so it may follow a little after the call. The address must have been
  // replaced by one beginning with "anonymous", and the mails switched off with it.
  await unlinkProvider(gateway, 'google.com');
  await expect
    .poll(() => cloud.document(`users/${account.uid}`))
    .toMatchObject({
      anonymousSignup: true,
      email: expect.stringMatching(/^anonymous\w+@/),
      emailNotifications: 'inactive',
    });
  // The proof belonged to the old address. The next run of `proveEmail` has to remove it, not just
  // leave it unused.
  await proveEmail(gateway, { ...account, roles: [], onSnapshotListener: true });
  expect(await cloud.document(`users/${account.uid}`)).not.toHaveProperty('emailProof');
});
