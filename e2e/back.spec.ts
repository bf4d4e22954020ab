/*
 * Pins down what a step back does to pages and dialogs. Before each test the user goes from home
 * to the modules and on to the goals, so /days is on screen with /content and /home behind it. An
 * open dialog should cost exactly one step and leave the route alone; an entry left over in the
 * history shows up as the wrong screen.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import type { Page } from '@playwright/test';
import { expect } from '@playwright/test';
import { signIn, test, WIDE } from './support/journey';
import { button, chooseFromMenu, expectScreen, mainBar } from './support/screen';

const tutorials = (page: Page) => page.getByRole('dialog', { name: 'Tutorials & App Guide' });
/**
 * Returns without waiting for a navigation, so each call is followed by a check that waits for the
 * screen.
 */
const back = (page: Page) => page.evaluate(() => window.history.back());

async function openTutorials(page: Page) {
  await chooseFromMenu(page, 'Me', 'Tutorial');
  await expect(tutorials(page)).toBeVisible();
}

test.beforeEach(async ({ page }) => {
  await signIn(page, DEMO_PEOPLE.user);
  await mainBar(page).getByRole('link', { name: 'Modules' }).click();
  await expectScreen(page, '/content');
  await mainBar(page).getByRole('link', { name: 'Goals' }).click();
  await expectScreen(page, '/days');
});

test('back closes a dialog, then leaves the page, then goes home and stays there', async ({ page }) => {
  await openTutorials(page);
  // The first step closes the dialog on /days, the next two leave the pages, and the fourth must
  // not lead out of the app.
  for (const route of ['/days', '/content', '/home', '/home']) {
    await back(page);
    await expectScreen(page, route);
  }
});

test('a dialog closed by its button costs no extra step back', async ({ page }) => {
  await openTutorials(page);
  await button(page, 'Close').click();
  await expect(tutorials(page)).toBeHidden();
  await back(page);
  await expectScreen(page, '/content');
});

test('nor does one that was open at a reload', async ({ page }) => {
  await openTutorials(page);
  // The browser keeps its history over a reload, while the dialog is gone. The entry made for it
  // must not swallow the next step back.
  await page.reload();
  await expectScreen(page, '/days');
  await back(page);
  await expectScreen(page, '/content');
});

test('forward after back has closed a dialog stays on the page', async ({ page }) => {
  await openTutorials(page);
  await back(page);
  await expectScreen(page, '/days');
  // Forward enters the entry of the closed dialog again. One step back from there has to reach
  // /content, not /days.
  await page.goForward();
  await back(page);
  await expectScreen(page, '/content');
});

test('back returns to the page whose menu led away', async ({ page }) => {
  await chooseFromMenu(page, 'Me', 'Settings');
  await expectScreen(page, '/profile');
  await back(page);
  await expectScreen(page, '/days');

  await openTutorials(page);
  await back(page);
  await expectScreen(page, '/days');
});

test('of two open dialogs back closes the upper one first', async ({ page }) => {
  await page.setViewportSize(WIDE);
  await button(page, 'Tutorial').click();
  await expect(tutorials(page)).toBeVisible();
  // The button lies under the dialog, where no pointer reaches it.
  await page.getByLabel('Ask for help').dispatchEvent('click');
  await expect(page.getByRole('heading', { name: 'Support', exact: true })).toBeVisible();

  await back(page);
  await expect(tutorials(page)).toBeVisible();
  await back(page);
  await expectScreen(page, '/days');
  await back(page);
  await expectScreen(page, '/content');
});
