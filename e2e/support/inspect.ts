import { expect, type Page, type Request } from '@playwright/test';
import axe from 'axe-core';

declare const window: Window & { axe: typeof axe; drawings: number };
declare const scheduler: { postTask(task: () => void, options: { priority: 'background' }): Promise<void> };

/** Watches a page from before its first load. The result waits for it to rest, and lists what is wrong. */
export async function inspect(page: Page) {
  const errors: string[] = [];
  page.on('console', (message) => {
    if (message.type() === 'error') errors.push(`${message.text()} (${message.location().url})`);
  });
  const traffic = followTraffic(page);
  await page.addInitScript(axe.source);
  await page.addInitScript(countDrawings);
  await page.addInitScript(reportRefusals);

  /** Stays the same only while nothing is drawn and nothing is asked for. */
  async function stateOf() {
    const { drawings, isWaiting } = await page.evaluate(glance);
    return { drawings, requests: traffic.begun, isLoading: isWaiting || traffic.open.size > 0 };
  }

  return async function findFlaws() {
    let flaws: string[] = [];
    let last = await stateOf();
    // A verdict counts if the page was at rest before it, and nothing came in while it was made.
    await expect(async () => {
      const atRest = { ...last, isLoading: false };
      last = await stateOf();
      expect(last).toEqual(atRest);
      flaws = await page.evaluate(judge);
      expect(await stateOf()).toEqual(atRest);
    }, `${page.url()} comes to rest`).toPass({ intervals: [100], timeout: 60_000 });
    return [...errors.splice(0), ...flaws];
  };
}

function followTraffic(page: Page) {
  const traffic = { begun: 0, open: new Set<Request>() };
  page.on('request', (request) => {
    // The database answers through a request that never ends.
    if (request.method() === 'GET' && request.url().includes('/channel?')) return;
    traffic.begun++;
    traffic.open.add(request);
  });
  page.on('requestfinished', (request) => traffic.open.delete(request));
  page.on('requestfailed', (request) => traffic.open.delete(request));
  // Of what an earlier document asked for, no end may be told.
  page.on('domcontentloaded', () => traffic.open.clear());
  return traffic;
}

// The functions below run in the page.

function countDrawings() {
  window.drawings = 0;
  // Changes within a text don't count, or a page with a countdown would never rest.
  new MutationObserver(() => window.drawings++).observe(document, { subtree: true, childList: true });
}

/** A screen may keep a failed read to itself, so refusals are taken from the database's own answers. */
function reportRefusals() {
  const { fetch } = window;
  const report = (text: string) => {
    for (const [cause] of text.matchAll(/"cause":.*?"\}\}/g)) console.error(`The database refused: ${cause}`);
  };
  window.fetch = async (...request) => {
    const response = await fetch(...request);
    if (response.url.includes('/Listen/channel')) {
      const answers = response.clone().body?.pipeThrough(new TextDecoderStream());
      // The client breaks the stream off when it has no more use for it.
      answers?.pipeTo(new WritableStream({ write: report })).catch(() => {});
    }
    return response;
  };
}

async function glance() {
  // Whatever React has yet to draw, such as the next screen, comes before a task of this priority.
  await scheduler.postTask(() => {}, { priority: 'background' });
  const spinners = document.querySelectorAll('[role="progressbar"]:not([aria-valuenow]), [aria-busy="true"]');
  const isFading = (animation: Animation) =>
    animation.playState === 'running' && animation.effect?.getComputedTiming().endTime !== Infinity;
  const isWaiting =
    !document.getElementById('root')?.textContent ||
    [...spinners].some((spinner) => spinner.checkVisibility()) ||
    document.getAnimations().some(isFading);
  return { drawings: window.drawings, isWaiting };
}

async function judge() {
  const { scrollWidth, clientWidth } = document.documentElement;
  const { violations } = await window.axe.run({
    resultTypes: ['violations'],
    rules: { 'label-content-name-mismatch': { enabled: true } },
  });
  return [
    ...(scrollWidth > clientWidth ? ['The page scrolls sideways.'] : []),
    ...violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .flatMap(({ id, nodes }) =>
        nodes.map(
          ({ html, any }) => `${id}: ${html.replace(/ class="[^"]*"/g, '')} ${any[0]?.message ?? ''}`,
        ),
      ),
  ];
}
