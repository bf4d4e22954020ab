/*
 * Drives the editors of a page built for these tests in a real browser, and checks what they leave
 * in the cloud. The page is built before the tests run, and before each one the record at
 * SAMPLE_PATH is set back to the sample, so no test builds on another's changes. A test opens an
 * editor by its title, works in it as a person would, saves, and compares the stored record with
 * the expected one. Network failures are staged by taking the context offline or by routes that
 * answer in place of the server.
 */
import { expect, type Page } from '@playwright/test';
import { buildEditorsPage, EDITORS_FOLDER } from '../bench/editorsPage/build';
import { SAMPLE, SAMPLE_PATH } from '../bench/editorsPage/sample';
import { type Cloud, test } from './support/journey';
import { picture } from './support/picture';

// One after the other, since they share one build of their page.
test.describe.configure({ mode: 'default' });
test.use({ appFolder: EDITORS_FOLDER });
test.beforeAll(async () => void (await buildEditorsPage()));
test.beforeEach(async ({ page, cloud }) => {
  // The record is written before the page opens, so the editors start from the sample.
  await cloud.put({ [SAMPLE_PATH]: SAMPLE });
  await page.goto('/');
});

/**
 * Without a document the sample itself is returned, so callers need not handle a missing record.
 */
const stored = async (cloud: Cloud) => (await cloud.document<typeof SAMPLE>(SAMPLE_PATH)) ?? SAMPLE;
/**
 * Of several buttons with the same name the last in document order is taken, which favours a
 * dialog added after the page.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
const edit = (page: Page, title: string) => button(page, `Edit/Change ${title}`).click();

/**
 * Returns once no dialog is visible. The tests read the record right after this without polling,
 * so they rely on a dialog staying open until its value is stored.
 */
async function save(page: Page, name = 'Save') {
  await button(page, name).click();
  await expect(page.getByRole('dialog')).toBeHidden();
}

async function choose(page: Page, list: string, option: string) {
  await page.getByRole('combobox', { name: list, exact: true }).click();
  await page.getByRole('option', { name: option, exact: true }).click();
}

