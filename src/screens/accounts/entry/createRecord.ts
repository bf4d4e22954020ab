import { type Account, currentAccount } from '@/core/data/gateway/accounts';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { merge, serverTimestamp, transaction } from '@/core/data/gateway/database';
import type { UserRecord } from '@/core/data/records/user';
import { emailProofOf } from '@/core/data/session/proveEmail';
import { NO_NAME } from '@/core/data/user/names';
import { settings } from '@/core/settings';
import { AUTH_TEXTS } from '../authTexts';
import { forgetWelcomeAnswers, readWelcomeAnswers } from '../welcomeAnswers';
import { loadDefaultSignUpData } from './loadDefaultSignUpData';
import { refuse, storeRecord } from './storeRecord';

function firstFields(gateway: FirebaseGateway, record: UserRecord) {
  const onboardingResponses = readWelcomeAnswers() ?? record.onboardingResponses;
  // Nobody was here before, so whoever comes with a proven address joins the team of the page unasked.
  const proof = emailProofOf(currentAccount(gateway));
  return { ...record, onboardingResponses, journeyStartedAt: serverTimestamp(), ...proof };
}

/** The record of an account made just now. Without a connection the write waits on the device, also over a reload. */
export async function createRecord(gateway: FirebaseGateway, uid: string, record: UserRecord): Promise<void> {
  await storeRecord(gateway, merge(gateway.user(uid), firstFields(gateway, record)));
  forgetWelcomeAnswers();
}

/** The record of an older account that has none. One that has appeared meanwhile is left alone. */
export async function createMissingRecord(
  gateway: FirebaseGateway,
  uid: string,
  record: UserRecord,
): Promise<void> {
  const creation = transaction(gateway, async (step) => {
    const isMissing = !(await step.get(gateway.user(uid)));
    if (isMissing) step.set(gateway.user(uid), firstFields(gateway, record));
    return isMissing;
  });
  if (await storeRecord(gateway, creation)) forgetWelcomeAnswers();
}

/** What a sign-in puts into a record that it has to make itself. */
export async function identityOf(gateway: FirebaseGateway, { uid, email }: Account, signInMethod: string) {
  if (!email) await refuse(gateway, AUTH_TEXTS.ERROR_MSG_SOCIAL_FAILED);
  const username = uid === settings.supportAccountUid ? 'Support' : NO_NAME;
  return { uid, email, username, signInMethod };
}

export const repairedBy = (signInMethod: string) => `${signInMethod} after undetected user data`;

/** Gives an account without a record the ordinary one. */
export async function repairRecord(gateway: FirebaseGateway, account: Account): Promise<void> {
  const provider = account.providerData[0]?.providerId ?? 'password';
  const identity = await identityOf(
    gateway,
    account,
    repairedBy(provider === 'password' ? 'email login' : provider),
  );
  await createMissingRecord(gateway, account.uid, { ...(await loadDefaultSignUpData(gateway)), ...identity });
}
