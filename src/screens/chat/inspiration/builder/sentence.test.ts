/*
 * Checks how words become a sentence, how tips add reasons, how typed words get their keys, and
 * how stored sets are merged. The first three work on plain data. The last goes through a test
 * cloud and the cache, so saving and loading are tested together.
 */
import { testCloud } from '@testing/testCloud';
import { describe, expect, test } from 'vitest';
import { clearCache } from '@/core/data/cache';
import { builtInVocabulary, FEELING } from './builtInVocabulary';
import { ownWord, sentenceOf, stepsOf } from './sentence';
import { loadVocabulary, saveOwnWord } from './storedVocabulary';

test.each([
  [['tired'], 'I am tired.'],
  [['tired', 'work', 'challenging'], 'I am tired because of work and it is challenging.'],
])('the words %o make a sentence', (words, expected) => {
  // `sentenceOf` pairs words with steps by position and reads only `text`, so the shuffled offers
  // do not matter here.
  const chosen = words.map((text) => ({ text }));
  expect(sentenceOf(stepsOf(FEELING, builtInVocabulary), chosen)).toBe(expected);
});

// `sleep` stays negative because the first tip has a negative kind, which wins over its activity,
// and later tips do not replace a topic. `work` comes from the list, which overrides the topic.
// `hidden` has no sentiment and `weather` no known kind, so both drop out.
test('the topics of the tips join the reasons, in the mood of the first tip that names them', () => {
  const lists = {
    wordReasons: { work: { text: 'my work', sentiment: 'neutral' as const }, hidden: { text: 'x' } },
  };
  const tips = [
    { intentCategory: { goal: true, activity: true }, intentTags: { sleep: true, work: true } },
    { intentCategory: { activity: true }, intentTags: { sleep: true, sport: true } },
    { intentCategory: { smalltalk: true }, intentTags: { weather: true } },
  ] as Parameters<typeof stepsOf>[2];
  const [first, reasons] = stepsOf(FEELING, { contexts: {}, lists }, tips);
  expect(first?.words).toEqual([]);
  expect(reasons?.words.map(({ text, sentiment }) => `${text} ${sentiment}`).sort()).toEqual([
    'my work neutral',
    'sleep negative',
    'sport positive',
  ]);
});

// Only ASCII letters, digits and underscores survive in a key, so 'é' is lost. Where nothing but
// underscores would remain, the lowercased text itself is the key.
test.each([
  ['Team Work!', 'team_work'],
  ['café', 'caf'],
  ['Моя работа', 'моя работа'],
  ['...', '...'],
])('the own word "%s" has the key "%s"', (typed, key) => {
  expect(ownWord(typed)).toEqual({ key, text: typed.toLowerCase(), sentiment: 'normal' });
});

describe('stored words', () => {
  const cloud = testCloud();
  const set = (owner: string, text: string, fields = {}) => ({
    leadership_category: owner,
    active: true,
    wordReasons: { [text]: { text, sentiment: 'neutral' } },
    ...fields,
  });

  test("everybody's, the program's and the person's own are put together", async () => {
    await cloud.put({
      'insightsWordsFilter/a': set('default', 'shared', { wordSettings: { feel: FEELING } }),
      'insightsWordsFilter/b': set('balance', 'rest'),
      'insightsWordsFilter/c': set('people', 'foreign'),
      'insightsWordsFilter/d': set('balance', 'retired', { active: false }),
    });
    const { gateway, user } = await cloud.person('ulla', { currentCategory: 'balance' });
    // The first call fills the cache, which later calls and `saveOwnWord` then use.
    const reasons = async () =>
      Object.keys((await loadVocabulary(gateway, user))?.lists.wordReasons ?? {}).sort();
    expect(await reasons()).toEqual(['rest', 'shared']);

    await saveOwnWord(gateway, 'ulla', 'wordReasons', ownWord('Yoga'));
    await saveOwnWord(gateway, 'ulla', 'wordReasons', ownWord('работа'));
    expect(await reasons()).toEqual(['rest', 'shared', 'yoga', 'работа']);
    // Before this the words come from the cache; after it they must come from the database.
    clearCache();
    expect(await reasons()).toEqual(['rest', 'shared', 'yoga', 'работа']);
  });

  // The set above with `wordSettings` was enough for all; here no set has any.
  test('are of no use without contexts', async () => {
    await cloud.put({ 'insightsWordsFilter/a': set('default', 'shared') });
    const { gateway, user } = await cloud.person('ulla');
    expect(await loadVocabulary(gateway, user)).toBeUndefined();
  });
});
