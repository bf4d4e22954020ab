/*
 * Tests the functions behind the two catalogue dialogs: which programs are listed, related or
 * removable, and which modules a program's page lists, unfolds and activates. The tests share the
 * small catalogue built below, and a case varies the person, the brand, the preview or, once, the
 * programs. An entry added to the catalogue can therefore change the expected values of several
 * tables.
 */
import { moduleEntry, programEntry, valuesOf } from '@testing/catalogueEntries';
import { describe, expect, test } from 'vitest';
import type { ProgramEntry } from '@/core/data/catalogue/entries';
import type { UserRecord } from '@/core/data/records/user';
import { expandedModule, listedModules, wholeProgram } from './preview';
import { type Browsing, isRemovable, myPrograms, publicShelves, relatedPrograms } from './shelves';

/**
 * The fields are spread last, so an entry can override the premium flag or the mother.
 */
const underWork = (value: string, fields: Partial<ProgramEntry>) =>
  programEntry(value, { motherCategory: 'work', premium: true, ...fields });

/**
 * Names its start module by the base 'keel', while the catalogue holds only 'keel.rest'.
 */
const work = programEntry('work', { initialLevelQuality: 'keel' });
const deep = underWork('deep', {});
const forLeaders = underWork('leaders', { program: 'acme', requirements: ['executive'] });
/**
 * 'free', 'private' and 'retired' differ from 'deep' in one flag each. The latter two are expected
 * in no list at all.
 */
const programs = [
  work,
  programEntry('bare'),
  deep,
  underWork('free', { premium: false }),
  underWork('private', { public: false }),
  underWork('retired', { active: false }),
  forLeaders,
  underWork('everybody', { program: 'other', requirements: ['default'] }),
];

/**
 * asCategory puts the module on the shelf of 'work'. Its sisters include itself, the inactive
 * 'old' and the base 'keel'.
 */
const habits = moduleEntry('habits', {
  asCategory: true,
  sisterQualities: ['calm', 'keel', 'habits', 'old'],
});
/**
 * 'focus' names 'deep' among its categories and 'calm' has it as its category, and both are listed
 * there. 'focus' is listed under 'work' as well, 'calm' is not.
 */
const modules = [
  moduleEntry('focus', { categories: ['deep'] }),
  moduleEntry('keel.rest'),
  habits,
  moduleEntry('old', { active: false, asCategory: true }),
  moduleEntry('calm', { category: 'deep' }),
];

/**
 * The user's fields are spread last, so a case with programs: undefined really has no edition
 * instead of falling back to the default.
 */
const browsing = (user: UserRecord, programMinPrograms?: string[]): Browsing => ({
  user: { programs: ['default'], currentCategory: 'work', ...user },
  brand: { programMinPrograms },
  leadershipCategories: programs,
  leadershipQualities: modules,
});

describe('the list of programs', () => {
  test('a shelf holds free programs, premium ones, then modules; a program with nothing under it has none', () => {
    const shelves = publicShelves(browsing({}));
    // 'free' is expected before 'deep', though it comes later in the catalogue, because premium
    // programs follow the free ones. 'bare' has nothing under it and thus no shelf.
    expect(shelves.map((shelf) => valuesOf([shelf.mother, ...shelf.programs, ...shelf.modules]))).toEqual([
      ['work', 'free', 'deep', 'habits'],
    ]);
  });

  // Each row gives the view, the values of the person's own programs and whether there are
  // shelves. Hiding public content takes effect only beside another edition: with 'default' and
  // 'acme' the shelves go, with 'default' alone they stay.
  test.each([
    ['without any edition', browsing({ programs: undefined }), ['work'], true],
    ['with two editions', browsing({ programs: ['default', 'acme'] }), ['work', 'leaders'], true],
    ['without the public edition', browsing({ programs: ['acme'] }), ['leaders'], false],
    [
      'with public content hidden',
      browsing({ programs: ['default', 'acme'], hidePublicContent: true }),
      ['work', 'leaders'],
      false,
    ],
    ['hidden, but with nothing else', browsing({ hidePublicContent: true }), ['work'], true],
    ['under a brand without the public edition', browsing({}, ['acme']), ['work'], false],
  ])('%s', (_, view, mine, hasShelves) => {
    expect(valuesOf(myPrograms(view))).toEqual(mine);
    expect(publicShelves(view).length > 0).toBe(hasShelves);
  });
});

