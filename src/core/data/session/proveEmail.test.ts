/*
 * Plays through the ways an account can pass from whoever opened it to the owner of its address,
 * and checks what proveEmail leaves in the record. A test prepares a record, lets somebody come in
 * by a reset, a provider, a mailed link or an invitation, hands the stored record to proveEmail
 * and reads the document again. The outcome turns on whether the record knows the time of the
 * account's password or, for an invitation, on how late that password was set. Several tests
 * therefore move the clock before they act.
 */
import type { Mail } from '@cloud/backend/Backend';
import { emailOf, PASSWORD, testCloud } from '@testing/testCloud';
import { applyActionCode, confirmPasswordReset, EmailAuthProvider, linkWithCredential } from 'firebase/auth';
import { expect, onTestFinished, test, vi } from 'vitest';
import { silenceOtherDevices } from '@/core/platform/push/silenceOtherDevices';
import { doEmailChange, doPasswordChange } from '../gateway/accountChanges';
import {
  createCredentialForGoogleAlternative,
  currentAccount,
  doGenerateSignInWithEmailLink,
  doSignInWithCredential,
  doSignInWithEmailLink,
} from '../gateway/accounts';
import { get, set, update } from '../gateway/database';
import type { SessionUser } from '../records/user';
import { proveEmail } from './proveEmail';

const cloud = testCloud();
const UNA = 'users/una';
const PHONE = 'the-push-token-of-his-phone';
const DAY = 24 * 60 * 60 * 1000;

const heard = async () => ({ ...(await cloud.document(UNA)), uid: 'una' }) as SessionUser;
const daysLater = (days: number) => cloud.setClock(new Date(Date.now() + days * DAY));

/**
 * Takes the action code from the link in the first mail of the outbox. Without a mail or a link,
 * the URL constructor throws and the test ends here.
 */
async function mailedCode() {
  const [mail] = await cloud.outbox<Mail>();
  return new URL(mail?.links[0]?.url ?? '').searchParams.get('oobCode') ?? '';
}

async function comeByMail() {
  // A day's distance gives the new password a later time than that of the sign-up, and this
  // difference is what mayBeAnothers looks at.
  await daysLater(1);
  return cloud.resetPassword('una', PASSWORD);
}

async function comeByGoogle() {
  const device = cloud.gateway();
  const token = JSON.stringify({ sub: 'g-1', email: emailOf('una'), email_verified: true });
  await doSignInWithCredential(device, createCredentialForGoogleAlternative(token));
  return device;
}

test.each([
  ['resets the password', comeByMail],
  ['comes by Google', comeByGoogle],
])('a stranger who signed up with her address loses the account when its owner %s', async (_, come) => {
  const planted = {
    groups: ['#HIS'],
    mobileDeviceToken: PHONE,
    currentDialogue: 'with-his-team',
    email: 'his@example.com',
  };
  const { gateway: stranger } = await cloud.person('una', planted);
  // The coach of this dialogue is not "agent", so chatsWithTeam answers true and currentDialogue
  // is deleted from the record.
  await cloud.put({ 'dialogues/with-his-team': { userId: 'una', coachId: '#HIS' } });
  const owner = await come();
  // As at each sign-in.
  await silenceOtherDevices(owner, 'una');
  await proveEmail(owner, await heard());

  const taken = { groups: ['#HIS'], teamsUnconfirmed: true, mobileDeviceToken: '', email: emailOf('una') };
  expect(await cloud.document(UNA)).toMatchObject(taken);
  expect(await cloud.document(UNA)).not.toHaveProperty('currentDialogue');
  // The stranger's device still holds the sign-in from before the proof, and the rules must refuse
  // it although the uid is the same.
  await expect(update(stranger.user('una'), { coachAccess: true })).rejects.toThrow('permission');
  await update(owner.user('una'), { username: 'Una' });
  expect(await cloud.document(UNA)).toMatchObject(taken);

  // The record now notes the address while this device's account still counts it as unproven. The
  // two differ, so proveEmail renews the sign-in, which fails here and leaves nobody signed in.
  await proveEmail(stranger, await heard());
  expect(currentAccount(stranger)).toBeUndefined();
});

