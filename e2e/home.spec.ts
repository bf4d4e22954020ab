/*
 * Tests the home screen for several kinds of people: end users, a person with a coach, and a
 * coach. Where the hour matters, the clock is set before the sign-in and moved on while the page
 * stays open. Several tests also change records directly in the cloud, and the screen has to
 * follow without a reload. Checks that something is missing come after a check that something is
 * shown, since on a page not yet drawn they would pass at once.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect } from '@playwright/test';
import { inBerlin, START } from './support/calendar';
import { setVisibility, signIn, test, travelTo, WIDE } from './support/journey';
import { button, card, tile } from './support/screen';

const recordOf = (person: keyof typeof DEMO_PEOPLE) => `users/${DEMO_PEOPLE[person].uid}`;

test('the home screen follows the day while it stays open', async ({ page, cloud }) => {
  await travelTo(page, cloud, inBerlin('06T07:10'));
  await signIn(page, DEMO_PEOPLE.sixChats);
  await expect(page.getByRole('heading', { name: 'Good morning Sam' })).toBeVisible();
  await expect(page.getByText('Mon, January 6')).toBeVisible();
  await expect(tile(page, 'Start Coaching Chat')).toBeVisible();
  await expect(card(page, 'Daily Challenges')).toContainText('0 / 4 challenges completed.');
  await expect(card(page, 'News')).toContainText('Build an evening routine');

  // A finished session and one thing read are two challenges met, so the count goes from 0 to 2 of
  // 4.
  await cloud.change(recordOf('sixChats'), {
    primingSessionStartedAt: inBerlin('06T07:00'),
    primingSessionFinishedAt: inBerlin('06T07:05'),
  });
  await cloud.put({
    'insightsEngagement/read': {
      userId: DEMO_PEOPLE.sixChats.uid,
      type: 'content',
      points: 1,
      createdAt: inBerlin('06T07:06'),
    },
  });
  await expect(tile(page, 'Continue Chat')).toBeVisible();
  await expect(card(page, 'Daily Challenges')).toContainText('2 / 4 challenges completed.');

  // The phone lay in a pocket all day.
  await travelTo(page, cloud, inBerlin('06T19:30'));
  // Moving the clock does not tell the page that somebody looks at it again; this event does. It
  // is sent by hand, without the page having been hidden.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByRole('heading', { name: 'Good evening Sam' })).toBeVisible();
  // The count falls from 2 to 1 on the same day, so it is worked out anew for the evening and not
  // just added to.
  await expect(card(page, 'Daily Challenges')).toContainText('1 / 4 challenges completed.');
  await tile(page, 'Start Reflection').click();
  await expect(page).toHaveURL(/#\/routine$/);
});

test('the agenda opens the chat when it is due, but not over a dialog', async ({ page, cloud }) => {
  await travelTo(page, cloud, inBerlin('06T07:10'));
  // The journey began at 07:20 the day before, which makes the next chat due at 07:20 today. At
  // 07:10 less than ten minutes remain as soon as the clock ticks, hence a text with "00:0".
  await cloud.change(recordOf('firstDay'), { journeyStartedAt: inBerlin('05T07:20') });
  await signIn(page, DEMO_PEOPLE.firstDay);
  // The first is that of the invitation to assess oneself.
  const countdown = page.getByRole('timer', { includeHidden: true }).last();
  await expect(countdown).toContainText('00:0');

  await tile(page, 'Choose Courage').click();
  await expect(page.getByRole('dialog', { name: 'Coaching Module' })).toBeVisible();
  await travelTo(page, cloud, inBerlin('06T07:21'));
  await expect(countdown).toHaveText('00:00:00');
  await button(page, 'Close dialog').click();
  await expect(tile(page, 'Time for next AI chat')).toBeVisible();
  await expect(page).toHaveURL(/#\/home$/);

  await page.reload();
  // The chat is overdue by now, yet after a reload it does not open at once: a new countdown runs,
  // caught here with 10 to 39 seconds left. Moving the clock past its end opens the chat.
  await expect(countdown).toHaveText(/00:00:[123]/);
  await travelTo(page, cloud, inBerlin('06T07:25'));
  await expect(page).toHaveURL(/#\/routine$/);
});

test('a person changes the main module, by a suggestion and from the plan', async ({ page, cloud }) => {
  await cloud.put({
    'dialogues/recent': {
      userId: DEMO_PEOPLE.user.uid,
      createdAt: START,
      contentSelection: [{ leadership_quality: ['gratitude', 'courage'], overlap_length: 900 }],
    },
  });
  await page.setViewportSize(WIDE);
  await signIn(page, DEMO_PEOPLE.user);
  await page.goto('/#/stats');
  await expect(tile(page, 'Choose Focus')).toHaveAccessibleDescription(/24% completed/);

  await card(page, 'AI Coach Suggestion').getByRole('button', { name: 'Gratitude' }).click();
  await expect(tile(page, "Today's Module Gratitude")).toBeVisible();
  // The next proposal has moved under the finger, in time for the second tap of a double tap.
  await expect(card(page, 'AI Coach Suggestion').getByRole('button').first()).toContainText('Courage');
  // The mouse still rests where "Gratitude" was, so this second half of a double click lands on
  // "Courage", which must not be chosen by it.
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });

  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page.getByRole('heading', { name: 'Maya' })).toBeVisible();
  await expect(tile(page, 'Choose Gratitude')).toHaveAccessibleDescription(/Main module/);
  await tile(page, 'Choose Focus').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Start' }).click();
  await expect(page).toHaveURL(/#\/routine$/);
  // The former main module moves to the first additional place. Had the second tap counted,
  // "courage" would have become the main module before "focus" and would stand there instead of
  // "gratitude".
  await expect
    .poll(() => cloud.document(recordOf('user')))
    .toMatchObject({ currentLeadershipQuality: 'focus', additionalLeadershipQuality1: 'gratitude' });
});

test("a coachee's plan and vision belong to the coach", async ({ page }) => {
  await signIn(page, DEMO_PEOPLE.coachee);
  await expect(card(page, 'Coaching Plan')).toContainText('The module is set by an assigned Coach');
  await expect(tile(page, 'Show Program')).toHaveCount(0);
  await expect(card(page, 'Vision and Journey')).toContainText('We say what we think');
  await expect(card(page, 'Vision and Journey').getByRole('button', { name: /Change$/ })).toHaveCount(0);

  await tile(page, 'Choose Listening').click();
  await expect(page.getByRole('dialog')).toContainText('Hear the whole story');
  await expect(page.getByRole('dialog').getByRole('button', { name: /Start|Hide/ })).toHaveCount(0);
  await button(page, 'Close dialog').click();

  await tile(page, 'Insights').click();
  await expect(page.getByText("Today's Module")).toBeVisible();
  await expect(tile(page, /Change$/)).toHaveCount(0);
});

test("a coach at a wide screen chooses first, and may look at the end users' app", async ({ page }) => {
  await page.setViewportSize(WIDE);
  await signIn(page, DEMO_PEOPLE.coach);
  await expect(tile(page, 'Support Chats')).toBeVisible();
  await expect(card(page, 'AI Coach')).toHaveCount(0);

  await tile(page, 'Start Enduser App').click();
  await expect(page.getByText('Please switch to the Teams Panel')).toBeVisible();
  await tile(page, 'Show Programs').click();
  await expect(page.getByRole('dialog', { name: 'Choose a Coaching Program' })).toBeVisible();
  await button(page, 'Close dialog').click();

  await page.getByRole('navigation', { name: 'Applications' }).getByRole('link', { name: 'Home' }).click();
  await expect(page.getByRole('heading', { name: 'How would you like to start?' })).toBeVisible();
});

test('"Do a Test" leads to the questionnaires, and goes with the last of them', async ({ page, cloud }) => {
  await signIn(page, DEMO_PEOPLE.sixChats);
  await expect(card(page, 'Self-Assessments')).toBeAttached();
  await tile(page, 'Do a Test').click();
  // The card is merely attached before the click; now nine tenths of it must be in view, which
  // shows that the page has scrolled to it.
  await expect(card(page, 'Self-Assessments')).toBeInViewport({ ratio: 0.9 });

  // Switched off one after another in the cloud, while the page stays open. Both the card and the
  // tile that leads to it have to go.
  for (const { id } of await cloud.collection('questionnaires'))
    await cloud.change(`questionnaires/${id}`, { active: false });
  await expect(card(page, 'Self-Assessments')).toBeHidden();
  await expect(tile(page, 'Do a Test')).toBeHidden();
});

test('on a phone, "Change Coaching Plan" leads to the plan itself', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await signIn(page, DEMO_PEOPLE.sixChats);
  await button(page, 'Change Coaching Plan').click();
  await expect(page.getByRole('heading', { name: 'Insights' })).toBeAttached();
  // Being on the right screen is not enough on a small display, where the plan may lie below the
  // fold.
  await expect(tile(page, 'Show Programs')).toBeInViewport();
});

test('the time zone follows a person who travels with the app open', async ({ page, cloud }) => {
  await signIn(page, DEMO_PEOPLE.sixChats);
  await setVisibility(page, 'hidden');
  // Changed in the loaded page while it counts as hidden, so the app has to ask for the time zone
  // again when it is shown. A reload would undo the change.
  await page.evaluate(() => {
    const { resolvedOptions } = Intl.DateTimeFormat.prototype;
    // A plain function and not an arrow, because `this` has to be the formatter that the original
    // method is called on. The other options pass through unchanged.
    Intl.DateTimeFormat.prototype.resolvedOptions = function () {
      return { ...resolvedOptions.call(this), timeZone: 'Australia/Sydney' };
    };
  });
  await setVisibility(page, 'visible');
  await expect
    .poll(() => cloud.document(recordOf('sixChats')))
    .toMatchObject({ timezone: 'Australia/Sydney' });
});
