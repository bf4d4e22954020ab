/*
 * Plays staff who write, move, copy and switch off the coach's lines, and checks what reaches the
 * store and Maya's chat. Staff work on the main page, while Maya speaks on a device of her own, on
 * a day that is given by its number. An edit therefore has to be seen as saved before she starts,
 * or her chat could still draw on the old lines. Many saves are double clicks, followed by a count
 * of the stored lines, to show that one action writes one line.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page } from '@playwright/test';
import type { UtteranceRecord } from '@/core/data/records/training';
import { mayaSays } from './support/chat';
import { type Cloud, signIn, test, WIDE } from './support/journey';
import { button, card, dialog, press } from './support/screen';

test.use({ viewport: WIDE, contextOptions: { reducedMotion: 'reduce' } });

/**
 * A line that stands in utter_ask_awareness from the start. Several tests find it by this text and
 * the first one rewrites it, so each test needs data of its own.
 */
const STANDING = 'What pulls your attention away most often?';
/**
 * Maya says this on both days of the first test. On the first it leads to the rewritten question,
 * on the second to another of the same class.
 */
const PLAIN = 'The bus takes about an hour';

/**
 * Each class is a document with its lines in a collection below it, so moving a line to another
 * class means that it leaves one collection and appears in another.
 */
const linesOf = (cloud: Cloud, utteranceClass: string) =>
  cloud.collection<UtteranceRecord>(`agent_utterances/${utteranceClass}/utterances`);

/**
 * Signs staff in and ends at the rows of the focus module, one card for each class. The editing
 * tests start from here.
 */
async function openFocus(page: Page) {
  await signIn(page, DEMO_PEOPLE.staff);
  await page.goto('/#/admin/utterances');
  await expect(page.getByText('Choose a module')).toBeVisible();
  await page.getByRole('tab', { name: 'priority' }).click();
  await press(page, 'Edit focus');
}

/**
 * Opens the editor of the first line whose name contains the text. What comes back is a locator,
 * looked up anew at each use, so it still works after the dialog was closed and opened again for
 * another line.
 */
async function edit(page: Page, utteranceClass: string, text: string) {
  await card(page, utteranceClass).scrollIntoViewIfNeeded();
  await press(page.getByRole('article', { name: text }).first(), 'Edit');
  return dialog(page, /^Modify Question\/Comment/);
}

test("a rewritten question is asked in Maya's next chat, and no longer once it is switched off", async ({
  page,
  cloud,
  newDevice,
}) => {
  // Triples the time limit, as two whole chats run within this test.
  test.slow();
  const question = 'Where does your mind go when it wanders?';
  await openFocus(page);
  const editor = await edit(page, 'utter_ask_awareness', STANDING);
  await press(editor, 'Edit/Change Text & Explanation');
  await page.getByLabel('Text or Question').fill(question);
  await page.getByLabel('Explanation or Inspiration').fill('It goes to what matters.');
  await page.getByRole('button', { name: 'Buttons/Answers' }).click();
  // Typed key by key, so a field that lost its focus while it is being filled would end up with
  // only part of the words.
  await page.getByLabel('Button 5').pressSequentially('To the things I have put off');
  await press(page, 'Save');
  // The new text on the card shows that the change was taken over. Only then may Maya's chat
  // begin.
  await expect(card(page, 'Text & Explanation')).toContainText(question);

  const maya = await mayaSays(newDevice, cloud, '06', PLAIN);
  await expect(maya.getByText(question)).toBeVisible();
  // String() lets messages without a text pass through the filter as no match.
  const asked = async () =>
    (await cloud.collection('messages')).filter(({ text }) => String(text).includes(question));
  await expect
    .poll(() => cloud.collection('dialogues'))
    .toContainEqual(expect.objectContaining({ currentExplanation: 'It goes to what matters.' }));
  // The list must match in length too, so the question was asked exactly once. The button's title
  // keeps the first 16 characters and adds three dots, while its payload carries the whole answer.
  expect(await asked()).toMatchObject([
    {
      buttons: expect.arrayContaining([
        { title: 'To the things I ...', payload: 'To the things I have put off' },
      ]),
    },
  ]);
  await maya.context().close();

  // A question that was just asked would rest anyway, so it gets new words as it is switched off.
  await press(editor, 'Edit/Change Text & Explanation');
  await page.getByLabel('Text or Question').fill('Is this one still asked?');
  await press(page, 'Save');
  await press(editor, 'inactive');
  // Maya may only come back once the store has the line as inactive, or she could still be asked
  // it.
  await expect
    .poll(() => linesOf(cloud, 'utter_ask_awareness'))
    .toContainEqual(expect.objectContaining({ status: 'inactive', author: ['Velmo', 'Tess Nakamura'] }));

  const later = await mayaSays(newDevice, cloud, '07', PLAIN);
  const awareness = async () =>
    (await cloud.collection('messages')).filter(({ utteranceClass }) =>
      String(utteranceClass).includes('utter_ask_awareness'),
    );
  await expect(later.getByRole('group', { name: 'Quick actions' })).toBeAttached();
  const { currentDialogue } = (await cloud.document(`users/${DEMO_PEOPLE.user.uid}`)) ?? {};
  // First a question of this class must have arrived in her current dialogue. Without that, the
  // check below would pass simply because nothing had been asked yet.
  await expect.poll(awareness).toContainEqual(expect.objectContaining({ dialogueId: currentDialogue }));
  expect(JSON.stringify(await awareness())).not.toContain('still asked');
});

