import { isDelicate } from '@/features/conversation/distress';
import type { Chat, Dialogue, Tab } from '../session/Chat';
import { endSession } from '../session/endSession';
import { unheardIn } from '../session/unheard';
import type { ChatMessage } from '../transcript/ChatMessage';
import { dialogueStats } from '../transcript/dialogueStats';
import { isControlWord } from '../transcript/isControlWord';
import { addCoachTurn, givePoint, writeReply } from './chatWrites';
import { createMetaData } from './createMetaData';
import { exchange } from './exchange';
import { mentorNeed } from './mentorNeed';

const SHORTEST_FOR_POINT = 3;

/**
 * One turn with the agent. `said` is the conversation up to the answer, which is stored already and was written in `tab`.
 * Its point comes with the reply, since nobody is to be rewarded for a cry for help.
 */
export function askAgent(
  chat: Chat,
  dialogue: Dialogue,
  said: ChatMessage[],
  tab: Tab,
  shortestForPoint = SHORTEST_FOR_POINT,
): Promise<boolean> {
  const { uid = '', text: [answer = ''] = [] } = said.at(-1) ?? {};
  const earnsPoint = answer.length >= shortestForPoint && !isControlWord(answer);
  const { promptHistory } = chat.getState();
  const utteranceClass = said.at(-2)?.utteranceClass.at(-1);
  const { metadata, history } = createMetaData(answer, { tab, history: promptHistory, utteranceClass });
  const { textPrompt = '' } = metadata;

  return exchange(
    chat,
    dialogue,
    { messageId: uid, message: textPrompt.length > 10 ? textPrompt : answer, metadata },
    (reply) => {
      chat.setState({ promptHistory: history, ...mentorNeed(reply.intents) });
      if (earnsPoint && !isDelicate([utteranceClass ?? '', ...reply.utteranceClass]))
        givePoint(chat, dialogue, uid, answer);
      return writeReply(chat, dialogue, (writes) => {
        addCoachTurn(chat, writes, dialogue, reply);
        // What was written after a farewell may be the words that matter. The agent hears them next.
        const isLastWord = unheardIn(dialogue.id).length < 2;
        if (reply.endsSession && isLastWord) return endSession(chat, writes, dialogue, { by: 'agent', said });
        writes.update(chat.gateway.dialogue(dialogue.id), {
          currentExplanation: reply.explanation,
          dialogueStats: dialogueStats(said),
        });
      });
    },
  );
}
