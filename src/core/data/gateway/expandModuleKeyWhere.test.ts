/*
 * Pins down how a filter on module keys is rewritten: which operator comes out, and which keys, in
 * what order and up to what number.
 */
import type { WhereFilterOp } from 'firebase/firestore';
import { expect, test } from 'vitest';
import { expandModuleKeyWhere } from './expandModuleKeyWhere';

/**
 * Undotted keys gain no further forms, so with 14 of them only the cut to 13 shows: `key13` drops
 * out.
 */
const keys = (count: number) => Array.from({ length: count }, (_, index) => `key${index}`);

test.each<[WhereFilterOp, unknown, WhereFilterOp, unknown]>([
  ['array-contains', 'a.b', 'array-contains-any', ['a', 'b', 'a.b']],
  ['array-contains', 'a.b.c', 'array-contains-any', ['a', 'b.c', 'a.b.c']],
  ['array-contains', 'a', 'array-contains', 'a'],
  ['==', 'a.b', '==', 'a.b'],
  ['==', null, '==', null],
  ['array-contains-any', ['a.b', 'c'], 'array-contains-any', ['a', 'c', 'b', 'a.b']],
  ['in', ['a.b', 'a.c'], 'in', ['a', 'b', 'c', 'a.b', 'a.c']],
  ['in', keys(13), 'in', keys(13)],
  ['in', keys(14), 'in', keys(13)],
])('%s %j', (operator, value, ...expected) => {
  expect(expandModuleKeyWhere(operator, value)).toEqual(expected);
});
