import { expect, test } from 'vitest';
import type { UserRecord } from '@/core/data/records/user';
import { clientName, fullName } from './clientName';

test.each<[UserRecord, string]>([
  [{ username: 'Ulla Berg/Sales', email: 'ulla@example.com' }, 'Ulla Berg'],
  [{ username: ' ', email: 'ulla@example.com' }, 'ulla@example.com'],
  [{}, 'Padawan'],
  [{ username: 'Maximilian', roles: ['default'] }, 'Maximilia*****'],
])('%j is shown as "%s"', (client, name) => {
  expect(clientName(client)).toBe(name);
});

test("an anonymous client's address never stands in for the name", () => {
  expect(fullName({ email: 'ulla@example.com', roles: ['default'] })).toBe('Padawan');
});
