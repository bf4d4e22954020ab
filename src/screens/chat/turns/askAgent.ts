import type { Chat, Dialogue } from '../session/Chat';
import { endSession } from '../session/endSession';
import type { ChatMessage } from '../transcript/ChatMessage';
import { dialogueStats } from '../transcript/dialogueStats';
import { addCoachTurn, writeReply } from './chatWrites';
import { createMetaData } from './createMetaData';
import { exchange } from './exchange';
import { mentorNeed } from './mentorNeed';

/** One turn with the agent. `said` is the conversation up to the answer, which is stored already. */
export function askAgent(chat: Chat, dialogue: Dialogue, said: ChatMessage[]): Promise<void> {
  const answer = said.at(-1)?.text.at(-1) ?? '';
  const { tab, promptHistory } = chat.getState();
  const utteranceClass = said.at(-2)?.utteranceClass.at(-1);
  const { metadata, history } = createMetaData(answer, { tab, history: promptHistory, utteranceClass });
  chat.setState({ promptHistory: history });
  const { textPrompt = '' } = metadata;

  return exchange(
    chat,
    dialogue,
    { message: textPrompt.length > 10 ? textPrompt : answer, metadata },
    (reply) => {
      chat.setState(mentorNeed(reply.intents));
      void writeReply(chat, (writes) => {
        addCoachTurn(chat, writes, dialogue, reply);
        if (reply.endsSession) return endSession(chat, writes, dialogue, { by: 'agent', said });
        writes.update(chat.gateway.dialogue(dialogue.id), {
          currentExplanation: reply.explanation,
          dialogueStats: dialogueStats(said),
        });
      });
    },
  );
}
