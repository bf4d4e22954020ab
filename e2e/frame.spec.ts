/*
 * Walks through the frame around the screens: bars, menus, guards, titles per host, the offer to
 * install and the fallback for a broken screen. Most tests sign in as one of the demo people, move
 * by the controls of the frame and check which screen they reach. Some change the user's record in
 * the cloud meanwhile, and expect the open page to follow without a reload.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import type { Locator, Page } from '@playwright/test';
import { expect } from '@playwright/test';
import { signIn, test, WIDE } from './support/journey';
import { button, chooseFromMenu, expectScreen, heading, mainBar, tile } from './support/screen';

const { user, coach, creator, staff } = DEMO_PEOPLE;
const NO_ACCESS = /does not have the necessary access rights/;

/**
 * Looks in the main bar only, so a link of the same name within a screen is not taken by mistake.
 */
const link = (page: Page, name: string) => mainBar(page).getByRole('link', { name, exact: true });

test('a user on a phone reaches every destination, and sees notices as they come', async ({
  page,
  cloud,
}) => {
  await signIn(page, user);
  await link(page, 'Modules').click();
  await expectScreen(page, '/content');
  // Enter instead of a click, so the bar is tried with the keyboard too.
  await link(page, 'Goals').press('Enter');
  await expectScreen(page, '/days');

  // Starts from no messages, so that the counts below come from the next change alone.
  await cloud.change(`users/${user.uid}`, { newMessages: [] });
  await chooseFromMenu(page, 'Me', 'Insights');
  await expectScreen(page, '/stats');

  // Two messages, one of them for support, make "2 unread" on the menu and "1 unread" on its
  // entry.
  await cloud.change(`users/${user.uid}`, { newMessages: [{ type: 'SUPPORT' }, { type: 'MESSAGES' }] });
  await chooseFromMenu(page, 'More, 2 unread', 'Support, 1 unread');
  await expectScreen(page, '/support');
  await link(page, 'Coach').click();
  await expect(page).toHaveURL(/#\/routine$/);
  await expect(mainBar(page)).toBeHidden();
});

test('a press on a menu that is still opening counts', async ({ page }) => {
  await signIn(page, user);
  const me = mainBar(page).getByRole('button', { name: 'Me', exact: true });
  const insights = page.getByRole('menuitem', { name: 'Insights', exact: true });
  await me.click();
  // The first round only brings the pointer to where the entry will be. The menu is then closed
  // again, with the pointer left in place.
  await insights.hover();
  await page.keyboard.press('Escape');
  await expect(insights).toHaveCount(0);

  // Opened by key this time, because a click would move the pointer away from the entry.
  await me.press('Enter');
  // Attached is enough. Waiting until the entry is at rest would miss the moment under test.
  await insights.waitFor({ state: 'attached' });
  await page.mouse.down();
  // The button is held until all animations are over, so press and release fall on different
  // stages of the opening.
  await page.waitForFunction(() => document.getAnimations().length === 0);
  await page.mouse.up();
  await expectScreen(page, '/stats');
});

test('on a narrow screen with large text, titles and buttons stay whole, and all is in reach', async ({
  page,
}) => {
  await signIn(page, user);
  await page.setViewportSize({ width: 360, height: 640 });
  const [first, second] = [tile(page, 'Show Programs'), tile(page, 'Choose Focus')];
  await second.scrollIntoViewIfNeeded();
  // A tile without a box gives NaN, which is never less than 0.5, so the poll goes on instead of
  // passing by accident. Equal tops mean that both tiles stand in one row.
  const top = async (of: Locator) => (await of.boundingBox())?.y ?? Number.NaN;
  // The page may still scroll between the two looks.
  await expect.poll(async () => Math.abs((await top(first)) - (await top(second)))).toBeLessThan(0.5);

  await page.setViewportSize({ width: 320, height: 640 });
  await page.addStyleTag({ content: 'html { font-size: 150% }' });
  await link(page, 'Goals').click();
  // A ratio of 1 asks for the whole button. By default a single visible pixel would do.
  await expect(button(page, 'Help: Goals')).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('button', { name: /^XP: / })).toBeInViewport({ ratio: 1 });
  expect(await heading(page, 'Goals').evaluate(linesOf)).toBe(1);

  await chooseFromMenu(page, 'Me', 'Support');
  const message = tile(page, /^Create /).locator('.MuiButton-root');
  // Content wider than its button makes scrollWidth exceed clientWidth. A difference of 0 means
  // that no label is cut off.
  expect(await message.evaluate((button) => button.scrollWidth - button.clientWidth)).toBe(0);
});

