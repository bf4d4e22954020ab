// What staff make in their pages is what a person then meets.
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page } from '@playwright/test';
import { DEMO_PROJECT } from '@/core/demoProject';
import { answer, chooseTopic } from './support/chat';
import { arriveAsNewcomer, makeFirstCatalogue } from './support/firstCatalogue';
import { signIn, test, WIDE } from './support/journey';
import { button, card, choose, chooseFromMenu, tile } from './support/screen';
import {
  addRecord,
  closeEditor,
  edit,
  editChoice,
  editNumber,
  editTexts,
  openRow,
  row,
  signInAsStaff,
  switchOn,
  tab,
} from './support/staff';

/**
 * The label of the tab that holds records whose grouping field has not been set yet.
 */
const NO_GROUP = '---undefined---';

// The category has to exist before modules can be connected to it, and the modules before one can
// be the default start, so the editor of the category is opened twice.
test('staff make a program with two modules, and a person chooses it and chats on it', async ({
  page,
  cloud,
  newDevice,
}) => {
  test.slow();
  await signInAsStaff(page, '/admin/leadership_categories');
  await addRecord(page, 'A Green Thumb', 'garden');
  await openRow(page, 'default', 'A Green Thumb');
  await switchOn(page, 'active');
  await switchOn(page, 'public');
  await editChoice(page, 'Connected program for premium category', 'Life-Balance');
  await closeEditor(page);

  await page.goto('/#/admin/leadership_qualities');
  // `entries` counts from 0 while quality levels start at 1, so Sowing gets level 1 and Weeding
  // level 2.
  for (const [level, title] of ['Sowing', 'Weeding'].entries()) {
    await addRecord(page, title, title.toLowerCase());
    await openRow(page, NO_GROUP, title);
    // The row moves to another tab, and its editor stays.
    await editChoice(page, 'Leadership category/topic (priority/balance/...)', 'A Green Thumb');
    await editNumber(page, 'Quality Level within Program', level + 1);
    await switchOn(page, 'active');
    await closeEditor(page);
  }
  // Both modules have left the tab for ungrouped records and now stand under the value of their
  // category.
  await expect(tab(page, 'garden')).toHaveText('garden (2)');

  await page.goto('/#/admin/leadership_categories');
  await openRow(page, 'default', 'A Green Thumb');
  // The program is chosen first, then the module within it. Weeding is taken on purpose: as the
  // second level it would not be the start by mere order.
  await edit(page, 'Default Start Module', async () => {
    await choose(page, 'Program', /A Green Thumb/);
    await choose(page, 'initialLevelQuality', /Weeding/);
  });
  // Only the title changes. The modules stay connected, as they refer to the value `garden`.
  await editTexts(page, 'Title of category', { text: 'The Garden' });
  await closeEditor(page);
  await page.getByRole('link', { name: 'Go to App' }).click();
  await tile(page, 'Show Programs').click();
  await expect(tile(page, 'Choose The Garden')).toBeVisible();

  // The person has a browser of their own, so what they see comes from the cloud and not from the
  // staff's session.
  const person = await newDevice();
  await signIn(person, DEMO_PEOPLE.user);
  await tile(person, 'Show Programs').click();
  await tile(person, 'Choose The Garden').click();
  await tile(person, 'Activate All Modules').last().click();
  // The mark comes from the default start module that staff picked above.
  await expect(tile(person, 'Choose Weeding')).toHaveAccessibleDescription(/Main module/);
  await person.goto('/#/routine');
  await chooseTopic(person, 'Weeding');
  await answer(person, 'I want to clear the bed by the fence.');
  // The chat is stored under the module's value `weeding`, not its title. Polling is needed since
  // the document is written while the answer is being handled.
  await expect
    .poll(() => cloud.collection('dialogues'))
    .toContainEqual(expect.objectContaining({ currentLeadershipQuality: 'weeding', phase: 'running' }));
});

