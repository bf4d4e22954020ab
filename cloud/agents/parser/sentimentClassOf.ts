import { isPlan } from '../concern/readConcern';
import { withoutSlips, wordSet } from './words';

const PLEASANT = wordSet(`
  achieved amazing awesome beautiful better calm celebrated cheerful completed confident delighted easier easy
  energized enjoy enjoyed enjoying excellent excited fantastic fine finished fresh fun glad good grateful
  great happy helped helpful helps hopeful inspired laughed laughing launched love loved lovely managed motivated nice
  peaceful perfect pleased praised productive proud refreshed relaxed relieved rested solved succeeded thank
  thanked thankful thanks well wonderful won best nailed passed promoted shipped success
`);
const UNPLEASANT = wordSet(`
  afraid angry annoyed annoying anxious argued argument ashamed avoiding awful bad badly behind bored
  chaotic criticized depressed difficult disappointed distracted distracting distracts doubt drained draining dread empty
  exhausted exhausting fail failed failure fear fight forgot frustrated frustrating guilty hard harsh hate headache
  hopeless horrible hurt hurts ill interrupted interrupting interruptions lonely lose lost lousy mess miserable
  miss missed nervous overwhelmed overwhelming pain panic poorly postponing pressure procrastinate procrastinated
  procrastinating rejected restless rough sad scared shouted sick snapped stress stressed stressful struggle
  struggled struggling stuck tense terrible tired tough unhappy upset wasted worried worries worry worse worst
  wrong yelled chickened died failing fired grief hated hating impatient jealous meh overworked
  regret sleepless hospital surgery vet cheated betrayed dumped divorce divorced heartbroken lied ghosted bullied humiliated
  embarrassed useless worthless unloved cancer crying homesick depression gutted devastated burnt numb hollow trapped
  crushed desperate panicky unwanted shaky crap
`);
const NEGATIONS = wordSet('not no never nothing nobody hardly barely without less');
/** "I always say it is fine" is no good news. */
const CLAIMS = wordSet('say says saying pretend pretending');

const ASKS =
  /^(how|what|why|when|where|which|who) (can|do|does|should|could|would|is|are|to|am|will) |^(can|could|should|do|would) (i|you) /;
/** A mark alone asks nothing: "Dunno, the weather?" is an answer that its writer is not sure of. */
const ASKS_WITH_MARK =
  /\b(how|what|why|when|where|which|who|whom|whose)\b|(^|\b(and|but|so|or) )(am|is|are|was|were|do|does|did|can|could|should|would|will|have|has) |\b(am|is|are|was|were|do|does|did|can|could|should|would|will|have|has) (i|you|he|she|it|we|they|this|that|there)\b/;
/** "Tom made breakfast, can you believe it?" tells a story. */
const ENDS_STORY =
  /\w (((can|would) you (believe|imagine)|is not|was not|how \w+ is) (it|that|this)|(you )?know what i mean)$/;
const WANTS_ADVICE =
  /\b((?<!(could|can|will|would|might) )help me|need (some |your )?(help|advice)|(any|give me( a| some)?) (advice|tips?|ideas?))\b/;
const INTENDS =
  /\b(i|we) (\w+ly )?(will|shall|(want|plan|intend|need|have|aim|would like|am going|are going) to|should|must)\b(?! not know)|\bmy (goal|plan) is\b/;
/** "I will be late" plans nothing. */
const FORETELLS = /\b(will|shall|going to)\b/;
/** "I slept badly because I have to present today" is no plan. */
const REASON = / (because|where) .*/;
const LOOKS_FORWARD = /\b(look(ing)? forward|can not wait)\b/;
const GOOD_NEWS =
  /\b(got|landed|won) (the|a|an|my|that) (\w+ )?(job|promotion|raise|offer|place|contract|deal|prize)\b|\bgot (engaged|married|accepted|promoted)\b|\bin remission\b|(\bi|^) ?did it\b/;
const FALLS_SHORT =
  /\b(?<!^(no )?it )(can|could|did) not\b(?! (believe|complain|stop (laughing|smiling)))|\btoo (much|many|little|late|busy)\b|\bno (time|energy|answer)\b|\bnot (enough|yet)\b|\b(am|feel|felt|feeling|was|so|all|left) alone\b|(^|\bi (\w+ )?)cried\b/;

const IS_HELD_UP =
  /\b(am|is|are|was|were|running) ((always|often|still|already|so|very) )?(late|overdue|delayed)\b|\b(get|gets|getting|got|being) (pulled|dragged|sidetracked|derailed)\b/;

const SHORT_WORDS = 5;

/** Above zero for a pleasant text, below for an unpleasant one. */
function toneOf(words: string[]): number {
  // What follows a "but" is what the person means.
  const meant = words.lastIndexOf('but');
  const tones = words.map((word, index) => {
    const tone = Number(PLEASANT.has(word)) - Number(UNPLEASANT.has(word));
    const before = words.slice(Math.max(0, index - 3), index);
    // "Not ill, just sad"
    const negated = before.slice(before.findLastIndex((word) => word === 'just' || word === 'only') + 1);
    if (before.some((word) => CLAIMS.has(word))) return 0;
    return (negated.some((word) => NEGATIONS.has(word)) ? -tone : tone) * (index > meant ? 2 : 1);
  });
  const plain = words.join(' ');
  return tones.reduce((sum, tone) => sum + tone, FALLS_SHORT.test(plain) || IS_HELD_UP.test(plain) ? -2 : 0);
}

/** A "no" that stands alone denies nothing of what follows it: "Nothing. I'm tired", "No, sad", "no im fine". */
const SENTENCE_END =
  /[.!?;\n]+|(?<=^\s*(?:no|nope|nah|nothing|never)),|(?<=^\s*(?:no|nope|nah)) (?=(?:i|im|its?|we|he|she|they|thats?|just|all)\b)/i;

/** The kind of answer that a text is by its form and tone, whatever it is about. */
export function sentimentClassOf(text: string): string {
  const plain = withoutSlips(text);
  const words = plain.split(' ');
  if (WANTS_ADVICE.test(plain)) return 'chat';
  const isAsked = text.trim().endsWith('?') && ASKS_WITH_MARK.test(plain);
  if (ASKS.test(plain) || (isAsked && !ENDS_STORY.test(plain))) return 'question';
  if (/^[\d ]+$/.test(plain)) return 'inform_measurement';

  const length = words.length < SHORT_WORDS ? 'short' : 'long';
  const intends = INTENDS.test(plain.replace(REASON, ''));
  if (intends && (!FORETELLS.test(plain) || isPlan(text))) return `inform_intention_${length}`;
  const isHappy =
    (LOOKS_FORWARD.test(plain) && !/\bnot look/.test(plain)) ||
    GOOD_NEWS.test(plain.split(' but ').at(-1) ?? '');
  const tones = text.split(SENTENCE_END).map((sentence) => toneOf(withoutSlips(sentence).split(' ')));
  const tone = isHappy ? 1 : tones.reduce((sum, each) => sum + each, 0);
  if (tone === 0) return `inform_neutral_${length}`;
  return `inform_${tone > 0 ? 'positive' : 'negative'}_${length}`;
}
