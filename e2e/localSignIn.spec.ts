/*
 * Checks the local sign-in service with the plain Firebase client instead of the app. Each test
 * starts at the outbox of the local mail, with the client loaded into that page. Scripts are lost
 * whenever the page moves to another address, so the client is loaded again before it is asked for
 * the result.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page } from '@playwright/test';
import type Firebase from 'firebase/compat/app';
import { test } from './support/journey';

/**
 * Exists only inside the page, once loadClient has run. The tests may use it just within functions
 * that are handed to evaluate.
 */
declare const firebase: typeof Firebase;

/** Turns the page into a bare client of the local sign-in service. */
async function loadClient(page: Page) {
  await page.addScriptTag({ url: '/emulator/gapi.js' });
  // The order counts: the auth script adds itself to the global object that the app script
  // creates.
  for (const part of ['app', 'auth']) {
    await page.addScriptTag({ path: `node_modules/firebase/firebase-${part}-compat.js` });
  }
  await page.evaluate(() => {
    // The emulator has to be set before the client makes its first request. It is the origin of
    // the page itself.
    firebase.initializeApp({ apiKey: 'demo', authDomain: 'localhost' }).auth().useEmulator(location.origin);
  });
}

async function continueAs(page: Page, email: string) {
  await page.getByLabel('E-mail').fill(email);
  await page.getByRole('button', { name: 'Continue' }).click();
}

test.beforeEach(async ({ page }) => {
  await page.goto('/local/mail');
  await loadClient(page);
});

test('a forgotten password is replaced by way of the outbox', async ({ page }) => {
  const { email, uid } = DEMO_PEOPLE.user;
  await page.evaluate((to) => firebase.auth().sendPasswordResetEmail(to), email);
  // The outbox was loaded before the mail was sent, so it needs a refresh to list it.
  await page.getByRole('link', { name: 'Refresh' }).click();
  await page.getByRole('link', { name: 'Reset password' }).click();
  await page.getByLabel('New password').fill('brand new');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByRole('heading', { name: 'Password changed' })).toBeVisible();

  await loadClient(page);
  const signedIn = page.evaluate(
    async (address) => (await firebase.auth().signInWithEmailAndPassword(address, 'brand new')).user?.uid,
    email,
  );
  // The same uid shows that the old account has the new password, and that no second one was made.
  expect(await signedIn).toBe(uid);
});

test('a provider signs a person in by pop-up, unless they cancel', async ({ page }) => {
  const attempt = async (answer: (popup: Page) => Promise<void>) => {
    // Starts to listen before the pop-up is opened, as the event would otherwise be missed.
    const answered = page.waitForEvent('popup').then(answer);
    const outcome = await page.evaluate(() =>
      firebase
        .auth()
        .signInWithPopup(new firebase.auth.GoogleAuthProvider())
        .then(({ user }) => user?.email)
        .catch((error) => error.code),
    );
    // The client closes the window as soon as it has the answer, at times before the click has returned.
    await answered.catch(() => {});
    return outcome;
  };

  expect(await attempt((popup) => popup.getByRole('button', { name: 'Cancel' }).click())).toBe(
    'auth/user-cancelled',
  );
  expect(await attempt((popup) => continueAs(popup, 'gina@example.com'))).toBe('gina@example.com');
});

test('a provider signs a person in by redirect', async ({ page }) => {
  // "void" keeps evaluate from waiting for a promise that can't settle here, because the page
  // leaves for the provider.
  await page.evaluate(
    () => void firebase.auth().signInWithRedirect(new firebase.auth.OAuthProvider('apple.com')),
  );
  await continueAs(page, 'abe@example.com');
  // Only back at the outbox is there a page that the client can be loaded into.
  await page.getByRole('heading', { name: 'Outbox' }).waitFor();
  await loadClient(page);
  expect(await page.evaluate(async () => (await firebase.auth().getRedirectResult()).user?.email)).toBe(
    'abe@example.com',
  );
});
