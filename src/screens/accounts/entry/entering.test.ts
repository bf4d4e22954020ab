/*
 * Drives the ways in (e-mail sign-in, sign-up, provider sign-in) and the repair of records against
 * a test cloud. A typical test puts accounts and documents into the cloud, lets a visitor go
 * through one entrance, and then reads the stored record, the route history and the shared
 * `entryProgress` store. That store outlives a single test, so it is reset before each one. The
 * provider tests put the plugin's answers in place first, because the sign-in asks for them while
 * it runs.
 */
import type { FacebookLoginResponse, GoogleLoginResponse } from '@capgo/capacitor-social-login';
import { keepNothingOnDevice } from '@testing/keepNothingOnDevice';
import { phoneShell } from '@testing/phoneShell';
import { emailOf, PASSWORD, testCloud } from '@testing/testCloud';
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { currentAccount } from '@/core/data/gateway/accounts';
import { clearNotice, noticeStore } from '@/core/data/notice';
import { createSession } from '@/core/data/session/createSession';
import {
  CREATOR_CODE,
  coachesNewUserData,
  creatorNewUserData,
  defaultNewUserData,
} from '@/core/data/user/newUserData';
import { WAITING_AFTER_MS, WAITING_TEXT } from '@/core/data/whenWaiting';
import { keepAnonymousPassword, readAnonymousPassword } from '@/core/platform/anonymousPassword';
import { settings } from '@/core/settings';
import { AUTH_TEXTS } from '../authTexts';
import { readSignupCode } from '../codes/readSignupCode';
import { FAREWELLS } from '../farewells';
import { completeRecord } from './completeRecord';
import { createRecord, repairRecord } from './createRecord';
import type { Entrance } from './enter';
import { proveAtProvider } from './enterAtProvider';
import { closeEntryDialog, entryProgress } from './entryProgress';
import { repairOnArrival } from './repairOnArrival';
import { signInWithEmail } from './signInWithEmail';
import { signInWithProvider } from './signInWithProvider';
import { signUp } from './signUp';

const cloud = testCloud();
// The `true` replaces the state instead of merging into it. An `activity` left over from an
// earlier test would make `enter` open the dialog and return without signing in.
beforeEach(() => entryProgress.setState({ isDialogOpen: false }, true));

/** A device at the door: its session runs, and `history` notes where it is sent. */
function visitor() {
  const gateway = cloud.gateway();
  // The session gets the real repair, so an account without a record can be met by the session as
  // well as by the sign-in under test.
  const session = createSession(gateway, { repairRecord: (account) => repairRecord(gateway, account) });
  // `start()` runs at once. What it returns is called when the test ends, so the session doesn't
  // listen on into the next test.
  onTestFinished(session.start());
  const history: string[] = [];
  const entrance: Entrance = {
    gateway,
    session,
    loginType: 'normal',
    // A replaced route is noted with the word "replace" before it and a pushed one bare, so the
    // expectations can tell the two apart.
    navigate: (path, { replace }) => void history.push(replace ? `replace ${path}` : path),
  };
  // Looked up at every call, as nobody is signed in yet when the visitor is made. `record` relies
  // on this to find the document of whoever came in.
  const uid = () => currentAccount(gateway)?.uid;
  return { entrance, history, uid, record: () => cloud.document(`users/${uid()}`) };
}

const problem = () => entryProgress.getState().problem;
/** What the sign-up page of an edition brings along. */
const pageOf = ({ gateway }: Entrance, code: string) => ({
  // Handed over as a function and not as a result, so the read happens within the sign-in and its
  // failure is reported there.
  readPageCode: () => readSignupCode(gateway, code),
});
/**
 * Makes an account with no document under `users`. A test that needs a record puts one in
 * afterwards; the others see what the sign-in does about the gap.
 */
const accountOnly = (uid: string, password = PASSWORD) =>
  cloud.fixture({ accounts: [{ uid, email: emailOf(uid), password }] });

