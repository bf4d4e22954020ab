import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { askParser } from './askParser';

const cloud = testCloud();

const classes = [
  { name: 'a', confidence: 0.9 },
  { name: 'b', confidence: 0.1 },
];
const parsed = (response_selector?: object) => ({
  text: 'Hi',
  intent: classes[0],
  intent_ranking: [...classes, { name: 'c', confidence: 0 }],
  response_selector,
});
const newer = (key: string, confidence: number) => ({ intent_response_key: key, confidence });
const older = (key: string, name: string) => ({ full_retrieval_intent: key, name, confidence: 0.5 });

async function read(reply: object) {
  await cloud.scriptAgents({ parser: [{ reply }] });
  return askParser(cloud.gateway(), 'Hi');
}

test.each([
  [
    'the newer form',
    {
      a: {
        response: { ...newer('a/x', 0.8), responses: [{ text: 'Yes' }] },
        ranking: [{ ...newer('a/x', 0.8), id: 7 }, newer('y', 0.2), newer('a/unread', 0)],
      },
      b: { ranking: [newer('b/z', 0.6)] },
    },
    { intent: 'x', response: 'Yes', accuracy: 0.8 },
    [
      { sentiment: 'a', name: 'x', text: 'Yes', id: 7 },
      { sentiment: '', name: 'y', text: 'Yes' },
      { sentiment: 'b', name: 'z', text: '', confidence: 0.6 },
    ],
  ],
  [
    'the older form',
    {
      a: {
        full_retrieval_intent: 'a/x',
        response: { name: 'Yes', confidence: 0.7 },
        ranking: [older('a/x', 'Yes'), older('a/y', 'No')],
      },
    },
    { intent: 'x', response: 'Yes', accuracy: 0.7 },
    [
      { name: 'x', text: 'Yes' },
      { name: 'y', text: 'No' },
    ],
  ],
  [
    'a class with a single intent',
    { a: { response: newer('a/x', 0.8), ranking: [newer('a/x', 0.8)] }, b: { ranking: [newer('b/z', 0.6)] } },
    { intent: 'x', response: '', accuracy: 0.8 },
    [{ name: 'x' }, { name: 'z' }],
  ],
  ['a class without intents', {}, { intent: 'a', response: 'Hi', accuracy: 0.9 }, ['a']],
])('%s is read', async (_, selections, fields, candidates) => {
  expect(await read(parsed(selections))).toMatchObject({
    text: 'Hi',
    sentiment: 'a',
    ...fields,
    confidence: { intent: candidates, sentiment: classes },
  });
});

test.each([
  ['selections', parsed(), undefined],
  ['an intent', { text: 'Hi' }, undefined],
  ['a class', { text: '👍', intent: { name: null, confidence: 0 } }, null],
])('a reply without %s gives no result', async (_, reply, result) => {
  expect(await read(reply)).toBe(result);
});

test('a failure gives no result, and is not logged', async () => {
  const { gateway } = await cloud.person('tess');
  await cloud.scriptAgents({ parser: [{ status: 500 }, { status: 500 }] });
  expect(await askParser(gateway, 'Hi')).toBeUndefined();
  expect(await cloud.collection('appErrors')).toEqual([]);
});
