/*
 * Turns a filled-in sign-up form into an account and its record. The record is composed first,
 * then the account is created, then the record is stored under the new uid. When the address is
 * taken, the same input serves as a sign-in instead, and the account found is extended or given
 * its missing record. Progress and problems on that second way go through the shared entryProgress
 * store.
 */
import { codeOf } from '@/core/data/errors/codeOf';
import { doCreateUserWithEmailAndPassword } from '@/core/data/gateway/accounts';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { showNotice } from '@/core/data/notice';
import type { UserRecord } from '@/core/data/records/user';
import { logAnalyticsEvent } from '@/core/platform/analytics';
import { keepAnonymousPassword } from '@/core/platform/anonymousPassword';
import { randomCode } from '@/core/platform/chance';
import { now } from '@/core/platform/clock';
import { settings } from '@/core/settings';
import { AUTH_TEXTS } from '../authTexts';
import { readSignupCode } from '../codes/readSignupCode';
import { readWelcomeAnswers } from '../welcomeAnswers';
import { createMissingRecord, createRecord } from './createRecord';
import { type Entrance, enter } from './enter';
import { entryProgress, type Problem } from './entryProgress';
import { loadDefaultSignUpData, type SignUpDefaults } from './loadDefaultSignUpData';
import { EntryError, problemOf } from './problemOf';
import { readRecord } from './readRecord';
import { signInWithPassword } from './signInWithPassword';
import { UpdateExistingUserSignUp, updateKnownRecord } from './updateKnownRecord';

const ADDRESS_TAKEN: string[] = [AUTH_TEXTS.ERROR_CODE_ACCOUNT_EXISTS, AUTH_TEXTS.ERROR_CODE_EMAIL_IN_USE];
const ALREADY_MET: Problem = { message: AUTH_TEXTS.ERROR_MSG_ALREADY_MET, links: ['logIn'] };
const PASSWORD_NOT_KEPT =
  'This device has no room to keep your sign-in. To keep this account, add your email and a password in your profile before you close the app.';

export interface SignUpFields {
  username: string;
  email: string;
  password: string;
  code: string;
}

type Application = SignUpFields & SignUpDefaults & { isAnonymous?: boolean };

/** The one submit of all sign-up forms. An anonymous tester needs only a name. */
export function signUp(entrance: Entrance, typed: Application): Promise<void> {
  // The credentials are made once, before the steps, because the record and the account must carry
  // the same address. Spread last, they replace whatever the form held in these fields.
  const application = { ...typed, ...(typed.isAnonymous && anonymousCredentials()) };
  return enter(entrance, {
    activity: 'creating account',
    async steps() {
      // This has to come before the account is created: a wrong code or a missing field then fails
      // while there is nothing to undo.
      const record = await newRecord(entrance.gateway, application);
      return { uid: await createUserWithEmail(entrance.gateway, application, record), record };
    },
  });
}

const anonymousCredentials = () => ({
  email: `anonymous${now().getTime()}@${settings.mailDomain}`,
  password: randomCode(),
});

async function newRecord(gateway: FirebaseGateway, application: Application): Promise<UserRecord> {
  const { email, password, code, isAnonymous } = application;
  const username = application.username.trim();
  const typedCode = code ? await readSignupCode(gateway, code) : undefined;
  if (code && !typedCode) throw new EntryError(AUTH_TEXTS.ERROR_MSG_INVALID_CODE);
  if (!username || !email || !password) throw new EntryError(AUTH_TEXTS.ERROR_MSG_ADD_INFO);
  // Later spreads win: the code's newUser overrides the defaults, and the typed name and address
  // override both.
  return {
    ...(await loadDefaultSignUpData(gateway, application)),
    ...(typedCode && { code, ...typedCode.newUser }),
    username,
    email: email.toLowerCase(),
    ...(isAnonymous && { anonymousSignup: true, emailNotifications: 'inactive' }),
  };
}

async function createUserWithEmail(gateway: FirebaseGateway, application: Application, record: UserRecord) {
  const { email, password, isAnonymous } = application;
  const created = await doCreateUserWithEmailAndPassword(gateway, email.toLowerCase(), password).catch(
    (error) => {
      // For a taken address the handler returns undefined, which leaves created empty and leads to
      // signUpAgain. Other failures go on to the caller.
      if (!ADDRESS_TAKEN.includes(codeOf(error))) throw error;
    },
  );
  if (!created) return signUpAgain(gateway, application, record);

  const { uid } = created.account;
  // A password that can't be kept does not stop the sign-up; the person only gets a notice.
  if (isAnonymous && !(await keepAnonymousPassword(uid, password))) showNotice(PASSWORD_NOT_KEPT);
  logAnalyticsEvent('sign_up', isAnonymous ? 'anonymous' : 'email', readWelcomeAnswers() ?? '');
  await createRecord(gateway, uid, record);
  return uid;
}

/** The address has an account already. With its password, the person gets in all the same. */
async function signUpAgain(gateway: FirebaseGateway, application: Application, record: UserRecord) {
  // The generated address comes from the clock, so two testers in the same millisecond would share
  // it. The random password belongs to this attempt alone, so no sign-in is tried with it.
  if (application.isAnonymous) throw new EntryError(ALREADY_MET.message, ALREADY_MET);
  entryProgress.setState({ problem: ALREADY_MET });
  const account = await signInWithPassword(gateway, application.email, application.password).catch(
    (error) => {
      const { message, links } = problemOf(error);
      // Creating an account has just failed for this address, so that link is dropped: a failure
      // offering changePassword and createAccount keeps only changePassword.
      throw new EntryError(message, {
        links: links?.filter((link) => link !== 'createAccount'),
        background: ALREADY_MET,
      });
    },
  );
  // The sign-in has worked, so the problem gives way to a remark while the record is still being
  // read and written.
  entryProgress.setState({ problem: undefined, remark: AUTH_TEXTS.ERROR_MSG_ACCOUNT_EXISTS });
  const known = await readRecord(gateway, account, application.password);
  if (known) {
    // Groups and programs are added to those the person has, while the name typed now replaces the
    // old one.
    await updateKnownRecord(gateway, account.uid, {
      ...UpdateExistingUserSignUp(known, record),
      username: record.username,
    });
  } else {
    await createMissingRecord(gateway, account.uid, record);
  }
  return account.uid;
}
