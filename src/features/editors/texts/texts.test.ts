/*
 * Pins down the pure functions behind the text editors: the shaping of typed text, the length
 * limit, and the verdicts given on saving. Most tests are tables whose last column is the expected
 * result, compared with what write, refuse and SKIP produce. No component is rendered, so drafts
 * are built by hand or with withLine.
 */
import { expect, test } from 'vitest';
import { refuse, SKIP, write } from '../frame/Verdict';
import { decideLines, withLine } from './decideLines';
import { decideList } from './decideList';
import { decideObjects } from './decideObjects';
import { decideText } from './decideText';
import { limited } from './lengthLimit';
import { titleCase } from './titleCase';
import { videoId } from './videoId';

const WRONG_LETTER = 'A key takes only the letters A to Z, digits and hyphens';
/**
 * Ends in the number 3, so it fits only cases that run with a limit of 3.
 */
const TOO_LONG = 'Text is too long - max 3 characters';

// A run of two or more capitals is put back after the casing, which saves NASA but not the single
// capital inside iPhone. The first word stays capitalised because a small word counts only after a
// space.
test.each([
  ['the art of war', 'The Art of War'],
  ['a guide to NASA missions', 'A Guide to NASA Missions'],
  ['hello-world and more', 'Hello-World and More'],
  ['THE END', 'THE END'],
  ['iPhone tips for you', 'Iphone Tips for You'],
  ["what it's all for", "What It's All For"],
  ['out of the blue', 'Out of the Blue'],
  ['über uns', 'Über Uns'],
])('title case of "%s"', (typed, expected) => {
  expect(titleCase(typed)).toBe(expected);
});

// Text without "http" passes as an id, while a link without a known marker gives an empty one.
test.each([
  ['https://www.youtube.com/watch?v=abc123&t=5', 'abc123'],
  ['https://www.youtube.com/embed/abc123', 'abc123'],
  ['https://youtu.be/abc123?t=5', 'abc123'],
  ['https://example.com/page', ''],
  ['abc', 'abc'],
])('video id of %s', (text, expected) => {
  expect(videoId(text)).toBe(expected);
});

// From six characters to five is allowed although five is still over 3, because the text gets
// shorter. From three to four is not.
test.each([
  ['ab', 'abc', 'abc'],
  ['abc', 'abcd', 'abc'],
  ['abcdef', 'abcde', 'abcde'],
])('with a limit of 3, "%s" changed to "%s" becomes "%s"', (before, typed, expected) => {
  expect(limited(typed, before, 3)).toBe(expected);
});

// A missing field differs from an empty one: with emptyOption it is written as an empty text. The
// number 0 opens as "0" and so counts as unchanged. The untouched overlong text is skipped because
// equality is tested before length.
test.each([
  ['a', ' b ', {}, write('b')],
  ['a', '   ', {}, SKIP],
  ['a', '   ', { emptyOption: true }, write('')],
  [undefined, '', { emptyOption: true }, write('')],
  [0, '0', {}, SKIP],
  ['a', 'The End.', { titleFormat: true }, write('The End')],
  ['a', ' https://youtu.be/abc123 ', { youTubeFormat: true }, write('abc123')],
  ['a', 'https://example.com', { youTubeFormat: true }, refuse('This link leads to no video.')],
  ['abcdef', 'abcdef', { max: 3 }, SKIP],
  ['abcdef', 'abcde', { max: 3 }, refuse(TOO_LONG)],
  ['', '#12345', { hexColorFormat: true }, refuse('Invalid color input')],
  ['', '#aBc', { hexColorFormat: true }, write('#aBc')],
])('a text %j saved as %j with %j', (opened, draft, rules, verdict) => {
  expect(decideText(opened, draft, rules)).toEqual(verdict);
});

// The first case shows that sorting alone causes no write. In the second, the entries are trimmed,
// the blank one is dropped and the new one is sorted in.
test.each([
  [['b', 'a'], ['b', 'a'], '', { sorting: true }, SKIP],
  [['b', 'c'], [' b ', '  '], 'a', { sorting: true }, write(['a', 'b'])],
  [['a'], [''], '', {}, write([])],
  [['too long'], ['too long'], 'new', { max: 3 }, write(['too long', 'new'])],
  [['too long'], ['too lo'], '', { max: 3 }, refuse(TOO_LONG)],
  ['no list', [], 'a', {}, write(['a'])],
])('a list %j saved as %j and %j with %j', (opened, entries, added, rules, verdict) => {
  expect(decideList(opened, { entries, added }, rules)).toEqual(verdict);
});

// A key whose lines are all blank disappears from the written map. The line put at position 1
// leaves an empty one before it, which is dropped as well.
test.each([
  [{ a: ['x'] }, { a: ['x'] }, SKIP],
  [{ a: ['x'], b: ['y'] }, { a: [' '], b: ['y'] }, write({ b: ['y'] })],
  [undefined, withLine({}, 'a', 1, ' Hi '), write({ a: ['Hi'] })],
  [{ a: ['abcdef'] }, { a: ['abcde'] }, refuse(TOO_LONG)],
])('keyed lines %j saved as %j', (opened, draft, verdict) => {
  expect(decideLines(opened, draft, 3)).toEqual(verdict);
});

// A blank entry is removed only as part of a real change, and the added object goes to the end of
// the list.
test('a list of objects loses its blank entries, and is skipped while untouched', () => {
  const opened = [{ q: 'a' }, { q: 'b' }];
  const field = { path: 'questions', opened, record: {} };
  expect(decideObjects(field, { entries: opened, added: {} }, {})).toEqual(SKIP);
  expect(decideObjects(field, { entries: [{ q: ' ' }, { q: 'b' }], added: { q: 'c' } }, {})).toEqual(
    write([{ q: 'b' }, { q: 'c' }]),
  );
});

// The code replaces the word after the underscore in the path. OLD is refused because the record
// already has a value at that path, and without a templateParam the code is not even looked at.
test.each([
  ['code', 'NEW', write({ code: 'NEW' }, { path: 'custom.team_NEW' })],
  ['code', '', refuse('Define Key Parameter')],
  ['code', ' ', refuse('Define Key Parameter')],
  ['code', 'hör', refuse(WRONG_LETTER)],
  ['code', 'a.b', refuse(WRONG_LETTER)],
  ['code', 'OLD', refuse('The key OLD exists already')],
  [undefined, 'NEW', refuse('Missing Key Parameter')],
])('a new key from %s "%s"', (templateParam, code, verdict) => {
  const field = { path: 'custom.team_TEMPLATE', opened: undefined, record: { custom: { team_OLD: {} } } };
  const draft = { entries: [], added: { code } };
  expect(decideObjects(field, draft, { objectSet: true, templateParam })).toEqual(verdict);
});

// Here the taken keys are looked up in the draft itself, not in the record. Only the value is
// matched, since a renamed key also gives the write a path.
test('a template key inside an object takes the name of its code', () => {
  const draft = { entries: [], added: { a: 'x', team_TEMPLATE: { code: 'NEW' } } };
  const field = { path: 'custom', opened: {}, record: {} };
  expect(decideObjects(field, draft, { objectSet: true, templateParam: 'code' })).toMatchObject({
    value: { a: 'x', team_NEW: { code: 'NEW' } },
  });
});