describe("a program's page", () => {
  // Each row gives the view, the program whose page is open and the related ones. 'leaders' asks
  // for 'executive', so it appears once Executive is among the responses, or for a person who has
  // the edition 'acme' anyway. The order of editions counts: with 'acme' first there are none.
  test.each([
    ['under a standard program', browsing({}), work, ['deep', 'everybody']],
    ['beside a smaller one', browsing({ onboardingResponses: ['Student'] }), deep, ['everybody']],
    [
      'for the leading life stage',
      browsing({ onboardingResponses: ['Student', 'Executive'] }),
      deep,
      ['leaders', 'everybody'],
    ],
    [
      'of an own edition, whatever the stage',
      browsing({ programs: ['default', 'acme'] }),
      deep,
      ['leaders', 'everybody'],
    ],
    ['none when another edition comes first', browsing({ programs: ['acme', 'default'] }), deep, []],
    ['none under a closed brand', browsing({}, ['acme']), deep, []],
  ])('related programs: %s', (_, view, shown, expected) => {
    expect(valuesOf(relatedPrograms(view, shown))).toEqual(expected);
  });

  const both = { programs: ['default', 'acme'] };
  // Only the first row allows the removal. Each later one breaks a condition: another edition has
  // to remain, the current program must not belong to the edition, the brand must not list it, and
  // the person has to have it.
  test.each([
    ['one of two editions', browsing(both), forLeaders, true],
    ['the only edition', browsing({ programs: ['acme'] }), forLeaders, false],
    ['the current program', browsing({ ...both, currentCategory: 'leaders' }), forLeaders, false],
    [
      "a neighbour in the current program's edition",
      {
        ...browsing({ ...both, currentCategory: 'sales' }),
        leadershipCategories: [forLeaders, programEntry('sales', { program: 'acme' })],
      },
      forLeaders,
      false,
    ],
    ["the brand's edition", browsing(both, ['acme']), forLeaders, false],
    ['an edition that one lacks', browsing({ programs: ['default', 'other'] }), forLeaders, false],
    ['a public program', browsing(both), deep, false],
  ])('removing %s', (_, view, program, expected) => {
    expect(isRemovable(view, program)).toBe(expected);
  });

  // In the order of the catalogue, without the inactive 'old' and without 'calm', which belongs to
  // 'deep'.
  const ofWork = ['focus', 'keel.rest', 'habits'];
  // Each row gives the preview, the listed modules, the unfolded one, and the main module and
  // leading list of the whole program. An unfolded module goes before the start module. A featured
  // one is listed first, and its active sisters follow in catalogue order, so 'keel.rest' comes
  // before 'calm'.
  test.each([
    ['the start module, found by its base', { program: work }, ofWork, 'keel.rest', 'keel.rest', ofWork],
    ['the unfolded module', { program: work, unfolded: 'habits' }, ofWork, 'habits', 'habits', ofWork],
    [
      'the first without a start module',
      { program: deep },
      ['focus', 'calm'],
      undefined,
      'focus',
      ['focus', 'calm'],
    ],
    [
      'a featured module with its sisters',
      { program: work, featured: habits },
      ['habits', 'keel.rest', 'calm'],
      'habits',
      'habits',
      habits.sisterQualities,
    ],
    ['nothing without modules', { program: programEntry('bare') }, [], undefined, undefined, undefined],
  ])('activating all takes %s', (_, preview, listed, expanded, main, leading) => {
    expect(valuesOf(listedModules(preview, modules))).toEqual(listed);
    expect(expandedModule(preview, modules)?.value).toBe(expanded);
    const choice = wholeProgram(preview, modules);
    // For a featured module, leading is its sister list as stored, still with 'keel' and 'old'.
    // Without a choice both values are undefined.
    expect([choice?.module.value, choice?.leading]).toEqual([main, leading]);
  });
});
