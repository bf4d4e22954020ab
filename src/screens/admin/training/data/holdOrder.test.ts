import { expect, test } from 'vitest';
import { column } from '@/screens/admin/frames/list/columns';
import { holdOrder } from './holdOrder';

test('rows keep their places, new ones come last, and a click on a column sorts them anew', () => {
  const order = holdOrder<{ id: string }>();
  const shown = (ids: string, sort?: Parameters<typeof order>[2]) =>
    order(
      [...ids].map((id) => ({ id })),
      [column('Id', 80, ({ id }) => id)],
      sort,
    )
      .map(({ id }) => id)
      .join('');
  const byId = { header: 'Id', direction: 'asc' } as const;

  expect(shown('cbd')).toBe('cbd');
  expect(shown('dab')).toBe('bda');
  expect(shown('dab', byId)).toBe('abd');
  expect(shown('dacb', byId)).toBe('abdc');
  expect(shown('dacb', { ...byId })).toBe('abcd');
});
