// @vitest-environment jsdom
import { draw, pageText } from '@testing/draw';
import { flushSync } from 'react-dom';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { LoadingProgress } from './LoadingProgress';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.each([
  [1999, 'low', true, '... loading'],
  [2000, 'low', true, '... loadingChecking internet!'],
  [4999, 'online', true, '... loading'],
  [5000, 'online', true, '... loadingReload Page!'],
  [5000, 'online', false, '... loading'],
])('after %i ms, connection %s, reload allowed: %s', (elapsed, speed, allowRefresh, text) => {
  draw(<LoadingProgress loadingText="loading" firebaseConnectionSpeed={speed} allowRefresh={allowRefresh} />);
  flushSync(() => void vi.advanceTimersByTime(elapsed));
  expect(pageText()).toBe(text);
});
