/*
 * Checks the rules behind a goal change without a database: how the entries of one day fold into
 * one, which status a rating stands for, and which texts count as a change. In the folding table,
 * the last number of a row says how many entries at the end of the archive are replaced.
 */
import { expect, test } from 'vitest';
import type { ActivityArchiveEntry as Entry } from '@/core/data/records/followUp';
import { effectOf, foldToday, type GoalAction, statusOfRating } from './goalActions';

/**
 * Only the first ten characters decide the day, so earlier falls on the same day and yesterday
 * does not.
 */
const date = '2024-05-04 Sat 18:00:00';
const earlier = { date: '2024-05-04 Sat 08:00:00' };
const yesterday = { date: '2024-05-03 Fri 08:00:00', value: 25 };

// biome-ignore format: one line a case
test.each<[string, Entry[], Entry, Entry, number]>([
  ['an empty archive opens with the message', [], { urgent: true }, { message: 'Walk', urgent: true }, 0],
  ['another day starts afresh', [yesterday], { urgent: true }, { urgent: true }, 0],
  ['a note without a rating counts as middling', [yesterday], { comment: 'Hm' }, { comment: 'Hm', value: 50 }, 0],
  ['a note keeps a rating of 0', [{ ...earlier, value: 0, comment: 'Old' }], { comment: 'New' }, { comment: 'New', value: 0 }, 1],
  ['the entry of another writer loses nothing of the day', [yesterday, { ...earlier, value: 80, comment: 'Mine', message: 'First' }, { ...earlier, message: 'Second', question: 'Why?' }], { urgent: true }, { value: 80, comment: 'Mine', message: 'First', question: 'Why?', urgent: true }, 2],
  ['an entry without a date ends the day', [earlier, { value: 1 }], { urgent: true }, { urgent: true }, 0],
])('%s', (_, activityArchive, change, entry, replaced) => {
  // Counted from the length because slice(-0) would return the whole archive where nothing is
  // replaced.
  expect(foldToday({ message: 'Walk', activityArchive }, change, date)).toEqual({
    entry: { ...entry, date },
    replaced: activityArchive.slice(activityArchive.length - replaced),
    isFirstChange: replaced === 0,
  });
});

test('the day on which a goal was made has had its first change', () => {
  // Without an archive, the goal's own date decides.
  expect(foldToday(earlier, { urgent: true }, date).isFirstChange).toBe(false);
});

// The rows sit on both sides of the limits, and a rating of 0 must not give way to the default 25.
test.each([
  [94, { done: true }],
  [93, { onTrack: true, done: false }],
  [50, { onTrack: true }],
  [49, { offTrack: true }],
  [7, { offTrack: true }],
  [0, { offTrack: true }],
])('a rating of %i is stored as it is, with %o', (value, status) => {
  expect(effectOf({}, statusOfRating(value))?.fields).toMatchObject({ ...status, value });
});

// The last note is long enough, but equals messageInit, which takes precedence over message as the
// goal's first words.
test.each<[GoalAction, boolean]>([
  [{ type: 'title', text: '12345' }, false],
  [{ type: 'title', text: '123456' }, true],
  [{ type: 'note', text: '1234' }, false],
  [{ type: 'note', text: '12345' }, true],
  [{ type: 'note', text: 'The first words' }, false],
])('%o changes the goal: %s', (action, changes) => {
  expect(Boolean(effectOf({ message: 'A note', messageInit: 'The first words' }, action))).toBe(changes);
});
