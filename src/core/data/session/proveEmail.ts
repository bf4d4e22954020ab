import { withoutOtherDevices } from '@/core/platform/push/ownToken';
import { codeOf, isDenied } from '../errors/codeOf';
import { type Account, currentAccount, renewSignIn } from '../gateway/accounts';
import type { FirebaseGateway } from '../gateway/createGateway';
import { deleteField, serverTimestamp, type Transaction, transaction, update } from '../gateway/database';
import type { SessionUser, UserRecord } from '../records/user';
import { codesOfOthers } from '../user/codesOfOthers';
import { readUser } from '../user/readPerson';

/** What a record says of an address that the sign-in service has seen proven. */
export const emailProofOf = (account: Account | undefined) =>
  account?.emailVerified && account.email
    ? { emailProof: { email: account.email.toLowerCase(), provenAt: serverTimestamp() } }
    : {};

/** What was last done here. A refused step must not be tried again with each new state of the record. */
const lastSteps = new WeakMap<FirebaseGateway, string>();

/**
 * Anybody can sign up with the address of another, put his team, his brand and his phone into the record, and wait until
 * the owner comes and proves it. Then the push tokens of other devices go, and nobody reads the chats until she has said
 * whether she knows those teams and brands. Call it with each new state of the record.
 */
export async function proveEmail(gateway: FirebaseGateway, user: SessionUser): Promise<void> {
  if (user.teamsUnconfirmed && codesOfOthers(user).length === 0) {
    await update(gateway.user(user.uid), { teamsUnconfirmed: deleteField() });
  }
  const account = currentAccount(gateway);
  const email = account?.email?.toLowerCase();
  // An account that has lost its only sign-in is anonymous, though the service still knows the address.
  if (!account || !email || account.providerData.length === 0) return;
  const isNoted = email === user.emailProof?.email;
  const step = `${user.uid} ${email} ${isNoted}`;
  if (isNoted === account.emailVerified || lastSteps.get(gateway) === step) return;

  lastSteps.set(gateway, step);
  try {
    // Where the proof was noted by another device, this one was signed in before it. The rules refuse its old token.
    if ((await renewSignIn(gateway)) && !isNoted) await noteProof(gateway, user.uid);
  } catch (error) {
    if (isDenied(error)) throw error;
    console.warn('The proof of the address will be noted later', error);
    lastSteps.delete(gateway);
  }
}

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

/** No more characters than that, and the database has room for more. */
const ROOMY = 200_000;

/** The record without its longest fields. */
function shortened(record: UserRecord): UserRecord {
  const lengthOf = ([, value]: [string, unknown]) => JSON.stringify(value).length;
  let total = 0;
  const kept = Object.entries(record)
    .sort((a, b) => lengthOf(a) - lengthOf(b))
    .filter((field) => {
      total += field[0].length + lengthOf(field);
      return total < ROOMY;
    });
  return Object.fromEntries(kept);
}

const noteProof = (gateway: FirebaseGateway, uid: string, isFull = false): Promise<void> =>
  transaction(gateway, async (step) => {
    const stored = await step.get(gateway.user(uid));
    const { emailProof } = emailProofOf(currentAccount(gateway));
    if (!stored || !emailProof || stored.emailProof?.email === emailProof.email) return;
    const record = readUser(stored);
    const endsDialogue = await chatsWithTeam(step, gateway, record);
    if (isFull) step.set(gateway.user(uid), shortened(stored));
    step.update(gateway.user(uid), {
      emailProof,
      // Mails follow the record's address, which may be one of his.
      email: emailProof.email,
      ...(record.anonymousSignup && { anonymousSignup: false }),
      ...(endsDialogue && { currentDialogue: deleteField() }),
      ...withoutOtherDevices(record),
      ...(codesOfOthers(record).length > 0 && { teamsUnconfirmed: true }),
      ...(record.coachAccess && { coachAccess: false }),
    });
  }).catch((error) => {
    // The stranger may have filled the record, so that no proof fits in.
    if (isFull || codeOf(error) !== 'invalid-argument') throw error;
    return noteProof(gateway, uid, true);
  });
