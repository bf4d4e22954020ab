import { testCloud } from '@testing/testCloud';
import { describe, expect, test } from 'vitest';
import type { SignupCodeRecord } from '@/core/data/records/signupCode';
import type { UserRecord } from '@/core/data/records/user';
import { addCoachCode } from './addCoachCode';
import { applySignupCode } from './applySignupCode';
import { formatSignupCode } from './formatSignupCode';
import { removeTeam } from './removeTeam';

test.each([
  [' team-42 ', '#TEAM42'],
  ['fußball', '#FUSSBALL'],
  ['#', '#'],
  ['  ', ''],
  ['a/../users/u', '#AUSERSU'],
])('typing "%s" gives the code "%s"', (typed, code) => {
  expect(formatSignupCode(typed)).toBe(code);
});

const extending = { addingCode: { groups: ['#B', '#A', '$$EXTEND'] } };
const coachless = { addingCode: { groups: ['#VELMOFORTEAMS', '$$EXTEND'] } };
/** Her new team reads no chats, with whomever she has shared them before. */
const UNSHARED = { coachAccess: false };
const branded = { code: '#B', programTitle: 'Brand', addingCode: {} };

test.each<[string, UserRecord, SignupCodeRecord, UserRecord]>([
  ['unites a marked list', { groups: ['#A'] }, extending, { groups: ['#A', '#B'], ...UNSHARED }],
  ['keeps the marker where there was no list', {}, extending, { ...extending.addingCode, ...UNSHARED }],
  [
    'replaces an unmarked list',
    { groups: ['#A'] },
    { addingCode: { groups: ['#B'] } },
    { groups: ['#B'], ...UNSHARED },
  ],
  ['of her own teams shares on', { groups: ['#B', '#A'] }, extending, { groups: ['#B', '#A'] }],
  ['without a coach shares on', { groups: ['#A'] }, coachless, { groups: ['#A', '#VELMOFORTEAMS'] }],
  ['brands somebody without a code', { code: '' }, branded, { code: '#B', programCode: '#B' }],
  ['leaves the brand of an earlier code', { code: '#A' }, branded, {}],
  ['does nothing without a map', {}, { code: '#B', programTitle: 'Brand' }, {}],
])('a code %s', (_, user, code, changes) => {
  expect(applySignupCode(user, code)).toEqual(changes);
});

describe('with the cloud', () => {
  const cloud = testCloud();

  test('a code neither gives nor takes what only staff may hold', async () => {
    const { gateway, user } = await cloud.person('tess', { roles: ['TEAM'], code: '#OLD' });
    const addingCode = {
      roles: ['COACHEE', 'ADMIN'],
      ownedGroups: ['#X'],
      adminPrograms: ['x'],
      news: 'Hello',
      groups: ['#NEW'],
    };
    await cloud.put({ 'signupCodes/#NEW': { addingCode } });

    await addCoachCode(gateway, user, '#NEW');

    expect(await cloud.document('users/tess')).toEqual({
      email: user.email,
      code: '#NEW',
      roles: ['COACHEE', 'TEAM'],
      groups: ['#NEW'],
      coachAccess: false,
    });
  });

  test.each([
    ['#A', 'This code is invalid'],
    ['#AB', 'This code does not exist or is not valid anymore'],
    ['#A/B/C', 'This code does not exist or is not valid anymore'],
  ])('the code %s is turned down', async (code, message) => {
    const { gateway, user } = await cloud.person('una');
    await expect(addCoachCode(gateway, user, code)).rejects.toThrow(message);
  });

  const member = {
    roles: ['COACHEE'],
    code: '#A',
    programs: ['a'],
    coachAccess: true,
    groupCompetitionId: 'c',
  };

  test('who leaves the only team is out of its reach, and an ordinary user again', async () => {
    const { gateway, user } = await cloud.person('una', { ...member, groups: ['#A', '$$EXTEND'] });
    await removeTeam(gateway, user, '#A');
    expect(await cloud.document('users/una')).toEqual({
      email: user.email,
      roles: ['default'],
      code: '',
      programs: ['a', 'default'],
      groups: ['$$EXTEND'],
      coachAccess: false,
    });
  });

  test.each([
    ['#A', '#B'],
    ['#B', '#A'],
  ])('who leaves %s keeps everything else, and names the team that remains', async (left, remaining) => {
    const { gateway, user } = await cloud.person('una', { ...member, groups: ['#A', '#B'] });
    await removeTeam(gateway, user, left);
    expect(await cloud.document('users/una')).toMatchObject({
      ...member,
      groups: [remaining],
      code: remaining,
    });
  });
});
