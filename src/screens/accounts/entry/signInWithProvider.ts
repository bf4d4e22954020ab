import { codeOf } from '@/core/data/errors/codeOf';
import {
  type AuthCredential,
  createCredentialForFacebookAlternative,
  createCredentialForFacebookLimited,
  createCredentialForGoogleAlternative,
  doSignInWithCredential,
} from '@/core/data/gateway/accounts';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import type { SignupCodeRecord } from '@/core/data/records/signupCode';
import type { UserRecord } from '@/core/data/records/user';
import { logAnalyticsEvent } from '@/core/platform/analytics';
import {
  askSocialProvider,
  type SocialProof,
  type SocialProvider,
} from '@/core/platform/phone/askSocialProvider';
import { AUTH_TEXTS } from '../authTexts';
import { applySignupCode } from '../codes/applySignupCode';
import { readWelcomeAnswers } from '../welcomeAnswers';
import { createMissingRecord, createRecord, identityOf, repairedBy } from './createRecord';
import { type Entrance, enter } from './enter';
import { loadDefaultSignUpData, type SignUpDefaults } from './loadDefaultSignUpData';
import { EntryError } from './problemOf';
import { readRecord } from './readRecord';
import { UpdateExistingUserSignUp, updateKnownRecord } from './updateKnownRecord';

function credentialOf(proof: SocialProof): AuthCredential {
  if ('accessToken' in proof) return createCredentialForFacebookAlternative(proof.accessToken);
  return proof.rawNonce
    ? createCredentialForFacebookLimited(proof.idToken, proof.rawNonce)
    : createCredentialForGoogleAlternative(proof.idToken);
}

export interface SocialOptions extends SignUpDefaults {
  /** A name chosen on a sign-up page. It wins over the provider's. */
  username?: string;
  /** What a sign-up page adds to an account that is known already. */
  installationSet?: UserRecord & SignupCodeRecord;
}

/** Sign-in and sign-up in one: the service tells whether the account is new. */
export function signInWithProvider(
  entrance: Entrance,
  provider: SocialProvider,
  options: SocialOptions = {},
): Promise<void> {
  const { gateway } = entrance;
  const chosenName = (options.username?.trim().length ?? 0) > 1 ? options.username?.trim() : undefined;

  async function steps() {
    const { account, isNewUser, signInMethod, providerName } = await signIn(gateway, provider);
    const { uid } = account;
    const known = isNewUser ? undefined : await readRecord(gateway, account);
    if (known) {
      const username = chosenName === known.username ? undefined : chosenName;
      await updateKnownRecord(gateway, uid, { ...installed(known, options.installationSet), username });
      return { uid, record: known };
    }

    const identity = await identityOf(gateway, account, isNewUser ? signInMethod : repairedBy(signInMethod));
    const record = {
      ...(await loadDefaultSignUpData(gateway, options)),
      ...options.installationSet?.newUser,
      ...identity,
      username: chosenName || (isNewUser && providerName) || identity.username,
    };
    logAnalyticsEvent('sign_up', identity.signInMethod, readWelcomeAnswers() ?? '');
    await (isNewUser ? createRecord : createMissingRecord)(gateway, uid, record);
    return { uid, record };
  }

  return enter(entrance, { activity: 'loading login', steps });
}

async function signIn(gateway: FirebaseGateway, provider: SocialProvider) {
  const answer = await askSocialProvider(provider);
  if (answer.status === 'cancelled') throw new EntryError(AUTH_TEXTS.ERROR_MSG_SOCIAL_CANCELLED);
  if (answer.status === 'failed') throw new EntryError(AUTH_TEXTS.ERROR_MSG_INVALID_CREDENTIAL);

  const credential = credentialOf(answer.proof);
  const signedIn = await doSignInWithCredential(gateway, credential).catch((error) => {
    const isInvalid = codeOf(error) === AUTH_TEXTS.ERROR_CODE_INVALID_CREDENTIAL;
    throw isInvalid ? new EntryError(AUTH_TEXTS.ERROR_MSG_INVALID_CREDENTIAL) : error;
  });
  return {
    ...signedIn,
    signInMethod: credential.signInMethod,
    providerName: answer.givenName || signedIn.profileName,
  };
}

/** A mere sign-in brings no set, and leaves the person's settings alone. */
function installed(known: UserRecord, set: SocialOptions['installationSet']) {
  if (!set) return {};
  const added = applySignupCode(known, set);
  const bringsNews =
    !(added.programs ?? known.programs)?.every((program) => known.programs?.includes(program)) ||
    (added.programCode ?? known.programCode) !== known.programCode;
  return { ...UpdateExistingUserSignUp(set), ...(bringsNews && added) };
}
