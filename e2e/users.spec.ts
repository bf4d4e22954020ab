/*
 * Walks the staff pages in a browser, against a cloud whose records the tests write and read
 * directly. Tests seed or change records through `cloud`, act through the small locator helpers at
 * the top, and then check the page, the stored records or both. Two more helpers intercept network
 * requests, one to hold or fail a later page of a list, one to have reads or writes refused; they
 * must be in place before the requests they concern are sent. Lifting them with `unrouteAll` is
 * what lets a retry succeed.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page, type Route } from '@playwright/test';
import { inBerlin, START } from './support/calendar';
import { answer, openMorningChat } from './support/chat';
import { type Cloud, test, WIDE } from './support/journey';
import { button, card, dialog, pressAndAgree, tile } from './support/screen';
import { signInAsStaff } from './support/staff';

test.use({ viewport: WIDE, contextOptions: { reducedMotion: 'reduce' } });

const { staff, firstDay, sixChats } = DEMO_PEOPLE;
/**
 * Any one of these six fragments counts as the bot's question; the same pattern finds it on the
 * person's device and in the staff transcript.
 */
const HELP_QUESTION =
  /some help with|to think through|else is on your mind|you stuck at|lies ahead of you|to understand better/;
const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name });
const cell = (page: Page, name: string) => page.getByRole('cell', { name, includeHidden: true });
/**
 * Matches a collapsed panel only, so calling it for an open one waits and fails instead of closing
 * it.
 */
const panel = (page: Page, label: string) =>
  page.getByRole('button', { name: label, expanded: false }).click();

const open = (page: Page, route: string) => signInAsStaff(page, `/admin${route}`);

async function pick(page: Page, picker: string, option: string) {
  await page.getByRole('combobox', { name: picker }).first().click();
  await page.getByRole('option', { name: option, exact: true }).click();
}

test('a person asks the bot for help, and staff read the chat, answer and close the task', async ({
  page,
  newDevice,
  cloud,
}) => {
  test.slow();
  const wish = 'How do I tell my flatmate that she is too loud?';
  const reply = 'Pick a calm moment, and name one evening.';
  // The staff table is open before the task exists, so the later click on its row also shows that
  // the row arrives without a reload.
  await open(page, '/tasks');
  await expect(page.getByRole('table')).toBeVisible();

  const ines = await newDevice({ reducedMotion: 'reduce', viewport: { width: 390, height: 844 } });
  await openMorningChat(ines, cloud);
  await page.clock.setSystemTime(inBerlin('06T08:00'));
  await button(ines, 'good').click();
  await expect(button(ines, 'Easy Write')).toBeVisible();
  await answer(ines, 'help');
  await expect(ines.getByText(HELP_QUESTION).first()).toBeVisible();
  await answer(ines, wish);
  // The message is saved as an array of texts, and its `intentClass` may follow later; polling
  // waits for both before the chat is finished.
  await expect
    .poll(() => cloud.collection('messages'))
    .toContainEqual(expect.objectContaining({ text: [wish], intentClass: expect.any(String) }));
  await button(ines, 'Sound and settings').click();
  await tile(ines, 'Finish').click();

  await cell(page, wish).click();
  await expect(page.getByText('Username: Ines Duarte')).toBeVisible();
  await expect(card(page, 'Failure Reason')).toHaveCount(0);
  await panel(page, 'See Dialogue');
  await expect(page.getByRole('list', { name: 'Transcript' })).toContainText(wish);
  const question = page.getByRole('listitem').filter({ hasText: HELP_QUESTION });
  await question.first().getByRole('button', { name: 'Update utterance questions' }).click();
  await expect(dialog(page, 'Update utterance questions')).toContainText(HELP_QUESTION);
  await page.goBack();
  const said = page.getByRole('listitem').filter({ hasText: wish });
  await said.getByRole('button', { name: 'Add Intent training data' }).click();
  await expect(dialog(page, 'Add Intent training data')).toContainText(/Resp: \w.*2\. \w/);
  await page.goBack();
  await panel(page, 'Add News / In-App-Notes');
  await page.getByPlaceholder('Send private message').fill(reply);
  await button(page, 'Send message').click();
  await expect(page.getByPlaceholder('Send private message')).toHaveValue('');

  await ines.goto('/#/support');
  await tile(ines, /^Messages and Notes.*1 unread/).click();
  await expect(ines.getByText(reply).first()).toBeVisible();
  await ines.close();

  // The row goes, the inspector stays, and so a slip can be undone.
  const task = page.getByRole('switch', { name: 'openTask' });
  for (const rows of [0, 1, 0]) {
    await task.click();
    await expect(cell(page, wish)).toHaveCount(rows);
  }
});

