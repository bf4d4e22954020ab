import { PASSWORD, testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { doCreateUserWithEmailAndPassword } from '@/core/data/gateway/accounts';
import { set, update } from '@/core/data/gateway/database';
import type { ReminderSettings } from '@/features/profile/notifications/reminderSettings';
import { saveReminders } from '@/features/profile/notifications/saveReminders';

const cloud = testCloud();

/** Noon in Berlin, on the Saturday before the clocks go forward. */
const SATURDAY = new Date('2030-03-30T11:00:00Z');
const PUSH = {
  mobileDeviceToken: 'a-token-of-more-than-twenty-characters',
  mobileDevicePushNotificationAllowed: true,
};

async function waiting(uid = 'ana') {
  const scheduled = await cloud.collection<{ scheduledAt: { $time: string } }>(
    `users/${uid}/notificationsScheduled`,
  );
  return Object.fromEntries(
    scheduled.map(({ id, scheduledAt }) => [id.replace('reminder_', ''), scheduledAt.$time.slice(5, 16)]),
  );
}

async function anaSaves(settings: Partial<ReminderSettings>, record = {}) {
  const { gateway } = await cloud.person('ana', { timezone: 'Europe/Berlin', ...record });
  await cloud.setClock(SATURDAY);
  await saveReminders(gateway, 'ana', settings);
  await expect
    .poll(() => cloud.document('users/ana'))
    .toMatchObject({ emailNotificationsInitiated: true, mobileNotificationsInitiated: true });
}

test.each<[Partial<ReminderSettings>, object]>([
  [
    { emailNotifications: 'fixed', reflectionDay: 'sun', emailReflectionReminderTime: '00:30' },
    { email_priming: '04-02T05:45', email_reflection: '03-31T22:30' },
  ],
  [{ emailNotifications: 'daily' }, { email_priming: '03-31T05:45', email_reflection: '03-30T17:45' }],
  [{ mobileNotifications: 'casually' }, { mobile_priming: '04-02T05:45', mobile_reflection: '04-04T16:45' }],
  [{ emailNotifications: 'weekly', emailPrimingReminderTime: '06:30' }, { email_priming: '04-01T04:30' }],
  // An old setting: the form no longer takes a time before the morning's window.
  [{ emailNotifications: 'weekly', emailPrimingReminderTime: '03:30' }, { email_priming: '04-01T01:30' }],
  [{ emailNotifications: 'weekly', emailPrimingReminderTime: 7 as never }, { email_priming: '04-01T05:45' }],
  [
    { emailNotifications: 'fixed', primingDay: 'sat', reflectionDay: 'sun' },
    { email_priming: '04-06T05:45', email_reflection: '03-31T16:45' },
  ],
  [{ emailNotifications: 'never', mobileNotifications: 'suppressed' }, {}],
])('%o replaces the waiting reminders by %o', async (settings, expected) => {
  await cloud.put({
    'users/ana/notificationsScheduled/reminder_email_priming': { scheduledAt: new Date(2040, 0) },
  });
  await anaSaves(settings);
  expect(await waiting()).toEqual(expected);
});

test('a newcomer is reminded without saving anything, by the clock of the place and by push once allowed', async () => {
  await cloud.setClock(SATURDAY);
  const gateway = cloud.gateway();
  const { uid } = (await doCreateUserWithEmailAndPassword(gateway, 'new@example.com', PASSWORD)).account;
  const reminders = expect.poll(() => waiting(uid));

  await set(gateway.user(uid), { roles: [], emailNotifications: 'casually', timezone: 'Europe/Berlin' });
  await reminders.toEqual({ email_priming: '04-02T05:45', email_reflection: '04-04T16:45' });

  await update(gateway.user(uid), { timezone: 'America/New_York' });
  await reminders.toEqual({ email_priming: '04-02T11:45', email_reflection: '04-04T22:45' });

  await update(gateway.user(uid), PUSH);
  await reminders.toMatchObject({ mobile_priming: '04-02T11:45', mobile_reflection: '04-04T22:45' });
});

test.each([
  ['mail', {}],
  ['push', PUSH],
])('a reminder comes by %s alone, and schedules the next', async (kind, record) => {
  await anaSaves({ emailNotifications: 'daily', mobileNotifications: 'daily' }, record);
  await cloud.setClock(new Date('2030-03-30T17:45:00Z'));
  expect(await cloud.outbox()).toMatchObject([{ kind }]);
  expect(await waiting()).toMatchObject({
    email_reflection: '03-31T16:45',
    mobile_reflection: '03-31T16:45',
  });
});

test.each<[string, string, object, string, number]>([
  ['this evening', '18:45', { reflection: '30T16:30' }, '30T17:45', 0],
  ['this evening, before midnight', '00:30', { reflection: '30T18:00' }, '30T23:30', 0],
  ['this evening and next morning', '18:45', { reflection: '30T16:30', priming: '31T03:00' }, '31T05:45', 0],
  ['this afternoon, but for the morning', '18:45', { priming: '30T16:30' }, '30T17:45', 1],
  ['last night', '18:45', { reflection: '29T23:30' }, '30T17:45', 1],
  ['this morning, left open last night', '18:45', { reflection: '30T07:00' }, '30T17:45', 1],
  // An old setting, before the window.
  ['last evening', '14:00', { reflection: '29T18:00' }, '30T13:00', 1],
  ['at no known time', '18:45', { reflection: 'nonsense' }, '30T17:45', 1],
])('after a chat %s, with a reminder at %s, %o: by %s come %i', async (_, time, finished, due, count) => {
  const at = (day: string) => new Date(`2030-03-${day}:00Z`);
  const stamps = Object.entries(finished).map(([kind, end]) => [
    `${kind}SessionFinishedAt`,
    end === 'nonsense' ? end : at(end),
  ]);
  await anaSaves({ emailNotifications: 'daily', emailReflectionReminderTime: time });
  await cloud.change('users/ana', Object.fromEntries(stamps));
  await cloud.setClock(at(due));
  expect(await cloud.outbox()).toHaveLength(count);
  expect(Object.keys(await waiting())).toEqual(['email_priming', 'email_reflection']);
});

const usually = (timeLocalMean: string) => ({
  'insights/ana': {
    insightsPriming: { last4Weeks: {} },
    insightsReflection: { last4Weeks: { timeLocalMean } },
  },
});

test.each<[Partial<ReminderSettings>, string, string, string]>([
  [{ emailNotifications: 'daily' }, '18:45', '19:30', '03-31T17:30'],
  [{ emailNotifications: 'daily' }, '00:30', '01:15', '03-31T23:15'],
  [{ emailNotifications: 'fixed', reflectionDay: 'sat' }, '23:50', '00:10', '04-06T22:10'],
])('with %o, one of Saturday at %s is followed on another day at %s', async (settings, time, later, next) => {
  await cloud.put(usually(time));
  await anaSaves(settings);
  const { email_reflection: due } = await waiting();
  await cloud.put(usually(later));
  await cloud.setClock(new Date(`2030-${due}:00Z`));
  expect(await cloud.outbox()).toHaveLength(1);
  expect(await waiting()).toMatchObject({ email_reflection: next });
});

test('the average check-in counts finished chats of four weeks, by the person’s clock and across midnight', async () => {
  const { gateway } = await cloud.person('ana', { timezone: 'Europe/Berlin' });
  const chat = (time: string, fields: object = { dialogueEnded: true }) => ({
    userId: 'ana',
    dialogueType: 'reflection',
    createdAt: new Date(`2030-${time}Z`),
    ...fields,
  });
  await cloud.setClock(SATURDAY);
  await cloud.put({
    'dialogues/old': chat('02-01T15:00'),
    'dialogues/left': chat('03-27T15:00', {}),
    'dialogues/foreign': chat('03-27T15:00', { dialogueEnded: true, userId: 'bo' }),
    'dialogues/late': chat('03-28T22:00'),
    'dialogues/latest': chat('03-30T00:20', {}),
  });
  await set(gateway.dialoguePostprocess('latest', 'dialogueEnded'), {
    phase: 'session_ended',
    dialogueEnded: true,
  });
  await expect
    .poll(() => cloud.document('insights/ana'))
    .toMatchObject({
      insightsPriming: { last4Weeks: {} },
      insightsReflection: { last4Weeks: { timeLocalMean: '00:10' } },
    });
});
