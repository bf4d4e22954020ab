// @vitest-environment jsdom
import { drawAs, press } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { TeamsQuestion } from './TeamsQuestion';

const cloud = testCloud();

test.each([true, false])(
  'whoever stays in her team shares the chats only if she says so: %s',
  async (isShared) => {
    const asked = { groups: ['#TEAM'], teamsUnconfirmed: true, coachAccess: false };
    drawAs(await cloud.person('ana', asked), <TeamsQuestion />);
    if (isShared) document.querySelector<HTMLInputElement>('[type=checkbox]')?.click();
    press('Stay');

    await expect.poll(() => cloud.document('users/ana')).not.toHaveProperty('teamsUnconfirmed');
    expect(await cloud.document('users/ana')).toMatchObject({ groups: ['#TEAM'], coachAccess: isShared });
  },
);

test('whoever leaves is out of all her teams at once, and keeps a code that is none', async () => {
  const groups = ['#VELMOFORCOACHES', '#HIS', '#HISOTHER'];
  drawAs(await cloud.person('ana', { groups, teamsUnconfirmed: true }), <TeamsQuestion />);
  expect(document.body.textContent).not.toContain('#VELMOFORCOACHES');
  press('Leave');

  await expect.poll(() => cloud.document('users/ana')).toMatchObject({ groups: ['#VELMOFORCOACHES'] });
});
