import { isPlan } from './concern/readConcern';
import type { Reading } from './parser/createParser';
import { CARE_CLASS, COMMITMENT_CLASS, SMALLER_COMMITMENT_CLASS } from './questionClasses';

/** Whether an answer is a resolution. Where one was asked for, "Walk at lunch" will do without an "I will". */
export function isCommitment(
  text: string,
  { sentiment }: Pick<Reading, 'sentiment'>,
  questionClass: string | undefined,
) {
  // Said of something that sounded like harm: "I will wait until the house is quiet"
  if (questionClass === CARE_CLASS) return false;
  const wasAskedFor = questionClass === COMMITMENT_CLASS || questionClass === SMALLER_COMMITMENT_CLASS;
  const isResolution = wasAskedFor ? sentiment !== 'question' : sentiment === 'inform_intention_long';
  return isResolution && isPlan(text);
}
