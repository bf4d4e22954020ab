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

/** The local cloud stands in for the script that the client would otherwise fetch from Google. */
async function resolverFor({ localCloud }: FirebaseGateway) {
  if (localCloud) await import(/* @vite-ignore */ `${localCloud}/emulator/gapi.js`);
  return browserPopupRedirectResolver;
}

export const doSignInWithPopup = async (gateway: FirebaseGateway, provider: Provider) =>
  signedInBy(await signInWithPopup(gateway.auth, PROVIDERS[provider](), await resolverFor(gateway)));

export const doSignInWithRedirect = async (gateway: FirebaseGateway, provider: Provider) =>
  signInWithRedirect(gateway.auth, PROVIDERS[provider](), await resolverFor(gateway));

/** The sign-in that a redirect has brought back, if there is one. */
export async function socialLoginRedirectResultListener(gateway: FirebaseGateway) {
  const result = await getRedirectResult(gateway.auth, await resolverFor(gateway));
  return result ? signedInBy(result) : undefined;
}
