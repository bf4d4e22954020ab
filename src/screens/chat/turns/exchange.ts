import { update } from '@/core/data/gateway/database';
import { inBackground } from '@/core/data/inBackground';
import type { AgentMetadata } from '@/features/conversation/agent/wire';
import { tellAgent } from '../session/agentLine';
import type { Chat, Dialogue } from '../session/Chat';
import { type Hearing, unheardIn } from '../session/unheard';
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
): Promise<Hearing> {
  const { gateway } = chat;
  const stillRuns = watchSession(chat, dialogue);
  const isFirstTry = !unheardIn(dialogue.id)[0]?.wasTried;
  const reply = await tellAgent(gateway, dialogue, { message, metadata }, { logsFailure: isFirstTry });
  const isEmpty = reply.text.length === 0 && !reply.endsSession;

  // Also when the session has ended meanwhile: its end then says what was not heard.
  if (isEmpty && isFirstTry)
    inBackground(gateway, update(gateway.dialogue(dialogue.id), { connectionError: true }), 'chat');
  if (!stillRuns()) return 'silent';
  if (reply.failed) return 'unheard';
  chat.setState({
    hurried: false,
    missed: isEmpty ? 'reply' : undefined,
    ...(isEmpty && { takesAnswer: true }),
  });
  store(reply);
  return isEmpty ? 'silent' : 'replied';
}
