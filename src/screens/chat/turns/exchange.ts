import { update } from '@/core/data/gateway/database';
import { inBackground } from '@/core/data/inBackground';
import type { AgentMetadata } from '@/features/conversation/agent/wire';
import { tellAgent } from '../session/agentLine';
import type { Chat, Dialogue } from '../session/Chat';
import { unheardIn } from '../session/unheard';
import type { Reply } from './readReply';
import { watchSession } from './watchSession';

interface Told {
  /** Of the stored answer. */
  messageId: string;
  message: string;
  metadata?: AgentMetadata;
}

/**
 * Tells the agent an answer of a running session and hands the reply to `store`, also when the chat was closed meanwhile.
 * A reply that comes after the session was ended or begun anew is dropped. Resolves to whether there is one that is kept.
 */
export async function exchange(
  chat: Chat,
  dialogue: Dialogue,
  { messageId, ...request }: Told,
  store: (reply: Reply) => Promise<boolean>,
): Promise<boolean> {
  const { gateway } = chat;
  const stillRuns = watchSession(chat, dialogue);
  const answer = unheardIn(dialogue.id).find(({ message }) => message.uid === messageId);
  const isFirstTry = !answer?.wasTried;
  const reply = await tellAgent(gateway, dialogue, request, { logsFailure: isFirstTry, messageId });
  const isEmpty = reply.text.length === 0 && !reply.endsSession;
  if (answer && isEmpty && !reply.failed) answer.emptyReplies = (answer.emptyReplies ?? 0) + 1;

  // Also when the session has ended meanwhile: its end then says what was not heard.
  if (isEmpty && isFirstTry)
    inBackground(gateway, update(gateway.dialogue(dialogue.id), { connectionError: true }), 'chat');
  if (isEmpty || !stillRuns()) return false;
  chat.setState({ hurried: false, missed: false });
  return store(reply);
}
