/*
 * Drives the article library and the message feed in a browser, signed in as seeded demo people,
 * and checks both what the screen shows and what reaches the stored documents. Many tests go
 * through openLibrary, after which findAndOpen leaves one article open in the dialog that inDialog
 * looks into. Locators are resolved anew at each use, so one taken early still works after the
 * dialog closes or the page reloads. Where a test changes documents through cloud, the moment
 * counts: before the sign-in the page starts with them, later they reach it while it is open.
 */
import { contentId } from '@cloud/seed/contents/contentId';
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page } from '@playwright/test';
import { type Cloud, signIn, test } from './support/journey';
import { article } from './support/screen';

const { user: maya, sixChats: sam } = DEMO_PEOPLE;

const dialog = (page: Page) => page.getByRole('dialog', { name: 'Tips' });
const inDialog = (page: Page, name: string | RegExp) =>
  dialog(page).getByRole('button', { name, exact: true });

async function search(page: Page, words: string) {
  await page.getByRole('textbox', { name: 'Keywords' }).fill(words);
  // Without exact, "Search" would also match a longer name such as "Search the library".
  await page.getByRole('search').getByRole('button', { name: 'Search', exact: true }).click();
}

/**
 * Ends with the search field open, which search() and findAndOpen() need before they can fill it.
 */
async function openLibrary(page: Page, person: typeof maya) {
  await signIn(page, person);
  await page.goto('/#/content');
  await page.getByRole('button', { name: 'Search the library' }).click();
}

async function findAndOpen(page: Page, words: string, title: string) {
  await search(page, words);
  await article(page, title).getByRole('button', { name: title }).click();
}

/**
 * Reads the whole collection and keeps the entries whose message begins with the given words.
 * String() turns a missing message into "undefined", which drops out of the filter instead of
 * throwing.
 */
const pointsFor = async (cloud: Cloud, start: string) =>
  (await cloud.collection('insightsEngagement')).filter(({ message }) => String(message).startsWith(start));

test('a person finds an article of another module, reads it, answers, keeps it and makes a goal of it', async ({
  page,
  cloud,
}) => {
  const title = 'A Ladder of Small Dares';
  await openLibrary(page, maya);
  await findAndOpen(page, 'fear', title);

  // The folded text hides the field of its question.
  await inDialog(page, 'Next idea').press('Tab');
  await expect(inDialog(page, '1 min read')).toBeFocused();
  await inDialog(page, 'Read more').click();
  // Used again after the dialog was closed and after the reload, where it finds the group of the
  // newly opened dialog.
  const question = dialog(page).getByRole('group', { name: 'What stands at the top' });
  await question.getByRole('textbox').fill('Giving a talk');
  await question.getByRole('button', { name: 'Send message' }).click();
  await expect(question.getByRole('img', { name: 'Saved' })).toBeVisible();

  await inDialog(page, 'Bookmark').click();
  await inDialog(page, 'Add another commitment...').click();
  const own = dialog(page).getByRole('textbox', { name: 'My follow up activity' });
  // Nine characters are refused. The words must stay in the field, so that the person can go on
  // from them.
  await own.fill('Too short');
  await inDialog(page, 'Save').click();
  await expect(dialog(page).getByText('Description is too short')).toBeVisible();
  await expect(own).toHaveValue('Too short');

  await inDialog(page, /^Commit I will take the lowest/).dblclick();
  await expect(dialog(page).getByRole('heading', { name: 'Important Goals' })).toBeVisible();
  await inDialog(page, 'Close dialog').click();
  await expect(article(page, title).getByRole('button', { name: 'Bookmark' })).toHaveAttribute(
    'aria-pressed',
    'true',
  );

  await article(page, title).getByRole('button', { name: 'Follow-up' }).click();
  await expect(question.getByRole('textbox')).toHaveValue('Giving a talk');
  // The article has been opened twice by now, from the search and by "Follow-up", yet one entry is
  // expected.
  await expect.poll(() => pointsFor(cloud, `Opened: ${title}`)).toHaveLength(1);
  await expect.poll(() => pointsFor(cloud, `I want to apply ${title}`)).toHaveLength(1);
  // Checked last and without polling. A count of zero holds at once on an empty collection, so it
  // says something only after the two entries above have arrived.
  expect(await pointsFor(cloud, `I want to improve ${title}`)).toHaveLength(0);

  await page.reload();
  await page.getByRole('tab', { name: 'Bookmarks' }).click();
  await expect(page.getByRole('article').first()).toHaveAccessibleName(title);
  // The article just kept stands before twelve others.
  await expect(page.getByRole('article')).toHaveCount(13);

  // The goal above the comments arrives after the dialog has moved to them.
  await article(page, title).getByRole('button', { name: 'Comment', exact: true }).click();
  await expect(dialog(page).getByRole('heading', { name: 'Important Goals' })).toBeAttached();
  // Asked after the heading is there, because a goal that arrives late above the comments could
  // push the field out of view.
  await expect(dialog(page).getByRole('textbox', { name: "Share what's on your mind" })).toBeInViewport();
  await expect(question.getByRole('textbox')).toHaveValue('Giving a talk');
});

