export interface Figure {
  name: string;
  /** What was measured, with units, and what it was compared with. */
  measured: string;
  /** Left out where there is no goal, or nothing to compare with. */
  goal?: { ratio: number; atMost: number } | { ratio: number; atLeast: number };
}

/** A file of this folder that `main.ts` knows by name. */
export interface Bench {
  measure(): AsyncIterable<Figure>;
}
