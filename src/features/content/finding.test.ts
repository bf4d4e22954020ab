/*
 * Exercises the feed, the page reader, the quotes and the followed contents against a shared test
 * cloud. Most tests store contents built on one basic tip, open a feed for the person anna, and
 * wait until it has left its loading state before they compare status and ids. Paging is driven by
 * calling loadMore while the feed is paused. The lower tests call readPage, randomQuotes and
 * followContents directly, without a feed.
 */
import { seededRandom } from '@cloud/core/seededRandom';
import { moduleEntry, programEntry } from '@testing/catalogueEntries';
import { testCloud } from '@testing/testCloud';
import { expect, onTestFinished, test } from 'vitest';
import type { UserRecord } from '@/core/data/records/user';
import { createFeed } from './feed/createFeed';
import { type FeedFilters, feedRequest } from './feed/FeedRequest';
import type { Page } from './feed/nextPage';
import type { Order } from './feed/Progress';
import { readPage } from './feed/readPage';
import { followContents } from './followContents';
import { randomQuotes } from './randomQuotes';

const cloud = testCloud();

/**
 * Matches the module and category that openFeed gives the person, so a test names just the fields
 * in which its contents differ.
 */
const TIP = {
  active: true,
  public: true,
  category: 'tips',
  program: 'default',
  leadership_category: 'work',
  leadership_quality: ['focus'],
  contentVotes: 1,
};
const put = (contents: Record<string, object>) =>
  cloud.put(
    Object.fromEntries(
      Object.entries(contents).map(([id, fields]) => [`contents/${id}`, { ...TIP, ...fields }]),
    ),
  );
/**
 * Numbering from 100 keeps three digits for up to 900 contents, so text order equals numeric
 * order: three contents become M100, M101 and M102.
 */
const many = (count: number, fields: object, prefix = 'M') =>
  Object.fromEntries([...Array(count).keys()].map((index) => [`${prefix}${100 + index}`, fields]));

/**
 * Fields given by a test override the default category and module. The seeded random source makes
 * each run draw the same numbers.
 */
async function openFeed(filters: FeedFilters, fields: UserRecord = {}, isOffline = false) {
  const { gateway, user } = await cloud.person('anna', {
    currentCategory: 'work',
    currentLeadershipQuality: 'focus',
    ...fields,
  });
  // The connection is cut before the feed exists, so that its very first page fails.
  if (isOffline) await cloud.goOffline(gateway);
  const feed = createFeed(
    gateway,
    feedRequest(filters, user, [moduleEntry('focus'), moduleEntry('calm')], seededRandom(7)),
  );
  const status = () => feed.store.getState().status;
  // show starts the feed, and the function it returns is run when the test finishes, whether it
  // passed or not.
  onTestFinished(feed.show());
  await expect.poll(status).not.toBe('loading');
  return { ...feed, gateway, status, ids: () => feed.store.getState().items.map(({ id }) => id) };
}

/**
 * Apart from the first, each entry departs from the tip in one field, so a missing or extra id
 * points to the rule concerned.
 */
const MIXED = {
  own: {},
  calm: { leadership_quality: ['calm'] },
  students: { requirements: ['student'] },
  withdrawn: { active: false },
  quote: { category: 'quotes' },
  ours: { program: '#OURS' },
};

// The expected ids are in alphabetical order, because the test compares sorted ids. In the fifth
// case calm appears although its module differs, since its category equals filterCategory. In the
// last one it appears as a hit of the search; without isSearch, the case above leaves it out.
test.each<[FeedFilters, UserRecord, string]>([
  [{}, {}, 'ours own quote'],
  [{ category: 'tips' }, { contentUnliked: ['ours'] }, 'own'],
  [{ category: 'tips' }, { onboardingResponses: ['Student'] }, 'ours own students'],
  [{ category: 'tips', roleFilter: false }, {}, 'ours own students'],
  [{ category: 'tips', filterCategory: 'work' }, {}, 'calm ours own'],
  [{ filterQuality: 'calm' }, {}, 'calm'],
  [{ filterQuality: 'focus' }, { hidePublicContent: true, programs: ['#OURS'] }, 'ours'],
  [{ resultOfContentSearch: ['calm'], category: 'tips' }, {}, 'ours own'],
  [{ resultOfContentSearch: ['calm'], category: 'tips', isSearch: true }, {}, 'calm ours own'],
])('a feed with %j for %j shows %s', async (filters, user, ids) => {
  await put(MIXED);
  const feed = await openFeed(filters, user);
  expect([feed.status(), feed.ids().toSorted().join(' ')]).toEqual(['ended', ids]);
});