test.each([
  ['', {}],
  [' and passed it off as invited', { invited: true }],
])(
  'she is asked also where he had proven an address of his own%s, and then linked hers',
  async (_, claim) => {
    const stranger = cloud.gateway();
    const token = JSON.stringify({ sub: 'g-2', email: 'his@example.com', email_verified: true });
    const { account } = await doSignInWithCredential(stranger, createCredentialForGoogleAlternative(token));
    const path = `users/${account.uid}`;
    // The noted proof is for a different address than hers, so it does not count as noted. The
    // invited mark has no effect either, because mayBeAnothers heeds it only when the addresses
    // match.
    const emailProof = { email: 'his@example.com', provenAt: new Date(), ...claim };
    const linkedAccounts = { alexa: [{ skillId: 'his', status: 'LINKED' }] };
    await cloud.put({ [path]: { roles: ['default'], groups: ['#HIS'], emailProof, linkedAccounts } });
    const hers = EmailAuthProvider.credential(emailOf('una'), 'his password');
    // From here on one account carries her address with his password, so her reset by mail opens
    // the very account he prepared.
    if (stranger.auth.currentUser) await linkWithCredential(stranger.auth.currentUser, hers);

    const owner = await comeByMail();
    await proveEmail(owner, { ...(await cloud.document(path)), uid: account.uid } as SessionUser);
    expect(await cloud.document(path)).toMatchObject({ groups: ['#HIS'], teamsUnconfirmed: true });
    expect(await cloud.document(path)).not.toHaveProperty('linkedAccounts');
  },
);

// Where the old password still opens the account, mayBeAnothers can tell only by the password's
// time, which the record has not heard of.
test('she is asked about his team also when she comes by a mailed link, while his password goes on', async () => {
  await cloud.person('una', { groups: ['#HIS'] });
  const owner = cloud.gateway();
  const settings = { url: cloud.url(), handleCodeInApp: true };
  await doGenerateSignInWithEmailLink(owner, emailOf('una'), settings);
  const [mail] = await cloud.outbox<Mail>();
  await doSignInWithEmailLink(owner, emailOf('una'), mail?.links[0]?.url ?? '');
  await proveEmail(owner, await heard());
  expect(await cloud.document(UNA)).toMatchObject({ groups: ['#HIS'], teamsUnconfirmed: true });
});

test('neither his voice assistant nor what he has scheduled outlasts the proof, and her reminders do', async () => {
  const { gateway: stranger } = await cloud.person('una', { emailNotifications: 'daily' });
  await cloud.change(UNA, { linkedAccounts: { alexa: [{ skillId: 'his', status: 'LINKED' }] } });
  const link = { userId: 'una', codeTempAmazon: 'his-code-for-alexa' };
  await set(stranger.linkedAccount('una', 'his-code-for-alexa'), link);
  const planted = { status: 'open', scheduledAt: new Date(Date.now() + 99 * DAY), comment: 'Pay me' };
  // The same planted content stands under a foreign id and under the id of a real reminder. The
  // first must vanish; the second must come back with its proper text.
  await cloud.put({
    [`${UNA}/notificationsScheduled/alert`]: planted,
    [`${UNA}/notificationsScheduled/reminder_email_priming`]: planted,
  });

  await proveEmail(await comeByMail(), await heard());
  // Polled because the clearing may go on after proveEmail has returned.
  await expect.poll(() => cloud.collection(`${UNA}/accounts`)).toEqual([]);
  expect(await cloud.document(UNA)).not.toHaveProperty('linkedAccounts');
  expect(await cloud.collection(`${UNA}/notificationsScheduled`)).toMatchObject([
    { id: 'reminder_email_priming', comment: 'Time for your morning mindset' },
    { id: 'reminder_email_reflection' },
  ]);
});

// A Firestore document holds at most 1 MiB, and the ballast leaves 80 or 400 bytes of it for
// everything else. The proof fits only because noteProof first stores the record without its
// longest fields.
test.each([80, 400])('he cannot fill the record so that she has no room: %i bytes are left', async (left) => {
  await cloud.person('una', { ballast: 'x'.repeat(1024 * 1024 - left) });
  const owner = await comeByMail();
  await proveEmail(owner, await heard());
  // This name takes 4000 bytes, ten times the larger remainder, so it fits only if the ballast is
  // gone.
  await update(owner.user('una'), { username: 'Una '.repeat(1000) });
  expect(await cloud.document(UNA)).toMatchObject({ roles: ['default'], emailProof: {} });
});

