import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page } from '@playwright/test';
import { inBerlin } from './calendar';
import { type Cloud, type NewDevice, signIn, travelTo } from './journey';
import { button } from './screen';

export const field = (page: Page) => page.getByRole('textbox', { name: 'Your answer' });

/** Opens the chat tomorrow morning, and chooses the main module. */
export async function openMorningChat(page: Page, cloud: Cloud) {
  await signIn(page, DEMO_PEOPLE.firstDay);
  await travelTo(page, cloud, inBerlin('06T08:00'));
  await page.goto('/#/routine');
  await expect(page.getByText(/orning,? Ines!/).first()).toBeVisible();
  await chooseTopic(page, 'Courage');
}

export async function answer(page: Page, text: string) {
  await field(page).fill(text);
  await button(page, 'Send message').click();
}

/** Opens the chat's menu, whose button names what it is good for at the moment. */
export async function chooseOption(page: Page, option: string, opener = 'Help') {
  await button(page, opener).last().click();
  await page.getByRole('menuitem', { name: option }).click();
}

export const chooseTopic = (page: Page, name: string) =>
  page.getByRole('group', { name: 'Topics' }).getByRole('button', { name }).click();

const MOST_ROUNDS = 12;

/** Answers in writing until the chat shows its results. Returns the number of answers. */
export async function answerToTheEnd(page: Page, textOf: (round: number) => string) {
  const question = page.getByRole('group', { name: 'Quick actions' });
  for (let round = 0; round < MOST_ROUNDS; round++) {
    await expect(question.or(button(page, 'Home'))).toBeAttached();
    if (await button(page, 'Home').isVisible()) return round;
    await answer(page, textOf(round));
  }
  throw new Error(`The chat did not end within ${MOST_ROUNDS} answers.`);
}

/** Maya's morning chat on a day, up to the question that follows her first words. */
export async function mayaSays(newDevice: NewDevice, cloud: Cloud, day: string, words: string) {
  const maya = await newDevice({ reducedMotion: 'reduce' });
  await travelTo(maya, cloud, inBerlin(`${day}T08:00`));
  await signIn(maya, DEMO_PEOPLE.user);
  await maya.goto('/#/routine');
  await maya.getByRole('group', { name: 'Topics' }).getByRole('button').first().click();
  await button(maya, 'good').click();
  await expect(maya.getByRole('group', { name: 'Quick actions' })).toBeAttached();
  await answer(maya, words);
  return maya;
}
