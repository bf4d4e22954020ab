/*
 * Drives accounts through the browser from sign-up to sign-out, with teams joined and left, a
 * password reset and an embedded app in between. Many tests act on the page and then read the user
 * record through the cloud fixture, because the screen alone does not prove what was stored. Lost
 * connections are staged by aborting or holding requests, so those routes have to stand before the
 * step they are meant to hit. The helpers share two people: one from the seed data, and a newcomer
 * whose record comes into being only during a test.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { accountOf } from '@cloud/seed/users/clients';
import { expect, type FrameLocator, type Page } from '@playwright/test';
import { FAREWELLS } from '@/screens/accounts/farewells';
import { demoDataAtStart, inBerlin, START } from './support/calendar';
import { type Cloud, openProfilePanel, signIn, test, travelTo, WIDE } from './support/journey';
import { button } from './support/screen';

const maya = DEMO_PEOPLE.user;
/**
 * The password begins and ends with a blank. The tests that set it on the mail page and then sign
 * in with it pass only if both places treat the blanks alike.
 */
const ada = { email: 'ada@example.com', password: ' with blanks ' };

const signInPage = (page: Page) => page.getByRole('heading', { name: 'Welcome to Velmo' });
/**
 * Finds a record by address, since the uid of a fresh account is not known to the test. It reads
 * once and yields undefined when nobody has the address, so callers first wait for a sign that the
 * record is written, or poll.
 */
const recordOf = async (cloud: Cloud, email: string) =>
  (await cloud.collection<{ email?: string }>('users')).find((user) => user.email === email);

/**
 * Fills in the form but does not send it, because the button that does so differs between the
 * sign-up and sign-in screens.
 */
async function fillInAccount(page: Page, { email, password }: typeof ada) {
  await page.getByRole('textbox', { name: 'Email address' }).fill(email);
  await page.getByPlaceholder('Password').fill(password);
}

/**
 * Takes the frame and not the page, as locators of a page do not look into its iframes. The choice
 * of sign-in methods must already be on screen; Enter in the password field sends the form.
 */
async function signInWithin(app: FrameLocator) {
  await app.getByRole('button', { name: 'Log In with Email' }).click();
  await app.getByPlaceholder('Email address').fill(maya.email);
  await app.getByPlaceholder('Password').fill(maya.password);
  await app.getByPlaceholder('Password').press('Enter');
}

test('a sign-out reaches every tab and leaves nothing on the device', async ({ page, context }) => {
  await signIn(page, maya);
  // Both tabs belong to one browser context and so share its storage. That is why this one can
  // open the profile without a sign-in of its own.
  const otherTab = await context.newPage();
  await openProfilePanel(otherTab, 'Coach-Code');
  await expect(otherTab.getByRole('button', { name: 'Add Code:' })).toBeVisible();

  await page.goto('/#/profile');
  // The waiting starts before the click, because a load event that fires before anybody listens is
  // missed and the test would run into its timeout.
  const reloads = [page, otherTab].map((tab) => tab.waitForEvent('load'));
  await button(page, 'Sign Out').click();
  await Promise.all(reloads);

  await expect(signInPage(page)).toBeVisible();
  await expect(signInPage(otherTab)).toBeVisible();
  // The state holds cookies, local storage and, by this option, IndexedDB. Searching it as one
  // string finds the uid in keys as well as in values.
  expect(JSON.stringify(await context.storageState({ indexedDB: true }))).not.toContain(maya.uid);

  // The new sign-in happens in the second tab alone. The first one gets no click and no reload
  // from here on, yet has to arrive at the new person's profile.
  await signIn(otherTab, DEMO_PEOPLE.coachee);
  await expect(page.getByText('Coach-Code & Assigned Teams')).toBeVisible();
});

test('a sign-out without a connection asks before a change is lost', async ({ page, context, cloud }) => {
  const { coachee } = DEMO_PEOPLE;
  // Sharing starts switched off, so that the true expected at the end can only come from the click
  // made offline.
  await cloud.change(`users/${coachee.uid}`, { coachAccess: false });
  await signIn(page, coachee);
  await openProfilePanel(page, 'Coach-Code');
  const sharing = page.getByRole('switch', { name: 'Share AI Chats:' });
  await expect(sharing).toBeVisible();

  // The line goes down before the click, which leaves the change waiting on the device when the
  // sign-out begins.
  await context.setOffline(true);
  await sharing.click();
  await expect(sharing).toBeChecked();
  await button(page, 'Sign Out').click();
  // Moves the page's timers ahead by ten seconds, so that what the app waits for before it asks is
  // due without the test spending that time.
  await page.clock.fastForward(10_000);
  await expect(page.getByText('If you sign out now, they will be lost.')).toBeVisible();
  await button(page, 'Stay signed in').click();

  // Staying signed in has to keep the waiting change. Once the line is back it must reach the
  // server by itself, in its own time, hence the poll.
  await context.setOffline(false);
  await expect.poll(() => cloud.document(`users/${coachee.uid}`)).toMatchObject({ coachAccess: true });
});

