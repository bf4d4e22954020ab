import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { update } from '@/core/data/gateway/database';
import type { Person, UserRecord } from '@/core/data/records/user';

type DeviceFields = Partial<
  Pick<
    UserRecord,
    | 'appVersion'
    | 'mobileDevice'
    | 'mobileDeviceToken'
    | 'mobileDevicePushNotificationAllowed'
    | 'mobilePWAToken'
    | 'mobilePWAPushNotificationAllowed'
  >
>;

/**
 * Writes these fields unless the record says the same already. Without a connection a needless write would wait, and
 * the person be told of a change that they never made.
 */
export async function updateDevice(gateway: FirebaseGateway, user: Person, fields: DeviceFields) {
  const names = Object.keys(fields) as (keyof DeviceFields)[];
  if (names.some((name) => fields[name] !== user[name])) await update(gateway.user(user.uid), fields);
}
