/*
 * Runs the deeds on content, commitments and comments against `testCloud`, then compares the
 * documents they leave. `reader` supplies a person with an empty engagement record. Because the
 * deeds take the earlier comment, its name and its visibility from the record passed in, a step
 * that builds on an earlier one passes the result of `now()`, which reads the record afresh.
 * Points, goals and notices are read from their own documents, so side effects are checked along
 * with the main write.
 */
import { testCloud } from '@testing/testCloud';
import { describe, expect, test } from 'vitest';
import type { ContentRecord } from '@/core/data/records/content';
import type { ContentEngagementRecord } from '@/core/data/records/contentEngagement';
import {
  addReply,
  removeReply,
  restoreCopy,
  saveContentComment,
  showName,
  upvoteComment,
} from './comments/commentDeeds';
import { addAction, addExistingAction } from './engagement/commitments';
import {
  bookmarkContent,
  devoteContent,
  downvoteContent,
  rememberRecommendation,
  unbookmarkContent,
  upvoteContent,
} from './engagement/contentDeeds';

const cloud = testCloud();

const STORED: ContentRecord = {
  active: true,
  title: 'Calm',
  leadership_category: 'work',
  leadership_quality: ['calm.base'],
  contentVotes: 0,
};
/**
 * Its modules differ from those in `STORED`, so an expected "calm" or "ours.calm" shows which of
 * the two a deed has used.
 */
const PERSONALISED = { ...STORED, id: 'tip', leadership_quality: ['ours.calm'] };
const COMMENT = 'This has helped me a great deal';

async function reader(uid: string, fields = {}) {
  // Put once, since a second reader in the same test would otherwise reset the item's counters.
  if (!(await cloud.document('contents/tip'))) await cloud.put({ 'contents/tip': STORED });
  const reading = {
    ...(await cloud.person(uid, { username: `${uid} Berg`, ...fields })),
    item: PERSONALISED,
    stored: STORED,
  };
  // `record` stays empty however many deeds follow. Passing the plain reader again therefore acts
  // as if the person had done nothing yet, while `now()` sees what is stored.
  return { ...reading, record: {}, now: async () => ({ ...reading, record: (await recordOf(uid)) ?? {} }) };
}

const recordOf = (uid: string) =>
  cloud.document<ContentEngagementRecord>(`contents/tip/contentsEngagement/${uid}`);
const copyOf = (uid: string) => cloud.document(`contents/tip/comments/${uid}`);
const unreadOf = async (uid: string) => (await cloud.document(`users/${uid}`))?.newMessages;
const goals = () => cloud.collection('usersFollowUps');
/**
 * Gives texts such as "2 content", sorted so that the comparison does not depend on the order in
 * which the entries were stored.
 */
const pointsOf = async (uid: string) =>
  (await cloud.collection('insightsEngagement'))
    .filter(({ userId }) => userId === uid)
    .map(({ points, type }) => `${points} ${type}`)
    .sort();

test('votes and bookmarks move the counter and the lists; taking them back moves only the lists', async () => {
  const anna = await reader('anna');
  await Promise.all([bookmarkContent(anna), upvoteContent(anna)]);
  expect(await cloud.document('users/anna')).toMatchObject({
    contentBookmarked: ['tip'],
    contentLiked: ['tip'],
    ctaText: 'Calm',
  });

  await downvoteContent(anna);
  expect(await cloud.document('users/anna')).toMatchObject({ contentLiked: [], contentUnliked: ['tip'] });

  // After three deeds and two withdrawals, `contentVotes` and `engagementCounter` both stand at 3,
  // so the withdrawals have not lowered them.
  await Promise.all([devoteContent(anna), unbookmarkContent(anna)]);
  expect(await recordOf('anna')).toMatchObject({ vote: '', bookmark: false });
  expect(await cloud.document('contents/tip')).toMatchObject({ contentVotes: 3 });
  await expect
    .poll(() => cloud.document('users/anna'))
    .toMatchObject({ contentBookmarked: [], contentUnliked: [], engagementCounter: 3 });
});

test('a deed on a deleted item fails as a whole, and does not revive it', async () => {
  const anna = await reader('anna');
  // The rejection alone would not prove that nothing was written, so the item and the points are
  // checked as well.
  await expect(bookmarkContent({ ...anna, item: { ...PERSONALISED, id: 'gone' } })).rejects.toThrow();
  expect(await cloud.document('contents/gone')).toBeUndefined();
  expect(await pointsOf('anna')).toEqual([]);
});

