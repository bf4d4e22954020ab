/*
 * Checks the choice of tips in three stages: what a search asks for, how rows are ranked, and what
 * is found in a test library. The first two call `tipSearch` and `rankTips` with plain data. The
 * last runs `searchTips` on an open chat, so that query, memory of past readings, ranking and chat
 * state are tested together. Results are compared by id.
 */
import { moduleEntry, planOf } from '@testing/catalogueEntries';
import { coach, hear, person, testChat } from '@testing/testChat';
import { describe, expect, test } from 'vitest';
import type { UserRecord } from '@/core/data/records/user';
import type { ContentItem } from '@/features/content/ContentItem';
import type { ChatMessage } from '../transcript/ChatMessage';
import { rankTips } from './rankTips';
import { searchTips } from './searchTips';
import { type TipSearch, tipSearch } from './tipSearch';

const ids = (tips: { id: string }[] = []) => tips.map(({ id }) => id);

describe('what is searched', () => {
  const catalogue = [moduleEntry('focus', { motherQuality: 'clarity', sisterQualities: ['habits', 'calm'] })];
  // Builds the shortest turn, an answer and the coach's next question. The question's module
  // 'courage' shows in a result only when the message's modules are let in.
  function searchAfter(intentClass: string | undefined, questionClass: string, user: UserRecord = {}) {
    const messages: ChatMessage[] = [
      { uid: 'a', ...person('Hm'), utteranceClass: [], intentClass },
      { uid: 'q', ...coach('Why?', questionClass), leadership_quality: ['courage'] },
    ];
    return tipSearch({ messages, user: { ...planOf('focus'), ...user }, catalogue, afterReply: true });
  }

  // In the first and third case the question is the focus, and having no intent it falls back to
  // 'sentiment'. The third and fourth share an intent that is not telling by itself;
  // 'utter_ask_priority' points back to the answer and so brings in 'accomplishment'.
  test.each([
    [undefined, 'utter_ask_more', 'sentiment', []],
    ['inform_challenge_work_focus', 'utter_ask_more', 'challenge', ['work', 'focus']],
    ['inform_accomplishment', 'utter_ask_more', 'sentiment', []],
    ['inform_accomplishment', 'utter_ask_priority', 'accomplishment', []],
    ['inform_challenge_a.b_focus', 'utter_ask_more', 'challenge', ['focus']],
  ])('the intent %s before %s', (intent, question, category, tags) => {
    expect(searchAfter(intent, question)).toMatchObject({ category, tags });
  });

  // The first person has no slots filled, so the sisters of 'focus' are used. The second has a
  // plan, which drops 'habits' and 'calm', and its empty slot leaves no gap. The third has the
  // public edition, which lets in 'courage' right after the current module.
  test.each<[UserRecord, string[]]>([
    [{ todaysLeadershipQuality: 'sleep' }, ['focus', 'clarity', 'habits', 'calm', 'sleep']],
    [planOf('focus', 'first', '', 'third'), ['focus', 'clarity', 'third']],
    [{ programs: ['default'] }, ['focus', 'courage', 'clarity', 'habits', 'calm']],
  ])('the modules for %o', (user, modules) => {
    expect(searchAfter(undefined, 'utter_ask_more', user).modules).toEqual(modules);
  });
});

describe('ranking', () => {
  // The last of the tags, 'lead', is the lead tag here; 'a1' and 'b2' count merely as shared ones.
  const search: TipSearch = {
    modules: ['focus', 'calm'],
    category: 'x',
    tags: ['a1', 'b2', 'lead'],
    recommends: false,
  };
  const user = { ...planOf('focus'), onboardingResponses: ['Student'] };
  const tip = (id: string, modules: string[], tags: string[] = [], fields = {}): ContentItem => ({
    id,
    title: id,
    explanation: [`About ${id}`],
    leadership_quality: modules,
    intentSearchTags: tags,
    ...fields,
  });
  // One tip for each rank from 1 to 6, in that order, so that chance has no say in the result.
  // 'two tags' shares 'a1' and 'b2' and gets 3; 'two modules' shares no tag and gets 4.
  const BEST_FIRST = [
    tip('lead and own module', ['focus'], ['lead']),
    tip('lead', ['other'], ['lead']),
    tip('two tags', ['other'], ['a1', 'b2']),
    tip('two modules', ['focus', 'calm']),
    tip('one module', ['calm']),
    tip('anything', ['other']),
  ];

  // The rows come in reverse and then again in order, twelve in all. Six remain after the doubles
  // are gone, and 'anything' with rank 6 falls to the limit of five.
  test('keeps the five best, each once', () => {
    const { found } = rankTips([...BEST_FIRST.toReversed(), ...BEST_FIRST], search, user);
    expect(ids(found)).toEqual(ids(BEST_FIRST.slice(0, 5)));
  });

  // The order of the two that stay is certain: 'students' shares one module and ranks 5, 'all'
  // shares none and ranks 6.
  test('drops tips without a module or for another life stage', () => {
    const rows = [
      tip('no module', []),
      tip('leaders', ['focus'], [], { requirements: ['executive'] }),
      tip('students', ['focus'], [], { requirements: ['student'] }),
      tip('all', ['other'], [], { requirements: ['default', 'executive'] }),
    ];
    expect(ids(rankTips(rows, search, user).found)).toEqual(['students', 'all']);
  });

  // Both tips carry the lead tag. 'base' gets rank 1 only if its 'focus' is turned into the
  // person's 'focus.deep'; otherwise both would rank 2 and chance would order them.
  test("a tip of the base module counts for the person's variant of it", () => {
    const rows = [tip('other', ['calm'], ['lead']), tip('base', ['focus'], ['lead'])];
    expect(ids(rankTips(rows, search, planOf('focus.deep')).found)).toEqual(['base', 'other']);
  });

  // 'twin' ranks 2 and loses its title to 'first' with rank 1. 'mute' has no explanation to take a
  // summary from, and 'loose' with rank 5 is beyond the limit of 4. As one tip is recommended,
  // `found` must be empty.
  test('recommends close matches that have something to say, one for each title', () => {
    const rows = [
      tip('first', ['focus'], ['lead']),
      tip('twin', ['other'], ['lead'], { title: 'first' }),
      tip('mute', ['other'], ['lead'], { explanation: [] }),
      tip('loose', ['calm']),
    ];
    expect(rankTips(rows, { ...search, recommends: true }, user)).toMatchObject({
      found: [],
      recommended: [{ id: 'first', summary: 'About first' }],
    });
  });
});

