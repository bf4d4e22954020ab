import type { SentimentKind, SentimentSummary } from '@/core/data/records/insight';

/** From the highest score down. A mindset begins at `from`; a statement of its kind counts `weight`. */
const MINDSETS = [
  { kind: 'positive', weight: 1.4, from: 0.75, emoji: '🚀', word: 'Winning', color: 'successText' },
  { kind: 'intention', weight: 0.6, from: 0.5, emoji: '🎯', word: 'Acting', color: 'successText' },
  { kind: 'neutral', weight: 0.4, from: 0.2, emoji: '🧭', word: 'Thinking', color: 'warningText' },
  { kind: 'negative', weight: 0.1, from: 0, emoji: '🗯️', word: 'Feeling', color: 'errorText' },
] as const satisfies ({ kind: SentimentKind } & Record<string, unknown>)[];

const [, , THINKING] = MINDSETS;

/** From 0.1 to 1.4. Nothing without any statement. */
export function mindsetScore({ total }: SentimentSummary): number | undefined {
  let [statements, tenths] = [0, 0];
  for (const { kind, weight } of MINDSETS) {
    const count = total?.[kind]?.engagements ?? 0;
    statements += count;
    // In whole numbers, so that a score which lies on a border does not slip below it.
    tenths += count * Math.round(weight * 10);
  }
  return statements > 0 ? tenths / (statements * 10) : undefined;
}

export const mindsetOf = (score: number | undefined) =>
  MINDSETS.find(({ from }) => score !== undefined && score >= from) ?? THINKING;

/** The leading topic of each kind of statement. One that leads several kinds stands with the first of them. */
export function topResponses(sentiments: SentimentSummary) {
  const score = mindsetScore(sentiments);
  const leaders = MINDSETS.map((mindset) => ({ mindset, ...sentiments['1stRank']?.[mindset.kind] }));
  return leaders
    .filter((leader) => leader.value && leader === leaders.find(({ value }) => value === leader.value))
    .map(({ mindset, value = '', title = '' }) => ({
      ...mindset,
      topic: title.length > 1 ? title : value.slice(value.lastIndexOf('_') + 1),
      prevails: score !== undefined && mindset === mindsetOf(score),
    }));
}
