/** How a stored question is answered. */
import type { WithId } from '@/core/data/gateway/database';
import type { QuestionnaireQuestionRecord } from '@/core/data/records/questionnaire';
import type { CountedAnswer } from './scoring';

export type Question = WithId<QuestionnaireQuestionRecord>;

export interface Option extends CountedAnswer {
  text: string;
  picture?: string;
}

const LIKERT_DEFAULT_LABELS = ['Strongly disagree', 'Disagree', 'Neither or', 'Agree', 'Strongly agree'];

/** None for a question that is not answered by choosing. */
export function answerOptions(question: Question): Option[] {
  if (question.type === 'likert') {
    return LIKERT_DEFAULT_LABELS.map((label, index) => ({
      text: question.answers?.[index + 1] || label,
      weights: question.pointsScaleLikert,
      factor: index - 2,
    }));
  }
  if (question.type !== 'single') return [];
  return (question.responses ?? []).map((text, index) => ({
    text,
    picture: question[`imageUrl${index}`],
    weights: question[`pointsResponse${index}`],
    factor: 1,
  }));
}

export interface Scale {
  min: number;
  max: number;
  /** Where the slider stands at first. */
  initial: number;
}

/** Nothing for a question that is no rating, or one that cannot be rated. */
export function scaleOf(question: Question): Scale | undefined {
  const { type, pointsScaleRating, scalePointsStart: start, scalePointsEnd: end } = question;
  const [min, max] = [start ?? 1, end || 5];
  if (type !== 'rating' || !pointsScaleRating || min >= max) return undefined;
  const initial = start !== undefined && end ? (min + max) / 2 : 3;
  return { min, max, initial: Math.min(Math.max(initial, min), max) };
}

export const isAnswerable = (question: Question): boolean =>
  answerOptions(question).length > 0 || scaleOf(question) !== undefined;
