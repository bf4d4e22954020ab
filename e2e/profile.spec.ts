/*
 * Exercises the profile page with its panels for settings, reminders, linked apps and the account,
 * up to the deletion of all data. The tests sign in as one demo person, often on two devices at
 * once, since a change on one has to show on the other without a reload. Old or unusual records
 * are prepared through cloud.change before the sign-in. Mails are read from the outbox of the
 * local cloud, and cut-off requests are played by aborting routes, which must be set before the
 * click or reload that sends them.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page } from '@playwright/test';
import { FAREWELLS } from '@/screens/accounts/farewells';
import { inBerlin } from './support/calendar';
import { type Cloud, openProfilePanel, signIn, test } from './support/journey';
import { button, choose, pressAndAgree, tile } from './support/screen';

const maya = DEMO_PEOPLE.user;
const MAYA = `users/${maya.uid}`;
const ACCOUNT = 'Account, Data & Credentials';

/**
 * Reads the colour once and does not wait, so a caller that expects a change has to poll.
 */
const groundOf = (page: Page) => page.evaluate(() => getComputedStyle(document.body).backgroundColor);

/**
 * Waits for a mail to this address, then opens its last link. It takes the first match in the
 * outbox, so if a mail to the same address is already there, the wait ends at once with what is
 * listed first.
 */
async function followLatestMail(page: Page, cloud: Cloud, to: string) {
  const latest = async () =>
    (await cloud.outbox<{ to?: string; links: { url: string }[] }>()).find((mail) => mail.to === to);
  await expect.poll(latest).toBeDefined();
  await page.goto((await latest())?.links.at(-1)?.url ?? '');
}

test('name, dark mode and reminders change on every open device', async ({ page, newDevice, cloud }) => {
  const laptop = await newDevice();
  await Promise.all([signIn(page, maya), signIn(laptop, maya)]);
  await openProfilePanel(laptop, 'Notification Preference');
  // Taken before the switch is touched, as the value that the colour must move away from.
  const lightGround = await groundOf(laptop);

  await openProfilePanel(page, 'App Settings');
  await tile(page, 'Change Name').click();
  await page.getByRole('textbox', { name: 'How should I call you?' }).fill('zoë-maya 2');
  await button(page, 'Save').click();
  // The name is tidied on its way: "zoë-maya 2" gets a capital and loses the digit, which gives
  // "Zoë-maya".
  await expect(button(laptop, 'Zoë-maya: Change Name')).toBeVisible();

  await page.getByRole('switch', { name: 'Dark Mode:' }).click();
  await expect.poll(() => groundOf(laptop)).not.toBe(lightGround);

  await openProfilePanel(page, 'Notification Preference');
  await choose(page, 'Email Frequency:', 'Never');
  // "Never" is only chosen here and not saved, so the switch for all mails has to stay on.
  await expect(page.getByRole('switch', { name: 'Allow Email Notifications:' })).toBeChecked();
  await choose(page, 'Email Frequency:', 'Fixed schedule');
  await choose(page, 'Mindset Day:', 'Friday');
  await page.getByLabel('Coaching Chat Reminder:').fill('06:30');
  await button(page, 'Save').click();
  await expect(page.getByText('Changes saved')).toBeVisible();
  // The laptop has had this panel open since the start, so the new day must come in by itself.
  await expect(laptop.getByRole('combobox', { name: 'Mindset Day:' })).toHaveText('Friday');
  expect(await cloud.document(MAYA)).toMatchObject({
    emailPrimingReminderTime: '06:30',
    emailReflectionReminderTime: '',
  });

  // The next start is dark before any code has arrived.
  await laptop.route('**/*.js', (route) => route.abort());
  await laptop.reload();
  // With all script files aborted, the app itself cannot have set this colour.
  await expect(laptop.locator('#root')).toHaveCSS('background-color', 'rgb(5, 19, 19)');
});

test('empty fields of an old record break nothing, and the coach host shows only the account', async ({
  page,
  cloud,
}) => {
  // These fields hold null instead of being absent, a case that a check for undefined alone would
  // miss. A vision without text must show the invitation to define one.
  await cloud.change(MAYA, {
    achievementSelf: { text: null },
    mobileDeviceToken: null,
    mobilePWAToken: null,
  });
  await signIn(page, maya);
  await openProfilePanel(page, 'Notification Preference');
  await expect(page.getByText('Define who you want to be')).toBeVisible();
  await expect(page.getByRole('combobox', { name: 'Email Frequency:' })).toBeVisible();

  const coachHost = cloud.address('coach.localhost');
  // A browser keeps its storage apart for each origin, so the sign-in on the first host does not
  // count on this one.
  await signIn(page, maya, coachHost);
  await page.goto(`${coachHost}/#/profile`);
  // The list is compared as a whole and in order, so a fifth panel on this host would fail the
  // test.
  await expect(page.getByRole('heading', { level: 2 })).toHaveText([
    'Coach-Code',
    'About, Terms & Privacy',
    'App Settings',
    ACCOUNT,
  ]);
});

