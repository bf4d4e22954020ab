/*
 * Covers signing in with Google or Facebook in a browser, where the provider answers in a window
 * of its own. openForm prepares the page, openProvider clicks and hands over the window, and
 * answerAs fills that window in; enterAs joins the last two. openForm has to come first, because
 * it makes window.open work only during a tap and waits until the provider's script is there. The
 * tests follow sign-up, return, deletion and the failures, and compare what the page says with the
 * records in the cloud.
 */
import { expect, type Page } from '@playwright/test';
import { inBerlin } from './support/calendar';
import { openProfilePanel, test } from './support/journey';
import { button, tile } from './support/screen';

const NOT_ABLE = 'We are not able to process your social login at this moment, please sign in by your Email';

/** Runs in the page. WebKit opens a window only while a tap is being handled, and Chromium is more patient. */
function openWindowsOnlyInTaps() {
  // The real function is kept before window.open is replaced below, otherwise the replacement
  // would call itself.
  const { open } = window;
  let isInTap = false;
  // The timer ends the tap after the handlers of this click and the promises they settle at once.
  // A window opened after a network answer or another timer comes too late.
  const noteTap = () => {
    isInTap = true;
    setTimeout(() => {
      isInTap = false;
    });
  };
  // Listening in the capture phase on the window puts this ahead of the click handlers on the
  // button, so the tap is noted before they open anything.
  addEventListener('click', noteTap, true);
  // Outside a tap the caller gets null, the same as from a browser that blocks the window.
  window.open = (...details) => (isInTap ? open.call(window, ...details) : null);
}

/** A form with these sign-ins, once it is ready to open a window. */
async function openForm(page: Page, address = '/#/signin?flagExistingAccount=true') {
  // An init script runs before the page's own scripts and again on every later load, so it must be
  // added before the page is opened.
  await page.addInitScript(openWindowsOnlyInTaps);
  await page.goto(address);
  // If the click came before this script, the app would have to load it first, and the tap would
  // be over by the time the window opened.
  await page.waitForFunction(() => 'gapi' in window);
}

async function openProvider(page: Page, provider = 'Google') {
  // The wait starts before the click, so that a window that opens at once is not missed.
  const opened = page.waitForEvent('popup');
  await button(page, `Sign in with ${provider}`).click();
  return opened;
}

async function enterAs(page: Page, profile: { email?: string; name?: string }, provider?: string) {
  await answerAs(await openProvider(page, provider), profile);
}

/**
 * A field left out is sent empty, which is how a test plays a provider that gives no address.
 */
async function answerAs(popup: Page, { email = '', name = '' }: { email?: string; name?: string }) {
  await popup.getByLabel('E-mail').fill(email);
  await popup.getByLabel('Name').fill(name);
  await popup.getByRole('button', { name: 'Continue' }).click();
}

