/*
 * Checks that a person counts as reachable only when a long enough token and the permission of the
 * same kind, phone or browser, come together.
 */
import { expect, test } from 'vitest';
import { isPushEnabled } from './isPushEnabled';

/**
 * The shortest token that counts: the check wants more than 20 characters, so these 21 pass and
 * the 20 that slice(1) leaves do not.
 */
const token = 'x'.repeat(21);

test.each([
  [{ mobileDeviceToken: token, mobileDevicePushNotificationAllowed: true }, true],
  [{ mobilePWAToken: token, mobilePWAPushNotificationAllowed: true }, true],
  [{ mobileDeviceToken: token.slice(1), mobileDevicePushNotificationAllowed: true }, false],
  [{ mobileDeviceToken: token, mobilePWAPushNotificationAllowed: true }, false],
  [{ mobilePWAToken: 'NOPUSHPWAACCESS', mobilePWAPushNotificationAllowed: true }, false],
  [undefined, false],
])('%j can be reached: %s', (user, expected) => {
  expect(isPushEnabled(user)).toBe(expected);
});
