/*
 * Runs goal changes and ratings against a test cloud, then reads back the goal, its archive, the
 * points and the diary statements. Tests on a goal start from ulla, which stores one and returns a
 * read function. Successive changes each read the goal anew, because changeGoal works out today's
 * entry from the goal it is given. Statements are polled, since changeGoal does not wait for them.
 */
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { get } from '@/core/data/gateway/database';
import type { FollowUpRecord } from '@/core/data/records/followUp';
import type { Goal } from '../Goal';
import { saveNote, saveRating } from '../rating/measurements';
import { changeGoal } from './changeGoal';

const cloud = testCloud();
/**
 * Belongs to another day, so folding today's entry must leave it as it is.
 */
const OLD_ENTRY = { date: '2024-05-03 Fri 08:00:00', value: 25 };
const MADE = new Date('2024-05-01T08:00:00Z');

async function ulla() {
  const { gateway, user } = await cloud.person('ulla');
  await cloud.put({
    'usersFollowUps/walk': {
      userId: 'ulla',
      createdAt: MADE,
      intention: 'Walk at noon',
      intentClass: 'inform_intention',
      activityArchive: [OLD_ENTRY],
    },
  });
  // The id is added by hand because the stored record has none, and changeGoal finds the record by
  // it.
  const read = async () => ({ ...(await get(gateway.journeyFollowUpAction('walk'))), id: 'walk' }) as Goal;
  return { gateway, user, read };
}

const statements = async () => (await cloud.collection('messages')).flatMap(({ message }) => message ?? []);

test('the changes of a day share one entry, one point and one statement', async () => {
  const { gateway, user, read } = await ulla();
  // The first change of the day, so the point and the statement below come from this one alone.
  await changeGoal(gateway, user, await read(), { type: 'priority', important: true, urgent: true });
  await changeGoal(gateway, user, await read(), { type: 'offTrack' });
  await changeGoal(gateway, user, await read(), { type: 'note', text: 'Rainy' });

  const goal = await read();
  expect(goal).toMatchObject({ important: true, offTrack: true, value: 25, message: 'Rainy' });
  // The first change copies createdAt here; the later two find it set and keep it.
  expect(goal.createdAtInit?.toDate()).toEqual(MADE);
  expect(goal.createdAt.toDate() > MADE).toBe(true);
  // The note keeps the 25 of the off-track change; on a day without a rating it would have brought
  // 50.
  expect(goal.activityArchive).toMatchObject([OLD_ENTRY, { urgent: true, value: 25, comment: 'Rainy' }]);
  expect(await cloud.collection('insightsEngagement')).toMatchObject([
    { type: 'followUp', points: 1, message: 'Activity urgent' },
  ]);
  expect(await cloud.document('users/ulla')).toMatchObject({ ctaText: 'Walk at noon' });
  await expect.poll(statements).toEqual(['Very urgent is: Walk at noon']);
});

test('a change made without a connection keeps what a coach has added meanwhile', async () => {
  const { gateway, user, read } = await ulla();
  const seen = await read();
  await cloud.goOffline(gateway);
  // Awaited only once the connection is back, so that the coach's entry is stored first. The goal
  // in seen knows nothing of that entry.
  const changed = changeGoal(gateway, user, seen, { type: 'done' });
  const ofCoach = { date: '2024-05-04 Sat 09:00:00', message: 'Try the park' };
  await cloud.change('usersFollowUps/walk', { activityArchive: [OLD_ENTRY, ofCoach] });
  await cloud.goOnline(gateway);
  await changed;

  const stored = await cloud.document<FollowUpRecord>('usersFollowUps/walk');
  expect(stored?.activityArchive).toMatchObject([OLD_ENTRY, ofCoach, { done: true, value: 100 }]);
});

test('a refused change fails, and earns no point', async () => {
  const { gateway, user, read } = await ulla();
  // An update of a record that does not exist fails, and the point in the same batch fails with
  // it.
  const gone = { ...(await read()), id: 'gone' };
  await expect(changeGoal(gateway, user, gone, { type: 'onTrack' })).rejects.toThrow();
  expect(await cloud.collection('insightsEngagement')).toEqual([]);
});

test('the rating and the note of a day share one record, and both reach the diary', async () => {
  const { gateway, user } = await cloud.person('vera');
  const subject = { key: 'focus', text: 'One thing at a time', question: 'How satisfied?' };
  await saveRating(gateway, user, subject, 55);
  await expect.poll(statements).toEqual(['It is kind of okay with: One thing at a time']);
  await saveNote(gateway, user, subject, 'Better');

  expect(await cloud.collection('insights/vera/assessments')).toMatchObject([
    { key: 'focus', category: 'goals', value: 55, comment: 'Better' },
  ]);
  await expect.poll(statements).toContain('Better');
});

test('a key that would steer the path is not saved', async () => {
  // Slashes separate the parts of a database path, so this key would name a record nested deeper.
  const { gateway, user } = await ulla();
  await expect(saveRating(gateway, user, { key: 'a/b/c', text: '', question: '' }, 55)).rejects.toThrow(
    'a/b/c',
  );
});
