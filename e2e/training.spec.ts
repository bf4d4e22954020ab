/*
 * Follows texts from the chat to the staff who sort them, and back to the parser as examples of an
 * intent. The tests act on the admin pages and then read the stored records, because a page can
 * show a change before it is saved. The helpers build on each other: `openIntents` shows the list,
 * `openIntent` one intent, `openList` one of its cards. `holdParser` lets a test decide when a
 * reading arrives. Each test has a cloud of its own, so none relies on what another stored.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page, type Route } from '@playwright/test';
import type { IntentRecord } from '@/core/data/records/training';
import { inBerlin, START } from './support/calendar';
import { mayaSays } from './support/chat';
import { type Cloud, signIn, test, WIDE } from './support/journey';
import { button, dialog, press } from './support/screen';

test.use({ viewport: WIDE });

const FOCUS = 'inform_failurereason_work_focus';
const stored = (cloud: Cloud, name = FOCUS) => cloud.document<IntentRecord>(`agent_responses/demo-${name}`);
/**
 * Positions start at 0. The name matches in part, so in a list of more than ten, position 1 would
 * also find "Sentence 10", and Playwright refuses to act on two matches.
 */
const sentence = (page: Page, position: number) =>
  page.getByRole('textbox', { name: `Sentence ${position}` });

async function openIntents(page: Page) {
  await signIn(page, DEMO_PEOPLE.staff);
  await page.goto('/#/admin/intents');
  await page.getByRole('tab', { name: 'inform_negative_long' }).click();
}

const openIntent = (page: Page, title: string) =>
  page.getByRole('cell', { name: `${title}: failurereason` }).click();
const openList = (page: Page, title: string) =>
  page.getByRole('button', { name: `Edit/Change ${title}` }).click();

/** Keeps the parser's next request back, and gives it once it has come. */
async function holdParser(page: Page) {
  const held: Route[] = [];
  // A route that is neither continued nor fulfilled leaves its request open, which is what holds
  // it. Once `held` has its one entry, later requests pass straight through.
  await page.route('**/model/parse', (route) => (held.length > 0 ? route.continue() : void held.push(route)));
  // Returns a function instead of waiting here, because the request is set off only by steps the
  // test takes after the route is in place.
  return async () => {
    await expect.poll(() => held).toHaveLength(1);
    return held[0] as Route;
  };
}

test('what the parser could not place is taught by staff, and understood in the next chat', async ({
  page,
  cloud,
  newDevice,
}) => {
  // Triples the time limit, as two whole chats and the work of staff between them run in one test.
  test.slow();
  const words = 'My brain was a browser with forty tabs';
  // The key is the text without its spaces, so the test can name the record before the chat has
  // made it.
  const waiting = 'agent_trainingdata/Mybrainwasabrowserwithfortytabs';
  const response = 'Close thirty-nine of them.';
  const firstChat = await mayaSays(newDevice, cloud, '06', words);
  // The record must have arrived before the device is closed, since closing could cut off a write
  // that is still under way.
  await expect.poll(() => cloud.document(waiting)).toMatchObject({ text: words });
  await firstChat.context().close();

  // Here the accuracy is a string, while other tests store a number, so the list has to show both
  // kinds.
  await cloud.put({ 'agent_trainingdata/old': { text: 'Of old', accuracy: '0.4', createdAt: START } });

  await signIn(page, DEMO_PEOPLE.staff);
  await page.goto('/#/admin/training');
  await expect(page.getByText('Of old')).toBeVisible();
  await page.getByLabel('sub-intent').fill('conclusions_everyday');
  await press(page, words);
  await page.getByRole('radio', { name: 'reason', exact: true }).check();
  await page.getByRole('radio', { name: 'Negative (Detail)' }).check();
  await page.getByRole('combobox', { name: 'Select Intent' }).click();
  await page.getByRole('option', { name: 'Focus: failurereason' }).click();
  await press(page, '+default');
  await expect(page.getByText(`Added ${words} to (default) ${FOCUS}`)).toBeVisible();

  await press(page, `Open ${FOCUS}`);
  await openList(page, 'Responses of bot');
  await dialog(page, 'Change Setting').getByRole('textbox').first().fill(response);
  await press(page, 'Save');
  // Compares the whole list: with a single response stored, the second chat has no other sentence
  // to pick, and the text expected from it is certain.
  await expect.poll(async () => (await stored(cloud))?.responses).toEqual([response]);
  await page.goto('/#/admin/intents');

  // This sets the cloud's clock to 08:00 on the 7th, but only Maya's page moves along; the staff
  // page keeps its own time.
  const maya = await mayaSays(newDevice, cloud, '07', words);
  await expect(maya.getByText(response).first()).toBeVisible();
  // Maya has said these words twice. Only the message sent after the teaching may carry the
  // intent, so the count is 1 and not 2.
  await expect
    .poll(async () =>
      (await cloud.collection('messages')).filter(
        (message) => String(message.text) === words && message.intentClass === FOCUS,
      ),
    )
    .toHaveLength(1);
  // Asked after the second chat, so it covers two things: staff's sorting removed the text, and a
  // chat that understands it does not file it again.
  expect(await cloud.document(waiting)).toBeUndefined();
  await maya.context().close();

  await page.goto('/#/admin/intentstats');
  await page.getByRole('tab', { name: 'inform_negative_long' }).click();
  await page.getByRole('cell', { name: FOCUS }).click();
  await expect(dialog(page, 'Check Intent').getByText(words)).toBeVisible();
});