test('staff say why a chat failed, while another moves from bucket to bucket', async ({ page, cloud }) => {
  // Written twice under one id with a different `phase`, so the same chat is first absent from the
  // running tab and then appears in it while the page stays open.
  const chat = {
    userId: sixChats.uid,
    coachId: 'agent',
    dialogueType: 'priming',
    createdAt: START,
    title: 'Cut short',
  };
  await cloud.put({ 'dialogues/live': { ...chat, phase: 'session_requested' } });
  await open(page, '/dialogues');
  await tab(page, /^running \(/).click();
  await expect(cell(page, 'Cut short')).toHaveCount(0);
  await cloud.put({ 'dialogues/live': { ...chat, phase: 'running' } });
  await cell(page, 'Cut short').click();
  await expect(cell(page, 'Sam***')).toBeAttached();

  // The second round opens the saved choice again and ticks 'other' beside it; had the form
  // started empty, the first reason would be missing from the stored list below.
  for (const reason of ['A: Bad Follow-up', 'other']) {
    await button(page, 'Edit/Change Failure Reason').click();
    await page.getByRole('checkbox', { name: reason, exact: true }).check();
    await button(page, 'Save').click();
    await expect(card(page, 'Failure Reason')).toContainText(reason);
  }
  await expect
    .poll(() => cloud.document('dialogues/live'))
    .toMatchObject({ analyzed: true, teamAnalysisFailure: ['A: Bad Follow-up', 'other'] });

  const goals = page.getByRole('list', { name: 'Follow ups' }).getByRole('listitem');
  await panel(page, 'Priorities');
  await expect(goals).toHaveCount(3);
  // The first attempt is declined and the second agreed to, so three follow ups become two; a
  // deletion that ignored the answer would leave one.
  await goals.first().getByRole('button', { name: 'Delete' }).click();
  await button(page, 'Disagree').click();
  await goals.first().getByRole('button', { name: 'Delete' }).click();
  await button(page, 'Agree').click();
  await expect(goals).toHaveCount(2);
  await button(page, 'Close dialog').click();

  await button(page, 'Show Failed').click();
  await tab(page, 'A: Bad Follow-up').click();
  await expect(cell(page, 'Sam***')).toBeVisible();
  await pick(page, 'User level', 'Pro Users');
  await pick(page, 'Program', 'Lead Through Change');
  // Anchored at the start, since '10 Most Recent Dialogues' would otherwise pass for 0.
  await expect(page.getByRole('heading', { name: /^0 Most Recent Dialogues/ })).toBeVisible();
  await expect(button(page, 'Show Failed')).toBeVisible();
});

test('staff change a person, send the password mail, and learn how a deletion has ended', async ({
  page,
  cloud,
}) => {
  await cloud.change(`users/${staff.uid}`, { userBatch: 'office' });
  await cloud.change(`users/${sixChats.uid}`, { userBatch: 'office' });
  await open(page, '');
  await tab(page, 'office (2)').click();
  // Needs a person's record open with its 'Admins' panel collapsed. The email is compared before
  // agreeing, so a mix-up of people stops the test first; the outcome is left to the caller,
  // because one call is refused and the other succeeds.
  async function agreeToDelete({ email }: typeof staff) {
    await panel(page, 'Admins');
    await button(page, 'Delete User').click();
    await expect(dialog(page, 'Really delete the user?')).toContainText(email);
    await button(page, 'Agree').click();
  }

  await cell(page, 'tes****').click();
  await panel(page, 'See info');
  await button(page, 'Edit/Change Roles:').click();
  await expect(page.getByRole('combobox', { name: 'roles 2' })).toBeDisabled();
  await pick(page, 'Add to roles', 'COACHEE');
  await button(page, 'Save').click();
  await expect
    .poll(() => cloud.document(`users/${staff.uid}`))
    .toMatchObject({ roles: ['default', 'ADMIN', 'TEAM', 'COACHEE'] });
  await agreeToDelete(staff);
  await expect(page.getByRole('alert')).toHaveText(
    'The user was not deleted. The data of staff accounts cannot be deleted.',
  );
  await button(page, 'Close dialog').click();

  await cell(page, 'sam****').click();
  await panel(page, 'Alerts and Chats');
  await button(page, 'Chats').click();
  await expect(dialog(page, 'AI Chats').getByRole('button', { name: / of 5$/ })).toHaveCount(6);
  await page.goBack();
  await panel(page, 'Admins');
  // Two quick clicks must give one mail: the outbox is matched against a list of one entry, and a
  // second mail would fail its length.
  await button(page, 'Send Password Reset').dblclick();
  await expect(page.getByText(`on its way to ${sixChats.email}`)).toBeVisible();
  expect(await cloud.outbox()).toMatchObject([{ to: sixChats.email }]);

  // Collapses the panel again, because `agreeToDelete` can open only a collapsed one.
  await tile(page, 'Admins').click();
  await agreeToDelete(sixChats);
  await expect(page.getByText('The user was deleted.')).toBeVisible();
  expect(await cloud.document(`users/${sixChats.uid}`)).toBeUndefined();
});

/** Adds a thousand people, and lets the request for the second page meet its `fate`. */
async function withSecondPage(page: Page, cloud: Cloud, fate: (route: Route) => Promise<void>) {
  const early = Array.from({ length: 1000 }, (_, index) => [
    `users/early-${index}`,
    { journeyStartedAt: new Date(0), userBatch: 'early', dialogueCounter: index },
  ]);
  await cloud.put(Object.fromEntries(early));
  // A query that carries a `startAt` cursor asks for a further page and meets `fate`; a first
  // page, or a request without a body, goes through untouched.
  await page.route('**/documents:runQuery*', (route) =>
    route.request().postData()?.includes('startAt') ? fate(route) : route.continue(),
  );
}

test('a further page leaves the tab, the order and the place in the table as they are', async ({
  page,
  cloud,
}) => {
  // The promise runs its callback at once, so `release` is the real resolver before any route
  // waits on `held`. The second page then stays back until the tab, sort order and scroll position
  // have been chosen.
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  await withSecondPage(page, cloud, (route) => held.then(() => route.continue()));
  await open(page, '/users');
  await tab(page, 'topActiveChatters').click();
  await button(page, 'Chats').click();
  const scroller = page.getByTestId('virtuoso-scroller');
  // The rows are measured after they are drawn, and until then there is nothing to scroll.
  await expect.poll(() => scroller.evaluate((element) => element.scrollHeight)).toBeGreaterThan(5000);
  await scroller.evaluate((element) => element.scrollTo({ top: 4000 }));
  // Shows that the further page is still held back; had it arrived already, the checks after
  // `release` would prove nothing about its effect.
  await expect(tab(page, 'early (1000)')).toHaveCount(0);

  release();
  await expect(tab(page, 'early (1000)')).toBeVisible();
  await expect(tab(page, 'topActiveChatters')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('columnheader', { name: 'Chats' })).toHaveAttribute('aria-sort', 'ascending');
  await expect(scroller).toHaveJSProperty('scrollTop', 4000);
});

test('a list whose later page fails says so, and is loaded again', async ({ page, cloud }) => {
  await withSecondPage(page, cloud, (route) => route.abort());
  await open(page, '/users');
  await expect(page.getByRole('alert')).toContainText('The list and its figures are incomplete');
  await tab(page, 'wave-2 (50)').click();

  // The abort must be lifted first, or the retry would fail in the same way.
  await page.unrouteAll();
  await button(page, 'Try again').click();
  await expect(tab(page, 'early (1000)')).toBeVisible();
  await expect(tab(page, 'wave-2')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('alert')).toHaveCount(0);
});

/** Has the rules refuse what is asked of these collections, by sending it on to one that they do not know. */
async function closeOff(page: Page, stream: 'Listen' | 'Write', collections: string[]) {
  // Bodies are URL-encoded, so 'documents%2Fdialogues%2Fx' becomes 'documents%2Fclosed%2Fx', and a
  // queried `collectionId` is changed likewise. The lookahead asks for an encoded slash or quote
  // after the name, so 'users' would not match within 'usersFollowUps'. An entry may itself hold
  // '%2F' and an id, to close a single record.
  const names = new RegExp(`(documents%2F|collectionId%22%3A%22)(${collections.join('|')})(?=%2)`, 'g');
  await page.route(`**/${stream}/channel*`, (route) =>
    route.continue({ postData: route.request().postData()?.replace(names, '$1closed') }),
  );
}

test('failed reads can be tried again, and refused writes are told', async ({ page, cloud }) => {
  const told = (text: string | RegExp) => expect(page.getByText(text)).toBeVisible();
  async function tryAgain(what: string) {
    await page.getByRole('alert').filter({ hasText: what }).getByRole('button').click();
  }
  await cloud.put({
    'dialogues/task': {
      userId: sixChats.uid,
      coachId: 'agent',
      createdAt: START,
      openTask: true,
      askHelp: 'Where do I begin?',
      wordCollection: { intents: { greet: 1 } },
      contentSelection: [{ title: 'Withdrawn', contentId: 'withdrawn' }],
    },
    'messages/said': { userId: sixChats.uid, dialogueId: 'task', createdAt: START, text: ['Hello there'] },
  });
  await open(page, '/dashboard');
  // A route touches only requests sent after it is set, so reads are closed before the page that
  // makes them is opened.
  await closeOff(page, 'Listen', ['dialogues']);
  await page.goto('/#/admin/feedbacks');
  await expect(tab(page, '(?)')).toHaveCount(5);
  await page.goto('/#/admin/tasks');
  await told('The tasks could not be loaded.');
  await page.unrouteAll();
  await tryAgain('The tasks');

  // One person's record is closed and not the whole of `users`, so other records there, such as
  // that of the signed-in staff, stay readable.
  await closeOff(page, 'Listen', [`users%2F${sixChats.uid}`, 'usersFollowUps', 'messages']);
  await cell(page, 'Where do I begin?').click();
  await told('The user could not be loaded.');
  await panel(page, 'Priorities');
  await told('The follow ups could not be loaded.');
  await panel(page, 'See Dialogue');
  await told('The transcript could not be loaded.');
  await page.unrouteAll();
  // From below, since what arrives moves all that follows it.
  for (const what of ['The transcript', 'The follow ups', 'The user']) await tryAgain(what);
  await told('Hello there');

  // Still in force during the deletion further down, where messages can be removed but writes to
  // `dialogues` are refused.
  await closeOff(page, 'Write', ['dialogues', 'usersFollowUps']);
  await page.getByRole('switch', { name: 'openTask' }).click();
  await told('Your change was not saved.');
  await expect(page.getByRole('switch', { name: 'openTask' })).toBeChecked();
  await button(page, 'Delete').first().click();
  await button(page, 'Agree').click();
  await told('Your change could not be saved.');
  await expect(button(page, 'Delete')).toHaveCount(3);
  await pick(page, 'Intent', 'greet');
  await button(page, 'Add the intent to Withdrawn').click();
  await told('The intent was not added.');
  await button(page, 'Close dialog').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // The messages go first, so this deletion breaks off halfway.
  await page.goto('/#/admin/users');
  await cell(page, 'sam****').first().click();
  await panel(page, 'Admins');
  await pressAndAgree(page, 'Delete User');
  await told(/The user was not deleted.*may be gone already/);
  expect(await cloud.document('messages/said')).toBeUndefined();
});

test('the few chats that the device holds are not counted as the newest of all', async ({ page }) => {
  await open(page, '/tasks');
  await expect(page.getByRole('table')).toBeVisible();
  await page.goto('/#/admin/dialogues');
  // Takes the first figure that the heading shows, since a wrong early count could be corrected
  // before an ordinary check looks. Until the heading appears the function gives undefined, which
  // keeps the wait going.
  const firstShown = await page.waitForFunction(
    () => /(\d+) Most Recent Dialogues/.exec(document.body.textContent)?.[1],
  );
  // The crowd alone has held 40 chats, and a handful of them are tasks.
  expect(Number(await firstShown.jsonValue())).toBeGreaterThan(40);
});

test('records that hold the wrong things take no page down', async ({ page, cloud }) => {
  // Turning this into text throws, as its `toString` is no function, and read as a time its
  // `seconds` lie far beyond what a Date can hold.
  const odd = { toString: 1, seconds: 1e300 };
  // Turns 'title phase' into { title: odd, phase: odd }.
  const oddIn = (fields: string) => Object.fromEntries(fields.split(' ').map((field) => [field, odd]));
  const marks = { coachId: 'agent', createdAt: START, vote: 'down', openTask: true };
  // 'constructor' is a name that plain objects inherit, so a lookup by batch can find a function
  // where no entry exists. The ids with slashes would, if put into a document path, point to a
  // different depth.
  await cloud.put({
    'users/mallory': {
      ...oddIn(
        'username email timezone news ctaText roles programs groups onboardingResponses lastEngagement dialogueCounter',
      ),
      userBatch: 'constructor',
      journeyStartedAt: 'today',
    },
    'dialogues/odd': {
      ...marks,
      ...oddIn('title phase askHelp feedback dialogueType teamAnalysisFailure'),
      userId: 'mallory',
      dialogueStats: { counterQuestions: odd },
      wordCollection: { keys: { a: 1 }, intents: { greet: 1 } },
      contentSelection: [null, { title: 'Astray', contentId: 'a/keyWords/b', overlap_length: odd }],
    },
    'messages/odd': {
      ...oddIn('intentUser intentClass buttons'),
      userId: 'mallory',
      dialogueId: 'odd',
      createdAt: START,
      text: 'Still legible',
    },
    'dialogues/unsubscribed': { ...marks, userId: `unsubscribe:${firstDay.uid}`, feedback: 'Too many mails' },
    'dialogues/astray': { ...marks, userId: 'unsubscribe:a/accounts/b' },
  });

  await open(page, '/users');
  await tab(page, 'constructor (1)').click();
  await cell(page, 'Browser').click();
  await panel(page, 'See info');
  await expect(page.getByText('User ID: mallory')).toBeVisible();
  await button(page, 'Close dialog').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.goto('/#/admin/feedbacks');
  // The part after 'unsubscribe:' is the person's id, so this entry leads to a known record
  // although the whole string is not that id.
  await cell(page, 'Too many mails').click();
  await expect(page.getByText('Username: Ines Duarte')).toBeVisible();
  await button(page, 'Close dialog').click();
  await tab(page, /^Negative/).click();
  await cell(page, 'unsubscribe:a/accounts/b').click();
  await expect(page.getByText('There is no record of this user.')).toBeVisible();
  await button(page, 'Close dialog').click();

  await cell(page, 'mallory').click();
  await panel(page, 'See Dialogue');
  // The text is stored as a plain string here, not as an array, and must still be shown.
  await expect(page.getByText('Still legible')).toBeVisible();
  await expect(page.getByText('Reflection started')).toBeVisible();
  const articles = page.getByRole('list', { name: 'Recommended articles' });
  // The null entry is passed over, the unusable `overlap_length` reads 'n/a', and an article id
  // with slashes gets no button.
  await expect(articles).toContainText('Astray - (Score: n/a');
  await expect(articles.getByRole('button')).toHaveCount(0);
});
