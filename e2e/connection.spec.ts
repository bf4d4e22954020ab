/*
 * Takes the connection away in different ways and checks that the app covers its screen without
 * losing it, then goes on by itself. Going offline cuts off the whole browser, while intercepted
 * routes fail single requests. The field planted by typeNote tells whether the screen beneath was
 * kept or built anew.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page } from '@playwright/test';
import { signIn, test } from './support/journey';
import { button, chooseFromMenu, expectScreen, mainBar } from './support/screen';

const { user } = DEMO_PEOPLE;

/** Types into a field of our own inside the screen: it lives exactly as long as the screen stays mounted. */
async function typeNote(page: Page) {
  await expectScreen(page, '/home');
  const heading = page.getByRole('main').getByRole('heading').first();
  await heading.evaluate((element) =>
    element.after(Object.assign(document.createElement('input'), { title: 'Note' })),
  );
  const note = page.getByTitle('Note', { exact: true });
  await note.fill('half a thought');
  return note;
}

test('a lost connection hides the screen and keeps what was typed, an open dialog and its write', async ({
  page,
  context,
  cloud,
}) => {
  // Clears the mark, so that the true found at the end can only come from closing the tutorial
  // while offline.
  await cloud.change(`users/${user.uid}`, { tutorialChecked: undefined });
  await signIn(page, user);
  const note = await typeNote(page);
  await chooseFromMenu(page, 'Me', 'Tutorial');
  await expect(page.getByRole('dialog').getByRole('tablist')).toBeVisible();

  await context.setOffline(true);
  await expect(note).toBeHidden();
  await button(page, 'Close').first().click();
  await expect(page.getByRole('status').filter({ hasText: 'Reconnecting with you...' })).toContainText(
    'waits for the connection',
  );

  await context.setOffline(false);
  await expect(note).toBeVisible();
  await expect(note).toHaveValue('half a thought');
  await expect.poll(async () => (await cloud.document(`users/${user.uid}`))?.tutorialChecked).toBe(true);
});

const BROKEN_WATCHES: [why: string, breakIt: (page: Page) => Promise<unknown>][] = [
  ['its code is missing', (page) => page.route('**/static/presence-*.js', (route) => route.abort())],
  ['its address is wrong', (page) => page.routeWebSocket(/\/\.ws/, (socket) => socket.close())],
];
for (const [why, breakIt] of BROKEN_WATCHES) {
  test(`where nobody watches the connection, since ${why}, the app opens as soon as the cloud answers`, async ({
    page,
  }) => {
    let refusals = 0;
    let answers = false;
    await breakIt(page);
    await page.route(
      ({ pathname }) => pathname === '/',
      (route) => {
        // Loading the page itself is let through, or there would be no app to test. Other requests
        // to '/' fail until answers is set.
        if (answers || route.request().isNavigationRequest()) return route.continue();
        refusals++;
        return route.abort();
      },
    );
    await signIn(page, user);
    // A second refusal proves that the app keeps trying, so it will notice when the cloud answers.
    await expect.poll(() => refusals).toBeGreaterThan(1);
    await expect(page.getByText('Connecting with you ...')).toBeVisible();

    answers = true;
    await expect(page.getByText('Start Coaching Chat')).toBeVisible();
  });
}

test('a field has the focus again when the connection is back', async ({ page, context }) => {
  await signIn(page, user);
  const note = await typeNote(page);
  await context.setOffline(true);
  await expect(note).toBeHidden();
  await expect(note).not.toBeFocused();
  await context.setOffline(false);
  await expect(note).toBeFocused();
});

test('a reload that is asked for without a connection waits for it', async ({ page, context }) => {
  await signIn(page, user);
  await expectScreen(page, '/home');
  await context.setOffline(true);
  await button(page, 'Reload Page!').click();
  await expect(page.getByText('as soon as you are back online')).toBeVisible();

  // The wait for the load starts before the connection returns; otherwise a quick reload could be
  // missed.
  await Promise.all([page.waitForEvent('load'), context.setOffline(false)]);
  await expectScreen(page, '/home');
});

test('code that could not be fetched is loaded once it can', async ({ page, context }) => {
  await signIn(page, user);
  await expectScreen(page, '/home');

  // Blocks scripts only after home is open, so just the code fetched later, such as that of the
  // menu, is missing.
  await context.route('**/static/*.js', (route) => route.abort());
  const refused = page.waitForEvent('requestfailed', (request) => request.url().endsWith('.js'));
  await button(page, 'Me').click();
  await refused;
  await expect(mainBar(page)).toBeVisible();
  // Moves the page's clock on by ten seconds, so the advice to reload appears without a real wait.
  await page.clock.fastForward(10_000);
  await expect(page.getByText('please reload the page')).toBeVisible();

  await context.unrouteAll();
  // There is no reload and no second click: the menu asked for earlier must open once its code can
  // be fetched.
  await expect(page.getByRole('menuitem', { name: 'Settings' })).toBeVisible();
});
