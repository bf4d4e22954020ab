// Moving between screens that were visited before takes little script.
import { DEMO_PEOPLE } from '@cloud/seed/people';
import type { Browser, Page } from '@playwright/test';
import { ROUTES } from '@/core/routes';
import { signIn } from '../e2e/support/journey';
import type { Figure } from './Figure';
import { inBrowser } from './inBrowser';
import { scriptTime } from './scriptTime';
import { STANDS_STILL } from './standsStill';
import { formatMilliseconds, inTurns, median } from './timing';

const SLOWDOWN = 4;
const ROUNDS = 9;

/** Visited in this order, again and again, so each while its subscriptions still linger. */
const SCREENS = [
  { name: 'profile', route: ROUTES.PROFILE },
  { name: 'insights', route: ROUTES.STATS },
  { name: 'home', route: ROUTES.HOME },
];

/** After a tap a person waits for the first picture, so that has the stricter goal. */
const MOMENTS = [
  { moment: 'all its cards stand', until: undefined, atMost: 3 },
  { moment: 'its first picture', until: 'timeStamp', atMost: 1 },
] as const;

/** How fast a machine is shows in work that never changes: as many elements as a long screen has, a few times over. */
const YARDSTICK = `(() => {
  for (let round = 0; round < 30; round++) {
    const list = document.body.appendChild(document.createElement('ul'));
    for (let row = 0; row < 1000; row++) {
      const item = list.appendChild(document.createElement('li'));
      item.className = 'row-' + row;
      item.append(row + ' of ' + round);
    }
    list.getBoundingClientRect();
    list.remove();
  }
})()`;

export const measure = () => inBrowser(moves);

async function* moves(browser: Browser, url: string): AsyncIterable<Figure> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await signIn(page, DEMO_PEOPLE.user, url);
  await page.getByRole('main').waitFor();
  await inTurns(SCREENS, 1, ({ route }) => moveTo(page, route));

  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  for (const { moment, until, atMost } of MOMENTS) {
    const works = SCREENS.map(
      ({ route }) =>
        () =>
          scriptTime(browser, page, () => moveTo(page, route), until),
    );
    const yardstick = () => scriptTime(browser, page, () => page.evaluate(YARDSTICK));
    const times = (await inTurns([...works, yardstick], ROUNDS, (work) => work())).map(median);
    const unit = times.at(-1) ?? 0;
    for (const [index, { name }] of SCREENS.entries()) {
      const time = times[index] ?? 0;
      yield {
        name: `from ${SCREENS.at(index - 1)?.name} to ${name}, until ${moment}`,
        measured: `${formatMilliseconds(time)} of script, with the processor slowed ${SLOWDOWN} times; making 30,000 elements ${formatMilliseconds(unit)}`,
        goal: { ratio: time / unit, atMost },
      };
    }
  }
}

const moveTo = (page: Page, route: string) =>
  page.evaluate(`(async () => {
    const firstPicture = new Promise((resolve) => {
      new MutationObserver((_, observer) => {
        observer.disconnect();
        requestAnimationFrame(() => resolve(console.timeStamp('first picture')));
      }).observe(document.querySelector('main'), { childList: true, subtree: true });
    });
    location.hash = '${route}';
    await firstPicture;
    await ${STANDS_STILL};
  })()`);
