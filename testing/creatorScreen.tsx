/** Draws a piece of the creator tool over a local cloud with the demo data, and works it. */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { defaultFallbackInView } from 'react-intersection-observer';
import { expect, onTestFinished, vi } from 'vitest';
import type { UserRecord } from '@/core/data/records/user';
import { drawAs, pageText } from './draw';
import type { testCloud } from './testCloud';

// The page of the tests has no layout, and judges no colour.
defaultFallbackInView(true);
Element.prototype.scrollIntoView = () => {};
vi.stubGlobal('CSS', { supports: () => true });

export const shows = (text: string) => expect.poll(pageText).toContain(text);
export const within = (name: string) => `[aria-label="${name}"]`;

/** Waits for the first control whose name begins so. */
export async function click(name: string, scope = '') {
  const find = () =>
    [...document.querySelectorAll<HTMLElement>(`${scope} :is(button:enabled, label, [role=option])`)].find(
      (each) => (each.ariaLabel ?? each.textContent).startsWith(name),
    );
  await expect.poll(find).toBeDefined();
  flushSync(() => find()?.click());
}

export async function choose(select: string, option: string) {
  const list = document.querySelector(`[role=combobox]${select}`);
  flushSync(() => list?.dispatchEvent(new MouseEvent('mousedown', { bubbles: true })));
  await click(option, '[role=listbox]');
}

/** The watch of the connection lasts as long as its page, and would go on knocking at a cloud that has closed. */
function endIntervalsWithTest() {
  const intervals = vi.spyOn(globalThis, 'setInterval');
  onTestFinished(() => {
    for (const { value } of intervals.mock.results) clearInterval(value);
    intervals.mockRestore();
  });
}

/** `believed` is what her device takes for her record, and the cloud does not. */
export async function drawForFreya(
  cloud: ReturnType<typeof testCloud>,
  screen: ReactNode,
  believed?: UserRecord,
) {
  const { uid } = DEMO_PEOPLE.creator;
  const user = { ...(await cloud.document(`users/${uid}`)), ...believed, uid };
  const gateway = await cloud.signIn(DEMO_PEOPLE.creator);
  endIntervalsWithTest();
  drawAs({ gateway, user }, screen);
  return gateway;
}