test('a question from the wizard follows up its topic, also after it has been moved to another class', async ({
  page,
  cloud,
  newDevice,
}) => {
  test.slow();
  const question = 'What holds your family together when it gets hard?';
  await openFocus(page);
  await press(await edit(page, 'utter_ask_awareness', STANDING), 'Find utterance');
  const finder = dialog(page, 'Update utterance questions');
  await expect(finder.getByRole('article')).toHaveCount(1);
  await press(finder, 'Train Question');

  // Both scripted answers of the parser are failures, so nothing is sorted automatically. The
  // topic and the kind of question are then chosen by hand with the radio buttons.
  await cloud.scriptAgents({ parser: [{ status: 500 }, { status: 500 }] });
  await page.getByPlaceholder('New coaching question').fill(question);
  await expect(finder.getByRole('alert')).toContainText('The parser did not answer.');
  await press(finder, 'Go');
  await page.getByRole('radio', { name: 'People > Family' }).first().check();
  await page.getByRole('radio', { name: 'Response Question > Background/Context' }).check();
  await press(finder, 'Edit/Change Choose a Module');
  await page.getByRole('combobox', { name: 'Program' }).click();
  await page.getByRole('option', { name: 'Engagement' }).click();
  await page.getByRole('combobox', { name: 'Base Module' }).click();
  await page.getByRole('option', { name: 'Focus' }).click();
  await press(dialog(page, 'Change Module'), 'Save');
  // A double click must not store the question twice. The check of the saved lines below allows
  // for exactly one.
  await button(page, 'Save').first().dblclick();
  await expect(page.getByText('This question is (now) available.')).toBeVisible();
  // Finds the question within one class, so that it can be followed from its old class to the new
  // one.
  const saved = async (name: string) =>
    (await linesOf(cloud, name)).filter(({ template }) => template.text === question);
  await expect.poll(() => saved('utter_ask_habit_insight')).toMatchObject([{ leadership: ['asIntent'] }]);

  await page.getByRole('radio', { name: 'Response Question > Challenges' }).check();
  await press(finder, 'Modify');
  await expect(page.getByRole('heading', { name: /^utter_ask_challenges: \(/ })).toBeVisible();
  // The old class must have lost the line. A copy left behind would show the question in the chat
  // below even if the moved line were never used.
  await expect.poll(() => saved('utter_ask_habit_insight')).toEqual([]);

  // "family" is the topic that the question was given in the wizard, so it should now be followed
  // up with it.
  const maya = await mayaSays(newDevice, cloud, '06', 'family');
  await expect(maya.getByText(question)).toBeVisible();
});

test('a line that is made a follow-up of an intent is asked after it', async ({ page, cloud, newDevice }) => {
  test.slow();
  await signIn(page, DEMO_PEOPLE.staff);
  await page.goto('/#/admin/intents');
  await page.getByRole('tab', { name: 'inform_neutral_short' }).click();
  await page.getByRole('cell', { name: 'Family and friends: indicator' }).click();
  await press(page, 'Add follow-up questions');
  await press(page, 'Show Modules');
  await press(page, 'Show Section');
  await press(card(page, 'Clarification'), 'Show Items');
  // Written in capitals, although the line reads "Who in your team is on your mind?", so the
  // filter must ignore case.
  await page.getByPlaceholder('Filter Selection by Text').fill('WHO IN YOUR TEAM');
  await press(page, 'Find questions +');
  await press(page, 'Add this intent from follow-up list');
  // Waits until the link between line and intent is in force, before Maya speaks.
  await expect(page.getByRole('img', { name: 'Active, follows up this intent' })).toBeVisible();

  // What an analysis has said of a list is not said of a line.
  await page.getByRole('button', { name: /^Update.A\.I\./ }).click();
  await expect(page.getByText('Lines analysed')).toBeVisible();
  await press(page.getByRole('article').first(), 'Edit');
  await expect(button(page, 'Add Intent as Default')).toBeVisible();
  // The button above proves that the dialog has its content, so the missing words are not just
  // late.
  await expect(dialog(page, /^Manage Question/)).not.toContainText('Lines analysed');

  const maya = await mayaSays(newDevice, cloud, '06', 'family');
  await expect(maya.getByText('Who in your team is on your mind?')).toBeVisible();
});

test('an initial set is written once, and its questions stand whole at the head of their rows', async ({
  page,
  cloud,
}) => {
  await openFocus(page);
  const row = card(page, 'utter_ask_energy_level');
  // Measures where the first line of the row begins on the screen. It is a function, since the
  // first line is another one after the set was added.
  const leftEdge = async () => (await row.getByRole('article').first().boundingBox())?.x;
  const before = await leftEdge();

  // The second click must not write the set again, which the count of one line below makes sure
  // of.
  await button(page, 'Add Initial Program Set').dblclick();
  await expect(page.getByText('Added item: utter_ask_feedback')).toBeVisible();
  await expect(row.getByRole('article').first()).toContainText('How motivated are you to tackle Engagement');
  const written = await linesOf(cloud, 'utter_ask_energy_level');
  expect(written.filter(({ template }) => template.text.startsWith('How motivated'))).toHaveLength(1);
  // The new first line begins where the old one began, so the row has not been pushed sideways and
  // the question isn't cut off.
  expect(await leftEdge()).toBe(before);
});

test('a search finds words anywhere in the lines of all modules, and keeps them in its field', async ({
  page,
}) => {
  await openFocus(page);
  const field = page.getByRole('search').getByLabel('Search');
  // The capitals must not matter for the search, yet the field has to keep them and the space at
  // the end just as they were typed.
  await field.fill('STORY ');
  await press(page.getByRole('search'), 'Search');
  await expect(page.getByRole('article', { name: 'Which true story shows you at your best?' })).toBeVisible();
  // Without "exact", a longer name that contains these words would match as well.
  await expect(
    page.getByRole('article', { name: 'What is the story behind it?', exact: true }),
  ).toBeVisible();
  await expect(field).toHaveValue('STORY ');

  await field.fill('No such words');
  await press(page.getByRole('search'), 'Search');
  await expect(page.getByText('No line says this.')).toBeVisible();
  // Emptying the field is enough to bring the rows back; the search button isn't pressed again.
  await field.clear();
  await expect(card(page, 'utter_ask_energy_level')).toBeVisible();
});

test('staff add, move and replicate lines, each once and each on its own', async ({ page, cloud }) => {
  test.slow();
  await openFocus(page);
  await press(page, 'Add a new item');
  await page.getByLabel('Message').fill('What is left to say?');
  // The class becomes part of a storage path. This name would give
  // agent_utterances/a/utterances/b/utterances, a collection deeper down than that of any class,
  // so it must be refused.
  await page.getByLabel('Utterance Class').fill('a/utterances/b');
  await press(page, 'Save');
  await expect(page.getByRole('alert')).toContainText('cannot be the name of a class');
  await page.getByLabel('Utterance Class').fill('utter_ask_task');
  await button(page, 'Save').dblclick();
  await expect(page.getByText('Added item: utter_ask_task')).toBeVisible();
  await press(page, 'Cancel');
  // Holds for the double click above, and relies on the class having had no lines before.
  expect(await linesOf(cloud, 'utter_ask_task')).toHaveLength(1);

  const editor = await edit(page, 'utter_ask_task', 'What is left to say?');
  await editor.getByLabel('utter_class').fill('utter_ask_awareness');
  await button(page, 'Move to Class:').dblclick();
  await expect(editor).toContainText('Added item: utter_ask_awareness');
  // Once its line has moved away, the editor is left with an empty template.
  await expect(card(page, 'Text & Explanation')).toContainText('Empty Question Template');
  await press(editor, 'Close');
  // No target class was filled in this time, so the move must be refused with a message.
  await press(await edit(page, 'utter_ask_awareness', STANDING), 'Move to Class:');
  await expect(editor.getByRole('alert')).toHaveText('Please choose a target class');
  await press(editor, 'Close');

  await page.getByRole('button', { name: 'Replicate utter_ask_awareness' }).click();
  await page.getByRole('combobox', { name: 'Program' }).click();
  await page.getByRole('option', { name: 'steady_lead' }).click();
  await page.getByRole('combobox', { name: 'Module' }).click();
  await page.getByRole('option', { name: 'All Hands' }).click();
  await press(page, 'Replicate:');
  await expect(dialog(page, 'Replicate Row')).toContainText('Added item');
  // Keeps the lines of the target module, except those of one author, so that what remains are the
  // copies made just now.
  const copies = (await linesOf(cloud, 'utter_ask_awareness')).filter(
    ({ leadership, author }) => leadership?.[0] === 'all_hands' && author?.[0] !== 'Freya Lindqvist',
  );
  // Sorted, because the order in the store is of no concern. The line that was moved before is
  // among them, and each line appears once.
  expect(copies.map(({ template }) => template.text).sort()).toEqual([
    'Are you focused?',
    'What is left to say?',
    STANDING,
  ]);
});
