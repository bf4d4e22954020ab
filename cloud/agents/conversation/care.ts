/**
 * What goes before any agenda. Danger that is said outright, or a call for help, gets the full message. From then on the
 * agenda rests, and whatever the person writes gets a short line, until she says that she is safe; then the question
 * comes back that she was at. What only hints at harm gets a question for more, and mostly one line of care before it.
 */
import { RETURN_CHECK_CLASS } from '@/features/conversation/distress';
import { type Concern, isOutright, readConcern } from '../concern/readConcern';
import { asksMentor } from '../parser/createParser';
import { type Command, commandOf } from '../parser/readAnswer';
import { wordsOf } from '../parser/words';
import { CARE_CLASS } from '../questionClasses';
import { askAgain } from './agenda';
import { type Conversation, isAsked, type Mood, moodOf } from './Conversation';
import { explainsAway } from './explainsAway';
import { isGrieving } from './grief';
import type { Scene } from './Scene';
import type { Turn } from './Turn';

const CRISIS = 'utter_inform_crisis';
/** Authors can switch off the last line of any class. Help must come all the same. */
const HELP =
  'Whenever you need a person: your emergency number, or findahelpline.com, which lists people to talk to by country.';

const YEAH =
  'yes|yeah|yep|yup|aye|sure|of course|for sure|absolutely|definitely|totally|obviously|affirmative';
/** To the question whether she is safe. Only harmless words may stand beside a "yes": any other may speak against it. */
const YES = new RegExp(
  `^((oh|omg|haha|lol|well|erm|${YEAH}|i am|all|much|feeling|very|perfectly|completely|quite|really) )*` +
    `(${YEAH}|i am|fine|good|ok|okay|safe|better|great|alright|all right|(?<= )well)` +
    '( (now|again|today|really|very much|always|always was|i was always safe|thanks|thank you|for asking|why( do you ask)?|' +
    'what do you mean|(weird|odd|strange|funny) question|do not worry|mate|coach|lol))*$',
);
/** "Yes, he apologised" */
const BEGINS_WITH_YES = new RegExp(
  `^(${YEAH})\\b(?!.*\\b(but|if|until|unless|soon|guess|not|no|right|whatever)\\b)`,
);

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

/** After danger few words are enough. After what may have been a joke they are read as ever. */
export const isWatchful = ({ conversation, scene }: Turn) =>
  scene.classesInDialogue.includes(CRISIS) && !conversation.isDoubtful;

/** What the words call for, after all that was said in this dialogue. */
export function hearConcern(turn: Turn, text: string, command?: Command) {
  const { conversation, scene } = turn;
  const watchful = isWatchful(turn);
  const plain = wordsOf(text).join(' ');
  // "Help" is the mentor's otherwise.
  if (command === 'needHelp' || (watchful && /^(help|emergency)$/.test(plain)))
    return watchful || /\bnow\b/.test(plain) ? 'danger' : 'hint';
  if (command) return undefined;

  const heard = readConcern(text, watchful);
  const wasAsked = isAskedForMore(conversation) && !conversation.danger;
  if (wasAsked && !watchful && heard !== 'danger' && explainsAway(text)) return undefined;
  if (wasAsked && (!heard || heard === 'unease')) {
    const sentences = text.split(/[.!?,]/).filter((each) => each.trim());
    // "No! There is nothing more to it" will do, but after danger there may be more to "No, he is back".
    if (watchful ? sentences.every(closesMatter) : sentences.some(closesMatter)) return undefined;
  }

  const parsed = scene.parse(text);
  const mood = moodOf(parsed);
  const concern = wasAsked && mood !== 'positive' ? withExplained(conversation, text, heard) : heard;
  if (concern && concern !== 'unease') return concern;
  const asks = asksMentor(parsed);
  // "Will I be ok?" tells little by itself.
  if (watchful && (asks || (wasAsked && isCurt(plain, mood, scene)))) return 'hint';
  // Unease costs one question in a dialogue. After that, and where none can be asked, it gets the line.
  const getsLine = scene.classesInDialogue.includes(CARE_CLASS) || isGrieving(conversation) || asks;
  return concern && getsLine ? 'hint' : concern;
}

/** "Happy" closes the matter, and "bad" gets the line each time. "As always" may be either, and gets it once. */
function isCurt(plain: string, mood: Mood, { classesInDialogue }: Scene) {
  if (plain.split(' ').length > 3 || mood === 'positive') return false;
  return mood === 'negative' || classesInDialogue.at(-2) !== 'utter_inform_care';
}

/** In words. A longer answer speaks for itself. */
const FEW = 8;

/** "It was my husband" is read together with "I fell down the stairs", which it explains. */
function withExplained({ lastAnswer = '' }: Conversation, text: string, heard?: Concern) {
  const words = wordsOf(text);
  // In one sentence, or that would count once more by itself.
  const whole = `${lastAnswer.replace(FULL_STOP, '')}, ${text}`;
  if (words.length <= FEW && readConcern(whole) === 'danger') return 'danger';
  const plain = words.join(' ');
  return heard ?? (IS_LOW.test(plain) || HAS_MORE.test(plain) ? 'unease' : undefined);
}

/** Tells whether that was the whole reply. */
export function takeCare(turn: Turn, text: string, command?: Command, concern?: Concern): boolean {
  const { conversation, scene } = turn;
  if (conversation.danger || concern === 'danger' || scene.criedUnheard) {
    hearInDanger(turn, text, command, concern);
    return true;
  }
  if (concern === 'hint') turn.insist('utter_inform_care', HELP);
  if (concern === 'body') turn.insist('utter_inform_body_care', HELP);
  return false;
}

function hearInDanger(turn: Turn, text: string, command?: Command, concern?: Concern) {
  const { conversation } = turn;
  const { danger } = conversation;
  const plain = wordsOf(text).join(' ');
  if (command === 'safe' || (danger === 'asked' && YES.test(plain))) {
    conversation.danger = undefined;
    turn.insist('utter_affirm_safety', HELP);
    // What led up to the danger has been told.
    if (isAskedForMore(conversation)) conversation.question = undefined;
    return askAgain(turn);
  }
  Object.assign(conversation, { danger: 'told', mood: 'default' });
  // Nothing that is said later takes it back: frightened people say that they were joking.
  if (concern === 'danger')
    conversation.isDoubtful = conversation.isDoubtful !== false && !command && !isOutright(text);
  const hasHelp = danger === 'told' || (danger === 'asked' && BEGINS_WITH_YES.test(plain));
  const isKnown = hasHelp && concern !== 'danger';
  turn.insist(isKnown ? 'utter_inform_crisis_again' : CRISIS, HELP);
}
