/** Signing in and up. Failures reach the caller as the service's errors, with a `code` such as "auth/invalid-email". */
import {
  type AuthCredential,
  createUserWithEmailAndPassword,
  deleteUser,
  FacebookAuthProvider,
  GoogleAuthProvider,
  getAdditionalUserInfo,
  isSignInWithEmailLink,
  OAuthProvider,
  onAuthStateChanged,
  reauthenticateWithCredential,
  sendPasswordResetEmail,
  sendSignInLinkToEmail,
  fetchSignInMethodsForEmail as signInMethodsOf,
  signInWithCredential,
  signInWithEmailAndPassword,
  signInWithEmailLink,
  signOut,
  type User,
  type UserCredential,
} from 'firebase/auth';
import type { SessionUser } from '../records/user';
import type { FirebaseGateway } from './createGateway';

export type { AuthCredential };

/** What the sign-in service knows of a person. */
export type Account = Pick<SessionUser, 'uid' | 'email' | 'emailVerified' | 'providerData'>;

export interface SignedIn {
  account: Account;
  isNewUser: boolean;
  /** The name that a social provider knows the person by. */
  profileName?: string;
}

const accountOf = (user: User): Account => ({
  uid: user.uid,
  email: user.email ?? undefined,
  emailVerified: user.emailVerified,
  providerData: user.providerData.map(({ providerId, email }) => ({ providerId, email })),
});

export function signedInBy(result: UserCredential): SignedIn {
  const details = getAdditionalUserInfo(result);
  const { given_name: name = details?.profile?.name, email } = details?.profile ?? {};
  const account = accountOf(result.user);
  return {
    account: { ...account, email: account.email ?? (typeof email === 'string' ? email : undefined) },
    isNewUser: details?.isNewUser ?? false,
    profileName: typeof name === 'string' ? name : undefined,
  };
}

export const currentAccount = ({ auth }: FirebaseGateway): Account | undefined =>
  auth.currentUser ? accountOf(auth.currentUser) : undefined;

/** Reports the present state, then each change of account. A second sign-in of the same account is no change. */
export const checkSignIn = ({ auth }: FirebaseGateway, observer: (account: Account | undefined) => void) =>
  onAuthStateChanged(auth, (user) => observer(user ? accountOf(user) : undefined));

/**
 * Asks the service whether this device's sign-in still counts, and ends it here where it does not: by itself a device
 * learns that only within the hour. Afterwards account and token tell whether the address is proven by now.
 */
export async function renewSignIn({ auth }: FirebaseGateway): Promise<boolean> {
  try {
    await auth.currentUser?.reload();
    await auth.currentUser?.getIdToken(true);
  } catch (error) {
    if (auth.currentUser) throw error;
  }
  return auth.currentUser !== null;
}

/** An account and its first password are made together, but not in the same moment. */
const FIRST_PASSWORD_WITHIN_MS = 5000;

/** What the sign-in service knows of the account, and the client does not tell. */
export async function lookUpAccount(gateway: FirebaseGateway) {
  const { auth, localCloud } = gateway;
  const host = `${localCloud ? `${localCloud}/` : 'https://'}identitytoolkit.googleapis.com`;
  const response = await fetch(`${host}/v1/accounts:lookup?key=${auth.config.apiKey}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ idToken: await auth.currentUser?.getIdToken() }),
  });
  if (!response.ok) throw new Error(`The sign-in service answered ${response.status}`);
  const [{ createdAt, passwordUpdatedAt = 0, emailLinkSignin }] = (await response.json()).users;
  const isFirst = passwordUpdatedAt <= Number(createdAt) + FIRST_PASSWORD_WITHIN_MS;
  return {
    /** By a password, and not by a mailed link as well. */
    opensByPassword: checkAuthProvider(gateway).includes('password') && !emailLinkSignin,
    /** When it got its present password, in milliseconds, unless that is the first. */
    passwordChangedAt: isFirst ? undefined : (passwordUpdatedAt as number),
  };
}

/** The provider ids of the sign-ins that are linked to the current account. */
export const checkAuthProvider = (gateway: FirebaseGateway): string[] =>
  currentAccount(gateway)?.providerData.map(({ providerId }) => providerId) ?? [];

export const doCreateUserWithEmailAndPassword = (
  { auth }: FirebaseGateway,
  email: string,
  password: string,
) => createUserWithEmailAndPassword(auth, email, password).then(signedInBy);

export const doSignInWithEmailAndPassword = ({ auth }: FirebaseGateway, email: string, password: string) =>
  signInWithEmailAndPassword(auth, email, password).then(signedInBy);

export const doGenerateSignInWithEmailLink = (
  { auth }: FirebaseGateway,
  email: string,
  linkSettings: { url: string; handleCodeInApp: boolean },
) => sendSignInLinkToEmail(auth, email, linkSettings);

export const checkSignInWithEmailLink = ({ auth }: FirebaseGateway, link: string) =>
  isSignInWithEmailLink(auth, link);

export const doSignInWithEmailLink = ({ auth }: FirebaseGateway, email: string, link: string) =>
  signInWithEmailLink(auth, email, link).then(signedInBy);

export const doSignInWithCredential = ({ auth }: FirebaseGateway, credential: AuthCredential) =>
  signInWithCredential(auth, credential).then(signedInBy);

/** Signs the same person in anew. Fails for anybody else. */
export const doProveWithCredential = async ({ auth }: FirebaseGateway, credential: AuthCredential) => {
  if (auth.currentUser) await reauthenticateWithCredential(auth.currentUser, credential);
};

export const createCredentialForGoogleAlternative = (idToken: string): AuthCredential =>
  GoogleAuthProvider.credential(idToken);

export const createCredentialForFacebookAlternative = (accessToken: string): AuthCredential =>
  FacebookAuthProvider.credential(accessToken);

/** For an ID token in place of the access token. The token holds the nonce's SHA-256 hash. */
export const createCredentialForFacebookLimited = (idToken: string, rawNonce: string): AuthCredential =>
  new OAuthProvider('facebook.com').credential({ idToken, rawNonce });

export const createCredentialForApple = (idToken: string, rawNonce: string): AuthCredential =>
  new OAuthProvider('apple.com').credential({ idToken, rawNonce });

/** Always empty on a project that protects its addresses from enumeration. */
export const fetchSignInMethodsForEmail = ({ auth }: FirebaseGateway, email: string) =>
  signInMethodsOf(auth, email);

export const doPasswordReset = ({ auth }: FirebaseGateway, email: string) =>
  sendPasswordResetEmail(auth, email);

/** Ends the sign-in and nothing else. A person who leaves takes `doSignOut`, which also clears the device. */
export const endSignIn = ({ auth }: FirebaseGateway) => signOut(auth);

/** Deletes the account alone, without the person's data. The service wants a recent sign-in. */
export async function endAccount({ auth }: FirebaseGateway): Promise<void> {
  if (auth.currentUser) await deleteUser(auth.currentUser);
}
