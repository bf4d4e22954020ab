/*
 * Runs the account writes against a test cloud and compares the stored documents afterwards. Each
 * cloud test begins with setUp, which writes a client and two teams and signs Kim in, then calls
 * one or two writes with her gateway, and reads the result back through the small helpers. The
 * cloud is shared by the tests, so the expectations rest on setUp putting its documents anew. The
 * test of mayDelete needs no cloud, and the last one covers the search for a person.
 */
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import type { Person, UserRecord } from '@/core/data/records/user';
import { removeOwner } from '@/core/data/user/owners';
import { findUser } from '../insights/UserSearch';
import {
  demoteCoach,
  grantManagement,
  joinTeam,
  mayDelete,
  removeFromTeams,
  removeMembership,
} from './accountWrites';

const cloud = testCloud();
const OWN = '#OWNTEAM1';
const FOREIGN = '#FOREIGN1';

/** Kim owns a team, which is a brand. `owners` are the further ones of hers and of a foreign team. */
async function setUp(fields: UserRecord, owners: string[] = [], roles = ['COACHADMIN']) {
  await cloud.put({
    'users/client': fields,
    [`groups/${OWN}`]: { code: OWN, partnerProgram: true, owner: ['kim', ...owners] },
    [`groups/${FOREIGN}`]: { code: FOREIGN, owner: owners },
  });
  const { gateway, user: kim } = await cloud.person('kim', { roles, ownedGroups: [OWN] });
  // The client is built from the given fields and is not read back. After a write this object
  // still holds the old values, so the tests look at stored() instead.
  return { gateway, kim, client: { ...fields, uid: 'client' } as Person };
}

const stored = () => cloud.document('users/client');
const ownersOf = async (code: string) => (await cloud.document(`groups/${code}`))?.owner;

// In the first row only '$$EXTEND' remains, which does not count as a team, so COACHEE gives way
// to 'default'. In the second a real team remains: the role stays, and so does the code, which was
// not Kim's.
test.each([
  {
    groups: [OWN, '$$EXTEND'],
    code: OWN,
    after: { groups: ['$$EXTEND'], code: 'Code was removed', roles: ['default'], programs: ['default'] },
  },
  {
    groups: [FOREIGN, OWN],
    code: FOREIGN,
    after: { groups: [FOREIGN], code: FOREIGN, roles: ['COACHEE'], programs: ['default'] },
  },
])(
  'a client in $groups is independent after his removal only without a team',
  async ({ after, ...fields }) => {
    const { gateway, client } = await setUp({ ...fields, roles: ['COACHEE'], programs: [OWN] });
    await removeFromTeams(gateway, client, [OWN]);
    expect(await stored()).toEqual(after);
  },
);

// A client who keeps a team gets its code and still has the public content hidden. Without a team
// the code is empty and the content is shown again.
test.each([
  { groups: [OWN, '$$EXTEND'], after: { groups: ['$$EXTEND'], code: '', hidePublicContent: false } },
  { groups: [OWN, FOREIGN], after: { groups: [FOREIGN], code: FOREIGN, hidePublicContent: true } },
])('a client in $groups who loses a membership leaves its brand', async ({ groups, after }) => {
  const branded = { programs: [OWN], programCode: OWN, programLogo: 'logo', hidePublicContent: true };
  const { gateway, client } = await setUp({ groups, code: OWN, ...branded });
  await removeMembership(gateway, client, OWN);
  expect(await stored()).toEqual({ ...after, programs: ['default'] });
});

// joinTeam does not look at the writer's role. What differs is the client: already in a team she
// keeps coachAccess, while with no groups it is set to false.
test.each([
  ['COACHADMIN', [OWN], true],
  ['ADMIN', [], false],
])('whom a %s puts into a team from %j shares her chats with it: %s', async (role, groups, coachAccess) => {
  const { gateway, client } = await setUp({ groups, coachAccess: true }, [], [role]);
  await cloud.change('users/kim', { ownedGroups: [OWN, FOREIGN] });
  await joinTeam(gateway, client, FOREIGN);
  expect(await stored()).toEqual({ groups: [...groups, FOREIGN], coachAccess });
});

test('a new manager is no COACHEE, and can be dismissed before he has taken the code', async () => {
  const { gateway, kim, client } = await setUp({ groups: [OWN], roles: ['COACHEE', 'COACHADMIN'] });

  await grantManagement(gateway, client, OWN);
  expect(await ownersOf(OWN)).toEqual(['kim', 'client']);

  // The client's record has no ownedGroups at this point, only the team's owner list names him.
  // His dismissal must work from that list, and it leaves the role OBSERVE in place.
  await removeOwner(gateway, kim, OWN, client);
  expect(await ownersOf(OWN)).toEqual(['kim']);
  expect(await stored()).toEqual({ groups: [OWN], roles: ['COACHADMIN', 'OBSERVE'] });
});

// A COACHADMIN reaches only her own team, so the foreign one keeps its owner and its brand. An
// ADMIN also goes through the client's teams, and adminPrograms is deleted as a whole. The
// memberships in groups stay either way.
test.each([
  {
    writer: 'COACHADMIN',
    after: { ownedGroups: [FOREIGN], adminPrograms: [FOREIGN] },
    foreignOwners: ['client'],
  },
  { writer: 'ADMIN', after: { ownedGroups: [] }, foreignOwners: [] },
])(
  'a demotion by a $writer takes the teams and brands in reach',
  async ({ writer, after, foreignOwners }) => {
    const both = [OWN, FOREIGN];
    const coach: UserRecord = {
      groups: both,
      ownedGroups: both,
      adminPrograms: both,
      roles: ['REMOTECOACH', 'COACHADMIN'],
    };
    const { gateway, kim, client } = await setUp(coach, ['client'], [writer]);

    await demoteCoach(gateway, kim, client);

    expect(await stored()).toEqual({ groups: both, roles: ['OBSERVE'], ...after });
    expect([await ownersOf(OWN), await ownersOf(FOREIGN)]).toEqual([['kim'], foreignOwners]);
  },
);

// A REMOTECOACH may not delete even with shared chats, and a staff member's data is closed to an
// ADMIN too.
test.each<[UserRecord['roles'], UserRecord, boolean]>([
  [['COACHADMIN'], { coachAccess: true }, true],
  [['COACHADMIN'], {}, false],
  [['REMOTECOACH'], { coachAccess: true }, false],
  [['ADMIN'], {}, true],
  [['ADMIN'], { roles: ['TEAM'] }, false],
])('whether %j may delete %j: %s', (roles, client, may) => {
  expect(mayDelete({ roles }, client)).toBe(may);
});

test('staff find a person by uid or address, and nobody by a path', async () => {
  const { gateway } = await setUp({ email: 'a@example.com' }, [], ['ADMIN']);
  // Spaces around an id are ignored. A text with slashes could otherwise address a document below
  // the user's, such as his rankings.
  const texts = [' client ', 'a@example.com', 'b@example.com', 'client/rankings/program', 'a/b', ''];
  const found = await Promise.all(texts.map((text) => findUser(gateway, text)));
  expect(found).toEqual(['client', 'client', undefined, undefined, undefined, undefined]);
});
