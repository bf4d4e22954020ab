/*
 * Pins down which tabs a role gets, in what order and which opens first, and whom a coach can
 * write to. The inboxes are flattened into one text, so that order, key and `isCoach` are compared
 * at once.
 */
import { expect, test } from 'vitest';
import type { Person, Role, SessionUser } from '@/core/data/records/user';
import { clientName } from '@/features/support/teams/clientName';
import { clientsAmong, inboxesOf } from './inboxes';

const TEAMS = [{ code: '#A', owner: ['kim'] }, { code: '#B', owner: ['kim'] }, { code: '$$EXTEND' }];

// A member lands on the last team, '#B', a coach on the service. Only the admin has the service
// "as coach".
test.each<[Role, typeof TEAMS, string, string]>([
  ['default', [], 'Latest | default', 'default'],
  ['COACHEE', TEAMS, 'Latest | #A | #B | default', '#B'],
  ['REMOTECOACH', TEAMS, 'Latest as coach | #A as coach | #B as coach | default', 'default'],
  ['ADMIN', [], 'Latest as coach | default as coach', 'default'],
])('the tabs for the role %s', (role, teams, tabs, landsOn) => {
  const { inboxes, first } = inboxesOf({ uid: 'kim', roles: [role] } as SessionUser, teams);
  expect(inboxes.map(({ groupId, isCoach }) => (isCoach ? `${groupId} as coach` : groupId)).join(' | ')).toBe(
    tabs,
  );
  expect(first).toBe(landsOn);
});

test('a coach is offered neither deleted accounts nor the full names of anonymous ones', () => {
  const kim: Person = { uid: 'kim', username: 'Kim', roles: ['REMOTECOACH'] };
  const members: Person[] = [
    kim,
    { uid: 'a', username: 'Ulla Berg/Sales', roles: ['COACHEE'] },
    { uid: 'b', username: 'Maximilian Roth', roles: ['default'] },
    { uid: 'c', username: 'DELETED ACCOUNT', email: 'DELETED ACCOUNT', roles: ['COACHEE'] },
    { uid: 'd', username: 'Half a record' },
  ];
  // Kim is left out as the coach, 'c' as deleted and 'd' for lack of roles.
  expect(clientsAmong(members, kim).map(clientName)).toEqual(['Ulla Berg', 'Maximilia*****']);
});
