import type { UtteranceTemplate } from '@/core/data/records/training';
import { isInDistress } from '@/features/conversation/distress';
import { classesOf, type Message, sentencesOf } from '../knowledge';
import { type Step, stepReached } from '../questionClasses';

export type Mood = 'negative' | 'default' | 'positive';

export const moodOf = ({ sentiment }: { sentiment: string }): Mood =>
  sentiment.includes('negative') ? 'negative' : sentiment.includes('positive') ? 'positive' : 'default';

export interface ReplyItem extends UtteranceTemplate {
  attachment: UtteranceTemplate['attachment'] & { intent?: string };
}

/** What an agent remembers of one person's session. */
export interface Conversation {
  /** "return" comes before the opening of a round: whoever was in danger is asked whether she is safe. */
  step: Step | 'return' | 'opening' | 'openChat';
  /** The question that waits for its answer. */
  question?: ReplyItem;
  /** That question is not the step's own, but a follow-up or the mentor's. */
  detour?: 'followUp' | 'mentor';
  followUps: number;
  mood: Mood;
  /** The mood by the rating that opened the session. */
  rated?: Mood;
  isSmallTalk?: boolean;
  wasRebuffed?: boolean;
  /** What alarmed the coach stays out of diary and goals, even if the danger is denied. */
  isAlarmLasting?: boolean;
  /** Something in an answer sounded like harm, though not enough to ask. */
  hasHinted?: boolean;
  /** Asked for danger, the person has asked back or gone on with something else, and was asked once more. */
  hasPassedOver?: boolean;
  lastAnswer?: string;
  commitment?: string;
  said: string[];
}

export const NEW_CONVERSATION: Conversation = { step: 'opening', followUps: 0, mood: 'default', said: [] };

/** Picks the thread up from the coach's stored messages, for an agent that has been restarted. */
export function recoverConversation(replies: Message[]): Conversation {
  const step = stepReached(replies.flatMap(classesOf));
  const last = replies.at(-1);
  const text = last && sentencesOf(last).at(-1);
  if (!step || !text) return NEW_CONVERSATION;
  const attachment = { utterance_class: classesOf(last).at(-1) };
  const isAlarmLasting = isInDistress(replies.map(({ data }) => data));
  return {
    ...NEW_CONVERSATION,
    step,
    isAlarmLasting,
    question: { text, buttons: last.data.buttons, attachment },
  };
}
