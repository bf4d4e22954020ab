import { type Constraint, or, orderBy, queryOf, where } from '@cloud/accessTable/operations';
import { expect, test } from 'vitest';
import { StartupError } from '../StartupError';
import { type Index, type IndexField, type IndexFile, parseIndexFile } from './IndexFile';
import { missingIndex } from './missingIndex';

/** "a -b c[]" is a ascending, b descending and c for array-contains. */
function index(fields: string, queryScope: Index['queryScope'] = 'COLLECTION'): Index {
  const toField = (field: string): IndexField => {
    if (field.endsWith('[]')) return { fieldPath: field.slice(0, -2), arrayConfig: 'CONTAINS' };
    return { fieldPath: field.replace('-', ''), order: field.startsWith('-') ? 'DESCENDING' : 'ASCENDING' };
  };
  return { collectionGroup: 'goals', queryScope, fields: fields.split(' ').map(toField) };
}

const is = (field: string) => where(field, '==', 1);
const goals = (...constraints: Constraint[]) => queryOf({ collectionId: 'goals' }, constraints);
const allGoals = (...constraints: Constraint[]) =>
  queryOf({ collectionId: 'goals', allDescendants: true }, constraints);

test.each<[name: string, constraints: Constraint[], present: string[], missing?: string]>([
  ['no filter', [orderBy('__name__')], []],
  ['equalities only', [is('a'), is('b'), where('c', 'array-contains', 1), orderBy('__name__')], []],
  ['one order', [orderBy('a', 'desc'), orderBy('__name__', 'desc')], []],
  ['a range in its own order', [where('a', '>', 1), where('a', '<', 9), orderBy('a', 'desc')], []],
  ['an order by the fixed field', [is('a'), orderBy('a')], []],
  ['an equality and an order', [is('a'), orderBy('b', 'desc')], [], 'a -b'],
  ['an equality and a range', [is('a'), where('b', '>', 1), orderBy('__name__')], [], 'a b'],
  ['an equality and "!="', [is('a'), where('b', '!=', 1)], [], 'a b'],
  ['two orders', [orderBy('a'), orderBy('b')], ['b a'], 'a b'],
  ['two ranges', [where('b', '>', 1), where('a', '>', 1)], [], 'a b'],
  ['the name against the order', [orderBy('a'), orderBy('__name__', 'desc')], [], 'a -__name__'],
  [
    'array-contains-any and an order',
    [where('a', 'array-contains-any', [1, 2]), orderBy('b')],
    ['a b'],
    'a[] b',
  ],
  ['"in" and an order', [where('a', 'in', [1, 2]), orderBy('b')], [], 'a b'],
  ['each side of "or"', [or(is('a'), is('b')), orderBy('c')], ['a c'], 'b c'],
  ['fixed fields in any order and direction', [is('a'), is('b'), orderBy('c')], ['-b a c']],
  ['merged indexes', [is('a'), is('b'), orderBy('c')], ['a c', 'b c']],
  ['an index that lacks a fixed field', [is('a'), is('b'), orderBy('c')], ['a c'], 'a b c'],
  ['an index with a field too many', [is('a'), orderBy('c')], ['a b c', 'a c d'], 'a c'],
  ['an index in the other direction', [is('a'), orderBy('b', 'desc')], ['a b'], 'a -b'],
])('%s', (_name, constraints, present, missing) => {
  const query = goals(...constraints);
  const indexes = present.map((fields) => index(fields));
  expect(missingIndex(query, { indexes })).toEqual(missing && { indexes: index(missing) });
  if (missing) expect(missingIndex(query, { indexes: [...indexes, index(missing)] })).toBeUndefined();
});

test('an index serves only its own collection and scope', () => {
  const indexes = [index('a b'), { ...index('a b', 'COLLECTION_GROUP'), collectionGroup: 'notes' }];
  expect(missingIndex(allGoals(is('a'), orderBy('b')), { indexes })).toEqual({
    indexes: index('a b', 'COLLECTION_GROUP'),
  });
});

test('one field of a collection group needs an override, which keeps what the field had', () => {
  const missing = missingIndex(allGoals(is('a')), {});
  if (!missing || !('fieldOverrides' in missing)) return expect.unreachable();
  const file: IndexFile = { fieldOverrides: [missing.fieldOverrides] };
  expect(missingIndex(allGoals(is('a')), file)).toBeUndefined();
  expect(missingIndex(goals(orderBy('a', 'desc')), file)).toBeUndefined();
});

test('a field that is exempt from indexing cannot be filtered', () => {
  const file = { fieldOverrides: [{ collectionGroup: 'goals', fieldPath: 'a', indexes: [] }] };
  expect(missingIndex(goals(is('a')), file)).toHaveProperty('fieldOverrides.fieldPath', 'a');
});

test.each([
  ['{ "indexes": [', /JSON/],
  [JSON.stringify({ indexes: [{ ...index('a b'), queryScope: 'ALL' }] }), /at indexes\.0\.queryScope/],
])('a damaged file stops the start: %#', (text, message) => {
  expect(() => parseIndexFile(text)).toThrow(StartupError);
  expect(() => parseIndexFile(text)).toThrow(message);
});
