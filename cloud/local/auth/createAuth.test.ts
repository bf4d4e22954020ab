import { emailOf, PASSWORD, testCloud } from '@testing/testCloud';
import {
  type Auth,
  createUserWithEmailAndPassword,
  deleteUser,
  EmailAuthProvider,
  FacebookAuthProvider,
  fetchSignInMethodsForEmail,
  GoogleAuthProvider,
  getAdditionalUserInfo,
  isSignInWithEmailLink,
  linkWithCredential,
  reauthenticateWithCredential,
  sendPasswordResetEmail,
  sendSignInLinkToEmail,
  signInWithCredential,
  signInWithEmailAndPassword,
  signInWithEmailLink,
  type User,
  unlink,
  updateEmail,
  updatePassword,
  verifyBeforeUpdateEmail,
} from 'firebase/auth';
import { doc, getDocFromServer } from 'firebase/firestore';
import { afterEach, describe, expect, test, vi } from 'vitest';
import type { Mail } from '../../backend/Backend';

type Cloud = ReturnType<typeof testCloud>;

const ANA = emailOf('ana');
const HOUR = 3_600_000;

const google = (sub: string, email: string, verified = true) =>
  GoogleAuthProvider.credential(JSON.stringify({ sub, email, email_verified: verified, name: 'Gina' }));
const providersOf = (user: User) => user.providerData.map(({ providerId }) => providerId).sort();
const outcomeOf = (attempt: Promise<unknown>) => attempt.then(() => 'ok').catch((error) => error.code);
const chooseNewPassword = (link: string, newPassword: string) =>
  fetch(link, { method: 'POST', body: new URLSearchParams({ newPassword }) });

async function signedInAna(cloud: Cloud) {
  const { auth, db } = (await cloud.person('ana')).gateway;
  return { auth, db, user: auth.currentUser as User };
}

async function newestLink(cloud: Cloud, to: string) {
  const [mail] = await cloud.outbox<Mail>();
  expect(mail?.to).toBe(to);
  return mail?.links[0]?.url ?? '';
}

const trySignIn = (cloud: Cloud, email: string, password: string) =>
  outcomeOf(cloud.signIn({ email, password }));

afterEach(() => {
  vi.useRealTimers();
});

describe.each([true, false])('with enumeration protection %s', (enumerationProtection) => {
  const cloud = testCloud({ enumerationProtection });

  test.each<[string, (auth: Auth, user: User) => Promise<unknown>, string, string?]>([
    [
      'the address in capitals',
      (auth) => signInWithEmailAndPassword(auth, ANA.toUpperCase(), PASSWORD),
      'ok',
    ],
    [
      'a wrong password',
      (auth) => signInWithEmailAndPassword(auth, ANA, 'mistaken'),
      'auth/invalid-credential',
      'auth/wrong-password',
    ],
    [
      'an unknown address',
      (auth) => signInWithEmailAndPassword(auth, 'no@example.com', PASSWORD),
      'auth/invalid-credential',
      'auth/user-not-found',
    ],
    [
      'a malformed address',
      (auth) => signInWithEmailAndPassword(auth, 'ana', PASSWORD),
      'auth/invalid-email',
    ],
    [
      'a second sign-up',
      (auth) => createUserWithEmailAndPassword(auth, ANA, 'another'),
      'auth/email-already-in-use',
    ],
    [
      'a short password',
      (auth) => createUserWithEmailAndPassword(auth, 'b@example.com', '12345'),
      'auth/weak-password',
    ],
    [
      'a reset for a stranger',
      (auth) => sendPasswordResetEmail(auth, 'no@example.com'),
      'ok',
      'auth/user-not-found',
    ],
    [
      'a direct change of address',
      (_, user) => updateEmail(user, 'new@example.com'),
      'auth/operation-not-allowed',
      'ok',
    ],
  ])('answers %s', async (_, attempt, whenProtected, otherwise = whenProtected) => {
    const { auth, user } = await signedInAna(cloud);
    expect(await outcomeOf(attempt(auth, user))).toBe(enumerationProtection ? whenProtected : otherwise);
    expect(await cloud.outbox()).toEqual([]);
  });

  test('lists the sign-in methods of an address only without it', async () => {
    const { auth } = await signedInAna(cloud);
    expect(await fetchSignInMethodsForEmail(auth, ANA)).toEqual(enumerationProtection ? [] : ['password']);
  });
});