describe('in the library', () => {
  const { cloud, open } = testChat();
  // A field given here replaces the default as a whole: other `intentTags` remove the tag 'work'.
  const stored = (fields: object) => ({
    active: true,
    category: 'tips',
    leadership_quality: ['other'],
    intentTags: { work: true },
    ...fields,
  });

  // Stores the library, then searches after an answer whose intent yields the tags 'work' and
  // 'phone'. The main query therefore asks for 'work', the one for the last tag for 'phone'.
  async function foundFor(programs: string[], library: Record<string, object>) {
    await cloud.put(
      Object.fromEntries(Object.entries(library).map(([id, tip]) => [`contents/${id}`, stored(tip)])),
    );
    const chat = await open({
      user: { programs },
      dialogue: { phase: 'running' },
      messages: [{ ...person('Too much'), intentClass: 'inform_challenge_work_phone' }, coach('Why?')],
    });
    await hear(chat, 'Why?');
    await searchTips(chat, [], true);
    // The stored tips have no explanation, so none can be recommended and the hits land in
    // `found`. Sorting the ids removes the chance among equal ranks.
    return ids(chat.getState().tips?.found).sort();
  }

  // With the public edition alone the search goes by the `public` mark, with a second edition by
  // `program`. Without the public one it goes by modules: 'module' is found although its program
  // is 'south', and 'edition' is not although its program is the person's.
  test.each([
    [['default'], ['public']],
    [
      ['default', 'north'],
      ['edition', 'public'],
    ],
    [['north'], ['module']],
  ])('a person with the editions %o finds %o', async (programs, expected) => {
    const library = {
      public: { program: 'default', public: true },
      edition: { program: 'north' },
      module: { program: 'south', leadership_quality: ['focus'] },
      inactive: { program: 'default', public: true, active: false },
    };
    expect(await foundFor(programs, library)).toEqual(expected);
  });

  // Two hits are below the minimum of three, so the main tag's result stands alone, and that is
  // empty because these tips lack 'work'. With three hits the last tag counts.
  test.each([
    [['a', 'b'], []],
    [
      ['a', 'b', 'c'],
      ['a', 'b', 'c'],
    ],
  ])('the hits %o of the last tag give %o', async (hits, expected) => {
    const library = Object.fromEntries(hits.map((id) => [id, { public: true, intentTags: { phone: true } }]));
    expect(await foundFor(['default'], library)).toEqual(expected);
  });

  // There is no answer yet, so the search has no tags and reads the category 'sentiment', which
  // the stored tip carries.
  test('a visit of the chat reads the same candidates once', async () => {
    await cloud.put({ 'contents/calm': stored({ public: true, intentCategory: { sentiment: true } }) });
    const chat = await open({
      user: { programs: ['default'] },
      dialogue: { phase: 'running' },
      messages: [coach('Why?')],
    });
    await hear(chat, 'Why?');
    const found = async () => {
      await searchTips(chat, [], true);
      return ids(chat.getState().tips?.found);
    };

    // The order of these steps matters. The first reading fails and must be forgotten, or the
    // second search would get the same failure again; the third can succeed offline only through
    // the rows kept from the second.
    await cloud.goOffline(chat.gateway);
    expect(await found(), 'without a connection').toEqual([]);
    await cloud.goOnline(chat.gateway);
    expect(await found(), 'a failure is not remembered').toEqual(['calm']);
    await cloud.goOffline(chat.gateway);
    expect(await found(), 'what was read is').toEqual(['calm']);
  });

  // Empty lists differ from undefined here: `MentorTips` shows the typing indicator for as long as
  // `tips` is undefined.
  test('a search that fails ends the wait', async () => {
    const chat = await open({ dialogue: { phase: 'running' }, messages: [coach('Why?')] });
    await hear(chat, 'Why?');
    await cloud.goOffline(chat.gateway);
    await searchTips(chat, [], true);
    expect(chat.getState().tips).toEqual({ found: [], recommended: [] });
  });
});