test('news and a tutorial reach people once staff have added them and switched them on', async ({
  page,
  newDevice,
}) => {
  await signInAsStaff(page, '/admin/news');
  await addRecord(page, 'The pool opens on Monday', 'Tess', 'REMOTECOACH');
  await openRow(page, 'REMOTECOACH', 'The pool opens on Monday');
  // The news is aimed at a role before it is switched on, so it never goes out without its
  // audience.
  await editChoice(page, 'targetRole', 'default');
  await switchOn(page, 'active');
  await closeEditor(page);

  await page.goto('/#/admin/tutorials');
  await addRecord(page, 'Swimming', 'Tess', 'tutorial');
  await tab(page, 'tutorial').click();
  // Inactive pages stand last.
  await button(page, 'Active').click();
  await row(page, 'Swimming').click();
  await editTexts(page, 'Intro section', { h1: 'Swimming', h2: 'Your first length' });
  await switchOn(page, 'active');
  await closeEditor(page);

  const person = await newDevice();
  await signIn(person, DEMO_PEOPLE.user);
  await expect(person.getByRole('article').filter({ hasText: 'The pool opens on Monday' })).toBeVisible();
  await chooseFromMenu(person, 'Me', 'Tutorial');
  await person.getByRole('tab', { name: 'Swimming' }).click();
  // The text may stand on the page more than once, and an expectation on a locator with several
  // matches would fail.
  await expect(person.getByText('Your first length').first()).toBeVisible();
});

test('on an empty project an ADMIN makes the first program, module and intent, and a newcomer starts with them', async ({
  page,
  cloud,
  newDevice,
}) => {
  test.slow();
  const { staff } = DEMO_PEOPLE;
  // Everything is cleared but one staff account, so whatever the newcomer meets later was made in
  // this test.
  await cloud.fixture({ clear: true, accounts: [staff] });
  await page.setViewportSize(WIDE);
  await signIn(page, staff);
  await expect(page.getByText('Please come back later.')).toBeVisible();
  // The role is granted behind the open page, and the test goes on without a new sign-in, so the
  // app has to pick up the change by itself.
  await cloud.change(`users/${staff.uid}`, { roles: ['ADMIN'] });
  await makeFirstCatalogue(page);
  const newcomer = await newDevice();
  await arriveAsNewcomer(newcomer);
  await tile(newcomer, 'Set Up').click();
  // At this point the first catalogue exists but no program to choose, so setting up ends in a
  // message instead of an empty page.
  await expect(newcomer.getByText('There is nothing to choose yet.')).toBeVisible();

  await page.goto('/#/admin/leadership_programs');
  await addRecord(page, 'Clear Head', 'clear_head');
  await openRow(page, 'default', 'Clear Head');
  await switchOn(page, 'Active in the app');
  await switchOn(page, 'Available as fallback for any Profile');
  await editChoice(page, 'Main connected category of program', 'Priorities');
  await closeEditor(page);
  await page.goto('/#/admin/tutorials');
  // Each feature name serves as the title of a tutorial and is then entered as its page feature,
  // which is what ties the text to a step of the set-up.
  for (const feature of ['chooseSelf', 'quality']) {
    await addRecord(page, feature, 'Tess', 'futureSelf');
    await openRow(page, 'futureSelf', feature);
    await edit(page, 'Page Features', () => page.getByRole('textbox').fill(feature));
    await switchOn(page, 'active');
    await closeEditor(page);
  }

  // The newcomer's page was opened before the program existed and is loaded again to start the
  // set-up with it.
  await newcomer.reload();
  await tile(newcomer, 'Clear Head').click();
  await button(newcomer, 'I am ready').click();
  await expect(tile(newcomer, 'Clear Head')).toBeVisible();

  await page.goto('/#/admin/intents');
  await button(page, 'Add a new intent set').click();
  await page.getByLabel('1. ').fill('Somebody is glad');
  await page.getByLabel('2. ').fill('Tess');
  await page.getByLabel('intent_name').fill('inform_sentiment_glad');
  await choose(page, '3. ', 'inform_positive_short');
  await button(page, 'Save').click();
  await expect(row(page, 'Somebody is glad')).toBeVisible();
});

