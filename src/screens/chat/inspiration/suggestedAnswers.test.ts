/*
 * Checks which answers are drawn from tips and how a commitment is reworded. The draw is random,
 * so the cases are built to leave one possible result, or are checked by pattern or count.
 */
import { expect, test } from 'vitest';
import { suggestedAnswers, withCommitment } from './suggestedAnswers';

const tip = (...actions: string[]) => ({ validated: true, actions });

// 'Go!' is shorter than five characters, the last tip is not validated, and the repeated action is
// merged.
test('offers each real action of the approved tips once', () => {
  const tips = [tip('I will walk.'), tip('I will walk.'), tip('Go!'), { actions: ['I will cheat.'] }];
  expect(suggestedAnswers(tips, { actionFlag: true })).toEqual(['I will walk.']);
});

test('of many tips each gives one action', () => {
  const tips = ['a', 'b', 'c', 'd'].map((name) => tip(`I will do ${name}1`, `I will do ${name}2`));
  expect(suggestedAnswers(tips, { actionFlag: true })).toHaveLength(4);
});

test('without any action there is something to reflect on', () => {
  const tips = [{ validated: true, explanation: ['Rest helps.'] }, { explanation: ['Unchecked.'] }];
  expect(suggestedAnswers(tips, { actionFlag: true })).toEqual([
    'Rest helps.',
    expect.stringMatching(/^(Today|My day|I ).* $/),
  ]);
});

// Only the last class counts: `utter_ask_priority` asks for an action there, but not in first
// place.
test.each([
  [['utter_inform', 'utter_ask_priority'], 'I will rest.'],
  [['utter_ask_priority', 'utter_ask_mindset'], 'Rest helps.'],
  [[], 'Rest helps.'],
])('left to itself, a question of the classes %o gets "%s"', (utteranceClass, expected) => {
  const tips = [{ ...tip('I will rest.'), explanation: ['Rest helps.'] }];
  expect(suggestedAnswers(tips, { question: { utteranceClass } })).toEqual([expected]);
});

// Only the first 'I will ' is replaced, so the second clause stays.
test.each([
  ['should', 'Today I should rest, and I will read.'],
  ['wish', 'Today I wish to rest, and I will read.'],
  ['will', 'Today I will rest, and I will read.'],
] as const)('"%s" rewrites the first commitment', (type, expected) => {
  expect(withCommitment('Today I will rest, and I will read.', type)).toBe(expected);
});
