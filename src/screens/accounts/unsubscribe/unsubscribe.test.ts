/*
 * Checks the reading of mail links, the unsubscribe request and the feedback record against a test
 * cloud. The second test goes the whole way: it schedules a mail, takes the token from that mail's
 * link and tries it for the wrong person, then without a token, then for its receiver.
 */
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { LONGEST_FEEDBACK, readUnsubscribeLink, sendUnsubscribe, submitFeedback } from './unsubscribe';

const cloud = testCloud();

// The query may stand on either side of the "#", but `whatfor` has to come directly before
// `witptu`, and a link without a uid is none.
test.each([
  ['/#/emailnotifications?whatfor=emntfda&witptu=ana&token=t', { uid: 'ana', token: 't' }],
  ['/?whatfor=emntfda&witptu=ana&token=t#/emailnotifications', { uid: 'ana', token: 't' }],
  ['/#/emailnotifications?witptu=ana&whatfor=emntfda&token=t', undefined],
  ['/#/emailnotifications?whatfor=emntfda&witptu=&token=t', undefined],
])('%s is read as %o', (address, link) => {
  expect(readUnsubscribeLink(address)).toEqual(link);
});

test('the link of a mail stops the mails of its receiver, and of nobody else', async () => {
  await cloud.person('ana', { emailNotifications: 'daily' });
  await cloud.person('bo', { emailNotifications: 'daily' });
  await cloud.put({
    'users/ana/notificationsScheduled/alert': { channel: 'email', status: 'open', scheduledAt: new Date(0) },
  });
  await cloud.setClock();
  const [mail] = await cloud.outbox<{ links: { url: string }[] }>();
  // The unsubscribe link is expected to be the last one in the mail.
  const token = readUnsubscribeLink(mail?.links.at(-1)?.url ?? '')?.token ?? '';
  const visitor = cloud.gateway();

  // Both refusals come before the accepted request, so that the check after them can show that
  // neither person's setting was touched.
  expect(await sendUnsubscribe(visitor, { uid: 'bo', token })).toBeUndefined();
  expect(await sendUnsubscribe(visitor, { uid: 'ana', token: '' })).toBeUndefined();
  expect(await cloud.collection('users')).toMatchObject([
    { emailNotifications: 'daily' },
    { emailNotifications: 'daily' },
  ]);

  expect(await sendUnsubscribe(visitor, { uid: 'ana', token })).toBe('ana@example.com');
  expect(await cloud.document('users/ana')).toMatchObject({ emailNotifications: 'never' });
});

test('the longest feedback is stored without a sign-in, apart from the person’s chats', async () => {
  // The prefix has 13 characters, so this text has 1,987 and the stored feedback exactly the 2,000
  // that the rules take.
  await submitFeedback(cloud.gateway(), 'ana-uid', 'x'.repeat(LONGEST_FEEDBACK));
  expect(await cloud.collection('dialogues')).toMatchObject([
    { userId: 'unsubscribe:ana-uid', vote: 'down' },
  ]);
});
