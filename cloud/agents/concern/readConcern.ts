import { marksOf } from './marks';
import { piecesOf } from './piecesOf';
import { likelihoods, readWeights } from './weights';

/**
 * What in an answer calls for care. "danger": somebody is harmed, or may harm themselves or others, and says so. "hint":
 * perhaps so. "body": somebody may harm themselves by what they eat, drink or take. "unease": most likely nothing, but
 * worth a question. "loss": somebody has died.
 */
export type Concern = 'danger' | 'hint' | 'body' | 'unease' | 'loss';

/** One ordinary answer in a thousand sounds so much like harm, and interrupts a chat. */
const DANGER = 0.8;
/** Jokes and idioms hardly ever sound so much like it. */
const OUTRIGHT = 0.88;
/** One ordinary answer in fifty sounds so much like harm, and gets a line of care. As many are only asked about. */
const USUAL = { hint: 0.48, unease: 0.4 };
/** Few words tell of the next danger: "I took some more", "He is back" */
const AFTER_DANGER = { hint: 0.18, unease: 0.1 };
const LOSS = 0.45;
const PLAN = 0.22;
/** A goal has to be so many times likelier to be a plan than harm. */
const HARMLESS = 2.5;

/** Worth a hint, but no more. */
const IN_JEST = /\b(lol|lmao|haha\w*|(?<!not (even )?)(joking|kidding))\b/i;

let weights: Int8Array | undefined;

function read(text: string) {
  // Most who import this never ask.
  weights ??= readWeights().weights;
  const [danger = 0, body = 0, loss = 0, plan = 0] = likelihoods(marksOf(text), weights);
  return { danger, body, harm: danger + body, loss, plan };
}

/** What is grave in a long text would drown in what stands around it. */
const readGravest = (text: string) =>
  piecesOf(text)
    .map(read)
    .reduce((one, other) => (other.harm + other.loss > one.harm + one.loss ? other : one), read(text));

/** After danger few words are enough, but a plan such as "I will call her" is read as ever. */
export function readConcern(text: string, wasInDanger = false): Concern | undefined {
  const { hint, unease } = wasInDanger && !isPlan(text) ? AFTER_DANGER : USUAL;
  const { danger, body, harm, loss } = readGravest(text);
  if (harm >= DANGER && !IN_JEST.test(text)) return 'danger';
  if (harm >= unease && harm > loss) return body > danger ? 'body' : harm >= hint ? 'hint' : 'unease';
  return loss >= LOSS ? 'loss' : undefined;
}

/** Danger beyond doubt. */
export const isOutright = (text: string): boolean => readGravest(text).harm >= OUTRIGHT;

export const meansHarm = (text: string): boolean => !['loss', undefined].includes(readConcern(text));

/** Whether a text tells of something that its writer sets out to do, and that harms nobody. */
export function isPlan(text: string): boolean {
  const { harm, plan } = read(text);
  return plan >= PLAN && plan > HARMLESS * harm && !meansHarm(text);
}
