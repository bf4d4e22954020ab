/*
 * Offers contents to components as live values, either named by id or as random quotes. Two
 * descriptions tell useLive how to follow a search, when two searches count as the same, and what
 * an empty result is. Contents by id stay followed, while quotes are read once after a short
 * random pause.
 */
import { useState } from 'react';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import type { Listener } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { lingering } from '@/core/data/live/lingering';
import { type Live, useLive } from '@/core/data/live/useLive';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { pickOne } from '@/core/platform/chance';
import type { ContentItem } from './ContentItem';
import { followContents, type NamedContents } from './followContents';
import { type QuoteSearch, randomQuotes, randomWindowKey } from './randomQuotes';

const LIST = { none: [], isEmpty: (items: ContentItem[]) => items.length === 0 };

/**
 * A new array with the same ids counts as the same search. The slash cannot occur in a document
 * id, so joined lists do not run together.
 */
const BY_IDS = {
  ...LIST,
  ...lingering(
    followContents,
    (a: NamedContents, b: NamedContents) => a.gateway === b.gateway && a.ids.join('/') === b.ids.join('/'),
  ),
};

/** Lets what stands above the quotes load first. */
const PAUSES_MS = [250, 500, 750, 1000];

const QUOTES = {
  ...LIST,
  // A quote stays under the reader's eyes, whatever changes in the person's record.
  isSame: (a: QuoteSearch, b: QuoteSearch) => a.key === b.key,
  follow(search: QuoteSearch, next: Listener<ContentItem[]>, fail: (error: Error) => void) {
    // Clearing the timer stops a search that has not begun. One already under way cannot be
    // cancelled, so this flag discards its late answer or error.
    let isWanted = true;
    const timer = setTimeout(() => {
      randomQuotes(search).then(
        (quotes) => isWanted && next(quotes, true),
        (error) => isWanted && fail(error),
      );
    }, pickOne(PAUSES_MS));
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  },
};

/** The active ones of these contents, in the order of their ids. */
export const useContents = (ids: string[]): Live<ContentItem[]> =>
  useLive({ gateway: useGateway(), ids }, BY_IDS);

export function useRandomQuotes(
  wanted: Pick<QuoteSearch, 'module' | 'most' | 'leftOut'>,
): Live<ContentItem[]> {
  const gateway = useGateway();
  const { programs: editions = [] } = useSessionUser();
  // The search waits for the catalogue, because quotes are judged by its programs.
  const { leadershipCategories: programs, status } = useCatalogue();
  // Passing the function itself draws the key once per mounted component; a new key on each render
  // would mean a new search each time.
  const [key] = useState(randomWindowKey);
  return useLive(status === 'loading' ? undefined : { ...wanted, gateway, editions, programs, key }, QUOTES);
}
