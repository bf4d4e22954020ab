/**
 * Sign-in through a provider's own page. The gateway starts without the machinery for it, which is large and makes
 * phone browsers load a script from Google before the first screen; each call here brings it along.
 */
import {
  browserPopupRedirectResolver,
  FacebookAuthProvider,
  GoogleAuthProvider,
  getRedirectResult,
  OAuthProvider,
  signInWithPopup,
  signInWithRedirect,
} from 'firebase/auth';
import { signedInBy } from './accounts';
import type { FirebaseGateway } from './createGateway';

const PROVIDERS = {
  google: () => new GoogleAuthProvider(),
  facebook: () => new FacebookAuthProvider().addScope('email'),
  apple: () => {
    const provider = new OAuthProvider('apple.com');
    provider.addScope('email');
    return provider.addScope('name');
  },
};

type Provider = keyof typeof PROVIDERS;

export const doSignInWithPopup = ({ auth }: FirebaseGateway, provider: Provider) =>
  signInWithPopup(auth, PROVIDERS[provider](), browserPopupRedirectResolver).then(signedInBy);

export const doSignInWithRedirect = ({ auth }: FirebaseGateway, provider: Provider) =>
  signInWithRedirect(auth, PROVIDERS[provider](), browserPopupRedirectResolver);

/** The sign-in that a redirect has brought back, if there is one. */
export async function socialLoginRedirectResultListener({ auth }: FirebaseGateway) {
  const result = await getRedirectResult(auth, browserPopupRedirectResolver);
  return result ? signedInBy(result) : undefined;
}
