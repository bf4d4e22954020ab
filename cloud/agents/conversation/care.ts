/** What goes before any agenda: danger, a loss, and a subject that the person wants left alone. */
import { readConcern } from '../concern/readConcern';
import { saysAllIsWell, turnsToSomebody } from '../concern/relief';
import type { Command } from '../parser/readAnswer';
import { MENTOR_INTENT } from './advise';
import { askStep, end, moveOn } from './agenda';
import type { Turn } from './Turn';

const SAFETY_CHECK = 'utter_ask_safety_check';
const SUPPORT_CHECK = 'utter_ask_support_check';
const GRIEF = 'utter_ask_rapport_loss';
const STEP_TO_SOMEBODY = 'utter_affirm_support';
const CRISIS_CLASSES = [
  STEP_TO_SOMEBODY,
  'utter_inform_crisis',
  'utter_inform_crisis_again',
  SUPPORT_CHECK,
  'utter_ask_rapport_support',
];
/** Authors can switch off the last line of any class. Help must come all the same. */
const HELP =
  'I am really sorry. I am only an app, and you deserve a person right now. Please call your local emergency number or a crisis line: findahelpline.com lists them by country.';

/** Replies to words that need care, and tells whether they did. */
export function takeCare(turn: Turn, text: string, command: Command | undefined): boolean {
  const asked = turn.conversation.question?.attachment.utterance_class ?? '';
  const concern = command ? undefined : readConcern(text);
  const isInCrisis = CRISIS_CLASSES.includes(asked);

  if (isInCrisis || asked === SAFETY_CHECK) {
    if (saysAllIsWell(text, !isInCrisis)) reassure(turn, isInCrisis);
    else if (command === 'goodbye') end(turn, 'utter_goodbye_crisis');
    else if (isInCrisis) {
      const isOnTheWay = asked === STEP_TO_SOMEBODY && command === 'thanks';
      // Nothing is asked then: it would only keep them from the call.
      if ((isOnTheWay || (!concern && turnsToSomebody(text))) && turn.ask(STEP_TO_SOMEBODY, 'mentor'))
        return true;
      pointToHelp(turn, 'utter_inform_crisis_again', 'utter_ask_rapport_support');
    } else pointToHelp(turn, 'utter_inform_crisis', SUPPORT_CHECK);
    return true;
  }
  if (concern === 'danger') pointToHelp(turn, 'utter_inform_crisis', SUPPORT_CHECK);
  else if (concern === 'doubt') {
    if (!turn.ask(SAFETY_CHECK, 'mentor')) pointToHelp(turn, 'utter_inform_crisis', SUPPORT_CHECK);
  } else if (asked === GRIEF && command === 'next') leaveSubject(turn);
  else if (asked === GRIEF && (command === 'goodbye' || concern === 'refusal'))
    end(turn, 'utter_goodbye_loss');
  else if (asked === GRIEF) mourn(turn, 'utter_affirm_grief');
  else if (concern === 'loss') mourn(turn, 'utter_affirm_loss');
  else if (concern === 'refusal') leaveSubject(turn);
  else return false;
  return true;
}

/** This is no moment for coaching questions. */
function pointToHelp(turn: Turn, pleaClass: string, questionClass: string) {
  dropAgenda(turn);
  if (!turn.ask(pleaClass)) turn.addText(HELP, pleaClass);
  const plea = turn.reply.at(-1);
  if (!turn.ask(questionClass, 'mentor')) turn.conversation.question = plea;
}

function reassure(turn: Turn, wasInCrisis: boolean) {
  turn.say(wasInCrisis ? 'utter_affirm_safety_again' : 'utter_affirm_safety');
  if (wasInCrisis || turn.conversation.step === 'opening') moveOn(turn);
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
  conversation.step = 'openChat';
}
