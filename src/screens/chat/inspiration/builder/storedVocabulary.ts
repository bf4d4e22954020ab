/** The words in the database: everybody's, the program's, and the person's own. */
import { getCache, setCache } from '@/core/data/cache';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { documentIn, getAll, merge, query, where } from '@/core/data/gateway/database';
import type { SessionUser } from '@/core/data/records/user';
import type { WordFilterRecord } from '@/core/data/records/wordFilter';
import type { OfferedWord } from './sentence';
import type { Vocabulary } from './Vocabulary';

const CACHE_KEY = 'wordFilters';
/**
 * Twenty hours; `saveOwnWord` cuts it to one minute.
 */
const CACHE_MINUTES = 1200;

/**
 * Serves as the document's name and as its `leadership_category`, so the query finds what was
 * saved under it.
 */
const ownSet = (uid: string) => `xtra${uid}`;

/** Nothing where no set has contexts. */
export async function loadVocabulary(
  gateway: FirebaseGateway,
  user: SessionUser,
): Promise<Vocabulary | undefined> {
  const { cacheData, isCacheExpired } = getCache<Vocabulary>(CACHE_KEY);
  if (cacheData?.contexts && !isCacheExpired) return cacheData;

  // A user without a category gets the shared and the own set only.
  const names = ['default', user.currentCategory, ownSet(user.uid)].filter(Boolean);
  const sets = await getAll(
    query(
      gateway.insightsWordsFilter(),
      where('leadership_category', 'in', names),
      where('active', '==', true),
    ),
  );
  // This outcome is not cached, so the next call asks the database again.
  if (!sets.some((set) => set.wordSettings)) return undefined;
  const vocabulary = mergeSets(sets);
  setCache(CACHE_KEY, vocabulary, CACHE_MINUTES);
  return vocabulary;
}

/** A later set's entry replaces an earlier one with the same key. */
function mergeSets(sets: WordFilterRecord[]): Vocabulary {
  const merged: Vocabulary = { contexts: {}, lists: {} };
  for (const { wordSettings, ...fields } of sets) {
    Object.assign(merged.contexts, wordSettings);
    for (const [name, words] of Object.entries(fields)) {
      // Plain fields such as `active` are skipped. Lists merge word by word, so 'shared' from one
      // set and 'rest' from another end up in the same `wordReasons`.
      if (typeof words === 'object') merged.lists[name] = { ...merged.lists[name], ...words };
    }
  }
  return merged;
}

export function saveOwnWord(
  gateway: FirebaseGateway,
  uid: string,
  list: string,
  { key, ...word }: OfferedWord,
) {
  // The cache serves the next minute; after that the database has the word too.
  const { cacheData: known } = getCache<Vocabulary>(CACHE_KEY);
  if (known?.lists) {
    setCache(
      CACHE_KEY,
      { ...known, lists: { ...known.lists, [list]: { ...known.lists[list], [key]: word } } },
      1,
    );
  }
  // `leadership_category` and `active` are written each time because `loadVocabulary` filters on
  // both, and the first word creates the set. It gets no `wordSettings`, so alone it would not
  // make a vocabulary.
  return merge(documentIn(gateway.insightsWordsFilter(), ownSet(uid)), {
    leadership_category: ownSet(uid),
    active: true,
    [list]: { [key]: word },
  });
}
