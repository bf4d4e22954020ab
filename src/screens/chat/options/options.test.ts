/*
 * Checks with tables of cases which options the menu offers, and how the settings name a person, a
 * level and a life stage.
 */
import { expect, test } from 'vitest';
import type { ChatState } from '../session/Chat';
import { chatOptions } from './chatOptions';
import { callingName, difficultyLevel, lifeStageLabel } from './settingLabels';

/**
 * These come whatever the state, so the test takes them out and compares only what depends on tab,
 * chats and content.
 */
const ALWAYS = ['Skip Question', 'Show Results', 'Open Settings'];

test.each([
  ['Coach', 4, [], ['Mentoring & Tips', 'Open Tutorial']],
  ['Mentor', 5, [{}], ['Build Response', 'Next Question', 'Show Insights']],
])('the options in the %s tab after %i chats', (tab, dialogueCounter, contentSelection, expected) => {
  const state = { tab, user: { dialogueCounter }, dialogue: { contentSelection } } as ChatState;
  expect(chatOptions(state).filter((option) => !ALWAYS.includes(option))).toEqual(expected);
});

test.each([
  ['maya.o@example.com', 'maya.o'],
  ['Maya Okafor', 'Maya'],
  ['', 'Padawan'],
])('"%s" is called %s', (username, expected) => expect(callingName({ username })).toBe(expected));

// The pairs 2 and 3, 5 and 6 lie on either side of the two steps.
test.each([
  [2, 'Beginner'],
  [3, 'Intermediate'],
  [5, 'Intermediate'],
  [6, 'Advanced'],
])('%i chats make the level %s', (dialogueCounter, level) =>
  expect(difficultyLevel({ dialogueCounter })).toBe(level),
);

// Rank decides, not the order of the responses: "Executive" wins though it comes second. A brand's
// own caption goes before the general one.
test.each([
  [['Student', 'Executive'], {}, 'Leader'],
  [['Professional', 'Student'], { Student: ['Cadet'] }, 'Cadet'],
  [['Morning'], {}, undefined],
])('the life stage of %o', (onboardingResponses, programLifeStages, expected) => {
  expect(lifeStageLabel({ onboardingResponses }, { programLifeStages })).toBe(expected);
});
