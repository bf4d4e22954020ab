/*
 * Stores a phone's push token, app version and platform in the person's record, and the permission
 * too when asked to. On the web platform it only sets the badge to zero and stops. The token goes
 * through ownToken(), which ends one that was fetched for somebody else, and the writes go through
 * updateDevice(), which leaves out those that change nothing. On Android a listener, shared by
 * later calls, also turns pushes that arrive in the open app into local notifications.
 */
import { version } from '@/../package.json';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import type { Person } from '@/core/data/records/user';
import { now } from '../clock';
import { phoneInfo } from '../phone/phoneInfo';
import { readAppVersion } from '../phone/readAppVersion';
import { ownToken } from './ownToken';
import { updateDevice } from './updateDevice';

export async function setupNativePush(gateway: FirebaseGateway, user: Person, ask: boolean): Promise<void> {
  const { platform } = await phoneInfo();
  if (platform === 'web') {
    const { Badge } = await import('@capawesome/capacitor-badge');
    return Badge.set({ count: 0 });
  }
  // Repeated setups add no second listener, because the handler is the same function each time.
  if (platform === 'iOS') document.addEventListener('gesturestart', blockPinchGesture);
  const { FirebaseMessaging } = await import('@capacitor-firebase/messaging');

  async function storePermission() {
    const { receive } = await FirebaseMessaging.requestPermissions();
    if (receive !== 'granted') return;
    // A phone may give no token until it has the permission.
    await Promise.all([
      updateDevice(gateway, user, { mobileDevicePushNotificationAllowed: true }),
      storeToken(),
    ]);
  }

  async function storeToken() {
    // The version from package.json steps in only when readAppVersion() yields undefined.
    const [token, appVersion = version] = await Promise.all([
      ownToken(gateway, user, async () => (await FirebaseMessaging.getToken()).token),
      readAppVersion(),
    ]);
    await updateDevice(gateway, user, { appVersion, mobileDeviceToken: token, mobileDevice: platform });
  }

  // Keeps the promise for later calls: a second listener would show a push twice.
  if (platform === 'Android') showsOpenPushes ??= showPushesWhileOpen();
  // With `ask`, storeToken() runs twice, and ownToken() puts the two in turn. Should the early one
  // fail for want of permission, storePermission() still goes on and fetches the token afterwards.
  await Promise.all([ask && storePermission(), storeToken(), showsOpenPushes]);
}

const blockPinchGesture = (event: Event) => event.preventDefault();

let showsOpenPushes: Promise<unknown> | undefined;

/** Android leaves it to the open app to show a push. iOS shows it by itself. */
async function showPushesWhileOpen() {
  const [{ FirebaseMessaging }, { LocalNotifications }] = await Promise.all([
    import('@capacitor-firebase/messaging'),
    import('@capacitor/local-notifications'),
  ]);
  return FirebaseMessaging.addListener(
    'notificationReceived',
    ({ notification: { title = '', body = '' } }) => {
      if (!title && !body) return;
      // The remainder stays below 2 ** 31, so the id fits a signed 32-bit integer, which the
      // milliseconds of today's clock would overflow.
      const id = now().getTime() % 2 ** 31;
      LocalNotifications.schedule({ notifications: [{ id, title, body }] }).catch(console.warn);
    },
  );
}