describe('an account', () => {
  const cloud = testCloud();

  test('is new at sign-up, can sign in elsewhere, and is gone after its deletion', async () => {
    const created = await createUserWithEmailAndPassword(cloud.gateway().auth, ANA, PASSWORD);
    expect(getAdditionalUserInfo(created)?.isNewUser).toBe(true);
    const elsewhere = await signInWithEmailAndPassword(cloud.gateway().auth, ANA, PASSWORD);
    expect(elsewhere.user.uid).toBe(created.user.uid);
    expect(getAdditionalUserInfo(elsewhere)?.isNewUser).toBe(false);

    await deleteUser(created.user);
    expect(await trySignIn(cloud, ANA, PASSWORD)).toBe('auth/invalid-credential');
    expect(await outcomeOf(elsewhere.user.getIdToken(true))).toBe('auth/user-token-expired');
  });

  test('changes its password only after a recent sign-in, which ends the other sessions', async () => {
    const { user } = await signedInAna(cloud);
    const other = (await signInWithEmailAndPassword(cloud.gateway().auth, ANA, PASSWORD)).user;
    await cloud.setClock(new Date(Date.now() + HOUR));
    expect(await outcomeOf(updatePassword(user, 'brand new'))).toBe('auth/requires-recent-login');
    expect(await outcomeOf(deleteUser(user))).toBe('auth/requires-recent-login');

    await reauthenticateWithCredential(user, EmailAuthProvider.credential(ANA, PASSWORD));
    await updatePassword(user, 'brand new');
    expect(await trySignIn(cloud, ANA, 'brand new')).toBe('ok');
    expect(await outcomeOf(user.getIdToken(true))).toBe('ok');
    expect(await outcomeOf(other.getIdToken(true))).toBe('auth/user-token-expired');
  });

  test.each([72, -72])('stays signed in when the clock is moved by %i hours', async (hours) => {
    const { user, db } = await signedInAna(cloud);
    await cloud.setClock(new Date(Date.now() + hours * HOUR));
    expect((await getDocFromServer(doc(db, 'users/ana'))).exists()).toBe(true);
    await user.getIdToken(true);
    expect(await outcomeOf(user.reload())).toBe('ok');
  });

  test('gets a new password by the link in a mail, once, and loses all other sign-ins', async () => {
    const { auth, user } = await signedInAna(cloud);
    const strangers = google('g-9', 'stranger@example.com');
    await linkWithCredential(user, strangers);
    await sendPasswordResetEmail(auth, ANA);
    const olderLink = await newestLink(cloud, ANA);
    await sendPasswordResetEmail(auth, ANA);
    const link = await newestLink(cloud, ANA);

    expect(await (await chooseNewPassword(link, 'tiny')).text()).toContain('at least 6 characters');
    expect(await (await chooseNewPassword(link, 'brand new')).text()).toContain('Password changed');
    for (const spent of [link, olderLink])
      expect((await chooseNewPassword(spent, 'hijacked')).status).toBe(400);
    expect(await trySignIn(cloud, ANA, PASSWORD)).toBe('auth/invalid-credential');
    expect(await trySignIn(cloud, ANA, 'brand new')).toBe('ok');
    expect((await signInWithCredential(auth, strangers)).user.uid).not.toBe(user.uid);
  });

  test('keeps its password when the link has expired', async () => {
    await sendPasswordResetEmail((await signedInAna(cloud)).auth, ANA);
    await cloud.setClock(new Date(Date.now() + 2 * HOUR));
    const answer = await chooseNewPassword(await newestLink(cloud, ANA), 'too late');
    expect(await answer.text()).toContain('no longer works');
    expect(await trySignIn(cloud, ANA, PASSWORD)).toBe('ok');
  });

  test('moves to a new address once the link sent there is opened', async () => {
    const { user } = await signedInAna(cloud);
    await verifyBeforeUpdateEmail(user, 'new@example.com');
    expect(await trySignIn(cloud, 'new@example.com', PASSWORD)).toBe('auth/invalid-credential');

    await fetch(await newestLink(cloud, 'new@example.com'));
    const { auth } = await cloud.signIn({ email: 'new@example.com', password: PASSWORD });
    expect(auth.currentUser).toMatchObject({ uid: 'ana', emailVerified: true });
    expect(await trySignIn(cloud, ANA, PASSWORD)).toBe('auth/invalid-credential');
    expect(await outcomeOf(user.reload())).toBe('auth/user-token-expired');
  });

  test('signs in by an e-mail link, with the right address and once', async () => {
    const { auth } = cloud.gateway();
    await sendSignInLinkToEmail(auth, ANA, { url: `${cloud.url()}/welcome`, handleCodeInApp: true });
    const answer = await fetch(await newestLink(cloud, ANA), { redirect: 'manual' });
    const link = answer.headers.get('location') ?? '';
    expect(link).toContain('/welcome?');
    expect(isSignInWithEmailLink(auth, link)).toBe(true);

    expect(await outcomeOf(signInWithEmailLink(auth, 'other@example.com', link))).toBe('auth/invalid-email');
    expect((await signInWithEmailLink(auth, ANA, link)).user).toMatchObject({
      email: ANA,
      emailVerified: true,
    });
    expect(await outcomeOf(signInWithEmailLink(auth, ANA, link))).toBe('auth/invalid-action-code');
  });
});

