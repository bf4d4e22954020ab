/*
 * Checks that the browser flavour waits for a connection before it loads code, and the phone does
 * not.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { loadPatiently } from './loadPatiently';

/**
 * Serves as `window`, so that the test can fire "online" itself.
 */
const page = new EventTarget();
afterEach(() => void vi.unstubAllGlobals());

test.each([
  ['BROWSER', false],
  ['PHONE', true],
])('without a connection, the flavour %s loads code at once: %s', async (flavour, atOnce) => {
  vi.stubEnv('DEVICE_PLATFORM', flavour);
  vi.stubGlobal('navigator', { onLine: false });
  vi.stubGlobal('window', page);
  const load = vi.fn(async () => 'code');
  const loaded = loadPatiently(load);
  // Counted before any await: on a phone `load` is called within the call of `loadPatiently`
  // itself.
  expect(load).toHaveBeenCalledTimes(atOnce ? 1 : 0);

  vi.stubGlobal('navigator', { onLine: true });
  page.dispatchEvent(new Event('online'));
  expect(await loaded).toBe('code');
});
