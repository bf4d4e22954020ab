/*
 * Checks the labels and percentages of the total and of the week, with rounding, caps and missing
 * values.
 */
import { expect, test } from 'vitest';
import { totalFigures, weeklyFigures } from './chipFigures';

// 800 of 1500 is 53.3 percent, rounded up to 54.
test.each([
  [undefined, 100, '', 0],
  [7, 100, '7/100', 7],
  [800, 1500, '800/2K', 54],
  [1300, 1200, '1300/1K', 100],
  [2400, undefined, '2400', 5],
])('%s points towards %s read "%s"', (points, target, label, percentage) => {
  expect(totalFigures(points, target ? { id: 'next', target } : undefined)).toEqual({ label, percentage });
});

// The second row has a target of 80, so 6 points make 7.5 percent, rounded up to 8.
test.each([
  [undefined, 'never', [], '0/50', 0],
  ['daily', undefined, [3, 3], '6', 8],
  ['daily', 'casually', [], '0/50', 0],
  ['daily', 'weekly', [20, 15], '35', 100],
] as const)(
  'the week with reminders %s and %s',
  (mobileNotifications, emailNotifications, acts, label, percentage) => {
    const week = acts.map((points) => ({ points }));
    expect(weeklyFigures(week, { mobileNotifications, emailNotifications })).toEqual({ label, percentage });
  },
);
