import { stemOf } from '../parser/words';
import { partsOf } from './parts';
import { plainSentences } from './plainWords';

/** How many marks can be told apart. */
export const PLACES = 2 ** 20;

/** How far apart two words may stand and still be read together. */
const REACH = 3;
const PAIR_STRENGTH = 0.9;
/** Three words in a row tell "strangle the printer" from "strangle her". Each counts as its stem and as its chief part. */
const ROW_STRENGTH = 0.7;
/** So much of a word tells what it is akin to: "overdosed", "selfharming", "myslef". */
const SLICE = 4;
const SLICE_STRENGTH = 0.7;
/** So that a long text does not outweigh a short one. */
const SIZE = 4;

const NUMBERS =
  'zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen'.split(' ');
const SIZES = [3, 5, 12, 31, 60, 99, 900];

/** Of a figure its size tells: 300 calories are few, and nine kilos a lot. */
function sizeOf(word: string) {
  const figure = /^\d+$/.test(word) ? Number(word) : NUMBERS.indexOf(word);
  return figure < 0 ? [] : [`size ${SIZES.findIndex((size) => figure <= size)}`];
}

/** What a word counts as: its stem, then the parts of a sentence that it can be. */
const namesOf = (word: string) => [`=${stemOf(word)}`, ...partsOf(word), ...sizeOf(word)];

/** What is left of a word that is typed in haste: "rapd", "strangeld", "bleech", "purgin". */
const boneOf = (word: string) =>
  `~${word[0]}${word
    .slice(1)
    .replace(/ing?$/, '')
    .replace(/[aeiouy]/g, '')
    .replace(/(.)\1+/g, '$1')}`;

function slicesOf(word: string) {
  const whole = `<${word}>`;
  return Array.from({ length: Math.max(0, whole.length - SLICE + 1) }, (_, start) =>
    whole.slice(start, start + SLICE),
  );
}

function rowsOf(steps: string[][]) {
  const [first = [], second = [], third = []] = steps.map((names) => names.slice(0, 2));
  return first.flatMap((one) => second.flatMap((two) => third.map((three) => `${one} ${two} ${three}`)));
}

function placeOf(mark: string): number {
  let hash = 0x811c9dc5;
  for (let index = 0; index < mark.length; index++)
    hash = Math.imul(hash ^ mark.charCodeAt(index), 0x01000193);
  hash = Math.imul(hash ^ (hash >>> 15), 0x85ebca6b);
  return ((hash ^ (hash >>> 13)) >>> 0) % PLACES;
}

/** What the reader sees of a text. Each mark has a place among all that there are, and a strength. */
export interface Marks {
  places: number[];
  strengths: number[];
}

/** The words of a text with their slices, the parts that they are, and what follows what. */
export function marksOf(text: string): Marks {
  const marks = new Map<number, number>();
  const add = (mark: string, strength: number) => {
    const place = placeOf(mark);
    marks.set(place, Math.max(strength, marks.get(place) ?? 0));
  };
  const sentences = plainSentences(text);
  for (const sentence of sentences.length > 0 ? sentences : [[]]) {
    for (const slice of sentence.flatMap(slicesOf)) add(slice, SLICE_STRENGTH);
    for (const word of sentence) if (word.length > 2) add(boneOf(word), 1);
    const steps = ['^', ...sentence, '$'].map(namesOf);
    for (const [index, names] of steps.entries()) {
      for (const row of rowsOf(steps.slice(index, index + 3))) add(row, ROW_STRENGTH);
      for (const name of names) {
        add(name, 1);
        for (let distance = 1; distance <= REACH; distance++) {
          const strength = PAIR_STRENGTH / Math.sqrt(distance);
          for (const next of steps[index + distance] ?? []) add(`${name} ${next}`, strength);
        }
      }
    }
  }
  const strengths = [...marks.values()];
  const length = Math.sqrt(strengths.reduce((sum, strength) => sum + strength ** 2, 0));
  return { places: [...marks.keys()], strengths: strengths.map((strength) => (strength * SIZE) / length) };
}
