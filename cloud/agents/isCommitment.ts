import type { Reading } from './parser/createParser';
import { keywordsOf } from './parser/words';
import { COMMITMENT_CLASS, SMALLER_COMMITMENT_CLASS } from './questionClasses';

/** Whether an answer is a resolution. Where one was asked for, "Walk at lunch" will do without an "I will". */
export function isCommitment(
  text: string,
  { sentiment }: Pick<Reading, 'sentiment'>,
  questionClass: string | undefined,
) {
  const wasAskedFor = questionClass === COMMITMENT_CLASS || questionClass === SMALLER_COMMITMENT_CLASS;
  if (!wasAskedFor)
    return sentiment === 'inform_intention_long' && /\bI(['’]ll| will| am going to)\b/i.test(text);
  const declines = /^(no|nope|not|nothing|thanks?|i (do ?n.?t|do not|can.?t|cannot))\b/i.test(text.trim());
  return !declines && /intention|neutral|positive/.test(sentiment) && keywordsOf(text).length >= 2;
}
