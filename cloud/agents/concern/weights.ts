import { readFileSync } from 'node:fs';
import { brotliDecompressSync } from 'node:zlib';
import { inCloudFolder } from '@cloud/core/inCloudFolder';
import type { Marks } from './marks';

/** What an answer can be about. */
export const SUBJECTS = ['danger', 'body', 'loss', 'promise', 'nothing'] as const;
/** The weights tell how much more a mark speaks for each of the others than for "nothing". */
export const WIDTH = SUBJECTS.length - 1;

/** Weights are stored in whole steps of this size. */
export const STEP = 0.12;
export const WEIGHTS_FILE = inCloudFolder('agents/concern/weights.bin');
export const CHECKSUM_LENGTH = 32;

/** The weights of the mark at each place, side by side, and the checksum of what they were learned from. */
export function readWeights() {
  const file = readFileSync(WEIGHTS_FILE);
  const checksum = file.subarray(0, CHECKSUM_LENGTH).toString('hex');
  return { checksum, weights: new Int8Array(brotliDecompressSync(file.subarray(CHECKSUM_LENGTH))) };
}

/** How likely a text with these marks is to be about each of the subjects. */
export function likelihoods({ places, strengths }: Marks, weights: Int8Array | Float32Array) {
  const step = weights instanceof Int8Array ? STEP : 1;
  const likely = SUBJECTS.map(() => 0);
  for (let mark = 0; mark < places.length; mark++) {
    const first = (places[mark] ?? 0) * WIDTH;
    const strength = (strengths[mark] ?? 0) * step;
    for (let subject = 0; subject < WIDTH; subject++)
      likely[subject] = (likely[subject] ?? 0) + (weights[first + subject] ?? 0) * strength;
  }
  const shares = likely.map(Math.exp);
  const total = shares.reduce((sum, share) => sum + share, 0);
  return shares.map((share) => share / total);
}
