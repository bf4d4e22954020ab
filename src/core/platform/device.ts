import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { update } from '@/core/data/gateway/database';
import { attempt } from './attempt';
import { isBrowser } from './flavour';
import { phoneInfo } from './phone/phoneInfo';
import { setupPush } from './push/setupPush';

/** Notes in a person's record which device they use. Never fails, and nobody waits for it. */
export function setupDevice(gateway: FirebaseGateway, uid: string): void {
  setupPush(gateway, { uid });
  void attempt('record the device', async () => {
    const mobileDeviceInfo = isBrowser() ? browserInfo() : await phoneInfo();
    await update(gateway.user(uid), { mobileDeviceInfo });
  });
}

const browserInfo = () => ({
  model: navigator.userAgent,
  platform: isStandalonePwa() ? 'PWA' : 'Browser',
  version: '1',
  manufacturer: navigator.language,
});

/** Whether the web app was started from the home screen. */
export function isStandalonePwa(): boolean {
  try {
    return (
      isBrowser() &&
      (('standalone' in navigator && navigator.standalone === true) ||
        document.referrer.includes('android-app://') ||
        document.referrer.includes('?mode=standalone') ||
        matchMedia('(display-mode: standalone)').matches)
    );
  } catch {
    return false;
  }
}
