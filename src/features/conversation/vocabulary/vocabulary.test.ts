/*
 * Checks the helpers for intent names, training ids and follow-up intents with small tables of
 * cases, and the indicator options with three made-up records.
 */
import { expect, test } from 'vitest';
import type { IntentRecord } from '@/core/data/records/training';
import { answerIntentsForQuestion } from './answerIntentsForQuestion';
import { indicatorIntents } from './indicatorIntents';
import { splitTense } from './intentName';
import { trainingId } from './trainingId';

// The last name holds both endings: past is looked for first, and only that one is removed.
test.each([
  ['a_b', 'a_b', 'default'],
  ['a_b_future', 'a_b', 'future'],
  ['a_future_past', 'a_future', 'past'],
])('%s is %s in the tense %s', (name, intent, tense) => {
  expect(splitTense(name)).toEqual({ intent, tense });
});

// Only unaccented Latin letters count, so "é" leaves nothing, and 80 letters are cut to 75.
test.each([
  ["I'm done, 2 days!", 'Imdonedays'],
  ['12 / é', ''],
  ['a'.repeat(80), 'a'.repeat(75)],
])('the training id of "%s"', (text, id) => {
  expect(trainingId(text)).toBe(id);
});

test.each([
  ['request_consulting_x', 'utter_ask_improvement', 'positive', ['inform_activity_x', 'inform_sentiment_x']],
  ['inform_activity_x', 'utter_ask_highlight', 'negative', ['inform_sentiment_x']],
  ['inform_activity_x', 'utter_ask_priority', undefined, ['inform_indicator_x']],
  ['abc', 'utter_ask_activity', undefined, []],
])('a question about %s of the class %s for the mood %s follows up %j', (base, name, mood, intents) => {
  expect(answerIntentsForQuestion(base, name, mood)).toEqual(intents);
});

test('an indicator intent is offered in the four short classes, and its path in four levels', () => {
  const records = [
    { intent: 'inform_indicator_a_b_c_d_e', description: 'Kept', responses: ['x'.repeat(31)] },
    { intent: 'inform_indicator_allothers', description: 'Rest' },
    { intent: 'inform_indicator_unnamed', description: '' },
  ] as (IntentRecord & { id: string })[];
  const { options, tree } = indicatorIntents(records);

  // The order of the classes matters here, and the response of 31 characters is cut to 30 before
  // the dots.
  expect(options.map(({ text }) => text)).toEqual(
    ['sentiment', 'indicator', 'challenge', 'activity'].map(
      (kind) => `inform_${kind}_a_b_c_d_e - ${'x'.repeat(30)}...`,
    ),
  );
  expect([...tree.keys()]).toEqual(['a']);
  // The fourth level is the last: "e" appears in the option's text but gets no branch below "d".
  expect(tree.get('a')?.get('b')?.get('c')?.get('d')?.size).toBe(0);
});
