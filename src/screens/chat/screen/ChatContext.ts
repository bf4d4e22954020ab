import { createContext, use } from 'react';
import { useStore } from 'zustand';
import type { Chat, ChatState } from '../session/Chat';

export const ChatContext = createContext<Chat | undefined>(undefined);

export function useChat(): Chat {
  const chat = use(ChatContext);
  if (!chat) throw new Error('This belongs inside the chat screen.');
  return chat;
}

/** A slice of the chat's state. `select` must not build a new object each time. */
export const useChatState = <Slice>(select: (state: ChatState) => Slice): Slice =>
  useStore(useChat(), select);
