// @vitest-environment jsdom
import { drawAs, pageText, press } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { CoachCodeSettings } from './CoachCodeSettings';

const cloud = testCloud();

test.each(['COACHEE', 'default', 'REMOTECOACH'])(
  'a member with the role %s learns that she is coached, and can leave',
  async (role) => {
    drawAs(await cloud.person('una', { roles: [role], groups: ['#TEAM'] }), <CoachCodeSettings />);
    expect(pageText()).toContain('a coach has access to your profile');
    expect(pageText()).toContain("Your teams can't read your chats.");
    press('Leave the team #TEAM');
    press('Remove');
    await expect.poll(() => cloud.document('users/una')).toMatchObject({ groups: [] });
  },
);

// The third is a code that the app itself gives to coaches.
test.each([[], ['$$EXTEND'], ['#VELMOFORCOACHES']])(
  'who is in no team reads of none: %s',
  async (...groups) => {
    drawAs(await cloud.person('una', { groups, coachAccess: true }), <CoachCodeSettings />);
    expect(pageText()).not.toContain('a coach has access');
  },
);