test('a course comes first and whole, and loading pauses until the person scrolls on', async () => {
  // By id the A contents would precede the M contents, so the order below shows that the courses
  // really go first.
  await put({ ...many(20, { isCourse: true }), ...many(20, {}, 'A') });
  const feed = await openFeed({ filterFlagCourse: true, filterQuality: 'focus' });
  // A pause is decided after a whole page, so the feed holds 16 items and not just a screenful of
  // 8.
  expect([feed.status(), feed.ids().length]).toEqual(['paused', 16]);

  while (feed.status() === 'paused') await feed.loadMore();
  expect(feed.status()).toBe('ended');
  expect(feed.ids().slice(0, 20)).toEqual(Object.keys(many(20, {})));
  expect(feed.ids()).toHaveLength(40);
});

test.each([{}, { intentTags: { stress: true }, intentSearchTags: ['stress'] }])(
  'scrolling on reaches every tip of the module, tagged %j or not',
  async (tags) => {
    // These 62 ids are already in the order that toSorted gives, so they can be compared as they
    // stand.
    const ids = [...'0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz'];
    // Every third index gives 0, and spreading 0 adds nothing. With tags, 21 of the 62 tips
    // therefore stay untagged and 41 carry them.
    await put(
      Object.fromEntries(ids.map((id, index) => [id, { contentVotes: index, ...(index % 3 && tags) }])),
    );
    const feed = await openFeed({ mainQualitiesIds: ['focus'] }, { contentBookmarked: ['0', '1'] });
    while (feed.status() === 'paused') await feed.loadMore();
    expect([feed.status(), feed.ids().toSorted()]).toEqual(['ended', ids]);
  },
);

test('the last notified item leads, and an intent stops at its limit', async () => {
  // The ids run from M100 to M139, so M130 would not lead by id alone.
  await put(many(40, { intentTags: { stress: true }, intentSearchTags: ['stress'] }));
  const own = await openFeed({}, { contentBookmarked: ['M101', 'M102'], contentLastNotification: 'M130' });
  expect(own.ids()[0]).toBe('M130');

  // The limit of 3 lies below a screenful, and the feed must report its end there and not a pause.
  const byIntent = await openFeed({ filterIntent: 'inform_challenge_stress', visualLimit: 3 });
  expect([byIntent.status(), byIntent.ids().length]).toEqual(['ended', 3]);
});

test('a stored tag that is no plain word does not end the feed', async () => {
  // Dots, a slash and an asterisk have a meaning of their own in Firestore paths, so this tag
  // cannot be put into a field path unquoted.
  await put({ odd: { intentSearchTags: ['a..b/*'], intentTags: { 'a..b/*': true } }, plain: {} });
  const feed = await openFeed({ resultOfContentSearch: ['odd'] });
  expect([feed.status(), feed.ids()]).toEqual(['ended', ['odd', 'plain']]);
});

test('many modules and many editions together are still asked for', async () => {
  await put({
    ours: { program: '#E1', leadership_category: 'other' },
    theirs: { leadership_category: 'other' },
  });
  // Eight editions and six modules would multiply to 48 combinations in a single query.
  const programs = [...'12345678'].map((digit) => `#E${digit}`);
  const feed = await openFeed({ mainQualitiesIds: [...'abcdef'] }, { hidePublicContent: true, programs });
  expect([feed.status(), feed.ids()]).toEqual(['ended', ['ours']]);
});

