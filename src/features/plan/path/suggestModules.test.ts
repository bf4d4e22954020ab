/*
 * Runs `suggestModules` on a small fixed catalogue, with one user and one set of earned points. A
 * row of the table lists tips as pairs of module and overlap; they are turned into chats, and the
 * result is compared as strings such as "rest 51", so both order and rounding count.
 */
import { expect, test } from 'vitest';
import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import { suggestModules } from './suggestModules';

/**
 * `valueID` is derived from `value`, because the taken modules are compared by that stripped form.
 */
const entry = (value: string, fields?: Partial<ModuleEntry>): ModuleEntry => ({
  value,
  valueID: stripValueVariant(value),
  qid: value,
  text: value,
  category: 'priority',
  program: 'default',
  level: 1,
  active: true,
  ...fields,
});

/**
 * "retired" and "foreign" can be found by value but fail the check for being on offer: one is
 * inactive, the other belongs to a program the user lacks.
 */
const CATALOGUE = [
  ...['focus.calm', 'today', 'rest', 'courage', 'listening.people', 'mastered.people'].map((value) =>
    entry(value),
  ),
  entry('retired', { active: false }),
  entry('foreign', { program: '#OTHER' }),
];
const USER = {
  programs: ['default'],
  currentLeadershipQuality: 'focus.calm',
  todaysLeadershipQuality: 'today',
};
/**
 * Enough points to reach the benchmark. They are kept under the bare "mastered", while the
 * catalogue spells the module "mastered.people".
 */
const POINTS = { leadership_quality: { mastered: { value: 'mastered', points: 400 } } };

/** Each tip is the one content of a chat: a module and an overlap. */
test.each<[string, [string, number?][], string[]]>([
  ['each mention counts one', [['rest'], ['courage'], ['courage']], ['courage 2']],
  ['the first met wins a tie', [['rest'], ['courage']], ['rest 1']],
  ['a score below zero still shows as some overlap', [['rest', -9]], ['rest 5']],
  [
    'a second needs more than 30',
    [
      ['rest', 200],
      ['courage', 29.5],
    ],
    ['rest 100'],
  ],
  [
    'never more than two',
    [
      ['courage', 30],
      ['rest', 50],
      ['listening', 40],
    ],
    ['rest 51', 'listening.people 41'],
  ],
  ['both spellings of a module add up', [['listening'], ['listening.people']], ['listening.people 2']],
  [
    'a mastered module comes last',
    [
      ['mastered.people', 90],
      ['rest', 1],
    ],
    ['rest 2'],
  ],
  ['not what is taken or out of reach', [['focus'], ['today'], ['retired'], ['foreign'], ['unknown']], []],
])('%s', (_, tips, expected) => {
  // An omitted overlap stays undefined and adds nothing beyond the 1 for the mention.
  const dialogues = tips.map(([module, overlap_length]) => ({
    contentSelection: [{ leadership_quality: [module], overlap_length }],
  }));
  const suggestions = suggestModules(USER, dialogues, CATALOGUE, POINTS);
  expect(suggestions.map(({ module, overlap }) => `${module.value} ${overlap}`)).toEqual(expected);
});
