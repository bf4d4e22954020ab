/*
 * Checks what becomes of a person's programs and look when she leaves the team `#BRAND`. Each row
 * changes the same member a little, the teams are stored around her, and her whole record is
 * compared afterwards.
 */
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import type { UserRecord } from '../records/user';
import { leaveTeams } from './leaveTeams';

const cloud = testCloud();

const LOOK = { programCode: '#BRAND', programLogo: 'https://example.com/logo.png' };
const plan = { currentCategory: 'BRAND_lead', currentLeadershipQuality: 'BRAND_hear.listening' };
const member: UserRecord = { ...LOOK, ...plan, programs: ['#BRAND', '#PICKED'], groups: ['#BRAND'] };
/**
 * `#BRAND` has ended and `default` is added. `#PICKED` stays because its owner, lee, does not own
 * the team she leaves. The look is absent, so the comparison also proves that it was deleted.
 */
const out = { programs: ['#PICKED', 'default'] };

// A remaining team that names `#BRAND`, as its look or among its programs, keeps the edition, and
// so does `adminPrograms`. What was assigned by hand ends only when no team remains: `#GIVEN` goes
// in the sixth row but survives beside `#PLAIN` in the last.
test.each<[string, UserRecord, UserRecord]>([
  ['of a brand', { hidePublicContent: true }, { ...out, hidePublicContent: false }],
  ['of a brand, as its creator', { adminPrograms: ['#BRAND'] }, { ...LOOK, programs: member.programs }],
  [
    'beside a team of the same brand',
    { groups: ['#BRAND', '#SISTER'] },
    { ...LOOK, programs: member.programs },
  ],
  [
    'beside a team with its programs',
    { groups: ['#BRAND', '#POOL'] },
    { ...LOOK, programs: member.programs },
  ],
  ['beside a team of its own kind', { groups: ['#BRAND', '#PLAIN'] }, out],
  ['whose brand was assigned by hand', { ...LOOK, programCode: '#GIVEN' }, out],
  ['whose coach has assigned another of his', { programs: ['#BRAND', '#PICKED', '#HISTOO'] }, out],
  [
    'beside the one that a brand was assigned for',
    { programCode: '#GIVEN', groups: ['#BRAND', '#PLAIN'] },
    { ...LOOK, ...out, programCode: '#GIVEN' },
  ],
])('who leaves a team %s', async (_, own, expected) => {
  const { groups = [], ...fields } = { ...member, ...own };
  await cloud.put({
    'groups/#BRAND': { programCode: '#BRAND', programs: ['#BRAND', 'default'], owner: ['kim'] },
    'groups/#HISTOO': { code: '#HISTOO', owner: ['lee', 'kim'] },
    'groups/#PICKED': { code: '#PICKED', owner: ['lee'] },
    'groups/#SISTER': { programCode: '#BRAND' },
    'groups/#POOL': { programs: ['#BRAND'] },
    'groups/#PLAIN': { programs: ['default'], programCode: { no: 'text' } },
  });
  const { gateway, user } = await cloud.person('una', { ...fields, groups });

  // An empty object is still an answer, so the record is written; `undefined` would stop
  // `leaveTeams` before any change.
  await leaveTeams(gateway, 'una', ['#BRAND'], () => ({}));

  const { adminPrograms } = fields;
  expect(await cloud.document('users/una')).toEqual({
    ...plan,
    ...expected,
    ...(adminPrograms && { adminPrograms }),
    email: user.email,
    roles: user.roles,
    groups: groups.filter((code) => code !== '#BRAND'),
  });
});
