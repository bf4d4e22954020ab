import { serverTimestamp } from '@/core/data/gateway/database';
import type { Chat, Dialogue } from '../session/Chat';
import { ratingLabel } from '../transcript/ratings';
import { addAnswer, addMessage, writeAnswer, writeReply } from './chatWrites';
import { exchange } from './exchange';
import { mentorNeed } from './mentorNeed';
import { beginTurn } from './sendAnswer';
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
  const isKept = await writeAnswer(chat, draft, (writes) => {
    if (typeof answer === 'string') addAnswer(chat, writes, dialogue, answer, answer);
    else addAnswer(chat, writes, dialogue, ratingLabel('mood', answer), 'start');
    writes.update(chat.gateway.dialogue(dialogue.id), {
      measurement: typeof answer === 'string' ? (dialogue.measurement ?? MOOD_OF_A_TEXT) : answer,
      phase: 'utterance_sent',
    });
  });
  if (!isKept) return;
  chat.setState({ plusOne: true });
  voteQuestion(chat, { vote: 'up', voteSource: 'response' });
  await askAfterFirstAnswer(chat, dialogue, answer);
}

/** Tells the agent a first answer that is stored already. Its reply sets the session running. */
export function askAfterFirstAnswer(chat: Chat, dialogue: Dialogue, answer: FirstAnswer): Promise<void> {
  const { gateway } = chat;
  const slot = dialogue.dialogueType === 'priming' ? 'energy_slot' : 'satisfaction_slot';
  const message = typeof answer === 'string' ? answer : `/inform_measurement{"${slot}":${answer}}`;

  return exchange(chat, dialogue, { message }, ({ text, utteranceClass, buttons, intents, explanation }) => {
    chat.setState(mentorNeed(intents, true));
    void writeReply(chat, (writes) => {
      if (text.length > 0) {
        addMessage(chat, writes, dialogue, {
          isCoach: true,
          isBotStart: true,
          text,
          utteranceClass,
          buttons,
        });
      }
      writes.update(gateway.dialogue(dialogue.id), { phase: 'running', currentExplanation: explanation });
      writes.update(gateway.user(dialogue.userId), {
        dialogueStatus: 'running',
        journeyStartedAt: chat.getState().user.journeyStartedAt ? undefined : serverTimestamp(),
      });
    });
  });
}
