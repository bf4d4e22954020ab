// @vitest-environment jsdom
import { programEntry } from '@testing/catalogueEntries';
import { drawAs, pageText, press } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { ProgramRecommendationQuiz } from './ProgramRecommendationQuiz';

const cloud = testCloud();

test('opened without the programs it says so, and recommends once they have come', async () => {
  const person = await cloud.person('ana', { programs: ['default'] });
  // Carries the target and all three answer texts, since a program lacking one of them is no
  // candidate.
  await cloud.put({
    'leadership_categories/people': programEntry('people', {
      personalityTraitsTarget: { O: 50 },
      answerQuestionInterest: 'Interest',
      answerQuestionIssueShortTerm: 'Soon',
      answerQuestionIssueLongTerm: 'One day',
    }),
  });
  // Has to come before drawing, so that the first attempt to load the programs fails.
  await cloud.goOffline(person.gateway);
  drawAs(person, <ProgramRecommendationQuiz open user={person.user} onClose={() => {}} />);
  await expect.poll(pageText).toContain('The programs could not be loaded.');

  await cloud.goOnline(person.gateway);
  press('Try again');
  // This question is the one for a person without scores. The card's title follows it directly,
  // which proves that ranking ran after the retry.
  await expect.poll(pageText).toContain('What would you like to improve?Title of people:');
});
