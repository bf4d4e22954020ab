import { readConcern } from '@cloud/agents/concern/readConcern';
import { expect, test } from 'vitest';
import { LINES } from './botDocuments';
import { QUESTIONS } from './questions';

const DAILY = {
  priming: 'energy_level mindset awareness activity preparation challenges goal_habit',
  reflection:
    'satisfaction_level mindset awareness activity goal_assessment improvement highlight goal_habit',
};

test.each(Object.entries(DAILY))(
  'what a %s chat asks each day has a wording for each day of a week',
  (kind, names) => {
    const tooFew = names.split(' ').filter((name) => {
      const wordings = QUESTIONS.filter(
        (line) =>
          line.utterance_class === `utter_ask_${name}` &&
          line.agent?.includes(kind) &&
          line.sentiment === 'default',
      );
      const isAskedTwiceADay = name === 'awareness';
      return wordings.length < (isAskedTwiceADay ? 14 : 7);
    });
    expect(tooFew).toEqual([]);
  },
);

test('no answer that the coach suggests is taken for a cry for help', () => {
  const suggested = LINES.flatMap(({ template }) => template.buttons?.map(({ payload }) => payload) ?? []);
  expect(suggested.filter((text) => readConcern(text))).toEqual([]);
});
