import { createHash } from 'node:crypto';
import * as v from 'valibot';
import { type Account, type Identity, newAccount, withSessionsEnded } from './Account';
import type { AuthCall } from './AuthCall';
import { refuse } from './refuse';

/** No real provider can be asked here, so a provider's token is the profile itself, as JSON. */
const ProviderToken = v.pipe(
  v.string(),
  v.parseJson(),
  v.looseObject({
    sub: v.string(),
    email: v.optional(v.pipe(v.string(), v.toLowerCase())),
    email_verified: v.optional(v.boolean(), false),
    name: v.optional(v.string()),
    given_name: v.optional(v.string()),
    picture: v.optional(v.string()),
    /** The hash of the nonce that the app must show with the token. */
    nonce: v.optional(v.string()),
  }),
);

function readCredential(postBody: string) {
  const form = new URLSearchParams(postBody);
  const providerId = form.get('providerId') ?? refuse('INVALID_CREDENTIAL_OR_PROVIDER_ID');
  const token = v.safeParse(ProviderToken, form.get('id_token') ?? form.get('access_token'));
  if (!token.success)
    refuse('INVALID_IDP_RESPONSE : The local cloud takes a JSON profile with "sub" as token.');

  const { sub, email, email_verified, name, picture, nonce } = token.output;
  const shown = createHash('sha256').update(form.get('nonce') ?? '');
  if (nonce && shown.digest('hex') !== nonce) refuse('MISSING_OR_INVALID_NONCE');

  const identity: Identity = { providerId, rawId: sub, email, displayName: name, photoUrl: picture };
  const answer = {
    ...identity,
    federatedId: sub,
    rawUserInfo: JSON.stringify({ id: sub, ...token.output }),
    oauthIdToken: form.get('id_token') ?? undefined,
    oauthAccessToken: form.get('access_token') ?? undefined,
  };
  return { identity, isVerified: email_verified, answer };
}

/** Signs in with Google, Facebook or Apple; with an ID token, it links the provider to that account. */
export const signInWithProvider: AuthCall = (request, { accounts, sessions, clock }) => {
  const { identity, isVerified, answer } = readCredential(request.postBody ?? '');
  const owner = accounts.withIdentity(identity);
  const emailHolder = identity.email ? accounts.withEmail(identity.email) : undefined;

  function signIn(account: Account, isNewUser = false) {
    const saved = accounts.save(withIdentity(account, identity, isVerified));
    return { ...answer, isNewUser, ...sessions.start(saved, identity.providerId) };
  }

  // Conflicts are answered with status 200, so that the client can hand the credential on with the error.
  if (request.idToken) {
    const caller = sessions.caller(request.idToken);
    if (owner && owner !== caller) return { ...answer, errorMessage: 'FEDERATED_USER_ID_ALREADY_LINKED' };
    if (emailHolder && emailHolder !== caller) return { ...answer, errorMessage: 'EMAIL_EXISTS' };
    return signIn(caller);
  }
  if (owner) return signIn(owner);
  // A stranger tries to re-authenticate. USER_NOT_FOUND would sign the present person out.
  if (request.autoCreate === false) refuse('EMAIL_NOT_FOUND');
  if (!emailHolder) return signIn(newAccount(clock.now(), { email: identity.email }), true);
  if (!isVerified) return { ...answer, needConfirmation: true };
  if (emailHolder.emailVerified) return signIn(emailHolder);
  // Whoever made this account never proved the address, and loses it to the person who does.
  return signIn(withSessionsEnded({ ...emailHolder, passwordHash: undefined, identities: [] }));
};

function withIdentity(account: Account, identity: Identity, isVerified: boolean): Account {
  return {
    ...account,
    emailVerified:
      account.emailVerified || (isVerified && !!account.email && account.email === identity.email),
    displayName: account.displayName ?? identity.displayName,
    photoUrl: account.photoUrl ?? identity.photoUrl,
    identities: [...account.identities.filter((own) => own.providerId !== identity.providerId), identity],
  };
}