describe('e-mail sign-in', () => {
  test.each([
    [PASSWORD, PASSWORD],
    ['replaced by mail', undefined],
  ])('leaves of the generated password %j on the device: %j', async (generated, kept) => {
    // In the first row the generated password is the one that signs in, so it stays. In the second
    // the account has another password, so the kept one is of no more use and goes.
    await accountOnly('una');
    keepAnonymousPassword('una', generated);
    await signInWithEmail(visitor().entrance, emailOf('una'), PASSWORD);
    expect(readAnonymousPassword('una')).toBe(kept);
  });

  test('takes a generated password that was replaced by mail out of an old record', async () => {
    await accountOnly('una');
    await cloud.put({ 'users/una': { roles: ['default'], anonymousPassword: 'generated' } });
    await signInWithEmail(visitor().entrance, emailOf('una'), PASSWORD);
    // Polled, because the field may still be there when the sign-in returns.
    await expect.poll(() => cloud.document('users/una')).not.toHaveProperty('anonymousPassword');
  });

  test('gives a record with another address that of the sign-in', async () => {
    await accountOnly('una');
    await cloud.put({ 'users/una': { roles: ['default'], email: 'typed.by.staff@example.com' } });
    await signInWithEmail(visitor().entrance, emailOf('una'), PASSWORD);
    await expect.poll(() => cloud.document('users/una')).toMatchObject({ email: emailOf('una') });
  });

  test('takes a password with blanks, starts the session and sends the person on', async () => {
    // The blanks at both ends are part of the password. Trimming it anywhere on the way would make
    // this sign-in fail.
    await accountOnly('una', ' two words ');
    await cloud.put({ 'users/una': { roles: ['default'], onboardingDone: true } });
    const { entrance, history } = visitor();

    await signInWithEmail(entrance, emailOf('una'), ' two words ');

    // The profile takes the place of the sign-in page and home is pushed on top, so going back
    // from home doesn't lead to the form again.
    expect(history).toEqual(['replace /profile', '/home']);
    await expect.poll(() => entrance.session.getState().user?.uid).toBe('una');
  });

  // The second row shows that a single character counts as no password. The later rows use "xx" to
  // get past that check and reach the next one.
  test.each([
    ['', '', { message: 'Please add your email!' }],
    ['una@example.com', 'x', { message: 'Please add your password!' }],
    ['no address', 'xx', { message: AUTH_TEXTS.ERROR_MSG_INVALID_EMAIL }],
    [
      'nobody@example.com',
      'xx',
      { message: AUTH_TEXTS.ERROR_MSG_WRONG_PASSWORD, links: ['changePassword', 'createAccount'] },
    ],
  ])('turns down "%s" with "%s" in the form', async (email, password, expected) => {
    await signInWithEmail(visitor().entrance, email, password);
    // The whole state is compared: the `activity` has to be gone, and the dialog is closed because
    // the account has not changed and the form can still show the problem.
    expect(entryProgress.getState()).toEqual({ isDialogOpen: false, problem: expected });
  });

  test('creates the whole record where it is missing', async () => {
    await accountOnly('una');
    // What this code holds is laid over the defaults, which is why "winter" is expected after
    // `defaultNewUserData` below.
    await cloud.put({ 'signupCodes/RESET': { newUser: { userBatch: 'winter' } } });
    const { entrance, history, record } = visitor();

    await signInWithEmail(entrance, emailOf('una'), PASSWORD);

    // The account's provider is "password", which `repairRecord` words as "email login" before
    // `repairedBy` adds the rest. The start of the journey is a server time, so only its presence
    // can be checked.
    expect(await record()).toMatchObject({
      ...defaultNewUserData,
      userBatch: 'winter',
      username: 'Padawan',
      signInMethod: 'email login after undetected user data',
      journeyStartedAt: expect.anything(),
    });
    expect(history.at(-1)).toBe('/home');
  });

  test('gives the support account a name to answer with', async () => {
    // `identityOf` compares the uid with this setting. Any other account without a record would
    // get `NO_NAME`.
    await accountOnly(settings.supportAccountUid);
    await signInWithEmail(visitor().entrance, emailOf(settings.supportAccountUid), PASSWORD);
    expect(await cloud.document(`users/${settings.supportAccountUid}`)).toMatchObject({
      username: 'Support',
    });
  });

  test('signs out again where the record is refused', async () => {
    await accountOnly('una');
    // A role that the access rules don't know makes them turn down the write, although the sign-in
    // itself has worked.
    await cloud.put({ 'signupCodes/RESET': { newUser: { roles: ['no such role'] } } });
    const { entrance, history, uid } = visitor();

    await signInWithEmail(entrance, emailOf('una'), PASSWORD);

    expect(uid()).toBeUndefined();
    // The only route is the one from the `Refusal` branch of `enter`. The steps threw before
    // `routeAfterSignIn` could add the profile or home.
    expect(history).toEqual(['replace /signin']);
    expect(entryProgress.getState().refusal).toBe(AUTH_TEXTS.ERROR_MSG_RECORD_REFUSED);
  });

  test('finishes the deletion of an account that has outlived its data', async () => {
    await accountOnly('una');
    await cloud.put({ 'users/una': { username: 'DELETED ACCOUNT', email: 'DELETED ACCOUNT' } });
    const { entrance, history } = visitor();

    await signInWithEmail(entrance, emailOf('una'), PASSWORD);

    expect(history).toEqual(['replace /signin']);
    expect(entryProgress.getState().refusal).toBe(FAREWELLS.closed);
    // Being signed out would not be enough: the right password must fail too, which shows that the
    // account itself is gone.
    await expect(cloud.signIn({ email: emailOf('una'), password: PASSWORD })).rejects.toThrow();
  });

  test('names a failed read in the dialog, which outlives the form', async () => {
    await accountOnly('una');
    const { entrance } = visitor();
    await cloud.goOffline(entrance.gateway);

    await signInWithEmail(entrance, emailOf('una'), PASSWORD);

    // A failed e-mail sign-in normally closes the dialog. Here the uid has changed from nobody to
    // "una" before the read fails, so `formStays` is false and the dialog has to carry the
    // message.
    expect(entryProgress.getState()).toEqual({
      isDialogOpen: true,
      problem: { message: AUTH_TEXTS.ERROR_MSG_GETDEFAULTSETTING_FAILED },
    });
  });

  test('the repair leaves a record alone that has appeared meanwhile', async () => {
    const { gateway, user } = await cloud.person('una', { username: 'Una' });
    await repairRecord(gateway, user);
    // An exact comparison, so that one added field, such as `journeyStartedAt`, would show that
    // the transaction had written over the record it found.
    expect(await cloud.document('users/una')).toEqual({
      roles: ['default'],
      email: user.email,
      username: 'Una',
    });
  });
});

