import type { DialogueRecord } from '@/core/data/records/dialogue';
import type { UserRecord } from '@/core/data/records/user';
import { isCanned } from '@/features/conversation/agent/cannedReply';
import { sendToAgent } from '@/features/conversation/agent/sendToAgent';
import type { QuestioningReply } from '@/features/conversation/agent/wire';
import { isDelicate, namesHelp } from '@/features/conversation/distress';
import type { Chat, Dialogue, Tab } from '../session/Chat';
import type { ChatMessage } from '../transcript/ChatMessage';
import { dialogueStats } from '../transcript/dialogueStats';
import { askAgent } from './askAgent';
import { addCoachTurn, givePoint, writeReply } from './chatWrites';
import { watchSession } from './watchSession';

const MOST_QUESTIONS = 5;
const SHORTEST_STORY = 10;
const SHORTEST_FOR_POINT = 11;

/**
 * With this feature the questioning function asks the first questions in the agent's place. What the agent asks somebody
 * in grief, and all that is said once it has named help, it alone can follow up.
 */
export const usesQuestioning = (user: UserRecord, dialogue: DialogueRecord, said: ChatMessage[]): boolean =>
  user.features?.questioning === true &&
  !isDelicate(said.at(-2)?.utteranceClass ?? []) &&
  !said.some(namesHelp) &&
  (dialogue.questioningAIList?.length ?? 0) < MOST_QUESTIONS &&
  dialogue.dialogueStage?.awareness?.phase !== 'ended';

/** One turn with the questioning function. When that has no new question, the agent answers. */
export async function askQuestioning(
  chat: Chat,
  dialogue: Dialogue,
  said: ChatMessage[],
  tab: Tab,
): Promise<boolean> {
  const stillRuns = watchSession(chat, dialogue);
  const asked = dialogue.questioningAIList ?? [];
  const reply = await sendToAgent(chat.gateway, 'questioningAI', {
    sender: dialogue.userId,
    story: storyOf(said),
  });
  if (!stillRuns()) return false;

  const next = isCanned(reply) ? undefined : newQuestion(reply, asked);
  if (!next) return askAgent(chat, dialogue, said, tab, SHORTEST_FOR_POINT);

  chat.setState({ hurried: false, missed: false });
  const { uid = '', text: [answer = ''] = [] } = said.at(-1) ?? {};
  if (answer.length >= SHORTEST_FOR_POINT) givePoint(chat, dialogue, uid, answer);
  return writeReply(chat, dialogue, (writes) => {
    addCoachTurn(chat, writes, dialogue, { text: [next.question], utteranceClass: [] });
    writes.update(chat.gateway.dialogue(dialogue.id), {
      questioningAIList: [...asked, next.question],
      currentExplanation: next.statement.length > 1 ? next.statement : '',
      dialogueStats: dialogueStats(said),
    });
  });
}

/** A short answer makes sense only with its question. */
function storyOf(said: ChatMessage[]) {
  const answer = said.at(-1)?.text.at(-1) ?? '';
  if (answer.length >= SHORTEST_STORY) return answer;
  return `${said.at(-2)?.text.at(-1) || 'What do you think about it?'} ${answer}`;
}

const newQuestion = (reply: QuestioningReply, asked: string[]) =>
  reply.output?.questions
    ?.map(({ markdown = '', statement = '' }) => ({
      question: markdown.replaceAll('**', "'").trim(),
      statement,
    }))
    .find(({ question }) => question.length > 1 && !asked.includes(question));
