/*
 * Checks the pure filing functions of the question manager on small hand-made lines, without a
 * database or a screen. Most texts are single letters, and a helper joins the texts of each list,
 * so one string such as "dba" shows both which lines were kept and in what order. Lines start out
 * active and in one module and program, and each test overrides only what it is about.
 */
import { expect, test } from 'vitest';
import type { ProgramRecord } from '@/core/data/records/catalogue';
import { type LineFields, lineText } from '../lines/Line';
import {
  followedValues,
  idGroups,
  intentGroups,
  moduleLists,
  programLists,
  programPages,
  shownItems,
  suitsStage,
} from './questionLists';

/**
 * The given fields are spread last, so they replace the defaults. Even an explicit undefined does,
 * which is how a line without modules is made.
 */
const line = (text: string, name: string, fields: LineFields = {}): LineFields => ({
  status: 'active',
  utterance_class: `utter_ask_${name}`,
  template: { text },
  leadership: ['hear'],
  category: ['lead'],
  ...fields,
});
const OFF = { status: 'inactive' } as const;

/** The lists that hold anything, as their texts. */
const filled = (lists: Map<string, LineFields[]> | undefined) =>
  Object.fromEntries(
    [...(lists ?? [])].flatMap(([name, lines]) =>
      lines.length ? [[name.replace('utter_ask_', ''), lines.map(lineText).join('')]] : [],
    ),
  );

// The active task b moves to "activity", while the inactive c keeps its older class and drops out.
// The highlight e is no lead question, and f names another module. A variant such as
// "hear.listening" counts as "hear". Active lines stand before the inactive a, the later one
// first.
test('a module lists its lead questions, the active ones of an older class under the newer', () => {
  const lines = [
    line('a', 'activity', OFF),
    line('b', 'task'),
    line('c', 'task', OFF),
    line('d', 'activity', { leadership: ['hear.listening'] }),
    line('e', 'highlight'),
    line('f', 'quiz', { leadership: ['other'] }),
  ];
  expect(filled(moduleLists(lines, 'hear'))).toEqual({ activity: 'dba' });
});

// Of the active lines, a with 3 of 4 votes precedes the unrated b. Of the inactive ones, d with 0
// of 4 precedes c with 3 of 4. The quiz e is no response question and is left out.
test('a program lists active questions from the best down, and the others from the worst up', () => {
  const lines = [
    line('a', 'highlight', { vote: 3, voteCount: 4 }),
    line('b', 'highlight'),
    line('c', 'highlight', { ...OFF, vote: 3, voteCount: 4 }),
    line('d', 'highlight', { ...OFF, vote: 0, voteCount: 4 }),
    line('e', 'quiz'),
  ];
  expect(filled(programLists(lines, 'lead'))).toEqual({ highlight: 'abdc' });
});

// Line a appears under both of its programs, each with both modules. Line b is no lead question
// and c names no module, so "third" and "fourth" get no group.
test('given questions are filed under every program and module that they name', () => {
  const lines = [
    line('a', 'quiz', { category: ['lead', 'grow'], leadership: ['hear', 'see'] }),
    line('b', 'mindset', { category: ['third'] }),
    line('c', 'quiz', { category: ['fourth'], leadership: undefined }),
  ];
  expect(idGroups(lines)).toEqual([
    { program: 'lead', modules: ['hear', 'see'], members: [lines[0]] },
    { program: 'grow', modules: ['hear', 'see'], members: [lines[0]] },
  ]);
});

test("an intent's lines are split from those of the default and of its parent", () => {
  // The parent is what stands before the last underscore, here "a_b". "greet" has none, so its
  // parent would be empty and is dropped.
  expect(followedValues('a_b_c')).toEqual(['a_b_c', 'default', 'a_b']);
  expect(followedValues('greet')).toEqual(['greet', 'default']);
  // Line a names both the intent and "default"; the intent itself wins, so a is not listed twice.
  const lines = [
    line('a', 'highlight', { intents: ['a_b_c', 'default'] }),
    line('b', 'affirm', { intents: ['a_b_c'] }),
    line('c', 'affirm', { intents: ['default'] }),
    line('d', 'task', { ...OFF, intents: ['a_b'] }),
  ];
  // Without a filter the intent's own lines stay in one group under its name. With one, only these
  // lines are split, and the default and parent groups stay as they were.
  const groups = (filter?: string[]) =>
    [...intentGroups(lines, 'a_b_c', filter)].map(([key, lists]) => [key, filled(lists)]);
  const others = [
    ['default', { affirm: 'c' }],
    ['parent', { task: 'd' }],
  ];
  expect(groups()).toEqual([['a_b_c', { highlight: 'a', affirm: 'b' }], ...others]);
  expect(groups(['utter_ask_affirm'])).toEqual([
    ['Responses', { affirm: 'b' }],
    ['Questions', { highlight: 'a' }],
    ...others,
  ]);
});

// Up to ten fit on one page. Beyond that, pages of nine are cut from the end: of 25, the first
// page holds p16 to p24, the second p7 to p15 and the last p0 to p6.
test.each([
  [10, [10]],
  [11, [9, 2]],
  [25, [9, 9, 7]],
])('%s own programs make pages of %j', (count, sizes) => {
  const own = Array.from({ length: count }, (_, index) => ({
    value: `p${index}`,
    program: '#A',
    active: true,
  }));
  // Neither may count: "base" belongs to the public edition, even though the person administers
  // it, and "draft" is not active.
  const others = [
    { value: 'base', program: 'default', active: true },
    { value: 'draft', program: '#A', active: false },
  ];
  const pages = programPages([...own, ...others] as ProgramRecord[], ['#A', 'default']);
  expect(pages.map((page) => page.length)).toEqual(sizes);
  expect(pages[0]?.at(-1)?.value).toBe(`p${count - 1}`);
});

// "Generic" takes lines without a stage, but a named stage demands that the line lists it; a line
// without requirements does not suit "student".
test.each([
  ['Generic', [], true],
  ['Generic', ['student'], false],
  ['student', undefined, false],
  ['student', ['default', 'student'], true],
])('the filter %s on the life stages %j', (filter, requirements, passes) => {
  expect(suitsStage({ requirements }, filter)).toBe(passes);
});

// Ranking comes first: the top six are Goal0 to Goal5, and "goal2" then fails the case-sensitive
// text, which leaves five. When each line counts as found, all seven pass. The level "first" needs
// a session that these lines do not have.
test('"Ranked Items" counts places before the text filter, which a find passes in any spelling', () => {
  const lines = ['Goal0', 'Goal1', 'goal2', 'Goal3', 'Goal4', 'Goal5', 'Goal6'].map((text) =>
    line(text, 'quiz'),
  );
  expect(shownItems(lines, 'top6', 'Goal', () => false)).toHaveLength(5);
  expect(shownItems(lines, 'default', 'Goal', () => true)).toHaveLength(7);
  expect(shownItems(lines, 'first', '', () => false)).toEqual([]);
});
