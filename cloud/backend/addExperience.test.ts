import { startLocalCloud } from '@cloud/local/startLocalCloud';
import { expect, onTestFinished, test } from 'vitest';

async function cloudWith(documents: Record<string, object>) {
  const cloud = await startLocalCloud({ port: 0, seed: () => ({ documents }) });
  onTestFinished(cloud.close);
  return cloud.documents;
}

const act = (id: string, fields: object) => ({
  path: `insightsEngagement/${id}`,
  set: { userId: 'ana', ...fields },
});

test('points are added to what is there, by type, program and module', async () => {
  const documents = await cloudWith({
    'users/ana': { engagementCounter: 100 },
    'insightsEngagement/earlier': { userId: 'ana', points: 3 },
    'insights/ana': {
      latest: { intentClass: 'inform' },
      engagements: {
        total: { points: { category: 'total', points: 3 } },
        leadership_category: { people: { points: 3 } },
      },
    },
  });

  documents.commit([
    act('a', { points: 3, type: 'chat', leadership_category: 'priority', leadership_quality: ['plan'] }),
    act('b', {
      points: 2,
      type: 'chat',
      leadership_category: 'priority',
      leadership_quality: ['focus.a', 'focus.b', 'plan'],
    }),
    act('c', { points: 1, type: 'content', leadership_category: null }),
  ]);

  await expect.poll(() => documents.get('users/ana')).toEqual({ engagementCounter: 106 });
  expect(documents.get('insights/ana')).toMatchObject({
    latest: { intentClass: 'inform' },
    engagements: {
      total: { points: { category: 'total', points: 9 } },
      type: { chat: { points: 5 }, content: { points: 1 } },
      leadership_category: { people: { points: 3 }, priority: { points: 5 } },
      leadership_quality: { focus: { value: 'focus', points: 2 }, plan: { value: 'plan', points: 5 } },
      '1stRank': {
        leadership_category: { value: 'priority', points: 5 },
        leadership_quality: { valueID: 'plan', points: 5 },
      },
    },
  });
});

test('a record counts once, however often it is written, and its deletion takes nothing back', async () => {
  const documents = await cloudWith({ 'users/ana': {} });
  documents.commit([act('a', { points: 2 })]);
  documents.commit([act('a', { points: 3 })]);
  documents.commit([{ path: 'insightsEngagement/a', remove: true }]);
  await expect.poll(() => documents.get('users/ana')).toEqual({ engagementCounter: 2 });
});

test('points that arrive after the deletion of the account bring nothing back', async () => {
  const closed = { username: 'DELETED ACCOUNT', email: 'DELETED ACCOUNT' };
  const documents = await cloudWith({ 'users/ana': closed, 'users/ben': {} });
  documents.commit([act('a', { points: 2 }), act('b', { points: 2, userId: 'gone' })]);
  documents.commit([act('c', { points: 2, userId: 'ben' })]);
  await expect.poll(() => documents.get('insights/ben')).toBeDefined();
  const left = ['users/ana', 'insights/ana', 'users/gone', 'insights/gone'].map((path) =>
    documents.get(path),
  );
  expect(left).toEqual([closed, undefined, undefined, undefined]);
});