// The votes come in pairs, 100, 100, 99, 99, so that ties must be settled by id. The dates fall by
// one day per index; day 100 of January rolls over to 10 April.
test.each<[string, Order | undefined, (index: number) => object]>([
  ['intentSearchTags', undefined, () => ({})],
  ['leadership_quality', 'contentVotes', (index) => ({ contentVotes: 100 - (index >> 1) })],
  ['leadership_quality', 'createdAt', (index) => ({ createdAt: new Date(2030, 0, 100 - index) })],
])('ten values of %s and four editions leave strangers no room, by %s', async (field, order, fields) => {
  const values = [...'abcdefghij'];
  const editions = ['default', '#A', '#B', '#C'];
  const own = [...Array(20).keys()].map((index) => {
    // Ids fall from M130 to M111 where an order is given, and rise from M110 to M129 where rows
    // come by id.
    const id = `M${order ? 130 - index : 110 + index}`;
    return [id, { program: editions[index % 4], [field]: [values[index % 10]], ...fields(index) }];
  });
  // The foreign contents have the most votes, the latest date and the lowest ids, so they would
  // fill the first page in each of the three orders if the query let them in.
  await put({
    ...many(
      40,
      { program: '#FOREIGN', [field]: values, contentVotes: 500, createdAt: new Date(2031, 0) },
      'A',
    ),
    ...Object.fromEntries(own),
  });
  const { gateway } = await cloud.person('anna');
  const page: Page = { editions, order, filters: [[field, 'array-contains-any', values]] };
  const first = await readPage(gateway, page);
  // The second page starts after the sixteenth row: M115 when ordered, M125 by id.
  const second = await readPage(gateway, { ...page, after: first.at(-1) });
  // Both pages together must give all 20 ids, 16 and then 4, with no gap and no repetition.
  expect([first.length, ...[...first, ...second].map(({ id }) => id)]).toEqual([
    16,
    ...own.map(([id]) => id),
  ]);
});

test('a feed that failed says so, and tries the same page again', async () => {
  await put({ own: {} });
  const feed = await openFeed({}, {}, true);
  expect(feed.status()).toBe('failed');
  await cloud.goOnline(feed.gateway);
  // Loading again after the failure has to bring the first page, since nothing of it was taken.
  await feed.loadMore();
  expect(feed.ids()).toEqual(['own']);
});

test('quotes go round from the key, without the disliked and those of foreign programs', async () => {
  const quote = { category: 'quotes' };
  // From Mm on come N, P and Q: N is left out and Q belongs to a program that is not public. P
  // alone is too few, so the search turns back and finds A.
  await put({ A: quote, N: quote, P: quote, Q: { ...quote, leadership_category: 'foreign' }, tip: {} });
  const { gateway } = await cloud.person('anna');
  const programs = [programEntry('work'), programEntry('foreign', { public: false, program: '#THEIRS' })];
  const found = await randomQuotes({
    gateway,
    module: 'focus',
    key: 'Mm',
    most: 5,
    leftOut: ['N'],
    editions: [],
    programs,
  });
  expect(found.map(({ id }) => id)).toEqual(['P', 'A']);
});

test('of contents named by id, one that is withdrawn or gone leaves the others standing', async () => {
  const { gateway } = await cloud.person('anna');
  await put({ a: {}, b: {}, withdrawn: { active: false } });
  // Holds the error too, so that a failure shows up in the comparison and does not end in a mere
  // timeout.
  let shown: string[] | Error | undefined;
  // The list has a repeated id and one with a slash, which cannot name a document. Neither may
  // show up or disturb the rest.
  const stop = followContents(
    { gateway, ids: ['b', 'withdrawn', 'gone', 'no/id', 'a', 'b'] },
    (items) => {
      shown = items.map(({ id }) => id);
    },
    (error) => {
      shown = error;
    },
  );
  onTestFinished(stop);
  await expect.poll(() => shown).toEqual(['b', 'a']);

  // A withdrawal while the listener runs must take the item out of the list.
  await cloud.change('contents/b', { active: false });
  await expect.poll(() => shown).toEqual(['a']);
});
