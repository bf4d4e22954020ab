import { INTENTS } from '@cloud/seed/bot/intents';
import { expect, test } from 'vitest';
import { createParser, examplesOf, type Intent } from './createParser';

const parse = createParser(INTENTS);

test.each([
  ['wonderful', 'inform_sentiment_everyday'],
  ['not good', 'inform_challenge_everyday'],
  ['so tired', 'inform_challenge_health_sleep'],
  ['my boss', 'inform_indicator_people_team'],
  ['The bus takes about an hour', 'inform_conclusions_everyday'],
  ['I had a wonderful afternoon with the kids', 'inform_accomplishment_people_family'],
  ['i will literally die of boredom in that meeting', 'inform_conclusions_work_workload'],
  ['it didnt', 'inform_indicator_everyday'],
  ['no im fine', 'inform_sentiment_everyday'],
  ["Nothing. I'm tired of it all", 'inform_failurereason_health_sleep'],
  ['I did it but it made everything worse', 'inform_failurereason_everyday'],
  ['I am not stressed at all today', 'inform_accomplishment_mind_stress'],
  ["I can't wait for the weekend", 'inform_accomplishment_everyday'],
  ['It started well but the meetings were exhausting', 'inform_failurereason_work_workload'],
  ['I couldn’t concentrate this afternoon', 'inform_failurereason_work_focus'],
  ["I'll go to the gym at six", 'inform_intention_health_movement'],
  ['I slept badly because I have to present today', 'inform_failurereason_health_sleep'],
  ['I will sleep early because I have to present', 'inform_intention_health_sleep'],
  ["I'd like to read a book again", 'inform_intention_growth_learning'],
  ['I like to cook on Sundays', 'inform_conclusions_everyday'],
  ['how do i get a promotion', 'question_conclusions_work_career'],
  ['Tom made breakfast, can you believe it?', 'inform_conclusions_everyday'],
  ['Can you believe in yourself after that?', 'question_conclusions_everyday'],
  ['dunno. more soup?', 'inform_indicator_everyday'],
  ['the bus, on the way to town?', 'inform_conclusions_everyday'],
  ['is the bus any faster?', 'question_conclusions_everyday'],
  ['And if it rains, what then?', 'question_conclusions_everyday'],
  ['What matters is being there', 'inform_conclusions_everyday'],
  ['Mum walked to the shop alone for the first time!', 'inform_conclusions_health_movement'],
  ['I found the right note. mum cried', 'inform_conclusions_everyday'],
  ['I cried in the car', 'inform_failurereason_everyday'],
  ['Give me some tips please', 'request_consulting_everyday'],
  ['pass my driving test', 'inform_indicator_growth_learning'],
  ['42', 'inform_measurement'],
])('"%s" is %s', (text, intent) => {
  expect(parse(text).intent).toBe(intent);
});

test('each stored example is recognised as its own intent', () => {
  const misread = INTENTS.filter(({ active }) => active).flatMap((record) =>
    examplesOf(record).filter((example) => parse(example).intent !== record.intent),
  );
  expect(misread).toEqual([]);
});

test('an added example corrects the parser, as long as its intent is active', () => {
  const text = 'The wheels came off this week';
  const intent = 'inform_failurereason_chaos';
  const added = {
    intent,
    class: intent,
    sentiment: 'inform_negative_long',
    tenses: [],
    examplesPast: [text],
  };

  expect(createParser([...INTENTS, { ...added, active: true }])(text)).toMatchObject({
    intent,
    sentiment: 'inform_negative_long',
  });
  expect(createParser([...INTENTS, { ...added, active: false }])(text).sentiment).toBe('inform_neutral_long');
});

test('an active intent that has no name yet does not silence the parser', () => {
  const nameless = { description: 'New', active: true } as Intent;
  expect(createParser([nameless, ...INTENTS])('my boss').intent).toBe('inform_indicator_people_team');
});
