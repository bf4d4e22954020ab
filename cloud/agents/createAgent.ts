import type { Reader } from '@cloud/core/Reader';
import type { SessionKind } from '@/core/data/records/dialogue';
import type { AgentMessage } from '@/features/conversation/agent/wire';
import { type Conversation, recoverConversation } from './conversation/Conversation';
import { respond } from './conversation/respond';
import { loadScene } from './loadScene';

export const RESET = '/request_reset';

/** The priming or the reflection agent. It keeps its conversations in memory and writes nothing. */
export function createAgent(kind: SessionKind, reader: Reader, clock: { now(): Date }) {
  const conversations = new Map<string, Conversation>();

  return {
    answer({ sender, ...incoming }: AgentMessage) {
      if (incoming.message === RESET) {
        conversations.delete(sender);
        return [];
      }
      const { scene, replies } = loadScene(reader, kind, sender, clock.now());
      const before = conversations.get(sender) ?? recoverConversation(replies);
      const { conversation, reply } = respond(before, incoming, scene);
      conversations.set(sender, conversation);
      return reply.map((item) => ({ recipient_id: sender, ...item }));
    },
    forget: () => conversations.clear(),
  };
}
