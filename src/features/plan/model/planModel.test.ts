/*
 * Checks the rules that turn a stored plan into a list of modules, using a small catalogue and no
 * cloud. Reading a path, repairing stored values, ranking candidates and looking up points all
 * have to agree that 'keel' and 'keel.rest' mean the same module, and this catalogue is built
 * around such cases.
 */
import { moduleEntry, planOf, valuesOf } from '@testing/catalogueEntries';
import { describe, expect, test } from 'vitest';
import { resolveQualityPath } from '@/core/data/catalogue/resolveQualityPath';
import { completionLabel, moduleCompletion } from '@/features/xp/completion';
import { rankModules } from './rankModules';
import { planRepairs } from './repairPlan';

/**
 * The sisters of 'focus' mix in an empty value, an unknown one, an inactive one and 'focus'
 * itself. What remains is calm, keel.rest (found through 'keel') and trust.
 */
const modules = [
  moduleEntry('focus', { sisterQualities: ['', 'unknown', 'retired', 'calm', 'focus', 'keel', 'trust'] }),
  moduleEntry('calm'),
  moduleEntry('trust'),
  moduleEntry('joy'),
  moduleEntry('retired', { active: false }),
  moduleEntry('keel.rest'),
  moduleEntry('twin.a'),
  moduleEntry('twin.b'),
];
const today = (todaysLeadershipQuality: string) => ({ todaysLeadershipQuality });

describe('the path', () => {
  // 'joy' has three letters and is ignored as today's module, yet counts as an additional one.
  // Sisters appear only where nothing else follows the main module, and an unknown or repeated
  // entry doesn't count as something.
  test.each([
    [
      'sisters fill a plan without additional modules',
      planOf('focus'),
      ['focus', 'calm', 'keel.rest', 'trust'],
    ],
    [
      "today's module comes second",
      { ...planOf('focus'), ...today('trust') },
      ['focus', 'trust', 'calm', 'keel.rest'],
    ],
    ["a short today's module is a placeholder", { ...planOf('calm'), ...today('joy') }, ['calm']],
    ['additional modules keep the sisters out', planOf('focus', '', 'joy', 'calm'), ['focus', 'joy', 'calm']],
    ['unknown ones do not', planOf('focus', 'unknown'), ['focus', 'calm', 'keel.rest', 'trust']],
    [
      'nor does a repeat of the main module',
      planOf('focus', 'focus'),
      ['focus', 'calm', 'keel.rest', 'trust'],
    ],
    [
      "but beside today's module it does",
      { ...planOf('focus', 'focus'), ...today('trust') },
      ['focus', 'trust'],
    ],
    ['two spellings are one module', planOf('keel.old', 'keel', 'calm'), ['keel.rest', 'calm']],
    ['a variant that exists stays itself', planOf('twin.b'), ['twin.b']],
    ['an unknown main module is left out', planOf('unknown', 'calm'), ['calm']],
    [
      'the next one then leads with its sisters',
      planOf('unknown', 'focus'),
      ['focus', 'calm', 'keel.rest', 'trust'],
    ],
    [
      'or the first of the program, where the plan has no other',
      { ...planOf('unknown'), currentCategory: 'work' },
      ['focus', 'calm', 'keel.rest', 'trust'],
    ],
    ['no plan', {}, []],
  ])('%s', (_, user, expected) => {
    const path = resolveQualityPath(user, { leadershipCategories: [], leadershipQualities: modules });
    expect(valuesOf(path.modules)).toEqual(expected);
  });
});

// The result holds just the fields to change, and is undefined if there are none. Slots keep their
// place: 'keel.old' in the second slot is repaired there, and the gap before it stays.
test.each([
  ['a base that became a variant', planOf('keel', 'calm'), planOf('keel.rest')],
  [
    'a changed mother',
    { ...planOf('calm', '', 'keel.old'), ...today('trust.old') },
    { additionalLeadershipQuality2: 'keel.rest', ...today('trust') },
  ],
  ['nothing while the stored value exists', planOf('twin.b', 'twin.a'), undefined],
  ['nothing that the catalogue does not know', planOf('unknown.old'), undefined],
])('repairs: %s', (_, user, expected) => {
  expect(planRepairs(user, modules)).toEqual(expected);
});

// The number of slots excludes the main module: six slots give seven values, a to g, and five give
// a to f. The repeated 'a' takes up none.
test.each([
  [
    'keeps the first of repeats, drops gaps',
    ['calm', undefined, 'focus', '', 'calm'],
    undefined,
    ['calm', 'focus'],
  ],
  ['gives two spellings one slot', ['keel', 'calm', 'keel.rest'], undefined, ['keel.rest', 'calm']],
  ['keeps what the catalogue lacks', ['unknown', 'twin.b'], undefined, ['unknown', 'twin.b']],
  ['fills six slots', [...'abcdefgh'], undefined, [...'abcdefg']],
  ['or as many as asked', [...'aabcdefgh'], 5, [...'abcdef']],
])('ranking %s', (_, candidates, slots, expected) => {
  expect(rankModules(candidates, modules, slots)).toEqual(expected);
});

// Four points make one per cent: 96 give 24. The value is rounded, so 397 (99.25) stays at 99 and
// 398 (99.5) reaches the top, while a single point rounds to nothing and gets no label.
test.each([
  [undefined, undefined],
  [1, undefined],
  [96, '24% completed'],
  [397, '99% completed'],
  [398, 'Advanced Level'],
  [900, 'Advanced Level'],
])('%s points under the base key read as %s', (points, expected) => {
  const engagements = points ? { leadership_quality: { keel: { value: 'keel', points } } } : undefined;
  const completion = moduleCompletion(engagements, 'keel.rest');
  expect(completionLabel(completion)).toBe(expected);
  // 900 points would be 225 per cent without a cap.
  expect(completion).toBeLessThanOrEqual(100);
});
