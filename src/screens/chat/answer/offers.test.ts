/*
 * Pins down which buttons stand under a question. The first test follows one set of examples
 * through filtering, cutting and marking as direct; the table varies the question's class, the tab
 * and the user's mentor setting, and checks the quick actions together with their order.
 */
import { expect, test } from 'vitest';
import { exampleAnswers, quickActions } from './offers';

const question = (utteranceClass: string) => ({
  uid: 'q',
  isCoach: true,
  text: ['?'],
  utteranceClass: [utteranceClass],
});
const WITHOUT_MENTOR = { features: { mentormode: false } };

test('short examples are sent at once, long ones are cut, commands are left out', () => {
  // Has 23 characters against a limit of 19, so the label keeps 'I will write the re' and gets
  // dots, while the payload stays whole.
  const long = 'I will write the report';
  const buttons = [
    { title: 'Yes', payload: 'Yes' },
    { title: long, payload: long },
    { title: 'I will ...', payload: 'I will ' },
    { title: 'Reset', payload: '/request_reset' },
    { title: 'No', payload: 'No' },
  ];
  // 'No' falls out for having only two characters, the reset for its leading slash.
  expect(exampleAnswers({ ...question(''), buttons }, {})).toEqual([
    { label: 'Yes', payload: 'Yes', isDirect: true },
    { label: 'I will write the re ...', payload: long, isDirect: false },
    { label: 'I will ...', payload: 'I will ', isDirect: false },
  ]);
  expect(exampleAnswers({ ...question(''), buttons }, WITHOUT_MENTOR)).toEqual([]);
});

test.each([
  ['utter_ask_activity', 'Coach', {}, ['Tell me', 'Skip']],
  ['utter_ask_quiz', 'Coach', {}, ['Guide me', 'Skip']],
  ['utter_ask_quiz', 'Mentor', {}, ['How can I ...?', 'Tell me', 'Continue coaching']],
  ['utter_ask_quiz', 'Coach', WITHOUT_MENTOR, ['Skip']],
  ['utter_ask_mindset', 'Coach', {}, ['Skip']],
  ['utter_ask_goal_check', 'Coach', {}, []],
  ['', 'Coach', {}, ['Skip']],
] as const)('"%s" in the %s tab for %j offers %j', (utteranceClass, tab, user, actions) => {
  expect(quickActions(question(utteranceClass), tab, user)).toEqual(actions);
});
