/** The ways to answer that the screen offers by name. */
import { isDelicate } from '@/features/conversation/distress';
import type { Chat, Tab } from '../session/Chat';
import { awaitsFirstAnswer } from '../session/chatView';
import { setDraft } from '../session/pace';
import { ratingScaleOf } from '../transcript/ratingScaleOf';
import { sendAnswer } from './sendAnswer';
import { sendMeasurement } from './sendMeasurement';

/** Before the round's own first question the coach may ask whether the person is safe. */
function send(chat: Chat, text: string) {
  const state = chat.getState();
  const isFirst = awaitsFirstAnswer(state) && !isDelicate(state.messages.at(-1)?.utteranceClass ?? []);
  return isFirst ? sendMeasurement(chat, text) : sendAnswer(chat, text);
}

/** Sends the text of the answer field. An empty field is filled with a start instead. */
export async function sendDraft(chat: Chat): Promise<void> {
  const state = chat.getState();
  if (state.draft.trim()) await send(chat, state.draft);
  else if (state.takesAnswer) {
    setDraft(chat, awaitsFirstAnswer(state) ? 'I am normal today' : 'here is my written answer');
  }
}

/** On the first question it counts as the first answer; later it leaves the mood alone. */
export const skipQuestion = (chat: Chat): Promise<void> =>
  (ratingScaleOf(chat.getState().messages.at(-1)) ? send : sendAnswer)(chat, 'skip');

export async function changeQuestion(chat: Chat): Promise<void> {
  const { takesAnswer, changeQuestionAvailable } = chat.getState();
  if (!takesAnswer || changeQuestionAvailable <= 0) return;
  chat.setState({ changeQuestionAvailable: changeQuestionAvailable - 1, moment: 'spin' });
  await sendAnswer(chat, 'Change Question');
}

/** An answer that also changes who is asked, such as "Guide me!" for the mentor. */
export async function sendAnswerInTab(chat: Chat, tab: Tab, answer: string): Promise<void> {
  if (!chat.getState().takesAnswer) return;
  chat.setState({ tab });
  await sendAnswer(chat, answer);
}