/**
 * Runs in the page, so it may use nothing from outside. A range over plain text gives one
 * rectangle for each line, so a title that wraps once gives 2.
 */
function linesOf(title: Element) {
  const range = document.createRange();
  range.selectNodeContents(title);
  return range.getClientRects().length;
}

test('a coach finds the panel on a phone, and the top bar once the window is wide', async ({ page }) => {
  await signIn(page, creator);
  await chooseFromMenu(page, 'Me', 'Users');
  await expectScreen(page, '/coach');

  // The window grows while the app is running, so the layout has to change without a reload.
  await page.setViewportSize({ width: 1200, height: 800 });
  await expect(page.getByRole('banner')).toContainText('Users Panel - ');
  await link(page, 'Creator').click();
  await expect(page.getByRole('banner')).toContainText('Creator Tool - ');
  await chooseFromMenu(page, 'App', 'Modules');
  await expectScreen(page, '/content');
});

test('staff go from the top bar into the administration and back', async ({ page }) => {
  await page.setViewportSize(WIDE);
  await signIn(page, staff);
  await chooseFromMenu(page, 'Admin', 'User Feedback');
  await expectScreen(page, '/admin/feedbacks');

  await button(page, 'Menu').click();
  await page.getByRole('link', { name: 'Intent Stats' }).click();
  await expectScreen(page, '/admin/intentstats');
  await page.getByRole('link', { name: 'Go to App' }).click();
  await expect(link(page, 'Home')).toHaveAttribute('aria-current', 'page');
});

test('guards turn away whoever lacks the right, and follow the record live', async ({ page, cloud }) => {
  for (const path of ['/#/admin/dashboard', '/#/profile']) {
    await page.goto(path);
    // This comes first because the check for a hidden text also passes on a page that has not
    // rendered yet.
    await expect(button(page, 'I have an account')).toBeVisible();
    await expect(page.getByText(NO_ACCESS)).toBeHidden();
  }

  await signIn(page, coach);
  await page.goto('/#/admin/intents');
  await expect(page.getByText(NO_ACCESS)).toBeVisible();
  // Even an empty list grants entry. The screen must open by itself, as nothing is loaded again in
  // between.
  await cloud.change(`users/${coach.uid}`, { adminIntents: [] });
  await expect(page.getByRole('link', { name: 'Go to App' })).toBeVisible();
  // The right just gained covers the intents only, so another screen of the administration still
  // refuses.
  await page.goto('/#/admin/training');
  await expect(page.getByText(NO_ACCESS)).toBeVisible();

  await page.goto('/#/admin/users/somebody');
  await expect(mainBar(page)).toBeVisible();
});

test('each host wears its own title, and an unknown one the plain app', async ({ page, cloud }) => {
  await page.goto(cloud.address('coach.localhost'));
  await expect(page).toHaveTitle('USERS PANEL | Orvana');

  // Each host is an origin with browser storage of its own, so the user signs in anew on each.
  await signIn(page, user, cloud.address('nobody.localhost'));
  await expect(link(page, 'Coach')).toBeVisible();
  await expect(page).toHaveTitle('Velmo Coaching App');

  await signIn(page, user, cloud.address('northlight.localhost'));
  await expect(link(page, 'Nora')).toBeVisible();
  await expect(page).toHaveTitle('Northlight - Steady leadership, five minutes a day');
  await expect(page.locator('head meta[property="og:title"]')).toHaveAttribute('content', 'Northlight');
  await expect(page.locator('#favicon')).toHaveAttribute('href', /northlight/);
});

