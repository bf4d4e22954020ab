/*
 * Plays through what a person does with goals, the diary and the vision, and compares the screen
 * with the records in the cloud. The tests sign in as the same demo person, mostly by way of the
 * journal, and find a stored goal again by a fragment of its title. Stored values are polled where
 * a write may reach the cloud later than the screen changes. Gestures come in two kinds: mouse
 * drags measured in shares of the element's size, and touch events sent over the DevTools
 * protocol, whose distances are in pixels.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Locator, type Page } from '@playwright/test';
import { inBerlin, START } from './support/calendar';
import { type Cloud, signIn, test, WIDE } from './support/journey';
import { button, card, tile } from './support/screen';

const MAYA = DEMO_PEOPLE.user;

/**
 * Pixels: a place counted from the top left corner of an element, or a distance. The number pairs
 * that `drag` takes are shares of the size instead, so the two must not be mixed.
 */
type Point = [x: number, y: number];

async function openJournal(page: Page, tab?: string) {
  await signIn(page, MAYA);
  await page.goto('/#/days');
  if (tab) await page.getByRole('tab', { name: tab }).first().click();
}

/**
 * Gives the first goal whose title contains the words, or undefined, so the fragment should fit
 * one goal only. Each record it passes needs a string as `intention`; the test that stores goals
 * of the wrong kind therefore does not use it.
 */
async function storedGoal(cloud: Cloud, words: string) {
  const goals = await cloud.collection<{ intention: string }>('usersFollowUps');
  return goals.find(({ intention }) => intention.includes(words));
}

async function rateByKeys(dial: Locator, ...keys: string[]) {
  // Enter closes every sequence, so callers name only the keys that move the dial.
  for (const key of [...keys, 'Enter']) await dial.press(key);
}

/** Drags from a point of an element by a distance, both as shares of its size. */
async function drag(element: Locator, [fromX, fromY]: [number, number], [byX, byY]: [number, number]) {
  // Hovering scrolls the element into view and waits until it stands still. The box is measured
  // after that, because its coordinates are those of the viewport and a later scroll would make
  // them stale.
  await element.hover();
  const { x = 0, y = 0, width = 0, height = 0 } = (await element.boundingBox()) ?? {};
  const { mouse } = element.page();
  await mouse.move(x + fromX * width, y + fromY * height);
  await mouse.down();
  // Eight steps give the element a path to follow; a single jump would show it no direction until
  // the end.
  await mouse.move(x + (fromX + byX) * width, y + (fromY + byY) * height, { steps: 8 });
  await mouse.up();
}

test('a goal is swiped off track, done and away, and keeps its block meanwhile', async ({ page, cloud }) => {
  await openJournal(page);
  // The locator looks inside the "Important" card, so each status read through it also proves that
  // the goal is still in that block.
  const timer = card(page, 'Important').getByRole('button', { name: 'one task for 25 minutes' });
  // Neither of these two drags may set a status: the first covers 0.2 of the width, the second
  // only 0.1 while it goes down by 0.8 of the height. The third, with 0.4 to the left, is enough
  // for "Off Track", and 0.6 on another goal puts it away.
  await drag(timer, [0.8, 0.5], [-0.2, 0]);
  await drag(timer, [0.8, 0.1], [-0.1, 0.8]);
  await expect(timer).toHaveAccessibleName(/Waiting/);
  await drag(timer, [0.8, 0.5], [-0.4, 0]);
  await expect(timer).toHaveAccessibleName(/Off Track/);
  await drag(timer, [0.1, 0.5], [0.6, 0]);
  await expect(timer).toHaveAccessibleName(/Done/);

  await drag(tile(page, 'ask my manager'), [0.9, 0.5], [-0.6, 0]);
  await expect(card(page, 'Important').getByRole('button', { name: 'delegate the weekly' })).toBeVisible();
  await expect.poll(() => storedGoal(cloud, 'ask my manager')).toMatchObject({ hide: true });
  // A drag that was also taken for a click would have opened a goal.
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.getByRole('radio', { name: 'Balance' }).check();
  await expect(tile(page, 'say no to calls')).toBeVisible();
  await page.getByRole('tab', { name: 'Victories' }).first().click();
  await expect(
    card(page, 'Victories').getByRole('button', { name: 'one task for 25 minutes' }),
  ).toBeVisible();
});

