// @vitest-environment jsdom
import { draw, press } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { GatewayContext } from '@/core/data/gateway/GatewayContext';
import { LifeStageSetting } from './LifeStageSetting';

const cloud = testCloud();

test('of two stages in a record the one that counts is shown, and the other can be chosen', async () => {
  const { gateway, user } = await cloud.person('ana', { onboardingResponses: ['Executive', 'Student'] });
  draw(
    <GatewayContext value={gateway}>
      <LifeStageSetting user={user} />
    </GatewayContext>,
  );
  const chosen = [...document.querySelectorAll('[aria-pressed="true"]')].map((button) => button.textContent);
  expect(chosen).toEqual(['Leader']);

  press('Student');
  await expect.poll(() => cloud.document('users/ana')).toMatchObject({ onboardingResponses: ['Student'] });
});
