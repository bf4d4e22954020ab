import { expect, type Page } from '@playwright/test';
import { button, tile } from './screen';
import { addRecord, closeEditor, editChoice, openRow, switchOn } from './staff';

/** From the home screen of an ADMIN on a project without a catalogue: makes what new accounts start with. */
export async function makeFirstCatalogue(page: Page) {
  await page.getByRole('link', { name: 'Make Programs' }).click();
  await addRecord(page, 'Priorities', 'priority');
  await openRow(page, 'default', 'Priorities');
  await switchOn(page, 'active');
  await closeEditor(page);

  await page.getByRole('link', { name: 'Go to App' }).click();
  await page.getByRole('link', { name: 'Make Modules' }).click();
  await addRecord(page, 'Focus', 'focus');
  await openRow(page, '---undefined---', 'Focus');
  await editChoice(page, 'Leadership category/topic (priority/balance/...)', 'Priorities');
  await switchOn(page, 'active');
  await closeEditor(page);

  await page.getByRole('link', { name: 'Go to App' }).click();
  await expect(tile(page, 'Choose Focus')).toBeVisible();
}

/** A newcomer's way from the first page to the home screen, while no welcome or onboarding page is written. */
export async function arriveAsNewcomer(page: Page) {
  await page.goto('/');
  await button(page, 'I am new to Velmo').click();
  await page.getByRole('link', { name: 'Let’s start' }).click();
  await button(page, 'No').click();
  await page.getByRole('textbox', { name: 'Nick name' }).fill('Ada');
  await button(page, 'Sign Up with Email').click();
  await page.getByRole('textbox', { name: 'Email address' }).fill('ada@example.com');
  await page.getByPlaceholder('Password').fill('long enough');
  await button(page, 'Sign up').click();
  await page.waitForURL(/#\/onboard/);
  await page.getByRole('link', { name: 'Let’s start' }).click();
  await expect(tile(page, 'Choose Focus')).toBeVisible();
}