test.describe('by touch', () => {
  test.use({ hasTouch: true });

  /** Moves a finger from a point of an element by some pixels, and tells how far the element has scrolled. */
  async function stroke(element: Locator, [fromX, fromY]: [number, number], [byX, byY]: [number, number]) {
    // The middle of the screen leaves room to scroll either way, and an instant scroll is over
    // before the box is measured.
    await element.evaluate((node) => node.scrollIntoView({ block: 'center', behavior: 'instant' }));
    // A trial tap waits until the element is visible, still and not covered, but does not touch
    // it.
    await element.tap({ trial: true });
    const { x = 0, y = 0, width = 0, height = 0 } = (await element.boundingBox()) ?? {};
    const devTools = await element.page().context().newCDPSession(element.page());
    const at = (share: number) => [
      { x: x + fromX * width + share * byX, y: y + fromY * height + share * byY },
    ];
    await devTools.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: at(0) });
    for (let step = 1; step <= 12; step++) {
      await devTools.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: at(step / 12) });
    }
    await devTools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    // Scrolling may run on after the finger has left. The top edge is noted at every frame until
    // it equals the one nine frames before, so at least ten frames pass.
    const restsAt = await element.evaluate(async (node) => {
      const tops: number[] = [];
      while (tops.length < 10 || tops.at(-1) !== tops.at(-10)) {
        await new Promise(requestAnimationFrame);
        tops.push(node.getBoundingClientRect().top);
      }
      return tops.at(-1) ?? 0;
    });
    // Positive when the element has moved up: a top edge that goes from 400 to 280 gives 120. A
    // stroke that the element takes for itself gives about 0.
    return y - restsAt;
  }

  test('a finger that scrolls across a card or a dial neither swipes nor rates', async ({ page, cloud }) => {
    await openJournal(page);
    const timer = card(page, 'Important').getByRole('button', { name: 'one task for 25 minutes' });
    // Kept whole, so that the comparison after the three strokes notices a change to any field,
    // not just to the rating.
    const untouched = await storedGoal(cloud, 'one task for 25 minutes');
    // The 130 pixels to the right would do for a swipe, as the last stroke of this test shows with
    // only 10 downwards. Here 160 upwards outweigh them, and the page has to scroll instead.
    expect(await stroke(timer, [0.2, 0.5], [130, -160])).toBeGreaterThan(50);

    await timer.tap();
    const dial = page.getByRole('slider');
    const knob = dial.locator('[data-knob]');
    expect(await stroke(dial, [0.1, 0.5], [0, -120])).toBeGreaterThan(50);
    expect(await stroke(knob, [0.5, 0.5], [0, -120])).toBeGreaterThan(50);
    await expect(dial).toHaveAttribute('aria-valuenow', '50');
    expect(await storedGoal(cloud, 'one task for 25 minutes')).toEqual(untouched);

    const stored = () => storedGoal(cloud, 'one task for 25 minutes');
    // The expected numbers fit a dial centred at (107, 107) with 3 degrees to a point and 50 at
    // the top. The knob goes from (107, 22) to (192, 87), which is 85 to the right of the centre
    // and 20 above it: about 77 degrees from the top, or 50 + 25.6, rounded to 76. The tap at (22,
    // 107) is 90 degrees to the left, so 50 - 30 = 20.
    await stroke(knob, [0.5, 0.5], [85, 65]);
    await expect.poll(stored).toMatchObject({ value: 76 });
    // At the side the knob takes every stroke.
    await stroke(knob, [0.5, 0.5], [0, -220]);
    await expect(dial).toHaveAttribute('aria-valuenow', '76');
    await dial.tap({ position: { x: 22, y: 107 } });
    await expect.poll(stored).toMatchObject({ value: 20, offTrack: true });

    await button(page, 'Close dialog').tap();
    await stroke(timer, [0.2, 0.5], [130, 10]);
    await expect(timer).toHaveAccessibleName(/On Track/);
  });

  /** A flick, and at once a tap on a point of the element. The events bear their times, so a slow machine flicks as fast. */
  async function flickAndTap(element: Locator, from: Point, by: Point, tap: Point) {
    await element.evaluate((node) => node.scrollIntoView({ block: 'center', behavior: 'instant' }));
    await element.tap({ trial: true });
    const { x = 0, y = 0 } = (await element.boundingBox()) ?? {};
    const devTools = await element.page().context().newCDPSession(element.page());
    const began = Date.now();
    // `after` counts milliseconds from the start of the flick, while the protocol wants seconds.
    // The moves are stamped 4 to 48, the lift 50 and the tap 100 to 120, however long the sending
    // takes. Without a point the list of touches is empty, as the end of a touch requires.
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', after: number, point?: Point) =>
      devTools.send('Input.dispatchTouchEvent', {
        type,
        timestamp: (began + after) / 1000,
        touchPoints: point ? [{ x: x + point[0], y: y + point[1] }] : [],
      });
    await touch('touchStart', 0, from);
    for (let step = 1; step <= 12; step++) {
      await touch('touchMove', 4 * step, [from[0] + (by[0] * step) / 12, from[1] + (by[1] * step) / 12]);
    }
    await touch('touchEnd', 50);
    // Both halves of the tap are sent without waiting for an answer in between, so a busy page
    // cannot stretch it into a long press.
    await Promise.all([touch('touchStart', 100, tap), touch('touchEnd', 120)]);
  }

  test('the tap that follows a flick of a card or of the knob is not lost', async ({ page }) => {
    await openJournal(page);
    const timer = card(page, 'Important').getByRole('button', { name: 'one task for 25 minutes' });
    const dial = page.getByRole('slider');
    // A busy browser may judge a stroke by what it drew before, and scroll. A fault would lose the tap every time.
    const untilTapCounts = (flick: () => Promise<void>, outcome: () => Promise<void>) =>
      expect(() => flick().then(outcome)).toPass();

    // Too short to set a status.
    await untilTapCounts(
      () => flickAndTap(timer, [100, 40], [80, 0], [200, 40]),
      () => expect(dial).toBeVisible(),
    );
    // The expected value belongs to the tap, not to the flick: the flick ends at (192, 42), which
    // would be about 68, whereas the tap at (192, 107) lies 90 degrees right of the top and gives
    // 80.
    await untilTapCounts(
      () => flickAndTap(dial, [107, 22], [85, 20], [192, 107]),
      () => expect(dial).toHaveAttribute('aria-valuenow', '80'),
    );
    await untilTapCounts(
      () => flickAndTap(dial, [192, 107], [0, -220], [22, 107]),
      () => expect(dial).toHaveAttribute('aria-valuenow', '20'),
    );
  });
});

