/*
 * Runs createTeam against a test cloud and checks what ends up in the group, the user and the
 * sign-up code. The sign-up code is polled, because createTeam itself writes just the group and
 * the user and the code's document follows later. Several tests create the same CODE, so each
 * needs a cloud without the teams of the one before.
 */
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { update } from '@/core/data/gateway/database';
import { deactivateTeam } from '@/core/data/user/owners';
import { CODE_TAKEN, createTeam, TOO_SHORT } from './newTeam';

const cloud = testCloud();
const CODE = '#RIVERTEAM';
const draft = { name: 'River Team', code: CODE };
const coachWith = (fields = {}) =>
  cloud.person('kim', {
    username: 'Kim Lee',
    roles: ['REMOTECOACH'],
    currentLeadershipQuality: 'trust',
    ...fields,
  });

test("a team's code opens sign-ups, follows its settings, and ends with it", async () => {
  // Neither pool is the public one, so firstPool takes the first, and the sign-up code below
  // carries #MINE alone.
  const { gateway, user } = await coachWith({ programs: ['#MINE', '#OTHER'] });
  const signupCode = () => cloud.document(`signupCodes/${CODE}`);

  // The draft has no partnerProgram, so the group is named after the first word of the username:
  // 'Kim Lee' gives 'Kim Teams'.
  await createTeam(gateway, user, draft);
  expect(await cloud.document(`groups/${CODE}`)).toMatchObject({ owner: ['kim'], parentGroup: 'Kim Teams' });
  expect(await cloud.document('users/kim')).toMatchObject({ ownedGroups: [CODE] });
  await expect.poll(signupCode).toMatchObject({
    newUser: { groups: [CODE], programs: ['#MINE'], roles: ['OBSERVE'], currentLeadershipQuality: 'trust' },
    addingCode: { groups: [CODE, '$$EXTEND'] },
  });

  await update(gateway.group(CODE), { roles: ['COACHEE'], primingDay: 'fri', programTitle: 'No brand' });
  await expect.poll(signupCode).toMatchObject({ newUser: { roles: ['COACHEE'], primingDay: 'fri' } });
  // A plain read is enough here: the poll above has already seen the same update arrive.
  expect(await signupCode()).not.toHaveProperty('programTitle');

  // `user` was read before the team existed, so the owned code is added by hand.
  await deactivateTeam(gateway, { ...user, ownedGroups: [CODE] }, CODE);
  await expect.poll(signupCode).toBeUndefined();
  expect(await cloud.document(`groups/${CODE}`)).toMatchObject({ active: false, owner: [] });
  expect(await cloud.document('users/kim')).toMatchObject({ ownedGroups: [] });
});

test('a brand makes its founder a creator, and its code carries the branding', async () => {
  const { gateway, user } = await coachWith({ programs: ['default'] });
  await createTeam(gateway, user, { ...draft, partnerProgram: true });

  // A brand gets the coach's pools plus its own code, in this order, both as its programs and as
  // programMinPrograms.
  const programs = ['default', CODE];
  expect(await cloud.document('users/kim')).toMatchObject({
    programCode: CODE,
    adminPrograms: [CODE],
    programs,
  });
  await expect
    .poll(() => cloud.document(`signupCodes/${CODE}`))
    .toMatchObject({
      programSubTitle: 'River Team',
      programMinPrograms: programs,
      newUser: { programCode: CODE },
    });
});

test("a team inherits the settings of its coach's brand, but not the brand itself", async () => {
  const brand = {
    partnerProgram: true,
    programTitle: 'Acme',
    programLogo: '-',
    programs: ['#ACME2024'],
    ctaText: 'Go!',
  };
  // Has to be stored before createTeam, which reads the brand inside its transaction.
  await cloud.put({ 'groups/#ACME2024': brand });
  const { gateway, user } = await coachWith({ programCode: '#ACME2024' });
  await createTeam(gateway, user, { ...draft, inherits: true });

  // The brand has no `roles`, so the team keeps its own default, while programs and ctaText come
  // from the brand.
  const team = await cloud.document(`groups/${CODE}`);
  expect(team).toMatchObject({
    programCode: '#ACME2024',
    programs: ['#ACME2024'],
    ctaText: 'Go!',
    roles: ['OBSERVE'],
  });
  // The logo '-' does not count as filled. onboardingRequired is copied even where the brand lacks
  // it, which removes the default of true.
  for (const field of ['partnerProgram', 'programTitle', 'programLogo', 'onboardingRequired']) {
    expect(team).not.toHaveProperty(field);
  }
});

// The limits are 4 characters for the name and 8 for the code: 'Abc' has 3, and '#ABCDEF' has 7
// with its #. #OWNALREADY is found as a group, whereas #SIGNUPCODE has no group and is refused by
// the database rules.
test.each([
  ['Abc', CODE, TOO_SHORT],
  ['River', '#ABCDEF', TOO_SHORT],
  ['River', '#OWNALREADY', CODE_TAKEN],
  ['River', '#SIGNUPCODE', CODE_TAKEN],
])('a team %s with the code %s is refused', async (name, code, message) => {
  const own = { code: '#OWNALREADY', owner: ['kim'], title: 'First' };
  await cloud.put({ 'groups/#OWNALREADY': own, 'signupCodes/#SIGNUPCODE': {} });
  const { gateway, user } = await coachWith();

  await expect(createTeam(gateway, user, { name, code })).rejects.toThrow(message);
  // The earlier team is unchanged and still the only one, so a refused attempt leaves nothing
  // behind.
  expect(await cloud.collection('groups')).toEqual([{ ...own, id: own.code }]);
});