test('the next words replace the status of a search, also after a tap into it', async ({ page }) => {
  await openLibrary(page, maya);
  const field = page.getByRole('textbox', { name: 'Keywords' });
  await field.fill('fear');
  await field.press('Enter');
  await expect(field).toHaveValue('results: fear');
  // Taps near the left edge, where the status text stands, and not in the middle of the field as a
  // plain click would.
  await field.click({ position: { x: 20, y: 10 } });
  // Unlike fill, typing on the keyboard does not empty the field first. Only if the status has
  // gone by itself does "calm" stand there alone.
  await page.keyboard.type('calm');
  await expect(field).toHaveValue('calm');
});

test('a module opened by a key takes the focus with it', async ({ page }) => {
  await signIn(page, maya);
  await page.goto('/#/content');
  // A press focuses the button and sends the key, so the focus starts on the button and has to
  // move on to the panel.
  await page.getByRole('button', { name: 'Choose Focus' }).press('Enter');
  await expect(page.getByRole('tabpanel', { name: 'Focus' })).toBeFocused();
});

test('a module begins with its course, and leaves out what is meant for students', async ({ page }) => {
  await openLibrary(page, maya);
  await page
    .getByRole('button', { name: /^Choose/ })
    .first()
    .click();
  await expect(page.getByRole('article').first()).toHaveAccessibleName(/^Lesson/);
  // Waits for an article that belongs here before the absence of the other is checked, since a
  // list still empty would pass that check too.
  await expect(article(page, 'One Breath Between Two Tasks')).toBeAttached();
  await expect(article(page, 'Staying With It in Exam Weeks')).toHaveCount(0);
});

test('audio and video play, and can be wound forward', async ({ page }) => {
  await openLibrary(page, sam);
  // The first word of each pair serves twice, as the search words and as the tag name that finds
  // the player in the dialog.
  for (const [kind, title] of [
    ['audio', 'Three Slow Breaths'],
    ['video', 'One Breath Between Two Tasks'],
  ] as const) {
    await findAndOpen(page, kind, title);
    const player = dialog(page).locator(kind);
    const position = () => player.evaluate((media: HTMLMediaElement) => media.currentTime);
    // play() returns a promise that evaluate waits for, so a browser that refuses to play fails
    // the test here.
    await player.evaluate((media: HTMLMediaElement) => media.play());
    await expect.poll(position).toBeGreaterThan(0);
    // Paused first, so that the position does not run on past 8 after the jump. The jump ends
    // later with "seeked", and the listener is added in the same turn of the event loop, so it
    // cannot miss it. A recording shorter than 8 seconds would stop at its end and fail the
    // comparison.
    const reached = await player.evaluate(async (media: HTMLMediaElement) => {
      media.pause();
      media.currentTime = 8;
      await new Promise((resolve) => media.addEventListener('seeked', resolve));
      return media.currentTime;
    });
    expect(reached).toBe(8);
    await inDialog(page, 'Close dialog').click();
  }
});

