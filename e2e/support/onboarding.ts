import { expect, type Page } from '@playwright/test';
import type { Cloud } from './journey';
import { button, heading, tile } from './screen';

const EMAIL = 'ada@example.com';

export const recordOfAda = async (cloud: Cloud) =>
  (await cloud.collection<{ email?: string }>('users')).find(({ email }) => email === EMAIL);

/** From the welcome page through the welcome chat and the sign-up form, to the first page of the onboarding. */
export async function signUpAsAda(page: Page, code?: string) {
  await sendSignUpAsAda(page, code);
  await expect(heading(page, 'Hello, Ada')).toBeVisible();
}

export async function sendSignUpAsAda(page: Page, code?: string) {
  await page.goto('/');
  await button(page, 'I am new to Velmo').click();
  await button(page, 'Okay').click();
  await expect(heading(page, 'Your space')).toBeVisible();
  await button(page, 'Okay').click();
  await button(page, 'College/Uni Student').click();

  await button(page, code ? 'Yes' : 'No').click();
  if (code) await page.getByRole('textbox', { name: /code/i }).fill(code);
  await page.getByRole('textbox', { name: 'Nick name' }).fill('Ada');
  await button(page, 'Sign Up with Email').click();
  await page.getByRole('textbox', { name: 'Email address' }).fill(EMAIL);
  await page.getByPlaceholder('Password').fill('long enough');
  await button(page, 'Sign up').click();
}

/** Chooses a future self, which proposes the modules Focus and Prioritizing. */
export async function chooseFocusedMaker(page: Page) {
  await button(page, 'Tasks: how I get things done').click();
  await expect(tile(page, 'A True Friend')).toBeHidden();
  await tile(page, 'A Focused Maker').click();
}
