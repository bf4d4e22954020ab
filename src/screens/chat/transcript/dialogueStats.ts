/*
 * Counts the coach's messages and measures the person's answers by the length of their last text.
 */
import type { DialogueStats } from '@/core/data/records/dialogue';
import type { ChatMessage } from './ChatMessage';

/**
 * Both limits have to be exceeded: 16 characters make a response, 51 a reflection, which is
 * counted as a response too.
 */
const RESPONSE_LENGTH = 15;
const REFLECTION_LENGTH = 50;

/** Nothing until the coach has asked more than the first question. */
export function dialogueStats(messages: readonly ChatMessage[]): DialogueStats | undefined {
  const lengths = messages.filter(({ isCoach }) => !isCoach).map(({ text }) => text.at(-1)?.length ?? 0);
  const counterQuestions = messages.length - lengths.length;
  if (counterQuestions <= 1) return undefined;
  return {
    counterQuestions,
    counterResponses: lengths.filter((length) => length > RESPONSE_LENGTH).length,
    counterReflections: lengths.filter((length) => length > REFLECTION_LENGTH).length,
  };
}
