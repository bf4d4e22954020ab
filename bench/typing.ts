// The coach's typing costs next to no frames, even on a slow phone.

import { DEMO_PEOPLE } from '@cloud/seed/people';
import type { Browser, Page } from '@playwright/test';
import { cloudControls } from '@testing/cloudControls';
import { asks } from '@testing/says';
import { signIn } from '../e2e/support/journey';
import type { Figure } from './Figure';
import { countFrames, framesFigure, slowPhone } from './frames';
import { inBrowser } from './inBrowser';

const ROUNDS = 5;
/** Takes longer to type than it is watched. */
const SENTENCE = 'Take a moment and think of all that this day may bring, '.repeat(7);

export const measure = () => inBrowser(frameRate);

async function* frameRate(browser: Browser, url: string): AsyncIterable<Figure> {
  const [chat, empty] = [await slowPhone(browser), await slowPhone(browser)];
  await openChat(chat, url);
  const frames = { typing: [] as number[], empty: [] as number[] };
  for (let round = 0; round < ROUNDS; round++) {
    await chat.getByRole('textbox', { name: 'Your answer' }).fill(`This is my answer number ${round}`);
    const [counted] = await Promise.all([
      countFrames(chat, `${round} ${SENTENCE}`),
      chat.keyboard.press('Enter'),
    ]);
    frames.typing.push(counted);
    await chat.getByRole('group', { name: 'Quick actions' }).waitFor({ state: 'attached' });
    frames.empty.push(await countFrames(empty));
  }
  yield framesFigure('frames while the coach types', frames.typing, frames.empty);
}

async function openChat(page: Page, url: string) {
  const script = [
    asks('What is on your mind?'),
    ...Array.from({ length: ROUNDS }, (_, round) => asks(`${round} ${SENTENCE}`)),
  ];
  await cloudControls(() => url).scriptAgents({ priming: script, reflection: script });
  // He has the rewards on and is far from his next badge: a star flies for each answer while the coach types.
  await signIn(page, DEMO_PEOPLE.sixChats, url);
  await page.goto(`${url}/#/routine`);
  await page.getByText('What is on your mind?').waitFor();
}
