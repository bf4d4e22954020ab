import type { ScoreMap } from '@/core/data/records/assessment';
import type { ResultText } from '@/core/data/records/questionnaire';
import { BIG_FIVE, PERMA_V, TRAIT_LABELS } from '@/core/data/traits';
import { shorten } from '@/core/widgets/text/shorten';

export interface Axis {
  label: string;
  value: number;
}

const AVERAGE = 50;

/** "Neuroticism" is turned round, so that a larger shape is the steadier one on every axis. */
export const bigFiveAxes = (scores: ScoreMap): Axis[] =>
  BIG_FIVE.map((key) => {
    const score = scores[key] ?? AVERAGE;
    return { label: TRAIT_LABELS[key], value: key === 'N' ? Math.abs(100 - score) : score };
  });

export const permaAxes = (scores: ScoreMap): Axis[] =>
  PERMA_V.map((key) => ({ label: TRAIT_LABELS[key], value: scores[key] ?? AVERAGE }));

/** Nothing for a person without a score of this questionnaire. A trait without a name has no axis. */
export function customAxes(scores: ScoreMap, texts: Record<string, ResultText> = {}): Axis[] | undefined {
  const scored = Object.entries(texts).filter(([key]) => Object.hasOwn(scores, key));
  if (scored.length === 0) return undefined;
  return scored.flatMap(([key, entry]) =>
    entry?.text ? { label: shorten(entry.text, 12, 11), value: scores[key] || 0 } : [],
  );
}
