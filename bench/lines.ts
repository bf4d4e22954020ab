// A module's first cards cost little beside reading its lines.
import { lines } from '@cloud/seed/bot/line';
import { DEMO_PEOPLE } from '@cloud/seed/people';
import type { Browser } from '@playwright/test';
import { cloudControls } from '@testing/cloudControls';
import { ROUTES } from '@/core/routes';
import { UTTERANCE_CLASSES } from '@/features/conversation/vocabulary/utteranceClasses';
import { signIn } from '../e2e/support/journey';
import { inBrowser } from './inBrowser';
import { queryCloud, queryTime } from './queryCloud';
import { formatMilliseconds, inTurns, median } from './timing';

const MODULE = 'focus';
/**
 * The figure's name states this number in words, so the two must change together.
 */
const LINE_COUNT = 2000;
const ROUNDS = 3;
const viewport = { width: 1300, height: 900 };

export const measure = () =>
  inBrowser(async function* (browser, url) {
    // A second cloud with the same lines, whose page only queries. It is the measure for the
    // first: 300 ms to the cards beside 250 ms for the query gives 1.2.
    const bare = await queryCloud();
    try {
      // Both clouds must hold the same lines before the first round, or the two times would not
      // compare the same work.
      await Promise.all([url, bare.url].map(storeLines));
      const contenders = [
        () => cardsTime(browser, url),
        () => queryTime(browser, bare.url, 'readLines', MODULE),
      ];
      const [cards = 0, query = 0] = (await inTurns(contenders, ROUNDS, (time) => time())).map(median);
      yield {
        name: 'opening a module with 2,000 lines',
        measured: `${formatMilliseconds(cards)} until the first cards show, the query alone ${formatMilliseconds(query)}`,
        goal: { ratio: cards / query, atMost: 1.5 },
      };
    } finally {
      // The surrounding inBrowser closes only its own browser and cloud. This one has to be closed
      // here, also when a round fails.
      await bare.close();
    }
  });

function storeLines(url: string) {
  const documents = Array.from({ length: LINE_COUNT }, (_, number) => {
    // The classes are taken in turn and start again after the last, which spreads the lines evenly
    // over them.
    const name = UTTERANCE_CLASSES[number % UTTERANCE_CLASSES.length] ?? '';
    const [line] = lines(name, { leadership: [MODULE] }, [
      `What is question number ${number}?`,
      'It is one of many.',
    ]);
    // A class comes up many times, so the number in the path keeps its lines from overwriting each
    // other.
    return [
      `agent_utterances/${name}/utterances/bench-${number}`,
      { ...line, mongodb_id: `bench-${number}` },
    ];
  });
  return cloudControls(() => url).put(Object.fromEntries(documents));
}

/** Each page has a browser profile of its own, and so an empty cache. */
async function cardsTime(browser: Browser, url: string) {
  const page = await browser.newPage({ viewport });
  await signIn(page, DEMO_PEOPLE.staff, url);
  await page.goto(`${url}/#${ROUTES.ADMIN_UTTERANCES}`);
  await page.getByRole('tab', { name: 'priority' }).click();
  // Hovering waits until the button is visible and stands still. The script below looks it up only
  // once and would fail without it.
  await page.getByRole('button', { name: `Edit ${MODULE}` }).hover();
  // The observer is in place before the click, so it cannot miss the first card. The clock runs
  // inside the page, which leaves out the way between the test and the browser. Later changes call
  // resolve again, without effect.
  const time = await page.evaluate<number>(`new Promise((resolve) => {
    const start = performance.now();
    new MutationObserver(() => {
      if (document.querySelector('article')) resolve(performance.now() - start);
    }).observe(document.body, { childList: true, subtree: true });
    document.querySelector('[aria-label="Edit ${MODULE}"]').click();
  })`);
  await page.close();
  return time;
}
