import type { MessageRecord } from '@/core/data/records/message';

/** Points somebody in danger to help. */
const HELP_CLASS = 'utter_inform_crisis';
/** The coach's words to somebody in danger or in grief. */
const DISTRESS_CLASSES = [
  HELP_CLASS,
  'utter_inform_crisis_again',
  'utter_affirm_support',
  'utter_ask_support_check',
  'utter_ask_rapport_support',
  'utter_goodbye_crisis',
  'utter_affirm_loss',
  'utter_affirm_grief',
  'utter_ask_rapport_loss',
  'utter_goodbye_loss',
];
/** With the further two it makes sure, or leaves a subject alone. */
const DELICATE_CLASSES = [...DISTRESS_CLASSES, 'utter_ask_safety_check', 'utter_affirm_refusal'];

type Said = Partial<Pick<MessageRecord, 'isCoach' | 'messageFilter' | 'utteranceClass'>>;

/** Whether the coach's question or reply makes an answer one that is said in confidence. */
export const isDelicate = (classes: readonly string[]): boolean =>
  classes.some((name) => DELICATE_CLASSES.includes(name));

const classesOf = (message: Said | undefined) => [message?.utteranceClass ?? []].flat();

export const pointsToHelp = (message: Said): boolean => classesOf(message).includes(HELP_CLASS);

export const isInDistress = (messages: readonly Said[]): boolean =>
  messages.some((message) => classesOf(message).some((name) => DISTRESS_CLASSES.includes(name)));

/**
 * Whether the person said this in confidence: then it becomes no goal, title, diary entry or example. The agent has
 * judged the words, and the classes of its reply tell; what answers a question of that kind is confidential too. So is
 * all that led up to danger, since few people say at once how they are.
 */
export function isConfidential(messages: readonly Said[], answer: Said): boolean {
  const position = messages.indexOf(answer);
  const isOfChat = (message: Said) => message.isCoach && message.messageFilter !== 'extendedMessage';
  const question = classesOf(messages.slice(0, position).findLast(isOfChat)).at(-1);
  const after = messages.slice(position);
  const reply = classesOf(after.find(isOfChat));
  return isDelicate([question ?? '', ...reply]) || after.some(pointsToHelp);
}
