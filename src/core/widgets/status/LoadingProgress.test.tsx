// @vitest-environment jsdom
import { draw, pageText } from '@testing/draw';
import { flushSync } from 'react-dom';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { brandStore } from '@/core/data/brand/brandStore';
import { LoadingProgress } from './LoadingProgress';

// The clock has to be faked before a test draws, so that the component's waiting runs on timers
// the test can advance.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

// Both sides of each threshold: at 1999 ms nothing is added, at 2000 ms the hint is. The last row
// has waited long enough but lacks permission to reload.
test.each([
  [1999, 'low', true, '... loading'],
  [2000, 'low', true, '... loadingChecking internet!'],
  [4999, 'online', true, '... loading'],
  [5000, 'online', true, '... loadingReload Page!'],
  [5000, 'online', false, '... loading'],
])('after %i ms, connection %s, reload allowed: %s', (elapsed, speed, allowRefresh, text) => {
  draw(<LoadingProgress loadingText="loading" firebaseConnectionSpeed={speed} allowRefresh={allowRefresh} />);
  // Without the flush, the text could be read before React has drawn what the timers changed.
  flushSync(() => void vi.advanceTimersByTime(elapsed));
  expect(pageText()).toBe(text);
});

test("the loading page wears the edition's logo", () => {
  const programLogo = 'https://example.com/logo.png';
  brandStore.setState({ set: { programLogo } });
  // The store outlives a test, so the logo is taken out again even when an expectation fails.
  onTestFinished(() => brandStore.setState({ set: {} }));
  draw(<LoadingProgress type="LoadingPageAnimated" />);
  expect(document.querySelector('img')?.src).toBe(programLogo);
});
