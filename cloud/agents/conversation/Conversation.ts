import type { UtteranceTemplate } from '@/core/data/records/training';
import { answersDanger, isInDanger, RETURN_CHECK_CLASS } from '@/features/conversation/distress';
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
  step: Step | 'opening' | 'openChat';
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
  /**
   * Until the person says that she is safe, all else rests. "told": she has got the full message of help. "asked": this
   * round has begun by asking whether she is safe.
   */
  danger?: 'told' | 'asked';
  /** What was taken for danger may have been a figure of speech. */
  isDoubtful?: boolean;
  lastAnswer?: string;
  commitment?: string;
  said: string[];
}

/** Whether the question that waits is of this class. */
export const isAsked = ({ question }: Conversation, name: string): boolean =>
  question?.attachment.utterance_class === name;

export const NEW_CONVERSATION: Conversation = { step: 'opening', followUps: 0, mood: 'default', said: [] };

/** Picks the thread up from the coach's stored messages, for an agent that has been restarted. */
export function recoverConversation(replies: Message[]): Conversation {
  const beginning = replies.findLastIndex((reply) => classesOf(reply).includes(RETURN_CHECK_CLASS));
  const inDanger = beginning === replies.length - 1 ? 'asked' : 'told';
  const danger = isInDanger(replies.map(({ data }) => data)) ? inDanger : undefined;
  const questions = replies.slice(beginning + 1).filter(({ data }) => !answersDanger(data));

  const step = stepReached(questions.flatMap(classesOf));
  const last = questions.at(-1);
  const text = last && sentencesOf(last).at(-1);
  if (!step || !text) return { ...NEW_CONVERSATION, danger };
  const attachment = { utterance_class: classesOf(last).at(-1) };
  return { ...NEW_CONVERSATION, step, danger, question: { text, buttons: last.data.buttons, attachment } };
}
