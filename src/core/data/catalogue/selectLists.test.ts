/*
 * Feeds the same programs in two opposite orders and expects one order of options.
 */
import { expect, test } from 'vitest';
import type { ProgramEntry } from './entries';
import { selectLists } from './selectLists';

test('the programs are offered in one order, however a load has shuffled them', () => {
  const programs = [
    { value: 'sleep', text: 'Sleep', program: 'default' },
    { value: 'team', text: 'Team', program: '#ACME' },
    { value: 'focus', text: 'Focus', program: 'default' },
  ] as ProgramEntry[];
  // Options sort by their whole label, whose bracketed prefix comes first. That puts "team", from
  // another edition, before "focus" and "sleep".
  for (const leadershipCategories of [programs, programs.toReversed()]) {
    const { programOptions } = selectLists({ leadershipCategories, leadershipQualities: [] });
    expect(programOptions.map(({ value }) => value)).toEqual(['team', 'focus', 'sleep']);
  }
});
