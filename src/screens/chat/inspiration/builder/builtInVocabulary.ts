import type { SentenceContext, Word } from '@/core/data/records/wordFilter';
import type { Vocabulary } from './Vocabulary';

/**
 * A name added here needs a `word...` list below. The types do not check this, and without it the
 * step has no built-in words.
 */
type List = 'Sentiments' | 'Actions' | 'Reasons' | 'Assessments';

/**
 * The lists stand in the order of speech: the first follows `text`, the second `factor`, the third
 * `assess`.
 */
const context = (
  text: string,
  factor: string,
  assess: string,
  lists: [List, List, List],
): SentenceContext => ({
  text,
  factor,
  assess,
  factorContext: `word${lists[0]}`,
  factorCategory: `word${lists[1]}`,
  factorAssess: `word${lists[2]}`,
});

/**
 * Uses each text as its own key, so entries whose key and text differ, such as `failing` with
 * 'fail', are written out.
 */
const words = (sentiment: Word['sentiment'], ...texts: string[]): Record<string, Word> =>
  Object.fromEntries(texts.map((text) => [text, { text, sentiment }]));

/**
 * Also the fallback where a context key is not found.
 */
export const FEELING = context('I am', 'because of', 'and it is', ['Sentiments', 'Reasons', 'Assessments']);

/** Serves until the stored words have arrived, and where there are none. */
export const builtInVocabulary: Vocabulary = {
  contexts: {
    feel: FEELING,
    did: context('I did', 'about', 'and it was', ['Actions', 'Reasons', 'Assessments']),
    need: context('I need to', 'due to', 'and I want it to be', ['Actions', 'Reasons', 'Assessments']),
    want: context('I want', 'because of', 'and I wish it to be', ['Actions', 'Reasons', 'Sentiments']),
    conclude: context('Important is', 'to be', 'and requires me to', ['Reasons', 'Assessments', 'Actions']),
  },
  lists: {
    wordSentiments: {
      ...words('positive', 'good', 'happy'),
      ...words('neutral', 'love', 'calm', 'curious'),
      ...words('negative', 'unhappy', 'bad', 'busy', 'alerted', 'tired'),
      frustated: { text: 'frustrated', sentiment: 'negative' },
    },
    wordActions: {
      ...words('positive', 'meet', 'listen', 'learn', 'eat', 'exercise', 'enjoy', 'engage'),
      ...words('neutral', 'work', 'think', 'speak', 'rest', 'solve', 'plan', 'write'),
      failing: { text: 'fail', sentiment: 'negative' },
    },
    wordReasons: {
      ...words('positive', 'work', 'leisure', 'confidence', 'learning'),
      ...words('neutral', 'schedule', 'business', 'communication'),
      ...words('negative', 'challenges', 'energy'),
    },
    wordAssessments: {
      ...words('positive', 'successful', 'smart', 'happy', 'satisfying', 'good', 'positive', 'motivating'),
      ...words('neutral', 'healthy', 'complete'),
      ...words('negative', 'bad', 'failing', 'challenging', 'negative', 'impossible', 'incomplete'),
    },
  },
};
