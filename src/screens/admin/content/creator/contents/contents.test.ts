/*
 * Checks how the content manager pages programs, files items into groups and rows, ranks labels,
 * and makes drafts. The fixtures build on one another: `lead` and `modules` serve both the filing
 * test and the draft tests, so a changed value there alters several expectations.
 */
import { moduleEntry, programEntry } from '@testing/catalogueEntries';
import { expect, test } from 'vitest';
import type { ContentItem } from '@/features/content/ContentItem';
import { coLabels, groupContents, offeredPrograms, pagesOf, rowsByLabel } from './groupContents';
import { newContent } from './newContent';

/**
 * The appended number keeps the ids distinct, and also apart from the bare id 'default', which
 * `offeredPrograms` drops.
 */
const many = (count: number, program: string) =>
  Array.from({ length: count }, (_, number) => programEntry(`${program}${number}`, { program }));

// With 12 own and 3 public programs, the first page takes 10 own ones, and the 2 left over share
// the next page with the 3 public ones. With 2 and 9 the total of 11 exceeds a page, so the public
// ones move to the second page.
test.each([
  [4, 6, [10]],
  [12, 3, [10, 5]],
  [2, 9, [2, 9]],
  [0, 14, [10, 4]],
  [25, 6, [10, 10, 10, 1]],
])('%i own and %i public programs fill pages of %j', (own, shared, sizes) => {
  const drafts = [programEntry('draft', { active: false }), programEntry('default')];
  const pages = pagesOf(offeredPrograms([...many(shared, 'default'), ...drafts, ...many(own, '#ACME')]));
  expect(pages.map((page) => page.length)).toEqual(sizes);
  // The set compares by identity, so a program put on two pages or lost between them shows up here
  // even if the sizes look right.
  expect(new Set(pages.flat()).size).toBe(own + shared);
});

const lead = programEntry('lead', {
  program: '#ACME',
  text: 'Lead',
  url: 'https://lead',
  coach_name: 'Carla',
});
const modules = [
  moduleEntry('hear.listening', { category: 'lead', text: 'Hear Them', url: 'https://hear' }),
  moduleEntry('speak', { category: 'lead' }),
  moduleEntry('rest', { category: 'balance' }),
];
/**
 * The id doubles as the title, so the empty id below makes an item without a title, which is left
 * out.
 */
const tip = (id: string, fields: Partial<ContentItem>): ContentItem => ({
  ...{ id, title: id, category: 'tips', leadership_category: 'lead' },
  ...fields,
});

test("items are filed by program and module, a program's own first and by title", () => {
  // Titles run downwards from z, as `groupContents` expects. In the row `hear`, z is pushed as a
  // guest from `balance`, then y and x are each put in front, which gives x,y,z. Both spellings of
  // `hear` in y count once.
  const items = [
    tip('z', { leadership_category: 'balance', leadership_quality: ['hear'] }),
    tip('y', { leadership_quality: ['hear', 'hear.listening', 'rest'] }),
    tip('x', { leadership_quality: ['hear.listening', 'unknown'] }),
    tip('w', { category: 'quotes', leadership_quality: ['hear'] }),
    tip('v', {}),
    tip('of another kind', { category: 'donts', leadership_quality: ['hear'] }),
    tip('of another page', { leadership_category: 'other', leadership_quality: ['hear'] }),
    tip('', { leadership_quality: ['hear'] }),
  ];
  const lines = [...groupContents(items, [lead, programEntry('balance')], modules)].flatMap(([group, rows]) =>
    [...rows].map(([row, filed]) => `${group} ${row}: ${filed.map(({ id }) => id).join()}`),
  );
  // Rows seeded from the programs come first, even when empty. `unknown` and `undefined` follow in
  // the order in which the items x and v first need them.
  expect(lines).toEqual([
    'lead Quotes: w',
    'lead hear: x,y,z',
    'lead speak: ',
    'lead unknown: x',
    'lead undefined: v',
    'balance Quotes: ',
    'balance rest: y',
  ]);
});

test('the labels that more than two items share with an intent are asked for first', () => {
  // `common` is on three items and `rare` on one, so `common` leads although `rare` is met first.
  const labelled = [
    ['rare', 'it', 'common'],
    ['it', 'common', ''],
    ['common', 'it'],
  ];
  const rows = rowsByLabel(
    labelled.map((utteranceClass) => tip('a', { utteranceClass })),
    'it',
  );
  expect([...rows.keys()]).toEqual(['it', 'rare', 'common']);
  expect(coLabels(rows, 'it')).toEqual(['common', 'rare']);
});

test.each([
  [
    'an article',
    lead,
    'hear',
    { leadership_quality: ['hear'], tags: ['hear them'], url: 'https://hear', source: 'Carla' },
  ],
  ["an article with its program's picture", lead, 'speak', { url: 'https://lead' }],
  ['an article of a program without a picture', { ...lead, url: undefined }, 'hear', { url: undefined }],
  ['a quote', lead, 'Quotes', { category: 'quotes', leadership_quality: ['hear', 'speak'], tags: ['lead'] }],
])('%s starts as a draft of its edition', (_, program, row, fields) => {
  expect(newContent(program, row, modules)).toMatchObject({ ...fields, active: false, program: '#ACME' });
});

// A quote needs at least one module of its program to be listed under, hence the empty module
// list.
test('nothing is made without a module', () => {
  expect([newContent(lead, 'undefined', modules), newContent(lead, 'Quotes', [])]).toEqual([
    undefined,
    undefined,
  ]);
});
