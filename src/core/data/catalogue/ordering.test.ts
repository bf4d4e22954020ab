/*
 * Checks which programs and modules a person gets to see and in which order. Plain user records go
 * through the real catalogueRequest, so the cases cover the path from stored user fields to the
 * finished lists. Program order is random by design, so those tests compare sorted values or the
 * set of orders seen.
 */
import { describe, expect, test } from 'vitest';
import type { ModuleRecord, ProgramRecord } from '../records/catalogue';
import type { UserRecord } from '../records/user';
import { catalogueRequest } from './catalogueRequest';
import { groupQualities } from './groupQualities';
import { sortCategories } from './sortCategories';

/**
 * By default a record is active and in the public edition. Its id derives from the value, so two
 * records of one value also share an id.
 */
const program = (value: string, fields: Partial<ProgramRecord> = {}) => ({
  id: `id-${value}`,
  value,
  text: value,
  program: 'default',
  active: true,
  ...fields,
});
const moduleOf = (category: string, value: string, fields: Partial<ModuleRecord> = {}) => ({
  ...program(value),
  category,
  ...fields,
});
const valuesOf = (entries: { value: string }[]) => entries.map(({ value }) => value);

describe('programs', () => {
  test("are the public ones, those of the person's editions and the current one", () => {
    // "base" passes through the public edition, "own" through acme, "offered" through its public
    // flag and "current" through the plan. "foreign" has none of these and drops out.
    const records = [
      program('base'),
      program('own', { program: 'acme' }),
      program('offered', { program: 'other', public: true }),
      program('current', { program: 'other' }),
      program('foreign', { program: 'other' }),
    ];
    const request = catalogueRequest({ programs: ['acme'], currentCategory: 'current' });
    expect(valuesOf(sortCategories(records, request)).sort()).toEqual(['base', 'current', 'offered', 'own']);
  });

  test('come shuffled, premium ones first', () => {
    const records = [program('a'), program('b'), program('P', { premium: true })];
    // With an even shuffle of "a" and "b", a hundred draws make it practically impossible that one
    // of the two orders never turns up.
    const orders = Array.from({ length: 100 }, () =>
      valuesOf(sortCategories(records, catalogueRequest({}))).join(''),
    );
    expect(new Set(orders)).toEqual(new Set(['Pab', 'Pba']));
  });
});

test('what is of the wrong kind counts as missing, since strangers write these records', () => {
  // The cast to object lets fields of the wrong type past the compiler.
  const broken = { text: { a: 1 }, icon: { a: 1 }, sisterQualities: 'calm' } as object;
  const [programEntry] = sortCategories([program('a', broken)], catalogueRequest({}));
  const [moduleEntry] = groupQualities([moduleOf('a', 'focus', broken)], catalogueRequest({}), ['a']);
  expect([programEntry?.text, programEntry?.icon, moduleEntry?.text]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  // A lone string where a list belongs is not dropped but becomes a list of one.
  expect(moduleEntry?.sisterQualities).toEqual(['calm']);
});

describe('modules', () => {
  // "pitch" is visible to everybody here because "sales" is passed as a visible program. "hidden"
  // has no such way in and appears only when the plan names it.
  const records = [
    moduleOf('people', 'coaching'),
    moduleOf('people', 'praise'),
    moduleOf('sales', 'pitch', { program: 'acme' }),
    moduleOf('secret', 'hidden', { program: 'other' }),
  ];

  // In the fourth case "praise" belongs to a standard program that is hidden, yet it survives
  // because the plan's modules leave their program's group. In the last case "coaching" stays
  // under its program, as it belongs to an edition of the person.
  test.each<[string, UserRecord, string[]]>([
    ['standard programs come last', {}, ['pitch', 'coaching', 'praise']],
    ['an edition hides the standard ones', { programs: ['acme'], hidePublicContent: true }, ['pitch']],
    [
      'the public catalogue cannot be hidden from its own users',
      { hidePublicContent: true },
      ['pitch', 'coaching', 'praise'],
    ],
    [
      'the plan comes first, even from hidden programs',
      {
        programs: ['acme'],
        hidePublicContent: true,
        currentLeadershipQuality: 'hidden',
        additionalLeadershipQuality4: 'praise',
      },
      ['hidden', 'praise', 'pitch'],
    ],
    [
      'an additional module outlasts its edition',
      { currentLeadershipQuality: 'coaching', additionalLeadershipQuality1: 'hidden' },
      ['hidden', 'pitch', 'coaching', 'praise'],
    ],
  ])('%s', (_, user, expected) => {
    expect(valuesOf(groupQualities(records, catalogueRequest(user), ['people', 'sales']))).toEqual(expected);
  });

  test('go by level within a program, and a repeated one counts once', () => {
    // Level -1 is read as 0 and so leads. Both "k.b" records have the key "2 k.b", so the second
    // replaces the first, and 10 follows 2 because levels compare as numbers.
    const levels = [
      moduleOf('people', 'last', { level: 10 }),
      moduleOf('people', 'k.b', { level: 2 }),
      moduleOf('people', 'k.b', { level: 2, text: 'Newer' }),
      moduleOf('people', 'unranked', { level: -1 }),
    ];
    expect(groupQualities(levels, catalogueRequest({}), [])).toMatchObject([
      { value: 'unranked', level: 0 },
      { valueID: 'k', qid: 'id-k.b', text: 'Newer' },
      { value: 'last' },
    ]);
  });
});
