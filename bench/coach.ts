// Opening a client costs the same however large the team is, and a coach's home screen carries none of the panel.

import { DEMO_PEOPLE } from '@cloud/seed/people';
import { HARBOR_TEAM, memberOf } from '@cloud/seed/users/teams';
import { type Browser, chromium, type Page } from '@playwright/test';
import { signIn, WIDE } from '../e2e/support/journey';
import { buildDemo } from '../scripts/buildDemo';
import { chromiumPath } from '../scripts/chromium';
import { demoCloudWith } from './demoCloud';
import type { Figure } from './Figure';
import { scriptTime } from './scriptTime';
import { formatMilliseconds, median } from './timing';

const IN_THE_DEMO = 7;
const CLICKS = ['Aisha Rahman', 'Ben Carter', 'Chiara Romano', 'Daniel Osei', 'Elif Demir'];
/** Texts that only the code of the panels and of the editors holds. */
const SIGNS = ['Choose Teams & Users:', 'Personal Coaching Plan:', 'Show/Add Team Owners', 'Edit/Change'];

/** A cloud of its own in which the coach's team has so many members, and her home screen on a wide window. */
async function coachOf(members: number, browser: Browser) {
  const further = Array.from({ length: members - IN_THE_DEMO }, (_, index) => [
    `users/member-${index}`,
    { ...memberOf(HARBOR_TEAM), username: `Member ${index}`, email: `member${index}@example.com` },
  ]);
  const cloud = await demoCloudWith(Object.fromEntries(further));
  const page = await browser.newPage({ viewport: WIDE });
  const scripts: Promise<string>[] = [];
  page.on('response', (response) => response.url().endsWith('.js') && scripts.push(response.text()));
  await signIn(page, DEMO_PEOPLE.coach, cloud.url);
  await page.getByText('Open Users Panel').waitFor();
  await standsStill(page, 'main');
  const atHome = (await Promise.all(scripts)).filter((code) => SIGNS.some((sign) => code.includes(sign)));

  await page.getByText('Open Users Panel').click();
  await page.getByText(`${members} team members`).waitFor();
  await standsStill(page, 'article');
  return { cloud, page, panelScripts: atHome.length };
}

/** Until nothing in the element loads, and it has not changed for a while. Asked seldom, so that asking costs little. */
async function standsStill(page: Page, selector: string) {
  let before: string | undefined;
  for (;;) {
    await page.waitForTimeout(500);
    const drawn = await page.evaluate((wanted) => document.querySelector(wanted)?.outerHTML, selector);
    if (drawn && drawn === before && !/>loading<|CircularProgress/.test(drawn)) return;
    before = drawn;
  }
}

async function timeOfClick(browser: Browser, page: Page, name: string) {
  // Found beforehand: looking through 500 rows is the measuring tool's script, not the app's.
  const row = page.getByText(name).first();
  await row.scrollIntoViewIfNeeded();
  const box = await row.boundingBox();
  if (!box) throw new Error(`${name} is not listed.`);

  return scriptTime(browser, page, async () => {
    await page.mouse.click(box.x + 5, box.y + 5);
    await standsStill(page, `article[aria-label="${name}"]`);
  });
}

export async function* measure(): AsyncIterable<Figure> {
  await buildDemo();
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  const small = await coachOf(10, browser);
  const large = await coachOf(500, browser);
  const times = { small: [] as number[], large: [] as number[] };
  for (const name of CLICKS) {
    times.small.push(await timeOfClick(browser, small.page, name));
    times.large.push(await timeOfClick(browser, large.page, name));
  }
  await browser.close();
  for (const { cloud } of [small, large]) await cloud.close();

  const [ofFew, ofMany] = [median(times.small), median(times.large)];
  yield {
    name: "script time to open a client's card",
    measured: `${formatMilliseconds(ofMany)} with 500 clients, ${formatMilliseconds(ofFew)} with 10`,
    goal: { ratio: ofMany / ofFew, atMost: 1.5 },
  };
  yield {
    name: "code of the panels and editors on a coach's home screen",
    measured: `${small.panelScripts} files`,
    goal: { ratio: small.panelScripts, atMost: 0 },
  };
}
