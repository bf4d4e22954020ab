/** What the ratings 1 to 5 are called. */
const MEASUREMENT_LABELS = {
  mood: ['lousy', 'not the best', 'normal', 'good', 'excellent'],
  assessment: ['very bad', 'not good', 'normal', 'good', 'excellent'],
  progress: ['Nothing at all', 'Not much', 'Something', "I'm On-Track", "It's Done"],
};

export type RatingScale = keyof typeof MEASUREMENT_LABELS;

export function ratingLabel(scale: RatingScale, rating: number): string {
  const step = Math.round(rating);
  return MEASUREMENT_LABELS[scale][step - 1] ?? String(step);
}

/** The rating that a label stands for. The scales share some labels, at the same place. */
export const ratingLabelled = (label: string): number | undefined =>
  Object.values(MEASUREMENT_LABELS)
    .map((labels) => labels.indexOf(label) + 1)
    .find(Boolean);