/**
 * Adds one question and leaves its editor closed, ready for the next call. `score` runs after the
 * type is chosen, because the cards for points differ by type: a factor, rating points or one card
 * per response.
 */
async function addQuestion(page: Page, position: number, type: string, score: () => Promise<void>) {
  // A second question made by the double click would keep its first title, which the caller's
  // check for `NEW QUESTION` would find.
  await button(page, 'Add Question').dblclick();
  await editTexts(page, 'Title of (optional) and question', { question: `Patience, part ${position}` });
  await editNumber(page, 'Question number:', position);
  await editChoice(page, 'Assessment Variant', 'CUSTOM');
  await editChoice(page, 'Question response type', type);
  await score();
  await switchOn(page, 'Active in the app');
  await closeEditor(page);
}

test('staff make a questionnaire with a key of its own, and a person reads the score', async ({
  page,
  cloud,
  newDevice,
}) => {
  test.slow();
  // Its "#" becomes part of the key, and so of field paths.
  const edition = DEMO_PROJECT.brandedEditions.northlight.code;
  await signInAsStaff(page, '/admin/questionnaires');
  await addRecord(page, 'Patience Check', 'Tess', edition);
  await openRow(page, NO_GROUP, 'Patience Check');
  await editChoice(page, 'Content category (tips/quotes/...)', 'CUSTOM');
  // The code `pat` is joined to the edition's code with an underscore. This key names the result
  // texts and the points from here on.
  await editTexts(page, `Custom keys for program: ${edition}`, { 'Add 3 Character code': 'pat' });
  expect(await cloud.collection('questionnaires')).toContainEqual(
    expect.objectContaining({ custom: { [`${edition}_pat`]: { code: 'pat', item: 'custom' } } }),
  );
  // Texts are given for the top and the high range only; the score at the end must pick the high
  // one.
  await editTexts(page, `Result Text ${edition}_pat`, {
    'Add a. Title': 'Patience',
    'Add e. Top Insights': 'You can wait for anything.',
    'Add f. High Insights': 'You mostly keep calm.',
  });
  await switchOn(page, 'Active in the app');
  await closeEditor(page);

  await addQuestion(page, 1, 'likert', () => editChoice(page, 'Factor (default: 5) (if reverse: -5)', '5'));
  await addQuestion(page, 2, 'rating', () => editChoice(page, 'Rating Points:', '-1'));
  // Both options have to be stored before points can be given, as each option brings its own
  // response card.
  await addQuestion(page, 3, 'single', async () => {
    for (const option of ['I shout', 'I wait']) {
      await edit(page, 'Response Options', () => page.getByPlaceholder('Add New').fill(option));
    }
    await editChoice(page, "Response: 0 - 'I shout'", '-10');
    await editChoice(page, "Response: 1 - 'I wait'", '2');
    await edit(page, 'Response Options', () => page.getByRole('textbox', { name: 'I shout' }).clear());
    await expect(card(page, "Response: 0 - 'I wait'")).toContainText('_pat: 2');
  });
  await expect(row(page, 'NEW QUESTION')).toHaveCount(0);

  const person = await newDevice();
  // A different account is used here, since the questionnaire belongs to one edition.
  await signIn(person, DEMO_PEOPLE.creator);
  await person.goto('/#/stats');
  await person.getByRole('tab', { name: 'Assessments' }).click();
  await tile(person, /Patience Check/).click();
  await button(person, 'Start Assessment').click();
  // The full agreement counts 2 at factor 5, the slider's end 5 at factor -1, and the last answer
  // its own 2 points: 10 - 5 + 2 = 7. Ten thirds of that are 23.3, which gives 73.3 before
  // rounding.
  await button(person, 'Strongly agree').click();
  await person.getByRole('slider').press('End');
  await person.keyboard.press('Enter');
  await button(person, 'I wait').click();
  // 50 + (5 × 2 − 1 × 5 + 2) × 10 / 3, rounded up.
  await expect(card(person, 'Patience')).toContainText('74%You mostly keep calm.');
});
