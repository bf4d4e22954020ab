/**
 * The answers that are stored, but that the agent has yet to hear. They outlast the visit that took them. After a reload
 * they are read from the dialogue, where they stand behind the coach's last words.
 */
import type { ChatMessage } from '../transcript/ChatMessage';
import type { Chat, Dialogue } from './Chat';

export interface UnheardAnswer {
  message: ChatMessage;
  /** An earlier try has failed. */
  wasTried?: boolean;
  /** How often the agent was there, but had nothing to say to it. */
  emptyReplies?: number;
  /** Tells the agent. `said` is the conversation up to this answer. Resolves to whether a reply to it is kept. */
  tell(chat: Chat, dialogue: Dialogue, said: ChatMessage[], isRetry?: boolean): Promise<boolean>;
}

/** By dialogue, oldest first. */
const unheard = new Map<string, UnheardAnswer[]>();

export const unheardIn = (dialogueId: string): readonly UnheardAnswer[] => unheard.get(dialogueId) ?? [];

export const isUnheard = (dialogueId: string, uid: string): boolean =>
  unheardIn(dialogueId).some(({ message }) => message.uid === uid);

export function addUnheard(dialogueId: string, answer: UnheardAnswer): void {
  unheard.set(dialogueId, [...unheardIn(dialogueId), answer]);
}

export function dropUnheard(dialogueId: string, isDropped: (answer: UnheardAnswer) => boolean = () => true) {
  const left = unheardIn(dialogueId).filter((answer) => !isDropped(answer));
  if (left.length > 0) unheard.set(dialogueId, left);
  else unheard.delete(dialogueId);
}

/** Session storage: the dialogues with such answers when this tab's last page went. */
const CUT_OFF_KEY = 'cutOffExchanges';
globalThis.addEventListener?.(
  'pagehide',
  () => sessionStorage.setItem(CUT_OFF_KEY, JSON.stringify([...unheard.keys()])),
  // A page that is shown again has lost its database. It takes what was stored for lost, and soon goes for good.
  { once: true },
);

/** Tells once whether the page before this one was closed while it had something to tell the dialogue's agent. */
export function takeCutOff(dialogueId: string): boolean {
  const isCutOff = sessionStorage.getItem(CUT_OFF_KEY)?.includes(JSON.stringify(dialogueId)) ?? false;
  sessionStorage.removeItem(CUT_OFF_KEY);
  return isCutOff;
}