test('the failed repair of an account that arrives signed in is named once, and forgotten when it works', async () => {
  const { gateway, user } = await cloud.person('una');
  // Makes every request through `fetch` fail with an answer from the server, so the repair rejects
  // instead of waiting for a connection.
  const outage = vi.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    return Response.json({ error: { status: 'INVALID_ARGUMENT', message: 'Out of order' } }, { status: 400 });
  });

  await expect(repairOnArrival(gateway, user)).rejects.toThrow();
  expect(entryProgress.getState()).toMatchObject({ isDialogOpen: true, problem: {} });
  closeEntryDialog();
  await expect(repairOnArrival(gateway, user)).rejects.toThrow();
  // The second failure still rejects for the caller, but a dialog that the person has closed
  // doesn't come back for the same trouble.
  expect(entryProgress.getState().isDialogOpen).toBe(false);

  outage.mockRestore();
  await repairOnArrival(gateway, user);
  // The repair that works also clears the problem. Otherwise the old message would stay in the
  // store.
  expect(problem()).toBeUndefined();
});

test('half a record gets what it lacks, and keeps what it has', async () => {
  const own = { programs: ['#TEAM'], dialogueCounter: 9, emailNotifications: 'never' };
  const { gateway } = await cloud.person('una');
  // The empty `roles` count as a gap, and so does an object where the module should be. Both are
  // expected to end up with the template's value, while the three fields in `own` stay.
  await cloud.put({ 'users/una': { ...own, roles: [], currentLeadershipQuality: { a: 1 } } });

  await completeRecord(gateway, 'una');

  expect(await cloud.document('users/una')).toEqual({ ...defaultNewUserData, ...own });
});

