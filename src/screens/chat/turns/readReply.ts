/*
 * Folds the items of one agent reply into a single Reply, which exchange.ts checks for being empty
 * before it is stored. A canned reply counts as a failure and is read as if it had no items.
 */
import type { AnswerButton } from '@/core/data/records/message';
import { isCanned } from '@/features/conversation/agent/cannedReply';
import type { AgentReplyItem } from '@/features/conversation/agent/wire';

/** An agent's reply, with its items taken together. */
export interface Reply {
  text: string[];
  utteranceClass: string[];
  /**
   * From the last item that has any, so null and empty lists never win.
   */
  buttons?: AnswerButton[];
  explanation: string;
  intents: string[];
  endsSession: boolean;
  /** The agent can't be reached. */
  failed: boolean;
}

export function readReply(received: AgentReplyItem[]): Reply {
  const failed = isCanned(received);
  const items: AgentReplyItem[] = failed ? [] : received;
  // Undefined and empty strings drop out here, since flatMap flattens the [] away.
  const all = (read: (item: AgentReplyItem) => string | undefined) =>
    items.flatMap((item) => read(item) || []);
  return {
    text: all((item) => item.text).filter((sentence) => sentence.trim()),
    utteranceClass: all((item) => item.attachment?.utterance_class),
    buttons: items.findLast((item) => item.buttons?.length)?.buttons,
    explanation: all((item) => item.attachment?.explanation).join(' '),
    intents: all((item) => item.attachment?.intent),
    endsSession: items.some((item) => item.attachment?.event),
    failed,
  };
}
