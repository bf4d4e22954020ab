import { now } from '@/core/platform/clock';
import { withoutOtherDevices } from '@/core/platform/push/ownToken';
import { isDenied } from '../errors/codeOf';
import { type Account, currentAccount, lookUpAccount, renewSignIn } from '../gateway/accounts';
import type { FirebaseGateway } from '../gateway/createGateway';
import { deleteField, serverTimestamp, type Transaction, transaction, update } from '../gateway/database';
import type { SessionUser, UserRecord } from '../records/user';
import { codesOfOthers } from '../user/codesOfOthers';
import { readUser } from '../user/readPerson';
import { withoutLongestFields } from '../user/withoutLongestFields';

/** What a record says of an address that the sign-in service has seen proven. */
export const emailProofOf = (account: Account | undefined) =>
  account?.emailVerified && account.email
    ? { emailProof: { email: account.email.toLowerCase(), provenAt: serverTimestamp() } }
    : {};

const isNoted = ({ emailProof }: UserRecord, email: string) =>
  emailProof?.email === email && !emailProof.invited;

/** Whether the service has seen the address proven, and the record does not say so yet. */
export function awaitsProof(gateway: FirebaseGateway, record: UserRecord): boolean {
  const { emailProof } = emailProofOf(currentAccount(gateway));
  return emailProof !== undefined && !isNoted(record, emailProof.email);
}

/** What was last done here. A refused step must not be tried again with each new state of the record. */
const lastSteps = new WeakMap<FirebaseGateway, string>();

/**
 * Notes in the record that the address is proven, which ends the rights of whoever held the account before. Call it with
 * each new state of the record.
 */
export async function proveEmail(gateway: FirebaseGateway, user: SessionUser): Promise<void> {
  if (user.teamsUnconfirmed && codesOfOthers(user).length === 0) {
    await update(gateway.user(user.uid), { teamsUnconfirmed: deleteField() });
  }
  const account = currentAccount(gateway);
  const email = account?.email?.toLowerCase();
  // An account that has lost its only sign-in is anonymous, though the service still knows the address.
  if (!account || !email || account.providerData.length === 0) return;
  const isDone = isNoted(user, email);
  const step = `${user.uid} ${email} ${isDone}`;
  if (isDone === account.emailVerified || lastSteps.get(gateway) === step) return;

  lastSteps.set(gateway, step);
  try {
    // Where the proof was noted by another device, this one was signed in before it. The rules refuse its old token.
    if ((await renewSignIn(gateway)) && !isDone) await noteProof(gateway, user);
  } catch (error) {
    if (isDenied(error)) throw error;
    console.warn('The proof of the address will be noted later', error);
    lastSteps.delete(gateway);
  }
}

/** As long as the link of an invitation. */
const INVITED_FOR_MS = 7 * 24 * 60 * 60 * 1000;

/**
 * Anybody can open an account with the address of another, put his team, his brand and his phone into the record, and wait
 * until she comes: not by his password, but by a new one from a mail, or by a provider. Of a password that was changed in
 * the app, the record has heard. An account that was made by an invitation of this address had nobody before her, but once
 * its link has expired she may come without ever having heard of the team.
 */
const mayBeAnothers = (
  { emailProof, passwordChangedAt }: UserRecord,
  email: string,
  account: Awaited<ReturnType<typeof lookUpAccount>>,
) =>
  emailProof?.invited && emailProof.email === email
    ? (account.passwordChangedAt ?? now().getTime()) > (emailProof.provenAt?.toMillis() ?? 0) + INVITED_FOR_MS
    : !account.opensByPassword || account.passwordChangedAt !== passwordChangedAt;

/** The stranger may have put a conversation with his team in place of the day's chat, which would go on there. */
async function chatsWithTeam(step: Transaction, gateway: FirebaseGateway, { currentDialogue }: UserRecord) {
  if (!currentDialogue) return false;
  try {
    return (await step.get(gateway.dialogue(currentDialogue)))?.coachId !== 'agent';
  } catch {
    // The rules refuse one that is missing.
    return true;
  }
}

async function noteProof(gateway: FirebaseGateway, user: SessionUser): Promise<void> {
  const account = await lookUpAccount(gateway);
  await transaction(gateway, async (step) => {
    const reference = gateway.user(user.uid);
    const stored = await step.get(reference);
    const { emailProof } = emailProofOf(currentAccount(gateway));
    if (!stored || !emailProof || isNoted(stored, emailProof.email)) return;
    const record = readUser(stored);
    const proven = {
      emailProof,
      email: emailProof.email,
      passwordChangedAt: account.passwordChangedAt,
      ...(record.anonymousSignup && { anonymousSignup: false }),
    };
    if (!mayBeAnothers(record, emailProof.email, account)) return step.update(reference, proven);

    const endsDialogue = await chatsWithTeam(step, gateway, record);
    const roomy = withoutLongestFields(stored);
    if (roomy !== stored) step.set(reference, roomy);
    step.update(reference, {
      ...proven,
      ...withoutOtherDevices(record),
      ...(endsDialogue && { currentDialogue: deleteField() }),
      teamsUnconfirmed: true,
    });
  });
}
