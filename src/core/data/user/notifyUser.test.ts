/*
 * Checks how `notifyUser` picks a way to reach somebody and what it stores for the receiver. The
 * tests sign in a sender, call the function, and read the scheduled alerts, and in some cases the
 * receiver's record, back from the test cloud. The way is returned at once, while the writing goes
 * on behind `written`, so a test must await that promise or poll before it looks.
 */
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { settings } from '@/core/settings';
import type { InAppMessage, UserRecord } from '../records/user';
import { notifyUser } from './notifyUser';

const cloud = testCloud();
/**
 * Months count from zero, so this is 5 March. The same 2, 5 and 14 return in the alert's id,
 * `alert_2-5-14:6`.
 */
const when = new Date(2099, 2, 5, 14, 55);
const reminder = { context: 'Goals', comment: 'Call Ben', when };
const alertsOf = (uid: string) => cloud.collection(`users/${uid}/notificationsScheduled`);
/**
 * It refers to the dialogue `talk`, which the tests that send it store first.
 */
const unread: InAppMessage = { type: 'SUPPORT', userId: 'anna', dialogueId: 'talk' };

// A device token wins over mail, unless mobile notifications are inactive. An empty token counts
// as none.
test.each<[UserRecord, string]>([
  [{ mobileDeviceToken: 'token', emailNotifications: 'daily' }, 'mobile'],
  [{ mobileDeviceToken: 'token', mobileNotifications: 'inactive', emailNotifications: 'daily' }, 'email'],
  [{ mobileDeviceToken: '', emailNotifications: 'never' }, 'none'],
  [{}, 'none'],
])('a reminder for %j goes by: %s', async (channels, way) => {
  const { gateway, user } = await cloud.person('anna');
  // The channels are only in the record passed here, not in the stored one, so the choice must
  // come from the argument.
  const notified = notifyUser(gateway, { ...user, ...channels }, reminder);
  expect(notified.way).toBe(way);
  await notified.written;
  const alert = {
    id: 'alert_2-5-14:6',
    channel: way,
    comment: 'Call Ben',
    messageUserName: 'Padawan',
    senderName: 'Velmo',
  };
  // Without a way to reach her, `written` still resolves, but no alert is stored.
  expect(await alertsOf('anna')).toMatchObject(way === 'none' ? [] : [alert]);
});

test('an endless text reaches its receiver shortened', async () => {
  const { gateway, user } = await cloud.person('anna', { emailNotifications: 'daily' });
  const endless = 'x'.repeat(100_000);
  await notifyUser(gateway, user, { comment: endless, context: endless, when }).written;
  expect(await alertsOf('anna')).toMatchObject([{ comment: 'x'.repeat(4000), context: 'x'.repeat(4000) }]);
});

test('a coach reaches a client in the app and by mail, twice in the same ten minutes', async () => {
  const { gateway } = await cloud.person('coach', { ownedGroups: ['#TEAM'] });
  const anna = { uid: 'anna', username: 'Anna Berg', emailNotifications: 'daily' } as const;
  await cloud.put({
    'users/anna': { ...anna, groups: ['#TEAM'] },
    'dialogues/talk': { userId: 'anna', dialogueType: 'SUPPORT', coachId: '#TEAM' },
  });

  // Both calls share the same `when` and would get the same id. The second alert is expected under
  // an id with a suffix, so it does not replace the first.
  for (const comment of ['Hello', 'Are you there?']) {
    notifyUser(gateway, anna, {
      context: comment,
      comment,
      senderName: 'Kim/Sales',
      when,
      inAppMessage: unread,
    });
  }

  // Nobody awaited the calls above, so the alerts are polled for. Of "Kim/Sales" only the part
  // before the slash is shown, and it also opens the comment.
  await expect
    .poll(() => alertsOf('anna'))
    .toMatchObject([
      {
        id: 'alert_2-5-14:6',
        comment: 'Kim: Hello',
        messageUserName: 'Anna',
        dialogueId: 'talk',
        senderName: 'Kim',
        senderId: 'coach',
      },
      { id: expect.stringMatching(/^alert_2-5-14:6-\w+$/), comment: 'Kim: Are you there?' },
    ]);
  // Two equal in-app messages leave a single entry in `newMessages`.
  expect(await cloud.document('users/anna')).toMatchObject({ newMessages: [unread] });
  expect(await cloud.collection('appErrors')).toEqual([]);
});

test('"default" stands for the support account', async () => {
  const { gateway } = await cloud.person('anna');
  const support = `users/${settings.supportAccountUid}`;
  await cloud.put({
    [support]: { roles: ['ADMIN'] },
    'dialogues/talk': { userId: 'anna', dialogueType: 'SUPPORT', coachId: 'default' },
  });
  // Neither a token nor a mail setting is given, so the message in the app is the only way left.
  expect(notifyUser(gateway, { uid: 'default' }, { ...reminder, inAppMessage: unread }).way).toBe('in-app');
  await expect.poll(() => cloud.document(support)).toMatchObject({ newMessages: [unread] });
});

test('ten alerts reach the service, and those past the limit are dropped without an error', async () => {
  const { gateway } = await cloud.person('anna');
  await cloud.put({
    [`users/${settings.supportAccountUid}`]: { roles: ['ADMIN'] },
    'dialogues/talk': { userId: 'anna', dialogueType: 'SUPPORT', coachId: 'default' },
  });
  const service = { uid: 'default', emailNotifications: 'daily' } as const;
  for (let sent = 0; sent < 12; sent++) {
    // Awaiting here lets a rejection fail the test. Twelve are sent and ten are stored, so the two
    // beyond the limit must resolve quietly.
    await notifyUser(gateway, service, { ...reminder, inAppMessage: unread }).written;
  }
  expect(await alertsOf(settings.supportAccountUid)).toHaveLength(10);
});

// In contrast to the limit above, a refusal by the database rejects `written`, so the caller has
// to handle it.
test("a stranger's alert does not arrive, and the caller learns of it", async () => {
  const { gateway } = await cloud.person('stranger');
  await cloud.put({ 'users/anna': { roles: [] } });
  const { written } = notifyUser(gateway, { uid: 'anna', emailNotifications: 'daily' }, reminder);
  await expect(written).rejects.toMatchObject({ code: 'permission-denied' });
  expect(await alertsOf('anna')).toEqual([]);
});
