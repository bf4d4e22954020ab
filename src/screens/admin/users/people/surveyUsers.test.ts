/*
 * Runs the survey against a test cloud holding stored users, and checks its paging, its progress,
 * and who is listed in which order under two regions. Grouping into tabs is tested apart from
 * that, on plain records without a cloud.
 */
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { groupByBatch, type Survey, surveyUsers } from './surveyUsers';
import { NO_FILTERS, type UserFilters } from './userFilters';

const cloud = testCloud();
const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000);
/**
 * 40,160 minutes, the same span as `ACTIVE_WITHIN_MS`. The cases stay ten minutes clear of it on
 * either side, so the time a test takes doesn't tip them.
 */
const CUTOFF_MINUTES = (27 * 24 + 21) * 60 + 20;

/**
 * Stores the users under their ids, reads as an admin, and collects each survey the generator
 * yields until it ends.
 */
async function surveys(users: Record<string, object>, filters: Partial<UserFilters> = {}) {
  const { gateway } = await cloud.person('tess', { roles: ['ADMIN'] });
  await cloud.put(Object.fromEntries(Object.entries(users).map(([uid, user]) => [`users/${uid}`, user])));
  const given: Survey[] = [];
  for await (const survey of surveyUsers(gateway, { ...NO_FILTERS, ...filters }, ['default']))
    given.push(survey);
  return given;
}

test('it reads ten pages at most, loses nobody between them, and counts the filtered ones as read', async () => {
  // One start time for all, so every page ends among equal times, where people could be skipped or
  // read twice.
  const journeyStartedAt = minutesAgo(5);
  const users = Array.from({ length: 10_020 }, (_, index) => [
    `u${String(index).padStart(5, '0')}`,
    { journeyStartedAt, tutorialChecked: index % 2 === 0 },
  ]);
  // Half of the users pass. Each page of 1000 therefore adds 500 people but ten points of
  // progress, and the last 20 of the 10,020 are never reached.
  const given = await surveys(Object.fromEntries(users), { device: 'tutorial' });
  expect(given.map(({ people, progress }) => [people.length, progress])).toEqual(
    Array.from({ length: 10 }, (_, page) => [500 * (page + 1), 10 * (page + 1)]),
  );
});

test.each<[UserFilters['region'], string[]]>([
  ['default', ['lapsed', 'active']],
  ['active-only', ['undated', 'active']],
])('under the region "%s" it lists %j, and nobody of a foreign edition', async (region, uids) => {
  // By start, `lapsed` is newer than `active`, and `undated` has no start to be found by. By last
  // visit, `undated` comes first and `lapsed` falls outside the cutoff. The uid stored in `active`
  // must not replace the document's id.
  const given = await surveys(
    {
      active: {
        journeyStartedAt: minutesAgo(90_000),
        lastEngagement: minutesAgo(CUTOFF_MINUTES - 10),
        uid: 'tess',
      },
      lapsed: {
        journeyStartedAt: minutesAgo(80_000),
        lastEngagement: minutesAgo(CUTOFF_MINUTES + 10),
        program: 'default',
      },
      undated: { lastEngagement: minutesAgo(1) },
      foreign: { journeyStartedAt: minutesAgo(1), lastEngagement: minutesAgo(1), program: '#OTHERS' },
    },
    { region },
  );
  expect(given.map(({ people }) => people.map(({ uid }) => uid))).toEqual([uids]);
});

test('the tabs descend by name, and whoever has chatted twice outside the test accounts is a top chatter too', () => {
  // `a` belongs to two tabs. `b` has as many chats but sits among the test accounts, and `e` must
  // not be listed twice in the tab that bears its batch's name.
  const groups = groupByBatch([
    { uid: 'a', userBatch: '2024', dialogueCounter: 2 },
    { uid: 'b', userBatch: 'testaccounts', dialogueCounter: 2 },
    { uid: 'c', dialogueCounter: 1 },
    { uid: 'd', userBatch: 'constructor' },
    { uid: 'e', userBatch: 'topActiveChatters', dialogueCounter: 5 },
  ]);
  expect([...groups].map(([tab, people]) => `${tab}: ${people.map(({ uid }) => uid)}`)).toEqual([
    'topActiveChatters: a,e',
    'testaccounts: b',
    'constructor: d',
    '2024: a',
    '---undefined---: c',
  ]);
});
