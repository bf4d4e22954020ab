/*
 * Checks in a browser how the app copes when the device has no storage left. Two helpers run
 * inside the page and use up local storage or IndexedDB; another sets the quota of the app's
 * origin from outside, over the DevTools protocol. Two of the tests lower the quota, bring the app
 * to a known state, fill what is left, and raise the quota again to see it recover. Functions
 * handed to `page.evaluate` are sent as source text, so they may use only their argument and
 * browser globals.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page } from '@playwright/test';
import { answer, field, openMorningChat } from './support/chat';
import { type Cloud, signIn, test } from './support/journey';
import { button, expectScreen } from './support/screen';

const WORDS = 'I will speak first in the meeting today.';

test.use({ contextOptions: { reducedMotion: 'reduce' } });

async function reachFirstQuestion(page: Page, cloud: Cloud) {
  await openMorningChat(page, cloud);
  await button(page, 'good').click();
  await expect(page.getByRole('group', { name: 'Quick actions' })).toBeAttached();
}

async function expectAnswered(page: Page, cloud: Cloud) {
  await expect(page.getByText(WORDS).first()).toBeVisible();
  await expect(page.getByRole('group', { name: 'Quick actions' })).toBeAttached();
  await expect(field(page)).toHaveValue('');
  // Only an exact match counts, so a message that merely contains the words is left out. The poll
  // reads the collection afresh each time, as the answer may get there after the field is already
  // empty.
  const answers = async () =>
    Object.values(await cloud.collection('messages')).filter(({ text }) => String(text) === WORDS);
  await expect.poll(answers).toHaveLength(1);
}

/** To the last character, past the app's own care: a frame has a `Storage` of its own. */
function fillLocalStorage(key: string) {
  const frame = document.documentElement.appendChild(document.createElement('iframe'));
  const storage = frame.contentWindow?.localStorage;
  let filling = '';
  // Each power of two is tried once, and a failed `setItem` leaves the earlier value in place.
  // With room for 5,000,000 characters, 8,388,608 fails, 4,194,304 fits, the next two steps fail
  // and 524,288 more fit, which makes 4,718,592; the steps down to 1 close the gap.
  for (let step = 2 ** 23; step >= 1; step /= 2) {
    try {
      storage?.setItem(key, filling + 'x'.repeat(step));
      filling += 'x'.repeat(step);
    } catch {}
  }
  frame.remove();
  return filling.length;
}

async function limitDatabases(page: Page, cloud: Cloud, quotaSize: number) {
  const browser = await page.context().newCDPSession(page);
  await browser.send('Storage.overrideQuotaForOrigin', { origin: cloud.address(), quotaSize });
}

/** Chromium looks at the quota only when what it granted earlier is used up, so a lower quota alone would not do. */
async function fillDatabases() {
  const opening = indexedDB.open('filling');
  opening.onupgradeneeded = () => opening.result.createObjectStore('filling', { autoIncrement: true });
  await new Promise((opened) => opening.addEventListener('success', opened));
  const fits = (size: number) =>
    new Promise((tell) => {
      const transaction = opening.result.transaction('filling', 'readwrite');
      // 65,536 bytes is the most that `getRandomValues` fills in one call, so the first size
      // cannot be raised. Random bytes do not shrink if they are compressed.
      transaction.objectStore('filling').add(crypto.getRandomValues(new Uint8Array(size)));
      // The transaction gives the verdict, not the request, since a full quota can still abort it
      // at the commit.
      transaction.oncomplete = () => tell(true);
      transaction.onabort = () => tell(false);
    });
  // A size is repeated while it fits and halved when it does not, so the loop ends once 64 bytes
  // have failed too.
  for (let size = 2 ** 16; size >= 64; ) if (!(await fits(size))) size /= 2;
}

test('an answer that a full device cannot keep comes back into the field, and goes once there is room', async ({
  page,
  cloud,
}) => {
  await limitDatabases(page, cloud, 8e6);
  await reachFirstQuestion(page, cloud);
  await page.evaluate(fillDatabases);

  await answer(page, WORDS);
  await expect(page.getByText('This device has no storage space left')).toBeVisible();
  await expect(field(page)).toHaveValue(WORDS);
  // Read once, without retries, so it has to come after the message that tells of the failure.
  expect(JSON.stringify(await cloud.agentRequests())).not.toContain(WORDS);

  await button(page, 'Skip').click();
  await expect(field(page)).toHaveValue(WORDS);

  await limitDatabases(page, cloud, 1e9);
  await button(page, 'Send message').click();
  await expectAnswered(page, cloud);
});

test('a chat that a full device cannot load says why, and opens once there is room', async ({
  page,
  cloud,
}) => {
  await limitDatabases(page, cloud, 8e6);
  await signIn(page, DEMO_PEOPLE.user);
  await expect(page.getByText('Start Coaching Chat')).toBeVisible();
  await page.evaluate(fillDatabases);

  await page.goto('/#/routine');
  await expect(page.getByText('no storage space left, so some things cannot be loaded')).toBeVisible();

  // Nothing reloads or clicks from here on, so the app has to try again by itself.
  await limitDatabases(page, cloud, 1e9);
  await expect(page.getByRole('group', { name: 'Topics' })).toBeVisible();
});

test('the chat goes on when the local storage fills up', async ({ page, cloud }) => {
  await reachFirstQuestion(page, cloud);
  expect(await page.evaluate(fillLocalStorage, 'something')).toBeGreaterThan(1e6);
  await answer(page, WORDS);
  await expectAnswered(page, cloud);
});

for (const [kind, key] of [
  ['that can be emptied', 'something'],
  ['in which no room can be made', 'firestore_leftover'],
] as const) {
  test(`the app starts on a full local storage ${kind}`, async ({ page, cloud }) => {
    // Local storage belongs to the origin, so what is filled from this page is still there when
    // the chat is opened.
    await page.goto('/local/mail');
    expect(await page.evaluate(fillLocalStorage, key)).toBeGreaterThan(1e6);
    await reachFirstQuestion(page, cloud);
    await answer(page, WORDS);
    await expectAnswered(page, cloud);
  });
}

test('the app works from memory on a device that can keep no database', async ({ browser, cloud }) => {
  // Apart from the watch for uncaught errors: the database client leaves some behind as it falls back on memory.
  const page = await browser.newPage();
  await limitDatabases(page, cloud, 1);
  await signIn(page, DEMO_PEOPLE.user, cloud.address());
  await expectScreen(page, '/home');
  await page.reload();
  await expect(page.getByRole('heading', { name: /Maya/ })).toBeVisible();
  await page.close();
});
