/*
 * Takes the questionnaires as a person would, by mouse and by keyboard, and follows the result
 * from the cards on the screen into the records. The tests prepare documents in the cloud before
 * the sign-in, or change them while a page is open to see it follow. The runs share one helper,
 * which goes through the numbered questions and returns once the results are announced.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page } from '@playwright/test';
import { DEMO_PROJECT } from '@/core/demoProject';
import { openMorningChat } from './support/chat';
import { signIn, test } from './support/journey';
import { button, card, tile } from './support/screen';

/**
 * Expects the assessment to be started already. It waits for the number of each question before
 * answering, as an answer given too early would hit the previous one. Numbers run from 1 to count,
 * both included.
 */
async function answerAll(page: Page, count: number, answer: (number: number) => Promise<void>) {
  for (let number = 1; number <= count; number++) {
    await expect(page.getByText(`Question ${number} of ${count}`)).toBeVisible();
    await answer(number);
  }
  await expect(page.getByText('Here are the assessment results.')).toBeVisible();
}

test('a newcomer takes the personality test from home, and lets it lead to a new module', async ({
  page,
  cloud,
}) => {
  await signIn(page, DEMO_PEOPLE.firstDay);
  await card(page, 'Self-Assessment').getByRole('button', { name: 'Personality Test' }).click();
  await button(page, 'Start Assessment').click();
  // The statements 6 to 10 are the reversed ones.
  await answerAll(page, 15, (number) =>
    button(page, number > 5 && number <= 10 ? 'Strongly disagree' : 'Strongly agree').click(),
  );
  // Strong agreement and, for a reversed statement, strong disagreement both count as the highest
  // mark, which makes the full 100%.
  await expect(card(page, 'Openness')).toContainText('100%You are open-minded and creative.');

  await button(page, 'Choose New Modules').click();
  const programs = page.getByRole('dialog', { name: 'Choose a Module' }).getByRole('button', { name: /: / });
  await expect(programs).toHaveCount(3);
  // A double click has to count as one pick. The archive at the end holds three records: the run,
  // this pick, and the one made after going back. A second record from here would make four.
  await programs.first().dblclick();
  await expect(tile(page, 'Activate All Modules').last()).toBeVisible();
  // Picking a program shows its modules without closing the choice, so going back must bring up
  // the same list again.
  await page.goBack();
  // Programs that suit equally well come in any order, and the one that she has may be among them.
  await programs.filter({ hasNotText: 'Positivity:' }).last().click();
  await tile(page, 'Activate All Modules').last().click();

  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page).toHaveURL(/#\/home$/);
  await expect(card(page, 'Coaching Plan')).toBeVisible();
  await expect(card(page, 'Self-Assessment')).toHaveCount(0);
  const { uid } = DEMO_PEOPLE.firstDay;
  await expect
    .poll(async () => (await cloud.document(`users/${uid}`))?.currentCategory)
    .not.toBe('confidence');
  // The run, and one record for each pick.
  await expect.poll(() => cloud.collection(`personalityTrait/${uid}/archive`)).toHaveLength(3);
});

test('the chart of the pillars opens the survey, which a keyboard can answer', async ({ page, cloud }) => {
  // The middle of this scale lies between two marks: two steps lead from 5.5 to 7.
  for (const { id, pointsScaleRating } of await cloud.collection('questionnaireSets')) {
    if (pointsScaleRating) await cloud.change(`questionnaireSets/${id}`, { scalePointsStart: 1 });
  }
  await signIn(page, DEMO_PEOPLE.user);
  await page.goto('/#/stats');
  await tile(page, /Assess Growth Pillars/).click();
  await expect(tile(page, /^Results: /)).toHaveCount(2);
  await button(page, 'Start New Assessment').click();
  await answerAll(page, 12, async () => {
    // With marks from 1 to 10 the slider starts at 5.5. The first press goes to 6 and the second
    // to 7, and twelve answers of 7 out of 10 give the 70% expected below.
    await page.keyboard.press('ArrowRight');
    await page.keyboard.press('ArrowRight');
    // Waits until the page has taken in the arrow keys; an Enter that came sooner might find no
    // answer to send.
    await expect(page.getByRole('status')).toHaveText('Press Enter to answer.');
    await page.keyboard.press('Enter');
  });

  await expect(card(page, 'Engagement').last()).toContainText('70%');
  // The three values have to stand in the map together, and saving may finish after the card is
  // shown, hence the poll.
  await expect
    .poll(async () => (await cloud.document(`users/${DEMO_PEOPLE.user.uid}`))?.userAssessment)
    .toMatchObject({ O: 75, pP: 50, pE: 70 });
});

test('the result card follows the scores, and a questionnaire that is switched off says so', async ({
  page,
  cloud,
}) => {
  await signIn(page, DEMO_PEOPLE.user);
  await page.goto('/#/stats');
  await page.getByRole('tab', { name: 'Assessments' }).click();
  const radar = card(page, 'Personality Factors').getByRole('img', { name: 'Openness' });
  // The chart carries its scores in its accessible name, so they can be checked as text without
  // looking at the drawing.
  await expect(radar).toHaveAccessibleName(/^Openness 75, .* Neuroticism 41$/);

  // Changed while the page is open and without a reload. The 0 also shows that the lowest score is
  // displayed as a number and not taken for a missing one.
  await cloud.change(`personalityTrait/${DEMO_PEOPLE.user.uid}`, { userAssessment: { O: 0 } });
  await expect(radar).toHaveAccessibleName(/^Openness 0, /);

  await cloud.change('questionnaires/big-five', { active: false });
  await tile(page, /Show personality assessments/).click();
  await expect(page.getByText('This questionnaire is not available at the moment.')).toBeVisible();
});

test('"Add new topic..." asks the quiz, which opens the modules of an only candidate at once', async ({
  page,
  cloud,
}) => {
  // These settings narrow the choice to a single program, the case in which the quiz has nothing
  // left to ask.
  await cloud.change(`users/${DEMO_PEOPLE.firstDay.uid}`, {
    programs: ['default', DEMO_PROJECT.brandedEditions.northlight.code],
    hidePublicContent: true,
    userAssessment: { O: 40 },
  });
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await openMorningChat(page, cloud);
  await button(page, 'good').click();
  await button(page, 'Help').last().click();
  await page.getByRole('menuitem', { name: 'Open Settings' }).click();
  await tile(page, 'Life Stage:').click();

  await button(page, 'Add new topic...').click();
  await expect(card(page, 'Modules')).toContainText('Take Your Bearings');
  // Back leads to the list that was passed over, with its one candidate. Cancelling there returns
  // to the dialog from which the quiz was opened.
  await page.goBack();
  await expect(tile(page, /^Lead Through Change: /)).toBeVisible();
  await button(page, 'Cancel').click();
  await expect(page.getByRole('dialog', { name: 'Topics and Goals' })).toBeVisible();
});
