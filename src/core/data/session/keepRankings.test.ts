/*
 * Checks how a record turns into ranking entries, and that keepRankings writes just the entries
 * that differ. The writer reads the stored entries once and from then on compares each new state
 * of the record with what it last wrote. Marker fields and full comparisons show which documents
 * were touched.
 */
import { PASSWORD, testCloud } from '@testing/testCloud';
import { waitForPendingWrites } from 'firebase/firestore';
import { expect, test } from 'vitest';
import { doDeleteAccount } from '../gateway/accountChanges';
import { rankingEntries } from '../user/rankingEntries';
import { keepRankings } from './keepRankings';

const cloud = testCloud();
const entry = (kind: string) => cloud.document(`users/ulla/rankings/${kind}`);

// An address is shortened to the part before the at sign, placeholder names become empty, and 50
// characters are cut to 40.
test.each([
  ['Ulla Berg', 'Ulla'],
  ['ulla@example.com', 'ulla'],
  ['Padawan', ''],
  ['anonymous42@example.com', ''],
  [undefined, ''],
  ['x'.repeat(50), 'x'.repeat(40)],
])('others see %s as "%s"', (username, name) => {
  expect(rankingEntries('ulla', { username }).program).toMatchObject({ name, board: 'clarity', points: 0 });
});

test('the entries follow the record, and one that is true is left alone', async () => {
  const record = { username: 'Ulla', currentCategory: 'people', engagementCounter: 12 };
  const { gateway, user } = await cloud.person('ulla', record);
  const stored = { userId: 'ulla', board: 'people', name: 'Ulla', points: 12, staff: false };
  // The extra field is not among those compared, so the entry counts as equal. Writing the entry
  // would replace the document and lose the field.
  await cloud.put({ 'users/ulla/rankings/program': { ...stored, untouched: true } });
  const keep = keepRankings(gateway, 'ulla');

  keep({ ...user, groupCompetitionId: 'Harbor_#1' });
  await expect.poll(() => entry('competition')).toEqual({ ...stored, board: 'Harbor_#1' });
  expect(await entry('program')).toHaveProperty('untouched');

  // The group "default" yields no competition entry, so the stored one is removed, while changed
  // points and staff rewrite the other.
  keep({ ...user, groupCompetitionId: 'default', engagementCounter: 15, roles: ['REMOTECOACH'] });
  await waitForPendingWrites(gateway.db);
  expect([await entry('program'), await entry('competition')]).toEqual([
    { ...stored, points: 15, staff: true },
    undefined,
  ]);
});

test('a deleted account leaves the rankings', async () => {
  const { gateway, user } = await cloud.person('ulla', { groupCompetitionId: 'Harbor_#1' });
  keepRankings(gateway, 'ulla')(user);
  await expect.poll(() => cloud.collection('users/ulla/rankings')).toHaveLength(2);

  expect(await doDeleteAccount(gateway, PASSWORD)).toMatchObject({ success: true });
  expect(await cloud.collection('users/ulla/rankings')).toEqual([]);
  // A record without a name still yields a program entry, as the table above shows, so the empty
  // result must come from what the deletion leaves in the record.
  expect(rankingEntries('ulla', (await cloud.document('users/ulla')) ?? {})).toEqual({});
});
