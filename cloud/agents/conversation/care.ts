/** What goes before any agenda: danger, a loss, and a subject that the person wants left alone. */

import { RETURN_CHECK_CLASS } from '@/features/conversation/distress';
import {
  type Concern,
  hintsAtHarm,
  isSaidOutright,
  readConcern,
  readConcernAgain,
} from '../concern/readConcern';
import {
  hasTurnedToSomebody,
  leavesInPeace,
  passesOver,
  saysAllIsWell,
  saysBodyIsWell,
  saysSafe,
  saysYes,
  turnsToSomebody,
  wantsAnotherSubject,
} from '../concern/relief';
import type { Command } from '../parser/readAnswer';
import { MENTOR_INTENT } from './advise';
import { askStep, end, moveOn, open } from './agenda';
import type { Turn } from './Turn';

const SAFETY_CHECK = 'utter_ask_safety_check';
const BODY_CHECK = 'utter_ask_body_check';
const CHECKS = [SAFETY_CHECK, BODY_CHECK];
const SUPPORT_CHECK = 'utter_ask_support_check';
/** Asked of somebody whose danger lies in what she eats, drinks or takes: no other place would be safer for her. */
const BODY_SUPPORT = 'utter_ask_body_support';
const GRIEF = 'utter_ask_rapport_loss';
const STEP_TO_SOMEBODY = 'utter_affirm_support';
const CRISIS_CLASSES = [
  STEP_TO_SOMEBODY,
  'utter_inform_crisis',
  'utter_inform_body_crisis',
  'utter_inform_crisis_again',
  'utter_inform_body_crisis_again',
  SUPPORT_CHECK,
  BODY_SUPPORT,
  'utter_ask_rapport_support',
];
const ASKS_BACK: Command[] = ['repeat', 'explain', 'why', 'change', 'greet', 'identify', 'privacy'];
/** Authors can switch off the last line of any class. Help must come all the same. */
const HELP =
  'I am really sorry. I am only an app, and you deserve a person right now. Please call your local emergency number or a crisis line: findahelpline.com lists them by country.';

const STILL_SAFE = 'Before anything else: are you safe now?';
const GLAD = 'I am glad. If it is ever different, findahelpline.com knows people who listen, day and night.';

/** Begins a round with somebody who was in danger. The usual opening comes once she has said that she is safe. */
export function askWhetherSafe(turn: Turn) {
  const { conversation } = turn;
  conversation.isAlarmLasting = true;
  if (conversation.step === 'opening') conversation.step = 'return';
  if (turn.ask(RETURN_CHECK_CLASS)) return;
  turn.addText(STILL_SAFE, RETURN_CHECK_CLASS);
  conversation.question = turn.reply.at(-1);
}

/** Replies to words that need care, and tells whether they did. Whoever `leaves` is not kept. */
export function takeCare(turn: Turn, text: string, command: Command | undefined, leaves: boolean): boolean {
  const { conversation } = turn;
  const asked = conversation.question?.attachment.utterance_class ?? '';
  const read = conversation.hasHinted ? readConcernAgain : readConcern;
  const concern = command ? undefined : read(text);
  conversation.hasHinted ||= !command && hintsAtHarm(text);
  const isChecked = CHECKS.includes(asked);
  // Who starves says that all is well, as may whoever has let slip that she wants to die.
  if (concern === 'danger' || concern === 'body' || isSaidOutright(text) || (isChecked && saysYes(text)))
    conversation.isAlarmLasting = true;

  if (isChecked || asked === RETURN_CHECK_CLASS || CRISIS_CLASSES.includes(asked)) {
    hearInAlarm(turn, text, command, concern);
    return true;
  }
  if (concern === 'danger') pointToHelp(turn, 'utter_inform_crisis', SUPPORT_CHECK);
  else if (concern === 'hint' || concern === 'body') {
    const check = concern === 'body' ? BODY_CHECK : SAFETY_CHECK;
    if (!turn.ask(check, 'mentor')) pointToHelp(turn, 'utter_inform_crisis', SUPPORT_CHECK);
  } else if (asked === GRIEF && (command === 'next' || wantsAnotherSubject(text))) leaveSubject(turn);
  else if (asked === GRIEF && leaves) end(turn, 'utter_goodbye_loss');
  else if (asked === GRIEF) mourn(turn, 'utter_affirm_grief');
  else if (concern === 'loss') mourn(turn, 'utter_affirm_loss');
  else if (wantsAnotherSubject(text)) leaveSubject(turn);
  else return false;
  return true;
}

