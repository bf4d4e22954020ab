/*
 * Checks the spacing of tagger starts on fake timers, and the writes of the question pool and the
 * tagger against a test cloud. The cloud tests share one helper, which stores an article of the
 * creator's own edition and one of another, so that one gateway meets both an accepted write and a
 * refusal.
 */
import { testCloud } from '@testing/testCloud';
import { describe, expect, onTestFinished, test, vi } from 'vitest';
import { addQuestionToPool } from './questionPool';
import { startAITagging, startInTurn } from './startAITagging';

test("a row's items are started twenty seconds apart, and its run ends with the last", async () => {
  // The fake clock also drives `Date.now`, so the noted seconds come out exact and nobody waits
  // for forty real ones.
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const events: string[] = [];
  const begin = Date.now();
  const note = (what: string) => void events.push(`${what} ${(Date.now() - begin) / 1000}`);

  // Not awaited, because the run waits for timers that move only with the next statement.
  void startInTurn(['a', 'b', 'c'], note).then(() => note('end'));
  await vi.runAllTimersAsync();
  expect(events).toEqual(['a 0', 'b 20', 'c 40', 'end 40']);
});

describe('on the cloud', () => {
  const cloud = testCloud();
  const question = {
    text: 'What helps you to listen?',
    utteranceClass: 'utter_ask_quiz',
    explanation: 'Listening is rare.',
    author: 'Carla',
    programs: ['ACME2024_lead_grow'],
    modules: ['ACME2024_activ_hear'],
  };
  const lines = () => cloud.collection('agent_utterances/utter_ask_quiz/utterances');

  async function creator() {
    await cloud.put({
      'contents/own': { program: '#ACME2024' },
      'contents/foreign': { program: '#OTHER2024' },
    });
    return (await cloud.person('carla', { adminPrograms: ['#ACME2024'] })).gateway;
  }

  test('a question is noted as taken, also for an article that was never analysed', async () => {
    const gateway = await creator();
    await addQuestionToPool(gateway, 'own', question);
    // The same question again: it gets a second line with its own id, while `checked` below still
    // holds the text once.
    await addQuestionToPool(gateway, 'own', question);

    const ids = (await lines()).map((line) => line.mongodb_id);
    expect((await lines())[0]).toMatchObject({
      status: 'inactive',
      template: { text: question.text, attachment: { explanation: question.explanation } },
      category: question.programs,
      leadership: question.modules,
    });
    expect(ids).toHaveLength(2);
    // The ids may come in a different order than the lines, so only their presence is compared.
    expect(await cloud.document('contents/own/keyWords/questions')).toEqual({
      checked: [question.text],
      questionIds: expect.arrayContaining(ids),
      questionSets: expect.arrayContaining(
        ids.map((id) => ({ id, initialQuestion: question.text, utterance: 'utter_ask_quiz' })),
      ),
    });
  });

  test('a refusal is told, and leaves no line behind', async () => {
    const gateway = await creator();
    await expect(addQuestionToPool(gateway, 'foreign', question)).rejects.toThrow(
      'The question was not added.',
    );
    // One refused write is enough, since `Promise.all` rejects with the first that fails.
    await expect(startAITagging(gateway, 'foreign', true)).rejects.toThrow(
      'The AI curation was not started.',
    );
    expect(await lines()).toEqual([]);
  });
});
