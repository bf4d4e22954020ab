import { isLocalPage } from '../http/loopback';
import { newAccount, profileOf, withNewPassword, withSessionsEnded } from './Account';
import type { AuthCall } from './AuthCall';
import type { Action } from './createMailedCodes';
import { checkedEmail } from './credentials';
import type { Accounts } from './openAccounts';
import { refuse } from './refuse';

export const sendCode: AuthCall = (request, { accounts, sessions, codes, enumerationProtection, origin }) => {
  const { requestType = refuse('MISSING_REQ_TYPE'), continueUrl } = request;
  if (continueUrl && !isLocalPage(continueUrl)) refuse('UNAUTHORIZED_DOMAIN');
  const send = (to: string, account?: Action['account']) =>
    codes.send({ requestType, to, account, continueUrl }, origin);

  switch (requestType) {
    case 'PASSWORD_RESET': {
      const email = checkedEmail(request.email);
      const account = accounts.withEmail(email);
      if (account) send(email, account);
      else if (!enumerationProtection) refuse('EMAIL_NOT_FOUND');
      return { email };
    }
    case 'VERIFY_AND_CHANGE_EMAIL': {
      const account = sessions.caller(request.idToken, { recent: true });
      const newEmail = checkedEmail(request.newEmail);
      if (!accounts.withEmail(newEmail)) send(newEmail, account);
      else if (!enumerationProtection) refuse('EMAIL_EXISTS');
      return { email: account.email };
    }
    case 'VERIFY_EMAIL': {
      const account = sessions.caller(request.idToken);
      send(checkedEmail(account.email), account);
      return { email: account.email };
    }
    case 'EMAIL_SIGNIN': {
      if (!continueUrl) refuse('MISSING_CONTINUE_URI');
      const email = checkedEmail(request.email);
      send(email);
      return { email };
    }
  }
};

/** A code is void once the password or the address of its account has changed. */
export function accountFor({ account: then }: Action, accounts: Accounts) {
  const account = then && accounts.withUid(then.uid);
  return account && account.generation === then.generation ? account : refuse('INVALID_OOB_CODE');
}

/** Without a new password it only tells what a code is for. */
export const resetPassword: AuthCall = ({ oobCode, newPassword }, { accounts, codes, clock }) => {
  const action = codes.read(oobCode, newPassword === undefined ? undefined : ['PASSWORD_RESET']);
  if (newPassword !== undefined) {
    const account = accountFor(action, accounts);
    const renewed = withNewPassword(account, newPassword, clock);
    // As in Google's emulator, other sign-ins end too: whoever had the account before may have linked his own.
    accounts.save(withSessionsEnded({ ...renewed, emailVerified: true, identities: [] }));
    codes.spend(oobCode);
  }
  const { requestType, to, account } = action;
  return requestType === 'VERIFY_AND_CHANGE_EMAIL'
    ? { requestType, email: account?.email, newEmail: to }
    : { requestType, email: to };
};

export const applyCode: AuthCall = ({ oobCode }, { accounts, codes }) => {
  const action = codes.read(oobCode, ['VERIFY_EMAIL', 'VERIFY_AND_CHANGE_EMAIL']);
  const account = accountFor(action, accounts);
  const isChange = action.to !== account.email;
  if (isChange && accounts.withEmail(action.to)) refuse('EMAIL_EXISTS');

  const verified = { ...account, email: action.to, emailVerified: true };
  const saved = accounts.save(isChange ? withSessionsEnded(verified) : verified);
  codes.spend(oobCode);
  return profileOf(saved);
};

export const signInWithEmailLink: AuthCall = (request, { accounts, sessions, codes, clock }) => {
  const email = checkedEmail(request.email);
  if (codes.read(request.oobCode, ['EMAIL_SIGNIN']).to !== email) refuse('INVALID_EMAIL');
  const holder = accounts.withEmail(email);
  const known = request.idToken ? sessions.caller(request.idToken) : holder;
  if (holder && holder !== known) refuse('EMAIL_EXISTS');

  const account = known ?? newAccount(clock.now());
  const saved = accounts.save({ ...account, email, emailVerified: true, usesEmailLink: true });
  codes.spend(request.oobCode);
  return { isNewUser: !known, ...sessions.start(saved, 'password') };
};
