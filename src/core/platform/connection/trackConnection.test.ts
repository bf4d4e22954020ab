/*
 * Plays reports, failures and passing time against `trackConnection` on fake timers, then checks
 * the state and the number of returns. A second table checks how `connectionQuality` rates a
 * network.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { connectionQuality } from './connectionQuality';
import { trackConnection } from './trackConnection';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

// A step is a report of the channel, its failure, or milliseconds that pass.
test.each<[(boolean | 'fail' | number)[], string, boolean, number]>([
  [[false, 4999], 'connecting', false, 0],
  [[false, 4999, true, 9000], 'connected', true, 0],
  [[false, 5000], 'lost', false, 0],
  [[false, 5000, true], 'connected', true, 1],
  [[true, false, 4999], 'connected', true, 0],
  [[true, false, 4000, true, false, 4000], 'connected', true, 1],
  [[true, false, 4000, false, 1000], 'lost', true, 0],
  [['fail', 3000], 'lost', false, 0],
])('after %j it is %s', (steps, state, everConnected, returns) => {
  const onReturn = vi.fn();
  const { store, report, fail } = trackConnection(onReturn);
  // Each `true` clears the running timer, so two gaps of 4000 ms do not add up to a loss. A
  // repeated `false` does not start it anew, so 4000 and 1000 ms do.
  for (const step of steps) {
    if (step === 'fail') fail();
    else if (typeof step === 'boolean') report(step);
    else vi.advanceTimersByTime(step);
  }
  expect(store.getState()).toMatchObject({ state, everConnected });
  expect(onReturn).toHaveBeenCalledTimes(returns);
});

// A downlink of 0 counts as measured and is below 2, hence "low". One of -1 is passed over, and a
// bandwidth of exactly 2 is enough.
test.each([
  [{ onLine: true }, 'online'],
  [{ onLine: false, connection: { downlink: 10 } }, 'low'],
  [{ onLine: true, connection: { downlink: 0, downlinkMax: 10 } }, 'low'],
  [{ onLine: true, connection: { downlink: -1, bandwidth: 2 } }, 'online'],
  [{}, 'unknown'],
])('the speed of %j is %s', (network, speed) => {
  expect(connectionQuality(network)).toBe(speed);
});
