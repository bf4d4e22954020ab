/*
 * Runs the content search and the comment feeds against a test cloud, with the parser's answers
 * scripted, and the search box on its own. The box takes its search function as an argument, so
 * its tests pass small async functions and need no cloud. Expected ids are compared in order, so
 * these tests also hold the ranking in place.
 */
import { testCloud } from '@testing/testCloud';
import { describe, expect, test } from 'vitest';
import { getAll } from '@/core/data/gateway/database';
import type { UserRecord } from '@/core/data/records/user';
import { type CommentFeed, commentFeedQueries, contentIdsOf } from './commentFeeds';
import { createSearchBox } from './createSearchBox';
import { searchContents } from './searchContents';

describe('what is found', () => {
  const cloud = testCloud();
  // Gives a tip that passes the fixed filters. Later fields override the defaults, which is how
  // "ours" becomes non-public.
  const tip = (contentVotes: number, fields: object) => ({
    active: true,
    category: 'tips',
    public: true,
    contentVotes,
    ...fields,
  });

  // The program "#OURS" adds its own tip to the public ones, and hidePublicContent then takes the
  // public ones away. The last person finds nothing, since no tip here belongs to the program
  // "default".
  test.each<[UserRecord, string[]]>([
    [{}, ['byClass', 'twoWords', 'oneWord']],
    [{ programs: ['default', '#OURS'] }, ['byClass', 'twoWords', 'oneWord', 'ours']],
    [{ programs: ['default', '#OURS'], hidePublicContent: true }, ['ours']],
    [{ programs: ['default'], hidePublicContent: true }, []],
  ])('a search by %j finds %j', async (fields, ids) => {
    const { gateway, user } = await cloud.person('anna', { ...fields });
    // oneWord has nine votes but matches just one word, so it must end up behind twoWords and
    // byClass with one vote each. "other" shares neither word nor class and must stay out.
    await cloud.put({
      'contents/oneWord': tip(9, { tags: ['sleep'] }),
      'contents/twoWords': tip(1, { tags: ['sleep', 'better'] }),
      'contents/byClass': tip(1, { utteranceClass: ['inform_challenge_rest'] }),
      'contents/ours': tip(1, { tags: ['sleep'], public: false, program: '#OURS' }),
      'contents/other': tip(1, { tags: ['focus'] }),
    });
    // The part after the slash is the class that byClass bears, so that tip is found without any
    // matching tag.
    const response_selector = {
      inform: { response: { intent_response_key: 'inform/inform_challenge_rest' } },
    };
    await cloud.scriptAgents({ parser: [{ reply: { intent: { name: 'inform' }, response_selector } }] });
    // The stray spaces and the capital must not matter: the words searched for are "sleep" and
    // "better".
    expect(await searchContents(gateway, user, ' Sleep  better')).toEqual(ids);
  });

  // The second row has no unread marks and so falls back to anna's own comment, on c. In the
  // fourth, the variant "focus.base" has to find comments filed under "focus".
  test.each<[CommentFeed, string[]]>([
    [{ key: 'commentFavorites', unread: ['b'] }, ['b', 'a']],
    [{ key: 'commentComments' }, ['c']],
    [{ key: 'commentResponses', unread: ['b'] }, ['b']],
    [{ key: 'commentQuality', subject: 'focus.base' }, ['a']],
    [{ key: 'commentCategory', subject: 'work' }, ['c', 'b']],
  ])('the discussions of %j are %j', async (feed, ids) => {
    const { gateway, user } = await cloud.person('anna', { contentBookmarked: ['a'] });
    const comment = (contentId: string, userId: string, fields: object) => ({
      [`contents/${contentId}/comments/${userId}`]: {
        contentId,
        userId,
        comment: `"On ${contentId}"`,
        createdAt: new Date(),
        ...fields,
      },
    });
    // Content a has comments by two people but is expected once, which checks that contentIdsOf
    // removes duplicates.
    await cloud.put({
      ...comment('a', 'ben', { leadership_quality: ['focus'] }),
      ...comment('a', 'cleo', { leadership_quality: ['focus'] }),
      ...comment('b', 'ben', { leadership_category: 'work' }),
      ...comment('c', 'anna', { leadership_category: 'work' }),
    });
    const found = await Promise.all(commentFeedQueries(gateway, user, feed).map(getAll));
    expect(contentIdsOf(found.flat())).toEqual(ids);
  });

  test('a thousand comments on a bookmark, and many marks for it, cost and hide no more than one', async () => {
    const contentBookmarked = [...'abcdefgh'];
    const { gateway, user } = await cloud.person('anna', { contentBookmarked });
    const commentsOn = (contentId: string, count: number) =>
      [...Array(count).keys()].map((index) => [
        `contents/${contentId}/comments/peer${index}`,
        { contentId, userId: `peer${index}`, comment: 'So true' },
      ]);
    // Both lists hold the path of peer0 on a, and fromEntries keeps one of them, so a has exactly
    // 1000 comments and the others one each.
    await cloud.put(
      Object.fromEntries([...commentsOn('a', 1000), ...contentBookmarked.flatMap((id) => commentsOn(id, 1))]),
    );
    // Twenty marks for h exceed the limit of nine contents. If duplicates were removed after the
    // limit was applied, h could take up the places of a to g.
    const feed: CommentFeed = { key: 'commentFavorites', unread: Array(20).fill('h') };
    let ids: string[] = [];
    const read = await cloud.documentsSentBy(async () => {
      ids = contentIdsOf((await Promise.all(commentFeedQueries(gateway, user, feed).map(getAll))).flat());
    });
    // Eight contents cost eight documents, one each, despite the thousand on a. h leads because it
    // is unread; the rest keep the order of the bookmarks.
    expect([read, ...ids]).toEqual([8, ...'habcdefg']);
  });
});

describe('the search box', () => {
  function typed(text: string) {
    const box = createSearchBox();
    box.type(text);
    return box;
  }

  test('searches for the same words again while it shows their status', async () => {
    const box = typed('calm');
    await box.search(async () => []);
    expect(box.store.getState().text).toBe('no results for: calm');
    // The stub returns the words it was given as ids, which proves that the second search used
    // "calm" and not the status text in the field.
    expect(await box.search(async (words) => [words])).toEqual({ keywords: 'calm', ids: ['calm'] });
    expect(box.store.getState().text).toBe('results: calm');
  });

  test('gives the words back after a failure', async () => {
    const box = typed('calm');
    // The rejection is caught inside search, so this await does not throw; the failure shows only
    // in the state.
    await box.search(() => Promise.reject(new Error('offline')));
    expect(box.store.getState()).toMatchObject({ text: 'calm', hasFailed: true });
  });

  test('drops a search whose screen was left', async () => {
    const box = typed('calm');
    const found = box.search(async () => ['a']);
    // The search has already taken turn 1 when leave raises the counter to 2, so the check after
    // its await no longer matches.
    box.leave();
    expect(await found).toBeUndefined();
  });

  test('counts only the newest search, and leaves text alone that was typed meanwhile', async () => {
    const box = typed('calm');
    const older = box.search(async () => ['a']);
    box.type('sleep');
    const newer = box.search(async () => ['b']);
    // Typing clears the keywords behind the status. The newer search still returns its hits for
    // "sleep", but finds the field edited and leaves "foc" in place.
    box.type('foc');
    expect([await older, await newer]).toEqual([undefined, { keywords: 'sleep', ids: ['b'] }]);
    expect(box.store.getState().text).toBe('foc');
  });
});
