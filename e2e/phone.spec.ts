/*
 * Plays the Android app in a browser page against a local cloud: phoneAround stands in for the
 * phone, phone.answers holds what each plugin method gives back, and phone.tell sends events from
 * the phone into the app. A test sets the answers before it opens a page, then changes single ones
 * between steps. What the app did is read back from the page, from cloud records or from
 * phone.callsOf. Work that ends after a click, such as a write to the cloud, is polled instead of
 * read once.
 */
import type { LoginResult } from '@capgo/capacitor-social-login';
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect } from '@playwright/test';
import { buildDemo, PHONE_DEMO_FOLDER } from '../scripts/buildDemo';
import { chooseOption, field, openMorningChat } from './support/chat';
import { signIn, test } from './support/journey';
import { phoneAround } from './support/phone';
import { button } from './support/screen';

test.use({ appFolder: PHONE_DEMO_FOLDER, contextOptions: { reducedMotion: 'reduce' } });
// One after the other, so that the app is built once.
test.describe.configure({ mode: 'default' });
// The returned promise makes the tests wait for the finished build. After a failed test Playwright
// starts a new worker, and the build runs again there.
test.beforeAll(() => buildDemo('phone'));

const PIXEL = { model: 'Pixel', platform: 'android', osVersion: '16', manufacturer: 'Google' };
const TOKEN = 'the-push-token-of-this-phone';

/** What a phone answers whose last person's token ends before this one is given out. */
function tokenAfterAnothers(token: string) {
  // The first call takes the former token off the list, and from then on the one left is given for
  // every call. With TOKEN the answers run: last person's, TOKEN, TOKEN. An app that kept the
  // first answer would fail the checks on mobileDeviceToken.
  const former = { token: 'the-push-token-of-the-last-person' };
  const answers = [former, { token }];
  return () => (answers.length > 1 ? answers.shift() : answers[0]);
}

/** The local cloud reads the profile out of the ID token. */
const gina: LoginResult = {
  provider: 'google',
  result: {
    responseType: 'online',
    accessToken: null,
    idToken: JSON.stringify({ sub: 'g-1', email: 'gina@example.com', email_verified: true }),
    profile: {
      email: 'gina@example.com',
      givenName: 'Gina',
      familyName: null,
      id: 'g-1',
      name: null,
      imageUrl: null,
    },
  },
};

