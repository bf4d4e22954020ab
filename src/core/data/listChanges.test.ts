/*
 * Checks `listSteps` and `mergeList` against lists that others have changed meanwhile. The steps
 * go through `updateInSteps` into a test cloud, and the stored document is compared; `mergeList`
 * needs no database, so its result is compared directly.
 */
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { updateInSteps } from './gateway/database';
import { listSteps, mergeList } from './listChanges';

const cloud = testCloud();
const [A, B, C] = [{ q: 'a', more: 1 }, { q: 'b' }, { q: 'c' }];

// For "one corrected beside another" nothing before the change is kept: a and b are removed, which
// leaves theirs, then A and b are appended.
test.each<[string, unknown[], unknown[], unknown[], unknown[]]>([
  ['an entry added', ['a', 'b'], ['a', 'b', 'c'], ['a', 'b', 'theirs'], ['a', 'b', 'theirs', 'c']],
  ['one removed', ['a', 'b'], ['b'], ['a', 'b', 'theirs'], ['b', 'theirs']],
  ['one corrected', ['a', 'b', 'c'], ['a', 'B', 'c'], ['a', 'b', 'c'], ['a', 'B', 'c']],
  ['one corrected beside another', ['a', 'b'], ['A', 'b'], ['a', 'b', 'theirs'], ['theirs', 'A', 'b']],
  ['an object corrected', [A, B], [C, B], [{ more: 1, q: 'a' }, B], [C, B]],
  ['one of two equal entries removed', ['a', 'a', 'b'], ['a', 'b'], ['a', 'a', 'b'], ['a', 'b']],
])('%s: a list %j becomes %j while %j is stored', async (_, current, wanted, stored, expected) => {
  const { gateway } = await cloud.person('tess', { roles: ['TEAM'] });
  await cloud.put({ 'contents/a': { tags: stored } });
  await updateInSteps<object>(gateway.content('a'), listSteps('tags', current, wanted));
  expect(await cloud.document('contents/a')).toEqual({ tags: expected });
});

test('a change that waits for the connection keeps what others store meanwhile', async () => {
  const { gateway } = await cloud.person('tess', { roles: ['TEAM'] });
  await cloud.put({ 'contents/a': { tags: ['a', 'b', 'c'] } });
  await cloud.goOffline(gateway);
  const steps = listSteps('tags', ['a', 'b', 'c'], ['a', 'B', 'c']);
  // Awaited only after `goOnline`, so that the other write is stored first. These steps then
  // remove b and c and append B and c behind theirs.
  const written = updateInSteps<object>(gateway.content('a'), steps);
  await cloud.change('contents/a', { tags: ['a', 'b', 'c', 'theirs'] });
  await cloud.goOnline(gateway);
  await written;
  expect(await cloud.document('contents/a')).toEqual({ tags: ['a', 'theirs', 'B', 'c'] });
});

// In the second case b was there at opening and has gone since, so it is dropped, while theirs is
// new and goes last.
test.each([
  [
    ['a', 'b'],
    ['b', 'a', 'new'],
    ['a', 'b'],
    ['b', 'a', 'new'],
  ],
  [
    ['a', 'b'],
    ['A', 'b', 'new'],
    ['a', 'theirs'],
    ['A', 'new', 'theirs'],
  ],
  [['a'], ['a', 'new'], ['a', 'new'], ['a', 'new']],
])('opened with %j and changed to %j, over %j it makes %j', (opened, wanted, current, merged) => {
  expect(mergeList(opened, wanted, current)).toEqual(merged);
});
