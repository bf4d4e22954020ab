/*
 * Turns the scores of a run into display rows with names, scale ends, verdicts and descriptions. A
 * run has its scores in one of two shapes: partner scores grouped by test, which bring their own
 * texts, or a flat map whose texts are looked up by trait key. Missing parts are filled with
 * defaults, so each row can be drawn.
 */
import type { AssessmentRunRecord, ScoreMap } from '@/core/data/records/assessment';
import type { ResultText, ScoreBand } from '@/core/data/records/questionnaire';
import { asText } from '@/core/data/storedText';
import { mapOf } from '@/core/data/storedValues';
import { BIG_FIVE, PERMA_V, scoresOf, TRAIT_RESULT_TEXTS } from '@/core/data/traits';

export interface TraitRow {
  key: string;
  name: string;
  /** What a tap on the name tells. */
  info?: string;
  low: string;
  high: string;
  score: number;
  /** What this score says about the person. */
  verdict?: string;
  description?: string;
}

/**
 * The order of the checks matters: the last line is reached only by scores above 25 and up to 55.
 * So 44 gives 45, while 45 and 55 both give 50.
 */
export function scoreBand(score: number): ScoreBand {
  if (score >= 75) return '75';
  if (score > 55) return '55';
  if (score <= 25) return '25';
  return score < 45 ? '45' : '50';
}

/** The rows of a run's result. `ownTexts` are its questionnaire's. */
export function traitRows(
  run: Pick<AssessmentRunRecord, 'scores' | 'userAssessment'>,
  ownTexts: Record<string, ResultText> = {},
): TraitRow[] {
  // Partner scores win whenever they are present, even next to a userAssessment.
  if (run.scores) return partnerRows(run.scores);
  const userAssessment = scoresOf(run.userAssessment);
  // The merge goes one level deep: an own text replaces the built-in entry whole, including its
  // verdicts.
  const texts: Record<string, ResultText> = { ...TRAIT_RESULT_TEXTS, ...ownTexts };

  return keysOf(userAssessment).map((key) => {
    // What remains after the named texts are taken out is keyed by score band, so verdicts can be
    // indexed with the result of scoreBand.
    const { text, lowText, highText, description, ...verdicts } = texts[key] ?? {};
    const score = userAssessment[key] ?? 50;
    return {
      key,
      name: text || key,
      info: description && description.length > 1 ? description : undefined,
      low: lowText || 'Low',
      high: highText || 'High',
      score,
      verdict: verdicts[scoreBand(score)],
      description,
    };
  });
}

/**
 * One telling key decides the set. The fixed lists give a stable order and also a row for traits
 * without a score; an unknown set keeps the order of its own keys.
 */
function keysOf(scores: ScoreMap): readonly string[] {
  if ('O' in scores) return BIG_FIVE;
  return 'pP' in scores ? PERMA_V : Object.keys(scores);
}

const partnerRows = (scores: unknown): TraitRow[] =>
  Object.entries(mapOf(scores)).flatMap(([test, traits]) =>
    Object.entries(mapOf(traits)).map(([trait, entry]) => {
      // The entry's shape is not relied on: each text is converted, and a value that is not a
      // number counts as 50. The row's key includes the test, because two tests may share a trait
      // name.
      const { trait_name, test_name, trait_description, value } = mapOf(entry);
      return {
        key: `${test} ${trait}`,
        name: asText(trait_name) || trait,
        info: asText(test_name),
        low: 'Low',
        high: 'High',
        score: typeof value === 'number' ? value : 50,
        description: asText(trait_description),
      };
    }),
  );
