import type { Operation } from './operations';
import type { Actor } from './people';

/** Whole documents, by path. */
export type Stored = Record<string, object>;

/** One line of the table. Each starts from the same documents, so rows can stand in any order. */
export interface Row {
  expected: 'allowed' | 'refused';
  actor: Actor;
  /** Finishes a sentence that begins with the actor. */
  deed: string;
  operation: Operation;
  /** Documents that this row adds to, or puts in place of, the people's and its family's. */
  given: Stored;
}

export interface Family {
  name: string;
  documents?: Stored;
  rows: Row[];
}

const expecting =
  (expected: Row['expected']) =>
  (actor: Actor, deed: string, operation: Operation, given: Stored = {}): Row => ({
    expected,
    actor,
    deed,
    operation,
    given,
  });

export const allowed = expecting('allowed');
export const refused = expecting('refused');
