import { seededRandom } from '@cloud/core/seededRandom';
import { stemOf } from '../parser/words';
import { partsOf } from './parts';

/** How far apart two words may stand and still be read together. */
const REACH = 4;
const ROUNDS = 8;
/** Each lesson pulls the votes to and fro, so the mean of the later rounds counts. */
const FIRST_COUNTED_ROUND = 3;
/** What is known that well rests for so many rounds, which saves half of the time. */
const KNOWN = 0.95;
const REST = 2;
/** So that a long text does not outweigh a short one. */
const SIZE = 4;

/** Strings would take most of the time that learning takes. */
const numberByName = new Map<string, number>();
const numbersByWord = new Map<string, number[]>();
/** A pair of names becomes one number. While that has at most 31 bits, it is quick to look up. */
const MOST_NAMES = 2 ** 18;

const sizeOf = (word: string) => (/^\d+$/.test(word) ? [`${word.length} digits`] : []);

/** Stands for a word: its stem, and the parts that it can be. Of a figure its size tells: 300 calories are few. */
function numbersOf(word: string): number[] {
  const known = numbersByWord.get(word);
  if (known) return known;
  const numbers = [stemOf(word), ...partsOf(word), ...sizeOf(word)].map((name) => {
    const number = numberByName.get(name) ?? numberByName.size + 1;
    numberByName.set(name, number);
    return number;
  });
  numbersByWord.set(word, numbers);
  return numbers;
}

/** What a text consists of: its words, the parts that these are, and what follows what, each with its weight. */
function marksOf(sentences: string[][]): Map<number, number> {
  const marks = new Map<number, number>();
  const add = (mark: number, weight: number) => marks.set(mark, Math.max(weight, marks.get(mark) ?? 0));
  for (const sentence of sentences) {
    const steps = ['^', ...sentence, '$'].map(numbersOf);
    for (const [index, step] of steps.entries()) {
      for (const name of step) add(name, 1);
      for (const [between, next] of steps.slice(index + 1, index + 1 + REACH).entries()) {
        for (const first of step) {
          for (const second of next) add(first * MOST_NAMES + second, 0.6 / Math.sqrt(between + 1));
        }
      }
    }
  }
  const scale = SIZE / Math.hypot(...marks.values());
  for (const [mark, weight] of marks) marks.set(mark, weight * scale);
  return marks;
}

interface Marks {
  ids: Int32Array;
  weights: Float64Array;
}

/**
 * Learns from examples of several subjects which marks speak for which, by logistic regression. The result tells how
 * likely a text is to belong to each.
 */
export function learn<Subject extends string>(examples: Record<Subject, string[][][]>) {
  const subjects = Object.keys(examples) as Subject[];
  const idByMark = new Map<number, number>();

  function read(sentences: string[][], isLesson: boolean): Marks {
    const ids: number[] = [];
    const weights: number[] = [];
    for (const [mark, weight] of marksOf(sentences)) {
      const id = idByMark.get(mark) ?? (isLesson ? idByMark.size : undefined);
      if (id === undefined) continue;
      idByMark.set(mark, id);
      ids.push(id);
      weights.push(weight);
    }
    return { ids: new Int32Array(ids), weights: new Float64Array(weights) };
  }
  const lessons = subjects.flatMap((name, subject) =>
    examples[name].map((sentences) => ({ subject, marks: read(sentences, true), rest: 0 })),
  );
  const width = subjects.length;
  /** How strongly each mark speaks for each subject. Those of one mark lie side by side. */
  const votes = new Float64Array(idByMark.size * width);
  const sums = new Float64Array(votes.length);

  // What runs for each mark of each lesson does without closures: they would double the time.
  function likelihoods({ ids, weights }: Marks): Float64Array {
    const likely = new Float64Array(width);
    for (let i = 0; i < ids.length; i++) {
      const first = (ids[i] ?? 0) * width;
      const weight = weights[i] ?? 0;
      for (let subject = 0; subject < width; subject++)
        likely[subject] = (likely[subject] ?? 0) + (votes[first + subject] ?? 0) * weight;
    }
    let total = 0;
    for (let subject = 0; subject < width; subject++)
      total += likely[subject] = Math.exp(likely[subject] ?? 0);
    for (let subject = 0; subject < width; subject++) likely[subject] = (likely[subject] ?? 0) / total;
    return likely;
  }

  function study(lesson: (typeof lessons)[number], pace: number) {
    const { marks, subject: right } = lesson;
    if (lesson.rest > 0) return void lesson.rest--;
    const guesses = likelihoods(marks);
    if ((guesses[right] ?? 0) > KNOWN) lesson.rest = REST;
    for (let i = 0; i < marks.ids.length; i++) {
      const first = (marks.ids[i] ?? 0) * width;
      const change = pace * (marks.weights[i] ?? 0);
      for (let subject = 0; subject < width; subject++) {
        const error = (subject === right ? 1 : 0) - (guesses[subject] ?? 0);
        votes[first + subject] = (votes[first + subject] ?? 0) + change * error;
      }
    }
  }

  function countVotes() {
    for (let i = 0; i < votes.length; i++) sums[i] = (sums[i] ?? 0) + (votes[i] ?? 0);
  }

  const random = seededRandom(1);
  for (let round = 0; round < ROUNDS; round++) {
    const pace = 0.1 / (1 + round / 10);
    const shuffled = lessons.map((lesson) => ({ lesson, place: random() }));
    for (const { lesson } of shuffled.sort((a, b) => a.place - b.place))
      study(lesson, pace);
    if (round >= FIRST_COUNTED_ROUND) countVotes();
  }
  votes.set(sums.map((sum) => sum / (ROUNDS - FIRST_COUNTED_ROUND)));

  return (sentences: string[][]) => {
    const found = likelihoods(read(sentences, false));
    return Object.fromEntries(subjects.map((subject, index) => [subject, found[index] ?? 0])) as Record<
      Subject,
      number
    >;
  };
}
