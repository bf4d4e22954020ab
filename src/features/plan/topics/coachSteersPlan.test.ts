/*
 * Checks the rights of a coach over a client's plan by running two real choices against the test
 * cloud. The gateway belongs to the coach and the record to the client, so each write is made by
 * one person on the document of another.
 */
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { chooseFromCatalogue } from '../catalogue/chooseFromCatalogue';
import { chooseTopic } from './chooseTopic';

const cloud = testCloud();

const moduleOf = (value: string, category: string) =>
  ({ value, valueID: value, category, text: value }) as ModuleEntry;
const [FOCUS, TRUST, BEARINGS] = [
  moduleOf('focus', 'priority'),
  moduleOf('trust', 'people'),
  moduleOf('bearings', 'lead'),
];
const CATALOGUE = [FOCUS, TRUST, BEARINGS];

test("a coach changes a client's plan and editions, and writes nothing in her name", async () => {
  const { gateway } = await cloud.person('karl', { roles: ['REMOTECOACH'], ownedGroups: ['#KARLSTEAM'] });
  // The group named here is the one the coach owns, which ties the two people together.
  const fields = { groups: ['#KARLSTEAM'], programs: ['default'], currentLeadershipQuality: 'focus' };
  const { user } = await cloud.person('ulla', fields);

  expect(await chooseTopic(gateway, user, CATALOGUE, TRUST)).toBe(true);
  const program = { value: 'lead', program: '#NORTHLIGHT' } as ProgramEntry;
  expect(
    await chooseFromCatalogue(gateway, user, CATALOGUE, { program, module: BEARINGS, leading: [] }),
  ).toBe(true);

  // The second choice has replaced 'trust' from the first as the main module, and its edition was
  // added behind 'default' rather than put in its place.
  expect(await cloud.document('users/ulla')).toMatchObject({
    currentLeadershipQuality: 'bearings',
    programs: ['default', '#NORTHLIGHT'],
  });
  // A diary statement would have been refused, and the refusal reported.
  for (const path of ['users/ulla/topics', 'dialogues', 'appErrors'])
    expect(await cloud.collection(path)).toEqual([]);
});
