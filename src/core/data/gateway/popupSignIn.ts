/**
 * Sign-in through a provider's own page. The gateway starts without the machinery for it, which is large and makes
 * browsers load a script from Google before the first screen; whoever offers such a sign-in brings it along.
 */
import {
  type Auth,
  browserPopupRedirectResolver,
  FacebookAuthProvider,
  GoogleAuthProvider,
  getRedirectResult,
  OAuthProvider,
  reauthenticateWithPopup,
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

/** What the client's resolver can do, though its types don't say so. The journeys of `providerSignIn.spec.ts` watch it. */
interface Resolver {
  _initialize(auth: Auth): Promise<{ registerConsumer(consumer: object): void }>;
  _openPopup(...attempt: unknown[]): Promise<{ close(): void }>;
}

const ClientResolver = browserPopupRedirectResolver as unknown as new () => Resolver;
const resolver = new ClientResolver();
/** The client makes its own resolver out of a class, and gets the one that has started already. */
const STARTED = new Proxy(ClientResolver, { construct: () => resolver });

let closeWindow = () => {};
const openWindow = resolver._openPopup.bind(resolver);
resolver._openPopup = async (...attempt) => {
  const popup = await openWindow(...attempt);
  closeWindow = () => popup.close();
  return popup;
};

let noteAnswer = () => {};
/** Hears of the provider's answer along with the client, which then needs a while to turn it into a sign-in. */
const LISTENER = {
  filter: ['signInViaPopup'],
  eventId: null,
  onAuthEvent: () => noteAnswer(),
  onError: () => {},
};

/** The local cloud stands in for the script that the client would otherwise fetch from Google. */
async function resolverFor({ localCloud }: FirebaseGateway) {
  if (localCloud) await import(/* @vite-ignore */ `${localCloud}/emulator/gapi.js`);
  return STARTED;
}

/** Does all that needs the network before a window can open. In WebKit none opens once a tap has waited for that. */
export async function preparePopup(gateway: FirebaseGateway): Promise<void> {
  await resolverFor(gateway);
  (await resolver._initialize(gateway.auth)).registerConsumer(LISTENER);
}

/** Opens the provider's window at once, if `preparePopup` is through. After `onAnswer` nothing stops the sign-in. */
export function doSignInWithPopup({ auth }: FirebaseGateway, provider: Provider, onAnswer: () => void) {
  noteAnswer = onAnswer;
  return signInWithPopup(auth, PROVIDERS[provider](), STARTED).then(signedInBy);
}

/** Signs the same person in anew. Fails for anybody else. */
export const doProveWithPopup = async ({ auth }: FirebaseGateway, provider: Provider) => {
  if (auth.currentUser) await reauthenticateWithPopup(auth.currentUser, PROVIDERS[provider](), STARTED);
};

/** Takes a window away that may lie hidden behind others. The client itself notices that only seconds later. */
export const closePopup = () => closeWindow();

export const doSignInWithRedirect = async (gateway: FirebaseGateway, provider: Provider) =>
  signInWithRedirect(gateway.auth, PROVIDERS[provider](), await resolverFor(gateway));

/** The sign-in that a redirect has brought back, if there is one. */
export async function socialLoginRedirectResultListener(gateway: FirebaseGateway) {
  const result = await getRedirectResult(gateway.auth, await resolverFor(gateway));
  return result ? signedInBy(result) : undefined;
}
