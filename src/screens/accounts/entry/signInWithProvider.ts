import type { Account } from '@/core/data/gateway/accounts';
import { deleteField } from '@/core/data/gateway/database';
import { showNotice } from '@/core/data/notice';
import type { SignupCodeRecord } from '@/core/data/records/signupCode';
import type { UserRecord } from '@/core/data/records/user';
import { logAnalyticsEvent } from '@/core/platform/analytics';
import { forgetAnonymousPassword, loadAnonymousPassword } from '@/core/platform/anonymousPassword';
import type { SocialProvider } from '@/core/socialProviders';
import { AUTH_TEXTS } from '../authTexts';
import { applySignupCode } from '../codes/applySignupCode';
import { readWelcomeAnswers } from '../welcomeAnswers';
import { createMissingRecord, createRecord, identityOf, repairedBy } from './createRecord';
import { type Entrance, enter } from './enter';
import { enterAtProvider, unlessWithdrawn } from './enterAtProvider';
import { loadDefaultSignUpData, type SignUpDefaults } from './loadDefaultSignUpData';
import { readRecord } from './readRecord';
import { UpdateExistingUserSignUp, updateKnownRecord } from './updateKnownRecord';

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
    // This comes first, since a failure after the sign-in would leave an account without what the page gives.
    const pageDefaults =
      options.readPageCode && (await unlessWithdrawn(loadDefaultSignUpData(gateway, options)));
    const { account, isNewUser, profileName } = await enterAtProvider(gateway, provider);
    const { uid } = account;
    const signInMethod = `${provider}.com`;
    const known = isNewUser ? undefined : await readRecord(gateway, account);
    if (known) {
      const username = chosenName === known.username ? undefined : chosenName;
      const isTakenOver = hasLostOthers(account, known, signInMethod);
      await updateKnownRecord(gateway, uid, {
        ...installed(known, options.installationSet),
        username,
        ...(isTakenOver && { signInMethod, anonymousPassword: deleteField() }),
      });
      if (isTakenOver) {
        await loadAnonymousPassword(uid);
        await forgetAnonymousPassword(uid);
        showNotice(AUTH_TEXTS.passwordEnded);
      }
      return { uid, record: known };
    }

    const identity = await identityOf(gateway, account, isNewUser ? signInMethod : repairedBy(signInMethod));
    const record = {
      ...(pageDefaults ?? (await loadDefaultSignUpData(gateway, options))),
      ...options.installationSet?.newUser,
      ...identity,
      username: chosenName || (isNewUser && profileName) || identity.username,
    };
    logAnalyticsEvent('sign_up', identity.signInMethod, readWelcomeAnswers() ?? '');
    await (isNewUser ? createRecord : createMissingRecord)(gateway, uid, record);
    return { uid, record };
  }

  return enter(entrance, { activity: 'loading login', steps });
}

/**
 * Whoever proves an address takes over the account that somebody made with it and never proved: the service ends its
 * password and its other sign-ins. The record still names the old way, until the person has been told. An account that
 * an invitation has made never had another.
 */
const hasLostOthers = ({ providerData }: Account, known: UserRecord, signInMethod: string) =>
  !known.emailProof &&
  providerData.every(({ providerId }) => providerId === signInMethod) &&
  !known.signInMethod?.startsWith(signInMethod);

/** A mere sign-in brings no set, and leaves the person's settings alone. */
function installed(known: UserRecord, set: SocialOptions['installationSet']) {
  if (!set) return {};
  const added = applySignupCode(known, set);
  const bringsNews =
    !(added.programs ?? known.programs)?.every((program) => known.programs?.includes(program)) ||
    (added.programCode ?? known.programCode) !== known.programCode;
  return { ...UpdateExistingUserSignUp(known, set), ...(bringsNews && added) };
}
