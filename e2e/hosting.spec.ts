// What the headers and addresses of firebase.json mean to a browser.
import { cpSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect } from '@playwright/test';
import { DEMO_FOLDER } from '../scripts/buildDemo';
import { signIn, test } from './support/journey';
import { expectScreen } from './support/screen';

test.use({
  // A copy, to release other code into.
  appFolder: async ({ browserName: _ }, use, info) => {
    const folder = info.outputPath('app');
    cpSync(DEMO_FOLDER, folder, { recursive: true });
    await use(folder);
  },
});

test('an address without "#" shows home, however deep it is', async ({ page }) => {
  await signIn(page, DEMO_PEOPLE.user);
  await page.goto('/coach/users');
  await expect(page.getByRole('main').getByRole('heading').first()).toBeVisible();
});

test('a screen whose code was missing for a while shows after a rollback', async ({ page, appFolder }) => {
  await signIn(page, DEMO_PEOPLE.user);
  const folder = join(appFolder, 'static');
  const name = readdirSync(folder).find((file) => file.startsWith('JournalPage-')) ?? '';
  const [code, elsewhere] = [join(folder, name), join(appFolder, name)];

  const statuses: number[] = [];
  page.on('response', (response) => response.url().endsWith(name) && statuses.push(response.status()));
  renameSync(code, elsewhere);
  await page.goto('/#/days');
  // The browser keeps each of these answers.
  await expect.poll(() => statuses.filter((status) => status === 404).length).toBeGreaterThan(3);

  renameSync(elsewhere, code);
  await expectScreen(page, '/days');
});

/** Gives all code other names, as a build does that changed it. */
function releaseAnew(appFolder: string) {
  renameSync(join(appFolder, 'static'), join(appFolder, 'next'));
  const index = join(appFolder, 'index.html');
  writeFileSync(index, readFileSync(index, 'utf8').replaceAll('/static/', '/next/'));
}

test('an open app takes a new release at the next change of screen', async ({ page, appFolder }) => {
  await signIn(page, DEMO_PEOPLE.user);
  releaseAnew(appFolder);
  await Promise.all([page.waitForEvent('load'), page.goto('/#/days')]);
  await expectScreen(page, '/days');
});

test('a browser that is too old is told so, and starts nothing', async ({ browser, cloud }) => {
  // Apart from the watch for uncaught errors: the app's code ends with one.
  const page = await browser.newPage();
  await page.addInitScript(() => Reflect.deleteProperty(Array.prototype, 'toSorted'));
  await page.goto(cloud.address());
  await expect(page.getByText('This app needs a newer browser')).toBeVisible();
  await page.close();
});