test('a new address counts once the link in the mail is opened', async ({ page, cloud }) => {
  const email = 'maya.new@example.com';
  await signIn(page, maya);
  await openProfilePanel(page, ACCOUNT);
  await tile(page, 'Email:').click();
  await page.getByRole('textbox', { name: 'New Email' }).fill(email);
  await page.getByPlaceholder('Password').fill(maya.password);
  await button(page, 'Save').click();
  await expect(page.getByText(`We have sent a link to ${email}`)).toBeVisible();
  // Until the link is opened, the record keeps the old address.
  expect(await cloud.document(MAYA)).toMatchObject({ email: maya.email });

  await followLatestMail(page, cloud, email);
  // The password stays as it was and only the address differs, so this sign-in works only if the
  // change has reached the account itself.
  await signIn(page, { ...maya, email });
  await openProfilePanel(page, ACCOUNT);
  await expect(tile(page, 'Email:')).toContainText(email);
});

test('a reminder mail leads to the end of all mails, without a sign-in', async ({
  page,
  newDevice,
  cloud,
}) => {
  await signIn(page, maya);
  await openProfilePanel(page, 'Notification Preference');
  await choose(page, 'Email Frequency:', 'Daily');
  await button(page, 'Save').click();
  await expect(page.getByText('Changes saved')).toBeVisible();
  // The daily mail depends on the time in the cloud, so the clock is moved on instead of waiting
  // for it.
  await cloud.setClock(inBerlin('06T10:00'));

  // The reader never signs in. The link alone has to say whose mails are to end.
  const reader = await newDevice();
  await followLatestMail(reader, cloud, maya.email);
  await expect(
    reader.getByText(`Successfully unsubscribed from email notifications: ${maya.email}`),
  ).toBeVisible();
  // The first device still has its panel open and must follow what was done by mail.
  await expect(page.getByRole('switch', { name: 'Allow Email Notifications:' })).not.toBeChecked();
  await reader.getByRole('textbox', { name: 'Feedback' }).fill('Too many mails');
  await button(reader, 'Send Feedback').click();
  await expect(reader.getByText('Thanks for the feedback')).toBeVisible();

  // The reload repeats the request behind the link, this time without an answer. The page must
  // then admit the failure and not show the farewell.
  await reader.route('**/user_unsubscribe_email', (route) => route.abort());
  await reader.reload();
  await expect(reader.getByText('We could not change the notifications')).toBeVisible();
  await expect(reader.getByText('Velmo loved working with you')).toBeHidden();
});

