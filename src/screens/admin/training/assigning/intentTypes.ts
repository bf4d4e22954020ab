/** The kinds by which the add dialog narrows its choices. An intent is of a kind when its name contains the value. */
export const TRAINING_INTENT_TYPE_OPTIONS = [
  { value: 'ssessment', text: 'assessment' },
  { value: 'entiment', text: 'pos. sentiment' },
  { value: 'ctivity', text: 'activity' },
  { value: 'ntention', text: 'intention' },
  { value: 'ccomplishment', text: 'accomplishment' },
  { value: 'onclusion', text: 'conclusion' },
  { value: 'hallenge', text: 'challenge' },
  { value: 'oal', text: 'goal' },
  { value: 'ndicator', text: 'indicator' },
  { value: 'eason', text: 'reason' },
  { value: 'uestion', text: 'question' },
  { value: 'request', text: 'request' },
  { value: 'all', text: 'all other' },
] as const;

export type IntentType = (typeof TRAINING_INTENT_TYPE_OPTIONS)[number]['value'];

// biome-ignore format: one line a class
export const TRAINING_SENTIMENT_OPTIONS: { value: string; text: string; types: IntentType[] }[] = [
  { value: 'inform_intention_long', text: 'Intentions (Detail)', types: ['ntention'] },
  { value: 'inform_positive_long', text: 'Positive (Detail)', types: ['ssessment', 'ccomplishment', 'eason'] },
  { value: 'inform_positive_short', text: 'Positive (ask follow up)', types: ['ssessment', 'entiment'] },
  { value: 'inform_intention_short', text: 'Intention (ask follow up)', types: ['ssessment', 'ctivity', 'oal'] },
  { value: 'inform_neutral_long', text: 'Neutral (Detail)', types: ['eason', 'onclusion', 'ssessment', 'oal', 'ndicator', 'hallenge'] },
  { value: 'inform_neutral_short', text: 'Neutral (ask follow up)', types: ['hallenge', 'ssessment', 'ndicator', 'oal'] },
  { value: 'inform_negative_long', text: 'Negative (Detail)', types: ['ssessment', 'eason', 'ctivity'] },
  { value: 'inform_negative_short', text: 'Negative (ask follow up)', types: ['ssessment', 'hallenge', 'ctivity'] },
  { value: 'question', text: 'Questions asked', types: ['all', 'uestion'] },
  { value: 'chat', text: 'Chat with Velmo', types: ['all', 'request'] },
  { value: 'inform_measurement', text: 'Only number or measure', types: ['all'] },
  { value: 'greet', text: 'Greetings', types: ['all'] },
  { value: 'default', text: 'Defaults', types: ['all'] },
];

const TELLING_WORDS: [word: string, IntentType][] = [
  ['assess', 'ssessment'],
  ['ctivity', 'ctivity'],
  ['ntention', 'ntention'],
  ['ccomplishment', 'ccomplishment'],
  ['inform_conclusion', 'onclusion'],
  ['hallenge', 'hallenge'],
  ['ndicator', 'ndicator'],
  ['eason', 'eason'],
  ['uestion', 'uestion'],
  ['request', 'request'],
];

export const intentTypeOf = (intent: string): IntentType =>
  TELLING_WORDS.find(([word]) => intent.includes(word))?.[1] ?? 'all';