test('a check moves a false example aside, and "Save" keeps the typing without bringing it back', async ({
  page,
  cloud,
}) => {
  await cloud.change(`agent_responses/demo-${FOCUS}`, {
    examples: ['noise', 'I lost the thread #1', 'Typo'],
  });
  // The route must stand before the intent is opened, or the check's first request could slip past
  // it.
  const heldRequest = await holdParser(page);
  await openIntents(page);
  await press(page, 'Auto-Move Training Data');
  await openIntent(page, 'Focus');
  await openList(page, 'Training data examples: 83%');
  await page.getByRole('textbox').filter({ hasText: 'Typo' }).fill('a#bc');
  // Builds the paste by hand, so the system clipboard is not needed. It has to bubble, because
  // React listens at the root and not at the field.
  await page.getByLabel('add new').evaluate((field) => {
    const clipboardData = new DataTransfer();
    clipboardData.setData('text', '# Pasted\n\n# Too');
    field.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true }));
  });
  // Positions 0 to 2 are the three stored examples, so a field at 3 shows that the paste has been
  // taken in before more is typed.
  await expect(sentence(page, 3)).toBeVisible();
  await page.getByLabel('add new').fill('New');

  // Its own examples teach the parser, so the false reading is played.
  const reading = { intent: { name: 'chat', confidence: 0.9 }, intent_ranking: [], response_selector: {} };
  // The reading names `chat` instead of the intent being checked, so the held example counts as
  // false.
  await (await heldRequest()).fulfill({ json: reading });
  // One of three examples is read wrongly: 2 / 3 = 0.666…, kept as the string "0.67". The check
  // stores this itself, before "Save" is pressed.
  await expect.poll(async () => (await stored(cloud))?.accuracy?.examples).toBe('0.67');
  await press(page, 'Save');

  await expect(page.getByRole('heading', { name: 'Training data examples: 67%' })).toBeVisible();
  await expect
    .poll(() => stored(cloud))
    .toMatchObject({
      examples: ['I lost the thread #1', 'New', 'Pasted', 'Too', 'a', 'bc'],
      examplesFalse: expect.arrayContaining(['noise']),
      clean: false,
    });
});

test('a check ends with its editor, and leaves nothing in the next intent', async ({ page, cloud }) => {
  const heldRequest = await holdParser(page);
  await openIntents(page);
  await openIntent(page, 'Focus');
  await openList(page, 'Training data examples');
  const held = await heldRequest();
  await press(page, 'Cancel');
  await press(page, 'Close dialog');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // A check that went on would have sent its last entry by then.
  await page.clock.runFor(5000);
  // Let go only after the editor has closed, so that the reading comes too late for the check that
  // asked for it.
  await held.continue();
  // Waits until the late answer has fully arrived, so it has its chance to do harm before the next
  // intent opens. If the page gave the request up, `response()` is null and there is nothing to
  // wait for.
  await (await held.request().response())?.finished();

  await cloud.scriptAgents({ parser: [{ status: 422 }] });
  await openIntent(page, 'Career');
  await openList(page, 'Training data examples');
  await expect(page.getByRole('alert')).toContainText('The parser gave no answer for 1');
  // 0.83 is the share Focus had beforehand, so the abandoned check stored nothing. Career still
  // has none, as its own check ended without an answer.
  expect((await stored(cloud))?.accuracy?.examples).toBe('0.83');
  expect((await stored(cloud, 'inform_failurereason_work_career'))?.accuracy).toBeUndefined();
});

