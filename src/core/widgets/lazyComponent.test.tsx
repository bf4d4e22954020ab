// @vitest-environment jsdom
import { draw } from '@testing/draw';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clearNotice, noticeStore } from '@/core/data/notice';
import { isReplaced } from '@/core/platform/connection/newRelease';
import { lazyComponent } from './lazyComponent';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  isReplaced.setState(false, true);
  clearNotice();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test.each([
  [false, 1000],
  [true, 10_000],
])('code that does not come is spoken of in time (online: %s)', async (onLine, after) => {
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(onLine);
  const Dialog = lazyComponent(() => new Promise<{ Dialog: () => null }>(() => {}), 'Dialog');
  draw(<Dialog />);
  await vi.advanceTimersByTimeAsync(after - 1);
  expect(noticeStore.getState().text).toBeUndefined();
  await vi.advanceTimersByTimeAsync(1);
  expect(noticeStore.getState().text).toContain('has not arrived yet');
});

test('behind a placeholder only code that a new release has taken away is spoken of', async () => {
  const Tab = lazyComponent(() => new Promise<{ Tab: () => null }>(() => {}), 'Tab', <p>Loading</p>);
  draw(<Tab />);
  await vi.advanceTimersByTimeAsync(20_000);
  expect(noticeStore.getState().text).toBeUndefined();
  isReplaced.setState(true, true);
  await vi.advanceTimersByTimeAsync(20_000);
  expect(noticeStore.getState().text).toContain('please reload the page');
});
