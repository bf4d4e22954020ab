/*
 * Checks the steps on either side of an exchange with the agent: which prompts and history an
 * answer turns into, which tab and moment the intents call for, and how an answer votes on its
 * question. No chat or database is opened; plain values go in and come out.
 */
import { expect, test } from 'vitest';
import { createMetaData } from './createMetaData';
import { cutIntoOneSentence } from './cutIntoOneSentence';
import { mentorNeed } from './mentorNeed';
import { voteFor } from './voteQuestion';

// The first core keeps the blank that stood before its sentence. Without a full stop the only
// sentence is as long as the whole, so the text comes back with its capital; "Oh dear." is too
// short to stand alone.
test.each([
  ['I am tired. The report is due today.', ' the report is due today.'],
  ['I like the team but the meetings drain me', 'the meetings drain me.'],
  ['The report is due today.', 'the report is due today.'],
  ['The report is due today', 'The report is due today'],
  ['I am tired. I must show the report today.', 'I am tired. I must show the report today.'],
  ['The report is due today. Oh dear.', 'The report is due today. Oh dear.'],
])('the core of "%s" is "%s"', (text, core) => {
  expect(cutIntoOneSentence(text)).toBe(core);
});

test('a control word says only which question it answers', () => {
  const context = { tab: 'Coach' as const, history: ['Earlier'], utteranceClass: 'utter_ask_help' };
  expect(createMetaData('skip', context)).toEqual({
    metadata: { utteranceClass: 'utter_ask_help' },
    history: ['Earlier'],
  });
});

// "Fine" is under six characters, so both prompts are undefined, which toEqual overlooks.
test('an answer to the coach carries the old history and begins a new one', () => {
  expect(createMetaData('Fine', { tab: 'Coach', history: ['a', 'b'] })).toEqual({
    metadata: { mode: 'Coach', textPromptHistory: ['a', 'b'] },
    history: ['Fine'],
  });
});

// Earlier wishes come newest first, and of more than three only the last is kept. The blank after
// "rest" is its replaced full stop.
test.each([
  [[], 'to rest '],
  [['I want calm', 'sleep'], 'first to rest , and consider sleep, and maybe to calm'],
  [['a', 'b', 'c', 'd'], 'first to rest , and consider d'],
])('the mentor hears a question after %j as "%s"', (history, extraPrompt) => {
  const grown = [...history, 'I want rest.'];
  expect(createMetaData('I want rest.', { tab: 'Mentor', history })).toEqual({
    metadata: { mode: 'Mentor', textPrompt: 'I want rest.', extraPrompt, textPromptHistory: grown },
    history: grown,
  });
});

// In the second row the joy leaves its moment although the later question takes the tab to the
// mentor.
test.each([
  [[], false, {}],
  [['inform_sentiment_joy', 'question_focus'], false, { tab: 'Mentor', moment: 'happiness' }],
  [['request_help', 'inform_accomplishment'], false, { tab: 'Coach', moment: 'accomplishment' }],
  [['inform_failure'], false, { tab: 'Coach' }],
  [['inform_failure'], true, { tab: 'Mentor' }],
])('the intents %j (failure too: %s) lead to %j', (intents, failureToo, need) => {
  expect(mentorNeed(intents, failureToo)).toEqual(need);
});

test.each([
  ['Retry Question', undefined],
  ['Next!', 'skip'],
  ['Tell me!', 'response'],
  ['a'.repeat(49), 'response'],
  ['a'.repeat(50), '>50'],
])('"%s" votes as %s', (answer, source) => {
  expect(voteFor(answer)?.voteSource).toBe(source);
});
