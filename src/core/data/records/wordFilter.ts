export interface Word {
  text: string;
  /** Colours the chip; "normal" marks a person's own word. A word without it is not offered. */
  sentiment?: 'positive' | 'negative' | 'neutral' | 'normal';
}

/** One way to build a sentence: `text`, a word, `factor`, a reason, `assess`, an assessment. */
export interface SentenceContext {
  text: string;
  factor: string;
  assess: string;
  /** The names of the lists that supply the first word, the reason and the assessment. */
  factorContext: string;
  factorCategory: string;
  factorAssess: string;
}

/** insightsWordsFilter/{id}: words for the sentence builder. */
export interface WordFilterRecord {
  /** Whose words these are: "default", the value of a program, or "xtra" and a uid. */
  leadership_category: string;
  active: boolean;
  wordSettings?: Record<string, SentenceContext>;
  wordSentiments?: Record<string, Word>;
  wordActions?: Record<string, Word>;
  wordReasons?: Record<string, Word>;
  wordAssessments?: Record<string, Word>;
}
