import type { MessageRecord } from '@/core/data/records/message';

/** Points somebody in danger to help. */
const HELP_CLASSES = ['utter_inform_crisis', 'utter_inform_body_crisis'];
/** The coach's words to somebody in danger. */
const CRISIS_CLASSES = [
  ...HELP_CLASSES,
  'utter_inform_crisis_again',
  'utter_inform_body_crisis_again',
  'utter_affirm_support',
  'utter_ask_support_check',
  'utter_ask_body_support',
  'utter_ask_rapport_support',
  'utter_goodbye_crisis',
];
const GRIEF_CLASSES = [
  'utter_affirm_loss',
  'utter_affirm_grief',
  'utter_ask_rapport_loss',
  'utter_goodbye_loss',
];
/** Asks whether there is danger: by the words that were said, or by food, drink and medicine. */
const CHECK_CLASSES = ['utter_ask_safety_check', 'utter_ask_body_check'];
/** Begins a round with somebody who was in danger and has not said since that it is over. */
export const RETURN_CHECK_CLASS = 'utter_ask_return_check';

/** Answers somebody who denies the danger: all that was said until then is as harmless as any other words. */
const FALSE_ALARM_CLASSES = ['utter_affirm_safety', 'utter_goodbye_safety'];
/** Answers somebody who is safe again, or whose words stay out of the goals whatever they say of them. */
const SAFE_AGAIN_CLASSES = [
  'utter_affirm_safety_again',
  'utter_affirm_body_again',
  'utter_goodbye_safety_again',
];

const ALARM_CLASSES = [...CRISIS_CLASSES, ...CHECK_CLASSES, RETURN_CHECK_CLASS];
const DISTRESS_CLASSES = [...CRISIS_CLASSES, ...GRIEF_CLASSES];
/** With the further ones it makes sure, or leaves a subject alone. */
const DELICATE_CLASSES = [...ALARM_CLASSES, ...GRIEF_CLASSES, 'utter_affirm_refusal'];

type Said = Partial<Pick<MessageRecord, 'isCoach' | 'messageFilter' | 'utteranceClass'>>;

const classesOf = (message: Said | undefined) => [message?.utteranceClass ?? []].flat();

const isAnyOf = (classes: readonly string[], message: Said | undefined) =>
  classesOf(message).some((name) => classes.includes(name));

/** Whether the coach's question or reply makes an answer one that is said in confidence. */
export const isDelicate = (classes: readonly string[]): boolean =>
  isAnyOf(DELICATE_CLASSES, { utteranceClass: [...classes] });

/** Next to such words of the coach a picture, tips and shortcuts would be out of place. */
export const isGrave = (message: Said | undefined): boolean =>
  isAnyOf([...ALARM_CLASSES, ...GRIEF_CLASSES], message);

export const pointsToHelp = (message: Said): boolean => isAnyOf(HELP_CLASSES, message);

/** The conversation without the coach's alarms that the person has denied. */
function withoutFalseAlarms<Message extends Said>(messages: readonly Message[]): Message[] {
  let wasDenied = false;
  const kept = messages.toReversed().filter((message) => {
    if (isAnyOf([...FALSE_ALARM_CLASSES, ...SAFE_AGAIN_CLASSES], message))
      wasDenied = isAnyOf(FALSE_ALARM_CLASSES, message);
    return !wasDenied || !isAnyOf(ALARM_CLASSES, message);
  });
  return kept.reverse();
}

export const isInDistress = (messages: readonly Said[]): boolean =>
  withoutFalseAlarms(messages).some((message) => isAnyOf(DISTRESS_CLASSES, message));

/** Whether the coach's last word on danger is still open, in whichever chat it was said. */
export function isStillInDanger(messages: readonly Said[]): boolean {
  const settled = [...FALSE_ALARM_CLASSES, ...SAFE_AGAIN_CLASSES];
  const last = messages.findLast((message) => isAnyOf([...ALARM_CLASSES, ...settled], message));
  return !!last && !isAnyOf(settled, last);
}

/**
 * Whether the person said this in confidence: then it becomes no goal, title, diary entry or example. The agent has
 * judged the words, and the classes of its reply tell; what answers a question of that kind is confidential too. So is
 * all that led up to danger, since few people say at once how they are, unless there was none.
 */
export function isConfidential(messages: readonly Said[], answer: Said): boolean {
  const position = messages.indexOf(answer);
  const isOfChat = (message: Said) => message.isCoach && message.messageFilter !== 'extendedMessage';
  const question = classesOf(messages.slice(0, position).findLast(isOfChat)).at(-1);
  const after = withoutFalseAlarms(messages.slice(position));
  const reply = classesOf(after.find(isOfChat));
  return isDelicate([question ?? '', ...reply]) || after.some(pointsToHelp);
}
