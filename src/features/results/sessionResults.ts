/*
 * Turns a session's record into a percentage, points and three lines about the user's efforts. The
 * number of words found decides whether there is a result at all; points and efforts are computed
 * only after that.
 */
import type { DialogueRecord } from '@/core/data/records/dialogue';

type Results = Pick<
  DialogueRecord,
  'wordCollection' | 'xpStart' | 'xpEnd' | 'dialogueStats' | 'dialogueEnded'
>;

const POINTS_FOR_FINISHING = 4;

/** The sum of a session. Nothing while the analysis is missing, or when it found no words. */
export function sessionResults(dialogue: Results) {
  // The defaults stand in for undefined, not for null.
  const { wordCollection: { keys, actions = {} } = {}, xpStart = 0, xpEnd = 0 } = dialogue;
  // A key weighs as much as ten actions, and the cap of 5 keeps the percentage within 100. Without
  // `keys` the actions do not count either.
  const score = keys ? Math.min(5, 0.1 * Object.keys(keys).length + 0.01 * Object.keys(actions).length) : 0;
  if (score === 0) return undefined;
  return {
    percentage: Math.round(20 * score),
    points: xpEnd > 0 ? Math.max(POINTS_FOR_FINISHING + xpEnd - xpStart, 0) : 0,
    efforts: efforts(dialogue),
  };
}

/**
 * Without statistics the lines are fixed and none is marked good. With them a line has two
 * thresholds: 3 questions are already named, but only 5 are good.
 */
function efforts({ dialogueStats, dialogueEnded }: Results): { text: string; isGood: boolean }[] {
  if (!dialogueStats) {
    const ending = dialogueEnded ? 'Finished the reflection' : 'Reflection incomplete';
    return ['Reflection started', ending, 'Keywords identified'].map((text) => ({ text, isGood: false }));
  }
  const {
    counterQuestions: questions = 0,
    counterResponses: responses = 0,
    counterReflections: reflections = 0,
  } = dialogueStats;
  return [
    {
      text: questions > 2 ? `Interacted with ${questions} questions` : 'Reflection started',
      isGood: questions > 4,
    },
    {
      text: responses > 2 ? `${responses} descriptive responses` : 'More effort in giving responses required',
      isGood: responses > 4,
    },
    {
      text: reflections > 0 ? `${reflections} mindful reflections` : 'Add more reflective articulations',
      isGood: reflections > 2,
    },
  ];
}
