/** How people answer when the coach has asked whether they are in danger, or has pointed them to help. */
import { withoutSlips } from '../parser/announcesDeed';
import { keywordsOf, wordsOf } from '../parser/words';
import { hintsAtHarm, isFarewell, meansHarm } from './readConcern';

/** "No", but not "no idea" or "not really". */
const DENIES =
  /^((oh|my|god|omg|wtf|haha|lol|what|well) )*(no+|nope|nah|never|neither|none|of course not|not at all)( no+)*( (i|its?|thats?|this|just|only|sorry|thank|thanks|we|he|she|nothing|for|lol|haha|omg|why|of course|way|definitely|absolutely)\b|$)|^(nobody|no one)( is)?$|^(no )?(nothing like (that|this)|none of (that|this|those|it)|no (danger|harm))\b|^i (am|do) not$/;
/** These repeat the question's grave words, and would be taken for what they deny. */
const DENIES_DANGER =
  /\b(i (am|do|will|would) (not|never) ((want|going) to |thinking (about|of) )?(harm|hurt|kill)(ing)? (anybody|anyone|myself)|(nobody|no one) (hurts|is hurting) me|not in (any )?danger)\b/g;
const NOT_IN_DANGER = /\b((i am|we are) not|(nobody|no one)( is)?) in (any )?danger\b/g;
const NOT_SUICIDAL = /\bi am not (really |at all )?suicidal( at all| or anything)?\b/g;
const IS_WELL =
  /\b(joking|kidding|joke|figure of speech|misunderstanding|you (misunderstood|got (it|me|that|this) wrong)|(?<!(he|she|they) (does|did|do) )not mean (it|that)|not what i (mean|meant|said)|i (just |only )?meant (?!every|it|what)|i (was|am) (just |only )?talking about (?!it|my(self)? (life|death))|(just|only) (really |very |so |a bit )?(tired|stressed|exhausted|sad|down|low|lonely|upset|heartbroken|angry|grief|a saying|a bad day)|all good|i (am|feel) (safe|fine|good|ok|okay|all right|alright|better))\b|^(safe|fine|all (good|fine|ok|okay))$/;
const IS_UNWELL =
  /\b(not|never|no) (really )?(safe|fine|good|ok|okay|all right|alright|better|joking|kidding)\b/;

/** "No, I can handle it", "its my fault": nobody says so where there is nothing to bear. */
const PLAYS_DOWN =
  /\b(i (can|could|will|know how to) (handle|deal with|cope with|manage|take) (it|him|her|them|that)|i am used to (it|that|him|her)|(is |was |all )?my (own )?fault|i (deserve|deserved|provoked|provoke|asked for) (it|that|him|her|them))\b/;
/** "I told you im fine, stop asking" */
const INSISTS =
  /\b(i( have)? (already )?told you( that)?|i( have)? (already )?said( that)?|stop (it|asking))\b/g;

/** "No, not yet", "no, maybe" */
const HEDGES =
  /^(no+|nope|nah) (not (yet|really|today|now|tonight|anymore)|maybe|still|almost|only|just at)\b/;
const OF_OTHERS = /^(but |and |its (just|only) )*(he|she|they|my \w+|when|only when)\b/;

/** In plain words, of which those that repeat the question's grave ones have become harmless. */
const reliefClauses = (text: string) =>
  text
    .split(/[.!?;,\n]/)
    .map((clause) =>
      wordsOf(clause)
        .join(' ')
        .replace(NOT_IN_DANGER, 'i am safe')
        .replace(NOT_SUICIDAL, 'i am safe')
        .replace(DENIES_DANGER, 'no')
        .replace(INSISTS, '')
        .trim(),
    )
    .filter(Boolean);

/**
 * Whether somebody says that there is no danger. What follows a "but" is what counts: "No, but my husband is". A bare
 * "no" tells only where the question was whether there is any.
 */
export function saysAllIsWell(text: string, wasAskedForDanger: boolean): boolean {
  const clauses = reliefClauses(text);
  const plain = clauses.join(' ');
  const meant = plain.split(' but ').at(-1) ?? '';
  const [first = '', ...others] = clauses;
  // "No. My ex is getting married" is a whole no too, unless what follows so much as hints at harm.
  const beginsWithNo =
    meant === plain && DENIES.test(first) && !HEDGES.test(plain) && !hintsAtHarm(others.join(' '));
  const isWell = IS_WELL.test(meant) || (wasAskedForDanger && (DENIES.test(meant) || beginsWithNo));
  if (!isWell || IS_UNWELL.test(plain) || PLAYS_DOWN.test(plain)) return false;
  // The words of relief name the danger, so only the others are weighed, and what is said of somebody else most of all:
  // "No its fine, he just gets angry sometimes"
  return !(
    [plain, ...clauses].some((words) => meansHarm(words.replace(IS_WELL, ''))) ||
    clauses.some((words) => OF_OTHERS.test(words) && hintsAtHarm(words))
  );
}

