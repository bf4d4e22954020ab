/*
 * Checks that edits made on an opened list are applied to what is stored by then.
 */
import { expect, test } from 'vitest';
import { applyEdits, NO_EDITS, rowsOf, withAdded, withText } from './listEdits';

// In the split case "a#bc #" gives "a", which keeps its place, and "bc", which goes to the end.
test.each<[string, opened: string[], typed: Record<number, string>, storedNow: string[], saved: string[]]>([
  ['what others added and removed stays so', ['a', 'b', 'c'], { 2: 'C' }, ['b', 'c', 'd'], ['b', 'C', 'd']],
  ['an edit outlives its entry', ['a', 'b'], { 0: 'A' }, ['b'], ['b', 'A']],
  ['one of two equal entries is erased', ['a', 'a'], { 1: '' }, ['a', 'a'], ['a']],
  [
    'only what was typed is split',
    ['C# major', 'b', 'z'],
    { 1: 'a#bc #' },
    ['C# major', 'b', 'z'],
    ['C# major', 'a', 'z', 'bc'],
  ],
  ['typing the old text again is no edit', ['C# major'], { 0: 'C# major' }, ['C# major'], ['C# major']],
])('%s', (_, opened, typed, storedNow, saved) => {
  // Edits are keyed on the opened list, so "C" belongs to "1 c" and finds it at its new index.
  const edits = rowsOf(opened, NO_EDITS).reduce((made, row, index) => {
    const text = typed[index];
    return text === undefined ? made : withText(made, row, text);
  }, NO_EDITS);
  expect(applyEdits(storedNow, edits)).toEqual(saved);
});

// Each added row gets its own key, so the second call overwrites nothing.
test('entries that are added one after the other all stay', () => {
  expect(applyEdits(['a'], withAdded(withAdded(NO_EDITS, ['b', 'c']), ['d']))).toEqual(['a', 'b', 'c', 'd']);
});
