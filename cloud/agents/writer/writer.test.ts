import { LINES } from '@cloud/seed/bot/botDocuments';
import { INTENTS } from '@cloud/seed/bot/intents';
import { MODULES } from '@cloud/seed/catalogue/catalogue';
import { expect, test } from 'vitest';
import { createPrompt } from '@/screens/admin/training/intents/createPrompt';
import { createParser } from '../parser/createParser';
import { sentimentClassOf } from '../parser/sentimentClassOf';
import { explain } from './explain';
import { generateSentences, NO_MODEL_TEXT } from './generateSentences';

const knowledge = { parse: createParser(INTENTS), lines: LINES };
const generate = (input: string, rewrite_num: number, phrase?: string) =>
  generateSentences({ input, rewrite_num, phrase }, knowledge) as string[];

test.each([
  ['I am tired', 'I am exhausted'],
  ['It was an obstacle', 'It was a hurdle'],
  ['Stressed', 'Overwhelmed'],
  ['How can I handle this?', 'How can I deal with this?'],
])('"%s" can be said as "%s"', (text, wording) => {
  expect(generate(text, 0)).toContain(wording);
});

test.each([
  [' '.repeat(1_000_000), undefined, []],
  [`Give me 1 examples that ${"' or ' ".repeat(50_000)}`, 'open', NO_MODEL_TEXT],
])('an input made to take minutes is answered', (input, phrase, answer) => {
  expect(generate(input, 3, phrase)).toEqual(answer);
});

test('every question of the bot is reworded as a question, never as itself, and no more often than asked', () => {
  for (const { text } of LINES.map((line) => line.template).filter(({ text }) => text.endsWith('?'))) {
    const wordings = generate(text, 3);
    expect(wordings.length, text).toBeLessThanOrEqual(3);
    expect(wordings.filter((other) => other === text || !other.endsWith('?'))).toEqual([]);
  }
});

test('further examples draw on every entry and repeat none', () => {
  expect(generate('I am tired, \nI am exhausted, \nMy boss is calm', 4)).toEqual([
    'My manager is calm',
    "I'm tired",
    "I'm exhausted",
    'My boss is relaxed',
  ]);
});

test.each(['', 'xqz', '42'])('nothing fits "%s"', (input) => {
  expect(generate(input, 5)).toEqual([]);
});

test('responses follow the parser’s reading of the examples', () => {
  const responses = (examples: string) => generate(examples, 10, 'Give me the 3 best reactions, each short ');
  expect(responses('I hardly slept and I am exhausted')).toEqual([
    'Everything is heavier when you are short of rest.',
    'That sounds hard, and you see it clearly.',
    'No wonder that gets to you.',
  ]);
  expect(responses('I slept well and feel rested')[0]).toBe('Good rest changes the whole day.');
});

test.each([
  'inform_negative_long',
  'inform_positive_long',
  'inform_neutral_long',
  'inform_intention_long',
  'question',
])(
  'the prompt for examples of %s gets twenty with the title and twenty without, all of that class',
  (sentiment) => {
    const prompt = createPrompt({ sentiment, intentTitle: 'Focus', intentText: 'Staying with one task.' });
    const examples = generate(prompt ?? '', 0, 'open');
    expect(examples.map((example) => /focus/i.test(example))).toEqual([
      ...Array(20).fill(true),
      ...Array(20).fill(false),
    ]);
    expect(examples.filter((example) => !example.startsWith('#'))).toEqual([]);
    expect(examples.slice(0, 20).filter((example) => sentimentClassOf(example) !== sentiment)).toEqual([]);
  },
);

test('the prompt for alternatives of a question gets them, and any other prompt the truth', () => {
  const prompt =
    'Give me 2 accountability question alternatives that a success coach would ask a person about: "What progress did you make?". Keep close the initial question design.';
  expect(generate(prompt, 6, 'open')).toEqual([
    'What headway did you make?',
    'If you think about it, what progress did you make?',
  ]);
  expect(generate('What is love?', 0, 'open')).toBe(NO_MODEL_TEXT);
});

test('an explanation comes from the nearest stored texts', () => {
  const texts = { lines: LINES, tips: [], modules: MODULES };
  expect(explain('What would recovery look like for you?', texts).join(' ')).toContain(
    'Scrolling is not a break',
  );
  expect(explain('Xqz?', texts)).toEqual([]);
});
