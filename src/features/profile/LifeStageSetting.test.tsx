// @vitest-environment jsdom
import { drawAs, press } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { LifeStageSetting } from './LifeStageSetting';

const cloud = testCloud();

test('of two stages in a record the one that counts is shown, and the other can be chosen', async () => {
  // Both answers are life stages, so the record holds two at once. 'Executive' is the one whose
  // button reads 'Leader'.
  const person = await cloud.person('ana', { onboardingResponses: ['Executive', 'Student'] });
  drawAs(person, <LifeStageSetting user={person.user} />);
  // Collecting every pressed button proves that exactly one is pressed, not merely that the right
  // one is.
  const chosen = [...document.querySelectorAll('[aria-pressed="true"]')].map((button) => button.textContent);
  expect(chosen).toEqual(['Leader']);

  press('Student');
  // The click does not wait for the write, hence the polling. The array must match in length too,
  // so 'Executive' has to be gone.
  await expect.poll(() => cloud.document('users/ana')).toMatchObject({ onboardingResponses: ['Student'] });
});
