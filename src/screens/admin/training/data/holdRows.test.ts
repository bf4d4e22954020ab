import { expect, test } from 'vitest';
import { column } from '@/screens/admin/frames/list/columns';
import { type HeldRow, holdRows, takenHere } from './holdRows';

test('rows keep their places until they are taken away here or a click on a column sorts them anew', () => {
  const order = holdRows<HeldRow>();
  /** Capitals are rows that have left. */
  const shown = (ids: string, sort?: Parameters<typeof order>[2]) =>
    order(
      [...ids].map((id) => ({ id })),
      [column('Id', 80, ({ id }) => id)],
      sort,
    )
      .map(({ id, hasLeft }) => (hasLeft ? id.toUpperCase() : id))
      .join('');
  const byId = { header: 'Id', direction: 'asc' } as const;

  expect(shown('cbd')).toBe('cbd');
  expect(shown('da')).toBe('CBda');
  for (const id of 'cd') takenHere.add(id);
  // The deletion of "d" has yet to show, or was refused.
  expect(shown('dab')).toBe('bda');
  expect(shown('ab')).toBe('ba');
  expect(shown('eab', byId)).toBe('abe');
  expect(shown('ecb', byId)).toBe('Abec');
  expect(shown('ecb', { ...byId })).toBe('bce');
});
