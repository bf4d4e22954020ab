import type { Browser, Page } from '@playwright/test';
import type { Figure } from './Figure';
import { median } from './timing';

export const WATCHED_MS = 3000;

export async function slowPhone(browser: Browser) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return page;
}

// From the first frame that holds `text`: the busiest moment is often the start.
// As text, since the script runner decorates named functions with a helper that the page lacks.
export const countFrames = (page: Page, text = '') =>
  page.evaluate<number>(`(async () => {
    while (!document.body.textContent.includes(${JSON.stringify(text)})) await new Promise(requestAnimationFrame);
    let frames = 0;
    for (const end = performance.now() + ${WATCHED_MS}; performance.now() < end; frames++) {
      await new Promise(requestAnimationFrame);
    }
    return frames;
  })()`);

/** The frames of a busy page against those of an empty one, each counted several times. */
export function framesFigure(name: string, busy: number[], empty: number[]): Figure {
  const [moving, idle] = [median(busy), median(empty)];
  return {
    name,
    measured: `${moving} in ${WATCHED_MS} ms, an empty page ${idle}, both with the processor slowed 4 times`,
    goal: { ratio: moving / idle, atLeast: 0.9 },
  };
}
