/*
 * Loads the active intents and sorts them by their names into the buckets that the content editor
 * offers as labels. The hook runs the query and hands the records to `bucketIntents`, which tries
 * the ordered tests on each.
 */
import { useMemo } from 'react';
import { orderBy, query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQueryOnce } from '@/core/data/live/useQueryOnce';

/** An intent goes into the first bucket whose words it holds. */
const BUCKET_TESTS = [
  ['sentiment', /inform_sentiment/],
  ['challenges', /inform_challenge/],
  ['goals', /inform_goal/],
  ['intentions', /inform_(intention|activit)/],
  ['failures', /inform_failure/],
  ['conclusions', /inform_conclusion/],
  ['successes', /inform_(success|accomplish)/],
] as const;

export type IntentBucket = (typeof BUCKET_TESTS)[number][0];
/**
 * A bucket without intents is absent rather than an empty list, so a reader needs a default.
 */
export type AvailableIntents = Partial<Record<IntentBucket, string[]>>;

export function bucketIntents(records: readonly { intent?: string }[]): AvailableIntents {
  const buckets: AvailableIntents = {};
  for (const { intent = '' } of records) {
    // The order of the tests decides: "inform_goal_inform_challenge" meets the challenge test
    // before the goal test and lands in challenges alone. A record without an intent matches no
    // test and is dropped.
    const bucket = BUCKET_TESTS.find(([, words]) => words.test(intent))?.[0];
    if (bucket) buckets[bucket] = [...(buckets[bucket] ?? []), intent];
  }
  return buckets;
}

/** The intents that can label a content. Empty while they load, and if that fails. */
export function useAvailableIntents(): AvailableIntents {
  // The sentiment filter compares text and has no upper end, so "request" would pass it as well as
  // "inform". The closer choice is made by the bucket tests, which look at the intent.
  const { data } = useQueryOnce(
    query(
      useGateway().agentIntentClasses(),
      where('active', '==', true),
      where('sentiment', '>=', 'inform'),
      where('tenses', 'array-contains', 'default'),
      orderBy('sentiment'),
      orderBy('description'),
    ),
  );
  // Keeps the same object until the data changes, so that a render alone does not sort the records
  // again.
  return useMemo(() => bucketIntents(data), [data]);
}
