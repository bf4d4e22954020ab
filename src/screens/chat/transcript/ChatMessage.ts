import type { WithId } from '@/core/data/gateway/database';
import type { MessageRecord } from '@/core/data/records/message';

/** A message as the chat holds it: with its id, and with lists where a record may lack them. */
export interface ChatMessage extends Partial<MessageRecord> {
  uid: string;
  isCoach: boolean;
  text: string[];
  utteranceClass: string[];
}

// A message that did not change keeps its identity, so a long chat is not drawn anew for each arrival.
const known = new WeakMap<object, ChatMessage>();

export function toChatMessage(row: WithId<MessageRecord>): ChatMessage {
  const message = known.get(row) ?? { ...row, uid: row.id, ...wordsOf(row) };
  known.set(row, message);
  return message;
}

function wordsOf({ text, utteranceClass = [] }: MessageRecord) {
  if (text?.length) return { text, utteranceClass: [utteranceClass].flat() };
  return { isCoach: true, text: ['Hi there.'], utteranceClass: ['question_conclusions_mindset'] };
}

export const hasClass = (message: ChatMessage | undefined, ...classes: string[]): boolean =>
  message?.utteranceClass.some((name) => classes.includes(name)) ?? false;

export const lastCoachMessage = (messages: readonly ChatMessage[]): ChatMessage | undefined =>
  messages.findLast((message) => message.isCoach);

/** What the person has said since the coach's last words. */
export const unanswered = (messages: readonly ChatMessage[]): ChatMessage[] =>
  messages.slice(messages.findLastIndex(({ isCoach }) => isCoach) + 1);
