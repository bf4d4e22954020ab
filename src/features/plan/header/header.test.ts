/*
 * Checks the texts and rules behind the home header as plain functions, without rendering a
 * component: the greeting, the date, the tap on the program's tile and the program's percentage.
 */
import { expect, test } from 'vitest';
import type { UserRecord } from '@/core/data/records/user';
import { programCompletion } from '@/features/xp/completion';
import { dateLine, greeting } from './greeting';
import { programTileAction } from './programTileAction';

// The hour picks the word; the name is cut at a slash as well as at a space, and 'Al' is too short
// to be used.
test.each([
  [6, 'Padawan', 'Morning, Padawan'],
  [13, 'Maya van Dijk', 'Good afternoon Maya'],
  [13, 'Maya/Acme Team 7', 'Good afternoon Maya'],
  [23, 'Al', 'Hi '],
  [0, undefined, 'Hello '],
])('at %i o’clock %s is greeted with "%s"', (hour, username, expected) => {
  expect(greeting(new Date(2025, 0, 5, hour, 30), username)).toBe(expected);
});

test('the date has a short weekday and no leading zero', () => {
  expect(dateLine(new Date(2025, 0, 5))).toBe('Sun, January 5');
});

// Between 30 and 49 points the tile offers a change but no insights yet. A record without a points
// counter isn't held back: four chats alone bring both.
test.each<[UserRecord, string | undefined, string | undefined]>([
  [{ engagementCounter: 24, dialogueCounter: 3 }, undefined, undefined],
  [{ engagementCounter: 30, dialogueCounter: 2 }, undefined, 'Change'],
  [{ engagementCounter: 50 }, 'Insights', 'Change'],
  [{ dialogueCounter: 4 }, 'Insights', 'Change'],
  [{ engagementCounter: 50, roles: ['COACHEE'] }, 'Insights', undefined],
])('the program tile of %j offers %s at home and %s among the insights', (user, atHome, amongInsights) => {
  expect([programTileAction(user, 'home'), programTileAction(user, 'insights')]).toEqual([
    atHome,
    amongInsights,
  ]);
});

// Against 1200 points 300 are a quarter, yet against an equal 300 they are 50 per cent and not
// 100.
test.each([
  [300, 50],
  [1200, 25],
])('beside a strongest program of %i points, 300 points are %i per cent', (points, expected) => {
  const engagements = {
    leadership_category: { people: { points: 300 } },
    '1stRank': { leadership_category: { value: 'balance', points } },
  };
  expect(programCompletion(engagements, 'people')).toBe(expected);
});
