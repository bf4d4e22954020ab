// A returning person opens the address: the app's home screen beside a bare page on the same stack.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { type BrowserContext, chromium } from '@playwright/test';
import { build } from 'vite';
import { signIn } from '../e2e/support/journey';
import { buildDemo, DEMO_FOLDER } from '../scripts/buildDemo';
import { chromiumPath } from '../scripts/chromium';
import { demoCloud } from './demoCloud';
import type { Figure } from './Figure';
import { formatMilliseconds, inTurns, median } from './timing';

const BARE_FOLDER = resolve('dist/bare');
/** A browser that keeps a script's compiled code does so from its third run on. */
const EARLIER_VISITS = 3;
const ROUNDS = 15;

interface Contender {
  url: string;
  /** Matches the page's text once it can be used. */
  usable: RegExp;
}

interface Visit {
  time: number;
  bytes: number;
  packedBytes: number;
  /** Asked for once the page could be used. */
  laterBytes: number;
}

/** Opens the address in a new tab, and counts by the page's own clock until it has painted what makes it usable. */
async function visit(browser: BrowserContext, { url, usable }: Contender): Promise<Visit> {
  const page = await browser.newPage();
  await page.addInitScript(`window.usableAt = new Promise((resolve) => {
    new MutationObserver((_, observer) => {
      if (!${usable}.test(document.body?.textContent)) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now())));
    }).observe(document, { childList: true, characterData: true, subtree: true });
  })`);
  await page.goto(url, { waitUntil: 'commit' });
  const time = await page.evaluate<number>('usableAt');
  // A script is listed only when it has arrived.
  await page.waitForTimeout(1000);
  const scripts = await page.evaluate<PerformanceResourceTiming[]>(
    `performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('.js')).map((entry) => entry.toJSON())`,
  );
  await page.close();
  const early = scripts.filter(({ startTime }) => startTime < time);
  const bytes = sum(early, 'decodedBodySize');
  const laterBytes = sum(scripts, 'decodedBodySize') - bytes;
  return { time, bytes, packedBytes: sum(early, 'encodedBodySize'), laterBytes };
}

const sum = (scripts: PerformanceResourceTiming[], size: 'decodedBodySize' | 'encodedBodySize') =>
  scripts.reduce((total, script) => total + script[size], 0);

async function signInToBoth(browser: BrowserContext, app: Contender, bare: Contender) {
  const page = await browser.newPage();
  await signIn(page, DEMO_PEOPLE.user, app.url);
  await page.getByText(app.usable).waitFor();
  await page.goto(bare.url);
  await page.getByRole('button', { name: 'Log In' }).click();
  await page.getByText(bare.usable).waitFor();
  await page.close();
}

function figures(app: Visit[], bare: Visit[]): Figure[] {
  const both = (key: keyof Visit) => [app, bare].map((visits) => median(visits.map((one) => one[key])));
  const kilobytes = (bytes = 0) => `${Math.round(bytes / 1000)} kB`;
  const [time = 0, bareTime = 0] = both('time');
  const [bytes = 0, bareBytes = 0] = both('bytes');
  const [packed, barePacked] = both('packedBytes');
  return [
    {
      name: 'from opening the address until the button of the chat is painted, with warm caches',
      measured: `${formatMilliseconds(time)}, a bare page ${formatMilliseconds(bareTime)}`,
      goal: { ratio: time / bareTime, atMost: 1.5 },
    },
    {
      name: 'all JavaScript asked for until then',
      measured: `${kilobytes(bytes)} (${kilobytes(packed)} packed), a bare page ${kilobytes(bareBytes)} (${kilobytes(barePacked)})`,
      goal: { ratio: bytes / bareBytes, atMost: 1.5 },
    },
    { name: 'JavaScript that follows within a second', measured: kilobytes(both('laterBytes')[0]) },
  ];
}

export async function* measure(): AsyncIterable<Figure> {
  await buildDemo();
  await build({
    root: 'bench/barePage',
    configFile: 'vite.config.ts',
    logLevel: 'warn',
    build: { outDir: BARE_FOLDER, emptyOutDir: true },
  });
  const [appCloud, bareCloud] = [await demoCloud(DEMO_FOLDER), await demoCloud(BARE_FOLDER)];
  const app = {
    url: appCloud.url,
    usable: /(Start|Finish|Continue) (Coaching Chat|Reflection|AI Chat|Chat)/,
  };
  const bare = { url: bareCloud.url, usable: /Welcome back/ };
  // A profile on disk, as a person has one: a private window keeps its databases in memory, and no compiled code.
  const profile = mkdtempSync(join(tmpdir(), 'velmo-bench-'));
  const browser = await chromium.launchPersistentContext(profile, {
    executablePath: chromiumPath(),
    viewport: { width: 390, height: 844 },
    // A device on UTC counts as one without a time zone, and reports that at every start.
    timezoneId: 'Europe/Berlin',
  });
  try {
    await signInToBoth(browser, app, bare);
    await inTurns([app, bare], EARLIER_VISITS, (contender) => visit(browser, contender));
    const [ours = [], theirs = []] = await inTurns([app, bare], ROUNDS, (contender) =>
      visit(browser, contender),
    );
    yield* figures(ours, theirs);
  } finally {
    await browser.close();
    await Promise.all([appCloud.close(), bareCloud.close()]);
    rmSync(profile, { recursive: true });
  }
}
