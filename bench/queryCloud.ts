import { resolve } from 'node:path';
import type { Browser } from '@playwright/test';
import { build } from 'vite';
import { demoCloud } from './demoCloud';

const QUERY_FOLDER = resolve('dist/query');

/** A cloud with the demo data whose page runs queries and draws nothing. */
export async function queryCloud() {
  await build({
    root: 'bench/queryPage',
    configFile: 'vite.config.ts',
    mode: 'demo',
    logLevel: 'warn',
    build: { outDir: QUERY_FOLDER, emptyOutDir: true },
  });
  return demoCloud(QUERY_FOLDER);
}

/** How long one of that page's reads takes, with an empty cache. */
export async function queryTime(
  browser: Browser,
  url: string,
  read: 'readLines' | 'readMessages',
  value = '',
) {
  // The page's policy would refuse to wait for a name.
  const page = await browser.newPage({ bypassCSP: true });
  await page.goto(url);
  await page.waitForFunction(`window.${read}`);
  const time = await page.evaluate<number>(
    `(async () => { const start = performance.now(); await ${read}('${value}'); return performance.now() - start; })()`,
  );
  await page.close();
  return time;
}
