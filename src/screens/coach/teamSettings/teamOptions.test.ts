/*
 * Checks which choices the plan and team settings offer, and the code made from a typed name. One
 * small catalogue serves the tests, and `lines` flattens options to 'value=text', so that order,
 * value and caption are compared together. The tables set the coach's or team's data against the
 * expected list.
 */
import { describe, expect, test } from 'vitest';
import type { CatalogueLists } from '@/core/data/catalogue/entries';
import { listOptions, type Options, textOf } from '@/features/editors/options';
import { moduleChoices, poolOptions } from '../plan/planOptions';
import { typedCode } from './newTeam';
import { competitionOptions, logoChoices, teamModuleChoices, teamPoolOptions } from './teamOptions';

/**
 * Each entry covers a case: 'grow' is inactive, 'other' lies in a pool that no test asks for and
 * has no icon, and keel.calm has a valueID that differs from its value. The cast allows leaving
 * out the rest of the catalogue.
 */
const catalogue = {
  leadershipCategories: [
    { value: 'lead', text: 'Lead', program: '#OWN', active: true, icon: 'lead.png' },
    { value: 'grow', text: 'Grow', program: '#OWN', active: false, icon: 'grow.png' },
    { value: 'people', text: 'People', program: 'default', active: true, icon: 'people.png' },
    { value: 'other', text: 'Other', program: '#OTHER', active: true },
  ],
  leadershipQualities: [
    { value: 'keel.calm', valueID: 'keel', text: 'Keel', category: 'lead', program: '#OWN', active: true },
    { value: 'trust', valueID: 'trust', text: 'Trust', category: 'people', program: 'default', active: true },
  ],
} as CatalogueLists;
const programs = catalogue.leadershipCategories;
const lines = (options: Options) => listOptions(options).map((option) => `${option.value}=${textOf(option)}`);

describe("a client's plan", () => {
  test('offers the public pool, and those of the coach that have a program', () => {
    // #EMPTY is dropped because no category belongs to it, and #OWN is captioned by its active
    // category alone, without 'Grow'.
    expect(lines(poolOptions(programs, ['#EMPTY', '#OWN']))).toEqual([
      'default=Standard Programs of Velmo',
      '#OWN=Lead',
    ]);
  });

  test('offers only what lies in his own pools', () => {
    const { selectOptions, selectOptionsFilter } = moduleChoices(catalogue, { programs: ['#OWN'] });
    expect(lines(selectOptions)).toEqual(['keel.calm=(Lead) Keel']);
    expect(lines(selectOptionsFilter)).toEqual(['lead=(Premium) Lead']);
  });

  test('shows no key of a module that its creator has switched off', () => {
    const { selectOptions } = moduleChoices(catalogue, {
      programs: ['#OWN'],
      currentLeadershipQuality: 'switched_off',
      additionalLeadershipQuality1: 'trust.deep',
    });
    // The missing main module stays in the list as 'Not available', so its raw key is not shown as
    // a caption. The additional module trust.deep adds no line here.
    expect(lines(selectOptions)).toEqual(['switched_off=Not available', 'keel.calm=(Lead) Keel']);
  });
});

describe('a team', () => {
  // No pools fall back to the public one, an unknown pool serves as its own caption, and the
  // public pool moves to the front even if the coach has it last.
  test.each([
    [[], ['default=Default Programs of Velmo']],
    [['#X'], ['#X=#X']],
    [
      ['#OWN', 'default'],
      ['default=Default Programs of Velmo', '#OWN=Acme (#OWN)'],
    ],
  ])('of a coach with the pools %j is offered %j', (pools, offered) => {
    expect(lines(teamPoolOptions(programs, pools, { programCode: '#OWN', programTitle: 'Acme' }))).toEqual(
      offered,
    );
  });

  // A team is offered the short valueID, 'keel'. If it has already stored the long form,
  // keel.calm, that value is offered instead, so the stored choice still matches an option. A team
  // without programs gets the public pool.
  test.each([
    [{}, undefined, ['trust=Trust (People)']],
    [{ programs: ['#OWN'] }, undefined, ['keel=Keel (Lead)']],
    [{ programs: ['#OWN'] }, 'keel.calm', ['keel.calm=Keel (Lead)']],
  ])('like %j with the module %s is offered %j', (team, stored, offered) => {
    expect(lines(teamModuleChoices(catalogue, team, stored).selectOptions)).toEqual(offered);
  });

  // 'Sales_#new' is built from parentGroup and the last argument. It is offered while no Sales
  // competition is owned or set: Ops_#1 leaves it in place, Sales_#1 or a current Sales_#2
  // replaces it.
  test.each([
    [undefined, [], ['default', 'Sales_#new']],
    ['default', ['Ops_#1'], ['default', 'Sales_#new', 'Ops_#1']],
    ['default', ['Sales_#1'], ['default', 'Sales_#1']],
    ['Sales_#2', ['Ops_#1'], ['default', 'Sales_#2', 'Ops_#1']],
  ])('in the competition %s, beside %j, can compete in %j', (groupCompetitionId, owned, offered) => {
    const options = competitionOptions({ parentGroup: 'Sales', groupCompetitionId }, owned, 'new');
    expect(options.map(({ value }) => value)).toEqual(offered);
  });

  // In the first row the team's logo is also the icon of its main program, so there is no
  // 'Current'. In the second it equals the coach's own logo, so 'Saved' is dropped.
  test.each([
    ['lead.png', ['Main Program', 'Saved']],
    ['mine.png', ['Current', 'Main Program']],
  ])('with the logo %s is offered each picture once', (programLogo, captions) => {
    const choices = logoChoices(
      programs,
      { programs: ['#OWN', 'default'], programLogo },
      { programLogo: 'mine.png' },
    );
    expect(choices.map(([caption]) => caption)).toEqual(captions);
  });

  // Spaces, dots and slashes go, letters become capitals and a # is put in front. The product's
  // name is swapped for 12345 unless an ADMIN types it.
  test.each([
    ['Happy Coach 2', 'REMOTECOACH', '#HAPPYCOACH2'],
    ['VELMO coach', 'REMOTECOACH', '#12345COACH'],
    ['VELMO coach', 'ADMIN', '#VELMOCOACH'],
    ['../a/b', 'REMOTECOACH', '#AB'],
  ] as const)('named %s by a %s gets the code %s', (text, role, code) => {
    expect(typedCode(text, { roles: [role] })).toBe(code);
  });
});