test('a sign-out without a connection stays on our page until it can load anew', async ({
  page,
  context,
}) => {
  await signIn(page, DEMO_PEOPLE.coachee);
  await openProfilePanel(page, 'App Settings');
  // Cuts off the document alone. The pathname of the app's address is "/" whatever follows the #,
  // while a request with a longer path still gets through, so the page runs on but cannot be
  // loaded anew.
  await page.route(
    ({ pathname }) => pathname === '/',
    (route) => route.abort(),
  );
  await button(page, 'Sign Out').click();

  await expect(page.getByRole('heading', { name: 'You are signed out' })).toBeVisible();
  // The device has to be cleared by now, although no fresh page could be loaded yet. Checked after
  // the route is lifted, this could pass thanks to the new page.
  expect(JSON.stringify(await context.storageState({ indexedDB: true }))).not.toContain(
    DEMO_PEOPLE.coachee.uid,
  );
  // Nothing is clicked after this: the page that waits has to notice by itself that it can load
  // again.
  await page.unrouteAll();
  await expect(signInPage(page)).toBeVisible();
});

test('dead pictures of an edition give way to ours, or to none', async ({ page, cloud }) => {
  // Matches addresses that end in a file name such as northlight-logo.png. The route stands before
  // the page is opened, so these pictures fail from the first request on.
  await page.route(/northlight-[a-z]+\.\w+$/, (route) => route.abort());
  await page.goto(cloud.address('northlight.localhost'));
  await expect(button(page, 'I have an account')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Velmo Logo' })).not.toHaveAttribute('src', /northlight-/);
  // Counts elements in the whole document, seen or unseen, so a link to an icon that still points
  // to a dead file fails the test too.
  await expect(page.locator('img[src*="northlight-"], link[href*="northlight-"]')).toHaveCount(0);
});

test('a newcomer signs up, joins a team later and leaves it again', async ({ page, cloud }) => {
  // The size of a small phone. The ratio of 1 below demands that the whole button is in view at
  // this height, without scrolling.
  await page.setViewportSize({ width: 390, height: 660 });
  await page.goto('/#/signup');
  await button(page, 'No').click();
  // Typed in lower case, while the record is expected to hold "Ada": the sign-up capitalises the
  // first letter.
  await page.getByRole('textbox', { name: 'Nick name' }).fill('ada');
  await button(page, 'Sign Up with Email').click();
  await expect(button(page, 'Sign up')).toBeInViewport({ ratio: 1 });
  await fillInAccount(page, ada);
  // The second click of an impatient person must not disturb the sign-up that the first one began;
  // it still has to end on the onboarding page.
  await button(page, 'Sign up').dblclick();

  await page.waitForURL(/#\/onboarding$/);
  expect(await recordOf(cloud, ada.email)).toMatchObject({ username: 'Ada', roles: ['default'], code: '' });

  await openProfilePanel(page, 'Coach-Code');
  await page.getByRole('button', { name: 'Add Code:' }).click();
  // The code is typed loosely. "harbor team" has to become #HARBORTEAM: the blank dropped, the
  // letters in upper case, the # put in front.
  await page.getByRole('textbox', { name: 'Add coach code' }).fill('harbor team');
  await button(page, 'Save').click();
  await button(page, 'Leave the team #HARBORTEAM').click();
  await button(page, 'Remove').click();
  // The record is read only once below, so the test first waits until the dialog has closed after
  // the removal.
  await expect(page.getByRole('dialog')).toBeHidden();
  // Arrays inside toMatchObject are compared with their length, so the team's code must be gone
  // from groups and not just be followed by the marker.
  expect(await recordOf(cloud, ada.email)).toMatchObject({ roles: ['default'], groups: ['$$EXTEND'] });
});

test('who leaves the last team of an edition loses its look, but not the plan', async ({ page }) => {
  await signIn(page, accountOf({ name: 'Kari Nilsen' }));
  await expect(page).toHaveTitle(/^Northlight/);
  await openProfilePanel(page, 'Coach-Code');
  await button(page, 'Leave the team #NORTHLIGHT').click();
  await button(page, 'Remove').click();

  await expect(page).toHaveTitle('Velmo Coaching App');
  // A fresh start shows that the change was stored: the plan is still found, and the title does
  // not fall back to that of the edition.
  await page.reload();
  await expect(page.getByText('Take Your Bearings')).toBeVisible();
  await expect(page).toHaveTitle('Velmo Coaching App');
});

test('who gets no programs can still leave her team', async ({ page, cloud }) => {
  // Switches the categories off before the sign-in, so that the app finds no program from its very
  // start and the empty screen is what she gets first.
  for (const { id } of await cloud.collection('leadership_categories'))
    await cloud.change(`leadership_categories/${id}`, { active: false });
  await signIn(page, DEMO_PEOPLE.coachee);
  await expect(page.getByText('There is nothing here yet')).toBeVisible();
  await openProfilePanel(page, 'Coach-Code');
  await button(page, 'Leave the team #HARBORTEAM').click();
  await button(page, 'Remove').click();
  await expect(button(page, 'Leave the team #HARBORTEAM')).toHaveCount(0);
});

test('the first letter of the name does not move its field', async ({ page }) => {
  await page.setViewportSize({ ...WIDE, height: 1100 });
  await page.goto('/#/signup');
  const name = page.getByRole('textbox', { name: 'Nick name' });
  await name.click();
  // Measured after the click, so that any shift caused by the focus is already part of it and only
  // the typed letter can make a difference.
  const place = await name.boundingBox();

  await name.press('A');

  // The button is awaited before the second measurement, because a box taken too early would show
  // the old layout and prove nothing.
  await expect(button(page, 'Sign Up with Email')).toBeVisible();
  expect(await name.boundingBox()).toEqual(place);
});

test('the creator sign-up stands still while its program is loading', async ({ page }) => {
  let release = () => {};
  // The executor runs at once, so release is the real resolver before any request arrives. The
  // empty function above is needed because TypeScript does not see that assignment.
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  // Requests that match wait for the same promise, so a single release lets them all go on. Until
  // then the page stands in its loading state, in which the button is measured.
  await page.route(/Firestore/, async (route) => {
    await released;
    await route.continue();
  });
  await page.setViewportSize(WIDE);
  await page.goto('/#/creatorsignup');
  const create = button(page, 'Create Business Account');
  const place = await create.boundingBox();

  release();

  // The heading tells that the program has arrived; only then does comparing the places mean
  // anything.
  await expect(page.getByRole('heading', { name: 'Your Own AI Coach' })).toBeVisible();
  expect(await create.boundingBox()).toEqual(place);
});

test('a creator who signs up over a lost line is told so, keeps what was typed and gets the role', async ({
  page,
  cloud,
}) => {
  // Only addresses with Firestore in them fail. Other requests pass, so the first attempt may get
  // part of the way, and the second one has to cope with what is already done.
  await page.route(/Firestore/, (route) => route.abort());
  await page.goto('/#/creatorsignup?flagBussinessAccount=true');
  await page.getByRole('textbox', { name: 'Name' }).fill('Ada');
  await fillInAccount(page, ada);
  await button(page, 'Sign up for free').click();
  await expect(page.getByRole('dialog')).toContainText('We had a problem with the internet connection');
  await button(page, 'Close').click();

  await page.unrouteAll();
  // Nothing is typed again between the two attempts, so this click succeeds only if the form has
  // kept the name, the address and the password.
  await button(page, 'Sign up for free').click();

  await page.waitForURL(/#\/home$/);
  expect(await recordOf(cloud, ada.email)).toMatchObject({ username: 'Ada', roles: ['COACHADMIN'] });
});

test('a newcomer is in the edition of the page, also where the line was lost while it opened', async ({
  page,
  cloud,
}) => {
  await page.route(/Firestore/, (route) => route.abort());
  // Listens before the page is opened. The message in the console proves that loading the branding
  // has failed; lifting the route without waiting for it could let the branding through after all,
  // and the test would miss its case.
  const failure = page.waitForEvent('console', (message) => message.text().includes('the branding'));
  await page.goto(`${cloud.address('northlight.localhost')}/#/signup`);
  await failure;
  await page.unrouteAll();

  await page.getByRole('textbox', { name: 'Nick name' }).fill('Ada');
  await button(page, 'Sign Up with Email').click();
  await fillInAccount(page, ada);
  await button(page, 'Sign up').click();
  await page.waitForURL(/#\/(home|onboard)/);
  // The code must be that of the host the page was opened on, although the first attempt to load
  // the edition had failed.
  expect(await recordOf(cloud, ada.email)).toMatchObject({ programCode: '#NORTHLIGHT' });
});

test('an invited person mistypes the code, corrects it and is in the team', async ({ page, cloud }) => {
  await page.goto('/#/signup');
  await button(page, 'Yes').click();
  const code = page.getByRole('textbox', { name: 'Add coach code' });
  await code.fill('harbourteam');
  await page.getByRole('textbox', { name: 'Nick name' }).fill('Ada');
  await button(page, 'Sign Up with Email').click();
  await fillInAccount(page, ada);
  await button(page, 'Sign up').click();
  await expect(page.getByRole('dialog')).toContainText('This code is not available or not valid anymore');
  await button(page, 'Close').click();

  // Only the code is corrected. The same button is pressed again, so the other fields have to
  // survive the refusal.
  await code.fill('harborteam');
  await button(page, 'Sign up').click();

  await page.waitForURL(/#\/onboard/);
  expect(await recordOf(cloud, ada.email)).toMatchObject({ code: '#HARBORTEAM', groups: ['#HARBORTEAM'] });
});

test('a coach signs up on the coach host, with a code only', async ({ page, cloud }) => {
  await page.goto(`${cloud.address('coach.localhost')}/#/signup`);
  await page.getByRole('textbox', { name: 'Name' }).fill('Ada');
  await fillInAccount(page, ada);
  // Name, address and password are filled in at this point, so the code is the one thing that
  // keeps the button disabled.
  await expect(button(page, 'Sign up for free')).toBeDisabled();
  await button(page, 'Yes').click();
  await page.getByRole('textbox', { name: 'Add coach code' }).fill('velmoforcoaches');
  await button(page, 'Sign up for free').click();

  await page.waitForURL(/#\/home$/);
  expect(await recordOf(cloud, ada.email)).toMatchObject({ roles: ['REMOTECOACH'], firstSessionDone: true });
});

test('whoever replaces a forgotten password by mail shuts out a stranger who had signed up with her address', async ({
  page,
  newDevice,
  cloud,
}) => {
  const record = `users/${maya.uid}`;
  // What the stranger leaves in the record. The checks below separate two moments: the token of
  // his phone is gone after the reset, whereas the teams and the coach's access stay until she has
  // answered the question about them.
  const his = {
    groups: ['#HARBORTEAM'],
    programCode: '#NORTHLIGHT',
    coachAccess: true,
    mobileDeviceToken: 'the-token-of-his-phone',
    // He would pass for the team that has invited her.
    emailProof: { email: 'his@example.com', provenAt: START, invited: true },
  };
  await cloud.change(record, his);
  // He works on a device of his own, so his session has to be ended by the server's side of things
  // and not by storage shared with her page.
  const stranger = await newDevice();
  await signIn(stranger, maya);

  await page.goto('/');
  await button(page, 'I have an account').dblclick();
  await button(page, 'Log In with Email').click();
  await fillInAccount(page, { ...maya, password: 'forgotten' });
  await button(page, 'Log In').click();
  await page.getByRole('link', { name: 'Or change password.' }).click();
  await page.getByRole('textbox', { name: 'Email', exact: true }).fill(maya.email);
  await button(page, 'Send via email').click();
  await expect(page.getByText(`An email will be sent today to: ${maya.email}`)).toBeVisible();

  await choosePassword(page, 'Reset password', ada.password);

  await signIn(page, { ...maya, password: ada.password });
  const question = page.getByRole('dialog', { name: 'Your Teams' });
  await expect(question).toContainText('Harbor Product Team (#HARBORTEAM)');
  await expect(question).toContainText('Northlight Clients (#NORTHLIGHT)');
  // Read while the question is still open: the token is already emptied, but her answer decides
  // about the access.
  expect(await cloud.document(record)).toMatchObject({ coachAccess: true, mobileDeviceToken: '' });
  await expect(stranger.getByText(FAREWELLS.ended)).toBeVisible();
  await button(page, 'Leave').click();
  await expect(question).toBeHidden();
  expect(await cloud.document(record)).toMatchObject({ groups: [], coachAccess: false });
  // The field itself has to be removed; an empty programCode would fail here.
  expect(await cloud.document(record)).not.toHaveProperty('programCode');
});

/** Follows the link of that name in a mail, which lets the reader choose a password. */
async function choosePassword(page: Page, link: string, password: string) {
  await page.goto('/local/mail');
  // A locator that matches several elements makes the click fail, so there may be just one mail
  // link of this name when the helper is called.
  await page.getByRole('link', { name: link }).click();
  await page.getByLabel('New password').fill(password);
  await button(page, 'Save').click();
  // Waits for the answer to the save, so that callers can sign in with the new password right
  // after this returns.
  await expect(page.getByRole('link', { name: 'Open the app' })).toBeVisible();
}

test('an invited client is in the team with the first sign-in, and nobody asks whether to leave it', async ({
  page,
  cloud,
}) => {
  const invitation = {
    code: '#HARBORTEAM',
    username: 'Ada',
    email: ada.email,
    creatorId: DEMO_PEOPLE.coach.uid,
  };
  // Due at 10:01, and the journey below goes to 10:02, so the invitation's time has come when the
  // mail page is opened.
  await cloud.put({ 'invitedUsers/ada': { ...invitation, scheduledAt: inBerlin('05T10:01') } });
  await travelTo(page, cloud, inBerlin('05T10:02'));
  await choosePassword(page, 'Choose your password', ada.password);
  await signIn(page, ada);
  // The mark that she was invited is used up after the sign-in, at a moment the test cannot know.
  // Once it is gone, emailProof itself must still be there, and the team with it.
  await expect.poll(() => recordOf(cloud, ada.email)).not.toHaveProperty('emailProof.invited');
  expect(await recordOf(cloud, ada.email)).toMatchObject({ groups: ['#HARBORTEAM'], emailProof: {} });
  expect(await recordOf(cloud, ada.email)).not.toHaveProperty('teamsUnconfirmed');
});

test('an account that arrives signed in without a record gets one', async ({ page, cloud }) => {
  await signIn(page, maya);
  // Waits until the app has written its device info, so that this write is not still under way
  // when the record is taken away.
  await expect.poll(() => cloud.document(`users/${maya.uid}`)).toHaveProperty('mobileDeviceInfo');
  // What the device remembers of a record that the server lacks would make it a deleted one.
  await page.goto('/local/mail');
  // Removes the remembered user and the databases whose names start with "firestore", but no
  // others, since the sign-in has to survive. The browser may list a database without a name,
  // hence the default.
  await page.evaluate(async () => {
    localStorage.removeItem('authUser');
    for (const { name = '' } of await indexedDB.databases())
      if (name.startsWith('firestore')) indexedDB.deleteDatabase(name);
  });
  // Takes her record out of the demo data by destructuring; the rest is put back below together
  // with her account, which leaves an account without a record.
  const { [`users/${maya.uid}`]: _record, ...documents } = demoDataAtStart(cloud.address()).documents ?? {};
  await cloud.fixture({ clear: true, accounts: [maya], documents });

  await page.goto('/#/profile');

  await expect
    .poll(() => cloud.document(`users/${maya.uid}`))
    .toMatchObject({ username: 'Padawan', roles: ['default'] });
  await expect(page.getByRole('button', { name: 'Padawan: Change Name' })).toBeVisible();
});

test('who signs in on a page that embeds the app is taken to the app itself', async ({ page }) => {
  await page.route('/landing.html', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: '<iframe width="370" height="820" src="/#/signin?flagExistingAccount=true"></iframe>',
    }),
  );
  await page.goto('/landing.html');
  await signInWithin(page.frameLocator('iframe'));
  // The address is that of the outer page, which began at /landing.html. It can only match if the
  // whole page, and not just the frame, has moved to the app.
  await page.waitForURL(/\/#\/home$/);
  await expect(page.getByRole('heading', { name: / Maya$/ })).toBeVisible();
});

test('somebody signs in where the browser denies the app its storage', async ({ page, cloud }) => {
  // Chromium does so inside a frame of another site, which hosting forbids by a header.
  await page.route(`${cloud.address()}/`, async (route) => {
    // Headers given here replace those of the fetched response altogether, so the one that forbids
    // framing falls away and the body stays as served.
    const response = await route.fetch();
    await route.fulfill({ response, headers: { 'content-type': 'text/html' } });
  });
  // Setting the content keeps the address of the page it is set on, so a page of another host has
  // to be opened first. Only then does the frame belong to a different site.
  await page.goto(`${cloud.address('elsewhere.localhost')}/local/mail`);
  await page.setContent(`<iframe width="370" height="820" src="${cloud.address()}/#/signin"></iframe>`);
  const app = page.frameLocator('iframe');

  await app.getByRole('button', { name: 'I have an account' }).click();
  await signInWithin(app);

  await expect(app.getByRole('heading', { name: / Maya$/ })).toBeVisible();
});
