/*
 * Checks by the recorded plugin calls whether rateApp asks for a rating or opens the store page.
 */
import { phoneShell } from '@testing/phoneShell';
import { beforeEach, expect, test } from 'vitest';
import { settings } from '@/core/settings';
import { rateApp } from './rateApp';

const phone = phoneShell();
const ASK = 'CapgoInAppReview.requestReview';
const OPEN_STORE = 'Browser.open';

beforeEach(() => {
  // The settings object is shared and the last test changes it, so the address is set anew each
  // time.
  settings.links.appStore = 'https://apps.apple.com/app/id1';
  phone.answers = { [ASK]: {}, [OPEN_STORE]: {} };
});

// In the last row the request fails; rateApp catches that and goes on to the store page.
test.each([
  ['android', true, {}, [OPEN_STORE]],
  ['ios', true, {}, [ASK]],
  ['ios', false, {}, [OPEN_STORE]],
  ['ios', true, undefined, [ASK, OPEN_STORE]],
] as const)(
  'on %s, at the first press: %s, with the answer %o, it calls %j',
  async (platform, isFirst, answer, calls) => {
    Object.assign(phone.answers, { 'Device.getInfo': { platform }, [ASK]: answer });
    await rateApp(isFirst);
    // rateApp does not wait for the browser to open, so the calls are polled for.
    await expect.poll(() => phone.calls.filter((call) => call !== 'Device.getInfo')).toEqual(calls);
  },
);

test('without a page in the App Store, each press lets Apple ask', async () => {
  settings.links.appStore = '';
  phone.answers['Device.getInfo'] = { platform: 'ios' };
  await rateApp(false);
  expect(phone.calls).toContain(ASK);
  expect(phone.calls).not.toContain(OPEN_STORE);
});
