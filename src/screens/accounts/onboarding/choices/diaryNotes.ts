/** The onboarding's answers, as the diary and the bot get to hear them. */

import type { FutureSelfRecord } from '@/core/data/records/catalogue';
import type { PageButton } from '@/core/data/records/onboardingPage';
import type { DiaryStatement } from '@/features/diary/addDiaryStatement';

export const interestNote = (answer: string): DiaryStatement => ({
  answer,
  question: 'What is your interest?',
  utteranceClass: 'utter_ask_improvement',
});

export const futureSelfNote = ({
  text,
  answerQuestionIssueLongTerm: vision,
}: FutureSelfRecord): DiaryStatement => ({
  answer: vision || `I want to be ${text}`,
  question: vision ? 'How does your future self look like?' : 'Who do you want to be?',
  utteranceClass: 'utter_ask_expectations',
});

export const moduleNote = (title = ''): DiaryStatement => ({
  answer: `I want to improve ${title}`,
  question: 'What do you want to change?',
  utteranceClass: 'utter_ask_improvement',
});

/**
 * `trim` removes the space that a missing part leaves: the title "Later" without a text gives
 * "Later", and neither gives an empty answer.
 */
export const nextStepNote = ({ title = '', text = '' }: PageButton): DiaryStatement => ({
  answer: `${title} ${text}`.trim(),
  question: 'What is next?',
  utteranceClass: 'utter_ask_help',
});
