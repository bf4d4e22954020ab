/*
 * Checks how staff lists are put under tabs, narrowed to editions and sorted. The rows carry
 * awkward values on purpose, such as objects, missing fields and names that every plain object
 * inherits. The sorting cases replay clicks on headers through `nextSort` and hand the outcome to
 * `sortRows`.
 */
import { describe, expect, test } from 'vitest';
import { type Column, cutColumn, dateColumn, fieldColumn } from './columns';
import { groupRows, isOfEditions, tabValues } from './groupRows';
import { nextSort, sortRows } from './sortRows';

describe('tabs', () => {
  test('stand in the order of their first rows, whatever their field holds', () => {
    // 'constructor' and '__proto__' would collide with inherited members if the groups were a
    // plain object instead of a Map. undefined and '' both have no text, so they share the
    // placeholder tab, which counts 2.
    const sources = ['chat', 'constructor', undefined, '__proto__', { a: 1 }, 'chat', '', 7];
    const groups = groupRows(sources, (source) => source);
    expect([...groups].map(([tab, rows]) => `${tab} ${rows.length}`)).toEqual([
      'chat 2',
      'constructor 1',
      '---undefined--- 2',
      '__proto__ 1',
      '{"a":1} 1',
      '7 1',
    ]);
  });

  test('give a select their values and the known ones, but never the placeholder', () => {
    expect(tabValues(['own', '---undefined---', 'b'], ['a', 'b'])).toEqual(['own', 'b', 'a']);
  });

  test.each([
    [{}, undefined, true],
    [{ program: 'default' }, undefined, false],
    [{ program: 'default' }, ['#ACME2024'], false],
    [{ program: '#ACME2024' }, ['default', '#ACME2024'], true],
  ])('%j is listed for the editions %j: %s', (record, editions, isListed) => {
    expect(isOfEditions(record, editions)).toBe(isListed);
  });
});

describe('sorting', () => {
  type Row = { id: string; title?: unknown; target?: number; createdAt?: unknown };
  const at = (day: string) => ({ seconds: Date.parse(day) / 1000 });
  const columns: Column<Row>[] = [
    cutColumn('Title', 100, 'title'),
    fieldColumn('Target', 100, 'target'),
    dateColumn('Date', 'createdAt'),
  ];
  // Row c lacks a target and has a text for a date, so ascending sorts by either column put it
  // first.
  const rows: Row[] = [
    { id: 'a', title: 'Same', target: 100, createdAt: at('2025-04-10') },
    { id: 'b', title: { a: 1 }, target: 25, createdAt: at('2025-01-10') },
    { id: 'c', title: 'Same', createdAt: 'yesterday' },
    { id: 'd', title: 'Early', target: 3, createdAt: at('2024-12-10') },
  ];

  // By title, 'Early' comes before 'Same' and '{"a":1}' comes last, since '{' has a higher
  // character code than the letters. Rows a and c tie and keep their order, so ascending gives
  // dacb and descending its exact reverse, bcad.
  test.each([
    [[], 'abcd'],
    [['Title'], 'dacb'],
    [['Title', 'Title'], 'bcad'],
    [['Title', 'Title', 'Title'], 'dacb'],
    [['Title', 'Target'], 'cdba'],
    [['Date'], 'cdba'],
  ])('after clicks on %j the order is %s', (clicks, order) => {
    const sorted = sortRows(rows, columns, clicks.reduce(nextSort, undefined));
    expect(sorted.map(({ id }) => id).join('')).toBe(order);
  });
});
