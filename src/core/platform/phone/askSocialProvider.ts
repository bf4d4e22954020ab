import { settings } from '@/core/settings';
import { attempt } from '../attempt';
import { isBrowser } from '../flavour';
import { rememberViewPort } from './rememberViewPort';
import type { SocialPlugins } from './socialPlugins';

const CANCELLED = '4201';

export type SocialProvider = keyof SocialPlugins;
type SocialAnswer =
  { status: 'granted'; token: string; givenName?: string } | { status: 'cancelled' } | { status: 'failed' };

/** Lets the person sign in at a provider, through the phone's plugin. A browser has none, and gets "failed". */
export async function askSocialProvider(
  provider: SocialProvider,
  standIns?: SocialPlugins,
): Promise<SocialAnswer> {
  if (isBrowser() && !standIns) return { status: 'failed' };
  const bringBackViewPort = rememberViewPort();
  try {
    const { token, givenName } = await logIn(provider, standIns ?? (await phonePlugins()));
    return token ? { status: 'granted', token, givenName } : { status: 'failed' };
  } catch (error) {
    console.warn('The social sign-in failed', error);
    const errorCode = typeof error === 'object' && error && 'errorCode' in error && error.errorCode;
    return { status: String(errorCode) === CANCELLED ? 'cancelled' : 'failed' };
  } finally {
    bringBackViewPort();
  }
}

async function phonePlugins(): Promise<SocialPlugins> {
  const { GoogleSignIn, FacebookSignIn } = await import('./phonePlugins');
  return { google: GoogleSignIn, facebook: FacebookSignIn };
}

async function logIn(provider: SocialProvider, plugins: SocialPlugins) {
  // Without this the plugin would take the last account again, unasked.
  await attempt('log out at the provider', () => plugins[provider].logout());
  if (provider === 'facebook') {
    const { authResponse } = await plugins.facebook.login({ permissions: ['email', 'public_profile'] });
    return { token: authResponse?.accessToken };
  }
  const { accessToken, idToken, givenName } = await plugins.google.login({
    webClientId: settings.googleWebClientId,
  });
  return { token: accessToken && idToken, givenName };
}
