/*
 * Tests the functions that read or build chat messages, each with a handful of messages made by
 * hand. No chat is opened and nothing is stored; what a function returns depends on the list it is
 * given.
 */
import { expect, test } from 'vitest';
import type { WithId } from '@/core/data/gateway/database';
import type { MessageRecord } from '@/core/data/records/message';
import { type ChatMessage, toChatMessage } from './ChatMessage';
import { dialogueStats } from './dialogueStats';
import { introMessage } from './introMessage';
import { questionTense } from './questionTense';
import { taskAnswers } from './taskAnswers';

const coach = (text: string, ...utteranceClass: string[]): ChatMessage => ({
  uid: text,
  isCoach: true,
  text: [text],
  utteranceClass,
});
const person = (text: string): ChatMessage => ({ ...coach(text), isCoach: false });

test('a stored message without text shows as a greeting of the coach', () => {
  const row = { id: 'm1', isCoach: false, text: [] as string[] } as WithId<MessageRecord>;
  expect(toChatMessage(row)).toMatchObject({ uid: 'm1', isCoach: true, text: ['Hi there.'] });
});

// Of the lengths 15, 16, 50 and 51 three exceed 15 and one exceeds 50, so each limit is tested on
// both sides. With a single coach message there are no stats at all.
test('answers count by their length, once the coach has asked twice', () => {
  const answers = [15, 16, 50, 51].map((length) => person('a'.repeat(length)));
  expect(dialogueStats([coach('One'), ...answers])).toBeUndefined();
  expect(dialogueStats([coach('One'), ...answers, coach('Two')])).toEqual({
    counterQuestions: 2,
    counterResponses: 3,
    counterReflections: 1,
  });
});

// 'skip' is a control word. 'With everything' follows the person's own message, which has no
// class, so it is not taken for an answer to the task.
test('a skipped task stays empty, and so does it for a later answer', () => {
  const messages = [coach('Help?', 'utter_ask_help'), person('skip'), person('With everything')];
  expect(taskAnswers(messages)).toMatchObject({ askHelp: '' });
});

// The answer directly follows the task question and would count, but the coach's reply to it keeps
// it from being quoted.
test.each(['utter_inform_crisis', 'utter_inform_care'])('what %s answers is no task for staff', (reply) => {
  const messages = [coach('Help?', 'utter_ask_help'), person('I can not go on'), coach('Now?', reply)];
  expect(taskAnswers(messages)).toMatchObject({ askHelp: '' });
});

// An address as username is cut at the '@'. The guided cases show that 'Welcome.' is left out for
// them.
test.each([
  [
    { hour: 6, username: 'ann@example.com' },
    ['Morning, ann!', 'Welcome.', 'What would you like to talk about?'],
  ],
  [{ hour: 20, username: 'Ann Lee', isGuided: true }, ['Evening Ann!']],
  [
    { hour: 0, username: undefined, isGuided: true, isAnotherRound: true },
    ['Hello Padawan!', 'I am happy to continue the chat. What would you like to talk about?'],
  ],
])('the greeting for %j', (occasion, text) => {
  for (const remark of ['utter_welcome_to_program', 'utter_affirm_safety']) {
    const question = coach('Welcome.', remark, 'utter_ask_energy_level');
    expect(introMessage(question, { isGuided: false, isAnotherRound: false, ...occasion }).text).toEqual(
      text,
    );
  }
});

// The first two cases show that words in the question beat its class: 'was' comes before 'will',
// and 'can' before the mindset class. 'utter_ask_highlight' matches through 'high', and
// 'utter_ask_activity' depends on the kind of chat.
test.each([
  ['How was it, and what will follow?', 'utter_ask_goal', 'priming', 'did'],
  ['What can you do?', 'utter_ask_mindset', 'reflection', 'will'],
  ['How are you?', 'utter_ask_energy_level', 'priming', 'feel'],
  ['Your best moment?', 'utter_ask_highlight', 'reflection', 'conclude'],
  ['Your day?', 'utter_ask_activity', 'reflection', 'did'],
  ['Your day?', 'utter_ask_activity', 'priming', 'will'],
  ['Anything hard?', 'utter_ask_challenge', 'priming', 'need'],
] as const)(
  '"%s" of class %s in a %s chat is answered with "%s"',
  (question, utteranceClass, kind, tense) => {
    // The closing remark has no class, so the question before it must still be the one found.
    const messages = [coach(question, utteranceClass), person('Well'), coach('I hear you.')];
    expect(questionTense(messages, kind)).toEqual({ question, tense });
  },
);
