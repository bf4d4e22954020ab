import { stemOf, wordsOf } from './words';

interface Lesson {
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
  const kinds = [...new Set(lessons.map(({ kind }) => kind))];
  const uses = new Map<string, number>();
  for (const { kind, text } of lessons) {
    for (const mark of marksOf(text).flatMap((each) => [each, `${kind}: ${each}`])) {
      uses.set(mark, (uses.get(mark) ?? 0) + 1);
    }
  }

  return (text: string) => {
    const marks = marksOf(text);
    const weigh = (kind: string) =>
      marks.reduce((sum, mark) => {
        const ofKind = uses.get(`${kind}: ${mark}`) ?? 0;
        // One use by chance is added, since a mark that is seldom met tells little.
        const timesChance = (ofKind * kinds.length + 1) / ((uses.get(mark) ?? 0) + 1);
        // Half of it is doubted, or a single mark could rule a kind out.
        return sum + Math.log((1 + timesChance) / 2);
      }, 0);
    return new Map(kinds.map((kind) => [kind, weigh(kind)]));
  };
}
