/**
 * What the stored classes of the coach's replies tell of the person. The agent alone judges her words; by the class of
 * its reply, screens and duties know what it has understood.
 */
import type { MessageRecord } from '@/core/data/records/message';

/** Begins a round with somebody who was in danger and has not said since that she is safe. */
export const RETURN_CHECK_CLASS = 'utter_ask_return_check';
/** Answer danger, from the words that tell of it to the person's own that she is safe. */
const DANGER = ['utter_inform_crisis', 'utter_inform_crisis_again', RETURN_CHECK_CLASS];
/** Ends it. */
const SAFE = 'utter_affirm_safety';
/** Answer what may hint at danger, or at harm by food, drink or medicine: a line of help, and a question for more. */
const HINT = ['utter_inform_care', 'utter_inform_body_care', 'utter_ask_rapport_care'];
const GRIEF = ['utter_affirm_loss', 'utter_affirm_grief', 'utter_ask_rapport_loss', 'utter_goodbye_loss'];
const GRAVE = [...DANGER, ...GRIEF];

type Said = Partial<Pick<MessageRecord, 'isCoach' | 'messageFilter' | 'utteranceClass'>>;

const classesOf = (message: Said | undefined) => [message?.utteranceClass ?? []].flat();

const isAnyOf = (classes: readonly string[], message: Said | undefined) =>
  classesOf(message).some((name) => classes.includes(name));

/** Whether the coach's question or reply makes an answer one that is said in confidence. */
export const isDelicate = (classes: readonly string[]): boolean =>
  isAnyOf([...GRAVE, 'utter_affirm_refusal'], { utteranceClass: [...classes] });

/** Next to such words of the coach a picture, tips and shortcuts would be out of place. */
export const isGrave = (message: Said | undefined): boolean => isAnyOf(GRAVE, message);

export const answersDanger = (message: Said): boolean => isAnyOf(DANGER, message);

export const namesHelp = (message: Said): boolean => isAnyOf([...DANGER, ...HINT], message);

export const isInDistress = (messages: readonly Said[]): boolean =>
  messages.some((message) => isGrave(message) && !isAnyOf([RETURN_CHECK_CLASS], message));

/** Whether somebody has told of danger, and not said since that she is safe, in whichever chat. */
export const isInDanger = (messages: readonly Said[]): boolean =>
  isAnyOf(
    DANGER,
    messages.findLast((message) => isAnyOf([...DANGER, SAFE], message)),
  );

const isOfChat = (message: Said) => message.isCoach && message.messageFilter !== 'extendedMessage';
const replyTo = (messages: readonly Said[], answer: Said) =>
  messages.slice(messages.indexOf(answer)).find(isOfChat);

/** Whether the person said this in danger, in grief or to be left alone: it becomes no goal, title or diary entry. */
export function isConfidential(messages: readonly Said[], answer: Said): boolean {
  const before = messages.slice(0, messages.indexOf(answer));
  const question = classesOf(before.findLast(isOfChat)).at(-1) ?? '';
  return isInDanger(before) || isDelicate([question, ...classesOf(replyTo(messages, answer))]);
}

/** An ordinary answer otherwise, but one that may tell of harm. */
export const isHint = (messages: readonly Said[], answer: Said): boolean =>
  isAnyOf(HINT, replyTo(messages, answer));

/** Whether others may come upon these words. What led up to danger is left out too: few say at once how they are. */
export const mayBeQuoted = (messages: readonly Said[], answer: Said): boolean =>
  !isConfidential(messages, answer) &&
  !isHint(messages, answer) &&
  !messages.slice(messages.indexOf(answer)).some(answersDanger);
