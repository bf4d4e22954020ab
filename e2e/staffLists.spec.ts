/*
 * Works through the staff pages for errors, programs, badges, articles, questions and categories,
 * mostly where records are odd or actions are repeated. The tests put records straight into the
 * cloud or make them through the forms, act in the page, and then check the screen, the stored
 * document or both. Double clicks stand where a second click must not store a second record.
 */
import { expect } from '@playwright/test';
import { DEMO_PROJECT } from '@/core/demoProject';
import { test } from './support/journey';
import { picture } from './support/picture';
import { button, card, choose, pressAndAgree } from './support/screen';
import { addRecord, closeEditor, edit, editTexts, openRow, row, signInAsStaff, tab } from './support/staff';

test('the error log keeps its order, survives odd entries, and is worked by keyboard', async ({
  page,
  cloud,
}) => {
  // `source` and `errorMessage` are `unknown` so that maps can be stored where the page would
  // expect texts.
  const entry = (source: unknown, day: string, errorMessage: unknown) => ({
    source,
    errorMessage,
    createdAt: new Date(day),
  });
  // `constructor` is also a property that plain objects inherit, so grouping by a bare object
  // lookup would trip over it. The entry called `foreign` belongs to another program and must not
  // be counted: three entries have this source, yet the tab says 2.
  await cloud.put({
    'appErrors/april': entry('constructor', '2030-04-10', 'Second'),
    'appErrors/january': entry('constructor', '2030-01-10', { nested: 'First' }),
    'appErrors/foreign': { ...entry('constructor', '2030-02-10', 'Hidden'), program: '#ELSEWHERE' },
    'appErrors/long': entry('x'.repeat(3000), '2030-05-10', 'Long'),
    'appErrors/odd': entry({ a: 1 }, '2030-05-10', 'Odd'),
  });
  await signInAsStaff(page, '/admin/content_flags');
  await expect(tab(page, '{"a":1}')).toBeVisible();
  // A long source is cut to 57 characters and three dots, 60 in all, from the 3000 that are
  // stored.
  await expect(tab(page, `${'x'.repeat(57)}...`)).toBeVisible();
  await expect(page.getByRole('tab', { selected: true })).toHaveText('constructor (2)');
  // Until a heading is clicked, no column claims to be sorted.
  await expect(page.locator('[aria-sort]')).toHaveCount(0);

  await button(page, 'Date').click();
  // This one arrives after the sort was chosen and must fall into place by its date: January,
  // April, August.
  await cloud.put({ 'appErrors/august': entry('constructor', '2030-08-10', 'Third') });
  await expect(row(page, 'constructor')).toHaveText([/First/, /Second/, /Third/]);

  // Enter on the row has to open the same dialog as a click would.
  await row(page, 'First').press('Enter');
  await expect(page.getByRole('dialog')).toContainText('Error: {"nested":"First"}Details: ""');
  await button(page, 'Delete').click();
  await expect(row(page, 'constructor')).toHaveText([/Second/, /Third/]);
});

test('the add form keeps its entries until they are stored, and stores them once', async ({
  page,
  cloud,
}) => {
  await signInAsStaff(page, '/admin/leadership_programs');
  await button(page, 'Add a new category (only masters)').click();
  await page.getByLabel('1. Title').fill('A Night Owl');
  await choose(page, '3. Select program', 'default');
  await button(page, 'Save').click();
  // The second value is still empty here. The dialog stays open after each refusal, so the title
  // and program filled in above are not entered again.
  await expect(page.getByRole('alert')).toHaveText('All three values have to be defined to add a category');

  await page.getByLabel('2. ').fill('pathfinder');
  await button(page, 'Save').click();
  await expect(page.getByRole('dialog').getByRole('alert')).toContainText('"pathfinder" is taken already.');

  await page.getByLabel('2. ').fill('Owl');
  // The second click falls while the first may still be storing. The one-element array at the end
  // of the test fails if two records with the value `Owl` exist.
  await button(page, 'Save').dblclick();
  await expect(page.getByRole('status')).toHaveText('Added category');
  await tab(page, 'default').click();
  await expect(row(page, 'Text: A Night Owl')).toHaveText([/value: Owl/]);
  const selves = await cloud.collection('leadership_programs');
  expect(selves.filter(({ value }) => value === 'Owl')).toMatchObject([{ active: false, group: [] }]);
});

