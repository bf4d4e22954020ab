// A staff list answers a click as fast with thousands of records as with a hundred.
import { serveFolder } from '@cloud/local/serveFolder';
import { startLocalCloud } from '@cloud/local/startLocalCloud';
import { daysAgo } from '@cloud/seed/daysAgo';
import { demoData } from '@cloud/seed/demoData';
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { type Browser, chromium, type Locator, type Page } from '@playwright/test';
import { signIn, WIDE } from '../e2e/support/journey';
import { buildDemo, DEMO_FOLDER } from '../scripts/buildDemo';
import { chromiumPath } from '../scripts/chromium';
import type { Figure } from './Figure';
import { formatMilliseconds, inTurns, median } from './timing';

const ROUNDS = 15;

/**
 * The factor shares no divisor with 10,000, so the titles differ for up to 10,000 contents and
 * come out of order: 0, 7919, 5838, 3757. Sorting by title thus has real work to do. Odd numbers
 * are "people", so an even count splits in half.
 */
const contentOf = (number: number) => ({
  title: `Article ${(number * 7919) % 10_000}`,
  subtitle: `The subtitle of number ${number}`,
  text: `<p>${'One small step a day. '.repeat(40)}</p>`,
  leadership_category: number % 2 ? 'people' : 'balance',
  program: 'default',
  active: number % 3 > 0,
  createdAt: daysAgo(number % 400),
});

/** A cloud of its own with so many contents, and their list. */
async function listOf(count: number, browser: Browser) {
  // Port 0 lets the system choose a free port, since two of these clouds run at the same time.
  const cloud = await startLocalCloud({
    port: 0,
    serveApp: serveFolder(DEMO_FOLDER),
    seed(url) {
      const demo = demoData(url);
      // The demo's own contents are left out. They would add to the count on the tab that is
      // awaited below.
      const others = Object.entries(demo.documents ?? {}).filter(([path]) => !path.startsWith('contents/'));
      const contents = Array.from({ length: count }, (_, number) => [
        `contents/${number}`,
        contentOf(number),
      ]);
      return { ...demo, documents: Object.fromEntries([...others, ...contents]) };
    },
  });
  const page = await browser.newPage({ viewport: WIDE });
  await signIn(page, DEMO_PEOPLE.staff, cloud.url);
  await page.goto(`${cloud.url}/#/admin/contents`);
  // The tab shows its full count only when all records have arrived: "people (50)" for 100
  // contents, "people (1500)" for 3,000. The long timeout leaves room for the large list.
  await page.getByRole('tab', { name: `people (${count / 2})` }).waitFor({ timeout: 120_000 });
  return { cloud, page };
}

/** From the click until the frame that holds `selector` is drawn, on the page's own clock. */
const timeOfClick = (control: Locator, selector: string) =>
  control.evaluate(async (element: HTMLElement, selector) => {
    const start = performance.now();
    element.click();
    // Waits for at least one frame, then for as many as the selector needs. The selector must not
    // match before the click, or the first frame would end the wait too early.
    do await new Promise(requestAnimationFrame);
    while (!document.querySelector(selector));
    // Frame callbacks run before the browser paints. A timeout set in one comes after that, so the
    // drawing is counted too.
    await new Promise((drawn) => setTimeout(drawn));
    return performance.now() - start;
  }, selector);

/**
 * Each click turns the order around, so the awaited state changes with the round: "ascending" for
 * even rounds, "descending" for odd ones.
 */
const sort = (page: Page, round: number) =>
  timeOfClick(
    page.getByRole('button', { name: 'Title', exact: true }),
    `[aria-sort=${round % 2 ? 'de' : 'a'}scending]`,
  );

/** Another row each time, so that its document is not followed yet. */
async function openEditor(page: Page, round: number) {
  // The row at index 0 is never clicked: round 3 takes the one at index 4. The switch inside the
  // dialog is awaited, since the dialog alone could stand there before its fields.
  const time = await timeOfClick(page.getByRole('row').nth(round + 1), '[role=dialog] [role=switch]');
  await page.getByRole('button', { name: 'Close dialog' }).click();
  // A dialog still on its way out would match the selector of the next round at once.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  return time;
}

export async function* measure(): AsyncIterable<Figure> {
  await buildDemo();
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  // Both lists stay open for the whole bench, the small one first, which is the order in which the
  // medians are read.
  const lists = [await listOf(100, browser), await listOf(3000, browser)];

  for (const [name, click, atMost] of [
    ['sorting the content list', sort, 2],
    ["opening a row's editor", openEditor, 1.3],
  ] as const) {
    const times = await inTurns(lists, ROUNDS, ({ page }, round) => click(page, round));
    const [few = 0, many = 0] = times.map(median);
    yield {
      name,
      measured: `${formatMilliseconds(many)} with 3,000 items, ${formatMilliseconds(few)} with 100`,
      goal: { ratio: many / few, atMost },
    };
  }

  // The browser goes first, so that no open page is left without its cloud.
  await browser.close();
  for (const { cloud } of lists) await cloud.close();
}
