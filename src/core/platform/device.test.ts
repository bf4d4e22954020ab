/*
 * Tests what a phone notes in a person's record, and how it gets, keeps and gives up its push
 * token. Each test sets the answers of the plugin calls, runs the code, and then looks at the
 * record in the test cloud, the calls made or the local storage. Much of that code runs on without
 * being awaited, so the tests poll for its outcome. The last test follows the links that open the
 * app.
 */
import { phoneShell } from '@testing/phoneShell';
import { testCloud } from '@testing/testCloud';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { doSignOut, pendingWritesSent } from '@/core/data/gateway/doSignOut';
import { setupDevice } from './device';
import { onAppLink } from './phone/appLinks';
import { endLeftToken, giveUpToken, ownToken } from './push/ownToken';
import { setupNativePush } from './push/setupNativePush';
import { askPushPermission } from './push/setupPush';

const cloud = testCloud();
const phone = phoneShell();
const TOKEN = 'the-push-token-of-this-phone';

beforeEach(() => {
  // `pushTokenOf` is kept here and must not pass from one test to the next.
  localStorage.clear();
  // Android gives a token out once more after its end.
  const former = [1, 2].map(() => ({ token: 'the-push-token-of-the-last-person' }));
  // `pop` empties `former`, so the first two calls of `getToken` give the last person's token and
  // the third gives `TOKEN`. The permission and the app's version have no answer until a test adds
  // one.
  phone.answers = {
    'Device.getInfo': { model: 'Pixel', platform: 'android', osVersion: '15', manufacturer: 'Google' },
    'FirebaseMessaging.getToken': () => former.pop() ?? { token: TOKEN },
    'FirebaseMessaging.deleteToken': {},
  };
});
afterEach(() => void vi.restoreAllMocks());

test('a phone records itself and its token, also without the plugin for the version', async () => {
  const { gateway } = await cloud.person('anna');
  setupDevice(gateway, 'anna');
  await expect
    .poll(() => cloud.document('users/anna'))
    .toMatchObject({
      mobileDeviceInfo: { model: 'Pixel', platform: 'Android', version: '15', manufacturer: 'Google' },
      mobileDevice: 'Android',
      mobileDeviceToken: TOKEN,
      appVersion: '1.9.3',
    });
});

test.each([
  ['granted', true],
  ['denied', undefined],
])('with the permission %s, push is allowed: %s', async (receive, allowed) => {
  const { gateway, user } = await cloud.person('anna');
  Object.assign(phone.answers, {
    'FirebaseMessaging.requestPermissions': { receive },
    'App.getInfo': { version: '2.0' },
  });
  askPushPermission(gateway, user);
  await expect
    .poll(async () => {
      // Both fields come from one read: a missing permission means something only once version 2.0
      // shows that the write has arrived.
      const record = await cloud.document('users/anna');
      return [record?.appVersion, record?.mobileDevicePushNotificationAllowed];
    })
    .toEqual(['2.0', allowed]);
});

test('Android leaves it to the open app to show a push', async () => {
  const { gateway, user } = await cloud.person('anna');
  phone.answers['LocalNotifications.schedule'] = { notifications: [] };
  await setupNativePush(gateway, user, false);
  // The optional call does nothing if the setup left no listener, and the poll below would then
  // fail.
  phone.listeners.notificationReceived?.({ notification: { title: 'Call Ben', body: 'About the offer' } });
  await expect
    .poll(() => phone.asked['LocalNotifications.schedule'])
    .toMatchObject({ notifications: [{ title: 'Call Ben', body: 'About the offer' }] });
});

test('without a connection, no write waits for a phone that the record knows', async () => {
  phone.answers['FirebaseMessaging.requestPermissions'] = { receive: 'granted' };
  const { gateway, user } = await cloud.person('anna', {
    appVersion: '1.9.3',
    mobileDevice: 'Android',
    mobileDeviceToken: TOKEN,
    mobileDevicePushNotificationAllowed: true,
  });
  // From here on a write would stay pending and keep `pendingWritesSent` from settling. The record
  // already holds the values that the setup would note, so there is nothing to send.
  await cloud.goOffline(gateway);
  await setupNativePush(gateway, user, true);
  await pendingWritesSent(gateway);
});

