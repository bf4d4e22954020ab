/*
 * Takes staff through the admin lists: sign in, add a record, open its row, change its cards,
 * close the editor. A row has to be open before its cards can be changed. The card changes share
 * `edit`, which opens the dialog, runs the given step, saves and waits for the dialog to go, so
 * several can follow one another.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page } from '@playwright/test';
import { signIn, WIDE } from './journey';
import { button, card, choose } from './screen';

export async function signInAsStaff(page: Page, route: string) {
  await page.setViewportSize(WIDE);
  await signIn(page, DEMO_PEOPLE.staff);
  await page.goto(`/#${route}`);
}

/**
 * The bracket ends the name: "Focus" finds "Focus (3)", but not "Focus group (3)".
 */
export const tab = (page: Page, name: string) => page.getByRole('tab', { name: `${name} (` });
export const row = (page: Page, text: string) => page.getByRole('row').filter({ hasText: text });

/** Fills the three entries of a list's add form, and waits for the page's message. */
export async function addRecord(page: Page, first: string, second: string, choice = 'default') {
  await page.getByRole('button', { name: /^Add a new/ }).click();
  await page.getByLabel('1. ').fill(first);
  await page.getByLabel('2. ').fill(second);
  await choose(page, '3. ', choice);
  await button(page, 'Save').click();
  await expect(page.getByRole('status').filter({ hasText: 'Added' })).toBeVisible();
}

export async function openRow(page: Page, tabName: string, text: string) {
  await tab(page, tabName).click();
  await row(page, text).click();
}

export async function closeEditor(page: Page) {
  await button(page, 'Close dialog').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

export async function switchOn(page: Page, label: string) {
  const toggle = page.getByRole('switch', { name: label, exact: true });
  // A click turns the switch round, so it has to be off before; one that is on would go off, and
  // the next line would fail.
  await toggle.click();
  await expect(toggle).toBeChecked();
}

/** Opens a card's dialog, lets `change` work in it, and saves. */
export async function edit(page: Page, title: string, change: () => Promise<unknown>) {
  await card(page, title).getByRole('button', { name: 'Edit/Change' }).click();
  await change();
  await button(page, 'Save').click();
  // Looks for "Change …" alone, because the editor around the card may be a dialog too and stays
  // open.
  await expect(page.getByRole('dialog', { name: /^Change / })).toHaveCount(0);
}

export const editTexts = (page: Page, title: string, texts: Record<string, string>) =>
  edit(page, title, async () => {
    for (const [name, text] of Object.entries(texts)) {
      await page.getByRole('textbox', { name: new RegExp(`^\\s*${name}`) }).fill(text);
    }
  });

export const editChoice = (page: Page, title: string, option: string | RegExp) =>
  edit(page, title, () => choose(page, '', option));

/**
 * A range input takes its value as text through `fill`, without dragging.
 */
export const editNumber = (page: Page, title: string, number: number) =>
  edit(page, title, () => page.getByRole('slider').fill(String(number)));
