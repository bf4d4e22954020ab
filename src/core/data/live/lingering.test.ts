/*
 * Checks how `lingering` shares, keeps and drops subscriptions. `setUp` hands it a fake source
 * that records each subscription in `opened`, through which a test delivers or fails, while
 * `heard` collects what one follower received. Fake timers let the wait of `LINGER_MS` pass at
 * once.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Listener } from '../gateway/database';
import { LINGER_MS, lingering } from './lingering';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function setUp() {
  const opened: { next: Listener<string>; fail(error: Error): void; isStopped: boolean }[] = [];
  const shared = lingering<string, string>((_, next, fail) => {
    const subscription = { next, fail, isStopped: false };
    opened.push(subscription);
    return () => {
      subscription.isStopped = true;
    };
  }, Object.is);

  function follow(source: string) {
    const heard: unknown[] = [];
    const leave = shared.follow(
      source,
      (...delivery) => heard.push(delivery),
      ({ message }) => heard.push(message),
    );
    return { heard, leave };
  }
  return { opened, follow, latest: shared.latest };
}

test('who comes back in time finds what happened meanwhile, on the same subscription', () => {
  const { opened, follow, latest } = setUp();
  const first = follow('news');
  opened[0]?.next('old', true);
  first.leave();
  opened[0]?.next('new', false);
  // One millisecond short of the end, so the subscription is still open for the next follower.
  vi.advanceTimersByTime(LINGER_MS - 1);

  expect([latest('news')?.data, latest('goals')]).toEqual(['new', undefined]);
  // The last delivery was unconfirmed, yet true is replayed, since an earlier one was confirmed.
  expect(follow('news').heard).toEqual([['new', true]]);
  expect(first.heard).toEqual([['old', true]]);
  // Outlasts the first timer, which the second `follow` must have cleared.
  vi.advanceTimersByTime(LINGER_MS);
  expect(opened).toMatchObject([{ isStopped: false }]);
});

test('a subscription ends a while after its last follower has left', () => {
  const { opened, follow } = setUp();
  // Both follow before the loop starts, so the first to leave starts no timer and the subscription
  // still runs in the second round.
  for (const { leave } of [follow('news'), follow('news')]) {
    expect(opened).toMatchObject([{ isStopped: false }]);
    leave();
    vi.advanceTimersByTime(LINGER_MS);
  }
  follow('news');
  expect(opened).toMatchObject([{ isStopped: true }, { isStopped: false }]);
});

test('after a refusal nothing of the data is kept, and the next follower asks anew', () => {
  const { opened, follow } = setUp();
  const first = follow('diary');
  opened[0]?.next('secret', true);
  opened[0]?.fail(new Error('refused'));

  expect(first.heard.at(-1)).toBe('refused');
  expect(follow('diary').heard).toEqual([]);
  expect(opened).toHaveLength(2);
});
