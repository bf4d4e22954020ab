// @vitest-environment jsdom
import { drawAs, pageText, press } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { GoalsList } from './GoalsList';

const cloud = testCloud();

/** Stores a goal that is made on a day in January. All of them are about sleep, and fold under one card. */
const make = (intention: string, day: number) =>
  cloud.put({
    [`usersFollowUps/${intention}`]: {
      userId: 'ulla',
      intention,
      intentClass: 'inform_intention_sleep',
      createdAt: new Date(2031, 0, day),
    },
  });

test.each([
  [false, 'Read', 'Walk'],
  [true, 'Walk', 'Read'],
])('while a list fills (%s) "%s" leads its group, until the person acts', async (isFilling, head, folded) => {
  await make('Read', 1);
  drawAs(
    await cloud.person('ulla'),
    <GoalsList groupItems isFilling={isFilling}>
      What follows
    </GoalsList>,
  );
  expect(pageText()).not.toContain('What follows');
  await expect.poll(pageText).toMatch(/Read.*What follows/);

  await make('Walk', 2);
  await expect.poll(pageText).toContain('Show more');
  expect(pageText()).toContain(head);
  expect(pageText()).not.toContain(folded);

  press('Show more');
  await make('Swim', 3);
  await expect.poll(pageText).toMatch(new RegExp(`${head}.*Swim`));
});
