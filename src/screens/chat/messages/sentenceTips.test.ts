/*
 * Checks two pure functions with tables: which sentence of a message gets an intent for tips, and
 * which controls stand around a sentence.
 */
import { expect, test } from 'vitest';
import { controlsOf, type SentenceStanding, tipIntentOf } from './sentenceTips';

const FOCUS = 'challenge_focus';

// In the first row two classes meet three sentences, so they shift by one: `utter_affirm` falls on
// the second and rules out its tips, while the first has no class and keeps its intent.
test.each([
  [
    'a short list of classes belongs to the end',
    ['utter_affirm', 'utter_ask_goal'],
    [FOCUS, FOCUS, FOCUS],
    [FOCUS, undefined, FOCUS],
  ],
  ['a check needs no tips', ['utter_ask_check'], [FOCUS, 'greet', FOCUS], [FOCUS, undefined, undefined]],
  ['no classes', [], [FOCUS, FOCUS, FOCUS], [undefined, undefined, undefined]],
  ['too few intents', ['utter_ask_goal'], [FOCUS], [undefined, undefined, undefined]],
])('tip intents: %s', (_name, utteranceClass, intentsList, expected) => {
  const message = { uid: 'm', isCoach: true, text: ['One.', 'Two.', 'Three?'], utteranceClass, intentsList };
  expect([0, 1, 2].map((position) => tipIntentOf(message, position))).toEqual(expected);
});

/**
 * The rows below name just what differs from this standing, so a change here changes the meaning
 * of them all.
 */
const resting: SentenceStanding = { isLast: false, selection: 'none', isOpen: false, tips: 'offered' };

test.each<[Partial<SentenceStanding>, object]>([
  [{}, { icon: 'tips' }],
  [{ isOpen: true }, { tips: 'below' }],
  [{ isOpen: true, selection: 'this', tips: 'noneFound' }, { feedback: true }],
  [{ tips: 'noIntent' }, {}],
  [{ isLast: true }, { icon: 'tips' }],
  [{ isLast: true, selection: 'other', tips: 'noIntent' }, { icon: 'info' }],
  [
    { isLast: true, selection: 'this', isOpen: true },
    { tips: 'above', feedback: true, explanation: true },
  ],
  [{ isLast: true, selection: 'this', isOpen: true, tips: 'noIntent' }, { feedback: true }],
])('controls of %o', (standing, controls) => {
  expect(controlsOf({ ...resting, ...standing })).toEqual(controls);
});
