import type { SentenceContext, Word, WordFilterRecord } from '@/core/data/records/wordFilter';

type Sentiment = 'positive' | 'neutral' | 'negative';
type List = 'wordSentiments' | 'wordActions' | 'wordReasons' | 'wordAssessments';
type Step = [words: string, list: List];

function words(bySentiment: Partial<Record<Sentiment, string[]>>): Record<string, Word> {
  const sentiments = Object.keys(bySentiment) as Sentiment[];
  return Object.fromEntries(
    sentiments.flatMap((sentiment) =>
      (bySentiment[sentiment] ?? []).map((text) => [text.replaceAll(' ', '_'), { text, sentiment }]),
    ),
  );
}

function sentence(
  [text, factorContext]: Step,
  [factor, factorCategory]: Step,
  [assess, factorAssess]: Step,
): SentenceContext {
  return { text, factorContext, factor, factorCategory, assess, factorAssess };
}

const BECAUSE: Step = ['because of', 'wordReasons'];

export const WORD_FILTERS: WordFilterRecord[] = [
  {
    leadership_category: 'default',
    active: true,
    wordSettings: {
      feel: sentence(['I am', 'wordSentiments'], BECAUSE, ['and it is', 'wordAssessments']),
      did: sentence(['I did', 'wordActions'], BECAUSE, ['and it was', 'wordAssessments']),
      need: sentence(['I need to', 'wordActions'], BECAUSE, ['and I want it to be', 'wordAssessments']),
      want: sentence(['I want to', 'wordActions'], BECAUSE, ['and then I will feel', 'wordSentiments']),
      conclude: sentence(
        ['What matters is', 'wordReasons'],
        ['which is', 'wordAssessments'],
        ['and so I will', 'wordActions'],
      ),
    },
    wordSentiments: words({
      positive: ['happy', 'proud', 'grateful', 'hopeful', 'energized'],
      neutral: ['calm', 'curious', 'thoughtful'],
      negative: ['tired', 'worried', 'frustrated', 'overwhelmed'],
    }),
    wordActions: words({
      positive: ['learn', 'listen', 'exercise', 'help out', 'celebrate'],
      neutral: ['plan', 'rest', 'write', 'practice', 'decide', 'ask for help'],
      negative: ['rush', 'give up'],
    }),
    wordReasons: words({
      positive: ['my family', 'a friend', 'my progress', 'free time'],
      neutral: ['my work', 'my studies', 'my health', 'my team'],
      negative: ['a deadline', 'money', 'a conflict'],
    }),
    wordAssessments: words({
      positive: ['rewarding', 'fun', 'easy', 'motivating'],
      neutral: ['okay', 'new', 'important'],
      negative: ['hard', 'draining', 'confusing'],
    }),
  },
  {
    leadership_category: 'priority',
    active: true,
    wordSentiments: words({ positive: ['focused'], negative: ['distracted'] }),
    wordActions: words({ positive: ['concentrate', 'finish'], neutral: ['prioritize'] }),
    wordReasons: words({ positive: ['a quiet hour'], negative: ['my inbox', 'meetings'] }),
  },
  {
    leadership_category: 'people',
    active: true,
    wordSentiments: words({ positive: ['connected'], negative: ['lonely'] }),
    wordActions: words({ positive: ['say thanks', 'reach out'], neutral: ['apologize', 'give feedback'] }),
    wordReasons: words({ positive: ['a good talk'], negative: ['a misunderstanding'] }),
  },
  {
    leadership_category: 'balance',
    active: true,
    wordSentiments: words({ positive: ['rested'], negative: ['tense'] }),
    wordActions: words({ positive: ['go outside', 'switch off'], neutral: ['say no'] }),
    wordReasons: words({ neutral: ['my sleep'], negative: ['overtime'] }),
  },
];
