import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import type { IntentRecord } from '@/core/data/records/training';
import { listByWords } from '../examples/listByWords';
import { giveToIntent, type IntentTarget } from './giveToIntent';

const cloud = testCloud();
const TARGET: IntentTarget = { sentiment: 's', intent: 'new', tense: 'default' };
const intent = (id: string) => cloud.document<IntentRecord>(`agent_responses/${id}`);
const waiting = async () => (await cloud.collection('agent_trainingdata')).map(({ id }) => id);

async function scene(old: object, target: object = {}, person: object = { roles: ['TEAM'] }) {
  await cloud.put({
    'agent_responses/old': { sentiment: 's', intent: 'old', tenses: ['default'], ...old },
    'agent_responses/new': { sentiment: 's', intent: 'new', tenses: ['default', 'past'], ...target },
    'agent_trainingdata/Imtired': { text: "I'm tired" },
    'agent_trainingdata/other': { text: 'Other' },
  });
  return (await cloud.person('tess', { ...person })).gateway;
}

test('a text leaves the other intents, as given and trimmed, and the training data', async () => {
  const text = " I'm tired ";
  const trimmed = text.trim();
  const gateway = await scene({ examples: [text, 'Yes'], examplesLow: [trimmed], examplesAuto: [trimmed] });

  const line = await giveToIntent(gateway, { ...TARGET, tense: 'past' }, [{ text }], { response: ' Rest. ' });

  expect(line).toBe("Added I'm tired to (past) new");
  expect(await intent('new')).toMatchObject({ examplesPast: [trimmed], responses: ['Rest.'] });
  expect(await intent('old')).toMatchObject({ examples: ['Yes'], examplesLow: [], examplesAuto: [trimmed] });
  expect(await waiting()).toEqual(['other']);
});

test.each([
  ['the target does not serve the tense', { roles: ['TEAM'] }, 'future', /no intent \(future\) new/],
  ['the write is refused', { adminPrograms: ['#ACME2024'] }, 'default', /permission/i],
] as const)('nothing is lost when %s', async (_, person, tense, message) => {
  const gateway = await scene({ examples: ["I'm tired"] }, {}, person);
  await expect(giveToIntent(gateway, { ...TARGET, tense }, [{ text: "I'm tired" }])).rejects.toThrow(message);
  expect((await intent('old'))?.examples).toEqual(["I'm tired"]);
  expect(await waiting()).toHaveLength(2);
});

test('a text that is given twice at once ends in the second intent alone, whatever became of the first gift', async () => {
  const gateway = await scene({});
  const text = 'Tired again';
  const gifts = ['old', 'nowhere', 'new'].map((name) =>
    giveToIntent(gateway, { ...TARGET, intent: name }, [{ text }]),
  );
  expect((await Promise.allSettled(gifts)).map(({ status }) => status)).toEqual([
    'fulfilled',
    'rejected',
    'fulfilled',
  ]);
  expect([(await intent('old'))?.examples, (await intent('new'))?.examples]).toEqual([[], [text]]);
});

test('an edited text takes its old wording out of its origin, and out of nothing else', async () => {
  const gateway = await scene({ examples: ["I'm tired"], examplesAuto: ["I'm tired"] });
  const list = { ref: gateway.agentIntent('old'), field: 'examplesAuto' };
  await giveToIntent(gateway, TARGET, [{ text: 'Tired', replaces: "I'm tired" }], {
    origin: { list, trainingIds: ['other'] },
  });
  expect(await intent('old')).toMatchObject({ examples: ["I'm tired"], examplesAuto: [] });
  expect(await waiting()).toEqual([]);
});

test('within its own intent a text changes lists by its words, or stays where it is', async () => {
  const examples = ['Will you call', 'I had a call and I will call again', 'I had a call', 'Last'];
  const gateway = await scene({}, { examples });
  const gifts = examples.slice(0, 3).map((text) => ({ text, list: listByWords(text, 'default') }));
  const list = { ref: gateway.agentIntent('new'), field: 'examples' };
  await giveToIntent(gateway, TARGET, gifts, { origin: { list } });
  expect(await intent('new')).toMatchObject({
    examples: ['Will you call', 'Last'],
    examplesFuture: [examples[1]],
    examplesPast: [examples[2]],
  });
});

test('more texts than one filter takes move together', async () => {
  const examples = Array.from({ length: 70 }, (_, index) => `${index}`);
  const gateway = await scene({ examples });
  await giveToIntent(
    gateway,
    TARGET,
    examples.map((text) => ({ text })),
  );
  expect([(await intent('old'))?.examples, (await intent('new'))?.examples]).toEqual([[], examples]);
});
