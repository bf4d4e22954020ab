// @vitest-environment jsdom
import { drawAs, pageText, press } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import type { Role } from '@/core/data/records/user';
import { RemoveClient } from './RemoveClient';

const cloud = testCloud();
/**
 * Both the client's group and the coach's own group, so the client is one the coach can remove.
 */
const TEAM = '#HARBOR2024';

// The client's data is the same in both rows and only the role differs. With 'default' the name
// must be cut after nine letters and the address replaced by "Anonymous".
test.each<[string, Role, string, string]>([
  ['a client', 'COACHEE', 'Maximilian Berg', 'max@example.com'],
  ['an anonymous one, but shows no more than elsewhere', 'default', 'Maximilia*****', 'Anonymous'],
])('each question before a loss names %s', async (_, role, name, address) => {
  const client = {
    uid: 'max',
    username: 'Maximilian Berg',
    email: 'max@example.com',
    roles: [role],
    groups: [TEAM],
    coachAccess: true,
  };
  // The coach is an admin and owns the team.
  const coach = await cloud.person('kim', { roles: ['ADMIN'], ownedGroups: [TEAM] });
  drawAs(coach, <RemoveClient user={client} ownCodes={[TEAM]} onRemoved={() => {}} />);
  for (const [button, question] of [
    ['Remove user', 'Really remove the user from your teams?'],
    ['Delete User', 'Really delete the user?'],
  ] as const) {
    // Each question is opened and then declined, so the client is still there for the second
    // button.
    press(button);
    expect(pageText()).toContain(`${question}${name}Email:\u00a0${address}`);
    press('Disagree');
    // Polled, because the question may take a moment to leave the page after the press.
    await expect.poll(pageText).not.toContain(question);
  }
});
