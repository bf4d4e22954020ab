/*
 * Checks the coach's changes to goals against a test database. Each test stores a client with some
 * goals, acts as a coach who owns the client's team, and reads the result back through the same
 * query and filter as the screen. Order, hiding and stored fields are therefore tested together.
 */
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { getAll } from '@/core/data/gateway/database';
import type { Goal } from '@/features/goals/Goal';
import { archiveGoal, markUrgent, moveAbove, recentGoals, setCoachGoal, shownGoals } from './coachGoals';

const cloud = testCloud();
/**
 * The quality has a variant after the dot, so the expected 'keel' shows that it is stripped before
 * it is stored.
 */
const client = {
  uid: 'client',
  groups: ['#TEAM'],
  currentCategory: 'lead',
  currentLeadershipQuality: 'keel.calm',
  additionalLeadershipQuality2: 'trust',
};
/**
 * The empty description brings in the default question that FROM_COACH expects.
 */
const draft = { context: 'people', text: 'Ask for feedback daily', description: '' };
const FROM_COACH = { message: draft.text, question: 'New Goal from your Coach' };

/**
 * The ids are chosen by the test, and `userId` is filled in for each goal. `shown` asks the
 * database anew at each call, so it sees the writes made in between.
 */
async function coachOf(goals: Record<string, object>) {
  const records = Object.entries(goals).map(([id, goal]) => [
    `usersFollowUps/${id}`,
    { userId: 'client', ...goal },
  ]);
  await cloud.put({ 'users/client': client, ...Object.fromEntries(records) });
  const { gateway } = await cloud.person('kim', { ownedGroups: ['#TEAM'] });
  return { gateway, shown: async () => shownGoals(await getAll(recentGoals(gateway, 'client'))) };
}

/**
 * A higher number is a later day, and so a higher place in the list.
 */
const day = (number: number) => ({ createdAt: new Date(2024, 0, number) });

test("a goal in a new context is filed under the client's plan", async () => {
  const { gateway, shown } = await coachOf({
    other: { ...day(1), intentClass: 'inform_intention_priority' },
  });
  await setCoachGoal(gateway, client, draft);

  expect(await shown()).toMatchObject([
    {
      ...FROM_COACH,
      intentClass: 'inform_intention_people',
      leadership_category: 'lead',
      leadership_quality: ['keel', 'trust'],
    },
    { id: 'other' },
  ]);
});

const OWN_WORDS = { date: '2024-01-01 Mon 08:00:00', message: 'I made peace with Ben' };

// Both rows expect the same archive: words not yet in it are added, and words already there are
// not added twice.
test.each([[[]], [[OWN_WORDS]]])(
  "a goal that takes over an older one starts open, and keeps the client's words once (archive %j)",
  async (activityArchive) => {
    const status = { done: true, onTrack: true, hide: true };
    const { gateway, shown } = await coachOf({
      old: {
        ...day(1),
        ...OWN_WORDS,
        ...status,
        activityArchive,
        intentClass: 'inform_accomplishment_people',
      },
    });
    await setCoachGoal(gateway, client, draft);

    const goals = await shown();
    expect(goals).toMatchObject([
      {
        id: 'old',
        message: draft.text,
        done: false,
        onTrack: false,
        activityArchive: [OWN_WORDS, FROM_COACH],
      },
    ]);
    // `createdAt` has moved to the time of the change, so the first time must be found in
    // `createdAtInit`.
    expect(goals[0]?.createdAtInit?.toDate()).toEqual(day(1).createdAt);
  },
);

test('goals move up by one place or to the top, and archived ones leave the list', async () => {
  const { gateway, shown } = await coachOf({ a: day(4), b: day(3), c: day(2), d: day(1) });
  const order = async () => (await shown()).map(({ id }) => id).join('');
  // Read once, before any move. That is enough for `moveAbove`, which needs the time of `b`, and
  // `b` has not moved.
  const [a, b, c, d] = (await shown()) as [Goal, Goal, Goal, Goal];

  // `c` gets the time of `b` plus a second, which is still before `a`: hence 'acbd'. Then `d`
  // takes the current time and comes first, and `a` is hidden, which leaves 'dcb'.
  await moveAbove(gateway, c, b);
  expect(await order()).toBe('acbd');
  await markUrgent(gateway, d);
  await archiveGoal(gateway, a);
  expect(await order()).toBe('dcb');
});
