import { codeOf } from '@/core/data/errors/codeOf';
import {
  type AuthCredential,
  createCredentialForFacebookAlternative,
  createCredentialForFacebookLimited,
  createCredentialForGoogleAlternative,
  doProveWithCredential,
  doSignInWithCredential,
  type SignedIn,
} from '@/core/data/gateway/accounts';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { loadPatiently } from '@/core/platform/connection/loadPatiently';
import { isBrowser } from '@/core/platform/flavour';
import { askSocialProvider, type SocialProof } from '@/core/platform/phone/askSocialProvider';
import type { SocialProvider } from '@/core/socialProviders';
import { AUTH_TEXTS } from '../authTexts';
import { entryProgress } from './entryProgress';
import { EntryError, Withdrawal } from './problemOf';

const MESSAGES: Record<string, string> = {
  'auth/popup-closed-by-user': AUTH_TEXTS.ERROR_MSG_SOCIAL_CANCELLED,
  'auth/user-cancelled': AUTH_TEXTS.ERROR_MSG_SOCIAL_CANCELLED,
  'auth/popup-blocked': AUTH_TEXTS.ERROR_MSG_SOCIAL_BLOCKED,
  [AUTH_TEXTS.ERROR_CODE_INVALID_CREDENTIAL]: AUTH_TEXTS.ERROR_MSG_INVALID_CREDENTIAL,
  // These three are for those who run the app: the provider or the host is missing in the console, or Google's script
  // did not load.
  'auth/operation-not-allowed': AUTH_TEXTS.ERROR_MSG_INVALID_CREDENTIAL,
  'auth/unauthorized-domain': AUTH_TEXTS.ERROR_MSG_INVALID_CREDENTIAL,
  'auth/internal-error': AUTH_TEXTS.ERROR_MSG_INVALID_CREDENTIAL,
};

/** Signs the person in with Google or Facebook: in a browser in the provider's own window, on a phone by its plugin. */
export const enterAtProvider = (gateway: FirebaseGateway, provider: SocialProvider): Promise<SignedIn> =>
  inOurWords(() => (isBrowser() ? enterByWindow(gateway, provider) : enterByPlugin(gateway, provider)));

/** Lets the person who is signed in prove there that it is still they. */
export const proveAtProvider = (gateway: FirebaseGateway, provider: SocialProvider): Promise<void> =>
  inOurWords(async () => {
    if (isBrowser()) return (await prepareWindows(gateway)).doProveWithPopup(gateway, provider);
    await doProveWithCredential(gateway, credentialOf((await askByPlugin(provider)).proof));
  });

async function inOurWords<T>(ask: () => Promise<T>): Promise<T> {
  try {
    return await ask();
  } catch (error) {
    const message = MESSAGES[codeOf(error)];
    if (!message) throw error;
    console.warn('The social sign-in failed', error);
    throw new EntryError(message);
  }
}

type Windows = typeof import('@/core/data/gateway/popupSignIn');
let windows: Promise<Windows> | undefined;

/** For a form that offers these sign-ins: what their windows need comes before the tap that opens one. */
export function prepareWindows(gateway: FirebaseGateway): Promise<Windows> {
  windows ??= loadPatiently(() => import('@/core/data/gateway/popupSignIn')).then(async (loaded) => {
    await loaded.preparePopup(gateway);
    return loaded;
  });
  windows.catch(() => {
    windows = undefined;
  });
  return windows;
}

async function enterByWindow(gateway: FirebaseGateway, provider: SocialProvider) {
  const { doSignInWithPopup, closePopup } = await unlessWithdrawn(prepareWindows(gateway));
  return unlessWithdrawn(doSignInWithPopup(gateway, provider, forbidWithdrawal), closePopup);
}

const forbidWithdrawal = () => entryProgress.setState({ withdraw: undefined });

/** Waits for a step before the sign-in. Who closes the dialog meanwhile has given up, and `stop` clears away. */
export async function unlessWithdrawn<T>(step: Promise<T>, stop = () => {}): Promise<T> {
  const withdrawal = new Promise<never>((_, reject) => {
    const withdraw = () => {
      stop();
      reject(new Withdrawal());
    };
    entryProgress.setState({ withdraw });
  });
  try {
    return await Promise.race([step, withdrawal]);
  } finally {
    forbidWithdrawal();
  }
}

async function enterByPlugin(gateway: FirebaseGateway, provider: SocialProvider) {
  const { proof, givenName } = await askByPlugin(provider);
  const signedIn = await doSignInWithCredential(gateway, credentialOf(proof));
  return { ...signedIn, profileName: givenName || signedIn.profileName };
}

async function askByPlugin(provider: SocialProvider) {
  const answer = await askSocialProvider(provider);
  if (answer.status === 'cancelled') throw new EntryError(AUTH_TEXTS.ERROR_MSG_SOCIAL_CANCELLED);
  if (answer.status === 'failed') throw new EntryError(AUTH_TEXTS.ERROR_MSG_INVALID_CREDENTIAL);
  return answer;
}

function credentialOf(proof: SocialProof): AuthCredential {
  if (proof.provider === 'google') return createCredentialForGoogleAlternative(proof.idToken);
  return 'accessToken' in proof
    ? createCredentialForFacebookAlternative(proof.accessToken)
    : createCredentialForFacebookLimited(proof.idToken, proof.rawNonce);
}
