import { codeOf } from '@/core/data/errors/codeOf';
import { doSignInWithEmailAndPassword, fetchSignInMethodsForEmail } from '@/core/data/gateway/accounts';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import {
  forgetAnonymousPassword,
  loadAnonymousPassword,
  readAnonymousPassword,
} from '@/core/platform/anonymousPassword';
import { AUTH_TEXTS } from '../authTexts';
import { EntryError } from './problemOf';

const PROVIDER_HINTS = [
  ['google.com', AUTH_TEXTS.ERROR_MSG_SOCIAL_GOOGLE],
  ['apple.com', AUTH_TEXTS.ERROR_MSG_SOCIAL_APPLE],
  ['facebook.com', AUTH_TEXTS.ERROR_MSG_SOCIAL_FACEBOOK],
  ['microsoft.com', AUTH_TEXTS.ERROR_MSG_SOCIAL_MICROSOFT],
] as const;

/** A password is also wrong when the account has none: the failure then names the provider to take instead. */
export async function signInWithPassword(gateway: FirebaseGateway, email: string, password: string) {
  try {
    const { account } = await doSignInWithEmailAndPassword(gateway, email, password);
    // A tester may have chosen a password by mail. The generated one would go on filling the account dialogs.
    await loadAnonymousPassword(account.uid);
    const generated = readAnonymousPassword(account.uid);
    if (generated && generated !== password) await forgetAnonymousPassword(account.uid);
    return account;
  } catch (error) {
    if (codeOf(error) !== AUTH_TEXTS.ERROR_CODE_WRONG_PASSWORD) throw error;
    const methods = await fetchSignInMethodsForEmail(gateway, email).catch((): string[] => []);
    const hint = PROVIDER_HINTS.find(([provider]) => methods.includes(provider))?.[1];
    throw hint ? new EntryError(hint, { links: ['changePassword'] }) : error;
  }
}
