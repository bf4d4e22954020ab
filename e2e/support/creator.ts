/*
 * Lets the creator sign in, find an article inside its program and change a picture or a choice.
 * `openCreatorTool` comes first, since the other steps act on whatever page is open. Both kinds of
 * change end only when their dialog has gone, so the next step starts on a free screen.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page } from '@playwright/test';
import { signIn } from './journey';
import { picture } from './picture';
import { button, card } from './screen';
import { edit } from './staff';

export async function openCreatorTool(page: Page, origin = '') {
  await signIn(page, DEMO_PEOPLE.creator, origin);
  await page.goto(`${origin}/#/coach/content`);
}

export async function openArticlesOf(page: Page, program: string, module?: string) {
  await page.getByRole('tab', { name: 'Articles & Videos' }).click();
  await card(page, program).getByRole('button', { name: 'Click to show more' }).click();
  if (module) await card(page, module).getByRole('button', { name: 'Click to' }).click();
}

export async function upload(page: Page, title: string, width: number, height: number) {
  await button(page, `Edit/Change ${title}`).click();
  await page.getByLabel('Image file').setInputFiles(await picture(page, width, height));
  await button(page, 'Upload').click();
  await button(page, 'Take over new picture').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

export const pick = (page: Page, title: string, options: (string | RegExp)[]) =>
  edit(page, title, async () => {
    // `check` leaves a box alone that is already ticked, so options are added and none is taken
    // away.
    for (const name of options) await page.getByRole('checkbox', { name }).check();
  });