test('a move takes the ticked sentence alone, and leaves the unsaved edit of another', async ({
  page,
  cloud,
}) => {
  await openIntents(page);
  await openIntent(page, 'Focus');
  await openList(page, 'Auto training examples');
  await sentence(page, 0).fill('Edited');
  await press(page, 'inform_positive_long/inform_accomplishment_everyday');
  // The second click must not take another sentence along; the exact list compared below would
  // show it.
  await button(page, 'Move').dblclick();
  await expect(
    page.getByText('Added I love the quiet before nine to (default) inform_accomplishment_everyday'),
  ).toBeVisible();
  // The button is there only while a sentence is ticked, so its absence means the move has left no
  // tick behind.
  await expect(button(page, 'Move')).toBeHidden();
  await press(page, 'Save');

  await expect.poll(async () => (await stored(cloud))?.examplesAuto).toEqual(['Edited', 'noise']);
  expect((await stored(cloud, 'inform_accomplishment_everyday'))?.examples).toContain(
    'I love the quiet before nine',
  );
});

test('a new intent is opened at once, and takes waiting texts from the panel', async ({ page, cloud }) => {
  await openIntents(page);
  await press(page, 'Active');
  await expect(page.getByRole('columnheader', { name: 'Active' })).toHaveAttribute('aria-sort', 'descending');
  await press(page, 'Active');
  await press(page, 'Add a new intent set');
  await page.getByLabel('1. Title').fill('Commute: failurereason');
  await page.getByLabel('intent_name').fill('inform_failurereason_commute');
  // Author and sentiment are still open, so this first "Save" must be refused. The title and name
  // typed so far have to survive it, as they are not entered again.
  await press(page, 'Save');
  await expect(page.getByRole('alert')).toHaveText('All values have to be defined to add a content');
  await page.getByLabel('2. Author').fill('Tess');
  await page.getByRole('combobox', { name: '3. Select sentiment' }).click();
  await page.getByRole('option', { name: 'inform_negative_long' }).click();
  await press(page, 'Save');

  await openIntent(page, 'Commute');
  await press(page, 'Check training data');
  // Written in capitals to show that the filter ignores case: it still finds "It was a rough
  // commute".
  await page.getByPlaceholder('e.g. resilient').fill('COMMUTE');
  await press(page, 'Filter');
  await page.getByRole('checkbox', { name: 'Select It was a rough commute' }).check();
  await page.getByRole('radio', { name: 'past' }).check();

  // A search hides the ticked text, which then stays where it is.
  await page.getByPlaceholder('e.g. resilient').fill('bored');
  await press(page, 'Filter');
  // The number counts the texts that the filter shows, not the ticked ones. "bored" leaves one
  // text, and as that one is not ticked yet, "Move" is missing.
  await expect(page.getByText('Move check (1) items')).toBeVisible();
  await expect(button(page, 'Move')).toBeHidden();
  await page.getByRole('checkbox', { name: 'Select I am bored' }).check();
  await press(page, 'Move');
  await expect(page.getByText('Move check (0) items')).toBeVisible();

  await page.getByPlaceholder('e.g. resilient').fill('commute');
  await press(page, 'Filter');
  // The tick has outlasted both the other search and the move of another text.
  await expect(page.getByRole('checkbox', { name: 'Select It was a rough commute' })).toBeChecked();
  await press(page, 'Move');
  await expect(page.getByText('Move check (0) items')).toBeVisible();
  await expect(button(page, 'Move')).toBeHidden();
  // Takes the place of the outer `stored` in this test. It finds the new record by the end of its
  // intent's name, so the test need not know the record's key.
  const stored = async () =>
    (await cloud.collection<IntentRecord>('agent_responses')).filter(({ intent }) =>
      intent.endsWith('commute'),
    );
  await expect.poll(stored).toMatchObject([
    {
      active: false,
      examplesPast: ['I am bored with all of it', 'It was a rough commute and I arrived annoyed'],
    },
  ]);
});