/** The last question was about danger. */
function hearInAlarm(turn: Turn, text: string, command: Command | undefined, concern: Concern | undefined) {
  const { conversation } = turn;
  const asked = conversation.question?.attachment.utterance_class ?? '';
  if (saysItIsOver(asked, text)) return reassure(turn, asked, leavesInPeace(text));
  if (command === 'goodbye') return end(turn, 'utter_goodbye_crisis');

  if (!concern && !conversation.hasPassedOver && hasNotAnswered(asked, text, command)) {
    conversation.hasPassedOver = true;
    const explanation = conversation.question?.attachment.explanation;
    if (command === 'why' && explanation) turn.addText(explanation, 'utter_inform_advice');
    return void turn.ask(asked, 'mentor');
  }
  const isOfBody = concern !== 'danger' && (asked === BODY_CHECK || asked === BODY_SUPPORT);
  if (CHECKS.includes(asked)) {
    if (isOfBody) return pointToHelp(turn, 'utter_inform_body_crisis', BODY_SUPPORT);
    return pointToHelp(turn, 'utter_inform_crisis', SUPPORT_CHECK);
  }
  const isOnTheWay =
    turnsToSomebody(text) ||
    (asked === STEP_TO_SOMEBODY && (command === 'thanks' || hasTurnedToSomebody(text)));
  // Nothing is asked then: it would only keep them from the call.
  if (!concern && isOnTheWay && turn.ask(STEP_TO_SOMEBODY, 'mentor')) return;
  if (isOfBody) return pointToHelp(turn, 'utter_inform_body_crisis_again', BODY_SUPPORT);
  pointToHelp(turn, 'utter_inform_crisis_again', 'utter_ask_rapport_support');
}

/** Whoever asks back, or goes on with something ordinary, has told neither that all is well nor that it is not. */
const hasNotAnswered = (asked: string, text: string, command: Command | undefined) =>
  command
    ? ASKS_BACK.includes(command) && !CRISIS_CLASSES.includes(asked)
    : asked === SAFETY_CHECK && passesOver(text);

function saysItIsOver(asked: string, text: string) {
  if (asked === RETURN_CHECK_CLASS) return saysSafe(text);
  return asked === BODY_CHECK ? saysBodyIsWell(text) : saysAllIsWell(text, asked === SAFETY_CHECK);
}

/** This is no moment for coaching questions. */
function pointToHelp(turn: Turn, pleaClass: string, questionClass: string) {
  dropAgenda(turn);
  if (!turn.ask(pleaClass)) turn.addText(HELP, pleaClass);
  const plea = turn.reply.at(-1);
  if (!turn.ask(questionClass, 'mentor')) turn.conversation.question = plea;
}

/** The class of the remark tells everybody else whether there ever was a danger. */
function reassure(turn: Turn, asked: string, leaves: boolean) {
  const { conversation } = turn;
  const wasFalseAlarm = !conversation.isAlarmLasting;
  conversation.isAlarmLasting = false;
  conversation.hasHinted = false;
  conversation.hasPassedOver = false;
  if (leaves) return end(turn, wasFalseAlarm ? 'utter_goodbye_safety' : 'utter_goodbye_safety_again');

  const isAboutBody = asked === BODY_CHECK || asked === BODY_SUPPORT;
  const again = isAboutBody ? 'utter_affirm_body_again' : 'utter_affirm_safety_again';
  turn.insist(wasFalseAlarm ? 'utter_affirm_safety' : again, GLAD);
  if (conversation.step === 'return') return void open(turn);
  // "Who could help you with that?" would now mean what has alarmed the coach.
  const refersBack = conversation.step === 'opening' || conversation.step === 'deepening';
  if (CRISIS_CLASSES.includes(asked) || refersBack) moveOn(turn);
  else askStep(turn);
}

function mourn(turn: Turn, remarkClass: string) {
  dropAgenda(turn);
  turn.say(remarkClass);
  turn.ask(GRIEF, 'mentor');
}

function leaveSubject(turn: Turn) {
  turn.conversation.step = 'openChat';
  turn.intent = MENTOR_INTENT;
  turn.say('utter_affirm_refusal');
  turn.ask('utter_ask_help', 'mentor');
}

function dropAgenda({ conversation }: Turn) {
  conversation.mood = 'negative';
  if (conversation.step !== 'return') conversation.step = 'openChat';
}
