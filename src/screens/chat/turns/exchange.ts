import { update } from '@/core/data/gateway/database';
import { inBackground } from '@/core/data/inBackground';
import type { AgentMetadata } from '@/features/conversation/agent/wire';
import { noteExchange, tellAgent } from '../session/agentLine';
import type { Chat, Dialogue } from '../session/Chat';
import type { Reply } from './readReply';
import { watchSession } from './watchSession';

/**
 * Sends a message of a running session and hands the reply to `store`, also when the chat was closed meanwhile.
 * A reply that comes after the session was ended or begun anew is dropped.
 */
export async function exchange(
  chat: Chat,
  dialogue: Dialogue,
  { message, metadata }: { message: string; metadata?: AgentMetadata },
  store: (reply: Reply) => void,
): Promise<void> {
  const { gateway } = chat;
  const stillRuns = watchSession(chat, dialogue);

  function receive(reply: Reply) {
    if (!stillRuns()) return false;
    if (reply.failed) {
      inBackground(gateway, update(gateway.dialogue(dialogue.id), { connectionError: true }), 'chat');
    }
    const isEmpty = reply.text.length === 0 && !reply.endsSession;
    chat.setState({ hurried: false, missedReply: isEmpty, ...(isEmpty && { takesAnswer: true }) });
    store(reply);
    return !isEmpty;
  }

  await noteExchange(dialogue.id, tellAgent(gateway, dialogue, message, metadata).then(receive));
}
