import { BOT_DOCUMENTS } from '@cloud/seed/bot/botDocuments';
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { serverTimestamp, set, update } from '@/core/data/gateway/database';

const cloud = testCloud();

const week = (...means: (number | string)[]) => ({
  currentWeek: { weekdaySummary: means.map((meanMeasurement) => ({ meanMeasurement })) },
});

test('a mood renews the week under which the journal files its chat', async () => {
  const { gateway } = await cloud.person('ulla', { timezone: 'America/Los_Angeles' });
  const chat = (dialogueType: string, time: string, measurement?: number, userId = 'ulla') => ({
    ...{ userId, coachId: 'agent', dialogueType, measurement },
    createdAt: new Date(`2024-03-${time}:00-08:00`),
  });
  await cloud.put({
    'dialogues/weekBefore': chat('priming', '02T08:00', 1),
    'dialogues/sunday': chat('priming', '03T08:00', 4),
    'dialogues/sundayAgain': chat('priming', '03T09:00', 5),
    'dialogues/stranger': chat('priming', '04T08:00', 1, 'vera'),
    'dialogues/noMood': chat('reflection', '05T20:00'),
    // In the small hours of Sunday it is still Saturday's reflection.
    'dialogues/late': chat('reflection', '10T01:00'),
  });
  await update(gateway.dialogue('late'), { measurement: 2 });

  await expect
    .poll(() => cloud.document('insights/ulla/archive/2024-03-09'))
    .toEqual({
      insightsPriming: week('-', 4.5, '-', '-', '-', '-', '-'),
      insightsReflection: week(2, '-', '-', '-', '-', '-', '-'),
    });
});

test('a mood stays on its day when its person travels on', async () => {
  const { gateway } = await cloud.person('ulla', { timezone: 'America/Los_Angeles' });
  const chat = { userId: 'ulla', coachId: 'agent', dialogueType: 'priming' };
  await cloud.put({
    // Tuesday morning in Sydney, and Monday's noon in Los Angeles.
    'dialogues/sydney': {
      ...chat,
      measurement: 5,
      timezone: 'Australia/Sydney',
      createdAt: new Date('2024-03-04T20:00Z'),
    },
    'dialogues/unknown': {
      ...chat,
      measurement: 3,
      timezone: 'UTC',
      createdAt: new Date('2024-03-07T03:00Z'),
    },
    'dialogues/latest': {
      ...chat,
      timezone: 'America/Los_Angeles',
      createdAt: new Date('2024-03-07T16:00Z'),
    },
  });
  await update(gateway.dialogue('latest'), { measurement: 1 });

  await expect
    .poll(() => cloud.document('insights/ulla/archive/2024-03-09'))
    .toMatchObject({ insightsPriming: week('-', '-', '-', 5, 3, 1, '-') });
});

test('a goal that comes without a class gets that of its topic, and one with a class keeps it', async () => {
  await cloud.put(BOT_DOCUMENTS);
  const { gateway } = await cloud.person('ulla');
  const goal = {
    userId: 'ulla',
    createdAt: serverTimestamp(),
    intention: 'I will focus on one task until noon',
  };
  await set(gateway.journeyFollowUpAction('ofCoach'), { ...goal, intentClass: 'inform_intention_sleep' });
  await set(gateway.journeyFollowUpAction('ofTip'), goal);

  await expect
    .poll(() => cloud.document('usersFollowUps/ofTip'))
    .toMatchObject({ intentClass: 'inform_intention_work_focus', intentSet: true });
  expect(await cloud.document('usersFollowUps/ofCoach')).toMatchObject({
    intentClass: 'inform_intention_sleep',
  });
});
