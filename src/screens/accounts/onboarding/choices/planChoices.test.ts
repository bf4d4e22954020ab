/*
 * Checks what the onboarding's choices do to a plan, with one small catalogue for all cases: a
 * public program with three modules and a `#SEA` program with seven. Most cases compare the
 * returned outcome directly; the first one also sends it through `writePlan` and reads the stored
 * document back. `SAILOR` is the usual person, and single cases override a few of the fields.
 */
import { testCloud } from '@testing/testCloud';
import { describe, expect, test } from 'vitest';
import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import type { FutureSelfRecord } from '@/core/data/records/catalogue';
import type { UserRecord } from '@/core/data/records/user';
import { writePlan } from '@/features/plan/model/writePlan';
import { catalogueOutcome, futureSelfOutcome, programOutcome, toggleModule } from './planChoices';

const program = (value: string, edition: string, fields: Partial<ProgramEntry> = {}): ProgramEntry => ({
  cid: value,
  value,
  text: value,
  program: edition,
  active: true,
  ...fields,
});
/**
 * `valueID` is the part before the first dot: "feedback.talk" gives "feedback", the short form
 * that `sisterQualities` use below.
 */
const module = (value: string, category: string, sisterQualities?: string[]): ModuleEntry => ({
  qid: value,
  value,
  valueID: value.split('.')[0] ?? value,
  text: value,
  category,
  program: 'default',
  active: true,
  level: 1,
  sisterQualities,
});

const PEOPLE = program('people', 'default', {
  initialLevelQuality: 'trust',
  answerQuestionIssueLongTerm: 'I belong.',
});
const SAILING = program('sailing', '#SEA', { initialLevelQuality: 'sail3', explanationShort: 'Sail well' });
/**
 * Seven modules, one more than a plan takes, so that the cut to six shows.
 */
const SAILS = [1, 2, 3, 4, 5, 6, 7].map((n) => `sail${n}`);
const LISTS = {
  leadershipCategories: [PEOPLE, SAILING],
  leadershipQualities: [
    module('trust', 'people', ['listening', 'feedback']),
    module('listening', 'people'),
    module('feedback.talk', 'people'),
    ...SAILS.map((value) => module(value, 'sailing')),
  ],
};
const FRIEND: FutureSelfRecord = {
  value: 'friend',
  text: 'A Friend',
  program: 'default',
  active: true,
  motherCategory: 'people',
  sisterQualities: ['listening', 'trust', 'feedback'],
  answerQuestionInterest: 'Call somebody.',
  answerQuestionIssueLongTerm: 'I have friends.',
};
/**
 * Has a plan in every field that a new one must replace or clear, and no chat counter, so visions
 * may be replaced unless a case says otherwise.
 */
const SAILOR = {
  programs: ['default'],
  currentCategory: 'sailing',
  currentLeadershipQuality: 'sail1',
  todaysLeadershipQuality: 'sail2',
  additionalLeadershipQuality2: 'sail2',
  achievementGoal: 'Stay on course.',
};

describe('a future self', () => {
  const cloud = testCloud();

  test('replaces the whole plan, today’s module included', async () => {
    const { gateway, user } = await cloud.person('ada', SAILOR);
    await writePlan(gateway, user, futureSelfOutcome(FRIEND, user, LISTS).change);

    // The whole document is compared, so a leftover `todaysLeadershipQuality` or
    // `additionalLeadershipQuality2` would fail here. "listening" is both main module and first
    // choice, yet is stored once.
    expect(await cloud.document('users/ada')).toEqual({
      email: user.email,
      roles: user.roles,
      programs: ['default'],
      achievementSelf: { value: 'friend', text: 'A Friend' },
      onboardingDone: true,
      currentCategory: 'people',
      currentLeadershipQuality: 'listening',
      additionalLeadershipQuality1: 'trust',
      ctaText: 'Call somebody.',
      achievementGoal: 'I have friends.',
    });
  });
});

test('a future self’s start module leads the plan, spelled as in the catalogue', () => {
  const { change, chosen } = futureSelfOutcome({ ...FRIEND, initialLevelQuality: 'feedback' }, SAILOR, LISTS);
  // The start module leads the stored plan but is not among the ticks, which are the first two of
  // `sisterQualities`.
  expect(change.modules).toEqual(['feedback.talk', 'listening', 'trust']);
  expect(chosen).toEqual(['listening', 'trust']);
});