describe('a provider', () => {
  const cloud = testCloud();

  test('makes an account at the first sign-in and finds it at the next', async () => {
    const credential = FacebookAuthProvider.credential(JSON.stringify({ sub: 'f1', name: 'Fay' }));
    const first = await signInWithCredential(cloud.gateway().auth, credential);
    const second = await signInWithCredential(cloud.gateway().auth, credential);
    expect(getAdditionalUserInfo(first)).toMatchObject({ isNewUser: true, profile: { name: 'Fay' } });
    expect(getAdditionalUserInfo(second)).toMatchObject({ isNewUser: false, providerId: 'facebook.com' });
    expect(second.user.uid).toBe(first.user.uid);
  });

  test('is linked, serves to re-authenticate, and is unlinked', async () => {
    const { user } = await signedInAna(cloud);
    const own = google('g1', 'gina@example.com');
    await linkWithCredential(user, own);
    expect(providersOf(user)).toEqual(['google.com', 'password']);
    expect(await outcomeOf(reauthenticateWithCredential(user, own))).toBe('ok');
    const strangers = google('g2', 'stranger@example.com');
    expect(await outcomeOf(reauthenticateWithCredential(user, strangers))).toBe('auth/user-mismatch');

    const ben = (await cloud.person('ben')).gateway.auth.currentUser as User;
    expect(await outcomeOf(linkWithCredential(ben, own))).toBe('auth/credential-already-in-use');

    await unlink(user, 'google.com');
    expect((await signInWithCredential(cloud.gateway().auth, own)).user.uid).not.toBe('ana');
  });

  test('can be joined by a password', async () => {
    const { user } = await signInWithCredential(cloud.gateway().auth, google('g1', ANA));
    await linkWithCredential(user, EmailAuthProvider.credential(ANA, PASSWORD));
    expect((await cloud.signIn({ email: ANA, password: PASSWORD })).auth.currentUser?.uid).toBe(user.uid);
  });

  test('opens the account of an address only if it has verified that address', async () => {
    await signedInAna(cloud);
    const { auth } = cloud.gateway();
    expect(await outcomeOf(signInWithCredential(auth, google('g1', ANA, false)))).toBe(
      'auth/account-exists-with-different-credential',
    );
    const { user } = await signInWithCredential(auth, google('g1', ANA));
    expect(user.uid).toBe('ana');
    expect(providersOf(user)).toEqual(['google.com']);
  });
});

describe('a token', () => {
  const cloud = testCloud();

  async function statusOfReading(uid: string, token: string) {
    const root = 'projects/demo-velmo/databases/(default)/documents';
    const answer = await fetch(`${cloud.url()}/v1/${root}:batchGet`, {
      method: 'POST',
      headers: { authorization: `Bearer ${token}` },
      body: JSON.stringify({ documents: [`${root}/users/${uid}`] }),
    });
    return answer.status;
  }

  test('opens the database only as it was issued, and only for an hour', async () => {
    const { user } = await signedInAna(cloud);
    const { token, claims } = await user.getIdTokenResult();
    const [header, , signature] = token.split('.');
    const asBen = Buffer.from(JSON.stringify({ ...claims, sub: 'ben' })).toString('base64url');

    expect(await statusOfReading('ana', token)).toBe(200);
    expect(await statusOfReading('ben', `${header}.${asBen}.${signature}`)).toBe(401);
    expect(await statusOfReading('ben', `${header}.${asBen}.`)).toBe(401);
    expect(await statusOfReading('ana', user.refreshToken)).toBe(401);

    vi.setSystemTime(Date.now() + 2 * HOUR);
    expect(await statusOfReading('ana', token)).toBe(401);
    expect(await statusOfReading('ana', await user.getIdToken())).toBe(200);
  });
});
