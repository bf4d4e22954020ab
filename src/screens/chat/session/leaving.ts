/** What the person's ways out of a chat store. Where they lead is the screen's matter. */

import { experienceOf } from '@/core/data/user/counters';
import { write } from '../turns/chatWrites';
import { voteQuestion } from '../turns/voteQuestion';
import { resetAgent } from './agentLine';
import type { Chat } from './Chat';
import { hasEnded } from './chatView';
import { endSession } from './endSession';

/** Ends the session now, so that its results come. An empty `feedback` leaves a stored comment alone. */
export function showResults(chat: Chat, feedback = ''): void {
  const { dialogue, messages } = chat.getState();
  if (!dialogue || hasEnded(dialogue) || messages.length === 0) return;
  write(chat, (writes) => endSession(chat, writes, dialogue, { by: 'person', said: messages, feedback }));
}

/** Walking away from a question counts against it. */
export function leaveChat(chat: Chat): void {
  if (chat.getState().dialogue?.phase !== 'session_ended')
    voteQuestion(chat, { vote: 'down', voteSource: 'left' });
}

export function endEarly(chat: Chat): void {
  leaveChat(chat);
  showResults(chat);
}

/** Leaves a session that has ended. One left open since yesterday has no say in today's, on another device. */
export function leaveForHome(chat: Chat): void {
  const { gateway } = chat;
  const { dialogue, user } = chat.getState();
  if (!dialogue || dialogue.id !== user.currentDialogue) return;
  write(chat, (writes) => writes.update(gateway.user(user.uid), { dialogueStatus: 'ended' }));
  void resetAgent(gateway, dialogue);
}

/** Leaves with a comment, and ends the session first if it still runs. */
export function leaveWithFeedback(chat: Chat, feedback: string): void {
  const { gateway } = chat;
  const { dialogue, user } = chat.getState();
  if (!dialogue) return;
  showResults(chat);
  write(chat, (writes) => {
    writes.update(gateway.user(user.uid), { dialogueStatus: 'ended' });
    writes.update(gateway.dialogue(dialogue.id), {
      phase: 'session_ended',
      feedback: feedback || undefined,
      xpEnd: experienceOf(user),
    });
  });
}