test('in a browser somebody signs up with Google, and comes back with it', async ({
  page,
  cloud,
  newDevice,
}) => {
  const gina = { email: 'gina@example.com', name: 'Gina Green' };
  const recordOfGina = async () =>
    (await cloud.collection<{ email?: string }>('users')).find(({ email }) => email === gina.email);

  // Once Google has answered, closing the dialog stops nothing.
  await page.route(/signInWithIdp/, async (route) => {
    await button(page, 'Close').click();
    await route.continue();
  });
  await openForm(page);
  await enterAs(page, gina);
  await page.waitForURL(/#\/onboard/);
  // Only the first word of "Gina Green" becomes the username.
  expect(await recordOfGina()).toMatchObject({ username: 'Gina', signInMethod: 'google.com' });

  await cloud.change(`users/${(await recordOfGina())?.id}`, { username: 'Gigi', onboardingDone: true });
  const another = await newDevice();
  await openForm(another);
  await enterAs(another, gina);
  await expect(another.getByText('Hi Gigi')).toBeVisible();
});

test('on the page of an edition Google opens in the tap, and the newcomer is in that edition', async ({
  page,
  cloud,
}) => {
  // The edition follows from the host name alone. The provider gives no name here, so "Gina" can
  // only come from the field of the form.
  await openForm(page, `${cloud.address('northlight.localhost')}/#/signup`);
  await page.getByRole('textbox', { name: 'Nick name' }).fill('Gina');
  await enterAs(page, { email: 'gina@example.com' });
  await page.waitForURL(/#\/(home|onboard)/);
  expect(await cloud.collection('users')).toContainEqual(
    expect.objectContaining({ username: 'Gina', programCode: '#NORTHLIGHT' }),
  );
});

test('who has come by Google deletes the account with all data, once Google knows that it is still they', async ({
  page,
  cloud,
  newDevice,
}) => {
  const gina = { email: 'gina@example.com', name: 'Gina Green' };
  await openForm(page);
  await enterAs(page, gina);
  await page.waitForURL(/#\/onboard/);
  // The fallback keeps the destructuring from failing on an empty list. The id would then be
  // empty, and the checks on the record below would fail.
  const [{ id } = { id: '' }] = (await cloud.collection<{ email?: string }>('users')).filter(
    ({ email }) => email === gina.email,
  );
  // Time passes between the sign-in and the deletion, so the person has to prove again who they
  // are.
  await cloud.setClock(inBerlin('06T10:00'));

  await openProfilePanel(page, 'Account, Data & Credentials');
  const erase = button(page, 'Yes! Delete Account and All Data');
  // The click on the button for deletion opens the provider's window here, so openProvider does
  // not fit.
  async function eraseAs(profile: { email: string; name: string }) {
    const opened = page.waitForEvent('popup');
    await erase.click();
    await answerAs(await opened, profile);
  }
  await tile(page, 'Google Sign-in:').click();
  // This first click opens no provider window yet. The next one does, and it has to wait until the
  // script is ready.
  await erase.click();
  await page.waitForFunction(() => 'gapi' in window);
  await eraseAs({ email: 'ute@example.com', name: 'Ute' });
  await expect(page.getByText('This is not the account that you are signed in with here.')).toBeVisible();
  // Answering as somebody else must leave the data untouched, not just show a message.
  expect(await cloud.document(`users/${id}`)).toMatchObject({ username: 'Gina' });

  await eraseAs(gina);
  await expect(page.getByText('Account deleted!')).toBeVisible();
  expect(await cloud.document(`users/${id}`)).toMatchObject({ username: 'DELETED ACCOUNT' });
  const another = await newDevice();
  await openForm(another);
  await enterAs(another, gina);
  // The same Google account is treated as a newcomer and lands in the onboarding, so nothing of
  // the old account was found.
  await another.waitForURL(/#\/onboard/);
});

test('who proves an address with Google learns once that the old password no longer works', async ({
  page,
  cloud,
  newDevice,
}) => {
  const una = { uid: 'una', email: 'una@example.com', password: 'never proven' };
  // The account and the record below share the uid "una", which is how the sign-in finds her data.
  await cloud.fixture({ accounts: [una] });
  const record = {
    email: una.email,
    roles: ['default'],
    anonymousPassword: una.password,
    onboardingDone: true,
  };
  await cloud.put({ 'users/una': record });
  const told = (on: Page) => on.getByText('Any old password of this account no longer works');

  await openForm(page);
  await enterAs(page, una);
  await page.waitForURL(/#\/home/);
  await expect(told(page)).toBeVisible();
  // The stored password has to go as well, since it no longer opens the account.
  expect(await cloud.document('users/una')).not.toHaveProperty('anonymousPassword');

  const another = await newDevice();
  await openForm(another);
  await enterAs(another, una);
  // Reaching home comes first, because toBeHidden would also pass on a page that is still loading.
  await another.waitForURL(/#\/home/);
  await expect(told(another)).toBeHidden();
});

test('a sign-in with a provider that fails says why, and the next try is free', async ({ page, cloud }) => {
  const una = { uid: 'una', email: 'una@example.com', password: 'correct horse' };
  await cloud.fixture({ accounts: [una] });
  // Counted before the first try. None of the failures below may add a user.
  const count = (await cloud.collection('users')).length;
  await openForm(page);

  async function expectProblem(text: string) {
    await expect(page.getByText(text)).toBeVisible();
    await button(page, 'Close').click();
  }

  const hidden = await openProvider(page);
  await button(page, 'Close').click();
  // Closing the dialog has to close the provider's window too. isClosed answers at once, so it is
  // polled.
  await expect.poll(() => hidden.isClosed()).toBe(true);

  await (await openProvider(page)).getByRole('button', { name: 'Cancel' }).click();
  await expectProblem('Social login cancelled');

  await (await openProvider(page)).close();
  // A window closed by hand sends no answer, and the app gives up only after a while. Running the
  // page's clock forward by 15 seconds spares the real wait.
  await page.clock.runFor(15_000);
  await expectProblem('Social login cancelled');

  // The address already has an account with a password, and signing in by Facebook does not open
  // it.
  await enterAs(page, una, 'Facebook');
  await expectProblem('Seems you already have a login with Velmo.');

  await page.route(/signInWithIdp/, (route) =>
    route.fulfill({ status: 400, json: { error: { message: 'OPERATION_NOT_ALLOWED' } } }),
  );
  await enterAs(page, { email: 'gina@example.com' });
  await expectProblem(NOT_ABLE);
  // Without this the refusal would also meet the later tries.
  await page.unrouteAll();

  await page.evaluate(() => {
    window.open = () => null;
  });
  await button(page, 'Sign in with Google').click();
  await expectProblem('Your browser has blocked the window');

  await openForm(page);
  // The address differs in nothing, and with a hash in it going there loads no new document. Only
  // the reload brings back a window.open that works.
  await page.reload();
  await page.waitForFunction(() => 'gapi' in window);
  await enterAs(page, { name: 'Nobody' }, 'Facebook');
  await expect(page.getByText('Your sign up did not provide a valid email')).toBeVisible();
  expect(await cloud.collection('users')).toHaveLength(count);
});
