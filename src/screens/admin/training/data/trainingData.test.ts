import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { takenHere } from './holdRows';
import { retrain, weakestToFront } from './trainingData';

const cloud = testCloud();

test.each([
  [
    [0.5, 0.8, 0.3, 0.6],
    [0.3, 0.5, 0.8, 0.6],
  ],
  [
    [0.9, 0.8, 0.8],
    [0.8, 0.9, 0.8],
  ],
])('accuracies that arrive as %j are shown as %j', (arriving, shown) => {
  expect(weakestToFront(arriving.map((accuracy) => ({ accuracy }))).map((text) => text.accuracy)).toEqual(
    shown,
  );
});

const readAt = (confidence: number) => ({
  reply: { intent: { name: 'chat', confidence }, intent_ranking: [], response_selector: {} },
});

test.each([
  ['0.71 is deleted', readAt(0.71), []],
  ['0.7 is kept with its new reading', readAt(0.7), [{ intent: 'chat', approved: true, updatedAt: {} }]],
  ['a failure stays as it was', { status: 422 }, [{ intent: 'old', accuracy: 0.2 }]],
])('a text that is read again with %s', async (_, answer, records) => {
  const text = { text: 'Hi', intent: 'old', accuracy: 0.2, approved: true };
  await cloud.put({ 'agent_trainingdata/Hi': text });
  await cloud.scriptAgents({ parser: [answer] });
  const { gateway } = await cloud.person('tess', { roles: ['ADMIN'] });
  takenHere.clear();

  const { failures } = await retrain(gateway, [{ ...text, id: 'Hi' }]);

  expect(await cloud.collection('agent_trainingdata')).toMatchObject(records);
  expect(failures).toHaveLength('status' in answer ? 1 : 0);
  // Neither a deleted text nor one with another intent stays in the open list.
  expect(takenHere.has('Hi')).toBe(!('status' in answer));
});
