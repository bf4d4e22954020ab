/*
 * Checks how profile changes are cleaned and stored: names and visions as pure text rules, visions
 * and life stages against a test cloud. The cloud tests create people, act through their gateways
 * and then read the written documents back. Diary messages are polled for, as they may arrive
 * after the awaited call has returned.
 */
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { chooseLifeStage } from './chooseLifeStage';
import { filterName, nameToStore } from './nameRules';
import { fitVision, saveVision } from './vision/saveVision';

const cloud = testCloud();
/**
 * Keeps what the person said and drops the coach's questions.
 */
const answers = async () =>
  (await cloud.collection('messages')).filter(({ isCoach }) => !isCoach).map(({ message }) => message);

// The middle column is the text while typing, where a trailing space must survive so that a second
// word can follow; storing trims it. Undefined means that there is nothing to store: "a" is too
// short, and "Ana" is the name already. Forty letters are cut to thirty.
test.each([
  ['anna-maria 2', 'Anna-maria ', 'Anna-maria'],
  ["éloïse d'Arc ’t", "Éloïse d'Arc ’t", "Éloïse d'Arc ’t"],
  ['प्रिया', 'प्रिया', 'प्रिया'],
  [' <bo>', ' bo', 'Bo'],
  ['a'.repeat(40), `A${'a'.repeat(29)}`, `A${'a'.repeat(29)}`],
  ['a', 'a', undefined],
  ['a ', 'A ', undefined],
  ['42', '', undefined],
  ['ana', 'Ana', undefined],
])('Ana types %j, sees %j and stores %j', (typed, shown, stored) => {
  expect(filterName(typed)).toBe(shown);
  expect(nameToStore(shown, 'Ana')).toBe(stored);
});

// 161 characters become 156 plus three dots. Each star takes two UTF-16 units, so a cut by string
// length would end elsewhere and could split one.
test('a vision is cut only beyond 160 characters, and never inside one', () => {
  expect(fitVision('x'.repeat(160))).toHaveLength(160);
  expect(fitVision(`x${'🌟'.repeat(160)}`)).toBe(`x${'🌟'.repeat(155)}...`);
});

test('each vision is a choice and a diary entry, and the day keeps the last as its measurement', async () => {
  const { gateway, user } = await cloud.person('ana', { currentLeadershipQuality: 'focus' });
  await saveVision(gateway, user, 'Lead a calm team');
  await saveVision(gateway, user, 'Write my first book');

  expect(await cloud.document('users/ana')).toMatchObject({
    achievementGoal: 'Write my first book',
    hasOwnVision: true,
  });
  const choice = { origin: 'goalchangedialogue', currentLeadershipQuality: 'focus' };
  expect(await cloud.collection('users/ana/topics')).toMatchObject([choice, choice]);
  // `toMatchObject` also compares the length of arrays, so this proves that the second vision
  // replaced the first under the same dated id.
  expect(await cloud.collection('insights/ana/assessments')).toMatchObject([
    { id: expect.stringMatching(/^\d{4}-\d\d-\d\d_goals_achievementGoal$/), comment: 'Write my first book' },
  ]);
  // Sorted, because the order in which the messages come back isn't part of the promise.
  await expect
    .poll(async () => (await answers()).sort())
    .toEqual(['Lead a calm team', 'Write my first book']);
});

test('a life stage replaces the earlier one, and reaches the diary only when the person chose it', async () => {
  const { gateway, user } = await cloud.person('ana', {
    onboardingResponses: ['Student', 'Yes'],
    groups: ['#TEAM'],
  });
  const coach = await cloud.person('cleo', { ownedGroups: ['#TEAM'] });
  // The coach acts on the person's record here. The final check for a single answer shows that
  // this call left none in the diary.
  await chooseLifeStage(coach.gateway, user, 'Teenager', true);
  expect(await cloud.document('users/ana')).toMatchObject({ onboardingResponses: ['Yes', 'Teenager'] });

  await chooseLifeStage(gateway, user, 'Executive');
  // "Yes" answers another question and has to survive both replacements.
  expect(await cloud.document('users/ana')).toMatchObject({ onboardingResponses: ['Yes', 'Executive'] });
  await expect.poll(answers).toEqual(['I am a leader, executive, or entrepreneur']);
  expect(await cloud.collection('appErrors')).toEqual([]);
});
