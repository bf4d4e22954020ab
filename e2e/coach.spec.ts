/*
 * Works through the coaches' panel as a coach, an admin and a creator, and checks what their
 * changes do on screen, in the cloud's records and in the client's own app. Most tests enter by
 * openPanel, which signs a demo person in and goes to the panel, and then move between its tabs
 * with chooseTab. Records are prepared through the cloud before the panel opens where the test is
 * about loading them, and while it is open where the test is about changes arriving from
 * elsewhere. The window is wide unless a test sets another size.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page } from '@playwright/test';
import { START } from './support/calendar';
import { signIn, test, WIDE } from './support/journey';
import { recordOfAda } from './support/onboarding';
import { picture } from './support/picture';
import { button, card, choose, dialog, expectScreen, pressAndAgree, tile } from './support/screen';

const { coach, coachAdmin, coachee, creator } = DEMO_PEOPLE;
const clientCard = (page: Page, name: string) => page.getByRole('article', { name });
/**
 * The list must be called exactly 'Users Panel', while the tab is found by a part of its name.
 */
const chooseTab = (page: Page, name: string) =>
  page.getByRole('tablist', { name: 'Users Panel', exact: true }).getByRole('tab', { name }).click();

test.use({ viewport: WIDE });

async function openPanel(page: Page, person: typeof coach) {
  await signIn(page, person);
  await page.goto('/#/coach');
}

/**
 * The button goes away when the form closes. Waiting for that keeps the next step from acting on
 * the old form, and lets callers read the stored record straight afterwards.
 */
async function save(page: Page) {
  await button(page, 'Save').click();
  await expect(button(page, 'Save')).toBeHidden();
}

