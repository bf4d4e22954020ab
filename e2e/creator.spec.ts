/*
 * Follows what coaches and staff create from the editing tools to the people who meet it, and
 * checks the stored documents on the way. The long first test is one chain: its brand, program,
 * module and article are made in turn on one page, and two further devices then look at the result
 * from inside and outside the edition. The shorter tests start from seeded content and cover the
 * question pool, key words, domain requests, refused writes, the tagger and intents. TITLE, TEXT
 * and COMMITMENTS tie the steps together, and polling the cloud bridges the time until a change is
 * stored.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page } from '@playwright/test';
import { inBerlin } from './support/calendar';
import { answer, chooseTopic } from './support/chat';
import { openArticlesOf, openCreatorTool, pick, upload } from './support/creator';
import { type Cloud, signIn, test, travelTo, WIDE } from './support/journey';
import { signUpAsAda } from './support/onboarding';
import { article, button, card, choose, pressAndAgree, tab, tile } from './support/screen';
import { closeEditor, edit, editTexts, openRow, row, signInAsStaff } from './support/staff';

// Holds for the page of each test here. The guests in visit() are handed the same two settings by
// hand.
test.use({ viewport: WIDE, contextOptions: { reducedMotion: 'reduce' } });

/**
 * Gives undefined when no document has exactly this title, which is what the deletion test waits
 * for.
 */
const contentTitled = async (cloud: Cloud, title: string) =>
  (await cloud.collection('contents')).find((content) => content.title === title);

const TITLE = 'Guard Your Sleep';
/**
 * Later steps depend on these sentences. The commitments and conclusions to pick are taken from
 * them, and the staff test expects a question about leaving the phone in the kitchen. A change of
 * wording here has to be carried over to those places.
 */
const TEXT =
  'A tired leader makes every problem look larger. Sleep is the one piece of work that nobody can do for you, and its lack shows first in your patience. Leave your phone in the kitchen at night. Go to bed at the same time on most days. If you lie awake, write down what worries you. A steady rhythm does more for your sleep than any single long night. Your team notices the difference before you do.';
const COMMITMENTS = [
  'I will leave my phone in the kitchen at night.',
  'I will go to bed at the same time on most days.',
  'I will write down what worries me.',
];

/**
 * Expects the program to be open, and returns only when no dialog is left, so that the next call
 * can start from "Add Module" again.
 */