test('a new badge opens without a name, and what is typed or said stays with its badge', async ({
  page,
  cloud,
}) => {
  await signInAsStaff(page, '/admin/badges');
  await addRecord(page, 'Night Owl', 'Tess');
  await openRow(page, '---undefined---', 'Night Owl');
  // A slash parts the segments of a Firestore path, so `night/owl` cannot be used in a document's
  // id, and the copy is refused.
  await page.getByLabel('Label').fill('night/owl');
  await page.getByLabel('Target').fill('007');
  await button(page, 'Duplicate Badge').click();
  await expect(page.getByRole('alert')).toHaveText('Original data missing for a copy');
  await page.getByLabel('Label').fill('night_owl');
  await button(page, 'Duplicate Badge').click();
  await expect(page.getByRole('main').getByRole('status')).toHaveText('Copied badge inactive');

  // The id is made of label and target, with the target read as a number: `night_owl` and `007`
  // give `night_owl_7`. The label typed for the first badge must not show up in the editor of this
  // one.
  await row(page, 'night_owl_7').click();
  await expect(page.getByLabel('Label')).toBeEmpty();
  await pressAndAgree(page, 'Delete Badge');
  await expect(page.getByRole('main').getByRole('status')).toHaveText('Deleted Badge');
  expect(await cloud.document('badges/night_owl_7')).toBeUndefined();

  await page.goto('/#/admin/badges/demo-draft');
  await editTexts(page, 'Parent Badge', { parent: 'total_points_25' });
  expect(await cloud.document('badges/demo-draft')).toMatchObject({ parent: 'total_points_25' });
});

test('an article is previewed safely, approved by its actions, and copied inactive', async ({
  page,
  cloud,
}) => {
  // The image cannot load, so its handler would run and throw if the preview kept it.
  const text = '<p>Breathe out.</p><img src="x" onerror="throw new Error(\'ran\')">';
  const article = { title: 'Pause', text, active: true, tags: ['calm'], leadership_category: 'own' };
  await cloud.put({ 'contents/pause': article });
  await signInAsStaff(page, '/admin/contents');
  await openRow(page, 'own', 'Pause');
  await expect(page.getByRole('complementary', { name: 'Preview' })).toContainText('Breathe out.');
  await button(page, 'View Content').click();
  await expect(page.getByRole('dialog', { name: 'Preview' })).toContainText('Breathe out.');
  // The preview dialog is closed by going back in the history, which must lead to the same editor
  // again.
  await page.goBack();

  await edit(page, 'Follow up actions', () => page.getByPlaceholder('Add New').fill('I will pause.'));
  // Nobody has touched this switch: adding an action is what turns it on.
  await expect(card(page, 'Confirm clean labels, actions, summaries.').getByRole('switch')).toBeChecked();
  await button(page, 'Duplicate into an article copy').dblclick();
  await expect(page.getByText('Copied content without tags and status inactive')).toBeInViewport({
    ratio: 1,
  });
  await closeEditor(page);

  await row(page, 'COPY: Pause').click();
  await expect(page.getByRole('switch', { name: 'Active in the app' })).not.toBeChecked();
  // The note belongs to the article that was copied and must not follow into the editor of the
  // copy.
  await expect(page.getByText('Copied content')).toHaveCount(0);
  const copies = (await cloud.collection('contents')).filter(({ title }) => title === 'COPY: Pause');
  // One element means one copy despite the double click. It takes over the text and the new action
  // but loses the tag `calm`.
  expect(copies).toMatchObject([{ text, tags: [], actions: ['I will pause.'] }]);
});