test('a phone that cannot end the token of the last person asks for another only for a while', async () => {
  const { gateway, user } = await cloud.person('anna');
  // Only `setTimeout` is faked. The loop below needs the real `setImmediate` to let other work go
  // on between its steps.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  let outcome = '';
  // The phone gives the same former token however often it is asked, so only giving up can end
  // this.
  ownToken(gateway, user, async () => 'former').catch((error) => {
    outcome = error.message;
  });
  // Passes at most 60 seconds, one at a time, and stops as soon as the error is there.
  for (let seconds = 0; seconds < 60 && !outcome; seconds++) {
    await vi.advanceTimersByTimeAsync(1000);
    await new Promise(setImmediate);
  }
  vi.useRealTimers();
  expect(outcome).toBe('The former push token has not ended');
});

test('a phone gives up its token with the sign-out', async () => {
  const { gateway, user } = await cloud.person('anna');
  await setupNativePush(gateway, user, false);
  // Forgets the calls of the setup, so that only those of `giveUpToken` count.
  phone.calls = [];
  await giveUpToken(gateway, { ...user, mobileDeviceToken: TOKEN });
  expect(phone.calls).toEqual(['FirebaseMessaging.deleteToken']);
  expect(await cloud.document('users/anna')).toMatchObject({ mobileDeviceToken: '' });
});

test('a phone that could not end its token with the sign-out does so at a later start, once it is online', async () => {
  const { gateway, user } = await cloud.person('anna');
  await setupNativePush(gateway, user, false);
  vi.spyOn(console, 'warn').mockReturnValue();
  // Set only now, so the setup above still ran with a `deleteToken` that works.
  phone.answers['FirebaseMessaging.deleteToken'] = new Error('SERVICE_NOT_AVAILABLE');
  await giveUpToken(gateway, user);
  await doSignOut(gateway);

  const whenOnline: (() => void)[] = [];
  // Collects the listeners instead of attaching them, so that the test decides when the phone is
  // online.
  vi.stubGlobal('addEventListener', (_: string, listener: () => void) => whenOnline.push(listener));
  phone.calls = [];
  endLeftToken(cloud.gateway());
  // This attempt still meets the error set above, so the token is left for later.
  await expect.poll(() => phone.calls).toEqual(['FirebaseMessaging.deleteToken']);

  phone.answers['FirebaseMessaging.deleteToken'] = {};
  // Plays two returns of the connection. The first ends the token, and the second must find
  // nothing left to do.
  for (const _ of ['once', 'again']) whenOnline.forEach((listener) => void listener());
  await expect.poll(() => localStorage.getItem('pushTokenOf')).toBeNull();
  // Gives a surplus call one turn to show up before the calls are counted: one that failed and one
  // that worked.
  await new Promise(setImmediate);
  expect(phone.calls).toHaveLength(2);
});

test('where the plugins fail, only the console hears of it', async () => {
  const { gateway } = await cloud.person('anna');
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  phone.answers = {};
  // Starts two tasks, push and the record of the device; the failure of one does not stop the
  // other.
  setupDevice(gateway, 'anna');
  await expect.poll(() => warn.mock.calls).toHaveLength(2);
});

test.each([
  ['navigate', ['velmo://first', 'velmo://second']],
  ['reload', ['velmo://second']],
])('after a "%s" the links %j arrive', async (type, expected) => {
  // The type of the navigation tells a start from a reload. The phone names its launch link after
  // a reload too, and following it again would repeat the first visit.
  vi.spyOn(performance, 'getEntriesByType').mockReturnValue([{ type } as PerformanceNavigationTiming]);
  phone.answers['App.getLaunchUrl'] = { url: 'velmo://first' };
  // Emptied so that the poll below waits for this run's listener, not for one that an earlier test
  // left.
  phone.listeners = {};
  const links: string[] = [];
  onAppLink(({ deepLink }) => links.push(deepLink));
  await expect.poll(() => phone.listeners.appUrlOpen).toBeDefined();
  // One turn, in which the phone answers.
  await new Promise((resolve) => setTimeout(resolve));
  phone.listeners.appUrlOpen?.({ url: 'velmo://second' });
  expect(links).toEqual(expected);
});
