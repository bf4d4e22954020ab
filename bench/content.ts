// The library is as quick with many tips as with few, and after long scrolling as at its top.
import { contentId } from '@cloud/seed/contents/contentId';
import { DEMO_PEOPLE } from '@cloud/seed/people';
import type { Browser, Locator } from '@playwright/test';
import { cloudControls } from '@testing/cloudControls';
import { signIn } from '../e2e/support/journey';
import { DEMO_FOLDER } from '../scripts/buildDemo';
import { demoCloud } from './demoCloud';
import type { Figure } from './Figure';
import { inBrowser } from './inBrowser';
import { formatMilliseconds, inTurns, median } from './timing';

/**
 * Also limits which cards `openAndKeep` can reach: it steps back one card per round from the last
 * one scrolled to, and the smaller library is scrolled through only 10.
 */
const ROUNDS = 5;

export const measure = () => inBrowser(figures);

/**
 * The order matters. `explore` reloads the page, which would undo the scrolling while `scrolled`
 * kept its count, so it is measured first. It also leaves both pages on the "Explore" tab, where
 * the scrolling then happens.
 */
async function* figures(browser: Browser): AsyncIterable<Figure> {
  const [few, many] = [await library(browser, 100), await library(browser, 5000)];
  const toFirstCard = await inTurns([few, many], ROUNDS, (library) => library.explore());
  yield compared('from "Explore" to its first card', toFirstCard, ['with 100 tips', 'with 5,000'], 1.3);

  await few.scrollThrough(10);
  await many.scrollThrough(200);
  const toBookmark = await inTurns([few, many], ROUNDS, (library, round) => library.openAndKeep(round));
  yield compared(
    'from a card to its bookmark shown as set',
    toBookmark,
    ['after 10 cards', 'after 200'],
    1.75,
  );
  await Promise.all([few.close(), many.close()]);
}

/**
 * Times and labels both have the smaller case first, though the text names the larger one first.
 * Medians of 200 ms and 250 ms give a ratio of 1.25.
 */
function compared(name: string, times: number[][], labels: [string, string], atMost: number): Figure {
  const [few = 0, many = 0] = times.map(median);
  const measured = `${formatMilliseconds(many)} ${labels[1]}, ${formatMilliseconds(few)} ${labels[0]}`;
  return { name, measured, goal: { ratio: many / few, atMost } };
}

/** A person before a cloud of their own, whose module has so many tips. */
async function library(browser: Browser, size: number) {
  const cloud = await demoCloud(DEMO_FOLDER);
  const tips = [...Array(size).keys()].map((index) => [
    `contents/${contentId(`tip-${index}`)}`,
    {
      active: true,
      public: true,
      category: 'tips',
      program: 'default',
      leadership_category: 'balance',
      leadership_quality: ['recovery'],
      title: `Tip ${index}`,
      text: '<p>Rest.</p>',
      contentVotes: index % 50,
    },
  ]);
  // Stored before anyone signs in, so the page's first read already meets the full number of tips.
  await cloudControls(() => cloud.url).put(Object.fromEntries(tips));
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await signIn(page, DEMO_PEOPLE.sixChats, cloud.url);
  const cards = page.locator('article');
  // How many cards have been brought into view. `scrollThrough` raises it, and `openAndKeep`
  // counts back from it.
  let scrolled = 0;

  return {
    async explore() {
      await page.goto(`${cloud.url}/#/content`);
      // Going to an address that differs only after the "#" keeps the document alive. The reload
      // makes every round start from a fresh one.
      await page.reload();
      await page.getByText('Selected articles').waitFor();
      return timeFromTap(page.getByRole('tab', { name: 'Explore' }), 'article');
    },
    async scrollThrough(count: number) {
      // Goes card by card, as each step waits for its card to exist, which also suits a list that
      // grows while scrolling. `count` is a total: 10 and then 15 would scroll five more.
      for (; scrolled < count; scrolled++) await cards.nth(scrolled).scrollIntoViewIfNeeded();
    },
    async openAndKeep(round: number) {
      // A fresh card for each round, since the bookmark of an earlier one is already set. After
      // 200 cards, round 0 takes index 199 and round 1 index 198.
      const card = cards
        .nth(scrolled - 1 - round)
        .locator('button')
        .first();
      // Done ahead of the timing, so that scrolling to the card is not part of it.
      await card.scrollIntoViewIfNeeded();
      const bookmark = '[role=dialog] [aria-label=Bookmark]';
      const time = await timeFromTap(card, `${bookmark}[aria-pressed=true]`, bookmark);
      await page.locator('[aria-label="Close dialog"]').dispatchEvent('click');
      // The next round looks for a bookmark in a dialog and would find this one if it were still
      // in the page.
      await page.locator('[role=dialog]').waitFor({ state: 'detached' });
      return time;
    },
    close: () => page.close().then(() => cloud.close()),
  };
}

/** Timed inside the page, until `until` is there. `onTheWay` is tapped as soon as it appears. */
const timeFromTap = (target: Locator, until: string, onTheWay?: string) =>
  target.evaluate(
    (element: HTMLElement, { until, onTheWay }) =>
      new Promise<number>((resolve) => {
        const start = performance.now();
        let isTapped = false;
        const observer = new MutationObserver(() => {
          // Looked up only until it has been tapped once. A second tap on a later change of the
          // page could take the bookmark away again.
          const next = onTheWay && !isTapped ? document.querySelector<HTMLElement>(onTheWay) : null;
          isTapped ||= Boolean(next);
          next?.click();
          if (!document.querySelector(until)) return;
          observer.disconnect();
          resolve(performance.now() - start);
        });
        // The filter also turns on the watching of attributes. Without it, a bookmark that changes
        // only its `aria-pressed` would go unnoticed. The whole body is watched, since the dialog
        // need not lie near the tapped card.
        observer.observe(document.body, {
          childList: true,
          subtree: true,
          attributeFilter: ['aria-pressed'],
        });
        // Last, so that changes made during the click itself are already observed.
        element.click();
      }),
    { until, onTheWay },
  );
