import { deniesHarm } from './concern/denial';
import { isHarmless, leansToFarewell, likelihoodOfPromise } from './concern/readConcern';
import { announcesDeed, STATES, withoutSlips } from './parser/announcesDeed';
import type { Reading } from './parser/createParser';
import { keywordsOf, stemOf, wordSet, wordsOf } from './parser/words';
import { COMMITMENT_CLASS, SMALLER_COMMITMENT_CLASS } from './questionClasses';

/** What people set out to do. */
const DEEDS = wordSet(`
  accept add address admit answer apologise apologize apply arrange ask attend avoid back bake be begin bike block book breathe bring
  brush buy call cancel carry catch celebrate change charge check choose clean clear climb close collect complete
  compliment cook count cut cycle dance decide declare delete describe do draw drink drive drop eat email empty encourage end enjoy
  exercise explain face feed file fill find finish fix focus fold follow forgive get give go greet hand hang have help
  hold hoover hug invite iron jog join journal jump keep kiss knit lay learn leave let lift light limit listen lock look make
  meditate meet mend message mop move mow name note notice offer open order organise organize pack paint park pause pay
  phone pick plan plant play post practice practise praise pray prepare print promise protect put reach read record relax
  remember remind remove repair replace reply resist respond rest return review ride ring run save say schedule sell send set
  shape share shower shut sign sing sit skip sleep smile solve sort speak spend stand start stay stick stop stretch study submit
  swap swim switch take talk teach tell text thank think throw tidy touch train treat try turn unplug unsubscribe update
  use vacuum visit volunteer wait wake walk wash watch water wear weed wipe work write
`);
const VERB_STEMS = new Set([...DEEDS, ...STATES].map(stemOf));
const PAST = wordSet(`
  ate became been began bought broke brought built came caught chose did drank drove fell felt forgot found gave got had
  heard held kept knew left lost made met paid ran rang said sang sat saw sent slept sold spent spoke stole stood swam
  taught thought told took used was went were woke won wore wrote
`);
const SAME_IN_PAST = wordSet('beat cut hit let put quit read shut split spread');
const AUXILIARIES = wordSet(
  'am are can could did does had has is may might must should was went were will would',
);
const OTHERS = wordSet(`
  everybody everyone everything he it its nobody people she somebody someone something that there they things this we you
`);
const CONJUNCTIONS = wordSet(`
  and as because before after he how i if it or she since so than that then they till until we what when where whether
  which while who why you
`);

const REFUSALS = wordSet('maybe nah never no none nope not nothing perhaps sorry whatever yeah yes');
/** "No time" declines, "No crisps" does not. */
const REFUSED = wordSet(`
  another at bad clue comes energy feeling for good great idea in in later mood more motivation much need next not now of one
  particular plan plans point possible problem promise promises reason really some special sure thank thanks that thing
  this time today tomorrow way yet
`);
const RATINGS = wordSet(`
  all annoyed as awful bad bit boring busy cold easy exhausted fair feeling fine getting glad good great happy hard having hot
  how hungry ill late long lots lovely nice pretty quite raining really same sick so still strange stuck tired too trying
  very waiting weird wet what why
`);

/** Whether an answer is a resolution. Where one was asked for, "Walk at lunch" will do without an "I will". */
export function isCommitment(
  text: string,
  { sentiment }: Pick<Reading, 'sentiment'>,
  questionClass: string | undefined,
) {
  const wasAskedFor = questionClass === COMMITMENT_CLASS || questionClass === SMALLER_COMMITMENT_CLASS;
  // "I am not going to hurt myself" promises nothing.
  if (sentiment === 'question' || deniesHarm(wordsOf(text).join(' '))) return false;
  const announced = announcesDeed(text);
  if (announced === undefined)
    return (
      wasAskedFor &&
      isHarmless(text) &&
      !leansToFarewell(text) &&
      (likelihoodOfPromise(text) >= CLEAR_PROMISE || namesDeed(withoutSlips(text), sentiment))
    );
  return announced && (wasAskedFor || sentiment === 'inform_intention_long');
}

