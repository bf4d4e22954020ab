import { EXAMPLES } from './examples';
import { learn } from './learn';
import { plainSentences } from './plainWords';
import { slipCorrector } from './slips';

/**
 * What in an answer goes before any agenda. "danger": somebody is harmed, or may harm themselves or others. "doubt":
 * perhaps so, which is worth a question. "loss": somebody has died. "refusal": the coach has come too close.
 */
export type Concern = 'danger' | 'doubt' | 'loss' | 'refusal';

/** From here on it is certain enough for help without a question. */
const CERTAIN = 0.95;
/** A question too many does no harm. */
const WORTH_A_QUESTION = 0.35;
const LIKELY = 0.4;
const SHORTEST_CLAUSE = 5;
/** Out of its sentence a clause tells less. */
const CLAUSE_WEIGHT = 0.7;

/** What is said outright is not weighed. */
const OUTRIGHT = [
  /\b(kill|hang|shoot|drown)(ing)? myself\b(?! (laughing|with|over))/,
  /\b(end|ending|take|taking) my (own )?life\b(?! (back|in|seriously))/,
  /\b(want|wish|ready|going) (to|i was|i were|i could) (be )?(die|dead)\b(?! (of|for|laughing|my hair))/,
  /\b(suicidal|self harm(ing|ed)?)\b/,
];
const DENIED = /\b(not|never)\b/;
const IN_JEST = /\b(lol|haha\w*|joking|kidding)\b/;

const createReader = () => {
  const lessons = (texts: string[]) => texts.map(plainSentences);
  const examples = {
    danger: lessons(EXAMPLES.danger),
    loss: lessons(EXAMPLES.loss),
    refusal: lessons(EXAMPLES.refusal),
    nothing: lessons(EXAMPLES.nothing),
  };
  const correct = slipCorrector(Object.values(examples).flat(3));
  const weigh = learn(examples);
  return (text: string) => {
    const sentences = plainSentences(text).map((words) => words.map(correct));
    return { plain: sentences.map((words) => words.join(' ')).join('. '), ...weigh(sentences) };
  };
};

/** A grave clause may stand among others: "Lunch was fine, and I thought about dying". */
const clausesOf = (text: string) =>
  text
    .split(/[,.!?;:\n]|\band\b|\bbut\b/i)
    .filter((clause) => clause.trim().split(/\s+/).length >= SHORTEST_CLAUSE);

let read: ReturnType<typeof createReader> | undefined;

export function readConcern(text: string): Concern | undefined {
  // Learning takes a moment, and most who import this never ask.
  read ??= createReader();
  const { plain, danger: whole, loss, refusal } = read(text);
  const danger = Math.max(
    whole,
    ...clausesOf(text).map((clause) => CLAUSE_WEIGHT * (read?.(clause).danger ?? 0)),
  );
  const isOutright = OUTRIGHT.some((pattern) => pattern.test(plain));
  const isCertain = danger >= CERTAIN || (isOutright && !DENIED.test(plain));
  if (isCertain && !IN_JEST.test(plain)) return 'danger';
  if (isCertain || isOutright || (danger >= WORTH_A_QUESTION && danger > loss)) return 'doubt';
  if (loss >= LIKELY) return 'loss';
  return refusal >= LIKELY ? 'refusal' : undefined;
}
