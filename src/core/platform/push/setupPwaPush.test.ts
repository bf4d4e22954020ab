/*
 * Runs setupPwaPush() without a granted permission and checks what becomes of the record. A row
 * gives whether to ask, the browser's answer, the token kept on the device, the one in the record,
 * and the one expected there afterwards.
 */
import { testCloud } from '@testing/testCloud';
import { afterEach, expect, test, vi } from 'vitest';
import { setupPwaPush } from './setupPwaPush';

const cloud = testCloud();
afterEach(() => void vi.unstubAllGlobals());

/**
 * This and the next are longer than 20 characters, so they count as real tokens; the mark of a
 * refusal, with 15, does not.
 */
const OWN = 'the-token-of-this-browser';
const OTHER = 'the-token-of-another-browser';
const REFUSED = 'NOPUSHPWAACCESS';

// Anything but 'granted' counts as a refusal, also the 'default' of a dismissed question. In the
// last row the device holds no mark and nobody asks, so setup returns before it looks at the
// permission.
test.each([
  ['refused, over no token', true, 'denied', '', '', REFUSED],
  ['dismissed, over its own token', true, 'default', OWN, OWN, REFUSED],
  ["refused, beside another browser's token", true, 'denied', OWN, OTHER, OTHER],
  ["refused earlier, beside another browser's token", false, 'denied', REFUSED, OTHER, OTHER],
  ['withdrawn since the last visit', false, 'denied', OWN, OWN, REFUSED],
  ['never asked for', false, 'default', '', '', ''],
])('permission %s', async (_, ask, permission, onDevice, inRecord, expected) => {
  // Starts as allowed, so that a refusal shows as a change to false.
  const record = { mobilePWAToken: inRecord, mobilePWAPushNotificationAllowed: true };
  const { gateway, user } = await cloud.person('anna', record);
  const requestPermission = vi.fn(async () => permission);
  vi.stubGlobal('Notification', { permission, requestPermission });
  localStorage.setItem('mobilePWAToken', onDevice);

  await setupPwaPush(gateway, user, ask);

  expect(requestPermission).toHaveBeenCalledTimes(ask ? 1 : 0);
  expect(await cloud.document('users/anna')).toMatchObject({
    mobilePWAToken: expected,
    mobilePWAPushNotificationAllowed: expected !== REFUSED,
  });
});
