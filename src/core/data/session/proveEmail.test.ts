import { emailOf, PASSWORD, testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { doEmailChange } from '../gateway/accountChanges';
import {
  createCredentialForGoogleAlternative,
  currentAccount,
  doSignInWithCredential,
} from '../gateway/accounts';
import { set, update } from '../gateway/database';
import type { SessionUser } from '../records/user';
import { proveEmail } from './proveEmail';

const cloud = testCloud({ enumerationProtection: false });
const UNA = 'users/una';
const PHONE = 'the-push-token-of-his-phone';

const heard = async () => ({ ...(await cloud.document(UNA)), uid: 'una' }) as SessionUser;

async function comeByGoogle() {
  const device = cloud.gateway();
  const token = JSON.stringify({ sub: 'g-1', email: emailOf('una'), email_verified: true });
  await doSignInWithCredential(device, createCredentialForGoogleAlternative(token));
  return device;
}

test.each([
  ['resets the password', () => cloud.resetPassword('una', PASSWORD)],
  ['comes by Google', comeByGoogle],
])('a stranger who signed up with her address loses the account when its owner %s', async (_, come) => {
  const planted = {
    groups: ['#HIS'],
    coachAccess: true,
    mobileDeviceToken: PHONE,
    currentDialogue: 'with-his-team',
  };
  const { gateway: stranger } = await cloud.person('una', planted);
  await cloud.put({ 'dialogues/with-his-team': { userId: 'una', coachId: '#HIS' } });
  const owner = await come();
  await proveEmail(owner, await heard());

  const taken = { groups: ['#HIS'], teamsUnconfirmed: true, coachAccess: false, mobileDeviceToken: '' };
  expect(await cloud.document(UNA)).toMatchObject(taken);
  expect(await cloud.document(UNA)).not.toHaveProperty('currentDialogue');
  await expect(update(stranger.user('una'), { coachAccess: true })).rejects.toThrow('permission');
  await update(owner.user('una'), { username: 'Una' });
  expect(await cloud.document(UNA)).toMatchObject(taken);

  await proveEmail(stranger, await heard());
  expect(currentAccount(stranger)).toBeUndefined();
});

test.each([
  { programCode: '#HISBRAND' },
  { programs: ['default', '#HISBRAND'] },
  { currentCategory: 'priority', additionalLeadershipQuality2: 'HISBRAND_grow.focus' },
])(
  'a stranger who is no coach of hers, but chooses what she is shown by %o, is asked about',
  async (planted) => {
    await cloud.person('una', planted);
    const owner = await cloud.resetPassword('una', PASSWORD);
    await proveEmail(owner, await heard());
    expect(await cloud.document(UNA)).toMatchObject({ ...planted, teamsUnconfirmed: true });
  },
);

test('no voice assistant of a stranger keeps the account, and no mail goes to his address', async () => {
  const { gateway: stranger } = await cloud.person('una', { email: 'his@example.com', username: 'Una' });
  const links = { alexa: [{ skillId: 'his', status: 'LINKED' }] };
  await cloud.change(UNA, { linkedAccounts: links });
  await set(stranger.linkedAccount('una', 'his-code-for-alexa'), {
    userId: 'una',
    codeTempAmazon: 'his-code-for-alexa',
  });

  const owner = await cloud.resetPassword('una', PASSWORD);
  await proveEmail(owner, await heard());
  await expect.poll(() => cloud.collection(`${UNA}/accounts`)).toEqual([]);
  expect(await cloud.document(UNA)).toMatchObject({ email: emailOf('una') });
  expect(await cloud.document(UNA)).not.toHaveProperty('linkedAccounts');
});

test('he can neither have her mails go on to him, nor fill the record so that the proof does not fit in', async () => {
  const planted = { email: 'his@example.com', currentDialogue: 'with-his-team' };
  await cloud.person('una', { ...planted, ballast: 'x'.repeat(1024 * 1024 - 80) });
  await cloud.put({ 'dialogues/with-his-team': { userId: 'una', coachId: '#HIS' } });
  const owner = await cloud.resetPassword('una', PASSWORD);
  await proveEmail(owner, await heard());
  expect(await cloud.document(UNA)).toEqual({
    roles: ['default'],
    email: emailOf('una'),
    emailProof: expect.objectContaining({ email: emailOf('una') }),
  });
});

test('whoever has neither a founded team nor a token notices nothing, and can change the address there and back', async () => {
  const hers = { groups: ['#VELMOFORCOACHES'], currentDialogue: 'today' };
  await cloud.person('una', { ...hers, mobilePWAToken: 'NOPUSHPWAACCESS' });
  await cloud.put({ 'dialogues/today': { userId: 'una', coachId: 'agent' } });
  const before = await heard();
  const owner = await cloud.resetPassword('una', PASSWORD);
  await proveEmail(owner, before);
  expect(await heard()).toEqual({
    ...before,
    emailProof: expect.objectContaining({ email: emailOf('una') }),
  });

  // Tokens name the second of the sign-in, and this one comes later.
  await cloud.setClock(new Date(Date.now() + 60_000));
  for (const email of ['new@example.com', emailOf('una')]) {
    expect(await doEmailChange(owner, PASSWORD, email)).toMatchObject({ success: true });
    await proveEmail(owner, await heard());
    await update(owner.user('una'), { email });
  }
});
