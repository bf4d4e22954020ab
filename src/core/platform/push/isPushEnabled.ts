import type { UserRecord } from '@/core/data/records/user';

/** Stands in place of the browser's token after the person has refused the permission. */
export const PUSH_REFUSED = 'NOPUSHPWAACCESS';

/** Real tokens are long; the mark of a refusal is not. */
export const isPushToken = (token: string | null | undefined): token is string => (token ?? '').length > 20;

/** Whether push messages can reach a person, on the phone or in a browser. */
export const isPushEnabled = (user: UserRecord | undefined): boolean =>
  (isPushToken(user?.mobileDeviceToken) && user.mobileDevicePushNotificationAllowed === true) ||
  (isPushToken(user?.mobilePWAToken) && user.mobilePWAPushNotificationAllowed === true);
