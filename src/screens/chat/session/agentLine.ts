/** The line to a dialogue's agent. What is under way on it outlives the visit that began it. */
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { sendToAgent } from '@/features/conversation/agent/sendToAgent';
import type { AgentMessage } from '@/features/conversation/agent/wire';
import { type Reply, readReply } from '../turns/readReply';
import type { Dialogue } from './Chat';
import { dropUnheard } from './unheard';

const resets = new Map<string, Promise<unknown>>();
const resetCounts = new Map<string, number>();
const exchanges = new Map<string, Promise<boolean>>();

const agentOf = ({ dialogueType }: Dialogue) =>
  dialogueType === 'priming' ? 'primingSession' : 'reflectionSession';

const lineOf = (dialogue: Dialogue) => `${dialogue.userId} ${agentOf(dialogue)}`;

export async function tellAgent(
  gateway: FirebaseGateway,
  dialogue: Dialogue,
  message: Omit<AgentMessage, 'sender'>,
  options?: Parameters<typeof sendToAgent>[3],
): Promise<Reply> {
  const body = { sender: dialogue.userId, ...message };
  return readReply(await sendToAgent(gateway, agentOf(dialogue), body, options));
}

/**
 * Ends the conversation at the agent, with what that has not heard. It settles after all earlier resets, so none of them
 * hits the next session.
 */
export function resetAgent(gateway: FirebaseGateway, dialogue: Dialogue): Promise<unknown> {
  const key = lineOf(dialogue);
  resetCounts.set(key, resetsSoFar(dialogue) + 1);
  dropUnheard(dialogue.id);
  const both = Promise.all([resets.get(key), tellAgent(gateway, dialogue, { message: '/request_reset' })]);
  return remember(resets, key, both);
}

/** Every end and every beginning of a session is a reset, so this tells a late reply from one that is still wanted. */
export const resetsSoFar = (dialogue: Dialogue): number => resetCounts.get(lineOf(dialogue)) ?? 0;

/** Notes an exchange, which tells whether it stored a reply, so that a later visit does not begin it again. */
export const noteExchange = (dialogueId: string, exchange: Promise<boolean>): Promise<boolean> =>
  remember(exchanges, dialogueId, exchange);

export const exchangeUnderWay = (dialogueId: string): Promise<boolean> | undefined =>
  exchanges.get(dialogueId);

async function remember<T>(pending: Map<string, Promise<T>>, key: string, work: Promise<T>) {
  pending.set(key, work);
  try {
    return await work;
  } finally {
    if (pending.get(key) === work) pending.delete(key);
  }
}