test('the skill is linked through the consent page', async ({ page, context }) => {
  await signIn(page, maya);
  await openProfilePanel(page, 'Connect Other Apps');
  // The wait for the new tab starts before the click, as a tab that opened earlier than the wait
  // would be missed.
  const [consent] = await Promise.all([
    context.waitForEvent('page'),
    button(page, 'Link with Alexa').click(),
  ]);
  await button(consent, 'Allow').click();
  await consent.waitForURL(/\/#\/profile$/);

  // The first page was not reloaded, so it has to learn of the link from the record that the
  // consent tab changed.
  await button(page, 'linked ✓').click();
  await expect(page.getByText('Alexa skill can be unlinked')).toBeVisible();
  await expect(button(page, 'Reconnect')).toBeVisible();
});

test('a link that starts in the Alexa app brings back a code for the account', async ({ page, cloud }) => {
  await page.goto('/local/alexa');
  await page.getByRole('link', { name: 'Enable skill' }).click();
  // Read before the login, because the address changes on the way. The same value must come back
  // with the code, which ties the answer to this request.
  const state = new URL(page.url()).searchParams.get('state');
  await button(page, 'Log In with Email').click();
  await page.getByPlaceholder('Email address').fill(maya.email);
  await page.getByPlaceholder('Password').fill(maya.password);
  await button(page, 'Log In').click();
  await button(page, 'ACCEPT').click();

  // The question mark matters: the start page has the same path without a query and must not count
  // as the return.
  await page.waitForURL(/\/local\/alexa\?/);
  const answer = new URL(page.url()).searchParams;
  expect(answer.get('state')).toBe(state);
  // The array must match in length too, so there is exactly one linked account, and it holds the
  // code that the address brought.
  expect(await cloud.collection(`${MAYA}/accounts`)).toMatchObject([{ codeTempAmazon: answer.get('code') }]);
});

test('an anonymous tester chooses a password without knowing the old one, and is asked before she locks herself out', async ({
  page,
  cloud,
}) => {
  // The record carries the password that the tester never chose. The app fills it in for her,
  // which is why the old password is neither asked for nor offered for recovery.
  await cloud.change(MAYA, { anonymousSignup: true, anonymousPassword: maya.password });
  await signIn(page, maya);
  await openProfilePanel(page, ACCOUNT);
  await tile(page, 'Email:').click();
  await expect(page.getByPlaceholder('Password')).toHaveValue(maya.password);
  await button(page, 'Cancel').click();

  await tile(page, 'Password:').click();
  await expect(page.getByPlaceholder('Old Password')).toBeDisabled();
  await expect(page.getByText('Forgot password?')).toBeHidden();
  await page.getByPlaceholder('New Password').fill('my very own');
  await button(page, 'Save').click();
  await expect(page.getByText('Password changed!')).toBeVisible();

  await button(page, 'Sign Out').click();
  // Signing out is held up by this question, because without an address of her own she could not
  // get back in.
  await expect(page.getByText('To keep it, first add your own email address')).toBeVisible();
  await button(page, 'Stay signed in').click();
  // The account panel is still there, so she was not signed out.
  await expect(tile(page, 'Email:')).toBeVisible();
});

test('a deletion that was cut off goes on, and every device leaves with a word why', async ({
  page,
  newDevice,
  cloud,
}) => {
  const laptop = await newDevice();
  await Promise.all([signIn(page, maya), signIn(laptop, maya)]);
  // A tab of the same context shares the sign-in with the first page, while the laptop has its
  // own. Both ways of hearing about the deletion are covered.
  const otherTab = await page.context().newPage();
  await otherTab.goto('/#/goals');
  await openProfilePanel(page, ACCOUNT);
  await button(page, 'Delete Account & Data').click();
  await button(page, 'Yes! Delete Account and All Data').click();
  await page.getByPlaceholder('Password').fill(maya.password);
  // Only the request that deletes the sign-in account is cut off, so the deletion stops halfway
  // and the laptop is already told.
  await page.route('**/accounts:delete*', (route) => route.abort());
  await button(page, 'Yes! Delete Account and All Data').click();
  await expect(page.getByText('Please try again to delete the rest')).toBeVisible();
  await expect(laptop.getByText(FAREWELLS.closed)).toBeVisible();

  await page.unroute('**/accounts:delete*');
  // The second try goes on without the password being typed again.
  await button(page, 'Yes! Delete Account and All Data').click();
  for (const tab of [page, otherTab]) await expect(tab.getByText('Account deleted!')).toBeVisible();
  // The user record remains with its name overwritten, whereas the insights are gone altogether.
  expect(await cloud.document(MAYA)).toMatchObject({ username: 'DELETED ACCOUNT' });
  expect(await cloud.document(`insights/${maya.uid}`)).toBeUndefined();
});

test('a suggested vision counts only once it is saved', async ({ page, cloud }) => {
  await cloud.change(MAYA, { achievementGoal: 'Stay as I am today' });
  await signIn(page, maya);
  await page.goto('/#/profile');
  const vision = page.getByRole('textbox', { name: 'Your vision' });
  const suggestion = page.getByRole('region', { name: 'Aspirations:' }).getByRole('button').first();

  // The tile is named after the current vision and opens the editor.
  await tile(page, 'Stay as I am today').click();
  await suggestion.click();
  // The wording is read from the page, so the test does not depend on which suggestion comes
  // first.
  const suggested = await suggestion.innerText();
  await expect(vision).toHaveValue(suggested);
  // Closing with an unsaved text asks first, and agreeing drops the suggestion.
  await pressAndAgree(page, 'Close');
  await expect(vision).toBeHidden();

  await tile(page, 'Stay as I am today').click();
  // The saved vision is back in the field, which shows that choosing a suggestion stored nothing.
  await expect(vision).toHaveValue('Stay as I am today');
  await suggestion.click();
  await button(page, 'Save').click();
  await expect(page.getByText('Your vision is saved.')).toBeVisible();
  expect(await cloud.document(MAYA)).toMatchObject({ achievementGoal: suggested });
});