test('a goal with fields of the wrong kind breaks neither home nor its dialog', async ({ page, cloud }) => {
  const common = { userId: MAYA.uid, createdAt: START, intentClass: 'inform_intention' };
  // Stored before the sign-in, so the app meets these records as it first loads. One goal has no
  // title at all; the other has an object in its place and is found by its `message`. Its rating
  // is a word, and yet one PageUp has to end at 60.
  await cloud.put({
    'usersFollowUps/a': { ...common, intentClass: 7, activityArchive: 'none' },
    'usersFollowUps/b': {
      ...common,
      intention: { text: 'lost' },
      message: 'An odd goal',
      value: 'high',
      activityArchive: [{ date: '2031-01-02', message: ['a', {}] }, { date: 4 }],
    },
  });
  await signIn(page, MAYA);
  await tile(page, 'An odd goal').click();
  await button(page, 'Show Timeline').click();
  await rateByKeys(page.getByRole('slider'), 'PageUp');
  await expect(button(page, 'Show 2031-01-05: 60 of 100')).toBeVisible();
  await button(page, 'Close dialog').click();
  // Goes to the journal as well, where a sound goal must still be shown beside the two odd ones.
  await page.goto('/#/days');
  await expect(tile(page, 'three priorities')).toBeVisible();
});

