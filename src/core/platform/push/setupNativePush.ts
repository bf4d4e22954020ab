import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import type { Person } from '@/core/data/records/user';
import { phoneInfo } from '../phone/phoneInfo';
import { readAppVersion } from '../phone/readAppVersion';
import { ownToken } from './ownToken';
import { updateDevice } from './updateDevice';

const FALLBACK_VERSION = '1.9.3';

export async function setupNativePush(gateway: FirebaseGateway, user: Person, ask: boolean): Promise<void> {
  const { Badge, Messaging } = await import('../phone/phonePlugins');
  const { platform } = await phoneInfo();
  if (platform === 'web') return Badge.set({ count: 0 });
  if (platform === 'iOS') document.addEventListener('gesturestart', blockPinchGesture);

  async function storePermission() {
    const { receive } = await Messaging.requestPermissions({ forceShow: true });
    if (receive !== 'granted') return;
    // A phone may give no token until it has the permission.
    await Promise.all([
      updateDevice(gateway, user, { mobileDevicePushNotificationAllowed: true }),
      storeToken(),
    ]);
  }

  async function storeToken() {
    const [token, appVersion = FALLBACK_VERSION] = await Promise.all([
      ownToken(gateway, user, async () => (await Messaging.getToken()).token),
      readAppVersion(),
    ]);
    await updateDevice(gateway, user, { appVersion, mobileDeviceToken: token, mobileDevice: platform });
  }

  await Promise.all([ask && storePermission(), storeToken()]);
}

const blockPinchGesture = (event: Event) => event.preventDefault();
