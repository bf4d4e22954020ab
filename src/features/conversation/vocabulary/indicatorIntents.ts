/*
 * Queries the active intents of a sentiment class and reshapes the neutral ones for pickers.
 * `indicatorIntents` filters the rows once, then builds a lookup by name, a tree of words and a
 * flat list of options from the same kept rows.
 */
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { orderBy, query, type WithId, where } from '@/core/data/gateway/database';
import type { IntentRecord } from '@/core/data/records/training';
import { shorten } from '@/core/widgets/text/shorten';
import { SENTIMENT_INTENT_PREFIXES } from './sentimentClasses';

/** The intents of one sentiment class that pickers offer. */
export const intentsOfClass = (gateway: FirebaseGateway, sentiment: string) =>
  query(
    gateway.agentIntentClasses(),
    where('active', '==', true),
    where('sentiment', '==', sentiment),
    where('tenses', 'array-contains', 'default'),
    orderBy('description'),
  );

export const indicatorIntentsQuery = (gateway: FirebaseGateway) =>
  intentsOfClass(gateway, 'inform_neutral_short');

/**
 * Each word leads to the words that can follow it; an empty map ends a path.
 */
export interface IntentTree extends Map<string, IntentTree> {}

const INDICATOR = SENTIMENT_INTENT_PREFIXES.inform_neutral_short;
const TREE_LEVELS = 4;
/**
 * Only the short classes are offered, so each kept intent yields one option for each of them.
 */
const FOLLOWED_UP = Object.entries(SENTIMENT_INTENT_PREFIXES).filter(([name]) => name.endsWith('_short'));

/** What the pickers of the question tools make of the rows of `indicatorIntentsQuery`. */
export function indicatorIntents(records: WithId<IntentRecord>[]) {
  const kept = records.filter(
    ({ intent, description }) => description && intent?.includes(INDICATOR) && !intent.includes('allothers'),
  );
  const pathOf = ({ intent }: IntentRecord) => intent.replace(INDICATOR, '');

  const tree: IntentTree = new Map();
  for (const record of kept) {
    let level = tree;
    // Words beyond the fourth are left out: `a_b_c_d_e` ends at `d`, where it meets `a_b_c_d`.
    for (const word of pathOf(record).split('_').slice(0, TREE_LEVELS)) {
      // An existing branch is reused, so paths with the same beginning share it.
      const next = level.get(word) ?? new Map();
      level.set(word, next);
      level = next;
    }
  }

  return {
    byName: new Map(
      kept.map(({ id, intent, description, responses, qualities }) => [
        intent,
        { id, intent, description, qualities, exampleResponse: responses?.[0] ?? intent },
      ]),
    ),
    /** The paths, word by word. */
    tree,
    /** The intents that a question can follow up, grouped by their sentiment class. */
    options: kept.flatMap((record) =>
      FOLLOWED_UP.map(([group, prefix]) => {
        // The same path under another class's prefix; the text beside it still comes from the
        // neutral intent's first response.
        const value = prefix + pathOf(record);
        return { value, text: `${value} - ${shorten(record.responses?.[0] ?? '', 30, 30)}`, group };
      }),
    ),
  };
}
