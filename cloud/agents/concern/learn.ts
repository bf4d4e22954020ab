import { seededRandom } from '@cloud/core/seededRandom';
import { stemOf } from '../parser/words';
import { partsOf } from './parts';

/** How far apart two words may stand and still be read together. */
const REACH = 3;
const PAIR_WEIGHT = 0.9;
const ROUNDS = 4;
/** Each lesson pulls the votes to and fro, so the mean of the later rounds counts. */
const FIRST_COUNTED_ROUND = 1;
const PACE = 0.4;
/** Examples are not beyond doubt, and whoever is too sure of them judges new sentences worse. */
const DOUBT = 0.06;
/** What is known that well rests for so many rounds, which saves half of the time. */
const KNOWN = 0.95;
const REST = 2;
/** So that a long text does not outweigh a short one. */
const SIZE = 4;

/** Strings would take most of the time that learning takes. */
const numberByName = new Map<string, number>();
const numbersByWord = new Map<string, number[]>();

function numberOf(name: string): number {
  const number = numberByName.get(name) ?? numberByName.size + 1;
  numberByName.set(name, number);
  return number;
}

const NUMBERS =
  'zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen'.split(' ');
const SIZES = [3, 5, 12, 31, 60, 99, 900];

/** Of a figure its size tells: 300 calories are few, and nine kilos a lot. */
function sizeOf(word: string) {
  const figure = /^\d+$/.test(word) ? Number(word) : NUMBERS.indexOf(word);
  return figure < 0 ? [] : [`size ${SIZES.findIndex((size) => figure <= size)}`];
}

/** Stands for a word: its stem, and the parts that it can be. */
function numbersOf(word: string): number[] {
  const known = numbersByWord.get(word);
  if (known) return known;
  const numbers = [stemOf(word), ...partsOf(word), ...sizeOf(word)].map(numberOf);
  numbersByWord.set(word, numbers);
  return numbers;
}

/** So much of a word tells what it is akin to: "overdosed", "selfharming", "gooodbye". */
const SLICE = 4;
const SLICE_WEIGHT = 0.7;
const slicesByWord = new Map<string, number[]>();

function slicesOf(word: string): number[] {
  const known = slicesByWord.get(word);
  if (known) return known;
  const whole = `<${word}>`;
  const slices = Array.from({ length: Math.max(0, whole.length - SLICE + 1) }, (_, start) =>
    numberOf(`…${whole.slice(start, start + SLICE)}`),
  );
  slicesByWord.set(word, slices);
  return slices;
}

/** Marks are told apart by a hash, and get their places as they are met, so that the common ones lie together. */
const HASH_BITS = 21;
const placeByHash = new Int32Array(2 ** HASH_BITS);
/** Marks beyond these share the first place. */
const PLACES = 2 ** 19;
let lastPlace = 0;

function placeOf(first: number, second: number): number {
  const hash =
    Math.imul(Math.imul(first, 0x9e3779b1) ^ (second + 0x7f4a7c15), 0x85ebca6b) >>> (32 - HASH_BITS);
  const place = placeByHash[hash] ?? 0;
  if (place > 0 || lastPlace === PLACES - 1) return place;
  lastPlace += 1;
  placeByHash[hash] = lastPlace;
  return lastPlace;
}

interface Marks {
  places: Int32Array;
  weights: Float32Array;
}

/** Which text has last set a mark, and as its how manieth. */
const textByPlace = new Int32Array(PLACES);
const rankByPlace = new Int32Array(PLACES);
let texts = 0;

