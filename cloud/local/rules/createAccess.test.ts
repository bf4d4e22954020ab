import { readFileSync } from 'node:fs';
import { type Constraint, or, queryOf, where } from '@cloud/accessTable/operations';
import { describe, expect, test, vi } from 'vitest';
import type { Effect } from '../firestore/Access';
import { toFields } from '../firestore/fields/plainValues';
import { databaseRoot } from '../firestore/names';
import { RpcError } from '../firestore/RpcError';
import type { StoredDocument } from '../firestore/StoredDocument';
import { rulesWith } from '../firestore/testing/serveFirestore';
import { StartupError } from '../StartupError';
import { createAccess } from './createAccess';
import { EXPRESSION_CASES, rulesAsking, truthOf } from './expressionCases';

const ROOT = databaseRoot('test');
const ULLA = { uid: 'ulla' };
const DOCUMENTS = '/databases/$(database)/documents';

const nameOf = (path: string) => `${ROOT}/${path}`;
const stored = (path: string, fields: object): StoredDocument => ({
  name: nameOf(path),
  fields: toFields(fields),
  created: 1,
  version: 1,
});
const finderOf = (documents: StoredDocument[]) => (name: string) =>
  documents.find((document) => document.name === name);
const accessUnder = (rules: string, ...documents: StoredDocument[]) =>
  createAccess(rules, { get: finderOf(documents), now: () => Date.now() * 1000 });

function admits(request: () => unknown): boolean {
  try {
    request();
    return true;
  } catch (error) {
    if (error instanceof RpcError && error.status === 'PERMISSION_DENIED') return false;
    throw error;
  }
}

test.each(EXPRESSION_CASES)('%s gives %s', async (expression, expected) => {
  const access = accessUnder(rulesAsking(expression));
  expect(await truthOf((path) => admits(() => access.get(null, nameOf(path))))).toBe(expected);
});

test.each([
  ["rules_version = '3';", "line 1, column 17: expected '1' or '2'"],
  [
    'service cloud.firestore {\n  match /a {\n    allow look;\n  }\n}',
    'line 3, column 11: expected a method',
  ],
  ['service cloud.firestore {\n  allow get: if 1 == ;\n}', 'line 2, column 22: expected an expression'],
  ['service cloud.firestore {\n  allow get: if [1 2];\n}', 'line 2, column 20: expected "," or "]"'],
  ['service cloud.firestore { }\n}', 'line 2, column 1: expected the end of the file'],
])('a fault in the file stops the start and names its place: %#', (rules, place) => {
  expect(() => accessUnder(rules)).toThrow(StartupError);
  expect(() => accessUnder(rules)).toThrow(`firestore.rules has an error in ${place}.`);
});

test.each([
  ['match /a/{id} { allow get; }', 'a/1', true],
  ['match /a/{id} { allow get; }', 'a/1/b/2', false],
  ['match /a/{id} { allow list, write; }', 'a/1', false],
  ['match /a/{id} { allow get: if false; } match /{any}/1 { allow get; }', 'a/1', true],
  ["match /a/{id} { match /b/{inner} { allow get: if id + inner == '12'; } }", 'a/1/b/2', true],
  ['match /a/{id}/{rest=**} { allow get; }', 'a/1', true],
  ["match /{before=**}/b/{id} { allow get: if before == path('a/1'); }", 'a/1/b/2', true],
  ['function loop() { return loop(); } match /a/{id} { allow get: if loop(); }', 'a/1', false],
  ["match /a/{id} { allow get: if !id.matches('('); }", 'a/1', false],
])('under "%s", reading %s is admitted: %s', (matches, path, expected) => {
  expect(admits(() => accessUnder(rulesWith(matches)).get(ULLA, nameOf(path)))).toBe(expected);
});

test.each<[Effect['method'], before: object | undefined, after: object | undefined, explanation: string]>([
  [
    'update',
    { title: 'A', size: 1, old: 1 },
    { title: 'A', size: 2, motto: 'B' },
    'cloud/firestore.rules:3, 4 refuses to update teams/1. Changed fields: size, old, motto',
  ],
  [
    'create',
    undefined,
    { title: 'A' },
    'cloud/firestore.rules:4 refuses to create teams/1. Changed fields: title',
  ],
  ['delete', { title: 'A' }, undefined, 'No rule in cloud/firestore.rules allows to delete teams/1'],
])('a refused %s is explained', (method, before, after, explanation) => {
  const rules = rulesWith(`match /teams/{id} {
    allow read;
    allow update: if false;
    allow create, update: if request.resource.data.size == 1;
  }`);
  const explain = vi.fn();
  const effect = {
    method,
    name: nameOf('teams/1'),
    before: before && stored('teams/1', before),
    after: after && stored('teams/1', after),
  };
  const access = createAccess(rules, { get: () => effect.before, now: () => 1 }, explain);
  expect(admits(() => access.check(ULLA)([effect], () => effect.after, 1))).toBe(false);
  expect(explain.mock.calls).toEqual([[explanation]]);
});

