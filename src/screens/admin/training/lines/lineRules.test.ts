/*
 * Pins the rules for lines: who may change them, what they can be assigned to, and how they are
 * read, filtered, searched, copied and scored. The tests work on plain objects, cast where needed,
 * that carry only the fields the rules look at. Several share one creator and one set of holdings,
 * so a change to either constant shifts expectations in more than one test.
 */
import { expect, test } from 'vitest';
import type { UserRecord } from '@/core/data/records/user';
import { editionChoices, editionsOf, type Holdings, isForeign, mayChange, onOffer } from './editions';
import { type LineFields, type LineRef, readLine } from './Line';
import { passes } from './manager/lineFilters';
import { moduleSet, programSet, replicas } from './manager/moduleLines';
import { sameQuestion, searchedSentences } from './manager/textSearch';
import { scoreText } from './score';

/**
 * Must not count as staff, for whom mayChange allows any line.
 */
const CREATOR = { roles: ['COACHADMIN'], adminPrograms: ['#ACME'] } as UserRecord;
/**
 * The program has no `active` and so counts as a draft, like the second module. The modules carry
 * a variant after the dot, while the lines below mostly name the base keys 'hear' and 'draft'.
 */
const HOLDINGS = {
  programs: [{ value: 'lead', text: 'Leading' }],
  modules: [
    { value: 'hear.listening', text: 'Hear', category: 'lead', active: true },
    { value: 'draft.calm', text: 'Draft', category: 'lead', active: false },
  ],
} as Holdings;

// The first row guards the rounding, as 0.58 * 100 falls just short of 58 in floating point. No
// positive votes out of 20 still read 5%, ten votes read as a fraction, and a missing vote counts
// as 0.
test.each([
  [29, 50, '58% (50)'],
  [0, 20, '5% (20)'],
  [7, 10, '7/10'],
  [undefined, 3, '0/3'],
  [0, 0, ''],
])('%s votes of %s read %j', (vote, voteCount, text) => {
  expect(scoreText({ vote, voteCount })).toBe(text);
});

// Inactive modules count as hers, so 'draft' passes. 'listening' is only the variant of a value,
// and 'default' is not a value of her editions; one such name is enough to refuse the line.
test.each([
  [{ leadership: ['hear'], category: ['lead'] }, true],
  [{ leadership: ['draft'] }, true],
  [{ leadership: [], category: ['lead'] }, true],
  [{ leadership: ['hear', 'listening'], category: [] }, false],
  [{ leadership: ['hear'], category: ['default'] }, false],
  [{ leadership: [], category: [] }, false],
])("%j is a creator's own: %s", (line, isOwn) => {
  expect(mayChange(CREATOR, HOLDINGS, line)).toBe(isOwn);
});

// One known value is enough to make a line not foreign, and 'asIntent' counts as known. A line
// that names nothing is not foreign either.
test.each([
  [{ leadership: ['elsewhere'], category: ['foreign'] }, true],
  [{ leadership: ['elsewhere', 'hear.listening'] }, false],
  [{ leadership: ['elsewhere'], category: ['asIntent'] }, false],
  [{}, false],
])('%j is foreign: %s', (line, is) => {
  expect(isForeign(HOLDINGS, line)).toBe(is);
});

// 'default_all' adds the public edition for staff only, so COACHADMIN keeps just the given list.
// Without a list, ADMIN gets the public edition by role and TEAM gets none.
test.each([
  ['TEAM', ['default_all'], ['default', 'default_all']],
  ['COACHADMIN', ['default_all'], ['default_all']],
  ['ADMIN', [], ['default']],
  ['TEAM', [], []],
])('the editions of %s with %j', (role, adminPrograms, editions) => {
  expect(editionsOf({ roles: [role], adminPrograms } as UserRecord)).toEqual(editions);
});

