import { phoneShell } from '@testing/phoneShell';
import { beforeEach, expect, test } from 'vitest';
import { rateApp } from './rateApp';

const phone = phoneShell();
const ASK = 'CapgoInAppReview.requestReview';
const OPEN_STORE = 'Browser.open';

beforeEach(() => {
  phone.answers = { [ASK]: {}, [OPEN_STORE]: {} };
});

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
    await expect.poll(() => phone.calls.filter((call) => call !== 'Device.getInfo')).toEqual(calls);
  },
);
