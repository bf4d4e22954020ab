import type { Reader } from '@cloud/core/Reader';
import type { SessionKind } from '@/core/data/records/dialogue';
import type { AgentMessage } from '@/features/conversation/agent/wire';
import { type Conversation, recoverConversation } from './conversation/Conversation';
import { respond } from './conversation/respond';
import { loadScene } from './loadScene';

export const RESET = '/request_reset';

interface Session {
  conversation: Conversation;
  /** The id of the last answer's stored message. */
  answered: string | undefined;
  reply: ReturnType<typeof respond>['reply'];
}

/** The priming or the reflection agent. It keeps its conversations in memory and writes nothing. */
export function createAgent(kind: SessionKind, reader: Reader, clock: { now(): Date }) {
  const sessions = new Map<string, Session>();

  function hear(sender: string, incoming: Omit<AgentMessage, 'sender'>, answered?: string): Session {
    const { scene, replies } = loadScene(reader, kind, sender, clock.now(), answered);
    const before = sessions.get(sender)?.conversation ?? recoverConversation(replies);
    return { ...respond(before, incoming, scene), answered };
  }

  return {
    /** An answer whose reply got lost comes again, with the same `messageId`, and gets the same reply. */
    answer({ sender, ...incoming }: AgentMessage, messageId?: string) {
      if (incoming.message === RESET) {
        sessions.delete(sender);
        return [];
      }
      const last = sessions.get(sender);
      const session = messageId && last?.answered === messageId ? last : hear(sender, incoming, messageId);
      sessions.set(sender, session);
      return session.reply.map((item) => ({ recipient_id: sender, ...item }));
    },
    forget: () => sessions.clear(),
  };
}