test('a person reads what is new under "Discuss", comments and replies', async ({ page, cloud }) => {
  const title = 'Keep the First Hour for Yourself';
  const path = `contents/${contentId('first-hour')}`;
  await signIn(page, maya);
  await page.goto('/#/messages');
  await expect(article(page, title)).toContainText('Priya commented');
  // Those below ask for their comments only once they come into view.
  await expect(article(page, 'Keep a Not-Now List')).toHaveCount(0);
  // The wheel turns whatever lies under the pointer, so the pointer has to be over the feed first.
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 5000);
  await expect(article(page, 'Urgent Is Not the Same as Important')).toBeInViewport();
  await page.getByRole('tab', { name: 'My Comments 1' }).first().click();
  await article(page, title)
    .getByRole('button', { name: /Priya.commented/ })
    .click();

  const field = dialog(page).getByRole('textbox', { name: "Share what's on your mind" });
  await expect(field).toBeInViewport();
  await field.pressSequentially('More at www.example.com/tips if you like');
  // Changes the person's own record while unsent words stand in the field. Once the "Done" mark
  // shows that the change has arrived, the comment is sent, so the words must have outlived the
  // update.
  await cloud.change(`${path}/contentsEngagement/${maya.uid}`, { read: true });
  await expect(
    dialog(page).getByRole('region', { name: 'Read Tips' }).getByRole('img', { name: 'Done' }),
  ).toBeAttached();
  await dialog(page)
    .getByRole('region', { name: 'Community' })
    .getByRole('button', { name: 'Send message' })
    .click();
  await expect(dialog(page).getByText('“More at * if you like”')).toBeVisible();
  await inDialog(page, 'Hide my name').click();
  await expect(dialog(page).getByText('Name is hidden')).toBeVisible();
  await inDialog(page, 'Edit comment').click();
  await field.fill('More about that, if you like');
  await dialog(page)
    .getByRole('region', { name: 'Community' })
    .getByRole('button', { name: 'Send message' })
    .click();
  await expect(dialog(page).getByText('“More about that, if you like”')).toBeVisible();
  // Editing the text must not bring the hidden name back.
  await expect(dialog(page).getByText('Name is hidden')).toBeVisible();

  const lenas = dialog(page).getByRole('article', { name: 'Comment by Lena' });
  await lenas.getByRole('button', { name: 'Reply' }).click();
  await lenas.getByRole('textbox').fill('For me too');
  await lenas.getByRole('button', { name: 'Send message' }).click();
  await lenas.getByRole('button', { name: 'Show Replies (1)' }).click();
  await expect(lenas.getByText('“For me too”')).toBeVisible();

  await inDialog(page, 'Close dialog').click();
  await expect(page.getByRole('tab', { name: 'My Comments 1' })).toHaveCount(0);
  // An array in toMatchObject must agree in length and order: one entry for the comment and then
  // one for the reply. Hiding the name and editing the comment add none.
  await expect
    .poll(async () => (await cloud.document('users/demo-peer-3'))?.newMessages)
    .toMatchObject([{ group: 'comment' }, { group: 'reply' }]);
});

test('an endless name and a bare address push nothing out of sight', async ({ page, cloud }) => {
  const path = `contents/${contentId('first-hour')}`;
  // Eighty characters without a space, so a line has no ordinary place to break.
  const address = `https://example.com/${'a'.repeat(60)}`;
  await cloud.change(`${path}/comments/demo-peer-1`, { userName: 'N'.repeat(100) });
  await cloud.change(path, { resources: [{ type: 'link', url: address }] });
  await signIn(page, maya);
  await page.goto('/#/messages');
  const others = article(page, 'Keep the First Hour for Yourself').getByText('With two small children');
  // A ratio of 1 asks for the whole element in view. A part pushed over the edge by the long name
  // would fail.
  await expect(others).toBeInViewport({ ratio: 1 });
  await others.click();
  const link = dialog(page).getByRole('link', { name: address });
  await link.scrollIntoViewIfNeeded();
  await expect(link).toBeInViewport({ ratio: 1 });
});

