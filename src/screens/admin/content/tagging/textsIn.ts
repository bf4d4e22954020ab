import { listOf } from '@/core/data/storedValues';

/** The texts of stored lists, each once. Creators write these lists, and may have left anything in them. */
export const textsIn = (...lists: unknown[]): string[] => [
  ...new Set(
    lists.flatMap(listOf).filter((entry): entry is string => typeof entry === 'string' && entry !== ''),
  ),
];