async function addModule(page: Page, title: string, subtitle: string, pillar: string, base: string) {
  await button(page, 'Add Module').click();
  await editTexts(page, 'Title of Module', { Title: title });
  await editTexts(page, 'Value Proposition for Module', { 'Sub-Title': subtitle });
  await edit(page, 'Choose the closest Base Module', async () => {
    // The words become a pattern as they are, so a name with signs such as "(" or "+" would have
    // to be escaped by the caller.
    await choose(page, 'Program', new RegExp(pillar));
    await choose(page, 'Base Module', new RegExp(base));
  });
  // Clicked twice in quick succession, as an impatient person would do it.
  await button(page, 'Create new Module').dblclick();
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

/**
 * Needs somebody signed in. It returns right after the click, so the caller has to wait for
 * results before concluding that something is missing.
 */
async function findInLibrary(page: Page, words: string) {
  await page.goto('/#/content');
  await button(page, 'Search the library').click();
  await page.getByRole('textbox', { name: 'Keywords' }).fill(words);
  await button(page, 'Search').click();
}

test('a coach builds an edition, and a newcomer with her code meets it', async ({
  page,
  cloud,
  newDevice,
}) => {
  // Triples the time limit, since all the steps below run within one test.
  test.slow();
  await test.step('she signs up and makes a brand', async () => {
    await page.goto('/#/creatorsignup');
    await button(page, 'Create Business Account').click();
    await page.getByPlaceholder('Name').fill('Carla Moreno');
    await page.getByPlaceholder('Email address').fill('carla@example.com');
    await page.getByPlaceholder('Password').fill('long enough');
    await tile(page, /Sign.up.for.free/).click();
    await page
      .getByRole('link', { name: /Creator/ })
      .first()
      .click();
    await page.getByLabel('Brand Name').fill('Rested Leaders');
    // This code returns throughout the test: in the choice of the brand, in the id and keys of the
    // stored article, and when the newcomer signs up.
    await page.getByLabel('Coach-Code for User Access').fill('#RESTEDLEAD');
    await button(page, 'Create').click();
    await expect(button(page, 'Request Domain')).toBeVisible();
    await tab(page, 'Articles & Videos').click();
    await expect(page.getByText('Before anything else')).toBeVisible();
  });

  await test.step('she makes a program with two modules, and activates it', async () => {
    await tab(page, 'Programs & Modules').click();
    await button(page, 'Create Program').click();
    await editTexts(page, 'Title of Program', { Title: 'Lead Rested' });
    await editTexts(page, 'Value Proposition for Program', { 'Sub-Title': 'Good days begin at night' });
    await choose(page, 'Select your brand', /#RESTEDLEAD/);
    await button(page, 'Create new Program').dblclick();
    await tile(page, 'Choose Lead Rested').click();
    // The program asks for two modules first, which is why both are added before it is activated.
    await expect(page.getByText('Add at least 2 modules')).toBeVisible();

    await editTexts(page, 'Short description of program', { Description: 'Sleep first, then lead.' });
    await edit(page, 'Icon background-color', () => page.getByLabel('Hex color').fill('#33518a'));
    await upload(page, 'Program icon (500x500px PNG transparent)', 100, 100);
    await upload(page, 'Standard image for articles (800x400px JPG/GIF)', 600, 200);
    await addModule(page, 'Night Shift', 'Sleep like a leader', 'Balance', 'Recovery');
    await addModule(page, 'Day Shift', 'Say no in time', 'Balance', 'Boundaries');
    await card(page, 'Activate the Program').getByRole('switch').click();
    await tab(page, 'Preview').click();
    // The pattern holds only if the modules stand in the order in which they were added.
    await expect(card(page, 'Program preview')).toContainText(/Night Shift.*Day Shift/);
  });

  await test.step('she writes an article, and picks from the proposals', async () => {
    await openArticlesOf(page, 'Lead Rested', 'Night Shift');
    await button(page, 'Create Article').dblclick();
    // A click fails when its locator matches several elements, so a second article made by the
    // double click would be noticed if it were in the list by now.
    await button(page, 'Edit Content').click();
    await editTexts(page, 'Title of Article (max. 40 characters, Capitalized Title)', { title: TITLE });
    await editTexts(page, 'Subtitle of Article (max. 80 characters, capitalized, no punctuation)', {
      subtitle: 'Rest is part of the job',
    });
    // The article has no text yet, so there is nothing to start the curation on. The button is
    // expected only after the text has been saved.
    await expect(button(page, 'Start AI Content Curation')).toHaveCount(0);
    await button(page, 'Edit/Change Article Rich Text Editor').click();
    await page.locator('.tiptap').fill(TEXT);
    // More than one "Save" may be on the page while the text editor is open. The last one is
    // meant.
    await button(page, 'Save').last().click();

    await button(page, 'Start AI Content Curation').click();
    // The proposals to pick from come out of this run, so the picking waits for its sixth and last
    // step.
    await expect(page.getByText('6/6 Finished adding AI labels')).toBeVisible();
    await pick(page, 'Select the 3 best matching commitments', COMMITMENTS);
    // Each pattern names a sentence of TEXT by its first words. The order of picking is not the
    // order in the text.
    await pick(page, 'Select the 3 best matching conclusions', [
      /^A tired leader/,
      /^A steady rhythm/,
      /^Sleep is/,
    ]);
    // Nobody has touched this switch: it has to be on as a result of the picks.
    await expect(page.getByRole('switch', { name: 'Approve Commitments' })).toBeChecked();
    await closeEditor(page);
    // The expected keys join the brand code with the first words of title and subtitle. "Lead
    // Rested" and "Good days begin at night" give RESTEDLEAD_lead_good, and "Night Shift" and
    // "Sleep like a leader" give RESTEDLEAD_night_sleep. Renaming the program or the module above
    // means changing these too.
    await expect
      .poll(() => contentTitled(cloud, TITLE))
      .toMatchObject({
        id: expect.stringMatching(/_RESTEDLEAD$/),
        leadership_category: 'RESTEDLEAD_lead_good',
        leadership_quality: ['RESTEDLEAD_night_sleep'],
        author: ['Carla Moreno'],
        validated: true,
      });
  });

  // Opens a device of its own, so that the coach stays signed in on hers, and sets it to eight in
  // the morning before anybody signs in there.
  async function visit() {
    const visitor = await newDevice({ viewport: WIDE, reducedMotion: 'reduce' });
    await travelTo(visitor, cloud, inBerlin('06T08:00'));
    return visitor;
  }

  await test.step('a newcomer chooses the program, reads the article and meets it in the chat', async () => {
    const ada = await visit();
    await signUpAsAda(ada, '#RESTEDLEAD');
    await button(ada, 'Skip').click();
    await tile(ada, 'I am busy right now').click();
    await tile(ada, 'Show Programs').click();
    await tile(ada, 'Choose Lead Rested').first().click();
    await tile(ada, 'Activate All Modules').last().click();
    // Both modules were activated together, and the one added first is expected to be the main
    // one.
    await expect(tile(ada, 'Choose Night Shift')).toHaveAccessibleDescription(/Main module/);

    await ada.goto('/#/content');
    await tile(ada, 'Choose Night Shift').click();
    await article(ada, TITLE).first().getByRole('button', { name: TITLE }).click();
    // Ties the coach's picks to the reader's view: each commitment chosen above has to stand in
    // the opened article.
    for (const commitment of COMMITMENTS)
      await expect(ada.getByRole('dialog').getByText(commitment)).toBeVisible();
    await closeEditor(ada);

    await ada.goto('/#/routine');
    await chooseTopic(ada, 'Night Shift');
    await button(ada, 'good').click();
    // The answer speaks of lost sleep, the subject of her article, so the chat has a reason to
    // bring it up.
    await answer(ada, 'I could not sleep and I am exhausted all day');
    await expect(ada.getByText(TITLE).first()).toBeAttached();
    await ada.close();
  });

  await test.step('somebody outside her edition sees none of it', async () => {
    const maya = await visit();
    await signIn(maya, DEMO_PEOPLE.user);
    await tile(maya, 'Show Programs').click();
    // A program that Maya may see has to appear first. Until the list is there, the absence of the
    // other would prove nothing.
    await expect(tile(maya, 'Choose Land the Job')).toBeVisible();
    await expect(tile(maya, 'Choose Lead Rested')).toHaveCount(0);
    // The words come from the module and the title of the coach, so a search that did not respect
    // the edition would bring her article up.
    await findInLibrary(maya, 'night shift sleep');
    await expect(maya.getByRole('article').first()).toBeVisible();
    await expect(article(maya, TITLE)).toHaveCount(0);
    await maya.close();
  });
});

test('a proposal that is taken into the question pool and activated there is asked by the bot', async ({
  page,
  cloud,
}) => {
  const question = 'When could you send your question a day before the meeting?';
  // Points the creator's account at the program and module of the article used below, so that "All
  // Hands" can be chosen as a topic in the chat.
  await cloud.change(`users/${DEMO_PEOPLE.creator.uid}`, {
    currentCategory: 'steady_lead',
    currentLeadershipQuality: 'all_hands.listening',
  });
  // The bot chooses by chance among the questions of a module, so the others are put aside.
  const lines = 'agent_utterances/utter_ask_awareness/utterances';
  for (const { id } of await cloud.collection(lines))
    await cloud.change(`${lines}/${id}`, { status: 'inactive' });

  await openCreatorTool(page);
  await openArticlesOf(page, 'Lead Through Change', 'All Hands');
  await article(page, 'Hear the Quiet Ones').getByRole('button', { name: 'Edit Content' }).click();
  await button(page, 'Advanced: AI Data Intents').click();
  await button(page, 'Manage Questions').click();
  await page.getByRole('group', { name: question }).getByRole('button', { name: '1. Thoughts' }).dblclick();
  await expect(card(page, 'Overview of questions proposed')).toContainText(question);
  for (const name of ['Show Modules', 'Show Section']) await button(page, name).click();
  await card(page, 'Awareness/Thoughts').getByRole('button', { name: 'Show Items' }).click();
  await button(page, 'Edit').click();
  await card(page, 'Active in the app').getByRole('button', { name: 'active', exact: true }).click();
  // String() makes a category stored as text and one stored as a list with a single entry compare
  // alike. The chat is opened only after an active question of this category is stored, and with
  // the others put aside the bot has this one to ask.
  await expect
    .poll(async () =>
      (await cloud.collection(lines)).filter(({ category }) => String(category) === 'steady_lead'),
    )
    .toContainEqual(expect.objectContaining({ status: 'active' }));

  await travelTo(page, cloud, inBerlin('06T08:00'));
  await page.goto('/#/routine');
  await chooseTopic(page, 'All Hands');
  await button(page, 'good').click();
  await answer(page, 'I had a calm start and I look forward to the day');
  await expect(page.getByText(question).first()).toBeVisible();
});

test('a request for a domain arrives in the inbox of the service', async ({ page, newDevice }) => {
  await openCreatorTool(page);
  await tab(page, 'Brand & App').click();
  await choose(page, 'Domain', 'my-coach.example');
  await button(page, 'Request Domain').dblclick();
  await expect(page.getByText('Request is sent!')).toBeVisible();

  // A second device lets the service read its inbox while the creator stays signed in on the
  // first.
  const service = await newDevice();
  await signIn(service, DEMO_PEOPLE.service);
  await service.goto('/#/support');
  await service.getByRole('tab', { name: /^Latest Messages/ }).click();
  await tile(service, 'Request exclusive domain').click();
  // The address is put together from the brand and the chosen domain: "northlight" before
  // "my-coach.example".
  await expect(
    service.getByRole('dialog').getByText('activate https://northlight.my-coach.example as our').first(),
  ).toBeVisible();
});

test("key words are added to an article's own, and a draft is deleted", async ({ page, cloud }) => {
  await openCreatorTool(page);
  await openArticlesOf(page, 'Lead Through Change', 'All Hands');
  await article(page, 'Hear the Quiet Ones').getByRole('button', { name: 'Edit Content' }).click();
  await button(page, 'Advanced: AI Data Intents').click();
  await button(page, 'Manage Keywords').click();
  // Nothing has been changed yet, so there is nothing to save.
  await expect(button(page, 'Save Updated Keywords')).toBeDisabled();
  await button(page, 'Found tags in text').click();
  await page.getByRole('checkbox', { name: 'agreement' }).check();
  await button(page, 'Save Updated Keywords').click();
  // The list must match in full: "agreement" has joined "all hands", which the article had before,
  // and nothing else has come in.
  await expect
    .poll(() => contentTitled(cloud, 'Hear the Quiet Ones'))
    .toMatchObject({ tags: ['agreement', 'all hands'] });
  await expect(page.getByRole('dialog', { name: 'Key Word Management' })).toHaveCount(0);
  await closeEditor(page);

  await article(page, 'A NEW ARTICLE TITLE').getByRole('button', { name: 'Edit Content' }).click();
  await button(page, 'Content Admin').click();
  await pressAndAgree(page, 'DELETE Article');
  // The count in the heading shows that the list has let go of the draft. The poll after it shows
  // that the document is gone as well.
  await expect(page.getByText('Articles/Content (3)')).toBeVisible();
  await expect.poll(() => contentTitled(cloud, 'A NEW ARTICLE TITLE')).toBeUndefined();
});

test('a refused program keeps its draft', async ({ page, cloud }) => {
  await openCreatorTool(page);
  await button(page, 'Create Program').click();
  await editTexts(page, 'Title of Program', { Title: 'Too Late' });
  await editTexts(page, 'Value Proposition for Program', { 'Sub-Title': 'Never Stored' });
  await choose(page, 'Select your brand', /#NORTHLIGHT/);
  // Taken away only after the form is filled in. The brand could still be chosen, but the account
  // no longer administers it when the program is to be stored.
  await cloud.change(`users/${DEMO_PEOPLE.creator.uid}`, { adminPrograms: ['#ANOTHERBRAND'] });
  await button(page, 'Create new Program').click();
  await expect(page.getByRole('alert').getByText('The program was not created.')).toBeVisible();
  await expect(card(page, 'Title of Program')).toContainText('Too Late');
});

test('staff start the tagger from their own editor, are offered its questions, and wait only on that item', async ({
  page,
  cloud,
}) => {
  // Two drafts that differ in nothing but their titles. One goes through the tagger, and the other
  // shows later that the waiting notice stays with its own item.
  const [title, text] = ['A Draft on Sleep', `<p>${TEXT}</p>`];
  const draft = { text, program: 'default', leadership_category: 'confidence', active: false };
  await cloud.put({
    'contents/sleep': { ...draft, title },
    'contents/naps': { ...draft, title: 'A Draft on Naps' },
  });
  await signInAsStaff(page, '/admin/contents');
  await openRow(page, 'confidence', title);
  await button(page, 'Generate labels and questions by AI').click();
  // The draft was stored with active: false, so the switch must have been turned on by the run.
  await expect(page.getByRole('switch', { name: 'Active in the app' })).toBeChecked();
  await expect(card(page, 'Active AI label tags')).toContainText('sleep: active');
  await button(page, 'Manage Questions').click();
  await expect(page.getByRole('group', { name: /leave your phone in the kitchen/ })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog', { name: 'Question Inspiration Pool' })).toHaveCount(0);

  // The local tagger answers at once, so the item is put back to where a slow one would leave it.
  const waiting = page.getByText('Please wait 2 minutes until data is generated!');
  // Makes sure that the notice is absent before the change, so that its appearance afterwards
  // comes from the change alone.
  await expect(waiting).toHaveCount(0);
  await cloud.change('contents/sleep', { analyzed: false });
  await expect(waiting).toBeVisible();
  await closeEditor(page);
  await row(page, 'A Draft on Naps').click();
  // Waits until the editor of the other item is open, as the notice would also be missing from an
  // editor not yet drawn.
  await expect(button(page, 'Manage Questions')).toBeVisible();
  await expect(waiting).toHaveCount(0);
});

test('staff give an intent to a proposed article', async ({ page, cloud }) => {
  const intent = 'inform_challenge_life_money';
  const tip = { program: 'default', category: 'tips' };
  // "Count to Ten" carries the intent already. "Keep the Receipt" shares only inform_rare with it,
  // and has to turn up among the proposed.
  await cloud.put({
    'contents/labelled': { ...tip, title: 'Count to Ten', utteranceClass: [intent, 'inform_rare'] },
    'contents/related': { ...tip, title: 'Keep the Receipt', utteranceClass: ['inform_rare'] },
    'agent_responses/money': {
      intent,
      class: intent,
      sentiment: 'inform_negative_short',
      active: true,
      tenses: ['default'],
      description: 'Money',
    },
  });
  await signInAsStaff(page, '/admin/intents');
  await openRow(page, 'inform_negative_short', intent);
  await button(page, 'Add content').click();
  await button(page, 'proposed').click();
  await button(page, 'Click to show content').click();
  await button(page, 'Add Intent (+)').click();
  await expect(button(page, 'Add Intent (+)')).toHaveCount(0);
  await expect(article(page, 'Keep the Receipt')).toBeVisible();

  await button(page, 'My Programs').click();
  await button(page, 'assigned').click();
  await card(page, intent).getByRole('button', { name: 'Click to show content' }).click();
  await article(page, 'Count to Ten').getByRole('button', { name: 'Remove Intent (-)' }).click();
  // One pattern in the array means exactly one article: the one added has stayed and the one
  // removed has gone.
  await expect(page.getByRole('article')).toHaveText([/Keep the Receipt/]);
  // Only the removed intent leaves the stored list. The other label of the article stays.
  await expect
    .poll(() => cloud.document('contents/labelled'))
    .toMatchObject({ utteranceClass: ['inform_rare'] });
});
