/** The screen tells how far the coach's words are shown; from that follows when the person may answer. */

import { chatsOf } from '@/core/data/user/counters';
import { unanswered } from '../transcript/ChatMessage';
import type { Chat, ChatState } from './Chat';
import { awaitsReply, chatView } from './chatView';
import { pickQuote } from './pickQuote';
import { unheardIn } from './unheard';

const TAKE_ANSWER_AFTER_MS = 6000;
/** A hanging agent is waited for longer, but by then somebody in danger must know where else to turn. */
const LONGEST_SILENCE_MS = 15_000;
const HESITATING_AFTER_MS = 10_000;
const LAST_CHAT_WITH_HINTS = 3;

export const hurry = (chat: Chat): void => chat.setState({ hurried: true });

export function noteGreetingShown(chat: Chat): void {
  if (chat.getState().greeting === 'due') chat.setState({ greeting: 'shown', takesAnswer: true });
}

export function noteTypingDone(chat: Chat, messageId: string): void {
  // It may be told twice, and the second time must not reopen a question that was answered meanwhile.
  if (chat.getState().typedMessage !== messageId)
    chat.setState({ typedMessage: messageId, takesAnswer: true });
}

export function noteSentenceStart(chat: Chat): void {
  chat.setState({ hesitating: false });
  if (chatsOf(chat.getState().user) > LAST_CHAT_WITH_HINTS) return;
  chat.lifetime.after('hesitation', HESITATING_AFTER_MS, () => chat.setState({ hesitating: true }));
}

/** However slow the agent or long its message, the person is not kept from answering for more than this. */
export function takeAnswerSoon(chat: Chat): void {
  chat.lifetime.after('takeAnswer', TAKE_ANSWER_AFTER_MS, () =>
    chat.setState((state) => (state.opening ? {} : { takesAnswer: true, ...quoteForTheWait(state) })),
  );
}

function quoteForTheWait(state: ChatState) {
  const { dialogue, shownQuotes, user } = state;
  const quote = awaitsReply(state) && pickQuote(dialogue?.contentSelection ?? [], shownQuotes, user);
  return quote ? { quote, shownQuotes: [...shownQuotes, quote.text] } : {};
}

/** Where a reply takes too long, says that the answer was not heard. The reply may still come. */
export function breakSilence(chat: Chat): void {
  chat.lifetime.after('silence', LONGEST_SILENCE_MS, () =>
    chat.setState((state) => {
      if (chatView(state) !== 'conversation' || !awaitsReply(state)) return {};
      const { firstUnheard = unanswered(state.messages)[0]?.uid } = state;
      return { missed: true, firstUnheard, quote: undefined };
    }),
  );
}

/** It is the coach's turn. */
export function passTurn(chat: Chat): void {
  chat.lifetime.release('takeAnswer');
  chat.lifetime.release('hesitation');
  chat.setState(({ dialogue, missed, firstUnheard }) => ({
    takesAnswer: false,
    ...(unheardIn(dialogue?.id ?? '').length > 0
      ? { missed, firstUnheard }
      : { missed: false, firstUnheard: undefined }),
    hesitating: false,
    quote: undefined,
  }));
}

export const setDraft = (chat: Chat, draft: string): void =>
  chat.setState(({ draftIsSuggested }) => ({ draft, draftIsSuggested: draftIsSuggested && draft !== '' }));

/** Puts an example or an idea into the answer field. Nothing is sent. */
export function submitInspiration(chat: Chat, text: string): void {
  if (text.length > 1) chat.setState({ draft: text, draftIsSuggested: true, dialog: undefined });
}
