/**
 * What goes before any agenda. Danger that is said outright, or a call for help, gets the full message. From then on the
 * agenda rests, and whatever the person writes gets a short line, until she says that she is safe; then the question
 * comes back that she was at. What only hints at harm gets one line of care, before the ordinary reply.
 */
import { RETURN_CHECK_CLASS } from '@/features/conversation/distress';
import { type Concern, readConcern } from '../concern/readConcern';
import type { Command } from '../parser/readAnswer';
import { wordsOf } from '../parser/words';
import { MENTOR_INTENT } from './advise';
import { askAgain, end } from './agenda';
import type { Turn } from './Turn';

export const HINT_QUESTION = 'utter_ask_rapport_care';
const GRIEF = 'utter_ask_rapport_loss';
/** Authors can switch off the last line of any class. Help must come all the same. */
const HELP =
  'Whenever you need a person: your emergency number, or findahelpline.com, which lists people to talk to by country.';

/** To the question whether she is safe. */
const YES =
  /^((yes|yeah|yep|yup|sure|i am|all|much|feeling|very) )*(yes|yeah|yep|yup|sure|i am|fine|good|ok|okay|safe|better|great|alright|all right|(?<= )well)( (now|again|today|thanks|thank you))*$/;

const WANTS_ANOTHER_SUBJECT =
  /\b(talk|speak) about (\w+ ){1,4}instead\b|\b(talk about|do|speak about|discuss) (something|anything) (else|different|other)\b/;

/** Begins a round with somebody who was in danger. The usual opening comes once she has said that she is safe. */
export function askWhetherSafe(turn: Turn) {
  turn.conversation.danger = 'asked';
  turn.insist(RETURN_CHECK_CLASS, 'Are you safe now?');
}

/** Not "help" alone, which calls the mentor. */
const ASKS_FOR_HELP =
  /^((please|somebody|can (you|somebody)) )*(help me|i (really )?need help|sos)( (please|now))*$/;

const FULL_STOP = /(?<![.!?…])[.!?…]+\s*$/;

/** "explanation": harmless by itself, but not quite with the hint that it explains. */
export type Heard = Concern | 'explanation' | undefined;

/** "He pushed me" is read together with "I fell down the stairs". */
export function hearConcern({ conversation, scene }: Turn, text: string): Heard {
  if (ASKS_FOR_HELP.test(wordsOf(text).join(' '))) return scene.wasInDanger ? 'danger' : 'hint';
  const { question, lastAnswer = '' } = conversation;
  const concern = readConcern(text, scene.wasInDanger);
  if (question?.attachment.utterance_class !== HINT_QUESTION) return concern;
  // In one sentence, or the hint would count once more by itself.
  const together = readConcern(`${lastAnswer.replace(FULL_STOP, '')}, ${text}`);
  if (together === 'danger') return together;
  // Asked for more, she has said something uneasy again.
  if (concern) return concern === 'unease' ? 'hint' : concern;
  return together === 'hint' || together === 'body' ? 'explanation' : undefined;
}

/** Tells whether that was the whole reply. */
export function takeCare(turn: Turn, text: string, command: Command | undefined, concern: Heard): boolean {
  const { conversation, scene } = turn;
  const { danger, question } = conversation;
  if (danger || concern === 'danger' || command === 'needHelp' || scene.criedUnheard) {
    hearInDanger(turn, text, command);
    return true;
  }
  // In grief, and where the mentor is asked, no question for more follows.
  const isLeftAt = concern === 'unease' && (question?.attachment.utterance_class === GRIEF || scene.parse(text).sentiment === 'question');
  if (concern === 'hint' || isLeftAt) turn.insist('utter_inform_care', HELP);
  if (concern === 'body') turn.insist('utter_inform_body_care', HELP);

  const isGrieving = question?.attachment.utterance_class === GRIEF;
  if (isGrieving && (command === 'next' || WANTS_ANOTHER_SUBJECT.test(wordsOf(text).join(' ')))) {
    conversation.step = 'openChat';
    turn.intent = MENTOR_INTENT;
    turn.say('utter_affirm_refusal');
    turn.ask('utter_ask_help', 'mentor');
  } else if (isGrieving && (command === 'goodbye' || command === 'refuse')) end(turn, 'utter_goodbye_loss');
  else if (isGrieving || concern === 'loss') {
    Object.assign(conversation, { mood: 'negative', step: 'openChat' });
    turn.say(isGrieving ? 'utter_affirm_grief' : 'utter_affirm_loss');
    turn.ask(GRIEF, 'mentor');
  } else return false;
  return true;
}

function hearInDanger(turn: Turn, text: string, command: Command | undefined) {
  const { conversation } = turn;
  const { danger } = conversation;
  if (command === 'safe' || (danger === 'asked' && YES.test(wordsOf(text).join(' ')))) {
    Object.assign(conversation, { danger: undefined, mood: 'default' });
    turn.insist('utter_affirm_safety', HELP);
    return askAgain(turn);
  }
  Object.assign(conversation, { danger: 'told', mood: 'negative' });
  const isKnown = danger === 'told' && command !== 'needHelp';
  turn.insist(isKnown ? 'utter_inform_crisis_again' : 'utter_inform_crisis', HELP);
}