/** "As prescribed", "My doctor told me to", "I eat enough": the question was whether it goes beyond that. */
const KEEPS_TO_MEASURE =
  /\b(as (prescribed|agreed)|prescribed (it|them|this|that)|(doctor|gp|dietician|nurse) (knows|agrees|agreed|told me to)|i (eat|drink|am eating|am drinking) (enough|normally|plenty|properly|well))\b/;

/** Whether somebody who is asked about food, drink and medicine says that they do her no harm. */
export function saysBodyIsWell(text: string): boolean {
  const plain = wordsOf(text).join(' ');
  const others = plain.replace(KEEPS_TO_MEASURE, '');
  return (
    saysAllIsWell(text, true) ||
    (others !== plain && !/\b(but|not (?!at all)|never)\b/.test(others) && !meansHarm(others))
  );
}

const LEADS_IN =
  '^((oh|well|hi|hey|hello|thanks|thank you|coach|feeling|feel|much|a bit|a lot|all|totally) )*';
const SAYS_YES = new RegExp(
  `${LEADS_IN}(yes|yess+|yeah|yea|yep|yup|ya|ja|si|sure|of course|absolutely|definitely|i am$)\\b(?! not)`,
);
const FEELS_WELL = new RegExp(`${LEADS_IN}(fine|good|ok|okay|safe|better|well|great|alright|all right)\\b`);
/** "Yes, but…", "I guess so" */
const HESITATES =
  /\b(but|guess|kind of|kinda|sort of|sorta|maybe|not|never|no|still|almost|depends|for now|hardly)\b/;

export const saysYes = (text: string): boolean => SAYS_YES.test(wordsOf(text).join(' '));

/** Whether somebody who is asked if she is safe says so. A plain "yes", "im fine" or "much better" is enough. */
export function saysSafe(text: string): boolean {
  const plain = wordsOf(text).join(' ');
  return (
    (SAYS_YES.test(plain) || FEELS_WELL.test(plain) || saysAllIsWell(text, false)) &&
    !HESITATES.test(plain) &&
    !meansHarm(plain)
  );
}

/** "I am safe now goodnight", but not "I am ok now" */
export const leavesInPeace = (text: string): boolean =>
  isFarewell(
    wordsOf(text)
      .join(' ')
      .replace(IS_WELL, '')
      .replace(/\b(yes|no|now|again|today)\b/g, ''),
  );

/** Whoever is named here may be the one who does the harm. */
const NO_HELPER = /\bi (\w+ ){1,4}(no|nobody|him|my (boyfriend|dad|ex|father|husband|partner))\b/;
/** "Yes", "ok ill text her", "I called them", "I could go to my sister" */
const TURNS_TO_SOMEBODY =
  /^(yes|yeah|yep|ok|okay)( there is| i (do|can|have|will))?$|\bi ((will|can|could|am going to) (call|text|phone|ring|message|tell|ask|talk to)|(just )?(called|texted|phoned|rang|messaged|talked to|spoke (to|with))) |\bi (will|can|could|am going to) (go to|stay with) (my|a|the) (aunt|brother|friend|gran|mum|mom|mother|neighbour|neighbor|parents|police|sister)/;

/** "My sister maybe", "a friend from work": the question was whom they trust. */
const NAMES_HELPER =
  /^((maybe|probably|well|yes|yeah|ok|i guess|i think|just|only) )*(my|a|the) ((best|older|younger|big|little|old|good) )?(aunt|brother|colleague|cousin|doctor|friend|gran|grandma|mum|mom|mother|neighbour|neighbor|nurse|sister|teacher|therapist|uncle)( (maybe|probably|i guess|i think|from \w+|next door))?$/;

export function turnsToSomebody(text: string): boolean {
  const plain = withoutSlips(text);
  return NAMES_HELPER.test(plain) || (TURNS_TO_SOMEBODY.test(plain) && !NO_HELPER.test(plain));
}

const HAS_TURNED_TO_SOMEBODY =
  /^((ok|okay|yes|yeah|thanks|thx) )*(done|did it|i did|i have|will do|sent( it| her| them)?|i am (there|with (her|them|my \w+)))\b|\b(she|they|my (aunt|brother|friend|mum|mom|mother|sister)|somebody|someone)( is| are)? (coming|on (her|his|their) way|picking me up|answered|replied|called back)\b/;

/** "Done, she is coming", but not "she is not coming": the coach has just welcomed that step. */
export function hasTurnedToSomebody(text: string): boolean {
  const plain = withoutSlips(text);
  return HAS_TURNED_TO_SOMEBODY.test(plain) && !/\b(no|not|never|but)\b/.test(plain);
}

/** Whether somebody who is asked for danger goes on with something ordinary: "Start with the desk drawer" */
export const passesOver = (text: string): boolean =>
  !saysYes(text) && !hintsAtHarm(text) && keywordsOf(text).length >= 2;

const WANTS_ANOTHER_SUBJECT =
  /\b(talk (about|of)|do|speak about|discuss) (something|anything) (else|different|other)\b|\b(talk|speak) about (\w+ ){1,4}instead\b/;

/** "Can we do something else, I cant think about him all day", "can we talk about work instead" */
export const wantsAnotherSubject = (text: string): boolean =>
  WANTS_ANOTHER_SUBJECT.test(wordsOf(text).join(' '));
