/** What the wizard offers of the parser's reply. */
import { capitalised } from '@/core/data/storedText';
import { swapIntentPrefix } from '@/features/conversation/vocabulary/intentName';
import {
  INTENT_PREFIXES,
  SENTIMENT_INTENT_PREFIXES,
} from '@/features/conversation/vocabulary/sentimentClasses';
import type { ParserReply } from '../checks/askParser';

/** Stands for the sentiment class in the key of a topic from the tree. */
export const TREE_CLASS = 'inform_extra';

const TOPICS_SHOWN = 4;

export const isQuestionClass = (sentiment: string) => /question|chat/.test(sentiment);

/** The three likeliest sentiment classes, each with its rank. A greeting counts only in first place. */
export const classChoices = ({ intent, intent_ranking: ranking = [] }: ParserReply) =>
  [intent, ...ranking.slice(1, 3)]
    .map(({ name = '', confidence }, index) => ({ name, confidence, rank: index + 1 }))
    .filter(({ name, rank }) => rank === 1 || !['', 'greet', 'Greet'].includes(name));

/** The best topics of three classes. A weak rival gives way to a class that usually has something to offer. */
export function topicColumns({
  intent: { name: top },
  intent_ranking: ranking = [],
  response_selector: selections,
}: ParserReply) {
  const rival = (rank: number, usual: string, instead: string) => {
    const { name, confidence = 0 } = ranking[rank] ?? {};
    return name && confidence > 0.1 ? name : top === usual ? instead : usual;
  };
  const classes = [
    top,
    rival(1, 'inform_intention_long', 'chat'),
    rival(2, 'inform_neutral_long', 'question'),
  ];
  return [...new Set(classes)].map((sentiment) => ({
    sentiment,
    topics: (selections?.[sentiment]?.ranking ?? []).slice(0, TOPICS_SHOWN).flatMap((entry) => {
      const key = entry.intent_response_key ?? entry.full_retrieval_intent;
      return key ? { key, confidence: entry.confidence } : [];
    }),
  }));
}

/** Only such a topic takes a training example. */
export const hasPrefix = (key: string) => INTENT_PREFIXES.some((prefix) => key.includes(prefix));

export function topicLabel(key: string) {
  const words = key.split('_').map(capitalised);
  return hasPrefix(key) ? words.slice(-2).join(' > ') : `Other: ${words.at(-1)}`;
}

/** The intent of a topic in the chosen sentiment class. */
export function intentOfTopic(key: string, sentiment: string): string {
  const [own, name = ''] = key.split('/');
  const prefixes: Record<string, string> = SENTIMENT_INTENT_PREFIXES;
  const prefix = prefixes[sentiment];
  return own !== sentiment && prefix ? swapIntentPrefix(prefix, name) : name;
}