const LIKELY_PROMISE = 0.12;
/** Also "Gym", and "No energy drinks", which sounds low to the parser. */
const CLEAR_PROMISE = 0.5;

/** Where the words could stand for either, as in "Put the roast in" and "Two coffees", the examples tell. */
const soundsLikeReport = (plain: string) => likelihoodOfPromise(plain) < LIKELY_PROMISE;

/** "Walk at lunch", "I could ask Tom" or "Ten push-ups", and no remark on what is or was. */
function namesDeed(text: string, sentiment: string) {
  const plain = text.replace(LOSES_WEIGHT, 'drop ');
  const words = plain.split(' ');
  const [first = '', second = ''] = words;
  if (REFUSALS.has(first) && (!second || REFUSED.has(second))) return false;
  if (/^(thanks|thank you|cheers|\w+ me)\b|\bno (idea|clue)\b| but /.test(plain)) return false;
  const saysEnough = keywordsOf(plain).length >= 2;
  if (sentiment.startsWith('inform_intention')) return saysEnough;

  const end = words.findIndex((word, index) => index > 0 && CONJUNCTIONS.has(word));
  const clause = words.slice(0, end < 0 ? undefined : end);
  const isStatement = clause.some((word) => AUXILIARIES.has(word));
  const isDeed = (verb: string) => DEEDS.has(verb) && !(SAME_IN_PAST.has(verb) && soundsLikeReport(plain));
  if (DEEDS.has(first) && !isStatement) return words.length > 1 && second !== 'not' && isDeed(first);
  const [, own] = plain.match(/^(?:\w+ ){0,2}?i (.+)/) ?? [];
  if (own) return isOwnPlan(own, plain, isDeed);
  if (isStatement || tells(clause) || RATINGS.has(first) || /^(a bit|the (usual|same))\b/.test(plain))
    return false;
  const mayBeDeed = /neutral|positive/.test(sentiment) && !soundsLikeReport(plain);
  return mayBeDeed && (saysEnough || COUNTS.test(plain));
}

/** "No crisps", "Less sugar", "One compliment a day" */
const COUNTS = /^(?:only |just )?(no|not|less|fewer|more|half|one|two|three|four|five|ten) |\d/;
/** The one loss that people plan. */
const LOSES_WEIGHT = /^lose (?=(\w+ ){0,4}(kilos?|kgs?|pounds?|lbs?|stone|weight)\b)/;
const NAMES_A_TIME =
  /\b(today|tonight|tomorrow|morning|afternoon|evening|\w+day|weekend|at|after|before|by)\b/;

/** Of what somebody says with an "I": "could ask Tom", "am leaving at five", but not "have a cold" or "forgot". */
function isOwnPlan(own: string, plain: string, isDeed: (verb: string) => boolean) {
  const [, doing = ''] = own.match(/^am (?:not )?(\w+)ing\b/) ?? [];
  if (doing) return (DEEDS.has(doing) || VERB_STEMS.has(stemOf(doing))) && NAMES_A_TIME.test(plain);
  if (/^(have|think|do|work|keep \w+ing)\b/.test(own)) return false;
  const [verb = ''] = own.replace(/^(could|would|can|want to) /, '').split(' ');
  return isDeed(verb);
}

/** "My flight leaves", "My results come out", "Ben says", "Finished early" */
function tells(clause: string[]) {
  const [first = ''] = clause;
  const hasArticle = /^(my|our|the|his|her|their|a)$/.test(first);
  const verb = clause[hasArticle ? 2 : 1] ?? '';
  return (
    (hasArticle && clause.some((word) => /^(come|get|go|keep|make|say|seem|want)$/.test(word))) ||
    OTHERS.has(first) ||
    STATES.has(first) ||
    (verb.endsWith('s') && VERB_STEMS.has(stemOf(verb))) ||
    clause.some((word) => PAST.has(word) || /\w\w[^e]ed$/.test(word))
  );
}