test("a creator is offered base keys under their draft program's name, and no pseudo value", () => {
  const offered = { ...HOLDINGS, programs: [] };
  // The group name comes from the third argument, as no program is on offer. Both modules share a
  // category, so their texts decide the order.
  expect(editionChoices(CREATOR, offered, HOLDINGS.programs).modules).toEqual([
    { value: 'draft', text: 'Draft', group: 'Leading' },
    { value: 'hear', text: 'Hear', group: 'Leading' },
  ]);
});

test('a draft is on offer only for a line that names it', () => {
  const valuesFor = (line?: LineFields) => onOffer(HOLDINGS, line).modules.map(({ value }) => value);
  expect(valuesFor()).toEqual(['hear.listening']);
  expect(valuesFor({ leadership: ['draft'] })).toEqual(['hear.listening', 'draft.calm']);
  // The program is not active; the line's `category` alone brings it in.
  expect(onOffer(HOLDINGS, { category: ['lead'] }).programs).toEqual(HOLDINGS.programs);
});

test('fields of a wrong type count as missing', () => {
  const stored = {
    session: 'first',
    author: [{}, 'Ann'],
    vote: {},
    template: { text: 'Why?', attachment: { explanation: {} }, buttons: 3 },
  };
  // A single text becomes a list of one, a list loses entries of a wrong type, and a missing
  // status reads 'inactive'.
  expect(readLine(stored as unknown as LineFields, {} as LineRef)).toEqual({
    ref: {},
    status: 'inactive',
    session: ['first'],
    author: ['Ann'],
    template: { text: 'Why?', attachment: {} },
  });
});

// The dotted filter value is matched by its base key. `default` has to be named by the line: a
// missing `day` does not stand for it.
test.each([
  [{ leadership: 'hear.listening', agent: 'priming' }, true],
  [{ leadership: 'default' }, false],
  [{ status: 'inactive' }, false],
  [{ day: 'default' }, false],
])('the filters %j let the line through: %s', (filters, isShown) => {
  expect(passes({ status: 'active', leadership: ['hear'], agent: ['priming'] }, filters)).toBe(isShown);
});

test('of more sentences than a search takes, the first and the last are searched', () => {
  const letters = 'abcdefghijklmnopqrstuvwxyzABCDEF';
  // Of the 32 letters 30 remain: the last 22 backwards, then the first 8, which leaves out i and
  // j. The blank-padded a counts as a repeat of the first.
  expect(searchedSentences([...letters, ' a ']).join('')).toBe('FEDCBAzyxwvutsrqponmlkabcdefgh');
});

test('the same question is an equal text that one may change', () => {
  const lines = [
    { template: { text: 'Why now? ' }, author: ['me'] },
    { template: { text: 'Why now?' }, author: ['other'] },
    { template: { text: 'Why' }, author: ['me'] },
  ];
  // Blanks at the ends do not matter. The second line is equal but belongs to somebody else, and
  // the third is only the beginning of the text.
  expect(sameQuestion(lines, ' Why now?', ({ author }) => author[0] === 'me')).toBe(lines[0]);
  expect(sameQuestion(lines, 'Why now? And how?', () => true)).toBeUndefined();
});

test('sets and replicas are filed under base keys', () => {
  const scope = { module: 'hear.listening', program: 'lead', modules: HOLDINGS.modules };
  expect(moduleSet(scope, 'Tess')[0]).toMatchObject({
    status: 'active',
    leadership: ['hear'],
    template: { text: 'Time to talk about: Hear' },
  });
  expect(programSet(scope, 'Leading', 'Tess').map(({ leadership }) => leadership)).toEqual(
    Array(8).fill(['hear', 'draft']),
  );

  const lines = [{ leadership: ['hear'] }, { leadership: ['default'] }, {}];
  const copies = replicas(
    { utteranceClass: 'c', lines },
    scope.module,
    { module: 'draft.calm', program: 'other' },
    'Tess',
  );
  // `toMatchObject` also compares the length of a list, so this shows that the lines without
  // 'hear' were not copied.
  expect(copies).toMatchObject([{ leadership: ['draft'], category: ['other'] }]);
});
