/*
 * Plays out in a browser how points turn into badges, celebrations and the charts of the insights
 * screen. The state a test needs is written into the cloud by document path, and the effect is
 * then read from the page or, by polling, from the stored documents. Where a celebration must not
 * come, something that appears later is awaited first, as an absence proves nothing while the page
 * is still loading. The later tests leave rewards aside and follow the tabs and bars of the
 * statistics.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect } from '@playwright/test';
import { asks } from '@testing/says';
import type { UserBadgeRecord } from '@/core/data/records/badge';
import type { InsightRecord } from '@/core/data/records/insight';
import { answer, field } from './support/chat';
import { rewardOf, signIn, test, WIDE } from './support/journey';
import { button, card, heading } from './support/screen';

// These tests look for the reward themselves through rewardOf, so nothing else may dismiss it
// before they do.
test.use({ dismissesRewards: false });

const MAYA = DEMO_PEOPLE.user;

test('two answers earn Maya her next badge, while she types on', async ({ page, cloud }) => {
  await cloud.change(`users/${MAYA.uid}`, {
    features: { gamification: true, fastmode: true },
    muteAudio: true,
  });
  // The replies are used in order: the first opens the chat, the second follows the first answer
  // and the third the second answer.
  await cloud.scriptAgents({
    priming: ['What is on your mind?', 'What else?', 'And then?'].map((text) => asks(text)),
  });
  await signIn(page, MAYA);
  await page.goto('/#/routine');
  await expect(button(page, 'XP: 248/250')).toBeVisible();

  await answer(page, 'The report is on my desk.');
  // The second answer has to wait for the second question, or both answers might fall to the
  // first.
  await page.getByText('What else?').waitFor();
  await answer(page, 'The meeting is at noon.');
  // This draft stays unsent. It puts the cursor in the field at the moment the reward comes up, so
  // that the focus can be checked once the reward has closed.
  await field(page).fill('Lunch');
  // Maya starts at 248 of 250 and the two answers bring the two missing points. The badge of 250
  // is complete, and the bar then counts towards 500.
  await expect(rewardOf(page)).toContainText(/Level Up!.*Momentum.*250 XP collected/);
  await page.keyboard.press('Escape');
  await expect(rewardOf(page)).toHaveCount(0);
  await expect(field(page)).toBeFocused();

  await button(page, 'XP: 250/500').click();
  await page.getByRole('button', { name: /Momentum.*Show/ }).click();
  // Given a list, toHaveText checks the number and the order of the entries too. With 250 points
  // Maya stands right below the 275 of the third.
  await expect(page.getByRole('list', { name: 'Ranking' }).getByRole('listitem')).toHaveText([
    '1st: Priya - 612 points',
    '2nd: Tomas - 431 points',
    '3rd: Lena - 275 points',
    '4. : Me - 250 points',
  ]);
  // The stored ranking may be written after the screen has changed, so it is polled.
  await expect
    .poll(() => cloud.document(`users/${MAYA.uid}/rankings/program`))
    .toMatchObject({ points: 250 });
});

test('badges that were reached in chats without an experience bar are celebrated at home, by the last of them', async ({
  page,
  cloud,
}) => {
  const { uid } = DEMO_PEOPLE.firstDay;
  const firstStep = await cloud.document<UserBadgeRecord>('badges/total_points_4');
  // 221 points lie beyond the 100 of Explorer and short of 250, while the badge of the very first
  // step is still open. Several steps are thus due at once, and just one celebration is expected,
  // for the highest of them.
  await cloud.put({
    [`insights/${uid}`]: { engagements: { total: { points: { category: 'total', points: 221 } } } },
    [`users/${uid}/badges/total_points_4`]: { ...firstStep, completed: false },
  });
  await signIn(page, DEMO_PEOPLE.firstDay);
  await expect(rewardOf(page)).toContainText(/Level Up!.*Explorer.*100 XP collected/);
  await rewardOf(page).click();
  // After the celebration the next badge stands open in the store, with the one just celebrated as
  // its parent.
  await expect
    .poll(() => cloud.document(`users/${uid}/badges/total_points_250`))
    .toMatchObject({ completed: false, parent: 'total_points_100' });
});

test('a wild card that was drawn without rewards is not celebrated when they are switched on', async ({
  page,
  cloud,
}) => {
  // Unlike in the first test, gamification is left out of the features, so the chat starts without
  // rewards.
  await cloud.change(`users/${MAYA.uid}`, { features: { fastmode: true }, muteAudio: true });
  await cloud.scriptAgents({
    priming: ['What is on your mind?', 'What else?', 'And then?'].map((text) => asks(text)),
  });
  await signIn(page, MAYA);
  await page.goto('/#/routine');
  await answer(page, 'The report is on my desk.');
  await button(page, 'What else?').click();
  // Changing the question uses up the third scripted reply, which is why "And then?" shows that
  // the card has been drawn.
  await button(page, 'Change Question').click();
  await page.getByText('And then?').waitFor();

  await button(page, 'Sound and settings').click();
  await page.getByRole('switch', { name: 'Show rewards:' }).click();
  // A real click would wait until an overlay has gone.
  await page.getByRole('button', { name: /XP.*Show/ }).dispatchEvent('click');
  await page.getByRole('dialog', { name: 'Milestones' }).waitFor();
  // count() looks once and does not wait. The open dialog before it gives a wrongly shown reward
  // the time to appear.
  expect(await rewardOf(page).count()).toBe(0);
});

test('points that were earned on another device are no surprise at the next start', async ({
  page,
  cloud,
}) => {
  await page.setViewportSize(WIDE);
  await signIn(page, MAYA);
  await expect(button(page, 'XP: 248/250')).toBeVisible();
  // Leaving the app stops it, so it can't see the change below as it happens. It also makes the
  // next address a real start, where a mere change after the "#" would keep the running app.
  await page.goto('about:blank');

  const path = `insights/${MAYA.uid}`;
  const { engagements } = (await cloud.document<InsightRecord>(path)) ?? {};
  // The other engagements are spread in again so that only the total differs: 249 instead of 248,
  // still one short of the next badge.
  await cloud.change(path, {
    engagements: { ...engagements, total: { points: { category: 'total', points: 249 } } },
  });
  await page.goto('/#/home');
  await expect(button(page, 'XP: 249/250')).toBeVisible();
  await expect(card(page, 'Achievements').getByRole('button', { name: /New XP: \d+/ })).toBeVisible();
  expect(await rewardOf(page).count()).toBe(0);
});

test('the insights show plan, mindset, milestones and modules', async ({ page, cloud }) => {
  await cloud.put({ [`personalityTrait/${MAYA.uid}`]: { userAssessment: { pP: 60 } } });
  await signIn(page, MAYA);
  await page.goto('/#/stats');
  await expect(page.getByRole('img', { name: /^Positivity: 38%, Engagement: 67%/ })).toBeVisible();
  // Either name will do; the test only asks that an average is shown.
  await expect(card(page, 'Average Mindset')).toContainText(/(Winning|Acting) Mindset/);
  await card(page, '30-Days Challenge').getByRole('button', { name: /Focus/ }).click();
  await expect(page.getByText('Focus - 96 XP')).toBeVisible();

  await page.getByRole('button', { name: /Experience Points \(XP\)/ }).click();
  await expect(page.getByRole('dialog').getByRole('region', { name: 'Focus' })).toContainText(
    /24% completed.*Focus \(active\)/,
  );
  await button(page, 'Close dialog').click();

  await page.getByRole('tab', { name: 'Milestones' }).first().click();
  await page.getByRole('button', { name: /Explorer/ }).click();
  await expect(card(page, 'Milestones')).toContainText(/Level 11.*100 XP collected/);

  await page.getByRole('tab', { name: 'Engagement Stats' }).first().click();
  await expect(page.getByRole('group', { name: 'Modules by points' }).getByRole('button')).toHaveCount(10);
});

test('a tab that is chosen from far down begins at its top', async ({ page }) => {
  // The window is this low so that the list of assessments reaches far below its edge.
  await page.setViewportSize({ width: 390, height: 480 });
  await signIn(page, MAYA);
  await page.goto('/#/stats');
  await page.getByRole('tab', { name: 'Assessments' }).click();
  await page
    .getByRole('tabpanel', { name: 'Assessments' })
    .getByRole('button')
    .last()
    .scrollIntoViewIfNeeded();
  // Proves that the page really was scrolled down. Without it the last check would also pass on a
  // page that never moved.
  await expect(heading(page, 'Insights')).not.toBeInViewport();
  await page.getByRole('tab', { name: 'Coaching Plan' }).nth(1).click();
  await expect(heading(page, 'Insights')).toBeInViewport();
});

test('without the public programs the bars are those of the plan, and lead to its topics', async ({
  page,
  cloud,
}) => {
  await cloud.change(`users/${MAYA.uid}`, {
    programs: ['#NORTHLIGHT'],
    currentCategory: 'steady_lead',
    currentLeadershipQuality: 'bearings.values',
    additionalLeadershipQuality1: 'even_keel.calm',
  });
  await signIn(page, MAYA);
  await page.goto('/#/stats');
  const bars = card(page, 'Coaching Plan Modules').getByRole('img');
  // Read before the topics change, as the label is the only record of the old order.
  const before = (await bars.getAttribute('aria-label')) ?? '';

  await button(page, 'Overview Module Interaction').click();
  await page.getByRole('group', { name: 'Topics' }).getByRole('button', { pressed: false }).first().click();
  await button(page, 'Continue').click();
  // A label that began with "A, B" must now begin with "B, A". Had there been no label, the second
  // part would be undefined and the pattern would match nothing sensible, so the test fails
  // instead of passing by accident.
  const [main, second] = before.split(', ');
  await expect(bars).toHaveAccessibleName(new RegExp(`^${second}, ${main}`));
});
