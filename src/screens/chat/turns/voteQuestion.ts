/*
 * Turns an answer into a vote on the question it replied to, and writes that vote to the stored
 * message in the background.
 */
import { update } from '@/core/data/gateway/database';
import { inBackground } from '@/core/data/inBackground';
import type { MessageRecord } from '@/core/data/records/message';
import type { Chat } from '../session/Chat';
import { lastCoachMessage } from '../transcript/ChatMessage';
import { isControlWord } from '../transcript/isControlWord';

type Vote = Required<Pick<MessageRecord, 'vote' | 'voteSource'>>;

/** What an answer tells about the question. */
export function voteFor(answer: string): Vote | undefined {
  // Undefined means no vote: voteQuestion then writes nothing, so a vote already stored stays as
  // it is.
  if (!answer || answer === 'Retry Question') return undefined;
  if (isControlWord(answer)) return { vote: 'down', voteSource: 'skip' };
  return { vote: 'up', voteSource: answer.length >= 50 ? '>50' : 'response' };
}

/** Notes on the coach's newest message how the person took it. */
export function voteQuestion({ gateway, getState }: Chat, vote: Vote | undefined): void {
  // The message is looked up at call time, so call this before the coach's next message arrives,
  // or the vote lands on that one.
  const question = lastCoachMessage(getState().messages);
  if (question && vote) inBackground(gateway, update(gateway.message(question.uid), vote), 'voteQuestion');
}