test('a person signs in by Google on a phone, comes back on another, and gets pushes there', async ({
  page,
  cloud,
  newDevice,
}) => {
  const phone = await phoneAround(page);
  phone.answers = {
    'Device.getInfo': PIXEL,
    'FirebaseMessaging.getToken': tokenAfterAnothers(TOKEN),
    'App.getInfo': { version: '2.0' },
  };
  const recordOfGina = async () =>
    (await cloud.collection<{ email?: string }>('users')).find(({ email }) => email === 'gina@example.com');

  await page.goto('/#/signin?flagExistingAccount=true');
  // "Back" leads to the page's first step, not out of the app.
  await expect(button(page, 'Back')).toBeVisible();
  await phone.tell('backButton', { canGoBack: false });
  // This button belongs to the first step, so the click also proves that the app went back and did
  // not close.
  await button(page, 'I have an account').click();

  // The code property sets this error apart: it is reported as a cancellation, while the error
  // without a code further down gets the general message.
  phone.answers['SocialLogin.login'] = Object.assign(new Error('Cancelled by user'), {
    code: 'USER_CANCELLED',
  });
  await button(page, 'Sign in with Google').click();
  await expect(page.getByText('Social login cancelled')).toBeVisible();
  await button(page, 'Close').click();

  phone.answers['SocialLogin.login'] = new Error('[28444] Developer console is not set up correctly');
  await button(page, 'Sign in with Google').click();
  await expect(page.getByText('We are not able to process your social login')).toBeVisible();
  await button(page, 'Close').click();
  // Neither failed try may leave a user record behind.
  expect(await recordOfGina()).toBeUndefined();

  phone.answers['SocialLogin.login'] = gina;
  await button(page, 'Sign in with Google').click();
  await page.waitForURL(/#\/onboard/);
  // The page changes before the record is complete, and the first token is the former one, so the
  // check repeats until all four fields fit. The username is the givenName of the profile.
  await expect.poll(recordOfGina).toMatchObject({
    username: 'Gina',
    mobileDevice: 'Android',
    mobileDeviceToken: TOKEN,
    appVersion: '2.0',
  });

  // The new name exists only in the record, so the greeting "Hi Gigi" proves that the second phone
  // found this account and made no new one from the Google profile.
  await cloud.change(`users/${(await recordOfGina())?.id}`, { username: 'Gigi', onboardingDone: true });
  const another = await newDevice();
  // The second phone takes over all answers, the Google login included, except the token. It needs
  // its own tokenAfterAnothers, because the first phone has already used up the former token in
  // its list.
  Object.assign((await phoneAround(another)).answers, phone.answers, {
    'FirebaseMessaging.getToken': tokenAfterAnothers('the-push-token-of-another-phone'),
  });
  await another.goto('/#/signin?flagExistingAccount=true');
  await button(another, 'Sign in with Google').click();
  await expect(another.getByText('Hi Gigi')).toBeVisible();
  await expect.poll(recordOfGina).toMatchObject({ mobileDeviceToken: 'the-push-token-of-another-phone' });
});

test('a person speaks to the coach, follows a link, goes back and rates the app', async ({ page, cloud }) => {
  const phone = await phoneAround(page);
  phone.answers = {
    'Device.getInfo': PIXEL,
    'SpeechRecognition.checkPermissions': { speechRecognition: 'granted' },
  };
  await openMorningChat(page, cloud);

  await button(page, 'Record Voice').click();
  // The events below make sense only once the app has started listening, so the test waits for
  // that call first.
  await expect.poll(() => phone.callsOf('SpeechRecognition.start')).toHaveLength(1);
  await phone.tell('listeningState', {
    state: 'started',
    status: 'started',
    sessionId: 1,
    reason: 'userStart',
  });
  // Of several guesses the first one goes into the field.
  await phone.tell('partialResults', { matches: ['I want to speak up', 'I want to speak'] });
  await expect(field(page)).toHaveValue('I want to speak up');
  await phone.tell('listeningState', {
    state: 'stopped',
    status: 'stopped',
    sessionId: 1,
    reason: 'results',
  });
  await button(page, 'Send message').click();
  await expect(page.getByText('I want to speak up')).toBeVisible();

  await phone.tell('appUrlOpen', { url: 'https://app.example.com/open?coachcode=NORTHLIGHT' });
  await expect(page).toHaveTitle(/Northlight/);

  await chooseOption(page, 'Show Results');
  await button(page, 'Rate this chat').click();
  await button(page, 'Thumb up').click();
  await button(page, 'App Store').click();
  // The button is labelled App Store, yet on the Android phone set above the address must be that
  // of the Android app. Comparing the whole list also fails if the browser is opened twice.
  await expect
    .poll(() => phone.callsOf('Browser.open'))
    .toEqual([{ url: expect.stringContaining('/store/apps/details?id=ai.velmo.app') }]);

  // The first press only closes the dialog, although the phone reports that the page can go back.
  // The second one leaves the chat for home.
  await phone.tell('backButton', { canGoBack: true });
  await expect(button(page, 'App Store')).toBeHidden();
  await phone.tell('backButton', { canGoBack: true });
  await expect(page).toHaveURL(/#\/home$/);
});

test('no control lies under the bars of a phone whose page reaches below them', async ({ page }) => {
  const phone = await phoneAround(page);
  phone.answers = { 'Device.getInfo': PIXEL };
  // A DevTools session exists only in Chromium, so this test cannot run in another browser.
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 40, bottom: 30 } });
  const controls = [
    ['/admin/dashboard', 'Menu'],
    ['/home', 'Me'],
    ['/routine', 'Sound and settings'],
  ] as const;

  await signIn(page, DEMO_PEOPLE.staff);
  for (const [route, name] of controls) {
    await page.goto(`/#${route}`);
    await expect(button(page, name).first()).toBeVisible();
    const box = await button(page, name).first().boundingBox();
    // Without a box this line fails on undefined, so the zeros in the next line cannot let a
    // missing button pass.
    expect(box?.y).toBeGreaterThanOrEqual(40);
    // The lower edge may lie at 814 at most: a button at 770 with a height of 40 ends at 810 and
    // passes, one at 780 ends at 820 and fails.
    expect((box?.y ?? 0) + (box?.height ?? 0)).toBeLessThanOrEqual(844 - 30);
  }
});
