import type { SentenceContext, Word } from '@/core/data/records/wordFilter';

/** What sentences are built from. A context names its lists, so there may be any number of them. */
export interface Vocabulary {
  contexts: Record<string, SentenceContext>;
  lists: Record<string, Record<string, Word>>;
}
