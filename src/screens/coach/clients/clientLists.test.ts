/*
 * Checks how clients and teams are sorted, coloured and summed for the coach's screens. The
 * functions under test are called directly with small records and a fixed time, without a cloud or
 * a page. The helpers reduce people and teams to ids and codes, so that an expectation shows order
 * and grouping at a glance.
 */
import { expect, test } from 'vitest';
import type { Timestamp } from '@/core/data/records/Timestamp';
import type { Person, UserRecord } from '@/core/data/records/user';
import { readPerson } from '@/core/data/user/readPerson';
import { sumInsights } from '../insights/sumInsights';
import { administeredBrand, coachTeams, codesOf, type Team } from '../teams/coachTeams';
import { activityOf } from './activity';
import { clientsByTeam, membersByKind, organisationTeams, preselection } from './clientLists';

const NOW = new Date('2031-01-15T12:00:00Z');
/**
 * Counts back from NOW in seconds, as the records do; a day has 86,400 of them.
 */
const daysAgo = (days: number) => ({ seconds: NOW.getTime() / 1000 - days * 86_400 }) as Timestamp;
const person = (uid: string, fields: UserRecord = {}): Person => ({ uid, username: uid, ...fields });
const uids = (people: Person[]) => people.map(({ uid }) => uid);
const listed = (teams: Map<string, Person[]>) =>
  [...teams].map(([code, people]) => `${code}: ${uids(people)}`);
const coach = person('coach', { roles: ['REMOTECOACH'] });
const admin = person('admin', { roles: ['COACHADMIN'] });

// The chat count is looked at first, so one chat of two is red despite an engagement yesterday.
// The rows with 13.9 and 14 days stand on either side of the limit.
test.each([
  { chats: 0, idle: 1, fewest: 1, colour: 'red' },
  { chats: 1, idle: 1, fewest: 1, colour: 'green' },
  { chats: 1, idle: 1, fewest: 2, colour: 'red' },
  { chats: 5, idle: 13.9, fewest: 1, colour: 'green' },
  { chats: 5, idle: 14, fewest: 1, colour: 'orange' },
  { chats: 5, idle: undefined, fewest: 1, colour: 'orange' },
])('$chats chats of $fewest, idle for $idle days, is $colour', ({ chats, idle, fewest, colour }) => {
  const user = { dialogueCounter: chats, lastEngagement: idle === undefined ? undefined : daysAgo(idle) };
  expect(activityOf(user, NOW, fewest)).toBe(colour);
});

test("teams are sorted into organisations, a brand administrator's own first, inactive ones too", () => {
  const team = (id: string, fields: Partial<Team>): Team => ({ id, code: id, active: true, ...fields });
  const owned = [
    team('#A', { parentGroup: 'Sales', groupCompetitionId: 'default' }),
    team('#B', { parentGroup: '2024', groupCompetitionId: 'race', programCode: '#B' }),
    team('#C', { parentGroup: '', groupCompetitionId: 'race' }),
    team('#D', { parentGroup: 'Sales', active: false, programCode: '#B' }),
    team('#E', { parentGroup: 'Empty', code: '' }),
    team('#F', { active: false }),
  ];
  const { organisations, competitionIds } = coachTeams(owned);
  // The order is that in which the organisations are first named. '2024' guards this: as a key of
  // a plain object it would move to the front. A blank parentGroup becomes 'Unsorted', and an
  // empty code leaves its organisation without an entry.
  expect(organisations.map(({ name, teams }) => `${name}: ${codesOf(teams)}`)).toEqual([
    'Sales: #A',
    '2024: #B',
    'Unsorted: #C',
    'Empty: ',
  ]);
  expect(competitionIds).toEqual(['race']);

  const brandOf = (user: Person) =>
    administeredBrand({ ...user, adminPrograms: ['#B'] }, { programCode: '#B' });
  // With the brand #B given, its teams come first, the inactive #D among them. The other inactive
  // team, #F, stays out.
  expect(codesOf(coachTeams(owned, brandOf(admin)).teams)).toEqual(['#B', '#D', '#A', '#C']);
  expect(brandOf(coach)).toBeUndefined();
});

test('only an admin sees foreign teams, and only on a phone', () => {
  const codes = ['#1', '#10'];
  const clients = [
    person('bea', { groups: ['#10', '#1', '$$EXTEND', '#FOREIGN', ''] }),
    person('Zoe', { groups: ['#1'] }),
  ];

  // #10 leads because bea names it first. Within #1 the capital Z sorts before the small b.
  expect(listed(organisationTeams(clients, codes, admin))).toEqual(['#10: bea', '#1: Zoe,bea']);
  expect([...clientsByTeam(clients, codes, coach).keys()]).toEqual(['#10', '#1']);
  // The empty code is listed as 'Undefined', while '$$EXTEND' is no team and does not appear.
  expect([...clientsByTeam(clients, codes, admin).keys()]).toEqual(['#10', '#1', '#FOREIGN', 'Undefined']);
});

test('the panel opens with the first of those who were active last, else with the coach', () => {
  const groups = ['#A', '#B', '#FOREIGN'];
  const [never, old, recent, asRecent] = [undefined, 9, 1, 1].map((idle, index) =>
    person(`client${index}`, { groups, lastEngagement: idle === undefined ? undefined : daysAgo(idle) }),
  ) as [Person, Person, Person, Person];

  // Two clients were active one day ago, and the earlier in the list wins because only a later
  // time replaces the best so far. His team is the last of his groups that is among the codes, so
  // #FOREIGN is passed over.
  expect(preselection([never, old, recent, asRecent], ['#A', '#B'], coach)).toEqual({
    uid: recent.uid,
    team: '#B',
  });
  expect(preselection([never], ['#A', '#B'], coach)).toEqual({ uid: 'coach', team: undefined });
});

test('members are coaches, users or anonymous, whatever they have written into their records', () => {
  // The stored uid is the coach's, and the record would drop out of the members if it beat the
  // real one. Username and roles are of the wrong kind and count as missing, so he is a user and
  // sorts first under an empty name.
  const broken = readPerson('broken', { uid: 'coach', username: { x: 1 }, roles: { 0: 'default' } });
  const { coaches, users, anonymous } = membersByKind(
    [
      coach,
      person('peer', { roles: ['default', 'REMOTECOACH'] }),
      person('Zoe', { roles: ['default', 'COACHEE'] }),
      person('bea'),
      person('quiet', { roles: ['default'] }),
      broken,
    ],
    coach,
  );
  expect([coaches, users, anonymous].map(uids)).toEqual([['peer'], ['broken', 'bea', 'Zoe'], ['quiet']]);
});

test("a team's statistics add the counts, keep the first of anything else, and change no record", () => {
  // The counts add up by key or position: focus is 3 + 4 = 7, and weeks [1] and [2, 5] give [3,
  // 5]. The key toString is there because plain objects inherit a member of that name, which must
  // not be taken for an earlier count.
  const records: unknown[] = [
    { points: { focus: 3 }, top: 'focus', weeks: [1], gap: null },
    undefined,
    { points: { focus: 4, calm: 1 }, top: 'calm', weeks: [2, 5], gap: { x: 1 } },
    { points: { calm: 2, toString: 1 }, top: 7 },
  ];
  // Adding into the first record would go unnoticed in the sum, so a deep copy is kept for
  // comparison.
  const before = structuredClone(records);

  expect(sumInsights(records as never)).toEqual({
    points: { focus: 7, calm: 3, toString: 1 },
    top: 'focus',
    weeks: [3, 5],
    gap: null,
  });
  expect(records).toEqual(before);
});
