/*
 * Checks copyBadge against a test cloud, signed in as an admin: what a copy holds, and which input
 * is refused before anything is written.
 */
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { copyBadge } from './copyBadge';

const cloud = testCloud();
const admin = async () => (await cloud.person('tess', { roles: ['ADMIN'] })).gateway;

test('a copy is inactive, holds its target, and replaces no other badge', async () => {
  const gateway = await admin();
  // Just the first requirement takes the new target, so 1 becomes 7 and the second stays 2.
  const requirements = [{ value: 1, kind: 'points' }, { value: 2 }];
  await copyBadge(gateway, { title: 'First', active: true, requirements }, 'abcde_', '007 points');
  const copy = {
    id: 'abcde_7',
    name: 'abcde_7',
    title: 'First',
    target: 7,
    active: false,
    requirements: [{ value: 7, kind: 'points' }, { value: 2 }],
  };
  expect(await cloud.collection('badges')).toEqual([copy]);

  // The label without an underscore leads to the same id, abcde_7, so the existing copy must
  // survive.
  await expect(copyBadge(gateway, { title: 'Second' }, 'abcde', '7')).rejects.toThrow(
    'There is a badge abcde_7 already',
  );
  expect(await cloud.collection('badges')).toEqual([copy]);
});

test('a short label, a path, or no target above 0 writes nothing', async () => {
  const gateway = await admin();
  // "a/b/c" has the five characters needed and fails as a document id; 22 nines exceed the safe
  // integers.
  const refused = [
    ['abcd', '5'],
    ['a/b/c', '5'],
    ['abcde', '0'],
    ['abcde', 'x5'],
    ['abcde', '9'.repeat(22)],
  ] as const;
  for (const [label, target] of refused) {
    await expect(copyBadge(gateway, {}, label, target)).rejects.toThrow('Original data missing for a copy');
  }
  expect(await cloud.collection('badges')).toEqual([]);
});
