import * as v from 'valibot';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { add, serverTimestamp } from '@/core/data/gateway/database';
import { serviceAddresses } from '@/core/settings';

const FEEDBACK_PREFIX = 'Unsubscribe: ';
/** The access rules take 2,000 characters with the prefix. */
export const LONGEST_FEEDBACK = 2000 - FEEDBACK_PREFIX.length;
const ANSWER_WITHIN_MS = 30_000;

const Accepted = v.object({ result: v.literal('unsubscribed'), email: v.fallback(v.string(), '') });

interface UnsubscribeLink {
  uid: string;
  token: string;
}

/** The query of a mail's link may stand before or after the "#". */
export function readUnsubscribeLink(address: string): UnsubscribeLink | undefined {
  const query = address.match(/whatfor=emntfda&witptu=[^#]*/)?.[0];
  const { witptu: uid, token = '' } = Object.fromEntries(new URLSearchParams(query));
  return uid ? { uid, token } : undefined;
}

/** The address that gets no more mails. Nothing after a refusal or a failure. */
export async function sendUnsubscribe(gateway: FirebaseGateway, link: UnsubscribeLink) {
  try {
    const response = await fetch(`${serviceAddresses(gateway.localCloud).functions}/user_unsubscribe_email`, {
      method: 'POST',
      cache: 'no-store',
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        'Access-Control-Allow-Origin': '*',
      },
      body: JSON.stringify({ action: 'unsubscribeEmail', feedback: '', ...link }),
      signal: AbortSignal.timeout(ANSWER_WITHIN_MS),
    });
    const reply = v.safeParse(Accepted, await response.json());
    return reply.success ? reply.output.email : undefined;
  } catch (error) {
    console.error('Could not unsubscribe', error);
    return undefined;
  }
}

/** Anybody can write this record, so it is kept apart from the person's own chats. */
export const submitFeedback = (gateway: FirebaseGateway, uid: string, text: string) =>
  add(gateway.dialogues(), {
    coachId: 'agent',
    createdAt: serverTimestamp(),
    dialogueType: 'priming',
    status: false,
    title: 'Unsubscribe',
    userId: `unsubscribe:${uid}`,
    vote: 'down',
    feedback: FEEDBACK_PREFIX + text,
  });
