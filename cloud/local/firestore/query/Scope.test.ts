import { seededRandom } from '@cloud/core/seededRandom';
import { expect, test } from 'vitest';
import { toFields, toValue } from '../fields/plainValues';
import type { StoredDocument } from '../StoredDocument';
import type { FieldOperator, Filter, Order, StructuredQuery } from '../wire';
import { compileQuery } from './compileQuery';
import { Scope } from './Scope';
import { compareKeys, keyReader } from './sortKeys';

const filter = (fieldPath: string, op: FieldOperator, value: unknown): Filter => ({
  fieldFilter: { field: { fieldPath }, op, value: toValue(value) },
});
const order = (fieldPath: string, direction: Order['direction']): Order => ({
  field: { fieldPath },
  direction,
});
const compile = (query: Partial<StructuredQuery>) =>
  compileQuery('root', { from: [{ collectionId: 'c' }], ...query });
const stored = (id: number, fields: object): StoredDocument => ({
  name: `root/c/${id}`,
  fields: toFields(fields),
  created: 0,
  version: 0,
});

test.each([1, 2, 3])('under random writes the indexes give what filtering and sorting give (%i)', (seed) => {
  const random = seededRandom(seed);
  const pick = <T>(...choices: T[]) => choices[Math.floor(random() * choices.length)] as T;
  const value = () => pick<unknown>(null, 1, 2, 2.5, 3, 'a', 'b', true);
  const field = () => pick('x', 'y');
  const plainFilter = () =>
    pick(
      filter(
        field(),
        pick('EQUAL', 'NOT_EQUAL', 'LESS_THAN', 'GREATER_THAN_OR_EQUAL', 'GREATER_THAN'),
        value(),
      ),
      filter(field(), 'IN', [value(), value()]),
    );
  const randomQuery = () => {
    const filters = [plainFilter(), pick(plainFilter(), filter('list', 'ARRAY_CONTAINS', value()))];
    const cursor = () =>
      pick(undefined, undefined, { values: [toValue(value())], before: pick(true, false) });
    return compile({
      where: pick<Filter | undefined>(undefined, ...filters, {
        compositeFilter: { op: pick('AND', 'OR'), filters },
      }),
      orderBy: [order(field(), pick('ASCENDING', 'DESCENDING'))],
      startAt: cursor(),
      endAt: cursor(),
      offset: pick(0, 0, 1),
      limit: pick(undefined, 1, 5),
    });
  };

  const scope = new Scope();
  const all = new Map<string, StoredDocument>();
  let returned = 0;
  for (let round = 0; round < 1000; round++) {
    const id = pick(...Array(60).keys());
    const document = stored(id, {
      x: value(),
      y: pick(value(), value(), undefined),
      list: [value(), value()],
    });
    if (pick(true, true, true, false)) all.set(document.name, document);
    else all.delete(document.name);
    scope.put(document.name, all.get(document.name));

    const query = randomQuery();
    const keyOf = keyReader(query.order);
    const expected = [...all.values()]
      .filter(query.matches)
      .map((match) => ({ name: match.name, key: keyOf(match) ?? [] }))
      .sort((a, b) => compareKeys(a.key, b.key, query.order))
      .slice(query.offset, query.offset + query.limit);
    expect(scope.run(query).map(({ name }) => name)).toEqual(expected.map(({ name }) => name));
    returned += expected.length;
  }
  expect(returned).toBeGreaterThan(1000);
});

test.each<[string, Partial<StructuredQuery>]>([
  ['an equality', { where: filter('tens', 'EQUAL', 50) }],
  ['array-contains', { where: filter('list', 'ARRAY_CONTAINS', 50) }],
  ['an upper bound', { where: filter('n', 'LESS_THAN', 10), orderBy: [order('n', 'DESCENDING')] }],
  ['a lower bound', { where: filter('n', 'GREATER_THAN', 989) }],
  ['a page', { orderBy: [order('n', 'ASCENDING')], startAt: { values: [toValue(500)] }, limit: 10 }],
])('%s looks at no document that it does not return', (_name, structuredQuery) => {
  const scope = new Scope();
  for (let n = 0; n < 1000; n++) {
    const document = stored(n, { n, tens: Math.floor(n / 10), list: [n % 100] });
    scope.put(document.name, document);
  }
  const query = compile(structuredQuery);
  let looks = 0;
  const found = scope.run({ ...query, matches: (document) => ++looks > 0 && query.matches(document) });
  expect([found.length, looks]).toEqual([10, 10]);
});
