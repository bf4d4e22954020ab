/*
 * Tests the writes of intentWrites against a test cloud. Each test puts its records, calls a write
 * with the gateway of a team member, and reads the stored document back. They cover the limit for
 * a clean intent, a move followed by a new figure, and which intents a copy reaches.
 */
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import type { IntentRecord } from '@/core/data/records/training';
import { copyIntentText, moveAside, storeAccuracy } from './intentWrites';

const cloud = testCloud();
/**
 * The writes go through the gateway of a person with the TEAM role.
 */
const staff = async () => (await cloud.person('tess', { roles: ['TEAM'] })).gateway;
const intent = (id: string) => cloud.document<IntentRecord>(`agent_responses/${id}`);

// 0.70 lies on the limit and is not enough. In the last row the figure would do, but a bad example
// stands against it.
test.each([
  ['0.71', {}, true],
  ['0.70', {}, false],
  ['0.90', { examplesBad: ['x'] }, false],
])('a figure of %s on %j makes clean %s', async (figure, fields, clean) => {
  // The older figure must survive a write for another tense. Being low, it also shows that just
  // the new figure counts for `clean`.
  await cloud.put({ 'agent_responses/a': { accuracy: { examples: '0.10' }, ...fields } });
  await storeAccuracy(await staff(), 'a', 'examplesPast', figure);
  expect(await intent('a')).toMatchObject({ clean, accuracy: { examples: '0.10', examplesPast: figure } });
});

test('an example that the same check has moved aside keeps the intent from being clean', async () => {
  await cloud.put({ 'agent_responses/a': { examples: ['x', 'y'] } });
  const gateway = await staff();
  // The same order as in a check: examples move first, the figure follows. 0.90 alone would make
  // the intent clean, so the moved example must be seen.
  await moveAside(gateway, 'a', 'x', 'examples', 'examplesFalse');
  await storeAccuracy(gateway, 'a', 'examples', '0.90');
  expect(await intent('a')).toMatchObject({ examples: ['y'], examplesFalse: ['x'], clean: false });
});

// Without overwrite, the sister keeps her own text and category and gains the missing title. With
// it, the text is replaced, and the category goes because the source has none.
test.each([
  [false, { intentText: 'Own', intentTitle: 'Team', category: 'own' }],
  [true, { intentText: 'Text', intentTitle: 'Team' }],
])('copying with overwrite %s reaches the active intents of the same path', async (overwrite, fields) => {
  // Neither may be counted: one has the same path but is inactive, the other is active but lacks
  // `_focus`.
  const others = {
    'agent_responses/inactive': { intent: 'inform_activity_team_focus', active: false },
    'agent_responses/elsewhere': { intent: 'inform_activity_team', active: true },
  };
  // Begins differently from the source's name but ends in the same `team_focus`.
  const sister = { intent: 'question_conclusions_team_focus', active: true };
  await cloud.put({ ...others, 'agent_responses/b': { ...sister, intentText: 'Own', category: 'own' } });
  const source = {
    id: 'a',
    intent: 'request_consulting_team_focus',
    intentText: 'Text',
    intentTitle: 'Team',
  };

  expect(await copyIntentText(await staff(), source as IntentRecord & { id: string }, overwrite)).toBe(1);
  // Compares the whole record, so a category left behind after overwriting would fail.
  expect(await intent('b')).toEqual({ ...sister, ...fields });
});
