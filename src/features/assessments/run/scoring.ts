/** From the counted answers of a run to the scores that are stored. */
import type { AssessmentRunRecord, ScoreMap } from '@/core/data/records/assessment';
import type { QuestionnaireCategory, Weights } from '@/core/data/records/questionnaire';
import { BIG_FIVE, PERMA_V, roundUp, storedBigFive, withoutNoise } from '@/core/data/traits';

export interface CountedAnswer {
  weights?: Weights;
  /** 1 for a single choice, -2 to 2 on a likert scale, the chosen value for a rating. */
  factor: number;
}

export type Outcome = Required<Pick<AssessmentRunRecord, 'userAssessment' | 'category' | 'type'>>;

/** `answers` holds one for each question of the run. */
export function scoreRun(category: QuestionnaireCategory | undefined, answers: CountedAnswer[]): Outcome {
  const scores = rawScores(category, answers);
  if (category === 'PERMA-V') {
    return { userAssessment: mapScores(scores, roundUp), category, type: 'self-assessement' };
  }
  return 'O' in scores
    ? { userAssessment: storedBigFive(scores), category: 'OCEAN', type: 'onboardingQuiz' }
    : { userAssessment: mapScores(scores, storedCustom), category: 'CUSTOM', type: 'onboardingQuiz' };
}

function rawScores(category: QuestionnaireCategory | undefined, answers: CountedAnswer[]): ScoreMap {
  const named = answers.flatMap(({ weights }) => Object.keys(weights ?? {}));
  const each = (keys: readonly string[], score: (key: string) => number) =>
    Object.fromEntries(keys.map((key) => [key, score(key)]));

  if (category === 'OCEAN') return each(BIG_FIVE, (key) => walk(key, answers, (score) => score));
  if (category === 'CUSTOM') return each(named, (key) => walk(key, answers, keepOnScale));
  return each(category === 'PERMA-V' ? [...PERMA_V, ...named] : named, (key) => average(key, answers));
}

const weightOf = (key: string, { weights }: CountedAnswer) => Number(weights?.[key]) || 0;

/** A trait starts in the middle and each answer moves it; the more questions, the smaller the step. */
const walk = (key: string, answers: CountedAnswer[], afterStep: (score: number) => number) =>
  answers.reduce(
    (score, answer) => afterStep(score + (weightOf(key, answer) * answer.factor * 10) / answers.length),
    50,
  );

function keepOnScale(score: number): number {
  if (withoutNoise(score) >= 100) return 98;
  return withoutNoise(score) < 0 ? 2 : score;
}

/** A negative weight turns the scale round: with -10, a 3 out of 10 counts as a 7 does with 10. */
function average(key: string, answers: CountedAnswer[]): number {
  const values = answers.flatMap((answer) => {
    const weight = weightOf(key, answer);
    return weight === 0 ? [] : weight * (answer.factor + Math.min(weight, 0));
  });
  return values.reduce((sum, value) => sum + value, 0) / Math.max(values.length, 1);
}

function storedCustom(score: number): number {
  if (withoutNoise(score) > 99) return 95;
  return withoutNoise(score) < 1 ? 5 : roundUp(score);
}

const mapScores = (scores: ScoreMap, change: (score: number) => number): ScoreMap =>
  Object.fromEntries(Object.entries(scores).map(([key, score]) => [key, change(score)]));
