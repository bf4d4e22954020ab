/*
 * Checks text entry and keyboard focus in a running browser. The first test feeds composed text
 * into two fields through one helper, which returns the value seen mid-composition, so a field
 * that rewrites its value too early is caught as well as a wrong final value. The other two press
 * buttons or send an answer, then ask which element holds the focus.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page } from '@playwright/test';
import { answer, openMorningChat } from './support/chat';
import { signIn, test, WIDE } from './support/journey';
import { article, button } from './support/screen';

/** Composes a word as phones do, and gives what the field showed before it was done. */
async function compose(page: Page, letters: string, word = letters) {
  const input = await page.context().newCDPSession(page);
  // Each step replaces the composition so far, with the caret at its end: 'acme' is sent as 'a',
  // 'ac', 'acm', 'acme'.
  for (let end = 1; end <= letters.length; end++)
    await input.send('Input.imeSetComposition', {
      text: letters.slice(0, end),
      selectionStart: end,
      selectionEnd: end,
    });
  // Read before the commit below, because a field may rewrite its value once composing ends:
  // 'acme' must still read 'acme' here and only afterwards '#ACME'.
  const composing = await page.locator(':focus').inputValue();
  await input.send('Input.insertText', { text: word });
  return composing;
}

test('words that a keyboard composes arrive whole, and can be undone', async ({ page }) => {
  await page.goto('/#/signup');
  await button(page, 'Yes').click();
  const code = page.getByRole('textbox', { name: 'Add coach code' });
  await expect(code).toBeFocused();
  expect(await compose(page, 'acme')).toBe('acme');
  await expect(code).toHaveValue('#ACME');
  // From the start the caret steps over '#' and 'A', so 'xy' belongs before 'CME'; a caret thrown
  // to the end after the first letter would give '#AXCMEY'.
  for (const key of ['Home', 'ArrowRight', 'ArrowRight']) await code.press(key);
  await code.pressSequentially('xy');
  await expect(code).toHaveValue('#AXYCME');

  const name = page.getByRole('textbox', { name: 'Nick name' });
  await name.focus();
  await compose(page, 'li ming', '李明');
  await expect(name).toHaveValue('李明');
  await name.press('ControlOrMeta+a');
  await compose(page, 'ada');
  await expect(name).toHaveValue('Ada');
  // The capital is an undo step of its own: the first undo gives 'ada', the second the name that
  // was replaced.
  for (const earlier of ['ada', '李明']) {
    await name.press('ControlOrMeta+z');
    await expect(name).toHaveValue(earlier);
  }
});

test.describe('by keyboard', () => {
  test.use({ viewport: WIDE });

  test('the focus stays where a pressed button was', async ({ page }) => {
    await signIn(page, DEMO_PEOPLE.user);
    await page.goto('/#/messages');
    await page.getByRole('tab', { name: 'My Comments 1' }).click();
    await article(page, 'Keep the First Hour for Yourself')
      .getByRole('button', { name: /Priya.commented/ })
      .click();
    const dialog = page.getByRole('dialog', { name: 'Tips' });

    const lenas = dialog.getByRole('article', { name: 'Comment by Lena' });
    await lenas.getByRole('button', { name: 'Upvote' }).press('Enter');
    await expect(lenas.getByRole('button', { name: 'Reply' })).toBeFocused();

    await dialog
      .getByRole('textbox', { name: "Share what's on your mind" })
      .fill('I begin with one small thing.');
    await dialog
      .getByRole('region', { name: 'Community' })
      .getByRole('button', { name: 'Send message' })
      .press('Enter');
    await expect(button(page, 'Edit comment')).toBeFocused();
  });
});

test("on a phone the focus goes to the coach's reply, and no keyboard covers it", async ({ page, cloud }) => {
  await openMorningChat(page, cloud);
  await button(page, 'good').click();
  await expect(page.getByRole('group', { name: 'Quick actions' })).toBeAttached();
  await answer(page, 'I want to speak up in the meeting');
  await expect(page.getByRole('group', { name: 'Quick actions' })).toBeAttached();
  await expect(page.locator(':focus')).toContainText('?');
  // A focused text field would bring up the on-screen keyboard.
  await expect(page.getByRole('textbox', { name: 'Your answer' })).not.toBeFocused();
});
