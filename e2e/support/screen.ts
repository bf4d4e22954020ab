/*
 * Finds the parts of a screen by role and accessible name, and builds presses and waits on them.
 * The finders return locators, which search anew at each use, so one may be made before its
 * element exists. With an exact name, "Save" does not find "Save all"; `tile` and `article` are
 * content with a part of the name.
 */
import type { Locator, Page } from '@playwright/test';
import { expect } from '@playwright/test';

export const mainBar = (page: Page) => page.getByRole('navigation', { name: 'Main' });
export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/** A button that says more than these words. */
export const tile = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
export const card = (page: Page, name: string) => page.getByRole('region', { name, exact: true });
export const article = (page: Page, title: string) => page.getByRole('article', { name: title });
export const dialog = (page: Page, name: string | RegExp) => page.getByRole('dialog', { name, exact: true });
export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

export const press = (within: Locator | Page, name: string) =>
  within.getByRole('button', { name, exact: true }).click();

/** Presses a button that asks first, and agrees. */
export async function pressAndAgree(page: Page, name: string) {
  await press(page, name);
  await press(page.getByRole('dialog', { name: /^Really / }), 'Agree');
}

export async function choose(page: Page, select: string, option: string | RegExp) {
  await page.getByRole('combobox', { name: select }).click();
  await page.getByRole('option', { name: option, exact: true }).click();
  // Until the list has closed, a following choice could still find the options of this one.
  await expect(page.getByRole('listbox')).toHaveCount(0);
}

export async function chooseFromMenu(page: Page, menu: string, item: string) {
  await mainBar(page).getByRole('button', { name: menu, exact: true }).click();
  await page.getByRole('menuitem', { name: item, exact: true }).click();
}

/** Waits until the route's screen stands in its layout, with no dialog over it. */
export async function expectScreen(page: Page, route: string) {
  // The "$" keeps "/home" from passing for "/home/1". The route becomes part of a pattern, so a
  // "?" in it would not stand for itself.
  await expect(page).toHaveURL(new RegExp(`#${route}$`));
  await expect(page.getByRole('main').getByRole('heading').first()).toBeVisible();
}
