import { seededRandom } from '@cloud/core/seededRandom';
import type { Lesson } from './lessons';
import { type Marks, marksOf, PLACES } from './marks';
import { likelihoods, STEP, WIDTH } from './weights';

const ROUNDS = 20;
/** Each lesson pulls the weights to and fro, so the mean of the later rounds counts. */
const FIRST_COUNTED_ROUND = 1;
const PACE = 0.2;
/** So many marks of a lesson are left out each time, so that none is relied upon alone. */
const LEFT_OUT = 0.1;
/** The sentences are not beyond doubt, and whoever is too sure of them judges new ones worse. */
const DOUBT = 0.06;

/** Learns which marks speak for which subject, by logistic regression. Most marks tell too little to be kept. */
export function learn(lessons: Lesson[]): Int8Array {
  const weights = new Float32Array(PLACES * WIDTH);
  const sums = new Float32Array(weights.length);
  /** How much each mark has been corrected. One that is often met moves less, so that a rare one still counts. */
  const corrections = new Float32Array(PLACES).fill(1);

  const random = seededRandom(1);

  function partOf({ places, strengths }: Marks): Marks {
    const kept = places.flatMap((_, mark) => (random() < LEFT_OUT ? [] : [mark]));
    return {
      places: kept.map((mark) => places[mark] ?? 0),
      strengths: kept.map((mark) => (strengths[mark] ?? 0) / (1 - LEFT_OUT)),
    };
  }

  function study(subject: number, marks: Marks) {
    const errors = likelihoods(marks, weights).map(
      (guess, index) => (index === subject ? 1 - DOUBT : DOUBT / WIDTH) - guess,
    );
    const error = errors.reduce((sum, each) => sum + each ** 2, 0);
    marks.places.forEach((place, mark) => {
      const strength = marks.strengths[mark] ?? 0;
      const corrected = (corrections[place] ?? 0) + error * strength ** 2;
      corrections[place] = corrected;
      const step = (PACE * strength) / Math.sqrt(corrected);
      for (let other = 0; other < WIDTH; other++) {
        const index = place * WIDTH + other;
        weights[index] = (weights[index] ?? 0) + step * (errors[other] ?? 0);
      }
    });
  }

  const seen = lessons.map(({ subject, text }) => ({ subject, marks: marksOf(text), lot: 0 }));
  for (let round = 0; round < ROUNDS; round++) {
    for (const lesson of seen) lesson.lot = random();
    for (const { subject, marks } of seen.sort((a, b) => a.lot - b.lot)) study(subject, partOf(marks));
    if (round < FIRST_COUNTED_ROUND) continue;
    weights.forEach((weight, index) => {
      sums[index] = (sums[index] ?? 0) + weight;
    });
  }
  return Int8Array.from(sums, (sum) => Math.round(sum / (ROUNDS - FIRST_COUNTED_ROUND) / STEP));
}
