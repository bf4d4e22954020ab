/*
 * Moves a dialogue on into questions outside the plan. The request is first stored as an answer,
 * in one write with the new state of user and dialogue, and only a kept write leads to telling the
 * agent. The telling stands on its own, so that a page which finds the stored request unanswered
 * can repeat it.
 */
import type { Chat, Dialogue } from '../session/Chat';
import { passTurn } from '../session/pace';
import type { ChatMessage } from '../transcript/ChatMessage';
import { addMessage, timezoneOf, writeAnswer, writeReply } from '../turns/chatWrites';
import { exchange } from '../turns/exchange';
import { mentorNeed } from '../turns/mentorNeed';
import { tellUnheard } from '../turns/tellUnheard';

/**
 * Stored as the class of the request, this is also how takeUpDialogue recognises it later and
 * calls askToContinue instead of askAgent.
 */
export const OPEN_CHAT_INTENT = 'inform_activity_learning_reflection';

/** Goes on without the agent's plan of questions. With `isOpenChat` the person asked for that. */
export async function requestContinue(chat: Chat, isOpenChat = false): Promise<void> {
  const { gateway } = chat;
  const { dialogue, draft } = chat.getState();
  if (!dialogue) return;
  passTurn(chat);
  chat.setState({ plusOne: true });
  const request = {
    text: 'Please start the open chat.',
    utteranceClass: OPEN_CHAT_INTENT,
    typed: draft,
    // Binds isOpenChat now, since whoever calls this later passes just the chat, the dialogue and
    // what was said.
    tell: (chat: Chat, dialogue: Dialogue, said: ChatMessage[]) =>
      askToContinue(chat, dialogue, said, isOpenChat),
  };
  const isKept = await writeAnswer(chat, dialogue, request, (writes) => {
    writes.update(gateway.user(dialogue.userId), { dialogueStatus: isOpenChat ? 'open' : 'running' });
    writes.update(gateway.dialogue(dialogue.id), {
      phase: 'running',
      extend: 'running',
      // An open chat follows a session, whose request has told the place.
      timezone: isOpenChat ? undefined : timezoneOf(chat),
    });
  });
  if (isKept) await tellUnheard(chat);
}

export function askToContinue(
  chat: Chat,
  dialogue: Dialogue,
  said: ChatMessage[],
  isOpenChat: boolean,
): Promise<boolean> {
  const told = { messageId: said.at(-1)?.uid ?? '', message: '/request_continue_session' };
  return exchange(chat, dialogue, told, ({ text, utteranceClass, buttons, intents, explanation }) => {
    // In an open chat the mentor state stays as it was, just as when requestSession opens one.
    if (!isOpenChat) chat.setState(mentorNeed(intents, true));
    return writeReply(chat, dialogue, (writes) => {
      addMessage(chat, writes, dialogue, { isCoach: true, isBotStart: true, text, utteranceClass, buttons });
      writes.update(chat.gateway.dialogue(dialogue.id), { currentExplanation: explanation });
    });
  });
}