test('a future self leaves the vision of somebody who has chatted', () => {
  // One chat is enough here, while a program still replaces the vision after two.
  const { fields } = futureSelfOutcome(FRIEND, { ...SAILOR, dialogueCounter: 1 }, LISTS).change;
  expect(fields).not.toHaveProperty('achievementGoal');
  expect(fields).toHaveProperty('ctaText', 'Call somebody.');
});

// `SAILOR` has no chats, so the chat limits would let the vision through and `hasOwnVision` alone
// holds it back.
test('neither a future self nor a program replaces a vision in the own words', () => {
  const writer = { ...SAILOR, hasOwnVision: true };
  const choices = [
    futureSelfOutcome(FRIEND, writer, LISTS),
    programOutcome(PEOPLE, writer, LISTS.leadershipQualities),
  ];
  for (const { change } of choices) expect(change.fields).not.toHaveProperty('achievementGoal');
});

// The last row differs from plain `SAILOR` only by the second edition. With the public edition
// alone a future self replaces even a sailing plan; with two editions the current category has to
// be public.
test.each<[string, UserRecord]>([
  ['a coachee', { roles: ['COACHEE'] }],
  ['somebody without the public edition', { programs: ['#SEA'] }],
  ['somebody in an exclusive program', { programs: ['default', '#SEA'] }],
])('%s keeps the plan on choosing a future self', (_, fields) => {
  expect(futureSelfOutcome(FRIEND, { ...SAILOR, ...fields }, LISTS)).toEqual({
    offered: ['sail1', 'sail2'],
    chosen: ['sail1', 'sail2'],
    change: { fields: { achievementSelf: { value: 'friend', text: 'A Friend' }, onboardingDone: true } },
  });
});

// Each letter is a module, as the spread turns "ab" into a and b. The coachee has three ticked, so
// the refusal comes from the role and not from the minimum of two.
test.each<[string, string, UserRecord, object]>([
  ['ab', 'c', {}, { chosen: ['c', 'a', 'b'] }],
  ['abc', 'a', {}, { chosen: ['b', 'c'] }],
  ['ab', 'a', {}, { refusal: 'You must choose at least two modules.' }],
  ['abcdef', 'g', {}, { refusal: 'You can choose up to 6 modules.' }],
  ['abc', 'a', { roles: ['COACHEE'] }, { refusal: expect.stringContaining('Coaches have already') }],
])('with %s ticked, a tap on %s by %o gives %o', (chosen, tapped, user, expected) => {
  expect(toggleModule([...chosen], tapped, user)).toEqual(expected);
});

// The rows walk through the sources of companions: own sisters, then the modules offered before,
// then the stock pair. "listening" has no sisters and takes "calm"; "focus" finds nothing before
// and gets "open_mind". Sailing is not public, so "sail2" stands alone.
test.each([
  ['people', 'trust', ['calm'], ['trust', 'listening', 'feedback.talk']],
  ['people', 'listening', ['listening', 'calm'], ['listening', 'calm']],
  ['people', 'focus', [], ['focus', 'open_mind']],
  ['sailing', 'sail2', ['calm'], ['sail2']],
])('from the catalogue, %s / %s after %j offers %j', (program, module, before, offered) => {
  expect(catalogueOutcome(program, module, before, LISTS)).toMatchObject({
    offered,
    change: { program, modules: offered.slice(0, 2) },
  });
});

describe('a program', () => {
  const outcome = (chosen: ProgramEntry, user: UserRecord = SAILOR) =>
    programOutcome(chosen, user, LISTS.leadershipQualities);

  test('of the public edition starts with one module', () => {
    expect(outcome(PEOPLE)).toMatchObject({
      change: { program: 'people', modules: ['trust'], fields: { achievementGoal: 'I belong.' } },
      statement: 'I want to develop people and I belong.',
    });
  });

  // The start module "sail3" counts only in the public edition, so the list begins with "sail1".
  // Without a long-term answer the short explanation becomes the goal.
  test('of another edition brings its first six modules', () => {
    expect(outcome(SAILING).change).toMatchObject({
      modules: SAILS.slice(0, 6),
      fields: { achievementGoal: 'Sail well' },
    });
  });

  // Three is the first count above the limit of two.
  test('leaves the vision after three chats', () => {
    expect(outcome(PEOPLE, { dialogueCounter: 3 }).change.fields).not.toHaveProperty('achievementGoal');
  });

  // No module has the category "empty", so the change lacks `modules` and `program`, and the empty
  // goal drops the "and" from the statement.
  test('without modules and goal leaves the plan, and says no more than its name', () => {
    expect(outcome(program('empty', '#SEA'))).toEqual({
      change: { fields: { onboardingDone: true } },
      statement: 'I want to develop empty',
    });
  });
});
