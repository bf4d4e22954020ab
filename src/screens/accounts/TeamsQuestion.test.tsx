// @vitest-environment jsdom
import { drawAs, pageText, press } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { CoachCodeSettings } from './codes/CoachCodeSettings';
import { TeamsQuestion } from './TeamsQuestion';

const cloud = testCloud();

test('teams and brands are named by their titles, and whoever stays goes on sharing her chats', async () => {
  await cloud.put({
    'groups/#LENALEADS': { title: 'Lena Leads' },
    'groups/#NORTHERN': { title: { no: 'text' } },
  });
  const hers = { groups: ['#LENALEADS'], programCode: '#NORTHERN', coachAccess: true };
  drawAs(await cloud.person('ana', { ...hers, teamsUnconfirmed: true }), <TeamsQuestion />);
  await expect
    .poll(pageText)
    .toContain(
      'These teams can see your profile and goals: Lena Leads (#LENALEADS)If you stay, they can also read',
    );
  expect(pageText()).toContain('These brands choose what you are offered: #NORTHERN');
  press('Stay');

  await expect.poll(() => cloud.document('users/ana')).not.toHaveProperty('teamsUnconfirmed');
  expect(await cloud.document('users/ana')).toMatchObject(hers);
});

test('who has put the question off shares nothing, and is asked again when she wants to', async () => {
  const hers = { groups: ['#HERS'], coachAccess: true, teamsUnconfirmed: true };
  drawAs(
    await cloud.person('ana', hers),
    <>
      <CoachCodeSettings />
      <TeamsQuestion />
    </>,
  );
  const sharing = () => document.querySelector<HTMLInputElement>('[role=switch]');
  document
    .querySelector('[role=dialog]')
    ?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
  await expect.poll(pageText).not.toContain('Do you want to stay?');
  expect(sharing()?.checked).toBe(false);
  expect(pageText()).not.toContain('Can read your chats');

  sharing()?.click();
  await expect.poll(pageText).toContain('If you stay, they can also read your AI chats.');
});

test('whoever leaves is out of all her teams at once, and keeps a code that is none', async () => {
  const groups = ['#VELMOFORCOACHES', '#HIS', '#HISOTHER'];
  drawAs(await cloud.person('ana', { groups, teamsUnconfirmed: true }), <TeamsQuestion />);
  expect(document.body.textContent).not.toContain('#VELMOFORCOACHES');
  press('Leave');

  await expect.poll(() => cloud.document('users/ana')).toMatchObject({ groups: ['#VELMOFORCOACHES'] });
});

test('whoever leaves a brand that she never chose sees nothing of it any more', async () => {
  const hers = {
    currentLeadershipQuality: 'trust',
    additionalLeadershipQuality1: 'calm',
    roles: ['default'],
  };
  const planted = {
    programCode: '#HISBRAND',
    programLogo: 'https://his.example/logo.png',
    programs: ['#HISBRAND'],
    hidePublicContent: true,
    adminPrograms: ['#HISBRAND'],
    currentCategory: 'HISBRAND_lead',
    additionalLeadershipQuality2: 'HISBRAND_grow.focus',
    contentBookmarked: ['hers', 'LQY5ETJN4kUbGv8Rt72i_HISBRAND'],
    teamsUnconfirmed: true,
  };
  drawAs(await cloud.person('ana', { ...hers, ...planted }), <TeamsQuestion />);
  expect(pageText()).not.toContain('These teams');
  press('Leave');

  await expect.poll(() => cloud.document('users/ana')).not.toHaveProperty('programCode');
  expect(await cloud.document('users/ana')).toEqual({
    email: 'ana@example.com',
    roles: ['default'],
    adminPrograms: ['#HISBRAND'],
    programs: ['default'],
    currentCategory: 'priority',
    currentLeadershipQuality: 'focus',
    additionalLeadershipQuality1: 'calm',
    contentBookmarked: ['hers'],
    hidePublicContent: false,
    coachAccess: false,
    teamsUnconfirmed: true,
  });
});
