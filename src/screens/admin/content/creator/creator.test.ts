/*
 * Checks which tabs and start tab a user's roles and brand lead to, which editions a new program
 * may join, and how a module's valueID is read.
 */
import { programEntry } from '@testing/catalogueEntries';
import { expect, test } from 'vitest';
import { moduleEntry } from '@/core/data/catalogue/readEntries';
import type { UserRecord } from '@/core/data/records/user';
import { ARTICLES, BRAND, creatorTabs, PROGRAMS, QUESTIONS, startTab, TRAINING } from './creatorTabs';
import { editionsForPrograms } from './ownCatalogue';

const ALWAYS = [BRAND, PROGRAMS, ARTICLES];
/**
 * Both fields are needed: a `programCode` counts as an own brand only if `adminPrograms` lists it
 * too.
 */
const brand = { programCode: '#ACME2024', adminPrograms: ['#ACME2024'] };

test.each<[string, UserRecord, string[], string]>([
  [
    'a new creator',
    { roles: ['COACHADMIN'], programCode: '#VELMOFORCOACHES' },
    [...ALWAYS, QUESTIONS],
    BRAND,
  ],
  ['a creator with a brand', { roles: ['COACHADMIN'], ...brand }, [...ALWAYS, QUESTIONS, TRAINING], PROGRAMS],
  ['a remote coach', { roles: ['REMOTECOACH'], ...brand }, ALWAYS, PROGRAMS],
  ['staff without an edition', { roles: ['TEAM'], adminPrograms: [] }, [...ALWAYS, QUESTIONS], PROGRAMS],
])('the tabs of %s', (_, user, tabs, start) => {
  expect([creatorTabs(user), startTab(user)]).toEqual([tabs, start]);
});

// `people` goes because it is the value of a public program, and `default_all` because it is no
// edition of its own.
test('a new program is offered editions only', () => {
  const adminPrograms = ['default', 'default_all', 'people', '#ACME2024'];
  expect(editionsForPrograms(adminPrograms, [programEntry('people')])).toEqual(['default', '#ACME2024']);
});

test("a copied module is known by its own value, not by its source's key", () => {
  // The variant after the dot is cut off, so `copy.calm` yields `copy`, and the stored valueID
  // `source` is ignored.
  const copy = {
    id: 'a',
    value: 'copy.calm',
    valueID: 'source',
    text: '',
    program: '',
    category: '',
    active: true,
  };
  expect(moduleEntry(copy).valueID).toBe('copy');
});