test('a goal gets a title, a rating, a priority, a note and a reminder', async ({ page, cloud }) => {
  await openJournal(page);
  await tile(page, 'three priorities').click();
  const dialog = page.getByRole('dialog', { name: 'My Goals' });
  await dialog.getByRole('button', { name: 'inbox. Change' }).click();
  // Typed at whatever has the focus, so this shows that "Change" puts the cursor into the title,
  // behind its last character.
  await page.keyboard.type(' Then I begin.');
  await expect(dialog.getByRole('textbox', { name: 'Goal title' })).toHaveValue(/inbox\. Then I begin\.$/);
  await dialog.getByRole('textbox', { name: 'Goal title' }).fill('Paper & pen first');
  // Leaves the dialog with the new title unsaved. The goal is then still found by its old words,
  // and "Update" is there at once, so the draft has outlived the dialog.
  await page.goBack();
  await tile(page, 'three priorities').click();
  await button(page, 'Update').click();

  const dial = dialog.getByRole('slider');
  await rateByKeys(dial, 'PageDown', 'PageDown', 'ArrowLeft');
  await expect.poll(() => storedGoal(cloud, 'Paper & pen')).toMatchObject({ value: 64, onTrack: true });
  // From the top of the dial to the middle of its left side, (0.5, 0.1) to (0.1, 0.5), which is
  // the place of the value 20.
  await drag(dial, [0.5, 0.1], [-0.4, 0.4]);
  await expect.poll(() => storedGoal(cloud, 'Paper & pen')).toMatchObject({ value: 20, offTrack: true });

  await button(page, 'Show Timeline').click();
  await button(page, 'Add Note').click();
  await page.getByPlaceholder("What's on your mind?").fill('Tired');
  // The note has not been sent yet; after the reload it is sent without being typed again, so the
  // draft must outlive the page.
  await page.reload();
  await tile(page, 'Paper & pen').click();
  await button(page, 'Show Timeline').click();
  await button(page, 'Add Note').click();
  await button(page, 'Send message').click();
  await expect(dialog.getByText('"Tired"')).toBeVisible();

  await tile(page, /Set.Prio/).click();
  await button(page, 'Move to Important, Urgent').click();
  await button(page, 'Do Now').click();
  await page.getByRole('radio', { name: 'Evening' }).check();
  await button(page, 'Save Alert').click();
  await button(page, 'Add to Calendar:').click();
  await page.getByRole('menuitem', { name: 'App Reminder' }).click();
  await expect(page.getByText('...email alert added!')).toBeVisible();
  await button(page, 'App Reminder').click();
  // The wait begins before the click, because a download that starts earlier than the listener
  // would be missed.
  const download = page.waitForEvent('download');
  await page.getByRole('menuitem', { name: 'Apple Calendar' }).click();
  expect((await download).suggestedFilename()).toBe('reminder.ics');
  await expect(page.getByText('Calendar file downloaded!')).toBeVisible();

  // Moves the cloud's clock on to the evening, when the alert saved above is due. The new title is
  // searched for in the whole message, whichever field it stands in.
  await cloud.setClock(inBerlin('05T17:46'));
  const reminders = async () =>
    (await cloud.outbox()).filter((sent) => JSON.stringify(sent).includes('Paper & pen first'));
  await expect.poll(reminders).toHaveLength(1);
});

test('a victory that is rated down stays in its dialog, and leaves its list afterwards', async ({ page }) => {
  await openJournal(page, 'Victories');
  const victory = card(page, 'Victories').getByRole('button', { name: 'thank Priya' });
  await victory.click();
  await rateByKeys(page.getByRole('slider'), 'PageDown');
  await expect(card(page, 'Priority Management')).toBeVisible();
  await button(page, 'Close dialog').click();
  // Waiting for another victory first proves that the list is drawn; on an empty page the count of
  // 0 below would pass at once.
  await expect(card(page, 'Victories').getByRole('button', { name: 'strategy outline' })).toBeVisible();
  await expect(victory).toHaveCount(0);
});

test('a change that is refused is told', async ({ page, cloud }) => {
  await openJournal(page);
  await tile(page, 'three priorities').click();
  const goal = await storedGoal(cloud, 'three priorities');
  // The dialog is already open when the goal gets another owner, so the rating is sent for a
  // record that no longer bears her id.
  await cloud.change(`usersFollowUps/${goal?.id}`, { userId: 'somebody-else' });
  await rateByKeys(page.getByRole('slider'), 'PageDown');
  await expect(page.getByText('Your change could not be saved.')).toBeVisible();
});

