// The users page shows its first table as soon with 10,000 people as with 1,000, and counts them in linear time.
import { CROWD } from '@cloud/seed/crowd/crowd';
import { DEMO_PEOPLE } from '@cloud/seed/people';
import type { Browser } from '@playwright/test';
import { cloudControls } from '@testing/cloudControls';
import { ROUTES } from '@/core/routes';
import { signIn } from '../e2e/support/journey';
import { DEMO_FOLDER } from '../scripts/buildDemo';
import { demoCloud } from './demoCloud';
import type { Figure } from './Figure';
import { inBrowser } from './inBrowser';
import { formatMilliseconds, inTurns, median } from './timing';

const ROUNDS = 3;
const PORTION = 1000;

interface Times {
  firstTable: number;
  allCounted: number;
}

export const measure = () =>
  inBrowser(async function* (browser, url) {
    const large = await demoCloud(DEMO_FOLDER);
    try {
      const clouds = [
        { url, people: 1000 },
        { url: large.url, people: 10_000 },
      ];
      await Promise.all(clouds.map(fillUp));
      const [few = [], many = []] = await inTurns(clouds, ROUNDS, (cloud) => openingTimes(browser, cloud));

      function figure(name: string, moment: keyof Times, atMost: number): Figure {
        const [small = 0, big = 0] = [few, many].map((runs) => median(runs.map((run) => run[moment])));
        const measured = `${formatMilliseconds(big)} with 10,000 people, ${formatMilliseconds(small)} with 1,000`;
        return { name, measured, goal: { ratio: big / small, atMost } };
      }
      yield figure('opening the users page until the first table stands', 'firstTable', 1.3);
      yield figure('opening the users page until the tabs count everybody', 'allCounted', 15);
    } finally {
      await large.close();
    }
  });

/** Repeats the demo's crowd until the cloud has that many people. */
async function fillUp({ url, people }: { url: string; people: number }) {
  const cloud = cloudControls(() => url);
  const missing = people - (await cloud.collection('users')).length;
  const users = Array.from({ length: missing }, (_, index) => [
    `users/bench-${index}`,
    CROWD[index % CROWD.length]?.user,
  ]);
  for (let first = 0; first < missing; first += PORTION) {
    await cloud.put(Object.fromEntries(users.slice(first, first + PORTION)));
  }
}

/** Each page has a browser profile of its own, and so an empty cache. */
async function openingTimes(browser: Browser, { url, people }: { url: string; people: number }) {
  const page = await browser.newPage({ viewport: { width: 1300, height: 900 } });
  await signIn(page, DEMO_PEOPLE.staff, url);
  await page.goto(`${url}/#${ROUTES.ADMIN_TASKS}`);
  await page.getByRole('table').waitFor();

  const times = await page.evaluate<Times>(`new Promise((resolve) => {
    const start = performance.now();
    let firstTable;
    new MutationObserver(() => {
      if (!document.querySelector('[aria-label="Users"] td[title]')) return;
      firstTable ??= performance.now() - start;
      const counted = [...document.querySelectorAll('[role=tab]')]
        .filter((tab) => !tab.textContent.startsWith('topActiveChatters'))
        .reduce((sum, tab) => sum + parseInt(tab.textContent.split('(').at(-1)), 0);
      if (counted === ${people}) resolve({ firstTable, allCounted: performance.now() - start });
    }).observe(document.body, { childList: true, characterData: true, subtree: true });
    location.hash = '${ROUTES.ADMIN_USERS}';
  })`);
  await page.close();
  return times;
}
