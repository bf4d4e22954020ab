/*
 * Checks which questionnaires are offered to a person whose current category is people, and in
 * which order. A small builder fills in the required fields, so that each entry names only what
 * sets it apart.
 */
import { expect, test } from 'vitest';
import { settings } from '@/core/settings';
import { offeredQuestionnaires } from './offeredQuestionnaires';
import type { Questionnaire } from './run/runRecords';

const { oceanQuestionnaireId: OCEAN, permaQuestionnaireId: PERMA } = settings;
const one = (id: string, fields: Partial<Questionnaire> = {}): Questionnaire => ({
  id,
  program: 'default',
  category: 'CUSTOM',
  ...fields,
});
const USER = { currentCategory: 'people' };

test("an edition's questionnaires lead, the test and the survey close, and those of other programs are left out", () => {
  const found = [
    one(OCEAN),
    one('any', { leadership_category: 'default' }),
    one('team 1', { program: '#TEAM', leadership_category: 'balance' }),
    one('other program', { leadership_category: 'balance' }),
    one('team and program', { program: '#TEAM', leadership_category: 'people' }),
    one('not offered', { category: 'DISC' }),
    one(PERMA),
    one('team 2', { program: '#TEAM' }),
    one('own program', { leadership_category: 'people' }),
  ];
  // Team 1 and team 2 lead in reversed order. The team questionnaire tied to the person's own
  // category does not lead and keeps its place among the rest. The last two swap their found order
  // as well.
  expect(offeredQuestionnaires(found, USER).tiles.map(({ id }) => id)).toEqual([
    'team 2',
    'team 1',
    'any',
    'team and program',
    'own program',
    PERMA,
    OCEAN,
  ]);
});

test('the survey without the test has no tile, but is found', () => {
  // One half of the pair gives no tile, yet it is returned by name. toEqual ignores the undefined
  // ocean field.
  expect(offeredQuestionnaires([one(PERMA)], USER)).toEqual({ tiles: [], perma: one(PERMA) });
});
