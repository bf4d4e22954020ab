import { testCloud } from '@testing/testCloud';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { onAppLink } from './appLinks';
import { setupDevice } from './device';
import { askPushPermission } from './push/setupPush';

const cloud = testCloud();
const TOKEN = 'the-push-token-of-this-phone';

/** What the phone's plugins answer; any other call fails. */
let answers: Record<string, object>;

const plugin = (name: string, methods: string[]) => ({
  name,
  methods: methods.map((method) => ({
    name: method,
    rtype: method === 'addListener' ? 'callback' : 'promise',
  })),
});
let openByLink: (link: { url: string }) => void;

// The bridge that the Android shell puts into the page.
vi.stubGlobal('androidBridge', {});
vi.stubGlobal('Capacitor', {
  PluginHeaders: [
    plugin('Device', ['getInfo']),
    plugin('App', ['getInfo', 'getLaunchUrl', 'addListener']),
    plugin('FirebaseMessaging', ['requestPermissions', 'getToken']),
  ],
  nativePromise: async (name: string, method: string) =>
    answers[`${name}.${method}`] ?? Promise.reject(new Error('not implemented')),
  nativeCallback: (_name: string, _method: string, _options: object, listener: typeof openByLink) => {
    openByLink = listener;
  },
});

beforeEach(() => {
  vi.stubEnv('DEVICE_PLATFORM', 'PHONE');
  answers = {
    'Device.getInfo': { model: 'Pixel', platform: 'android', osVersion: '15', manufacturer: 'Google' },
    'FirebaseMessaging.getToken': { token: TOKEN },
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
  const { gateway } = await cloud.person('anna');
  Object.assign(answers, {
    'FirebaseMessaging.requestPermissions': { receive },
    'App.getInfo': { version: '2.0' },
  });
  askPushPermission(gateway, 'anna');
  await expect
    .poll(async () => {
      const record = await cloud.document('users/anna');
      return [record?.appVersion, record?.mobileDevicePushNotificationAllowed];
    })
    .toEqual(['2.0', allowed]);
});

test('where the plugins fail, only the console hears of it', async () => {
  const { gateway } = await cloud.person('anna');
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  answers = {};
  setupDevice(gateway, 'anna');
  await expect.poll(() => warn.mock.calls).toHaveLength(2);
});

test('the link that started the app arrives, and so does a later one', async () => {
  answers['App.getLaunchUrl'] = { url: 'velmo://first' };
  const links: string[] = [];
  onAppLink(({ deepLink }) => links.push(deepLink));
  await expect.poll(() => links).toHaveLength(1);
  openByLink({ url: 'velmo://second' });
  expect(links).toEqual(['velmo://first', 'velmo://second']);
});
