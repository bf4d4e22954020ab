/*
 * Pins down how dotted values find entries: an exact match wins, then the first entry with the
 * same base.
 */
import { expect, test } from 'vitest';
import { filterByField, lookupValueField, matchesValueVariant, stripValueVariant } from './lookups';

/**
 * Both share the base "k", so "k.c" and "k" fall to the first in list order, while "k.b" matches
 * exactly.
 */
const modules = [
  { value: 'k.a', valueID: 'k', text: 'First', category: 'people', icon: 'star' },
  { value: 'k.b', valueID: 'k', text: 'Second', category: 'priority' },
];

test.each([
  ['k.b', 'Second'],
  ['k.c', 'First'],
  ['k', 'First'],
  ['x.y', 'x.y'],
])('the title of the module %s is %s', (value, title) => {
  expect(lookupValueField(modules, value)).toBe(title);
});

test('a program is found by the base of a value', () => {
  expect(lookupValueField([{ value: 'people', text: 'People' }], 'people.x')).toBe('People');
});

// "k.b" finds the second module, which has no icon. The result stays undefined and is not borrowed
// from the first.
test('only the title falls back to the value', () => {
  expect(['k', 'k.b', 'x'].map((value) => lookupValueField(modules, value, 'icon'))).toEqual([
    'star',
    undefined,
    undefined,
  ]);
});

// Only the value is split into forms, never the target, so "x" does not match "x.y".
test.each([
  ['x.y', ['y'], true],
  ['x.y', 'x', true],
  ['x.y.z', 'y.z', true],
  ['x', 'x.y', false],
  ['', [''], false],
  ['x', undefined, false],
])('"%s" matches %j: %s', (value, target, matches) => {
  expect(matchesValueVariant(value, target)).toBe(matches);
});

test('lists are stripped and filtered by the base', () => {
  expect(stripValueVariant(['a.b', 'c'])).toEqual(['a', 'c']);
  expect(filterByField(modules, 'priority.x')).toEqual([modules[1]]);
});
