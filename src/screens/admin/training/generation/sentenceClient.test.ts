/*
 * Checks the sentence client against a scripted cloud: which replies it accepts, how it joins
 * them, and which request bodies it sends. Replies are scripted in the order of the calls that
 * will use them.
 */
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import {
  answerPrompt,
  generateAiResponse,
  moreExamples,
  paraphrase,
  paraphraseQuestion,
  thesaurus,
} from './sentenceClient';

const cloud = testCloud();
/**
 * The comparisons expect just the requests of their own test, so the record must start empty for
 * each.
 */
const bodies = async () => (await cloud.agentRequests()).map(({ body }) => body);

test.each([
  ['an error status', { status: 500, reply: ['Internal error'] }],
  ['one text', { reply: 'Quota exceeded' }],
  ['a list of something else', { reply: [{ text: 'Hi' }] }],
])('%s is a failure, which only the thesaurus keeps to itself', async (_, answer) => {
  // Two answers, one for each call below.
  await cloud.scriptAgents({ sentences: [answer, answer] });
  await expect(paraphrase(cloud.gateway(), 'Hi')).rejects.toThrow();
  expect(await thesaurus(cloud.gateway(), 'Hi')).toEqual([]);
});

// Ten characters are not more than ten, so the first instruction is ignored; the eleventh turns it
// into the input.
test('an instruction of more than ten characters replaces the question, which stands in for an empty reply', async () => {
  await cloud.scriptAgents({ sentences: [{ reply: ['Other?'] }, { reply: [] }] });
  expect(await paraphraseQuestion(cloud.gateway(), 'Why?', '1234567890')).toEqual(['Other?']);
  expect(await paraphraseQuestion(cloud.gateway(), 'Why?', '12345678901')).toEqual(['Why?']);
  expect(await bodies()).toEqual([
    { input: 'Why?', rewrite_num: 6, uniqueness: 3, level: 4 },
    { input: '12345678901', phrase: 'open', rewrite_num: 6, uniqueness: 3, level: 4 },
  ]);
});

// Lengths on both sides of the two limits: above 20 entries the count drops from 10 to 3, above 30
// to 1.
test('a longer list asks for fewer sentences', async () => {
  for (const length of [20, 21, 30, 31]) await moreExamples(cloud.gateway(), Array(length).fill('a'));
  expect((await bodies()).map((body) => body.rewrite_num)).toEqual([10, 3, 3, 1]);
});

// A prompt's reply may be a list or a bare text, and list items are parted by a blank line; an
// explanation's are joined by a space.
test('an answer to a prompt and an explanation come as one text', async () => {
  await cloud.scriptAgents({
    sentences: [{ reply: ['a', 'b'] }, { reply: 'c' }],
    airesponse: [{ reply: ['a', 'b'] }],
  });
  expect(await answerPrompt(cloud.gateway(), '')).toBe('a\n\nb');
  expect(await answerPrompt(cloud.gateway(), '')).toBe('c');
  expect(await generateAiResponse(cloud.gateway(), 'Why?')).toBe('a b');
});
