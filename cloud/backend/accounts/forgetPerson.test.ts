import { contentId } from '@cloud/seed/contents/contentId';
import { demoData } from '@cloud/seed/demoData';
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { PASSWORD, testCloud } from '@testing/testCloud';
import { describe, expect, test } from 'vitest';
import { doDeleteAccount } from '@/core/data/gateway/accountChanges';
import { deleteUserData } from '@/core/data/user/deleteUserData';

const cloud = testCloud();

const reply = (userId: string) => ({ origin: 'resources', userId, userName: userId, comment: 'So true' });
const comment = (userId: string, ...repliers: string[]) => ({
  contentId: 'tip',
  userId,
  userName: userId,
  comment: 'This has helped me through a long week.',
  commentVisible: true,
  commentsBack: repliers.map(reply),
});
const inBoth = (contentId: string, author: string, fields: object) => ({
  [`contents/${contentId}/contentsEngagement/${author}`]: {
    ...fields,
    interactiveQuestionsResponse_0: 'Private',
  },
  [`contents/${contentId}/comments/${author}`]: fields,
});

/** What nobody may find afterwards. */
const OF_MAREN = {
  'messages/hello': { userId: 'maren' },
  'dialogues/chat': { userId: 'maren' },
  'dialogues/feedback': { userId: 'unsubscribe:maren' },
  'dialogues/chat/postprocess/dialogueEnded': { askHelp: 'My boss shouts' },
  'dialogues/help': { userId: 'maren', dialogueType: 'SUPPORT' },
  'users/kim/notificationsSent/alert': { userId: 'kim', dialogueId: 'help', context: 'My boss shouts' },
  'usersFollowUps/goal': { userId: 'maren' },
  'insightsEngagement/act': { userId: 'maren' },
  'appErrors/issue': { userId: 'maren' },
  'accountEmails/maren@example.com': { userId: 'maren' },
  'invitedUsers/byHer': { creatorId: 'maren' },
  'invitedUsers/toHer': { creatorId: 'kim', newId: 'maren' },
  'insights/maren': { latest: {} },
  'insights/maren/archive/2024-05-04': {},
  'insights/maren/assessments/one': {},
  'insightsWords/maren/archive/2024-05-04': {},
  'insightsWordsFilter/xtramaren': {},
  'personalityTrait/maren': { plenta: { user_guid: 'guid' } },
  'personalityTrait/maren/archive/run': {},
  'personalityTrait/maren/assessments/answer': {},
  'users/maren/accounts/voice': {},
  'users/maren/accounts/plenta/guid/test': {},
  'users/maren/topics/one': {},
  'users/maren/badges/open': { completed: false },
  'users/maren/rankings/program': { userId: 'maren' },
  'users/maren/notificationsScheduled/next': { userId: 'maren' },
  'users/maren/notificationsSent/last': { userId: 'maren' },
  ...inBoth('lonely', 'maren', comment('maren', 'maren')),
};

const OF_OTHERS = {
  'messages/other': { userId: 'kim' },
  'usersFollowUps/other': { userId: 'kim' },
  'invitedUsers/other': { creatorId: 'kim', newId: 'ben' },
  ...inBoth('lonely', 'kim', comment('kim', 'ben')),
};

test.each(['the person', 'staff'])('after a deletion by %s, nothing tells of the person', async (by) => {
  const maren = await cloud.person('maren', { username: 'Maren' });
  const staff = await cloud.person('staff', { roles: ['ADMIN'] });
  const tally = { count: 9, sentAt: new Date(0) };
  await cloud.put({
    ...OF_MAREN,
    ...OF_OTHERS,
    ...inBoth('tip', 'maren', comment('maren', 'ben', 'maren')),
    ...inBoth('tip', 'ben', comment('ben', 'maren', 'kim')),
    'messages/ofCoach': { userId: 'kim', coachId: 'maren', username: 'Maren', text: ['Well done'] },
    'groups/#ALONE': { owner: ['maren'], active: true },
    'users/maren/alertsSent/staff': tally,
  });

  if (by === 'staff') await deleteUserData(staff.gateway, 'maren');
  else expect(await doDeleteAccount(maren.gateway, PASSWORD)).toMatchObject({ success: true });

  const stored = (paths: object) =>
    Promise.all(Object.keys(paths).map(async (path) => [path, await cloud.document(path)]));
  await expect.poll(() => stored(OF_MAREN)).toEqual(Object.keys(OF_MAREN).map((path) => [path, undefined]));
  expect(await stored(OF_OTHERS)).toEqual(Object.entries(OF_OTHERS));
  const withdrawn = {
    contentId: 'tip',
    userId: 'maren',
    commentVisible: true,
    comment: 'This comment was deleted by its author.',
    commentsBack: [reply('ben')],
  };
  for (const name of ['contentsEngagement', 'comments']) {
    expect(await cloud.document(`contents/tip/${name}/maren`)).toEqual(withdrawn);
    expect(await cloud.document(`contents/tip/${name}/ben`)).toMatchObject({ commentsBack: [reply('kim')] });
  }
  expect(await cloud.document('messages/ofCoach')).toEqual({
    userId: 'kim',
    coachId: 'maren',
    text: ['Well done'],
  });
  expect(await cloud.document('groups/#ALONE')).toEqual({ owner: [], active: false });
  expect(await cloud.document('users/maren/alertsSent/staff')).toMatchObject({ count: 9 });
});

describe('in the demo data', () => {
  const demo = testCloud({ seed: demoData });

  test('nothing names Maya but her closed record and a comment that others have replied to', async () => {
    const { uid, email, password } = DEMO_PEOPLE.user;
    const naming = async () => {
      const found = await Promise.all([uid, email, 'Maya'].map(demo.pathsWith));
      return [...new Set(found.flat())].sort();
    };
    expect((await naming()).length).toBeGreaterThan(200);

    const maya = await demo.signIn({ email, password });
    expect(await doDeleteAccount(maya, password)).toMatchObject({ success: true });

    const answered = `contents/${contentId('focus-1')}`;
    expect(await naming()).toEqual([
      `${answered}/comments/${uid}`,
      `${answered}/contentsEngagement/${uid}`,
      `users/${uid}`,
    ]);
    expect(await demo.document(`users/${uid}`)).toMatchObject({ username: 'DELETED ACCOUNT' });
  });
});
