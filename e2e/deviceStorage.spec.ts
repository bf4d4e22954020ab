/*
 * Checks how the app copes when a page loses its device storage, is shown again after "back", or
 * never gets storage at all. The losses are imitated inside the page by replacing browser
 * functions or sending browser events, and the tests then look for a reload, a notice, or the
 * typed words still in place. Where a reload is expected, waiting for "load" starts together with
 * the action that causes it, since a quick reload could otherwise be over before anybody listens.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page } from '@playwright/test';
import { answer, field, openMorningChat } from './support/chat';
import { openArticlesOf, openCreatorTool } from './support/creator';
import { signIn, test } from './support/journey';
import { article, button } from './support/screen';

const WORDS = 'I will speak first in the meeting today.';

/** What WebKit does to a page whose databases have lost their process. It lasts until the page loads anew. */
const cutOff = (page: Page) =>
  page.evaluate(() => {
    const error = new DOMException(
      'Connection to Indexed Database server lost. Refresh the page to try again',
      'UnknownError',
    );
    // Hits connections that are already open: they fail at once, by throwing.
    IDBDatabase.prototype.transaction = () => {
      throw error;
    };
    // Opening fails later, through the request. The timeout gives the caller time to set onerror
    // on the object it has just received. There is no addEventListener on it, so only a handler
    // set as onerror hears of the failure.
    IDBFactory.prototype.open = () => {
      const request = { error, onerror: (_: unknown) => {} };
      setTimeout(() => request.onerror({ target: request }));
      return request as unknown as IDBOpenDBRequest;
    };
  });

/** What a browser tells a page that it keeps when the person leaves, and shows again after "back". */
const pass = (page: Page, type: 'pagehide' | 'pageshow') =>
  page.evaluate((type) => void dispatchEvent(new PageTransitionEvent(type, { persisted: true })), type);

/**
 * Sends the event alone. The page was never hidden, so whoever asks for its state finds it
 * visible, as after a return.
 */
const comeBack = (page: Page) =>
  page.evaluate(() => void document.dispatchEvent(new Event('visibilitychange')));

test('an app that loses its storage in the background loads anew each time, but does not go on reloading in sight', async ({
  page,
}) => {
  await signIn(page, DEMO_PEOPLE.user);
  await expect(page.getByText('Start Coaching Chat')).toBeVisible();

  for (const _ of ['once', 'again']) {
    await comeBack(page);
    // The device's database answers a moment later.
    await expect.poll(() => page.evaluate(() => window.name)).toBe('');
    await cutOff(page);
    // The storage answered on the return before this one, so the loss counts as a new one and is
    // met with a reload, in the second round too.
    await Promise.all([page.waitForEvent('load'), comeBack(page)]);
    await page.goto('/#/days');
    await expect(page.getByRole('button', { name: 'one task for 25 minutes' })).toBeVisible();
  }

  // No healthy return lies between the last reload and this loss. Now the app has to stop and
  // leave the reload to the person.
  await cutOff(page);
  await comeBack(page);
  await expect(page.getByText('keeps cutting the app off')).toBeVisible();
  await Promise.all([page.waitForEvent('load'), button(page, 'Reload Page!').click()]);
});

// Makes two tests. In the first the database throws. In the second the page has only been told
// that it is being put away, and its storage functions are untouched.
for (const [what, lose] of [
  ['refuses', cutOff],
  ['neither takes nor refuses', (page: Page) => pass(page, 'pagehide')],
] as const)
  test(`an answer that a lost storage ${what} stands in its field after the reload`, async ({
    page,
    cloud,
  }) => {
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await openMorningChat(page, cloud);
    await button(page, 'good').click();
    await expect(page.getByRole('group', { name: 'Quick actions' })).toBeAttached();

    await lose(page);
    // Sending the answer is itself what leads to the reload.
    await Promise.all([page.waitForEvent('load'), answer(page, WORDS)]);
    await expect(field(page)).toHaveValue(WORDS);
  });