test('values are chosen on cards and in dialogs', async ({ page, cloud }) => {
  await page.getByRole('switch', { name: 'Public' }).click();
  await button(page, 'inactive').click();

  await edit(page, 'Weekday');
  // This option takes the key out of the record altogether, which is why the end of the test asks
  // that there is no "day".
  await choose(page, 'day', '---REMOVE---');
  await save(page);

  await edit(page, 'Few options');
  await page.getByRole('checkbox', { name: 'Option 1', exact: true }).uncheck();
  await page.getByRole('searchbox', { name: 'filtervalue' }).fill('Option 12');
  // The next step checks a box without naming it, so the filter must first have narrowed the list
  // to that one.
  await expect(page.getByRole('checkbox')).toHaveCount(1);
  await page.getByRole('checkbox').check();
  await save(page);

  await edit(page, 'Days');
  // In a list the same option drops the entry. What is added afterwards goes to the end, hence
  // "holiday" and then "tue".
  await choose(page, 'days 1', '---REMOVE---');
  await choose(page, 'Add to days', 'Tuesday');
  await save(page);

  await edit(page, 'Features');
  await choose(page, 'Show badges', 'No');
  await save(page);

  await edit(page, 'Colour');
  await page.getByRole('slider', { name: 'Hue' }).click();
  await save(page);

  await edit(page, 'Custom keys');
  // The code becomes part of the key: NEW ends up under team_NEW, beside the team_OLD that was
  // there.
  await page.getByLabel('Add code').fill('NEW');
  await save(page);
  await expect(page.getByText('Set New Key Parameter')).toBeVisible();

  const record = await stored(cloud);
  expect(record).not.toHaveProperty('day');
  // The editor stores capitals, so the sample is raised to capitals too. Otherwise a mere change
  // of case would pass for a new colour.
  expect(record.color).not.toBe(SAMPLE.color.toUpperCase());
  // Objects may hold more keys than are listed here, but arrays must match entry by entry, so a
  // leftover option or day fails.
  expect(record).toMatchObject({
    public: true,
    status: 'inactive',
    few: ['withdrawn', 'option_12'],
    days: ['holiday', 'tue'],
    features: { darkmode: true, gamification: false },
    color: expect.stringMatching(/^#[\dA-F]{6}$/),
    custom: { team_OLD: { code: 'OLD' }, team_NEW: { code: 'NEW' } },
  });
});

test('a text that waits for the connection takes no further keys, and is stored when it is back', async ({
  page,
  cloud,
  context,
}) => {
  await edit(page, 'Texts');
  const title = page.locator('[role=dialog] input').first();
  await title.fill('Sent Later');
  await context.setOffline(true);
  // Enter asks to save while there is no connection, so from here the value is waiting.
  await title.press('Enter');
  await expect(title).not.toBeFocused();
  // The force option skips Playwright's check that the field can take a click, so the attempt is
  // made even on a blocked one.
  await title.click({ force: true });
  await page.keyboard.type('lost');
  await expect(title).toHaveValue('Sent Later');

  await context.setOffline(false);
  // Nothing is pressed again: the waiting save has to finish by itself.
  await expect(page.getByRole('dialog')).toBeHidden();
  expect((await stored(cloud)).title).toBe('Sent Later');
});

test('a picture is checked, uploaded and taken over', async ({ page, cloud }) => {
  await edit(page, 'Picture');
  const file = page.getByLabel('Image file');
  // Name and type claim a PNG, but the bytes are plain text, so only a look at the content can
  // refuse it.
  await file.setInputFiles({ name: 'notes.png', mimeType: 'image/png', buffer: Buffer.from('no picture') });
  await expect(page.getByText('This file is not a picture.')).toBeVisible();
  // A single pixel more in height is enough to count as not square, and it keeps the upload
  // disabled.
  await file.setInputFiles(await picture(page, 40, 41));
  await expect(page.getByText('File does not have a square format')).toBeVisible();
  await expect(button(page, 'Upload')).toBeDisabled();

  await file.setInputFiles(await picture(page, 40, 40));
  // This route serves one request only, so the next attempt is not refused by it.
  await page.route('**/v0/b/**', (route) => route.fulfill({ status: 403 }), { times: 1 });
  await button(page, 'Upload').click();
  await expect(page.getByText('The upload failed.')).toBeVisible();
  // The file arrives, and the answer is lost.
  await page.route('**/v0/b/**', (route) => route.fetch().then(() => route.abort()), { times: 1 });
  // One press has to do, although its first answer is cut off: the route is then used up, and
  // further requests get through.
  await button(page, 'Upload').click();
  await save(page, 'Take over new picture');

  expect((await stored(cloud)).url).toMatch(/content%2Feditors-sample%2Furl_\d+_40x40_noise\.png/);
  // A picture that fails to load has a natural width of 0, so 40 proves that the stored address
  // delivers it.
  await expect(page.getByRole('img', { name: 'url' })).toHaveJSProperty('naturalWidth', 40);
});

test('rich text is disarmed, stays as it is until it is edited, and keeps its formatting', async ({
  page,
  cloud,
}) => {
  // The source cannot load, so the handler would run if this markup ever became live in the page.
  const text = `<img src="x" onerror="throw new Error('ran')">${SAMPLE.text}`;
  await cloud.change(SAMPLE_PATH, { text });
  await expect.poll(async () => (await stored(cloud)).text).toBe(text);
  await page.reload();
  const widget = page.getByRole('textbox', { name: 'text', exact: true });

  await edit(page, 'Article');
  await widget.click();
  await button(page, 'Takeover changes').click();
  await save(page);
  // Taking over without an edit leaves the text exactly as it was, handler included. Cleaning it
  // here would change records that somebody merely opened.
  expect((await stored(cloud)).text).toBe(text);

  await edit(page, 'Article');
  await button(page, 'Variant 1').click();
  // The click puts the cursor into this paragraph, and the indent and alignment apply to where the
  // cursor is.
  await widget.getByText('Second').click();
  await button(page, 'Indent').click();
  await button(page, 'Alignment').click();
  await page.getByRole('menuitem', { name: 'Center' }).click();
  // The menu had the focus. Keys go to whatever holds it, so typing must wait until the text has
  // it back.
  await expect(widget).toBeFocused();
  await page.keyboard.press('End');
  await page.keyboard.type(' thoughts');
  await save(page);
  expect(await stored(cloud)).toMatchObject({
    text: '<p style="text-align: center; margin-left: 20px">Second thoughts</p>',
    textWordCount: 4,
  });
});

test('every editor in which nothing was changed closes at once', async ({ page }) => {
  const pencils = page.getByRole('button', { name: /^Edit\/Change / });
  // Unlike an expectation, all() does not wait. On a page still loading it could return an empty
  // list, and the loop would test nothing.
  await expect(pencils.first()).toBeVisible();
  for (const pencil of await pencils.all()) {
    await pencil.click();
    await expect(page.getByRole('dialog')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toBeHidden();
  }
});

test('a click beside a rich text, Escape and a reload drop nothing that has been written', async ({
  page,
  cloud,
}) => {
  const widget = page.getByRole('textbox', { name: 'text', exact: true });
  const warning = page.getByText('not saved yet');

  await edit(page, 'Article');
  await widget.fill('An evening');
  await page.mouse.click(5, 5);
  await expect(warning).toBeVisible();
  // Writing on clears the warning, so when it shows again below, Escape must have caused it.
  await widget.fill('An evening of writing');
  await expect(warning).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(warning).toBeVisible();
  // The wait begins before the reload, or the question could come and go unnoticed.
  const question = page.waitForEvent('dialog');
  // The timer lets evaluate return first. A direct reload would interrupt the very call that
  // started it.
  await page.evaluate(() => setTimeout(() => location.reload()));
  expect((await question).type()).toBe('beforeunload');
  // Dismissing means staying on the page, so the text is still there to be saved.
  await (await question).dismiss();

  await save(page);
  expect((await stored(cloud)).text).toBe('<p>An evening of writing</p>');
});

test('a picture of megabytes is made small enough for its text, and can be cropped and resized', async ({
  page,
  cloud,
}) => {
  await edit(page, 'Article');
  const inserted = page.locator('.tiptap img[src]');
  await page.locator('input[type=file]').setInputFiles(await picture(page, 1200, 1200));
  await expect(inserted).toHaveJSProperty('naturalWidth', 512);

  await inserted.click();
  await button(page, 'Edit image').click();
  // The suggested crop is about 70 percent of each side: 512 gives 358. After saving, 358 gives
  // 251, which shows that the first crop was applied.
  await expect(page.getByText('358 × 358 px')).toBeVisible();
  await button(page, 'Save').click();
  await expect(page.getByText('251 × 251 px')).toBeVisible();
  await page.getByRole('tab', { name: 'Resize' }).click();
  // Only the width is entered. The height of 100 expected below has to follow from the square
  // shape.
  await page.getByLabel('Width').fill('100');
  await button(page, 'Save').click();
  await button(page, 'Close').click();
  await expect(inserted).toHaveJSProperty('naturalHeight', 100);
  await save(page);
  expect((await stored(cloud)).text).toContain('<img src="data:image/jpeg');
});

test('responses are generated and moved', async ({ page, cloud }) => {
  await cloud.put({ 'agent_responses/sibling': { intent: 'inform_challenge_sample', responses: ['Oh.'] } });
  // Handed out in order: the first request fails, the second brings a sentence.
  const replies = [{ status: 500 }, { json: ['Bravo!'] }];
  await page.route('**/generate_sentences', (route) => route.fulfill(replies.shift()));

  await edit(page, 'Responses');
  // Never confirmed, only typed. Saving still takes it in, without its outer spaces and after the
  // generated sentence.
  await page.getByPlaceholder('Add New').fill(' Typed ');
  await button(page, 'Generate sentences').click();
  await expect(page.getByText('No text could be generated.')).toBeVisible();
  await button(page, 'Generate sentences').click();
  await expect(page.getByRole('textbox', { name: '2.' })).toHaveValue('Bravo!');

  await page.getByRole('checkbox', { name: 'Move response 0' }).check();
  // No record has the intent that this target leads to, so the move is refused. The sibling put
  // above serves the second target.
  await choose(page, 'Target', 'Question');
  await button(page, 'Move Response to:').click();
  await expect(page.getByText('Not intent with class: question_conclusions_sample')).toBeVisible();
  await choose(page, 'Target', 'Challenge / Negative Short');
  await button(page, 'Move Response to:').click();
  await save(page);

  expect(await cloud.document('agent_responses/sibling')).toMatchObject({ responses: ['Oh.', 'Well done!'] });
  expect((await stored(cloud)).responses).toEqual(['That sounds like a good day.', 'Bravo!', 'Typed']);
});
