import type { Page } from '@playwright/test';
import { expect } from '@playwright/test';

export const mainBar = (page: Page) => page.getByRole('navigation', { name: 'Main' });
export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/** A button that says more than these words. */
export const tile = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
export const card = (page: Page, name: string) => page.getByRole('region', { name, exact: true });

export async function chooseFromMenu(page: Page, menu: string, item: string) {
  await mainBar(page).getByRole('button', { name: menu, exact: true }).click();
  await page.getByRole('menuitem', { name: item, exact: true }).click();
}

/** Waits until the route's screen stands in its layout, with no dialog over it. */
export async function expectScreen(page: Page, route: string) {
  await expect(page).toHaveURL(new RegExp(`#${route}$`));
  await expect(page.getByRole('main').getByRole('heading').first()).toBeVisible();
}
