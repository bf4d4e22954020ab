import { type Browser, chromium } from '@playwright/test';
import { buildDemo, DEMO_FOLDER } from '../scripts/buildDemo';
import { chromiumPath } from '../scripts/chromium';
import { demoCloud } from './demoCloud';
import type { Figure } from './Figure';

/** Takes figures with a browser and the built demo, which is served at `url`. */
export async function* inBrowser(
  measure: (browser: Browser, url: string) => AsyncIterable<Figure>,
  args: string[] = [],
) {
  await buildDemo();
  const cloud = await demoCloud(DEMO_FOLDER);
  const browser = await chromium.launch({ executablePath: chromiumPath(), args });
  try {
    yield* measure(browser, cloud.url);
  } finally {
    await browser.close();
    await cloud.close();
  }
}