// Each letter is one id. Four are kept with the newest last: "e" pushes "a" out of "abcd", while
// "c" is there already and keeps its place.
test.each([
  ['abc', 'd', 'abcd'],
  ['abcd', 'e', 'bcde'],
  ['abcd', 'c', 'abcd'],
])('recommendations %s and the opening of %s give %s', async (before, id, after) => {
  const anna = await reader('anna', { contentRecommendations: [...before] });
  await rememberRecommendation({ ...anna, item: { id } });
  expect(await cloud.document('users/anna')).toMatchObject({ contentRecommendations: [...after] });
});

describe('a commitment', () => {
  const intention = 'I will take three slow breaths.';

  test('becomes a goal under the personalised module, and a renewal brings that goal back', async () => {
    const anna = await reader('anna');
    await addAction(anna, intention);
    await expect
      .poll(goals)
      .toMatchObject([
        { intention, contentId: 'tip', leadership_quality: ['ours.calm'], intentClass: expect.any(String) },
      ]);
    const [first] = await goals();
    // Hidden and failed first, so that the renewal has something to undo.
    await cloud.change(`usersFollowUps/${first?.id}`, { hide: true, failed: true });

    await addExistingAction(anna, intention);
    // One expected element also means one goal: a renewal that added a second would fail here.
    // `createdAtInit` holds the time at which the goal was first made.
    expect(await goals()).toMatchObject([
      {
        hide: false,
        failed: false,
        createdAtInit: first?.createdAt,
        activityArchive: [{ message: 'I want to improve Calm' }],
      },
    ]);
    expect(await recordOf('anna')).toMatchObject({ actions: [intention], bookmark: true });
    expect(await cloud.document('contents/tip')).toMatchObject({ contentVotes: 4 });
    expect(await pointsOf('anna')).toEqual(['2 content', '2 content']);
  });

  test('whose goal is gone is renewed as a new one', async () => {
    // No `addAction` comes before, so the renewal finds no goal to bring back.
    await addExistingAction(await reader('anna'), intention);
    expect(await goals()).toMatchObject([
      { intention, important: true, question: 'What is your follow up?' },
    ]);
  });
});

