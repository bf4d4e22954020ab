// A row of the content manager opens as fast with hundreds of articles as with thirty.

import { NORTHLIGHT } from '@cloud/seed/catalogue/northlight';
import { type Browser, chromium, type Page } from '@playwright/test';
import { openArticlesOf, openCreatorTool } from '../e2e/support/creator';
import { WIDE } from '../e2e/support/journey';
import { button, card } from '../e2e/support/screen';
import { buildDemo } from '../scripts/buildDemo';
import { chromiumPath } from '../scripts/chromium';
import { demoCloudWith } from './demoCloud';
import type { Figure } from './Figure';
import { formatMilliseconds, inTurns, median } from './timing';

const ROUNDS = 15;
const { program, value, text: programTitle, url } = NORTHLIGHT.program;

/**
 * Program, category and quality are the same for all, so they belong to one row. Numbers divisible
 * by three are inactive: 0, 3, 6 and so on, which makes 10 of 30.
 */
const articleOf = (number: number) => ({
  title: `Article ${number}`,
  subtitle: `The subtitle of number ${number}`,
  text: `<p>${'One small step a day. '.repeat(40)}</p>`,
  category: 'tips',
  program,
  leadership_category: value,
  leadership_quality: ['even_keel'],
  active: number % 3 > 0,
  contentVotes: 1,
  url,
});

/** A cloud of its own with so many articles in one row, and the rows of their program. */
async function rowOf(count: number, browser: Browser) {
  // The ids are the bare numbers from 0 to `count - 1`.
  const articles = Array.from({ length: count }, (_, number) => [`contents/${number}`, articleOf(number)]);
  const cloud = await demoCloudWith(Object.fromEntries(articles));
  const page = await browser.newPage({ viewport: WIDE });
  await openCreatorTool(page, cloud.url);
  await openArticlesOf(page, programTitle);
  // Waits for exactly this count, so measuring cannot begin while only some of the articles have
  // arrived.
  await page.getByText(`Articles/Content (${count})`).waitFor();
  return { cloud, page };
}

/** From the click until a frame is drawn in which every place in view holds its card. */
async function openRow(page: Page) {
  const link = card(page, 'An Even Keel').getByRole('button', { name: 'Click to show content' });
  // Runs inside the page, so the clock does not include the messages between the test tool and the
  // browser.
  const time = await link.evaluate(async (element: HTMLElement) => {
    const start = performance.now();
    element.click();
    let inView: Element[];
    do {
      await new Promise(requestAnimationFrame);
      // The list is taken to be two levels above the first `article`, with its children as the
      // places. A change in that nesting has to be followed here. Before any article is drawn the
      // result is empty, and the loop goes on.
      const places = [...(document.querySelector('article')?.parentElement?.parentElement?.children ?? [])];
      // Places below the window may stay empty: in a window 900 pixels high, one that starts at
      // 850 needs its card, one at 950 does not.
      inView = places.filter((place) => place.getBoundingClientRect().top < innerHeight);
    } while (inView.length === 0 || inView.some((place) => !place.firstChild));
    // Callbacks of `requestAnimationFrame` run before their frame is painted. The timer is a later
    // task, so the drawing of that frame can count too.
    await new Promise((drawn) => setTimeout(drawn));
    return performance.now() - start;
  });
  // Goes back to the program's rows, outside the measured time, so that the next round finds the
  // same card to click.
  await button(page, programTitle).first().click();
  return time;
}

export async function* measure(): AsyncIterable<Figure> {
  await buildDemo();
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  // The smaller row comes first, as the medians are taken apart in that order.
  const rows = [await rowOf(30, browser), await rowOf(300, browser)];
  const [few = 0, many = 0] = (await inTurns(rows, ROUNDS, ({ page }) => openRow(page))).map(median);
  yield {
    name: 'opening a row of articles',
    measured: `${formatMilliseconds(many)} with 300 articles, ${formatMilliseconds(few)} with 30`,
    goal: { ratio: many / few, atMost: 1.5 },
  };
  // The page goes before the cloud that it talks to.
  await browser.close();
  for (const { cloud } of rows) await cloud.close();
}