test('a refused comment comes back into its field', async ({ page, cloud }) => {
  await openLibrary(page, maya);
  await findAndOpen(page, 'fear', 'A Ladder of Small Dares');
  const community = dialog(page).getByRole('region', { name: 'Community' });
  await community.getByRole('textbox').fill('This one will not get through');
  // The rules refuse a copy that holds a foreign field.
  await cloud.put({ [`contents/${contentId('small-dares')}/comments/${maya.uid}`]: { foreign: true } });
  await expect(community.getByText('Username visible')).toBeVisible();
  await community.getByRole('button', { name: 'Send message' }).click();
  await expect(page.getByText('Your comment could not be saved.')).toBeVisible();
  await expect(community.getByRole('textbox')).toHaveValue('This one will not get through');

  await inDialog(page, 'Close dialog').click();
  await findAndOpen(page, 'audio', 'Three Slow Breaths');
  // The unsent words belong to their article: another one opens with an empty field, and the first
  // one shows them again.
  await expect(community.getByRole('textbox')).toHaveValue('');
  await inDialog(page, 'Close dialog').click();
  await findAndOpen(page, 'fear', 'A Ladder of Small Dares');
  await expect(community.getByRole('textbox')).toHaveValue('This one will not get through');
});

test('a damaged article shows what is left of it', async ({ page, cloud }) => {
  // Each field is broken in its own way: an object for a text, a text for a list, and null as the
  // first entry of a list that still holds something usable.
  await cloud.change(`contents/${contentId('small-dares')}`, {
    subtitle: { no: 'text' },
    actions: 'No list',
    explanation: [null, 'The one idea left'],
    resources: [null, { type: 'link', url: 'https://example.com', text: 'The one link left' }],
    interactiveQuestions: [null, { question: 'The one question left' }],
  });
  await openLibrary(page, maya);
  await findAndOpen(page, 'fear', 'A Ladder of Small Dares');
  // The array asks for exactly four matches in this order. The one idea is shown twice, before the
  // question and after the link.
  await expect(dialog(page).getByText(/^The one \w+ left$/)).toHaveText([/idea/, /question/, /link/, /idea/]);
});

test('a long feed reads one more page when its end comes into view', async ({ page, cloud }) => {
  const lesson = { active: true, category: 'tips', isCourse: true, leadership_quality: ['focus'] };
  // Starting at 100 gives all eighty ids the same length, from 0100 to 0179, so that their order
  // as text is also their order as numbers.
  await cloud.put(
    Object.fromEntries(
      [...Array(80).keys()].map((index) => [
        `contents/0${100 + index}`,
        { ...lesson, title: `Lesson ${index}` },
      ]),
    ),
  );
  await openLibrary(page, maya);
  await page.getByRole('button', { name: 'Choose Focus' }).click();
  const cards = page.getByRole('article');
  // One page holds 16 cards, so the second brings 32, and the eighty lessons leave more that must
  // not be read yet.
  await expect(cards).toHaveCount(16);
  await cards.last().scrollIntoViewIfNeeded();
  await expect(cards).toHaveCount(32);
  // By the time that these comments have come, a page too many would be there too.
  await cards.getByRole('button', { name: 'Comment', exact: true }).first().click();
  await expect(dialog(page).getByRole('textbox')).toBeVisible();
  await inDialog(page, 'Close dialog').click();
  await expect(cards).toHaveCount(32);
});

test('reading and upvoting solve the challenges "Explore" and "Discuss"', async ({ page }) => {
  await openLibrary(page, sam);
  await findAndOpen(page, 'audio', 'Three Slow Breaths');
  // No comment is written in this test: opening the article and one upvote have to be enough for
  // both challenges.
  await inDialog(page, 'Upvote').click();
  await expect(inDialog(page, 'Upvote')).toBeDisabled();
  await inDialog(page, 'Close dialog').click();
  await page.getByRole('tab', { name: 'Home' }).first().click();
  await expect(page.getByText('Learned!')).toBeVisible();
  await expect(page.getByText('Shared!')).toBeVisible();
  const tips = page.getByRole('region', { name: 'Daily Tips', exact: true });
  await expect(tips.getByRole('link', { name: 'See All >' })).toBeAttached();
});