describe('sign-up', () => {
  // The capitals in the address are deliberate: the record is expected to hold it in lower case.
  // The empty `code` stands for a field left blank.
  const ada = { username: 'Ada', email: 'Ada@Example.com', password: PASSWORD, code: '' };

  test('lays the defaults, the typed code and the answers over the template, without staff rights', async () => {
    // Both codes set `ctaText`, but only RESET sets `userBatch`. So "team" shows that the typed
    // code wins, and "reset" that the defaults still count where it says nothing.
    await cloud.put({
      'signupCodes/RESET': { newUser: { ctaText: 'reset', userBatch: 'reset' } },
      'signupCodes/#TEAM': {
        newUser: {
          ctaText: 'team',
          roles: ['COACHEE', 'ADMIN'],
          adminIntents: ['x'],
          adminValues: ['focus'],
        },
      },
    });
    // The answers wait on the device as one text with commas, and reach the record as a list of
    // two.
    sessionStorage.setItem('onboardingResponses', 'Student,Okay');
    const { entrance, history, record } = visitor();

    await signUp(entrance, { ...ada, code: '#TEAM', template: coachesNewUserData });

    // `withoutPrivileges` takes ADMIN out of the two roles and drops both admin fields. The list
    // is matched exactly, so the code's roles also replace those of the template instead of
    // joining them.
    expect(await record()).toMatchObject({
      currentCategory: 'people',
      userBatch: 'reset',
      ctaText: 'team',
      code: '#TEAM',
      roles: ['COACHEE'],
      email: 'ada@example.com',
      onboardingResponses: ['Student', 'Okay'],
    });
    expect(sessionStorage.getItem('onboardingResponses')).toBeNull();
    expect(history).toEqual(['replace /profile', '/onboardquick']);
  });

  test.each([
    ['UTC', true],
    ['Europe/London', undefined],
  ])('in the time zone %s sets muteAudio to %s', async (zone, muteAudio) => {
    // London keeps the same time as UTC in winter, so the offset alone could not tell the two rows
    // apart.
    vi.stubEnv('TZ', zone);
    const { entrance, record } = visitor();
    await signUp(entrance, ada);
    expect((await record())?.muteAudio).toBe(muteAudio);
  });

  // The last row lacks a name and has an unknown code. It gets the message about the code, so that
  // is checked before the missing name.
  test.each([
    [{ username: ' ' }, AUTH_TEXTS.ERROR_MSG_ADD_INFO],
    [{ password: 'abc' }, 'Password should be at least 6 characters.'],
    [{ username: '', code: '#NONE' }, AUTH_TEXTS.ERROR_MSG_INVALID_CODE],
  ])('makes no account of %j', async (fields, message) => {
    const { entrance, uid } = visitor();
    await signUp(entrance, { ...ada, ...fields });
    expect([problem()?.message, uid()]).toEqual([message, undefined]);
  });

  test('makes no account until the code of the page is read, and then one with what it gives', async () => {
    await cloud.put({ 'signupCodes/#ACME': { newUser: { programCode: '#ACME' } } });
    const { entrance, record, uid } = visitor();
    const press = () => signUp(entrance, { ...ada, ...pageOf(entrance, '#ACME') });
    await cloud.goOffline(entrance.gateway);
    await press();
    expect([problem()?.message, uid()]).toEqual([AUTH_TEXTS.ERROR_MSG_GETDEFAULTSETTING_FAILED, undefined]);

    await cloud.goOnline(entrance.gateway);
    // The same press works once the connection is back: the failed try has cleared its `activity`
    // and left no account behind.
    await press();
    expect(await record()).toMatchObject({ programCode: '#ACME' });
  });

  // The first code has no document and reads as undefined; the second has one without `newUser`.
  // Neither adds anything to the defaults, whereas an unknown code that was typed stops the
  // sign-up.
  test.each(['#GONE', '#BARE'])('a page with the code %s keeps nobody out', async (code) => {
    await cloud.put({ 'signupCodes/#BARE': {} });
    const { entrance, record } = visitor();
    await signUp(entrance, { ...ada, ...pageOf(entrance, code) });
    expect(await record()).toMatchObject({ ...defaultNewUserData, username: 'Ada' });
  });

  test('gives an anonymous tester one account, whose password only the device knows', async () => {
    const { entrance, record, uid } = visitor();
    const press = () => signUp(entrance, { ...ada, email: '', password: '', isAnonymous: true });
    // `enter` notes its activity before it first waits, so the later press finds it and merely
    // opens the dialog. Without that, two accounts would be made.
    await Promise.all([press(), press()]);

    const stored = await record();
    const password = readAnonymousPassword(uid() ?? '') ?? '';
    expect(await cloud.collection('users')).toHaveLength(1);
    expect(stored).toMatchObject({ anonymousSignup: true, emailNotifications: 'inactive' });
    expect(password).toHaveLength(32);
    expect(JSON.stringify(stored)).not.toContain(password);
    // Signing in anew proves that the password kept on the device is the real one, and not just a
    // text of the right length.
    await cloud.signIn({ email: String(stored?.email), password });
  });

  test('lets an anonymous tester in on a device that can keep nothing, and says so', async () => {
    keepNothingOnDevice();
    const { entrance, record } = visitor();
    await signUp(entrance, { ...ada, email: '', password: '', isAnonymous: true });
    expect(await record()).toMatchObject({ anonymousSignup: true });
    expect(noticeStore.getState().text).toContain('no room to keep your sign-in');
  });

  test('adds to a known account with the right password, and takes nothing from it', async () => {
    await cloud.person('ada', { groups: ['#OLD'], coachAccess: true, dialogueCounter: 9 });
    const { entrance, record } = visitor();

    await signUp(entrance, { ...ada, password: 'a wrong one' });
    // The address is taken, so the sign-up tries the password on the known account. The links
    // offer a way on for somebody who has forgotten that they signed up before.
    expect(problem()).toMatchObject({
      background: { links: ['logIn'] },
      message: AUTH_TEXTS.ERROR_MSG_WRONG_PASSWORD,
      links: ['changePassword'],
    });

    await signUp(entrance, { ...ada, template: coachesNewUserData });
    // The lists grow: "default" and "#OLD" stay in front of what the template adds. The counter
    // and the shared chats are kept, but `mobileNotifications` is set anew.
    expect(await record()).toMatchObject({
      username: 'Ada',
      roles: ['default', 'REMOTECOACH'],
      groups: ['#OLD', '#VELMOFORCOACHES'],
      coachAccess: true,
      dialogueCounter: 9,
      mobileNotifications: 'daily',
    });
  });

  test('adds to a known account whose old record holds a text in place of a list', async () => {
    // A text where a list belongs must not break the joining of the groups. The name and the new
    // role still have to arrive.
    await cloud.person('ada', { groups: '#OLD' });
    const { entrance, record } = visitor();
    await signUp(entrance, { ...ada, template: coachesNewUserData });
    expect(await record()).toMatchObject({ username: 'Ada', roles: ['default', 'REMOTECOACH'] });
  });

  test('shows a new team no chats that a known account shares with another', async () => {
    await cloud.person('ada', { groups: ['#OLD'], coachAccess: true });
    await cloud.put({ 'signupCodes/#TEAM': { newUser: { groups: ['#TEAM'] } } });
    const { entrance, record } = visitor();
    await signUp(entrance, { ...ada, code: '#TEAM' });
    // The template's group in the test before last left `coachAccess` true. A team that comes with
    // a code turns it off, so the new coach sees no chats that were shared with the old one.
    expect(await record()).toMatchObject({ groups: ['#OLD', '#TEAM'], coachAccess: false });
  });

  test('says that the record waits for the connection, and keeps the answers until it is stored', async () => {
    await accountOnly('una');
    const gateway = await cloud.signIn({ email: emailOf('una'), password: PASSWORD });
    await cloud.goOffline(gateway);
    sessionStorage.setItem('onboardingResponses', 'Student');

    // Set before the record is created, so that the timer for the waiting text is the faked one.
    // Just `setTimeout` is replaced, and the real one is back before the connection returns.
    vi.useFakeTimers({ toFake: ['setTimeout'] });
    // Not awaited yet: without a connection this promise stays open, and the test would hang here.
    const creation = createRecord(gateway, 'una', defaultNewUserData);
    vi.advanceTimersByTime(WAITING_AFTER_MS);
    vi.useRealTimers();
    expect(entryProgress.getState().remark).toBe(WAITING_TEXT);
    // `createRecord` forgets the answers after the write is through. Dropping them earlier would
    // lose them if the write never arrived.
    expect(sessionStorage.getItem('onboardingResponses')).toBe('Student');

    await cloud.goOnline(gateway);
    await creation;
    expect(await cloud.document('users/una')).toMatchObject({ onboardingResponses: ['Student'] });
  });
});

