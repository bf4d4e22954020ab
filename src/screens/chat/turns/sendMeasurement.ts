import { serverTimestamp } from '@/core/data/gateway/database';
import { isDelicate } from '@/features/conversation/distress';
import { ratingLabel } from '@/features/conversation/ratingLabels';
import type { Chat, Dialogue } from '../session/Chat';
import type { ChatMessage } from '../transcript/ChatMessage';
import { addMessage, addPoint, givePoint, writeAnswer, writeReply } from './chatWrites';
import { exchange } from './exchange';
import { mentorNeed } from './mentorNeed';
import { beginTurn } from './sendAnswer';
import { tellUnheard } from './tellUnheard';
import { voteQuestion } from './voteQuestion';

/** A mood from 1 to 5, or the person's own words. */
type FirstAnswer = number | string;

/** Only a stand-in: in a later round it does not replace the mood that the person gave. */
const MOOD_OF_A_TEXT = 3;

/** The first answer of a session. Settles when the reply is stored on the device. */
export async function sendMeasurement(chat: Chat, answer: FirstAnswer): Promise<void> {
  const { draft } = chat.getState();
  const dialogue = beginTurn(chat);
  if (!dialogue) return;
  const isKept = await writeAnswer(
    chat,
    dialogue,
    {
      text: typeof answer === 'string' ? answer : ratingLabel('mood', answer),
      typed: draft,
      tell: (chat, dialogue, said) => askAfterFirstAnswer(chat, dialogue, said, answer),
    },
    (writes, uid) => {
      if (typeof answer === 'number') addPoint(chat, writes, dialogue, uid, 'start');
      writes.update(chat.gateway.dialogue(dialogue.id), {
        measurement: typeof answer === 'string' ? (dialogue.measurement ?? MOOD_OF_A_TEXT) : answer,
        phase: 'utterance_sent',
      });
    },
  );
  if (!isKept) return;
  if (typeof answer === 'number') chat.setState({ plusOne: true });
  voteQuestion(chat, { vote: 'up', voteSource: 'response' });
  await tellUnheard(chat);
}

/**
 * Tells the agent a first answer that is stored already, as the last that was `said`. Its reply sets the session running,
 * and brings the point for words of the person's own.
 */
export function askAfterFirstAnswer(
  chat: Chat,
  dialogue: Dialogue,
  said: ChatMessage[],
  answer: FirstAnswer,
): Promise<boolean> {
  const { gateway } = chat;
  const { uid = '' } = said.at(-1) ?? {};
  const slot = dialogue.dialogueType === 'priming' ? 'energy_slot' : 'satisfaction_slot';
  const message = typeof answer === 'string' ? answer : `/inform_measurement{"${slot}":${answer}}`;

  const told = { messageId: uid, message };
  return exchange(chat, dialogue, told, ({ text, utteranceClass, buttons, intents, explanation }) => {
    const earnsPoint = typeof answer === 'string' && !isDelicate(utteranceClass);
    if (earnsPoint) givePoint(chat, dialogue, uid, answer);
    chat.setState({ ...mentorNeed(intents, true), ...(earnsPoint && { plusOne: true }) });
    return writeReply(chat, dialogue, (writes) => {
      addMessage(chat, writes, dialogue, { isCoach: true, isBotStart: true, text, utteranceClass, buttons });
      writes.update(gateway.dialogue(dialogue.id), { phase: 'running', currentExplanation: explanation });
      writes.update(gateway.user(dialogue.userId), {
        dialogueStatus: 'running',
        journeyStartedAt: chat.getState().user.journeyStartedAt ? undefined : serverTimestamp(),
      });
    });
  });
}
