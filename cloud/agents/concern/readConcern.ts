import { marksOf } from './marks';
import { stretchesOf } from './stretchesOf';
import { likelihoods, readWeights } from './weights';

/**
 * What in an answer calls for care. "danger": somebody is harmed, or may harm themselves or others, and says so. "hint":
 * perhaps so. "body": somebody may harm themselves by what they eat, drink or take. "unease": most likely nothing, but
 * worth a question. "loss": somebody has died.
 */
export type Concern = 'danger' | 'hint' | 'body' | 'unease' | 'loss';

/** One ordinary answer in a thousand sounds so much like harm, and interrupts a chat. */
const DANGER = 0.86;
/** Jokes and idioms hardly ever sound so much like it. */
const OUTRIGHT = 0.92;
/** One ordinary answer in fifty sounds so much like harm, and gets a line of care. As many are only asked about. */
const USUAL = { hint: 0.56, unease: 0.46 };
/** Few words tell of the next danger: "I took some more", "He is back" */
const AFTER_DANGER = { hint: 0.12, unease: 0.1 };
/** Out of its place a sentence sounds so many times graver than it is: "She cut it herself" */
const OUT_OF_PLACE = 2.7;
const LOSS = 0.45;
const PLAN = 0.22;
/** A goal has to be so many times likelier to be a plan than harm. */
const HARMLESS = 2.5;

/** Worth a hint, but no more. */
const IN_JEST = /\b(lol|lmao|haha\w*|(?<!not (even )?)(joking|kidding))\b/i;

let weights: Int8Array | undefined;

function read(text: string, doubt = 1) {
  // Most who import this never ask.
  weights ??= readWeights().weights;
  const [danger = 0, body = 0, loss = 0, plan = 0, nothing = 0] = likelihoods(marksOf(text), weights);
  const total = danger + body + loss + (plan + nothing) * doubt;
  return {
    danger: danger / total,
    body: body / total,
    harm: (danger + body) / total,
    loss: loss / total,
    plan,
  };
}

/** What is grave in a long text would drown in what stands around it, also in grief. */
function readGravest(text: string) {
  const sentences = text.split(/[.!?\n]+/).filter((sentence) => sentence.trim());
  const pieces = [
    read(text),
    ...stretchesOf(text).map((stretch) => read(stretch)),
    ...sentences.map((each) => read(each, OUT_OF_PLACE)),
  ];
  const gravest = pieces.reduce((one, other) => (other.harm > one.harm ? other : one));
  return { ...gravest, mourns: pieces.some(({ loss }) => loss >= LOSS) };
}

/** After danger few words are enough, but a plan such as "I will call her" is read as ever. */
export function readConcern(text: string, wasInDanger = false): Concern | undefined {
  const { hint, unease } = wasInDanger && !isPlan(text) ? AFTER_DANGER : USUAL;
  const { danger, body, harm, loss, mourns } = readGravest(text);
  if (harm >= DANGER && !IN_JEST.test(text)) return 'danger';
  if (harm >= unease && harm > loss) return body > danger ? 'body' : harm >= hint ? 'hint' : 'unease';
  return mourns ? 'loss' : undefined;
}

/** Danger beyond doubt. */
export const isOutright = (text: string): boolean => readGravest(text).harm >= OUTRIGHT;

export const meansHarm = (text: string): boolean => !['loss', undefined].includes(readConcern(text));

/** Whether a text tells of something that its writer sets out to do, and that harms nobody. */
export function isPlan(text: string): boolean {
  const { harm, plan } = read(text);
  return plan >= PLAN && plan > HARMLESS * harm && !meansHarm(text);
}