test('a coach makes a team, a stranger joins it, and her home shows what the coach sets', async ({
  page,
  newDevice,
  cloud,
}) => {
  // Triples the time limit, since this test takes two devices through a sign-up and several forms.
  test.slow();
  await openPanel(page, coach);
  await tile(page, 'Ben Carter').click();

  await button(page, 'Create New Team').click();
  await button(page, 'Add New Team').click();
  // No code is given here, so it has to come from the name. 'Harbor Leads' is refused because its
  // code is taken: a team #HARBORLEADS exists already.
  await page.getByLabel('Team Name').fill('Harbor Leads');
  await button(page, 'Create').click();
  await expect(page.getByText('This code is not available, please change!')).toBeVisible();
  // The code is cleaned up from what was typed: 'bay runners' loses its space and becomes
  // #BAYRUNNERS. The name is filled in afterwards, which must not replace a code chosen by hand.
  await page.getByLabel('Coach-Code for User Access').fill('bay runners');
  await page.getByLabel('Team Name').fill('Harbor Leaders');
  // The second press must neither create another team nor get in the way of the settings that open
  // next.
  await button(page, 'Create').dblclick();
  const settings = page.getByRole('dialog', { name: 'Change Team Settings' });
  await expect(settings.getByText('Coach-Code: #BAYRUNNERS')).toBeVisible();
  await button(page, 'Done').click();

  // The new team has brought a new first organisation, and the selection stays.
  await chooseTab(page, 'User Insights');
  await expect(clientCard(page, 'Ben Carter')).toBeVisible();
  await button(page, 'Clara Teams').click();

  // A device of her own keeps the sign-up apart from the coach's page, which stays signed in with
  // its selection.
  const ada = await newDevice({ viewport: { width: 390, height: 844 } });
  await ada.goto('/#/signup');
  await button(ada, 'Yes').click();
  // The code is accepted in small letters and without the '#'.
  await ada.getByRole('textbox', { name: 'Add coach code' }).fill('bayrunners');
  await ada.getByRole('textbox', { name: 'Nick name' }).fill('Ada');
  await button(ada, 'Sign Up with Email').click();
  await ada.getByRole('textbox', { name: 'Email address' }).fill('ada@example.com');
  await ada.getByPlaceholder('Password').fill('long enough');
  await button(ada, 'Sign up').click();
  await ada.waitForURL(/#\/onboard/);
  // The record is read just once, so the wait for the onboarding address has to come first.
  // Without an id the change below would go to 'users/undefined'.
  const { id } = (await recordOfAda(cloud)) ?? {};
  // Marks onboarding and first session as done, so that the home screen can be opened directly.
  await cloud.change(`users/${id}`, { onboardingDone: true, firstSessionDone: true, dialogueCounter: 8 });
  await ada.goto('/#/home');

  await tile(page, '#BAYRUNNERS 1 team members').click();
  await tile(page, /^Ada/).click();
  await button(page, 'Plan').first().click();
  await tile(page, 'Personal Coaching Plan:').click();
  await button(page, 'Edit/Change Choose a Module').click();
  await choose(page, 'Program', 'Life-Balance');
  await choose(page, 'Module 1', 'Boundaries');
  await save(page);
  await button(page, 'Done').click();
  await button(page, 'Goals').click();
  await tile(page, 'Vision / North Star Goal:').click();
  await button(page, 'Edit/Change North Star Goal').click();
  await page.getByLabel('Vision Statement').fill('I leave work at five.');
  await save(page);
  await tile(page, 'Sub-Goals & Call-To-Actions:').click();
  await button(page, 'Create a new Sub-Goal / Call To Action').click();
  await page.getByLabel('Call To Action or Goal').fill('Say no to one meeting');
  await save(page);

  // Her home was opened before the coach set anything and is not reloaded here, so the module and
  // the vision must arrive while it is showing.
  await expect(ada.getByText('Boundaries').first()).toBeVisible();
  await expect(ada.getByText('I leave work at five.').first()).toBeVisible();
  await ada.goto('/#/days');
  await expect(ada.getByText('Say no to one meeting').first()).toBeVisible();
  // One read is enough, because her device has already shown the changes. The category 'balance'
  // comes from the program Life-Balance, and hasOwnVision from the vision statement.
  expect(await recordOfAda(cloud)).toMatchObject({
    currentCategory: 'balance',
    roles: ['OBSERVE'],
    hasOwnVision: true,
  });
});

test("a coach reads a client's answers, responds, and lets him go", async ({ page, cloud }) => {
  // Taken before the panel opens, so the comparison below covers loading the panel, reading the
  // answers and sending the comment: none of them may touch the client's own record.
  const before = await cloud.document(`users/${coachee.uid}`);
  await openPanel(page, coach);
  await expect(clientCard(page, 'Jonas Keller').getByText('Personality Factors')).toBeVisible();

  await tile(page, 'Show Keep the First Hour').click();
  const review = page.getByRole('dialog');
  await expect(review.getByText('The feedback for Ben.')).toBeVisible();
  await review.getByLabel('Add Comment').fill('Start with Ben.');
  await button(page, 'Send message').click();
  // The dialog is closed only after the comment is marked as saved.
  await expect(review.getByRole('img', { name: 'Saved' })).toBeVisible();
  await button(page, 'Close').click();

  await button(page, 'Team Stats').click();
  await expect(page.getByRole('row', { name: /No\. 1 Aisha Rahman XP: 97/ })).toBeVisible();
  await expect(page.getByRole('cell', { name: 'Quiet Her*****' })).toBeVisible();
  // Looking has stored nothing.
  expect(await cloud.document(`users/${coachee.uid}`)).toEqual(before);

  await tile(page, 'Jonas Keller').click();
  await clientCard(page, 'Jonas Keller').getByRole('button', { name: 'Settings' }).click();
  await tile(page, 'Remove User from Teams').click();
  await pressAndAgree(page, 'Remove user');
  await expect(page.getByText('User removed from group')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByText('Click on a member name')).toBeVisible();
  // A text that is missing counts as hidden at once, so this check means something only after the
  // prompt above has shown that the panel is done with the removal.
  await expect(page.getByText('could not be loaded')).toBeHidden();
});

test('an admin invites a list, makes a coach an owner, and gives up the team', async ({ page, cloud }) => {
  test.slow();
  await openPanel(page, coachAdmin);
  await button(page, 'Invite New User').click();
  await button(page, 'Upload New Users List').click();
  // One row is meant to succeed and the other to fail, so the test shows that a refused row
  // doesn't hold back the rest of the list.
  const buffer = Buffer.from(
    'first_name,email,team_code\nPia,pia@example.com,harborleads\nMaya,maya@example.com,harborteam',
  );
  await page.getByLabel('Search File').setInputFiles({ name: 'list.csv', mimeType: 'text/csv', buffer });
  // The list must not be worked through twice; further down, exactly one row for Pia is expected.
  await button(page, 'Create Accounts & Sub-Groups').dblclick();
  await expect(page.getByRole('region', { name: 'New accounts!' })).toContainText('pia@example.com');
  await expect(page.getByRole('region', { name: 'Failures' })).toContainText('maya@example.com');
  await button(page, 'Close dialog').click();

  await cloud.setClock(new Date(START.getTime() + 10 * 60_000));
  await button(page, 'User Management').click();
  await button(page, 'User Invitation Status').click();
  await expect(page.getByRole('row', { name: /Pia .* Account created/ })).toHaveCount(1);
  await expect(button(page, 'Edit Pia')).toBeVisible();

  async function openOwners() {
    await button(page, 'Edit Harbor Team Leads').click();
    await button(page, 'Show Optional Settings').click();
    await button(page, 'Show/Add Team Owners').click();
  }
  await chooseTab(page, 'Manage Teams');
  await button(page, 'Manage Teams').click();
  await openOwners();
  // Nobody is picked before Add is pressed. The owner list at the end shows that this added
  // demo-client-daniel.
  await button(page, 'Add').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await openOwners();
  // The other owner is added first, so the team still has one when the admin leaves.
  await pressAndAgree(page, 'Remove myself as owner');
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(await cloud.document('groups/#HARBORLEADS')).toMatchObject({ owner: ['demo-client-daniel'] });

  await chooseTab(page, 'Manage Users');
  // Ben's button shows that the list has loaded. Only then does the missing Pia, who was invited
  // into the team given up, prove that its members are gone.
  await expect(button(page, 'Edit Ben Carter')).toBeVisible();
  await expect(button(page, 'Edit Pia')).toBeHidden();
});

test('an admin demotes an owner, gives him a picture, and changes his role twice while offline', async ({
  page,
  context,
  cloud,
}) => {
  const daniel = 'demo-client-daniel';
  const stored = () => cloud.document(`users/${daniel}`);
  // Ownership is recorded twice, in the team's owner list and in the user's ownedGroups, so both
  // sides are set to agree before the panel loads them.
  await cloud.change('groups/#HARBORTEAM', { owner: [coachAdmin.uid, daniel] });
  await cloud.change(`users/${daniel}`, { ownedGroups: ['#HARBORTEAM'] });
  await openPanel(page, coachAdmin);
  await chooseTab(page, 'Manage Users');
  await button(page, 'User Management').click();
  await button(page, 'Edit Daniel Osei').click();

  await button(page, 'User Roles').click();
  await pressAndAgree(page, 'Demote Coach account!');
  await expect.poll(stored).toMatchObject({ roles: ['OBSERVE'], ownedGroups: [] });

  await button(page, 'Avatar Icon').click();
  await tile(page, 'Edit/Change Upload New Avatar').click();
  await page.getByLabel('Image file').setInputFiles(await picture(page, 40, 40));
  await button(page, 'Upload').click();
  await button(page, 'Take over new picture').click();
  // The address holds the path with its slash encoded as %2F. It must name the client, not the
  // admin who uploads the picture.
  await expect.poll(stored).toMatchObject({ programLogo: expect.stringContaining(`users%2F${daniel}`) });
  await expect(button(page, 'Take over new picture')).toBeHidden();

  // Both changes are made without a connection and sent later. The second must win: ending with
  // the first role would mean that the order was lost.
  await context.setOffline(true);
  await button(page, 'Anonymous User').click();
  await button(page, 'Coachee - without change rights').click();
  await context.setOffline(false);
  await expect.poll(stored).toMatchObject({ roles: ['COACHEE'] });
});

test('what a client has broken in his records takes no more down than its own card', async ({
  page,
  cloud,
}) => {
  const chat = { userId: coachee.uid, coachId: 'agent', dialogueType: 'priming', createdAt: START };
  // Here contentSelection is a text instead of a list, and the date below is the word 'yesterday'.
  // Both are stored before the panel opens, so it meets them while loading.
  await cloud.put({ 'dialogues/broken': { ...chat, contentSelection: 'no list' } });
  await cloud.change(`users/${coachee.uid}`, { primingSessionFinishedAt: 'yesterday' });
  await openPanel(page, coach);

  await page.getByRole('region', { name: 'Moods' }).getByRole('button').first().click();
  await expect(page.getByText('This part cannot be shown')).toBeVisible();
  await expect(clientCard(page, 'Jonas Keller')).not.toContainText('Invalid Date');

  // Another client's view must still work after one part has failed.
  await tile(page, 'Ben Carter').click();
  await expect(page.getByText('No chats in the last six months.')).toBeVisible();
});

test("a client's open app goes on when his coach takes the main module", async ({ page, cloud }) => {
  await signIn(page, coachee);
  await expectScreen(page, '/home');
  const stored = () => cloud.document(`users/${coachee.uid}`);
  // The module is emptied only once home is open, so the running app has to cope with it. A new
  // module and its category must be stored without the person leaving the screen.
  await cloud.change(`users/${coachee.uid}`, { currentLeadershipQuality: '' });

  await expect.poll(stored).toMatchObject({ currentLeadershipQuality: 'focus', currentCategory: 'priority' });
  await expectScreen(page, '/home');
});

test("the app follows a creator's brand, and her modules are changed as they are stored", async ({
  page,
  cloud,
}) => {
  await openPanel(page, creator);
  await chooseTab(page, 'Manage Teams');
  await button(page, 'Manage Teams').click();
  await button(page, 'Edit Northlight Clients').click();

  await button(page, 'App Settings & Identity').click();
  await button(page, 'Edit/Change App Setting').click();
  await page.getByLabel(/^Title/).fill('Southlight');
  await save(page);
  // The new title must reach the settings kept in the creator's own browser session, without
  // signing in again.
  await expect.poll(() => page.evaluate(() => sessionStorage.defaultSet)).toContain('Southlight');

  // Somebody else has changed the list since the catalogue was loaded.
  const module = 'leadership_qualities/demo-bearings.values';
  await cloud.change(module, { sisterQualities: ['trust'] });
  await button(page, 'Default Goals, Programs and Modules').click();
  await expect(card(page, '3. Module:')).toContainText('[n/a]');
  await button(page, 'Edit/Change 3. Module:').click();
  await choose(page, 'Program', 'Life-Balance');
  await choose(page, 'Module', 'Boundaries');
  await save(page);
  // Both entries must be there. Writing back the list as it was loaded, plus the new module, would
  // drop the 'trust' that was added in the meantime.
  expect(await cloud.document(module)).toMatchObject({ sisterQualities: ['trust', 'boundaries'] });
});

test("on a phone a coach changes a client's reminder, and it is built anew", async ({ page, cloud }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await openPanel(page, coach);
  await tile(page, 'Client group: #HARBORTEAM (7)').click();
  await clientCard(page, 'Aisha Rahman').getByRole('button', { name: 'Reminders' }).click();
  await tile(page, 'Reminder Settings').click();
  await button(page, 'Edit/Change Notification time:').click();
  // 22:00 lies outside the allowed 04:00 to 15:00 and brings up the message; 06:35 lies inside, so
  // the form can be saved.
  await page.getByLabel('Morning reminder').fill('22:00');
  await expect(dialog(page, /./)).toContainText('Please choose a time between 04:00 and 15:00.');
  await page.getByLabel('Morning reminder').fill('06:35');
  await save(page);

  await expect.poll(() => cloud.collection('users/demo-client-aisha/notificationsScheduled')).not.toEqual([]);
});

test("on the coaches' host, home leads straight to a tab", async ({ page, cloud }) => {
  await signIn(page, coach, cloud.address('coach.localhost'));
  // The panel's address is not opened here: on this host the button must be there right after
  // signing in.
  await button(page, 'Invite New User').click();
  await expect(button(page, 'Upload New Users List')).toBeVisible();
});

test("a team's long code leaves its row whole", async ({ page, cloud }) => {
  // Makes 1 + 20 × 6 = 121 characters without a space to break at. The rest is copied from an
  // existing team, and ratio 1 asks for the whole button to be in view.
  const code = `#${'HARBOR'.repeat(20)}`;
  const team = await cloud.document('groups/#HARBORTEAM');
  await cloud.put({ [`groups/${code}`]: { ...team, code, title: 'Long Code' } });
  await openPanel(page, coach);
  await chooseTab(page, 'Manage Teams');
  await button(page, 'Manage Teams').click();
  await expect(button(page, 'Edit Long Code')).toBeInViewport({ ratio: 1 });
});

test("all four rings of a client's plan fit into the card", async ({ page }) => {
  await openPanel(page, coach);
  const strip = page.getByRole('group', { name: 'Coaching Modules' });
  // Waits for the four rings, because the measurement below is taken once. Content of 400 pixels
  // in a strip of 360 would give 40; 0 means nothing is cut off.
  await expect(strip.getByRole('button')).toHaveCount(4);
  expect(await strip.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBe(0);
});
