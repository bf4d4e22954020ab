import type { Tense } from '@/core/data/records/training';
import type { TenseList } from '@/features/conversation/vocabulary/tenses';

/** The list for a sentence that is moved with many others: its own words may tell another tense than the chosen. */
export function listByWords(sentence: string, tense: Tense): TenseList {
  if (tense === 'future' || /will |'ll /.test(sentence)) return 'examplesFuture';
  return tense === 'past' || /did |had /.test(sentence) ? 'examplesPast' : 'examples';
}
