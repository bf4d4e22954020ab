import { inBackground } from '@/core/data/inBackground';
import { now } from '@/core/platform/clock';
import { LONGEST_WAIT_MS } from '@/features/conversation/agent/sendToAgent';
import { RETURN_CHECK_CLASS } from '@/features/conversation/distress';
import { ratingLabel } from '@/features/conversation/ratingLabels';
import { exchangeUnderWay } from '../session/agentLine';
import type { Chat, Dialogue } from '../session/Chat';
import { hasEnded } from '../session/chatView';
import { addUnheard, dropUnheard, isUnheard, takeCutOff, unheardIn } from '../session/unheard';
import { until } from '../session/until';
import { type ChatMessage, hasClass, unanswered } from '../transcript/ChatMessage';
import { ratingScaleOf } from '../transcript/ratingScaleOf';
import { askAgent } from '../turns/askAgent';
import { askAfterFirstAnswer } from '../turns/sendMeasurement';
import { tellUnheard } from '../turns/tellUnheard';
import { fileUnderMainModule } from './fileUnderMainModule';
import { askToContinue, OPEN_CHAT_INTENT, requestContinue } from './requestContinue';
import { requestSession } from './requestSession';

/** The one opener. Once the server has spoken, it does what the dialogue still lacks: an opening, or a reply. */
export async function takeUpDialogue(chat: Chat, dialogueId: string): Promise<void> {
  const wasCutOff = takeCutOff(dialogueId);
  mindAnswers(chat, dialogueId);
  const earlierVisitReplied = await exchangeUnderWay(dialogueId);
  if (earlierVisitReplied && unheardIn(dialogueId).length === 0) return;
  await until(chat, (state) => state.dialogueConfirmed && state.messagesConfirmed);

  const { dialogue, messages, round } = chat.getState();
  const last = messages.at(-1);
  if (!dialogue || round > 0) return;
  if (unheardIn(dialogueId).length > 0) return tellUnheard(chat);
  fileUnderMainModule(chat);
  if (!dialogue.phase) return requestSession(chat, { changes: { coachId: 'agent', status: false } });
  if (dialogue.phase === 'created' && last?.isCoach) return requestContinue(chat);
  if (dialogue.phase === 'created' || !last) return requestSession(chat);
  if (dialogue.phase === 'session_requested' && lacksOpening(messages)) return requestSession(chat);
  if (!last.isCoach) {
    const age = Math.max(now().getTime() - (last.createdAt?.toMillis() ?? 0), 0);
    // Whoever else has sent the answer may still wait for the reply.
    return takeOverAnswers(chat, last, wasCutOff ? 0 : Math.max(LONGEST_WAIT_MS - age, 0));
  }
}

/**
 * Follows what other pages with this chat do. They may get the reply to an answer of this page. Or one sends an answer
 * while this page shows the chat, and closes before the reply has come.
 */
function mindAnswers(chat: Chat, dialogueId: string) {
  chat.lifetime.hold('answers', () =>
    chat.subscribe(({ dialogue, messages }, before) => {
      if (hasEnded(dialogue) && !hasEnded(before.dialogue)) dropUnheard(dialogueId);
      if (messages === before.messages) return;
      dropUnheard(dialogueId, ({ message }) => isSettled(message, messages, before.messages));

      const last = messages.at(-1);
      if (!last || last.isCoach || isUnheard(dialogueId, last.uid)) return;
      if (!before.messagesConfirmed || last.uid === before.messages.at(-1)?.uid) return;
      // The whole wait, since the clocks of two devices may differ.
      inBackground(chat.gateway, takeOverAnswers(chat, last, LONGEST_WAIT_MS), 'chat');
    }),
  );
}

/** A coach has replied to the answer, or it was filed anew, behind the reply to an earlier one. */
function isSettled({ uid }: ChatMessage, messages: ChatMessage[], before: ChatMessage[]) {
  const position = messages.findIndex((message) => message.uid === uid);
  if (position < 0) return before.some((message) => message.uid === uid);
  return messages.slice(position).some(({ isCoach }) => isCoach);
}

/** A round begins with a rating, or with the question whether the person is safe. */
const opensRound = (message: ChatMessage) =>
  !!ratingScaleOf(message) || hasClass(message, RETURN_CHECK_CLASS);

/** A later round was requested, but all that is stored belongs to the round before. */
const lacksOpening = (messages: ChatMessage[]) =>
  messages.findLast((message) => message.isBotStart || opensRound(message))?.isBotStart === true;

/** The page that sent the last answers may have closed before a reply came, or it may still wait for one. */
async function takeOverAnswers(chat: Chat, last: ChatMessage, waitMs: number) {
  const { round: roundOfAnswer } = chat.getState();
  await chat.lifetime.pause('lostReply', waitMs);

  const { dialogue, messages, round } = chat.getState();
  if (!dialogue || hasEnded(dialogue) || round !== roundOfAnswer || messages.at(-1)?.uid !== last.uid) return;
  for (const message of unanswered(messages))
    if (!isUnheard(dialogue.id, message.uid)) addUnheard(dialogue.id, { message, tell: tellStored });
  return tellUnheard(chat);
}

/** Tells the agent an answer of which only the stored message is known. */
function tellStored(chat: Chat, dialogue: Dialogue, said: ChatMessage[]): Promise<boolean> {
  const { user, tab } = chat.getState();
  const [question, answer] = said.slice(-2);
  if (hasClass(answer, OPEN_CHAT_INTENT))
    return askToContinue(chat, dialogue, said, user.dialogueStatus === 'open');
  if (dialogue.phase !== 'utterance_sent' || question?.isBotStart) return askAgent(chat, dialogue, said, tab);

  const text = answer?.text.at(-1) ?? '';
  const { measurement = 0 } = dialogue;
  const rating = text === ratingLabel('mood', measurement) ? measurement : undefined;
  return askAfterFirstAnswer(chat, dialogue, said, rating ?? text);
}
