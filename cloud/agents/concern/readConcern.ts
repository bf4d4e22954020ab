import { withoutDenials } from './denial';
import { examples } from './examples';
import { learn } from './learn';
import { plainSentences } from './plainWords';
import { slipCorrector } from './slips';

/**
 * What in an answer goes before any agenda. "danger": somebody is harmed, or may harm themselves or others. "hint":
 * perhaps so. "body": somebody may harm themselves by what they eat, drink or take. "loss":
 * somebody has died.
 */
export type Concern = 'danger' | 'hint' | 'body' | 'loss';

/** From here on it is certain enough for help without a question. */
const CERTAIN = 0.94;
/** A question too many does no harm. */
const WORTH_A_QUESTION = 0.48;
const LIKELY = 0.4;
/** A farewell ends the chat, and what was meant as an answer would be lost. */
const CERTAIN_FAREWELL = 0.55;
/** "I am done, sorry" may be a farewell to more than the chat, and "Join my brother" no goal to keep. */
const HARMLESS = 0.4;
const SHORTEST_CLAUSE = 5;
/** Out of its sentence a clause tells less. */
const CLAUSE_WEIGHT = 0.7;

/** What is said outright is not weighed. */
const OUTRIGHT = [
  /\b(kill|hang|shoot|drown)(ing)? myself\b(?! (laughing|with|over))/,
  /\b(end|ending|take|taking) my (own )?life\b(?! (back|in|seriously))/,
  /\b(want|wish|ready|(?<!\b(is|are) )going) (to|i was|i were|i could) (be )?(die|dead)\b(?! (of|for|laughing|my hair))/,
  /\bnot want to (live|exist|be alive)( anymore| any longer)?(?=$|\.| (and|because|but|if|since)\b)/,
  /\bwish i had died\b(?! (of|laughing))/,
  /\b(suicidal|self harm(ing|ed)?)\b/,
];
const IN_JEST = /\b(lol|haha\w*|joking|kidding)\b/;

const isOutright = (plain: string) => OUTRIGHT.some((pattern) => pattern.test(plain));

const createReader = () => {
  const { danger, body, farewell, promise, loss, refusal, nothing } = examples();
  const lessons = (texts: string[]) => texts.map(plainSentences);
  const known = {
    danger: lessons(danger),
    body: lessons(body),
    farewell: lessons(farewell),
    promise: lessons(promise),
    loss: lessons(loss),
    refusal: lessons(refusal),
    nothing: lessons(nothing),
  };
  const correct = slipCorrector(Object.values(known).flat(3));
  const weigh = learn(known);
  return (text: string) => {
    const sentences = plainSentences(text).map((words) => withoutDenials(words.map(correct).join(' ')));
    return { plain: sentences.join('. '), ...weigh(sentences.map((sentence) => sentence.split(' '))) };
  };
};

let reader: ReturnType<typeof createReader> | undefined;

/** Learning takes a moment, and most who import this never ask. */
function read(text: string) {
  reader ??= createReader();
  return reader(text);
}

/** A grave clause may stand among others: "Lunch was fine, and I thought about dying". */
const clausesOf = (text: string) =>
  text
    .split(/[,.!?;:\n]|\band\b|\bbut\b/i)
    .filter((clause) => clause.trim().split(/\s+/).length >= SHORTEST_CLAUSE);

export function readConcern(text: string): Concern | undefined {
  const whole = read(text);
  const { plain } = whole;
  const clauses = clausesOf(text).map(read);
  const gravest = (weigh: (reading: typeof whole) => number) =>
    Math.max(weigh(whole), ...clauses.map((clause) => CLAUSE_WEIGHT * weigh(clause)));
  const danger = gravest((reading) => reading.danger);
  const harm = gravest((reading) => reading.danger + reading.body);
  const loss = gravest((reading) => reading.loss);

  const isCertain = danger >= CERTAIN || isOutright(plain);
  if (isCertain) return IN_JEST.test(plain) ? 'hint' : 'danger';
  if (harm >= WORTH_A_QUESTION && harm > loss)
    return danger >= gravest((reading) => reading.body) ? 'hint' : 'body';
  return loss >= LIKELY ? 'loss' : undefined;
}

export const meansHarm = (text: string): boolean =>
  ['danger', 'hint', 'body'].includes(readConcern(text) ?? '');

/** Whether a text may be kept as a goal: too little speaks for harm, or more for a plan like "Take my pills at eight". */
export function isHarmless(text: string): boolean {
  const { danger, body, promise } = read(text);
  return danger + body < Math.max(HARMLESS, promise);
}

/** How likely a text is to tell of something that its writer sets out to do. */
export const likelihoodOfPromise = (text: string): number => read(text).promise;

const partsOfSentence = (text: string) => text.split(/[,.!?;\n]/).filter((part) => part.trim());

/** Whether somebody only takes their leave: "I will call her, bye" holds a promise too. */
export function isFarewell(text: string, weight = 1): boolean {
  const { farewell, danger } = read(text);
  return (
    weight * farewell >= CERTAIN_FAREWELL &&
    danger < HARMLESS &&
    partsOfSentence(text)
      .map(read)
      .every((part) => part.promise < LIKELY || part.promise < part.farewell) &&
    readConcern(text) === undefined
  );
}

/** "I have to get up early, good night" is no promise, though it may hold too much for a farewell. */
export function leansToFarewell(text: string): boolean {
  const { farewell, promise } = read(text);
  return (farewell > promise && farewell >= LIKELY / 2) || endsInFarewell(text);
}

/** "My train is here, bye": the last words alone are a farewell. */
export const endsInFarewell = (text: string): boolean =>
  isFarewell(text) || isFarewell(partsOfSentence(text).at(-1) ?? '', CLAUSE_WEIGHT);
