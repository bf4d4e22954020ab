import { inBackground } from '@/core/data/inBackground';
import { now } from '@/core/platform/clock';
import { LONGEST_WAIT_MS } from '@/features/conversation/agent/sendToAgent';
import { exchangeUnderWay, takeCutOff } from '../session/agentLine';
import type { Chat } from '../session/Chat';
import { hasEnded } from '../session/chatView';
import { until } from '../session/until';
import { type ChatMessage, hasClass } from '../transcript/ChatMessage';
import { ratingLabel, ratingScaleOf } from '../transcript/ratings';
import { askAgent } from '../turns/askAgent';
import { askAfterFirstAnswer } from '../turns/sendMeasurement';
import { fileUnderMainModule } from './fileUnderMainModule';
import { askToContinue, OPEN_CHAT_INTENT, requestContinue } from './requestContinue';
import { requestSession } from './requestSession';

/** The one opener. Once the server has spoken, it does what the dialogue still lacks: an opening, or a reply. */
export async function takeUpDialogue(chat: Chat, dialogueId: string): Promise<void> {
  const wasCutOff = takeCutOff(dialogueId);
  mindAnswers(chat);
  const earlierVisitReplied = await exchangeUnderWay(dialogueId);
  if (earlierVisitReplied) return;
  await until(chat, (state) => state.dialogueConfirmed && state.messagesConfirmed);

  const { dialogue, messages, round } = chat.getState();
  const last = messages.at(-1);
  if (!dialogue || round > 0) return;
  fileUnderMainModule(chat);
  if (!dialogue.phase) return requestSession(chat, { changes: { coachId: 'agent', status: false } });
  if (dialogue.phase === 'created' && last?.isCoach) return requestContinue(chat);
  if (dialogue.phase === 'created' || !last) return requestSession(chat);
  if (dialogue.phase === 'session_requested' && lacksOpening(messages)) return requestSession(chat);
  if (!last.isCoach) {
    const age = Math.max(now().getTime() - (last.createdAt?.toMillis() ?? 0), 0);
    // Whoever else has sent the answer may still wait for the reply.
    return fetchLostReply(chat, last, wasCutOff ? 0 : Math.max(LONGEST_WAIT_MS - age, 0));
  }
}

/** Another device may send an answer while this one shows the chat, and then close before the reply has come. */
function mindAnswers(chat: Chat) {
  chat.lifetime.hold('answers', () =>
    chat.subscribe(({ messages }, before) => {
      const last = messages.at(-1);
      if (!last || last.isCoach || !before.messagesConfirmed || last.uid === before.messages.at(-1)?.uid)
        return;
      // The whole wait, since the clocks of two devices may differ.
      inBackground(chat.gateway, fetchLostReply(chat, last, LONGEST_WAIT_MS), 'chat');
    }),
  );
}

/** A later round was requested, but all that is stored belongs to the round before. */
const lacksOpening = (messages: ChatMessage[]) =>
  messages.findLast((message) => message.isBotStart || ratingScaleOf(message))?.isBotStart === true;

/** The page that sent an answer may have closed before the reply came, or it may still wait for it. */
async function fetchLostReply(chat: Chat, answer: ChatMessage, waitMs: number) {
  const { round: roundOfAnswer } = chat.getState();
  await chat.lifetime.pause('lostReply', waitMs);

  const { dialogue, messages, round, user, missedReply } = chat.getState();
  if (!dialogue || hasEnded(dialogue) || round !== roundOfAnswer || messages.at(-1)?.uid !== answer.uid)
    return;
  if (missedReply || exchangeUnderWay(dialogue.id)) return;
  if (hasClass(answer, OPEN_CHAT_INTENT))
    return askToContinue(chat, dialogue, user.dialogueStatus === 'open');
  if (dialogue.phase !== 'utterance_sent') return askAgent(chat, dialogue, messages);

  const text = answer.text.at(-1) ?? '';
  const { measurement = 0 } = dialogue;
  const rating = text === ratingLabel('mood', measurement) ? measurement : undefined;
  return askAfterFirstAnswer(chat, dialogue, rating ?? text, answer.uid);
}