test('a question takes a picture, and keeps a weight that its editor does not offer', async ({
  page,
  cloud,
}) => {
  await signInAsStaff(page, '/admin/questionnaires');
  await openRow(page, 'default', 'Personality Test');
  await closeEditor(page);
  await row(page, 'On a menu').click();

  const pictureCard = card(page, 'Optional: Picture for Question');
  await pictureCard.getByRole('button', { name: 'Edit/Change' }).click();
  await page.getByLabel('Image file').setInputFiles(await picture(page, 40, 40));
  await button(page, 'Upload').click();
  await button(page, 'Take over new picture').click();
  // The natural width comes from the loaded file, so 40 shows that the uploaded picture is on
  // display and not a placeholder or a broken link.
  await expect(pictureCard.getByRole('img')).toHaveJSProperty('naturalWidth', 40);

  await edit(page, 'Factor (default: 6) (if reverse: -6)', async () => {
    // 12.5 is not among the steps the editor offers, yet it must be shown. Going to 6 and back
    // proves that it stays choosable after another value was picked.
    await expect(page.getByRole('combobox', { name: 'Openness' })).toHaveText('12.5');
    await choose(page, 'Openness', '6');
    await choose(page, 'Openness', '12.5');
    await choose(page, 'Neuroticism', '3');
  });
  expect(await cloud.document('questionnaireSets/big-five-01')).toMatchObject({
    imageUrl_question: expect.stringContaining('questions%2Fbig-five-01_question'),
    pointsScaleLikert: { O: 12.5, N: 3 },
  });
});

test('staff can open and switch off what a creator has stored with maps in place of texts', async ({
  page,
  cloud,
}) => {
  // Turning this map into a string throws, as its `toString` is no function and `valueOf` gives
  // back the object. Any part that renders it unguarded therefore fails.
  const map = { toString: 1 };
  const edition = DEMO_PROJECT.brandedEditions.northlight.code;
  await cloud.put({
    'leadership_categories/odd': {
      value: 'odd',
      text: map,
      backgroundColor: map,
      program: edition,
      active: true,
    },
    'leadership_qualities/odd': { value: 'odd', text: map, category: 'odd', program: edition, active: true },
    'contents/odd': {
      title: 'Odd',
      subtitle: map,
      contentVotes: map,
      textWordCount: map,
      leadership_category: 'odd',
      utteranceClass: ['b'],
      utteranceDescriptions: { utter: [map, 'b'], response: [map, map] },
      active: true,
    },
  });
  await signInAsStaff(page, '/admin/contents');
  await openRow(page, 'odd', 'Odd');
  // Just one part of the editor may give up. The others have to go on working and show the map as
  // JSON.
  await expect(page.getByText('This part cannot be shown')).toHaveCount(1);
  await expect(card(page, 'Add AI labels')).toContainText('{"toString":1}');
  await expect(card(page, 'Leadership category/topic (priority/balance/...)')).toContainText(
    '{"toString":1}',
  );
  await closeEditor(page);

  await page.goto('/#/admin/leadership_categories');
  await openRow(page, edition, 'value: odd');
  // Switching off is what staff need most with such a record, so it must work although `text` and
  // `backgroundColor` are maps.
  await page.getByRole('switch', { name: 'active', exact: true }).click();
  await expect.poll(() => cloud.document('leadership_categories/odd')).toMatchObject({ active: false });
});

test('a row keeps the focus when another arrives above it', async ({ page, cloud }) => {
  const entry = (errorMessage: string, day: string) => ({
    source: 'Chat',
    errorMessage,
    createdAt: new Date(day),
  });
  await cloud.put({ 'appErrors/b': entry('Chosen', '2030-04-10') });
  await signInAsStaff(page, '/admin/content_flags');
  await tab(page, 'Chat').click();
  await row(page, 'Chosen').focus();

  await cloud.put({
    'appErrors/a': entry('Before', '2030-01-10'),
    'appErrors/c': entry('After', '2030-08-10'),
  });
  // Either date order will do, as the chosen row lies between January and August both ways. One of
  // the two new rows thus arrives above it, which is the case that could cost it the focus.
  await expect(row(page, 'Chat')).toHaveText([/Before|After/, /Chosen/, /Before|After/]);
  await expect(row(page, 'Chosen')).toBeFocused();
});

test('on a phone the tab that opens stands whole in sight, and an arrow leads to the others', async ({
  page,
}) => {
  await signInAsStaff(page, '/admin/dashboard');
  // A change of the hash alone would keep the document. Leaving for a blank page makes the next
  // address load afresh, at the phone's width from the start.
  await page.goto('about:blank');
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto('/#/admin/utterances');
  await expect(page.locator('.MuiTabScrollButton-root').first()).toBeVisible();
  // The ratio tolerates a sliver of 2% being cut off, but not a tab half hidden behind an arrow.
  await expect(page.getByRole('tab', { selected: true })).toBeInViewport({ ratio: 0.98 });
});
