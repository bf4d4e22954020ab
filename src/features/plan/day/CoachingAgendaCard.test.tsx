// @vitest-environment jsdom
import { drawAs, pageText } from '@testing/draw';
import { flushSync } from 'react-dom';
import { useLocation } from 'react-router';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { ROUTES } from '@/core/routes';
import { CoachingAgendaCard } from './CoachingAgendaCard';

/**
 * Prints the current path into the page, so the test can read a navigation from the text.
 */
const Address = () => `at ${useLocation().pathname}`;
/**
 * Goes second by second and flushes each time, so that React renders and runs effects between the
 * ticks. A single jump would skip the states in between.
 */
const pass = (seconds: number) => {
  for (let second = 0; second < seconds; second++) flushSync(() => vi.advanceTimersByTime(1000));
};

beforeEach(() => {
  // Nine in the morning, local time, on a fixed day, so the result does not depend on when the
  // test runs.
  vi.useFakeTimers({ now: new Date(2025, 4, 14, 9) });
  Object.assign(document, { fonts: new EventTarget() });
});
afterEach(() => void vi.useRealTimers());

test('an overdue chat opens by itself once the person has done nothing for half a minute', async () => {
  drawAs(
    { gateway: {} as FirebaseGateway, user: {} },
    <>
      <CoachingAgendaCard />
      <Address />
    </>,
  );
  // Each act comes 25 seconds after the one before, within the half minute, and so starts the wait
  // anew.
  for (const act of ['pointermove', 'keydown']) {
    pass(25);
    flushSync(() => document.dispatchEvent(new Event(act, { bubbles: true })));
  }
  // By now 75 seconds have passed in all, but only 25 since the last act. Six more make 31, just
  // over the limit.
  pass(25);
  expect(pageText()).not.toContain(ROUTES.ROUTINE);
  pass(6);
  await expect.poll(pageText).toContain(`at ${ROUTES.ROUTINE}`);
});
