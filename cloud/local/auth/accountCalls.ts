import { type Account, newAccount, profileOf, withNewPassword, withSessionsEnded } from './Account';
import type { AuthCall } from './AuthCall';
import { checkedEmail, hashPassword, isPassword } from './credentials';
import { applyCode } from './mailCalls';
import { refuse } from './refuse';

/** With an ID token, it adds address and password to that account instead of making a new one. */
export const signUp: AuthCall = (request, { accounts, sessions, clock }) => {
  const account = request.idToken ? sessions.caller(request.idToken) : newAccount(clock.now());
  const email = checkedEmail(request.email);
  const passwordHash = hashPassword(request.password);
  const holder = accounts.withEmail(email);
  if (holder && holder !== account) refuse('EMAIL_EXISTS');
  if (account.passwordHash) refuse('PROVIDER_ALREADY_LINKED');

  const emailVerified = account.emailVerified && account.email === email;
  const saved = accounts.save({ ...account, email, emailVerified, passwordHash });
  // By this kind the client knows that the account is new.
  const kind = request.idToken ? undefined : 'identitytoolkit#SignupNewUserResponse';
  return { kind, ...sessions.start(saved, 'password') };
};

export const signInWithPassword: AuthCall = (request, { accounts, sessions, enumerationProtection }) => {
  const account = accounts.withEmail(checkedEmail(request.email ?? ''));
  if (!request.password) refuse('MISSING_PASSWORD');
  if (account && isPassword(request.password, account.passwordHash)) {
    return { registered: true, ...sessions.start(account, 'password') };
  }
  if (enumerationProtection) refuse('INVALID_LOGIN_CREDENTIALS');
  return refuse(account ? 'INVALID_PASSWORD' : 'EMAIL_NOT_FOUND');
};

export const lookup: AuthCall = ({ idToken }, { sessions }) => ({
  users: [profileOf(sessions.caller(idToken))],
});

export const update: AuthCall = (request, context) => {
  if (request.oobCode) return applyCode(request, context);
  const { accounts, sessions } = context;
  const { password, displayName, photoUrl, deleteProvider = [] } = request;
  const changesCredentials = request.email !== undefined || password !== undefined;
  let account = sessions.caller(request.idToken, { recent: changesCredentials });

  const email = request.email === undefined ? undefined : checkedEmail(request.email);
  if (email && email !== account.email) {
    if (context.enumerationProtection) {
      refuse('OPERATION_NOT_ALLOWED : Please verify the new email before changing email.');
    }
    if (accounts.withEmail(email)) refuse('EMAIL_EXISTS');
    account = { ...account, email, emailVerified: false };
  }
  if (password !== undefined) account = withNewPassword(account, password, context.clock);
  if (displayName !== undefined) account = { ...account, displayName: displayName || undefined };
  if (photoUrl !== undefined) account = { ...account, photoUrl: photoUrl || undefined };
  account = deleteProvider.reduce(withoutProvider, account);

  if (!changesCredentials) return profileOf(accounts.save(account));
  const saved = accounts.save(withSessionsEnded(account));
  return { ...profileOf(saved), ...sessions.start(saved, 'password') };
};

function withoutProvider(account: Account, providerId: string): Account {
  return providerId === 'password'
    ? { ...account, passwordHash: undefined, usesEmailLink: undefined }
    : { ...account, identities: account.identities.filter((identity) => identity.providerId !== providerId) };
}

export const deleteAccount: AuthCall = ({ idToken }, { accounts, sessions }) => {
  accounts.remove(sessions.caller(idToken, { recent: true }).uid);
  return {};
};

export const listSignInMethods: AuthCall = ({ identifier }, { accounts, enumerationProtection }) => {
  const account = accounts.withEmail(checkedEmail(identifier));
  if (enumerationProtection || !account) return {};
  return {
    signinMethods: [
      ...(account.passwordHash ? ['password'] : []),
      ...(account.usesEmailLink ? ['emailLink'] : []),
      ...account.identities.map((identity) => identity.providerId),
    ],
  };
};