test('a link with a code opens that edition in a browser, and a reload stays in it', async ({ page }) => {
  // Here the edition comes from the code in the link, not from the host as in the test above.
  await page.goto('/open?coachcode=NORTHLIGHT');
  await expect(page).toHaveTitle(/^Northlight/);
  await page.reload();
  await expect(page).toHaveTitle(/^Northlight/);
});

test('an offer to install that came before the sign-in is kept', async ({ page }) => {
  await page.setViewportSize(WIDE);
  await page.goto('/#/signin?flagExistingAccount=true');
  const wasCaught = await page.evaluate(() => {
    // Made by hand, since a browser sends the real one only when it sees fit. It must be
    // cancelable, or preventDefault would have no effect.
    const offer = new Event('beforeinstallprompt', { cancelable: true });
    const prompt = async () => sessionStorage.setItem('prompted', 'yes');
    // dispatchEvent returns false once a listener has called preventDefault, so the negation tells
    // that the app held the offer back.
    return !window.dispatchEvent(Object.assign(offer, { prompt }));
  });
  expect(wasCaught).toBe(true);

  await signIn(page, user);
  await button(page, 'Install Web App').click();
  expect(await page.evaluate(() => sessionStorage.getItem('prompted'))).toBe('yes');

  const browser = await page.context().newCDPSession(page);
  const { installabilityErrors } = await browser.send('Page.getInstallabilityErrors');
  // Playwright's contexts count as incognito, where nothing can be installed. That one error is
  // expected, and any other fails the test.
  expect(installabilityErrors.filter(({ errorId }) => errorId !== 'in-incognito')).toEqual([]);
});

test('a broken screen is logged and gives way to the next one', async ({ page, cloud }) => {
  await signIn(page, user);
  await expectScreen(page, '/home');
  // Set before the screen is visited, so its script is replaced when it is first requested. The
  // star stands for the changing part of the file name.
  await page.route('**/static/PasswordForgetPage-*.js', (route) =>
    route.fulfill({ contentType: 'text/javascript', body: 'throw new Error("Out of order")' }),
  );

  await page.goto('/#/pw-forget');
  // The two sentences are separate elements, and their text is joined without a space.
  await expect(page.getByRole('alert')).toContainText('Sorry we have a technical problemOut of order');
  await expect
    .poll(() => cloud.collection('appErrors'))
    .toContainEqual(expect.objectContaining({ errorMessage: 'Out of order', source: 'MainLayout' }));

  // Only the part after the hash changes, so the app keeps running and has to clear the error
  // itself.
  await page.goto('/#/days');
  await expectScreen(page, '/days');
});

test('on a phone no bar hides the control that the keyboard has reached', async ({ page }) => {
  await signIn(page, user);
  await page.goto('/#/profile');
  await expect(button(page, 'Sign Out')).toBeVisible();
  // Looks 2 px above the middle of the lower edge: with x 20, width 100 and bottom 800, at the
  // point 70, 798. A bar lying there would be found instead of the control. Outside the window
  // nothing is found, which counts as hidden too.
  const isOnTop = (control: Element) => {
    const { x, width, bottom } = control.getBoundingClientRect();
    return control.contains(document.elementFromPoint(x + width / 2, bottom - 2));
  };
  for (const control of await page.getByRole('main').getByRole('button').all()) {
    await control.focus();
    // Focus scrolls the control into view, and that may take a moment, hence the poll.
    await expect.poll(() => control.evaluate(isOnTop)).toBe(true);
  }
});
