/*
 * Signs a person in at the chosen provider and reduces the outcome to granted, cancelled or
 * failed. The plugin is loaded on demand, initialised for that provider and logged out before the
 * matching login function runs and builds the proof. What fails along the way becomes an answer
 * instead of an exception, and the view port is put back in either case.
 */
import type { SocialLoginPlugin } from '@capgo/capacitor-social-login';
import { socialSettings } from '@/core/settings';
import type { SocialProvider } from '@/core/socialProviders';
import { attempt } from '../attempt';
import { randomCode } from '../chance';
import { rememberViewPort } from './rememberViewPort';

/** What proves to our own sign-in service that the provider has let the person in. */
export type SocialProof =
  | { provider: 'google'; idToken: string }
  | { provider: 'facebook'; accessToken: string }
  | { provider: 'facebook'; idToken: string; rawNonce: string };

type SocialAnswer =
  | { status: 'granted'; proof: SocialProof; givenName?: string }
  | { status: 'cancelled' }
  | { status: 'failed' };

/** Lets the person sign in at a provider, through the phone's plugin. */
export async function askSocialProvider(provider: SocialProvider): Promise<SocialAnswer> {
  const bringBackViewPort = rememberViewPort();
  try {
    const { SocialLogin } = await import('@capgo/capacitor-social-login');
    await SocialLogin.initialize({ [provider]: socialSettings[provider] });
    // Without this the plugin would take the last account again, unasked.
    await attempt('log out at the provider', () => SocialLogin.logout({ provider }));
    // The await keeps the login inside this try: without it a rejection would skip the catch, and
    // the view port would be restored while the login was still going on.
    return await LOGINS[provider](SocialLogin);
  } catch (error) {
    console.warn('The social sign-in failed', error);
    // typeof null is 'object' too, so the error itself is tested before `in`, which would throw on
    // null.
    const isCancelled =
      typeof error === 'object' && error && 'code' in error && error.code === 'USER_CANCELLED';
    return { status: isCancelled ? 'cancelled' : 'failed' };
  } finally {
    bringBackViewPort();
  }
}

const LOGINS = { google: logInAtGoogle, facebook: logInAtFacebook };

async function logInAtGoogle(plugin: SocialLoginPlugin): Promise<SocialAnswer> {
  const { result } = await plugin.login({ provider: 'google', options: {} });
  if (result.responseType === 'offline' || !result.idToken) return { status: 'failed' };
  const { idToken, profile } = result;
  const givenName = profile.givenName ?? undefined;
  return { status: 'granted', proof: { provider: 'google', idToken }, givenName };
}

async function logInAtFacebook(plugin: SocialLoginPlugin): Promise<SocialAnswer> {
  // Only its hash goes to the plugin; the raw value travels beside the ID token, so that the
  // token's nonce can be checked against it.
  const rawNonce = randomCode();
  const { result } = await plugin.login({
    provider: 'facebook',
    options: { permissions: ['email', 'public_profile'], nonce: await sha256(rawNonce) },
  });
  const { accessToken, idToken } = result;
  const provider = 'facebook';
  if (accessToken) return { status: 'granted', proof: { provider, accessToken: accessToken.token } };
  // An iPhone gives no more of somebody who does not allow apps to track them.
  return idToken ? { status: 'granted', proof: { provider, idToken, rawNonce } } : { status: 'failed' };
}

async function sha256(text: string) {
  const hash = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text));
  // Each byte takes two digits, so 10 gives 0a; without the padding the text would lose zeros.
  return Array.from(new Uint8Array(hash), (byte) => byte.toString(16).padStart(2, '0')).join('');
}
