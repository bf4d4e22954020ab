/*
 * Checks how a person chooses programs and modules, both in the page and in the user record in the
 * local cloud. Each test signs in as the same demo person, opens the programs from the home page
 * and works through tiles found by their accessible names. Where a record has to look different,
 * it is changed in the cloud before or during the visit. Checks on the record poll, since a write
 * reaches the cloud some time after the click.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect } from '@playwright/test';
import { DEMO_PROJECT } from '@/core/demoProject';
import { signIn, test, WIDE } from './support/journey';
import { tile } from './support/screen';

const MAYA = `users/${DEMO_PEOPLE.user.uid}`;

test('a person browses the catalogue, activates a program and hides one of its modules', async ({
  page,
  cloud,
}) => {
  await signIn(page, DEMO_PEOPLE.user);
  await tile(page, 'Show Programs').click();

  // What was unfolded in one program must not become the main module of the next.
  await tile(page, 'Choose Land the Job').click();
  await tile(page, 'Choose Goal Setting').click();
  await page.goBack();
  await tile(page, 'Choose Speak with Confidence').click();
  await tile(page, 'Activate All Modules').last().click();

  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect
    .poll(() => cloud.document(MAYA))
    .toMatchObject({ currentCategory: 'stage_ready', currentLeadershipQuality: 'presenting' });
  // The main module is marked only in the tile's description, not in its name.
  await expect(tile(page, 'Choose Presenting')).toHaveAccessibleDescription(/Main module/);

  await tile(page, 'Choose Clear Message').click();
  await expect(page.getByRole('region', { name: 'Tips' }).getByRole('button').first()).toBeVisible();
  await tile(page, 'Hide Module').click();
  // Presenting has to be back first. A count of zero alone would also hold while the list is not
  // drawn yet.
  await expect(tile(page, 'Choose Presenting')).toBeVisible();
  await expect(tile(page, 'Choose Clear Message')).toHaveCount(0);
});

test('a program that is new shows up, while the others keep their places', async ({ page, cloud }) => {
  await signIn(page, DEMO_PEOPLE.user);
  // The home page must have its programs before the new one is put into the cloud, so that the
  // device's own copy lacks it.
  await expect(tile(page, 'Choose Focus')).toBeVisible();
  const latecomer = {
    text: 'Latecomer',
    motherCategory: 'people',
    program: 'default',
    active: true,
    public: true,
  };
  await cloud.put({ 'leadership_categories/late': { ...latecomer, value: 'late' } });

  // The reload is held back until the order of the device's own copy has been seen.
  let release = () => {};
  // The executor runs at once, so release already resolves this promise when the route below is
  // set up.
  const seen = new Promise<void>((resolve) => {
    release = resolve;
  });
  // Each matching request waits for the same promise. Once it is resolved it stays so, and later
  // requests pass without delay.
  await page.route(/Listen\/channel/, (route) => seen.then(() => route.continue()));
  await tile(page, 'Show Programs').click();
  const shelves = page.getByRole('heading', { name: /^Programs .+:$/ });
  // allTextContents does not wait, so the six headings must be there before their order is read.
  await expect(shelves).toHaveCount(6);
  const order = await shelves.allTextContents();
  await expect(tile(page, 'Choose Latecomer')).toHaveCount(0);

  release();
  // The latecomer shows that the reload has arrived. Only then does an unchanged order prove
  // anything, and the exact list also rules out a seventh shelf.
  await expect(tile(page, 'Choose Latecomer')).toBeAttached();
  await expect(shelves).toHaveText(order);
});

test('the second click of a double click neither closes a dialog nor chooses for the person', async ({
  page,
  cloud,
}) => {
  await page.setViewportSize(WIDE);
  await signIn(page, DEMO_PEOPLE.user);
  await tile(page, 'Show Programs').click();
  await tile(page, 'Choose Land the Job').click();
  // A detail of 2 is how a browser marks the second click of a double click. Sent alone, it must
  // not choose a skill.
  await tile(page, /Choose the skill/).dispatchEvent('click', { detail: 2 });
  // The same second click, now with the real mouse at the left edge of the page, must leave the
  // dialog open. The next step needs the tiles in it.
  await page.mouse.move(5, 400);
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });

  await tile(page, 'Choose Optimism').click();
  await tile(page, /^Optimism is .* Choose$/).click();
  await expect
    .poll(() => cloud.document(MAYA))
    .toMatchObject({ currentLeadershipQuality: 'optimism', additionalLeadershipQuality1: 'focus' });
});

test('a record without editions gets the public one, and another edition can be given back', async ({
  page,
  cloud,
}) => {
  const editions = async () => (await cloud.document(MAYA))?.programs;
  // The field has to be gone before the sign-in, which is what fills in the public edition.
  await cloud.change(MAYA, { programs: undefined });
  await signIn(page, DEMO_PEOPLE.user);
  await expect.poll(editions).toEqual(['default']);

  // Lead Through Change comes with the second edition. Removing the program takes that code out of
  // the list and leaves "default" alone.
  await cloud.change(MAYA, { programs: ['default', DEMO_PROJECT.brandedEditions.northlight.code] });
  await tile(page, 'Show Programs').click();
  await tile(page, 'Choose Lead Through Change').click();
  await tile(page, 'Remove Program').click();
  await expect(tile(page, 'Choose Engagement')).toBeVisible();
  await expect(tile(page, 'Choose Lead Through Change')).toHaveCount(0);
  await expect.poll(editions).toEqual(['default']);
});
