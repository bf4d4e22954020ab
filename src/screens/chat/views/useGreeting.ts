/*
 * Builds the greeting from the last message, the hour, the user's name and the kind of session.
 */
import { useState } from 'react';
import { now } from '@/core/platform/clock';
import { useChatState } from '../screen/ChatContext';
import type { ChatMessage } from '../transcript/ChatMessage';
import { introMessage } from '../transcript/introMessage';

/** The greeting for the question that is open, as a list of one message. */
export function useGreeting(): ChatMessage[] {
  // Read once on mount, so a greeting on screen does not change its wording when the hour turns
  // during a redraw.
  const [hour] = useState(() => now().getHours());
  const question = useChatState(({ messages }) => messages.at(-1));
  const username = useChatState(({ user }) => user.username);
  const isGuided = useChatState(({ way }) => way === 'guided');
  const isAnotherRound = useChatState((state) => state.isAnotherRound);
  // Without any message there is nothing to greet for, and the list is empty.
  return question ? [introMessage(question, { hour, username, isGuided, isAnotherRound })] : [];
}
