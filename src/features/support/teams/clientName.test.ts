/*
 * Pins down what a coach gets to read in place of a client's name: the username without the part
 * after its slash, the address or "Padawan" where that is blank, and a masked form for an
 * anonymous client.
 */
import { expect, test } from 'vitest';
import type { UserRecord } from '@/core/data/records/user';
import { clientName, fullName, storedName } from './clientName';

// "Maximilian" has ten letters and loses the last one, while "Max" keeps all three. Both get five
// stars, so the stars tell nothing about the length.
test.each<[UserRecord, string]>([
  [{ username: 'Ulla Berg/Sales', email: 'ulla@example.com' }, 'Ulla Berg'],
  [{ username: ' ', email: 'ulla@example.com' }, 'ulla@example.com'],
  [{}, 'Padawan'],
  [{ username: 'Maximilian', roles: ['default'] }, 'Maximilia*****'],
  [{ username: 'Max/Sales', roles: ['default'] }, 'Max*****'],
])('%j is shown as "%s"', (client, name) => {
  expect(clientName(client)).toBe(name);
});

test("an anonymous client's address never stands in for the name", () => {
  expect(fullName({ email: 'ulla@example.com', roles: ['default'] })).toBe('Padawan');
});

// The stored name is the same in each row, so the record alone decides. A missing record masks
// like an anonymous one.
test.each<[string, UserRecord | undefined, string]>([
  ['a coached client', { roles: ['COACHEE'] }, 'Maximilian'],
  ['an anonymous one', { roles: ['default'] }, 'Maximilia*****'],
  ['an anonymous one who has changed her name', { username: 'Mo', roles: ['default'] }, 'Mo*****'],
  ['somebody who has left', undefined, 'Maximilia*****'],
])('in a conversation with %s', (_, client, name) => {
  expect(storedName('Maximilian/Sales', client)).toBe(name);
});