test('an answer in the diary is corrected, and the diary stays on its week', async ({ page }) => {
  await page.setViewportSize(WIDE);
  await openJournal(page, 'Chat Diary');
  await tile(page, 'Diary 2030 Dec').click();
  await button(page, 'Earlier week').click();
  // The date in the name is a Saturday late in the week, not its start: the Thursday opened below
  // is December 19.
  const week = page.getByRole('group', { name: 'Week of: 2030-12-21' });
  await expect(week.getByRole('img', { name: 'Evening: 4 of 5' })).toBeVisible();
  await week.getByRole('button', { name: /^Thu/ }).click();

  // A locator is looked up anew at each use, so this one serves every time the dialog is reopened.
  const answer = page
    .getByRole('dialog', { name: 'Diary Thu Dec 19' })
    .getByRole('group', { name: 'What does that teach you for next time?' });
  await answer.getByRole('button', { name: 'Edit answer' }).click();
  await expect(answer.getByRole('textbox')).toBeFocused();
  // Left without a change, the answer offers "Edit answer" again on return. After the second
  // visit, which does change the text, "Save answer" is there straight away, so only a real draft
  // is kept.
  await page.goBack();
  await week.getByRole('button', { name: /^Thu/ }).click();
  await answer.getByRole('button', { name: 'Edit answer' }).click();
  await answer
    .getByRole('textbox')
    .fill('Starting early made all the difference, and so did the closed door of my office.');
  await page.goBack();
  await week.getByRole('button', { name: /^Thu/ }).click();
  await answer.getByRole('button', { name: 'Save answer' }).click();
  await expect(answer.getByRole('textbox')).toHaveCount(0);
  await button(page, 'Close dialog').click();
  await expect(week.getByText('Starting early made')).toBeVisible();
  // The button can only be used while a later week exists, so the diary has not jumped to the
  // newest one.
  await expect(button(page, 'Later week')).toBeEnabled();
});

test('the vision is rated from home, and a mood leads to its chat', async ({ page }) => {
  await signIn(page, MAYA);
  await tile(page, /Show.Journey/).click();
  await rateByKeys(page.getByRole('slider', { name: 'Is your vision becoming a reality?' }), 'End');
  await button(page, 'Show 2031-01-05: 100 of 100').click();
  await expect(
    page.getByRole('dialog', { name: 'Chat History' }).getByText('I am extremely satisfied with:'),
  ).toBeVisible();

  await page.goto('/#/stats');
  await page.getByRole('tab', { name: 'Mood Levels' }).first().click();
  await button(page, 'Morning of Sat Jan 4: 4 of 5').click();
  await expect(page.getByText('I have good energy and only two meetings today.')).toBeVisible();
});

test('a commitment to a tip shows under it as a goal, and a double tap deletes only that one', async ({
  page,
  cloud,
}) => {
  const title = 'One Task, One Timer';
  const contentId = (await cloud.collection('contents')).find((item) => item.title === title)?.id;
  const chat = (await cloud.collection('messages')).find(({ text }) =>
    String(text).includes('my short list'),
  );
  // Ties the tip to the chat before the journal opens, so that the diary can show it under that
  // day.
  await cloud.change(`dialogues/${chat?.dialogueId}`, { contentSelection: [{ contentId, title }] });
  await openJournal(page, 'Chat Diary');
  await tile(page, 'Diary 2030 Dec').click();
  await page
    .getByRole('group', { name: 'Week of: 2030-12-28' })
    .getByRole('button', { name: /^Sat/ })
    .click();
  await tile(page, title).click();
  const fresh = (intention: string) => ({
    userId: MAYA.uid,
    contentId,
    createdAt: START,
    intention,
    intentClass: 'inform_intention',
  });
  // Added while the tip is open, so the two goals have to appear without a reload.
  await cloud.put({ 'usersFollowUps/a': fresh('First idea'), 'usersFollowUps/b': fresh('Second idea') });

  await tile(page, 'park stray thoughts').click();
  await card(page, 'Important Goals').scrollIntoViewIfNeeded();
  await expect(
    card(page, 'Important Goals').getByRole('group', { name: 'park stray thoughts' }),
  ).toBeVisible();

  await card(page, 'New Goals').scrollIntoViewIfNeeded();
  // After the first click the next goal may move up under the pointer, and the second click would
  // then hit its "Delete". One goal has to be left.
  await button(page, 'Delete').first().dblclick({ delay: 100 });
  await expect(card(page, 'New Goals').getByRole('group')).toHaveCount(1);
  await button(page, 'On Track').last().click();
  // The fragment fits both titles, as the test does not settle which of the two goals remains.
  await expect.poll(() => storedGoal(cloud, ' idea')).toMatchObject({ onTrack: true });
});