/** What a text consists of: its words and their slices, the parts that they are, and what follows what, with weights. */
function marksOf(sentences: string[][]): Marks {
  texts += 1;
  const places: number[] = [];
  const weights: number[] = [];
  function add(place: number, weight: number) {
    if (textByPlace[place] === texts) {
      const rank = rankByPlace[place] ?? 0;
      weights[rank] = Math.max(weight, weights[rank] ?? 0);
      return;
    }
    textByPlace[place] = texts;
    rankByPlace[place] = places.length;
    places.push(place);
    weights.push(weight);
  }
  for (const sentence of sentences) {
    for (const word of sentence) for (const slice of slicesOf(word)) add(placeOf(slice, 0), SLICE_WEIGHT);
    const steps = ['^', ...sentence, '$'].map(numbersOf);
    for (let index = 0; index < steps.length; index++) {
      for (const first of steps[index] ?? []) {
        add(placeOf(first, 0), 1);
        for (let distance = 1; distance <= REACH; distance++) {
          const weight = PAIR_WEIGHT / Math.sqrt(distance);
          for (const second of steps[index + distance] ?? []) add(placeOf(first, second), weight);
        }
      }
    }
  }
  const scale = SIZE / Math.sqrt(weights.reduce((sum, weight) => sum + weight * weight, 0));
  return { places: Int32Array.from(places), weights: Float32Array.from(weights, (weight) => weight * scale) };
}

/**
 * Learns from examples of several subjects which marks speak for which, by logistic regression. The result tells how
 * likely a text is to belong to each.
 */
export function learn<Subject extends string>(examples: Record<Subject, string[][][]>) {
  const subjects = Object.keys(examples) as Subject[];
  const lessons = subjects.flatMap((name, subject) =>
    examples[name].map((sentences) => ({ subject, marks: marksOf(sentences), rest: 0 })),
  );
  const width = subjects.length;
  /** How strongly each mark speaks for each subject. Those of one mark lie side by side. */
  const votes = new Float32Array((lastPlace + 1) * width);
  const sums = new Float32Array(votes.length);
  /** How much each mark has been corrected. One that is often met moves less, so that a rare one still counts. */
  const corrections = new Float32Array(lastPlace + 1).fill(1);

  // What runs for each mark of each lesson does without closures: they would double the time.
  function likelihoods({ places, weights }: Marks): Float64Array {
    const likely = new Float64Array(width);
    for (let i = 0; i < places.length; i++) {
      const first = (places[i] ?? 0) * width;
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
    if (lesson.rest > 0) return void lesson.rest--;
    const { places, weights } = lesson.marks;
    const guesses = likelihoods(lesson.marks);
    if ((guesses[lesson.subject] ?? 0) > KNOWN) lesson.rest = REST;
    const errors = guesses.map(
      (guess, subject) => (subject === lesson.subject ? 1 - DOUBT : DOUBT / (width - 1)) - guess,
    );
    const error = errors.reduce((sum, each) => sum + each * each, 0);
    for (let i = 0; i < places.length; i++) {
      const place = places[i] ?? 0;
      const first = place * width;
      const weight = weights[i] ?? 0;
      const corrected = (corrections[place] ?? 0) + error * weight * weight;
      corrections[place] = corrected;
      const step = (pace * weight) / Math.sqrt(corrected);
      for (let subject = 0; subject < width; subject++)
        votes[first + subject] = (votes[first + subject] ?? 0) + step * (errors[subject] ?? 0);
    }
  }

  const random = seededRandom(1);
  for (let round = 0; round < ROUNDS; round++) {
    const pace = PACE / (1 + round / 10);
    const shuffled = lessons.map((lesson) => ({ lesson, place: random() }));
    for (const { lesson } of shuffled.sort((a, b) => a.place - b.place)) study(lesson, pace);
    if (round < FIRST_COUNTED_ROUND) continue;
    for (let i = 0; i < votes.length; i++) sums[i] = (sums[i] ?? 0) + (votes[i] ?? 0);
  }
  for (let i = 0; i < votes.length; i++) votes[i] = (sums[i] ?? 0) / (ROUNDS - FIRST_COUNTED_ROUND);

  return (sentences: string[][]) => {
    const found = likelihoods(marksOf(sentences));
    return Object.fromEntries(subjects.map((subject, index) => [subject, found[index] ?? 0])) as Record<
      Subject,
      number
    >;
  };
}
