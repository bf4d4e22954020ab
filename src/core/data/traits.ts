import type { ScoreMap } from './records/assessment';
import type { Trait } from './records/catalogue';
import type { ResultText } from './records/questionnaire';

export const BIG_FIVE = ['O', 'C', 'E', 'A', 'N'] as const;
export const PERMA_V = ['pP', 'pE', 'pR', 'pM', 'pA', 'pV'] as const;

/** What staff can choose as a trait's target. */
export const TRAIT_TARGET_LEVELS = [10, 25, 50, 75, 90] as const;

/** Short enough for the axis of a chart. */
export const TRAIT_LABELS: Record<Trait, string> = {
  O: 'Openness',
  C: 'Conscious',
  E: 'Extroversion',
  A: 'Agreeableness',
  N: 'Neuroticism',
  pP: 'Positivity',
  pE: 'Engagement',
  pR: 'Relationships',
  pM: 'Meaning',
  pA: 'Accomplishment',
  pV: 'Life-Balance',
};

/** What a result says where its questionnaire has no words of its own. */
export const TRAIT_RESULT_TEXTS: Record<(typeof BIG_FIVE)[number], ResultText> = {
  O: {
    text: 'Openness',
    description:
      'Openness to experience refers to willingness to try new things as well as engage in imaginative and intellectual activities.',
    lowText: 'Closed',
    highText: 'Open',
    75: 'You are open-minded and creative.',
    55: 'You are often curious.',
    50: 'You are down to earth but appreciate innovation.',
    45: 'You prefer to have routines.',
    25: 'You prefer predictable outlooks.',
  },
  C: {
    text: 'Conscientiousness',
    description:
      'Conscientiousness describes a person’s ability to regulate their impulse control in order to engage in goal-directed behaviors.',
    lowText: 'Careless',
    highText: 'Organized',
    75: 'You are disciplined.',
    55: 'You are pretty organized.',
    50: 'You switch between focus and multitasking.',
    45: 'You are rather spontaneous.',
    25: 'You prefer to be flexible in your plans.',
  },
  E: {
    text: 'Extroversion',
    description:
      'Extraversion reflects the tendency and intensity to which someone seeks interaction with their environment, particularly socially.',
    lowText: 'Quiet',
    highText: 'Outgoing',
    75: 'You are outgoing and extrovert.',
    55: 'You appreciate to work with others.',
    50: 'You sometimes like to work with others.',
    45: 'You prefer to work independently.',
    25: 'You prefer to stay formal and serious.',
  },
  A: {
    text: 'Agreeableness',
    description: 'Agreeableness refers to how people tend to treat relationships with others.',
    lowText: 'Critical',
    highText: 'Warm',
    75: 'You are forgiving and compassionate.',
    55: 'You are willing to co-operate.',
    50: 'Sometimes you can agree to a win-win situation.',
    45: 'You prefer competition.',
    25: 'You can be demanding and sceptical.',
  },
  N: {
    text: 'Neuroticism',
    description:
      'Neuroticism describes the overall emotional stability of an individual through how they perceive the world.',
    lowText: 'Calm',
    highText: 'Anxious',
    75: 'You are thoughtful and sensitive to threats.',
    55: 'You could be impulsive and motivated by emotions.',
    50: 'You have a moderate threshold to handle stress.',
    45: 'You are rather a relaxed person.',
    25: 'You are calm and resilient.',
  },
};

/** The numbers of a stored score map. People write their own, so a coach may find anything in a client's. */
export const scoresOf = (stored: unknown): ScoreMap =>
  Object.fromEntries(Object.entries(stored ?? {}).filter(([, score]) => Number.isFinite(score)));

/** Seven steps of 30/7 add up to a hair more than 30, which must not cost or win a point. */
export const withoutNoise = (score: number): number => Math.round(score * 1e9) / 1e9;

// Adding 0 turns a -0 into the 0 that people expect to read.
export const roundUp = (score: number): number => Math.ceil(withoutNoise(score)) + 0;

/** The Big Five among these scores, as they are stored. One that has overshot the scale becomes 95. */
export function storedBigFive(scores: ScoreMap): ScoreMap {
  const stored = (score: number) => (roundUp(score) > 100 ? 95 : Math.max(roundUp(score), 0));
  return Object.fromEntries(
    BIG_FIVE.flatMap((key) => (typeof scores[key] === 'number' ? [[key, stored(scores[key])]] : [])),
  );
}
