/*
 * Builds the typing props for one message: whether to finish at once comes from the chat state,
 * and the start of a sentence and the end of typing are noted on the chat.
 */
import type { TypingProps } from '@/features/conversation/messages/typing/useTyping';
import { useChat, useChatState } from '../screen/ChatContext';
import { showsAtOnce } from '../session/chatView';
import { noteSentenceStart, noteTypingDone } from '../session/pace';
import type { ChatMessage } from '../transcript/ChatMessage';

/** Ties the typing of a message to the session. */
export function useCoachTyping(message: ChatMessage | undefined): TypingProps {
  const chat = useChat();
  return {
    typingBotFinishTypingNow: useChatState(showsAtOnce),
    showTextInputHandler: () => noteSentenceStart(chat),
    // The uid tells which message is done; without a message nothing is noted.
    typingDoneHandler: () => message && noteTypingDone(chat, message.uid),
  };
}
