/*
 * Builds a coach message from the hour, the person's name and the session's first question. Its
 * uid derives from that question's, so the same question gives the same uid.
 */
import { firstName } from '@/core/data/user/names';
import { type ChatMessage, hasClass } from './ChatMessage';

/**
 * Each hour from 0 to 23 stands in exactly one list. The comma in 'Morning,' belongs to the
 * greeting: 'Morning, ann!'.
 */
const GREETINGS_BY_HOUR: [greeting: string, hours: number[]][] = [
  ['Hello', [0, 4, 16, 22]],
  ['Hi', [1, 10, 18, 23]],
  ['Cheers', [2, 11, 17]],
  ['Hey', [3, 12]],
  ['Good morning', [5, 7, 9]],
  ['Morning,', [6, 8]],
  ['Good afternoon', [13, 14, 15]],
  ['Good evening', [19, 21]],
  ['Evening', [20]],
];

interface Occasion {
  hour: number;
  username: string | undefined;
  /** The person has chosen a coaching chat already. */
  isGuided: boolean;
  isAnotherRound: boolean;
}

/** The greeting that goes before a session's first question. It is never stored. */
export function introMessage(firstQuestion: ChatMessage, occasion: Occasion): ChatMessage {
  const { hour, username, isGuided, isAnotherRound } = occasion;
  const greeting = GREETINGS_BY_HOUR.find(([, hours]) => hours.includes(hour))?.[0] ?? 'Hello';
  const text = [`${greeting} ${firstName(username?.trim(), /[@ ]/)}!`];
  if (!isGuided && hasClass(firstQuestion, 'utter_welcome_to_program', 'utter_affirm_safety')) {
    text.push(...firstQuestion.text.slice(0, 1));
  }
  // Another round outranks guidance, so a guided person is asked too; in a first round they get
  // the greeting alone.
  if (isAnotherRound) text.push('I am happy to continue the chat. What would you like to talk about?');
  else if (!isGuided) text.push('What would you like to talk about?');

  return {
    uid: `greeting-${firstQuestion.uid}`,
    isCoach: true,
    text,
    utteranceClass: ['question_conclusions_mindset'],
  };
}
