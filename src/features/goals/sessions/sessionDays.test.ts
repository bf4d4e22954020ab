/*
 * Covers how `sessionDays` groups chats into days, replaces unusable moods and averages them over
 * time.
 */
import { expect, test } from 'vitest';
import { type Dialogue, sessionDays } from './sessionDays';

/**
 * Noon keeps `daysAgo` on the intended date even if the clocks change by an hour in between.
 */
const NOW = new Date(2024, 6, 20, 12);
const chat = (daysAgo: number, dialogueType: string, measurement?: number, phase = 'running') =>
  ({
    dialogueType,
    measurement,
    phase,
    createdAt: { seconds: NOW.getTime() / 1000 - daysAgo * 86_400 },
  }) as Dialogue;

test('a day has the newest chat of each kind, and is ended by either', () => {
  const days = sessionDays(
    [
      chat(0, 'reflection', 9),
      chat(0, 'priming', 5, 'session_ended'),
      chat(0, 'priming', 1),
      chat(2, 'reflection'),
    ],
    NOW,
  );
  // The newer priming chat wins, so the mood of 1 is ignored and the average is (3 + 5) / 2 = 4. A
  // measurement of 9 is out of range and counts as 3.
  expect(days).toMatchObject([
    {
      day: new Date(2024, 6, 20),
      ended: true,
      priming: { session: { mood: 5 }, average: 4 },
      reflection: { session: { mood: 3 } },
    },
    { day: new Date(2024, 6, 18), ended: false, priming: { session: undefined, average: 3 } },
  ]);
});

test('the middling start leaves the average with the seventh mood', () => {
  const days = sessionDays(
    [0, 1, 2, 3, 4, 5, 6].map((daysAgo) => chat(daysAgo, 'priming', 5)),
    NOW,
  );
  // The newest day averages seven fives. The day before still includes the start: (3 + 6 × 5) / 7
  // = 33 / 7.
  expect(days.slice(0, 2).map(({ priming }) => priming.average)).toEqual([5, 33 / 7]);
});

test('only chats of the last 180 days count', () => {
  expect(
    sessionDays([chat(1, 'SUPPORT'), chat(180, 'priming', 4), chat(181, 'priming', 1)], NOW),
  ).toMatchObject([{ priming: { average: 3.5 } }]);
});
