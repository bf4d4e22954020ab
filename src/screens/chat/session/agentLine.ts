/** The line to a dialogue's agent. What is under way on it outlives the visit that began it. */
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { sendToAgent } from '@/features/conversation/agent/sendToAgent';
import type { AgentMetadata } from '@/features/conversation/agent/wire';
import { type Reply, readReply } from '../turns/readReply';
import type { Dialogue } from './Chat';

const resets = new Map<string, Promise<unknown>>();
const resetCounts = new Map<string, number>();
const exchanges = new Map<string, Promise<boolean>>();

const agentOf = ({ dialogueType }: Dialogue) =>
  dialogueType === 'priming' ? 'primingSession' : 'reflectionSession';

const lineOf = (dialogue: Dialogue) => `${dialogue.userId} ${agentOf(dialogue)}`;

export async function tellAgent(
  gateway: FirebaseGateway,
  dialogue: Dialogue,
  message: string,
  metadata?: AgentMetadata,
): Promise<Reply> {
  return readReply(
    await sendToAgent(gateway, agentOf(dialogue), { sender: dialogue.userId, message, metadata }),
  );
}

/** Ends the conversation at the agent. It settles after all earlier resets, so none of them hits the next session. */
export function resetAgent(gateway: FirebaseGateway, dialogue: Dialogue): Promise<unknown> {
  const key = lineOf(dialogue);
  resetCounts.set(key, resetsSoFar(dialogue) + 1);
  const both = Promise.all([resets.get(key), tellAgent(gateway, dialogue, '/request_reset')]);
  return remember(resets, key, both);
}

/** Every end and every beginning of a session is a reset, so this tells a late reply from one that is still wanted. */
export const resetsSoFar = (dialogue: Dialogue): number => resetCounts.get(lineOf(dialogue)) ?? 0;

/** Notes an exchange, which tells whether it stored a reply, so that a later visit does not begin it again. */
export const noteExchange = (dialogueId: string, exchange: Promise<boolean>): Promise<boolean> =>
  remember(exchanges, dialogueId, exchange);

/** Session storage: the dialogues whose exchange ended with this tab's last page. */
const CUT_OFF_KEY = 'cutOffExchanges';
globalThis.addEventListener?.('pagehide', () =>
  sessionStorage.setItem(CUT_OFF_KEY, JSON.stringify([...exchanges.keys()])),
);

/** Tells once whether the page before this one was closed while it waited for the dialogue's agent. */
export function takeCutOff(dialogueId: string): boolean {
  const isCutOff = sessionStorage.getItem(CUT_OFF_KEY)?.includes(JSON.stringify(dialogueId)) ?? false;
  sessionStorage.removeItem(CUT_OFF_KEY);
  return isCutOff;
}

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