test('whoever changes her own password and address keeps teams, sharing, devices and voice assistants', async () => {
  // Marks the push token as this device's own, so that silencing the other devices leaves it in
  // the record.
  localStorage.setItem('pushTokenOf', `una ${PHONE}`);
  const hers = {
    groups: ['#HERS'],
    coachAccess: true,
    mobileDeviceToken: PHONE,
    linkedAccounts: { alexa: [{ skillId: 'hers', status: 'LINKED' }] },
  };
  let { gateway: device } = await cloud.person('una', hers);
  let password = PASSWORD;
  // The first address was never proven, the second is.
  for (const [days, email] of ['second@example.com', 'third@example.com'].entries()) {
    // The clock stands one day ahead in the first round and two in the second, so each password
    // change has a time of its own.
    await daysLater(days + 1);
    await doPasswordChange(device, password, `${password}!`);
    password += '!';
    await silenceOtherDevices(device, 'una');

    expect(await doEmailChange(device, password, email)).toMatchObject({ awaitsConfirmation: true });
    await applyActionCode(device.auth, await mailedCode());
    device = await cloud.signIn({ email, password });
    await proveEmail(device, await heard());
    const known = {
      email,
      emailProof: { email, provenAt: expect.anything() },
      passwordChangedAt: expect.anything(),
    };
    // The comparison covers the whole record: a lost field or an added teamsUnconfirmed would fail
    // it.
    expect(await cloud.document(UNA)).toEqual({ roles: ['default'], ...hers, ...known });
  }
});

test.each([
  ['a day', 1, undefined],
  ['eight days', 8, true],
])(
  'whoever comes %s after an invitation has room in her record, and is asked about the team: %s',
  async (_, days, teamsUnconfirmed) => {
    // The text copied from the invitation nearly fills the new person's record, so room must be
    // made here too.
    await cloud.put({
      'signupCodes/#HERS': { newUser: { groups: ['#HERS'], ctaText: 'x'.repeat(1024 * 1024 - 400) } },
      'invitedUsers/una': { code: '#HERS', email: emailOf('una'), scheduledAt: new Date() },
    });
    await daysLater(0);
    const [{ id } = { id: '' }] = await cloud.collection('users');
    const code = await mailedCode();
    await daysLater(days);
    vi.setSystemTime(Date.now() + days * DAY);
    // Registered as a clean-up so that the shifted date does not leak into the next row, even when
    // an expectation fails.
    onTestFinished(() => void vi.useRealTimers());

    const device = cloud.gateway();
    // Not awaited yet, because the rows part here: after one day the code opens the account, after
    // eight it has expired and a fresh reset is needed.
    const opening = confirmPasswordReset(device.auth, code, PASSWORD);
    if (teamsUnconfirmed) await expect(opening).rejects.toThrow('expired');
    const owner = teamsUnconfirmed
      ? await cloud.resetPassword('una', PASSWORD)
      : await opening.then(() => cloud.signIn({ email: emailOf('una'), password: PASSWORD }));
    // She may open the app only later.
    vi.setSystemTime(Date.now() + 7 * DAY);
    // The time of the password counts, not that of this call. Set on day 1 and opened on day 8, it
    // lies within the seven days and raises no question; set on day 8, it lies beyond them.
    await proveEmail(owner, { ...(await get(owner.user(id))), uid: id } as SessionUser);

    const record = (await get(owner.user(id))) ?? {};
    expect(record).toMatchObject({ groups: ['#HERS'], emailProof: { email: emailOf('una') } });
    // The new proof replaces the whole field, so the invited mark goes. Were it left, isNoted
    // would keep answering no.
    expect(record.emailProof).not.toHaveProperty('invited');
    expect(record.teamsUnconfirmed).toBe(teamsUnconfirmed);
    await update(owner.user(id), { username: 'Una '.repeat(1000) });
  },
);