describe('a comment', () => {
  // "calm.base" in the stored item becomes "calm" in the copy; the personalised "ours.calm" must
  // not appear there.
  test('is filed under the stored modules, and its copy bears the name only while that is visible', async () => {
    const anna = await reader('anna');
    await saveContentComment(anna, COMMENT);
    expect(await copyOf('anna')).toMatchObject({
      comment: COMMENT,
      userName: 'anna Berg',
      leadership_quality: ['calm'],
    });

    // `now()` is needed here: `showName` takes the name from the record, and the reader's first
    // record is empty.
    await showName(await anna.now(), false);
    expect(await copyOf('anna')).not.toHaveProperty('userName');
    await showName(await anna.now(), true);
    expect(await copyOf('anna')).toMatchObject({ userName: 'anna Berg' });

    await saveContentComment(await anna.now(), `${COMMENT}!`);
    // The first save earns 2 as "content". The second finds a visible comment in the record and
    // earns 3 as "social"; it alone adds to `commentsCount`, which makes 1.
    expect(await pointsOf('anna')).toEqual(['2 content', '3 social']);
    expect(await cloud.document('contents/tip')).toMatchObject({ commentsCount: 1 });
  });

  test('keeps a hidden name hidden through a correction', async () => {
    const anna = await reader('anna');
    await saveContentComment(anna, COMMENT);
    await showName(await anna.now(), false);
    await saveContentComment(await anna.now(), `${COMMENT}!`);
    expect(await copyOf('anna')).toMatchObject({ comment: `${COMMENT}!`, commentVisible: false });
    expect(await copyOf('anna')).not.toHaveProperty('userName');
    // With the name hidden, the second save is booked like a first one, so 2 appears twice and no
    // 3.
    expect(await pointsOf('anna')).toEqual(['2 content', '2 content']);

    // The name can return because the private record kept it while the copy had lost it.
    await showName(await anna.now(), true);
    expect(await copyOf('anna')).toMatchObject({ userName: 'anna Berg' });
  });

  test('takes votes and replies of others in both its records', async () => {
    const [anna, ben] = [await reader('anna'), await reader('ben')];
    await saveContentComment(anna, COMMENT);
    await upvoteComment(ben, 'anna');
    await addReply(ben, 'anna', 'Yes');
    await addReply(ben, 'anna', 'No');
    // Spelled out in full, because a removal has to match every field of the stored reply. "Yes"
    // differs in its text and stays.
    await removeReply(ben, 'anna', {
      origin: 'resources',
      userId: 'ben',
      userName: 'ben Berg',
      comment: 'No',
    });
    // The 2 votes are one from saving the comment and one from ben.
    for (const stored of [await recordOf('anna'), await copyOf('anna')])
      expect(stored).toMatchObject({ commentVotes: 2, commentsBack: [{ comment: 'Yes' }] });
    // Two replies and one vote are still paid, although one reply has been removed.
    expect(await pointsOf('ben')).toEqual(['1 social', '2 social', '2 social']);
  });

  test('is announced once to those who keep or discuss the item, and a reply to its author', async () => {
    const [anna, ben, cleo] = [await reader('anna'), await reader('ben'), await reader('cleo')];
    await bookmarkContent(ben);
    await upvoteContent(cleo);
    await saveContentComment(anna, COMMENT);
    await addReply(anna, 'anna', 'To myself');
    // Its 17 characters would pass the minimum of the comment field, yet it must cause no notice.
    // Neither must anna's reply to herself.
    await saveContentComment(cleo, 'Too short to show');
    expect(await unreadOf('anna')).toBeUndefined();

    // This longer text is what brings anna her notice of a comment.
    await saveContentComment(await cleo.now(), COMMENT);
    await addReply(ben, 'anna', 'One');
    await addReply(ben, 'anna', 'Two');
    const notice = (group: string) => ({ type: 'MESSAGES', group, contentId: 'tip' });
    // Polled, as the notices need not be there when the deeds return. Ben's two replies leave anna
    // one notice, and the comments of anna and cleo leave ben one. Cleo has none: her upvote did
    // not make her a follower of the item, and her own comment does not notify her.
    await expect.poll(() => unreadOf('anna')).toEqual([notice('comment'), notice('reply')]);
    expect(await unreadOf('ben')).toEqual([notice('comment')]);
    expect(await unreadOf('cleo')).toBeUndefined();
  });

  test('is signed with no more of an endless name than the rules take, and so is a reply', async () => {
    // Of the 20,000 letters, 60 are to remain in the comment's signature and in the reply's.
    const userName = 'N'.repeat(60);
    const anna = await reader('anna', { username: 'N'.repeat(20_000) });
    await saveContentComment(anna, COMMENT);
    await addReply(anna, 'anna', 'Yes');
    expect(await copyOf('anna')).toMatchObject({ userName, commentsBack: [{ userName }] });
  });

  test('from before there were bounds gets a copy within them, with all its votes', async () => {
    const anna = await reader('anna');
    const endless = {
      comment: 'x'.repeat(2100),
      userName: 'N'.repeat(70),
      commentVisible: true,
      commentVotes: 4,
    };
    // Written directly, since a save through `saveContentComment` would cut the name and create
    // the copy at once. The text is 100 characters over its bound of 2000, the name 10 over its
    // 60.
    await cloud.put({ 'contents/tip/contentsEngagement/anna': endless });
    await restoreCopy(await anna.now());
    expect(await copyOf('anna')).toMatchObject({
      comment: 'x'.repeat(2000),
      userName: 'N'.repeat(60),
      commentVotes: 4,
    });
  });

  test('from before there were copies gets one, without a hidden name', async () => {
    const anna = await reader('anna');
    const commentsBack = [{ origin: 'resources', userId: 'ben', comment: 'Yes' }];
    // The record names no modules, so the "calm" expected in the copy has to come from the stored
    // item.
    await cloud.put({
      'contents/tip/contentsEngagement/anna': {
        comment: COMMENT,
        userName: 'Anna',
        commentVisible: false,
        commentsBack,
      },
    });
    await restoreCopy(await anna.now());
    expect(await copyOf('anna')).toMatchObject({
      comment: COMMENT,
      commentsBack,
      leadership_quality: ['calm'],
    });
    // The private record does hold "Anna"; the copy must not take it over while `commentVisible`
    // is false.
    expect(await copyOf('anna')).not.toHaveProperty('userName');
  });
});