describe('a query is judged by its filters alone', () => {
  test.each<[condition: string, filters: Constraint[], admitted: boolean]>([
    ['data.a == 1', [where('a', '==', 1)], true],
    ['data.a == 1', [], false],
    ['data.a == 1', [where('a', 'in', [1, 2])], false],
    ['data.a in [1, 2]', [where('a', 'in', [1, 2])], true],
    ['data.a == 1 || data.b == 2', [or(where('a', '==', 1), where('b', '==', 2))], true],
    ['data.a == 1', [or(where('a', '==', 1), where('b', '==', 2))], false],
    ['data.a.b == 1', [where('a.b', '==', 1)], true],
    ["data.a == {'b': 1}", [where('a.b', '==', 1)], false],
    ['data.a > 1', [where('a', '>', 5)], true],
    ['1 < data.a', [where('a', '>', 1)], true],
    ['data.a > 1', [where('a', '>=', 1)], false],
    ['data.a > 5', [where('a', '>', 1)], false],
    ['data.a < 5', [where('a', '>', 1)], false],
    ['data.a > 1 && data.a < 9', [where('a', '>', 2), where('a', '<=', 8)], true],
    ['data.a != 1', [where('a', 'not-in', [1, 2])], true],
    ['data.a != 3', [where('a', 'not-in', [1, 2])], false],
    ['data.a != null', [where('a', '>', 1)], true],
    ['data.a != null', [where('a', '==', null), where('a', '==', null)], false],
    ["'x' in data.a", [where('a', 'array-contains', 'x')], true],
    ["!('y' in data.a)", [where('a', 'array-contains', 'x')], false],
    ["!data.a.hasAny(['y'])", [where('a', 'array-contains', 'x')], false],
    ["!(data.a in {'x': true})", [where('a', '>', 'a')], false],
    // Google's emulator takes a field that no filter names as absent, and so admits these.
    ["data.get('b', 5) == 5", [where('a', '==', 1)], false],
    ["!('b' in data)", [where('a', '==', 1)], false],
    ["data.keys().hasOnly(['a'])", [where('a', '==', 1)], false],
    ["id != 'secret'", [], false],
  ])('%s, row %#', (condition, filters, admitted) => {
    const rules = rulesWith(
      `match /a/{id} { function holds(data) { return ${condition}; } allow list: if holds(resource.data); }`,
    );
    expect(admits(() => accessUnder(rules).list(ULLA, ROOT, queryOf({ collectionId: 'a' }, filters)))).toBe(
      admitted,
    );
  });

  test.each([
    ['/{parent=**}/notes/{id}', true],
    ['/notes/{id}', false],
    ['/{collection}/{parent}/notes/{id}', false],
  ])('a collection group under %s: %s', (pattern, admitted) => {
    const access = accessUnder(rulesWith(`match ${pattern} { allow list; }`));
    const query = queryOf({ collectionId: 'notes', allDescendants: true }, []);
    expect(admits(() => access.list(ULLA, ROOT, query))).toBe(admitted);
  });
});

describe('documents that the rules look up', () => {
  const creation = (document: StoredDocument): Effect => ({
    method: 'create',
    name: document.name,
    after: document,
  });

  test('are the basis of the answer, so that a listener is judged again when they change', () => {
    const rules = rulesWith(
      `match /a/{id} { allow read: if !exists(${DOCUMENTS}/banned/$(request.auth.uid)); }`,
    );
    const access = accessUnder(rules);
    expect(access.get(ULLA, nameOf('a/1'))).toEqual(new Set([nameOf('a/1'), nameOf('banned/ulla')]));
    expect(access.list(ULLA, ROOT, queryOf({ collectionId: 'a' }, []))).toEqual(
      new Set([nameOf('banned/ulla')]),
    );
  });

  test('are not reached through an id with slashes', () => {
    const rules = rulesWith(`match /a/{id} { allow get: if exists(${DOCUMENTS}/b/$(resource.data.id)); }`);
    const access = accessUnder(rules, stored('a/1', { id: '1/c/2' }), stored('b/1/c/2', {}));
    expect(admits(() => access.get(ULLA, nameOf('a/1')))).toBe(false);
  });

  test.each([
    [1, 10, true],
    [1, 11, false],
    [4, 5, true],
    [3, 7, false],
  ])('are limited: %i writes with %i each are admitted: %s', (writes, lookUps, admitted) => {
    const conditions = Array.from(
      { length: lookUps },
      (_, index) => `!exists(${DOCUMENTS}/b/$(id + '-${index}'))`,
    );
    const check = accessUnder(
      rulesWith(`match /a/{id} { allow create: if ${conditions.join(' && ')}; }`),
    ).check(ULLA);
    const documents = Array.from({ length: writes }, (_, index) => stored(`a/${index}`, {}));
    expect(admits(() => check(documents.map(creation), finderOf(documents), 1))).toBe(admitted);
  });

  test('include a team that the same batch creates, for its owner to name it and its brand', () => {
    const check = accessUnder(readFileSync('cloud/firestore.rules', 'utf8')).check(ULLA);
    const record = creation(
      stored('users/ulla', { roles: [], ownedGroups: ['#NEW'], adminPrograms: ['#NEW'] }),
    );
    const team = stored('groups/#NEW', { owner: ['ulla'], partnerProgram: true });
    expect(admits(() => check([record], finderOf([team]), 1))).toBe(true);
    expect(admits(() => check([record], finderOf([]), 1))).toBe(false);
  });
});
