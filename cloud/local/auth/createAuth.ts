import type { Mail } from '@cloud/backend/Backend';
import type { FixtureAccount } from '../fixture';
import { checked, readForm, readJson } from '../http/body';
import { HttpError } from '../http/HttpError';
import { json } from '../http/Reply';
import type { Routes } from '../http/router';
import { newAccount, profileOf } from './Account';
import { type AuthCall, type AuthContext, AuthRequest } from './AuthCall';
import { deleteAccount, listSignInMethods, lookup, signInWithPassword, signUp, update } from './accountCalls';
import { actionPage } from './actionPage';
import { ACTION_PATH, createMailedCodes } from './createMailedCodes';
import { createSessions } from './createSessions';
import { checkedEmail, hashPassword } from './credentials';
import { resetPassword, sendCode, signInWithEmailLink } from './mailCalls';
import { openAccounts } from './openAccounts';
import { providerWindowRoutes } from './providerWindowRoutes';
import { refuse } from './refuse';
import { signInWithProvider } from './signInWithProvider';

const CALLS = new Map<string, AuthCall>([
  ['signUp', signUp],
  ['signInWithPassword', signInWithPassword],
  ['signInWithEmailLink', signInWithEmailLink],
  ['signInWithIdp', signInWithProvider],
  ['lookup', lookup],
  ['update', update],
  ['delete', deleteAccount],
  ['createAuthUri', listSignInMethods],
  ['sendOobCode', sendCode],
  ['resetPassword', resetPassword],
]);

const INVITATION_MILLISECONDS = 7 * 24 * 60 * 60 * 1000;

interface Options {
  dataDir?: string;
  clock: { now(): Date };
  sendMail(mail: Mail): void;
  enumerationProtection?: boolean;
}

/** Firebase Authentication, as far as the web client calls it. */
export function createAuth({ dataDir, clock, sendMail, enumerationProtection = true }: Options) {
  const accounts = openAccounts(dataDir);
  const sessions = createSessions(accounts, clock);
  const codes = createMailedCodes(clock, sendMail);
  const contextAt = ({ origin }: URL): AuthContext => ({
    accounts,
    sessions,
    codes,
    clock,
    enumerationProtection,
    origin,
  });

  const routes: Routes = {
    'POST /identitytoolkit.googleapis.com/v1/accounts:*': async ({ request, url, rest }) => {
      const call =
        CALLS.get(rest) ?? refuse(`OPERATION_NOT_ALLOWED : The local cloud does not offer ${rest}.`);
      return json(call(checked(AuthRequest, await readJson(request)), contextAt(url)));
    },
    'POST /securetoken.googleapis.com/v1/token': async ({ request }) =>
      json(sessions.refresh((await readForm(request)).get('refresh_token') ?? '')),
    [`GET ${ACTION_PATH}`]: ({ url }) => actionPage(url, contextAt(url)),
    [`POST ${ACTION_PATH}`]: async ({ request, url }) =>
      actionPage(url, contextAt(url), (await readForm(request)).get('newPassword') ?? ''),
    ...providerWindowRoutes(accounts),
  };

  /** Adds accounts, in place of those with the same uid. With `clear`, no others remain. */
  function load(given: FixtureAccount[], clear = false) {
    const loaded = given.map(({ uid, email, emailVerified = false, password }) =>
      newAccount(clock.now(), {
        uid,
        email: checkedEmail(email),
        emailVerified,
        passwordHash: hashPassword(password),
      }),
    );
    const others = clear ? [] : accounts.all().filter(({ uid }) => !given.some((one) => one.uid === uid));
    const next = [...others, ...loaded];
    const clash = loaded.find(({ uid, email }) =>
      next.some((other) => other.email === email && other.uid !== uid),
    );
    if (clash) throw new HttpError(400, `Two accounts would have the address ${clash.email}.`);
    accounts.replaceAll(next);
    if (clear) codes.clear();
  }

  const forDuties = {
    uidOf: (email: string) => accounts.withEmail(email.toLowerCase())?.uid,
    signInOf(uid: string) {
      const account = accounts.withUid(uid);
      if (!account?.email || profileOf(account).providerUserInfo.length === 0) return undefined;
      return { email: account.email, isProven: account.emailVerified };
    },
    prepare(email: string, origin: string) {
      const account = newAccount(clock.now(), { email: checkedEmail(email) });
      // The code is worth nothing until its account is saved.
      const action = { requestType: 'PASSWORD_RESET', to: email, account } as const;
      const passwordLink = codes.issue(action, origin, INVITATION_MILLISECONDS);
      return {
        uid: account.uid,
        passwordLink,
        open: () => void accounts.save(account),
        discard: () => accounts.remove(account.uid),
      };
    },
  };

  return { routes, load, forDuties, readToken: sessions.readToken };
}
