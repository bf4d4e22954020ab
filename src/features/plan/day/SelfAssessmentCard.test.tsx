// @vitest-environment jsdom
import { draw, pageText } from '@testing/draw';
import { flushSync } from 'react-dom';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { UserRecord } from '@/core/data/records/user';
import { SelfAssessmentCard } from './SelfAssessmentCard';

const countdown = () => document.querySelector('[role=timer]')?.textContent;
const show = (user: UserRecord) =>
  draw(<SelfAssessmentCard user={user} onPersonalityTest={() => {}} onThrivingSurvey={() => {}} />);

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2025, 4, 14, 9) });
  Object.assign(document, { fonts: new EventTarget() });
});
afterEach(() => {
  vi.useRealTimers();
});

test('the countdown falls to zero and then disappears for good', async () => {
  show({});
  expect(countdown()).toBe('00:00:30');

  flushSync(() => vi.advanceTimersByTime(10_500));
  expect(countdown()).toBe('00:00:20');

  flushSync(() => vi.advanceTimersByTime(25_000));
  await expect.poll(countdown).toBeUndefined();
  expect(pageText()).toContain('Complete your personal assessment.');
});

test('a thriving result ends the hurry, even one of zero', () => {
  show({ userAssessment: { pA: 0 } });
  expect(countdown()).toBeUndefined();
  expect(pageText()).toContain('Well done.');
});
