// A long list of examples types like a short one, and counting intents costs little beside reading the messages.
import { INTENTS } from '@cloud/seed/bot/intents';
import { DEMO_PEOPLE } from '@cloud/seed/people';
import type { Browser } from '@playwright/test';
import { cloudControls } from '@testing/cloudControls';
import { ROUTES } from '@/core/routes';
import { COUNTED_MESSAGES } from '@/screens/admin/training/stats/countedMessages';
import { signIn } from '../e2e/support/journey';
import type { Figure } from './Figure';
import { inBrowser } from './inBrowser';
import { queryCloud, queryTime } from './queryCloud';
import { formatMilliseconds, inTurns, median } from './timing';

const KEYS = 'abcdefghijklmnopqrstu';
const ROUNDS = 3;
const viewport = { width: 1300, height: 900 };

export const measure = () =>
  inBrowser(async function* (browser, url) {
    yield await typing(browser, url);
    yield await counting(browser, url);
  });

async function typing(browser: Browser, url: string): Promise<Figure> {
  const [short = [], long = []] = await inTurns([10, 500], ROUNDS, (length) =>
    keyTimes(browser, url, length),
  );
  const [few, many] = [median(short.flat()), median(long.flat())];
  return {
    name: 'a key in a list of examples while its check runs',
    measured: `${formatMilliseconds(many)} to the next frame with 500 entries, ${formatMilliseconds(few)} with 10`,
    goal: { ratio: many / few, atMost: 2 },
  };
}

async function keyTimes(browser: Browser, url: string, length: number) {
  const examples = Array.from({ length }, (_, index) => `I lost the thread in meeting number ${index}`);
  await cloudControls(() => url).change('agent_responses/demo-inform_failurereason_work_focus', { examples });
  const page = await browser.newPage({ viewport });
  await signIn(page, DEMO_PEOPLE.staff, url);
  await page.goto(`${url}/#${ROUTES.ADMIN_INTENTS}`);
  await page.getByRole('tab', { name: 'inform_negative_long' }).click();
  await page.getByRole('cell', { name: 'Focus: failurereason' }).click();
  await page.getByRole('button', { name: 'Edit/Change Training data examples' }).click();
  await page.getByRole('textbox', { name: 'Sentence 0' }).focus();

  // A timer that is set in a frame's callback fires when that frame has been painted.
  await page.evaluate(`window.times = [];
    addEventListener('keydown', ({ timeStamp }) => {
      if (!document.body.textContent.includes('Checking against the parser')) return;
      requestAnimationFrame(() => setTimeout(() => times.push(performance.now() - timeStamp)));
    }, true)`);
  await page.keyboard.type(KEYS, { delay: 90 });
  const times = await page.evaluate<number[]>('times');
  await page.close();
  if (times.length === 0) throw new Error('The check had ended before the first key.');
  return times;
}

async function counting(browser: Browser, url: string): Promise<Figure> {
  const bare = await queryCloud();
  try {
    await Promise.all([url, bare.url].map(storeMessages));
    const contenders = [() => statsTime(browser, url), () => queryTime(browser, bare.url, 'readMessages')];
    const [page = 0, query = 0] = (await inTurns(contenders, ROUNDS, (time) => time())).map(median);
    return {
      name: 'opening the intent statistics over 10,000 messages',
      measured: `${formatMilliseconds(page)} until the table shows, the query alone ${formatMilliseconds(query)}`,
      goal: { ratio: page / query, atMost: 1.3 },
    };
  } finally {
    await bare.close();
  }
}

async function storeMessages(url: string) {
  const portion = 1000;
  for (let first = 0; first < COUNTED_MESSAGES; first += portion) {
    const messages = Array.from({ length: portion }, (_, index) => {
      const number = first + index;
      const { intent, sentiment } = INTENTS[number % INTENTS.length] ?? {};
      const fields = {
        userId: 'somebody',
        dialogueId: `d${Math.floor(number / 20)}`,
        isCoach: false,
        createdAt: new Date(Date.now() - number * 1000),
        text: [`This is what I said the ${number}th time`],
        intentUser: { intent, sentiment, accuracy: 0.75, entities: [] },
      };
      return [`messages/bench-${number}`, fields];
    });
    await cloudControls(() => url).put(Object.fromEntries(messages));
  }
}

/** Each page has a browser profile of its own, and so an empty cache. */
async function statsTime(browser: Browser, url: string) {
  const cloud = cloudControls(() => url);
  const record = `users/${DEMO_PEOPLE.staff.uid}`;
  const { roles } = (await cloud.document(record)) ?? {};
  const page = await browser.newPage({ viewport });

  // Who is no staff gets the page's code, and no query.
  await cloud.change(record, { roles: ['default'], adminIntents: [] });
  await signIn(page, DEMO_PEOPLE.staff, url);
  await page.goto(`${url}/#${ROUTES.ADMIN_INTENTSTATS}`);
  await page.getByText('Only staff see these counts.').waitFor();
  await page.evaluate(`location.hash = '${ROUTES.ADMIN_INTENTS}'`);
  await page.getByText('There is nothing here yet.').waitFor();
  await cloud.change(record, { roles });
  await page.getByRole('table').waitFor();

  const time = await page.evaluate<number>(`new Promise((resolve) => {
    const start = performance.now();
    new MutationObserver(() => {
      if (document.querySelector('[aria-label="Intent Stats"] td[title]')) resolve(performance.now() - start);
    }).observe(document.body, { childList: true, subtree: true });
    location.hash = '${ROUTES.ADMIN_INTENTSTATS}';
  })`);
  await page.close();
  return time;
}
