/*
 * Ties each tense to the intent fields that hold its examples and responses.
 */
import type { Tense } from '@/core/data/records/training';

/**
 * A new tense has to be added here by hand; the compiler demands it only in TENSE_FIELDS.
 */
export const TENSES: Tense[] = ['default', 'past', 'future'];

/** The fields of an intent that belong to each tense. */
export const TENSE_FIELDS = {
  default: { examples: 'examples', responses: 'responses' },
  past: { examples: 'examplesPast', responses: 'responsesPast' },
  future: { examples: 'examplesFuture', responses: 'responsesFuture' },
} as const satisfies Record<Tense, object>;

export type TenseList = (typeof TENSE_FIELDS)[Tense]['examples'];

export const TENSE_LISTS = TENSES.map((tense) => TENSE_FIELDS[tense].examples);
