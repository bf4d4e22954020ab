// @vitest-environment jsdom
import { draw, pageText } from '@testing/draw';
import { Timestamp } from 'firebase/firestore';
import { flushSync } from 'react-dom';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { UserRecord } from '@/core/data/records/user';
import { SelfAssessmentCard } from './SelfAssessmentCard';

/**
 * Gives undefined, not an empty text, when no timer is on the page, which is how the tests tell
 * that the countdown is gone.
 */
const countdown = () => document.querySelector('[role=timer]')?.textContent;
/**
 * Counts back from the faked clock, so it must be called after `beforeEach` has set it; the
 * remaining time is then exact to the second.
 */
const startedHoursAgo = (hours: number): UserRecord => ({
  journeyStartedAt: Timestamp.fromMillis(Date.now() - hours * 3_600_000),
});
const show = (user: UserRecord) =>
  draw(<SelfAssessmentCard user={user} onPersonalityTest={() => {}} onThrivingSurvey={() => {}} />);

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2025, 4, 14, 9) });
  Object.assign(document, { fonts: new EventTarget() });
});
afterEach(() => {
  vi.useRealTimers();
});

test('the countdown runs through the first day, and later there is none', async () => {
  // 23 of 24 hours have passed, which leaves exactly one. The 3,661 seconds that follow run 61
  // seconds beyond the end.
  show(startedHoursAgo(23));
  expect(countdown()).toBe('01:00:00');
  flushSync(() => vi.advanceTimersByTime(3_661_000));
  await expect.poll(countdown).toBeUndefined();

  // Starts out past the first day, whereas the case above crosses its end while the card is shown.
  show(startedHoursAgo(25));
  expect(countdown()).toBeUndefined();
  expect(pageText()).toContain('Complete your personal assessment.');
});

test('a thriving result ends the hurry, even one of zero', () => {
  // One hour in, the countdown would still run without a result. The 0 is falsy, so this fails if
  // the card tests for truth instead of undefined.
  show({ ...startedHoursAgo(1), userAssessment: { pA: 0 } });
  expect(countdown()).toBeUndefined();
  expect(pageText()).toContain('Well done.');
});
