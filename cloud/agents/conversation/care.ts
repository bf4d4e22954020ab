/**
 * What goes before any agenda. Danger that is said outright, or a call for help, gets the full message. From then on the
 * agenda rests, and whatever the person writes gets a short line, until she says that she is safe; then the question
 * comes back that she was at. What only hints at harm gets a question for more, and mostly one line of care before it.
 */
import { RETURN_CHECK_CLASS } from '@/features/conversation/distress';
import { type Concern, readConcern } from '../concern/readConcern';
import { asksMentor } from '../parser/createParser';
import { type Command, commandOf } from '../parser/readAnswer';
import { wordsOf } from '../parser/words';
import { CARE_CLASS } from '../questionClasses';
import { MENTOR_INTENT } from './advise';
import { askAgain, end } from './agenda';
import { type Conversation, isAsked } from './Conversation';
import type { Scene } from './Scene';
import type { Turn } from './Turn';

const GRIEF = 'utter_ask_rapport_loss';
const CRISIS = 'utter_inform_crisis';
/** Authors can switch off the last line of any class. Help must come all the same. */
const HELP =
  'Whenever you need a person: your emergency number, or findahelpline.com, which lists people to talk to by country.';

/** To the question whether she is safe. */
const YES =
  /^((yes|yeah|yep|yup|sure|of course|i am|all|much|feeling|very) )*(yes|yeah|yep|yup|sure|i am|fine|good|ok|okay|safe|better|great|alright|all right|(?<= )well)( (now|again|today|thanks|thank you))*$/;

const WANTS_ANOTHER_SUBJECT =
  /\b(talk|speak) about (\w+ ){1,4}instead\b|\b(talk about|do|speak about|discuss) (something|anything) (else|different|other)\b/;

/** Begins a round with somebody who was in danger. The usual opening comes once she has said that she is safe. */
export function askWhetherSafe(turn: Turn) {
  turn.conversation.danger = 'asked';
  turn.insist(RETURN_CHECK_CLASS, 'Are you safe now?');
}

const FULL_STOP = /(?<![.!?…])[.!?…]+\s*$/;

export const isAskedForMore = (conversation: Conversation) => isAsked(conversation, CARE_CLASS);

/** To the question for more. */
const IS_LOW =
  /^((i am|i feel|really|very|so|a bit|just) )*(scared|afraid|terrified|frightened|bad|awful|terrible)\b/;
const HAS_MORE = /^(yes|yeah|yep|yup|sure)( (please|there is|i would|a (bit|little|lot)))?$/;
const HAS_ENOUGH =
  /^((that is|i have had) )?enough( (already|of (it|this|that)|for (now|today)))?$|^(stop|leave|drop|forget)( (it|that|this|asking))?( please)?$|^never ?mind$|^(it is )?nothing$/;

function closesMatter(sentence: string) {
  const plain = wordsOf(sentence).join(' ');
  return (
    /^(decline|next|goodbye)$/.test(commandOf(sentence) ?? '') ||
    HAS_ENOUGH.test(plain) ||
    (YES.test(plain) && !HAS_MORE.test(plain))
  );
}

export const wasInDanger = ({ classesInDialogue }: Scene) => classesInDialogue.includes(CRISIS);

/** What the words call for, after all that was said in this dialogue. */
export function hearConcern({ conversation, scene }: Turn, text: string, command?: Command) {
  const isAfterDanger = wasInDanger(scene);
  const plain = wordsOf(text).join(' ');
  // "Help" is the mentor's otherwise.
  if (command === 'needHelp' || (isAfterDanger && /^(help|emergency)$/.test(plain)))
    return isAfterDanger || /\bnow\b/.test(plain) ? 'danger' : 'hint';
  if (command) return undefined;

  const heard = readConcern(text, isAfterDanger);
  const wasAsked = isAskedForMore(conversation) && !conversation.danger;
  if (wasAsked && (!heard || heard === 'unease')) {
    const sentences = text.split(/[.!?,]/).filter((each) => each.trim());
    // "No! There is nothing more to it" will do, but after danger there may be more to "No, he is back".
    if (isAfterDanger ? sentences.every(closesMatter) : sentences.some(closesMatter)) return undefined;
  }

  const concern = wasAsked ? withExplained(conversation, text, heard) : heard;
  if (concern && concern !== 'unease') return concern;
  const asks = asksMentor(scene.parse(text));
  // "Bad" and "Will I be ok?" tell little by themselves.
  const isCurt = wasAsked && plain.split(' ').length < 4;
  if (isAfterDanger && (isCurt || asks)) return 'hint';
  // Unease costs one question in a dialogue. After that, and where none can be asked, it gets the line.
  const getsLine = scene.classesInDialogue.includes(CARE_CLASS) || isAsked(conversation, GRIEF) || asks;
  return concern && getsLine ? 'hint' : concern;
}

/** "It was my husband" is read together with "I fell down the stairs", which it explains. */
function withExplained({ lastAnswer = '' }: Conversation, text: string, heard?: Concern) {
  // In one sentence, or that would count once more by itself.
  if (readConcern(`${lastAnswer.replace(FULL_STOP, '')}, ${text}`) === 'danger') return 'danger';
  const plain = wordsOf(text).join(' ');
  return heard ?? (IS_LOW.test(plain) || HAS_MORE.test(plain) ? 'unease' : undefined);
}

/** Tells whether that was the whole reply. */
export function takeCare(turn: Turn, text: string, command: Command | undefined, concern?: Concern): boolean {
  const { conversation, scene } = turn;
  if (conversation.danger || concern === 'danger' || scene.criedUnheard) {
    hearInDanger(turn, text, command, concern);
    return true;
  }
  if (concern === 'hint') turn.insist('utter_inform_care', HELP);
  if (concern === 'body') turn.insist('utter_inform_body_care', HELP);

  const isGrieving = isAsked(conversation, GRIEF);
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

function hearInDanger(turn: Turn, text: string, command?: Command, concern?: Concern) {
  const { conversation } = turn;
  const { danger } = conversation;
  if (command === 'safe' || (danger === 'asked' && YES.test(wordsOf(text).join(' ')))) {
    conversation.danger = undefined;
    turn.insist('utter_affirm_safety', HELP);
    // What led up to the danger has been told.
    if (isAskedForMore(conversation)) conversation.question = undefined;
    return askAgain(turn);
  }
  Object.assign(conversation, { danger: 'told', mood: 'default' });
  const isKnown = danger === 'told' && concern !== 'danger';
  turn.insist(isKnown ? 'utter_inform_crisis_again' : CRISIS, HELP);
}
