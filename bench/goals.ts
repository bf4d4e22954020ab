// The diary opens as fast after two years as after a month, and a goal follows the finger on a slow phone.
import { daysAgo } from '@cloud/seed/daysAgo';
import { DEMO_PEOPLE } from '@cloud/seed/people';
import type { Browser, Page } from '@playwright/test';
import { cloudControls } from '@testing/cloudControls';
import dayjs from 'dayjs';
import { dateTimeText } from '@/core/platform/dates';
import { journalWeekOf } from '@/features/diary/journalDates';
import { signIn } from '../e2e/support/journey';
import type { Figure } from './Figure';
import { countFrames, framesFigure, slowPhone, WATCHED_MS } from './frames';
import { inBrowser } from './inBrowser';
import { formatMilliseconds, inTurns, median } from './timing';

/**
 * Each tap needs a closed month, so the rounds alternate between the two: even ones tap Feb, odd
 * ones Mar. March is the open one at first.
 */
const TAPS = 15;
const SWIPES = 5;
/**
 * Numbered from 0 to 8. With eleven cards the name "Goal number 1" would also match "Goal number
 * 10", and Playwright refuses to act on two matches. The figure's name says nine in words, so it
 * has to change along with this.
 */
const CARDS = 9;
/** The four weeks up to this day lie in two months. The diary opens the newer one, and one is always closed. */
const LAST_DAY = dayjs('2025-03-15');
/**
 * Makes 56 messages a week: 224 for the person with 4 weeks, 5,824 for the one with 104.
 */
const ANSWERS_A_DAY = 8;

export const measure = () =>
  inBrowser(async function* (browser, url) {
    yield await openingAMonth(browser, url);
    yield await swiping(browser, url);
  });

/**
 * Gives a pair of path and record for Object.fromEntries, which keeps only the last of equal
 * paths. So each week needs a path of its own, which comes from its Saturday.
 */
function weekOf(uid: string, weeksBack: number) {
  // The last day is a Saturday, and whole weeks back from it stay on Saturdays. Three weeks back
  // is 22 February, whose week begins on the 16th.
  const saturday = LAST_DAY.subtract(weeksBack, 'week');
  const messages = Array.from({ length: 7 * ANSWERS_A_DAY }, (_, index) => {
    // The remainder deals the messages out over the week: index 0 falls on Saturday, 6 on the
    // Sunday before, and 7 on Saturday again, until each day has eight.
    const day = saturday.subtract(index % 7, 'day');
    return {
      date: dateTimeText(day.toDate()),
      day: day.format('ddd'),
      messageId: `${weeksBack}-${index}`,
      message: 'I want to finish one thing before lunch.',
    };
  });
  return [
    `insightsWords/${uid}/archive/${journalWeekOf(saturday.toDate())}`,
    { category: 'weeklyJournal', messages },
  ];
}

async function openingAMonth(browser: Browser, url: string): Promise<Figure> {
  const pages: Page[] = [];
  // Two people share one cloud, each with an archive under their own uid. The short history comes
  // first, and the medians below are read in that order.
  for (const [person, weeks] of [
    [DEMO_PEOPLE.coachAdmin, 4],
    [DEMO_PEOPLE.staff, 104],
  ] as const) {
    await cloudControls(() => url).put(
      Object.fromEntries(Array.from({ length: weeks }, (_, back) => weekOf(person.uid, back))),
    );
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    await signIn(page, person, url);
    await page.goto(`${url}/#/days`);
    await page.getByRole('tab', { name: 'Chat Diary' }).first().click();
    // February is the month that the first tap looks for, and the script in tapMonth fails if its
    // button is not there yet.
    await page.getByText('Diary 2025 Feb').waitFor();
    pages.push(page);
  }
  const times = await inTurns(pages, TAPS, (page, round) => tapMonth(page, round % 2 ? 'Mar' : 'Feb'));
  for (const page of pages) await page.close();

  // One median for each page, in the order of the pages. With 50 ms for the month and 60 ms for
  // the years the ratio is 1.2, which meets the goal.
  const [month = 0, years = 0] = times.map(median);
  return {
    name: 'from the tap on a month to its first day card',
    measured: `${formatMilliseconds(years)} with 104 weeks, ${formatMilliseconds(month)} with 4`,
    goal: { ratio: years / month, atMost: 1.3 },
  };
}

// Until the card is laid out. The tap falls at the start of a frame, so that no waiting for one is counted.
const tapMonth = (page: Page, month: string) =>
  page.evaluate<number>(`(async () => {
    await new Promise((resolve) => setTimeout(resolve, 300));
    const title = 'Diary 2025 ${month}';
    const closed = [...document.querySelectorAll('button')].find((button) => button.textContent.includes(title));
    await new Promise(requestAnimationFrame);
    const start = performance.now();
    closed.click();
    await null;
    while (!document.querySelector('[aria-label="' + title + '"] [role=group] button')?.offsetHeight) {
      await new Promise(requestAnimationFrame);
    }
    return performance.now() - start;
  })()`);

async function swiping(browser: Browser, url: string): Promise<Figure> {
  const person = DEMO_PEOPLE.firstDay;
  // A class of its own for each goal, and a day between one and the next, so that no two records
  // are alike.
  const goals = Array.from({ length: CARDS }, (_, index) => [
    `usersFollowUps/swiped-${index}`,
    {
      userId: person.uid,
      createdAt: daysAgo(index),
      intention: `Goal number ${index}`,
      intentClass: `inform_intention_topic${index}`,
    },
  ]);
  await cloudControls(() => url).put(Object.fromEntries(goals));
  // Both pages are slowed alike. The second never leaves its blank start page, so its count shows
  // what this machine can reach at best.
  const [journal, empty] = [await slowPhone(browser), await slowPhone(browser)];
  await signIn(journal, person, url);
  await journal.goto(`${url}/#/days`);
  await journal.getByRole('button', { name: `Goal number ${CARDS - 1}` }).waitFor();

  const frames = { swiping: [] as number[], empty: [] as number[] };
  for (let round = 0; round < SWIPES; round++) {
    // Both run for the same three seconds, so the frames are counted while the card moves. Counted
    // one after the other, they would show a card at rest.
    const [counted] = await Promise.all([countFrames(journal), swipeToAndFro(journal)]);
    frames.swiping.push(counted);
    // Right after the swipe, so that a machine that slows down during the bench affects both
    // counts.
    frames.empty.push(await countFrames(empty));
  }
  return framesFigure('frames while one of nine goals is swiped', frames.swiping, frames.empty);
}

/** Through all that a swipe can mean, and back to the start, so that the card stays. */
async function swipeToAndFro(page: Page) {
  const box = await page.getByRole('button', { name: 'Goal number 1' }).boundingBox();
  if (!box) throw new Error('The goal is not on the screen.');
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  for (const start = Date.now(); Date.now() - start < WATCHED_MS; ) {
    // The sine makes two full turns in the watched time, with a reach of 55% of the card's width.
    // A card 300 pixels wide goes 165 to the right after 375 ms, and as far to the left after
    // 1,125 ms.
    await page.mouse.move(
      x + 0.55 * box.width * Math.sin(((Date.now() - start) / WATCHED_MS) * 4 * Math.PI),
      y,
    );
  }
  // The loop ends near the start but seldom on it. This last move takes the remaining offset away
  // before the button is released.
  await page.mouse.move(x, y);
  await page.mouse.up();
}
