/*
 * Checks that the coach's speech really plays, by wrapping `Audio.prototype.play` before the app
 * loads and collecting the length of each sound that starts.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page } from '@playwright/test';
import { signIn, test } from './support/journey';

/** Gives the lengths of the sounds that have really begun to play. The first `blocked` players are refused. */
async function listen(page: Page, blocked: number) {
  const heard: number[] = [];
  await page.exposeFunction('hear', (seconds: number) => heard.push(seconds));
  // The script runs anew in each document, so a full page load starts the count of refusals again.
  await page.addInitScript((refusals) => {
    const { play } = Audio.prototype;
    Audio.prototype.play = function (this: HTMLAudioElement) {
      if (refusals-- > 0) return Promise.reject(new DOMException('No sound before a tap', 'NotAllowedError'));
      // A call to `play` proves little; the `playing` event comes when sound has in fact started.
      this.addEventListener('playing', () => Reflect.get(window, 'hear')(this.duration));
      return play.call(this);
    };
  }, blocked);
  // The array is handed out while still empty and fills later, so callers have to poll it.
  return heard;
}

test('the coach is heard, also after the browser has refused the first sound', async ({ page }) => {
  const heard = await listen(page, 1);
  await signIn(page, DEMO_PEOPLE.user);
  await page.goto('/#/routine');

  await expect(page.getByRole('group', { name: 'Topics' })).toBeVisible();
  await expect.poll(() => heard[0]).toBeGreaterThan(0.3);
});
