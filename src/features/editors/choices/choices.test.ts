/*
 * Checks the rules of the choice editors without drawing them: which verdict a draft leads to, and
 * which options a search and a filter leave.
 */
import { expect, test } from 'vitest';
import { openList } from '../frame/ListDraft';
import { refuse, SKIP, write } from '../frame/Verdict';
import { listOptions } from '../options';
import { ADD_NEW, decideChoice } from './decideChoice';
import { decideSelection, toggleOption } from './decideSelection';
import { searchOptions } from './searchOptions';

// 0 and false are real choices and get written, while '' removes the field. A typed text of spaces
// alone is skipped.
test.each([
  ['a', 'a', '', SKIP],
  [50, 0, '', write(0)],
  [true, false, '', write(false)],
  [0, '', '', write(undefined)],
  [undefined, '', '', SKIP],
  ['a', ADD_NEW, 'Sales', write('Sales')],
  ['a', ADD_NEW, ' ', SKIP],
])('a choice %s saved as %s', (opened, choice, typed, verdict) => {
  expect(decideChoice(opened, { choice, typed })).toEqual(verdict);
});

test.each([
  [['b'], [], {}, SKIP],
  [['b', 'foreign'], ['b', 'a'], {}, write(['foreign', 'a'])],
  [['b'], ['a'], { sorting: true }, write(['a', 'b'])],
  [['a', 'b', 'c'], ['d'], { selectMaxOne: true }, write(['d'], { isWhole: true })],
  [['a', 'a'], ['a'], {}, write([])],
  [['a'], ['a'], { selectAtLeastOne: true }, refuse('Need at least one item selected.')],
])(
  'a selection %j after clicks on %j with %j',
  (opened, clicks: string[], rules: Record<string, boolean | undefined>, verdict) => {
    // In the second case, clicking 'b' blanks its place and 'a' goes to the end, giving ['',
    // 'foreign', 'a']. `finishedList` then drops the blank.
    const draft = clicks.reduce(
      (before, option) => toggleOption(before, option, rules.selectMaxOne),
      openList(opened),
    );
    expect(decideSelection(opened, draft, rules)).toEqual(verdict);
  },
);

test('0 and false stay in a list', () => {
  // The '' stands where 1 was taken out, and it alone is dropped.
  expect(decideSelection<unknown>([0, 1], { entries: [0, ''], added: false }, {})).toEqual(write([0, false]));
});

test.each([
  [undefined, 'w', '', ['work_stress', 'work_life', 'sleep']],
  [undefined, 'stress', '', ['work_stress']],
  [undefined, 'Rest', '', ['sleep']],
  [undefined, 'rest', '', []],
  ['Group', 'Rest', '', ['work_life']],
  ['Group', 'sleep', 'ee', ['sleep']],
])('options in group %s, searched for "%s" and filtered by "%s"', (group, search, filter, expected) => {
  // `searchOptions` drops the '' but not a repeated value, so the single 'work_stress' in the
  // first case relies on `listOptions`.
  const options = listOptions([
    ...['work_stress', 'work_life', '', 'work_stress'].map((value) => ({ value, group })),
    { value: 'sleep', text: 'Rest well', group },
  ]);
  // With a group, a stored value is found by any search, as 'work_life' is by 'Rest'. The filter
  // still applies to it, so 'ee' leaves only 'sleep'.
  const shown = searchOptions(options, { search, filter, stored: ['work_life'] });
  expect(shown.map(({ value }) => value)).toEqual(expected);
});
