import { expect, onTestFinished, test, vi } from 'vitest';
import type { Caller } from '../Caller';
import type { Channel } from './Channel';
import { writeStream } from './writeStream';

test('a stream waits for the first batch of a slow client, and ends only when it is idle after that', () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const [hangUp, commit] = [vi.fn(), vi.fn()];
  const stream = writeStream({ send() {}, hangUp } as unknown as Channel, { commit } as unknown as Caller);
  const batch = { streamToken: 'token', writes: [{ delete: 'a/b' }] };

  stream.receive({});
  vi.advanceTimersByTime(20_000);
  stream.receive(batch);
  expect(commit).toHaveBeenCalledOnce();
  expect(hangUp).not.toHaveBeenCalled();

  vi.advanceTimersByTime(5000);
  stream.receive(batch);
  expect(hangUp).toHaveBeenCalledOnce();
  expect(commit).toHaveBeenCalledOnce();
});
