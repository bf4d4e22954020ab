import type { IntentCandidate, NluExampleResult } from '@/core/data/records/training';
import type { NluParseResult } from './wire';

type Selection = NonNullable<NluParseResult['response_selector']>[string];
type Ranked = NonNullable<Selection['ranking']>[number];

/** A key is the sentiment class, "/" and the intent's name. */
function splitKey(key: string) {
  const slash = key.indexOf('/');
  return { sentiment: key.slice(0, Math.max(slash, 0)), name: key.slice(slash + 1) };
}

/** Lays a reply of the parser flat, in its newer or its older form. Gives nothing for a reply that lacks a part. */
export function readParse(reply: NluParseResult): NluExampleResult | undefined {
  const { text = '', entities = [], intent, intent_ranking: classes, response_selector: selections } = reply;
  const sentiment = intent?.name;
  if (!sentiment || !classes || !selections) return undefined;

  const selection = selections[sentiment];
  const isOlder = selection?.full_retrieval_intent !== undefined;

  function candidate(entry: Ranked | undefined, response: string): IntentCandidate | undefined {
    const key = isOlder ? entry?.full_retrieval_intent : entry?.intent_response_key;
    if (!entry || key === undefined) return undefined;
    return { ...entry, ...splitKey(key), text: isOlder ? (entry.name ?? '') : response };
  }

  const rival = candidate(selections[classes[1]?.name ?? '']?.ranking?.[0], '');
  const among = (...best: (IntentCandidate | string | undefined)[]) => ({
    text,
    entities,
    sentiment,
    confidence: {
      intent: [...best, rival].filter((each) => each !== undefined),
      sentiment: classes.slice(0, 2),
    },
  });

  if (!selection) {
    if (intent.confidence === undefined) return undefined;
    return { ...among(sentiment), intent: sentiment, response: text, accuracy: intent.confidence };
  }

  const chosen = selection.response;
  const key = selection.full_retrieval_intent ?? chosen?.intent_response_key;
  // A new intent has no response yet.
  const response = (isOlder ? chosen?.name : chosen?.responses?.[0]?.text) ?? '';
  const first = candidate(selection.ranking?.[0], response);
  // A class with a single intent has no second.
  const second = candidate(selection.ranking?.[1], response);
  if (key === undefined || chosen?.confidence === undefined || !first) return undefined;
  return { ...among(first, second), intent: splitKey(key).name, response, accuracy: chosen.confidence };
}