test('a page that is shown again after "back" loads anew each time, whatever is being typed there', async ({
  page,
}) => {
  await signIn(page, DEMO_PEOPLE.user);
  await page.goto('/#/content');
  for (const _ of ['once', 'again']) {
    await button(page, 'Search the library').click();
    await page.getByRole('textbox', { name: 'Keywords' }).fill('fear');
    await pass(page, 'pagehide');
    // The search words do not hold this reload up, unlike a storage loss with the same words in
    // the field, which a later test covers.
    await Promise.all([page.waitForEvent('load'), pass(page, 'pageshow')]);
  }
  await page.goto('/#/days');
  await expect(page.getByRole('button', { name: 'one task for 25 minutes' })).toBeVisible();
});

test('whoever keeps an open article from the reload after "back" is told that a reload would drop it', async ({
  page,
}) => {
  await openCreatorTool(page);
  await openArticlesOf(page, 'Lead Through Change', 'All Hands');
  await article(page, 'Hear the Quiet Ones').getByRole('button', { name: 'Edit Content' }).click();
  await button(page, 'Edit/Change Article Rich Text Editor').click();
  await page.locator('.tiptap').fill(WORDS);
  await pass(page, 'pagehide');
  // Listens before the event that raises the dialog, because Playwright closes dialogs by itself
  // when nobody does. Dismissing it means staying on the page.
  const question = page.waitForEvent('dialog');
  await pass(page, 'pageshow');
  await (await question).dismiss();
  await expect(page.getByText('What you have typed here would be lost')).toBeVisible();
  await expect(page.locator('.tiptap')).toHaveText(WORDS);
});

test('nobody reads by "back" what somebody has left who signed out, without a connection either', async ({
  page,
  context,
}) => {
  await signIn(page, DEMO_PEOPLE.user);
  const hers = page.getByText('Start Coaching Chat');
  await expect(hers).toBeVisible();
  await pass(page, 'pagehide');
  // As a sign-out on a later page does.
  await page.evaluate(() => localStorage.clear());
  // Without a connection a reload cannot bring a new page, so the old one has to cover what it
  // shows by itself.
  await context.setOffline(true);

  await pass(page, 'pageshow');
  await expect(page.getByText('You are signed out')).toBeVisible();
  await expect(hers).toBeHidden();
  // The reload that had to wait comes as soon as the connection is back.
  await Promise.all([page.waitForEvent('load'), context.setOffline(false)]);
  await expect(button(page, 'I have an account')).toBeVisible();
});

test('where a reload would drop what is being typed, it waits for the person', async ({ page }) => {
  await signIn(page, DEMO_PEOPLE.user);
  await page.goto('/#/content');
  await button(page, 'Search the library').click();
  const words = page.getByRole('textbox', { name: 'Keywords' });
  await words.fill('fear');

  await cutOff(page);
  await comeBack(page);
  await expect(page.getByText('What you have typed here would be lost')).toBeVisible();
  await expect(words).toHaveValue('fear');
  await Promise.all([page.waitForEvent('load'), button(page, 'Reload Page!').click()]);
});

/** Runs in the page. What Firefox refuses with cookies blocked. */
function blockStorage() {
  const refuse = () => {
    throw new DOMException('The operation is insecure.', 'SecurityError');
  };
  // A getter that throws makes the mere mention of localStorage fail, before any of its methods is
  // called.
  for (const name of ['localStorage', 'sessionStorage'])
    Object.defineProperty(window, name, { configurable: true, get: refuse });
  // Only "new BroadcastChannel" is refused. The name itself can still be looked up.
  window.BroadcastChannel = new Proxy(BroadcastChannel, { construct: refuse });
  IDBFactory.prototype.open = refuse;
  IDBFactory.prototype.deleteDatabase = refuse;
  // Being async, it returns a rejected promise, whereas the database functions above throw at
  // once.
  LockManager.prototype.request = async () => refuse();
}

test('with cookies blocked a chat can be held, and a sign-out ends well', async ({ page, cloud }) => {
  // Has to be added before the first page is opened. It runs again on each load, so storage is
  // still blocked after the sign-out.
  await page.addInitScript(blockStorage);
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await openMorningChat(page, cloud);
  await button(page, 'good').click();
  await answer(page, WORDS);
  await expect(page.getByText(WORDS).first()).toBeVisible();
  await page.goto('/#/profile');
  await Promise.all([page.waitForEvent('load'), button(page, 'Sign Out').click()]);
  await expect(button(page, 'I have an account')).toBeVisible();
});
