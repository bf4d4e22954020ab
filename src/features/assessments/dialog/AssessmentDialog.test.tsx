// @vitest-environment jsdom
import { drawAs, pageText } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { AssessmentDialog } from './AssessmentDialog';

const cloud = testCloud();
// The page of the tests has nothing to scroll.
Element.prototype.scrollTo = () => {};

/**
 * Makes a pair of path and record for `Object.fromEntries`. The day goes into the id, the date and
 * the score, so the run of day 6 scores 70 + 6 = 76.
 */
const run = (day: number, fields: object = {}) => [
  `personalityTrait/ana/archive/quiz${day}`,
  {
    assessmentId: 'quiz',
    currentAssessmentStatus: 'ended',
    createdAt: new Date(2031, 0, day, 12),
    userAssessment: { O: 70 + day },
    ...fields,
  },
];

test("a coach opens a client's five latest results, and cannot start a run", async () => {
  const { user: client } = await cloud.person('ana', { groups: ['#TEAM2031'] });
  const coach = await cloud.person('kim', { ownedGroups: ['#TEAM2031'] });
  // Six ended runs are one more than the list shows, so day 1 drops out. Days 7 and 8 are newer,
  // but one is still running and the other belongs to another questionnaire.
  await cloud.put({
    'questionnaires/quiz': { active: true, category: 'OCEAN' },
    ...Object.fromEntries([
      ...[1, 2, 3, 4, 5, 6].map((day) => run(day)),
      run(7, { currentAssessmentStatus: 'running' }),
      run(8, { assessmentId: 'other' }),
    ]),
  });
  drawAs(coach, <AssessmentDialog open isCoach user={client} assessmentId="quiz" onClose={() => {}} />);

  await expect
    .poll(() => pageText().match(/Jan-\d\d/g))
    .toEqual(['Jan-06', 'Jan-05', 'Jan-04', 'Jan-03', 'Jan-02']);
  // Checked after the list has arrived, since on a page still loading the missing word would prove
  // little.
  expect(pageText()).not.toContain('Start');

  document.querySelector<HTMLElement>('li [role=button]')?.click();
  await expect.poll(pageText).toContain('76%You are open-minded and creative.');
  // The dialog was given no `onChooseModules`.
  expect(pageText()).not.toContain('Choose New Modules');
});
