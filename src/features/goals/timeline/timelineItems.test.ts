/*
 * Checks how archive entries turn into the rows of a timeline and where the row of today goes.
 */
import { expect, test } from 'vitest';
import { archiveItems, withToday } from './timelineItems';

test('a timeline has today, then each day of the archive by its first entry', () => {
  const items = archiveItems([
    { date: '2024-05-01 Wed 08:00:00', onTrack: true, offTrack: true },
    { date: '2024-05-02 Thu 08:00:00', value: 0, comment: 'Mine' },
    { date: '2024-05-02 Thu 09:00:00', comment: 'Later' },
    { value: 99 },
    { date: '2024-05-03 Fri 08:00:00' },
  ]);
  // With both flags set offTrack is looked up first and gives 25, while no flag at all gives 50.
  // The entry without a date makes no row.
  expect(withToday(items, '2024-05-04')).toEqual([
    { date: '2024-05-04' },
    { date: '2024-05-03', value: 50 },
    { date: '2024-05-02', value: 0, comment: 'Mine' },
    { date: '2024-05-01', value: 25 },
  ]);
  expect(withToday(items, '2024-05-03')).toEqual(items);
});