test('"ADD" says so when there is no connection, and then gives a text to its intent without moving the others', async ({
  page,
  cloud,
  context,
}) => {
  const words = 'We are moving house in spring';
  // The list puts the lowest accuracy first, so 0.1 brings this text to the top, where its removal
  // would shift the rows below.
  await cloud.change('agent_trainingdata/Wearemovinghouseinspring', { accuracy: 0.1 });
  await signIn(page, DEMO_PEOPLE.staff);
  await page.goto('/#/admin/training');
  const row = page.getByRole('row', { name: words });
  await expect(row).toBeVisible();
  // Reads six texts, so that when the first is gone the five behind it can be compared with the
  // new first five.
  const firstTexts = async () => (await page.locator('td:nth-child(3)').allTextContents()).slice(0, 6);
  const [weakest, ...others] = await firstTexts();
  expect(weakest).toBe(words);
  // The height is measured before the presses, so a message that pushed the table down would show
  // as a different number.
  const tableTop = async () => (await page.getByRole('columnheader', { name: 'Text' }).boundingBox())?.y;
  const top = await tableTop();

  await context.setOffline(true);
  await press(row, 'ADD');
  await expect(page.getByText('There is no connection. Please try again.')).toBeVisible();
  await context.setOffline(false);
  // The page learns of the connection through the browser, perhaps a moment after `setOffline`
  // returns; an earlier press could be refused again.
  await page.waitForFunction(() => navigator.onLine);

  await press(row, 'ADD');
  await expect(row).toBeHidden();
  await expect(page.getByText(`Added ${words}`)).toBeVisible();
  expect((await stored(cloud, 'inform_conclusions_everyday'))?.examples).toContain(words);
  expect(await tableTop()).toBe(top);
  expect((await firstTexts()).slice(0, 5)).toEqual(others);
});

test('a text that newer ones push out of the open list keeps its place and takes no press', async ({
  page,
  cloud,
}) => {
  // Accuracy and age rise together: Text 1 has 0.001 and is a second younger than `START`, Text
  // 101 has 0.101 and is 101 seconds younger. Text 1 is thus both the first row and the first to
  // be pushed out.
  const waiting = (number: number) => ({
    [`agent_trainingdata/text${number}`]: {
      text: `Text ${number}`,
      accuracy: number / 1000,
      createdAt: new Date(START.getTime() + number * 1000),
    },
  });
  await cloud.put(Object.assign({}, ...Array.from({ length: 100 }, (_, index) => waiting(index + 1))));
  await signIn(page, DEMO_PEOPLE.staff);
  await page.goto('/#/admin/training');
  const rows = page.locator('tbody tr');
  const texts = rows.locator('td:nth-child(3)');
  // Needs the exact name, or "Text 10" and "Text 100" would match as well.
  const oldest = rows.getByRole('button', { name: 'Text 1', exact: true });
  await expect(oldest).toBeEnabled();

  await cloud.put(waiting(101));
  await expect(oldest).toBeDisabled();
  expect((await texts.allTextContents()).slice(0, 3)).toEqual(['Text 1', 'Text 2', 'Text 3']);

  // Row 1 is Text 2, as rows count from 0. With it deleted, 100 texts remain, so Text 1 belongs to
  // the open list again and can be pressed.
  await press(rows.nth(1), 'DEL');
  await expect(texts.nth(1)).toHaveText('Text 3');
  await expect(oldest).toBeEnabled();
});

test('an AI label of an article tells what its intent is, and its response can be changed there', async ({
  page,
  cloud,
}) => {
  // The category "labelled" gives the article a tab of its own. Of its two labels, one has an
  // active intent and the other has none, so both answers of the info dialog can be seen.
  await cloud.put({
    'contents/labelled': {
      title: 'A labelled tip',
      category: 'tips',
      leadership_category: ['labelled'],
      createdAt: inBerlin('04T08:00'),
      utteranceDescriptions: { utter: [FOCUS, 'inform_failurereason_life_money'] },
    },
  });
  await signIn(page, DEMO_PEOPLE.staff);
  await page.goto('/#/admin/contents');
  await page.getByRole('tab', { name: 'labelled' }).click();
  await page.getByRole('cell', { name: 'A labelled tip' }).click();
  await press(page, 'Edit/Change Add AI labels');

  await press(page, 'Details of inform_failurereason_life_money');
  await expect(page.getByText('There is no active intent of the class')).toBeVisible();
  await press(dialog(page, 'Info about A.I. Intent'), 'Close dialog');

  await press(page, `Details of ${FOCUS}`);
  await page.getByRole('button', { name: 'Focus: failurereason' }).click();
  await openList(page, 'Affirmative response (past tense)');
  await page.getByPlaceholder('Add New').fill('That is over.');
  await press(page, 'Save');
  // Asks only that the new sentence is among the responses, so those already stored do not matter.
  await expect.poll(async () => (await stored(cloud))?.responsesPast).toContain('That is over.');
});