describe('social sign-in', () => {
  const phone = phoneShell();
  // The profile, turned into JSON, serves as the provider's token in the test cloud.
  // `email_verified` decides whether the address counts as proven.
  const gina = { sub: 'g-1', email: 'gina@example.com', email_verified: true, name: 'Gina Green' };

  /** What the provider's plugin answers once the person has chosen this profile. */
  function choose(provider: 'google' | 'facebook', profile: object, withoutTracking = false) {
    const token = JSON.stringify(profile);
    const nobody = { email: null, name: null, familyName: null, id: null, imageUrl: null };
    // Google gives the first name apart from the token, so `enterByPlugin` prefers "Gina". The
    // Facebook answer has no such field, and the name in the token, "Gina Green", is used.
    const atGoogle: GoogleLoginResponse = {
      accessToken: null,
      idToken: token,
      profile: { ...nobody, givenName: 'Gina' },
      responseType: 'online',
    };
    // A function, because the nonce is not known until the login is called. Without tracking there
    // is no access token, so `credentialOf` takes the branch that checks the ID token against this
    // nonce.
    const atFacebook = (nonce: string): Omit<FacebookLoginResponse, 'profile'> => ({
      accessToken: withoutTracking ? null : { token },
      idToken: withoutTracking ? JSON.stringify({ ...profile, nonce }) : null,
    });
    // Replaces the answers as a whole, so the last choice counts. A test that wants a failing
    // login has to set it after this.
    phone.answers = {
      'SocialLogin.initialize': {},
      'SocialLogin.logout': {},
      'SocialLogin.login': ({ options }: { options: { nonce: string } }) => ({
        provider,
        result: provider === 'google' ? atGoogle : atFacebook(options.nonce),
      }),
    };
  }

  const creatorPage = (entrance: Entrance) => ({
    ...pageOf(entrance, CREATOR_CODE),
    installationSet: creatorNewUserData,
  });

  test.each([
    ['google', 'Gina'],
    ['facebook', 'Gina Green'],
  ] as const)(
    'gives a new %s account the record of its page, and routes it once',
    async (provider, username) => {
      await cloud.put({ [`signupCodes/${CREATOR_CODE}`]: { newUser: { roles: ['COACHADMIN'] } } });
      const { entrance, history, record } = visitor();
      choose(provider, gina);

      await signInWithProvider(entrance, provider, creatorPage(entrance));

      expect(await record()).toMatchObject({
        username,
        roles: ['COACHADMIN'],
        signInMethod: `${provider}.com`,
      });
      // Exactly two entries: the session also notices the new account, but must not send the
      // person anywhere a second time.
      expect(history).toEqual(['replace /profile', '/home']);
    },
  );

  test('asks the provider only once the code of the page is read', async () => {
    const { entrance, uid } = visitor();
    choose('google', gina);
    await cloud.goOffline(entrance.gateway);
    await signInWithProvider(entrance, 'google', creatorPage(entrance));
    expect(problem()?.message).toBe(AUTH_TEXTS.ERROR_MSG_GETDEFAULTSETTING_FAILED);
    // No call has reached the plugin. Had the provider been asked first, the person would have
    // picked an account there for nothing.
    expect([phone.calls, uid()]).toEqual([[], undefined]);
  });

  test('lets a person in who allows no tracking, by a token made out to this one login', async () => {
    const { entrance, record } = visitor();
    choose('facebook', gina, true);
    await signInWithProvider(entrance, 'facebook');
    expect(await record()).toMatchObject({ username: 'Gina Green', signInMethod: 'facebook.com' });
  });

  test('tells an invited person nothing of an old password, as she never had one', async () => {
    // The notice store is shared by the tests, and an earlier one fills it. Without clearing it,
    // the check for no text could fail for a foreign reason.
    clearNotice();
    await cloud.put({
      'signupCodes/#HERS': {},
      'invitedUsers/gina': { code: '#HERS', email: gina.email, scheduledAt: new Date() },
    });
    // The invitation is scheduled for the present moment, so the clock moves on a second to put
    // that moment in the past.
    await cloud.setClock(new Date(Date.now() + 1000));
    const { entrance, record } = visitor();
    choose('google', gina);
    await signInWithProvider(entrance, 'google');
    expect(await record()).toMatchObject({ emailProof: { invited: true } });
    expect(noticeStore.getState().text).toBeUndefined();
  });

  test('proves there who is signed in, and takes nobody else for them', async () => {
    const { entrance, uid } = visitor();
    choose('facebook', gina, true);
    await signInWithProvider(entrance, 'facebook');
    const before = uid();

    await proveAtProvider(entrance.gateway, 'facebook');
    choose('facebook', { sub: 'u-1', email: 'ute@example.com' });
    // The code for another person is not in `MESSAGES`, so `inOurWords` passes the error on
    // unchanged and its own text can be matched.
    await expect(proveAtProvider(entrance.gateway, 'facebook')).rejects.toThrow('user-mismatch');
    expect(uid()).toBe(before);
  });

  test('changes a known account only from a sign-up page', async () => {
    const { entrance, record, uid } = visitor();
    choose('google', gina);
    await signInWithProvider(entrance, 'google');
    await cloud.change(`users/${uid()}`, { mobileNotifications: 'weekly' });

    // Without the data of a page this is a plain sign-in, so "weekly" must survive it. The next
    // one brings a page and a typed name, and may change both fields.
    await signInWithProvider(entrance, 'google');
    expect(await record()).toMatchObject({ mobileNotifications: 'weekly', username: 'Gina' });

    await signInWithProvider(entrance, 'google', { ...creatorPage(entrance), username: 'Gigi' });
    expect(await record()).toMatchObject({
      mobileNotifications: 'daily',
      username: 'Gigi',
      roles: ['default', 'COACHADMIN'],
    });
  });

  test.each([
    [
      'a cancelled login',
      () => {
        // This code marks a login that the person broke off, which has its own message. The plain
        // error in the next row counts as failed instead.
        phone.answers['SocialLogin.login'] = Object.assign(new Error('Login cancelled'), {
          code: 'USER_CANCELLED',
        });
      },
      AUTH_TEXTS.ERROR_MSG_SOCIAL_CANCELLED,
    ],
    [
      'no answer',
      () => {
        phone.answers['SocialLogin.login'] = new Error('Network error');
      },
      AUTH_TEXTS.ERROR_MSG_INVALID_CREDENTIAL,
    ],
    [
      'a profile without an address',
      () => choose('facebook', { sub: 'f-1' }),
      AUTH_TEXTS.ERROR_MSG_SOCIAL_FAILED,
    ],
    [
      "an unproven claim to somebody's address",
      () => choose('facebook', { sub: 'f-2', email: emailOf('una'), email_verified: false }),
      AUTH_TEXTS.ERROR_MSG_ACCOUNT_EXISTS,
    ],
  ])('lets nobody in after %s', async (_, happens, message) => {
    // The last row needs this account: its profile claims the same address without proof, and must
    // not get in by it.
    await accountOnly('una');
    const { entrance, uid } = visitor();
    // Fills in the answers for the plugin's other calls too. `happens` then replaces the login, or
    // chooses a different profile.
    choose('facebook', gina);
    happens();

    await signInWithProvider(entrance, 'facebook');

    // A missing address ends in a `Refusal`, which is kept under `refusal`; the other rows leave a
    // `problem`. Either place may hold the message.
    expect(problem()?.message ?? entryProgress.getState().refusal).toBe(message);
    expect([uid(), await cloud.collection('users')]).toEqual([undefined, []]);
  });
});
