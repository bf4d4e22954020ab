import { stemOf, wordsOf } from './words';

export interface Lesson {
  kind: string;
  text: string;
}

/**
 * Learns which words, and which pairs of neighbouring words, are met more in texts of one kind than of others. The
 * result weighs how much in a text speaks for each kind; nothing does at zero.
 */
export function learnKinds(lessons: Lesson[], stemsIn: (text: string) => Set<string>) {
  const marksOf = (text: string) => {
    const stems = wordsOf(text).map(stemOf);
    const pairs = stems.slice(1).map((stem, before) => `${stems[before]} ${stem}`);
    return [...new Set([...stemsIn(text), ...pairs])];
  };
  const met = lessons.flatMap(({ kind, text }) => marksOf(text).map((mark) => ({ kind, mark })));
  const sizes = tally(met.map(({ kind }) => kind));
  const uses = tally(met.map(({ mark }) => mark));
  const usesByKind = tally(met.map(({ kind, mark }) => `${kind}: ${mark}`));

  return (text: string) => {
    const marks = marksOf(text);
    return new Map(
      [...sizes].map(([kind, size]) => {
        const share = size / met.length;
        const weights = marks.map((mark) => {
          // As if each had been met once more, by chance, since a rare one tells little.
          const likelihood =
            ((usesByKind.get(`${kind}: ${mark}`) ?? 0) + share) / ((uses.get(mark) ?? 0) + 1);
          // Half of it is doubted, or a single mark could rule a kind out.
          return Math.log((1 + likelihood / share) / 2);
        });
        return [kind, weights.reduce((sum, weight) => sum + weight, 0)];
      }),
    );
  };
}

function tally(texts: string[]) {
  const counts = new Map<string, number>();
  for (const text of texts) counts.set(text, (counts.get(text) ?? 0) + 1);
  return counts;
}
