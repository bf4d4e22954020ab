/*
 * Pins down how a click changes the stored lists and how a list spreads over the week. Rows write
 * lists as words parted by spaces, and one helper turns both the input and the expected result
 * into arrays.
 */
import { expect, test } from 'vitest';
import { toggleChatLevel, toggleLifeStage, weekOf } from './filterLists';

/**
 * The filter drops the blank entry that splitting can yield, so a row without words stands for an
 * empty list, while undefined stays a missing one.
 */
const list = (words: string | undefined) => words?.split(' ').filter(Boolean);

test.each([
  [undefined, 'teenager', false, 'executive professional seeker student'],
  ['default', 'student', false, 'executive professional seeker teenager'],
  ['', 'seeker', true, 'executive professional seeker student teenager'],
  ['', 'default', true, 'default'],
  ['student', 'teenager', true, 'teenager student'],
  ['student', 'student', false, ''],
  ['default student', 'student', false, 'default'],
])('life stages %j, %s selected: %s', (before, key, select, after) => {
  // toEqual minds the order, so the rows also fix that a newly added key goes to the front.
  expect(toggleLifeStage(key, select, list(before))).toEqual(list(after));
});

test.each([
  [undefined, 'first', true, 'first'],
  ['default', 'first', true, 'first default'],
  ['default', 'advanced', false, 'basic intermediate'],
  ['first default', 'first', false, 'basic intermediate advanced'],
  ['first default', 'basic', false, 'first intermediate advanced'],
  ['first basic', 'default', true, 'default first'],
  ['first basic', 'advanced', true, 'advanced first basic'],
])('chat levels %j, %s selected: %s', (before, key, select, after) => {
  expect(toggleChatLevel(key, select, list(before))).toEqual(list(after));
});

test.each([
  [undefined, 'MTWTFSS'],
  ['midweek', '-TWT---'],
  ['weekend monday', 'M----SS'],
  ['', '-------'],
])('weekdays %j', (days, week) => {
  expect(
    weekOf(list(days))
      .map(({ day, isActive }) => (isActive ? day[0] : '-'))
      .join(''),
  ).toBe(week);
});
