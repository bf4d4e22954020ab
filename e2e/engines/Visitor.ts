import { setTimeout as sleep } from 'node:timers/promises';

/** An element of the page, as the clients of both engines give it. */
export interface Control {
  click(): Promise<unknown>;
  type(text: string): Promise<unknown>;
}

/** What the road needs of a browser. The functions run in the page, and may use nothing from outside. */
export interface Browser {
  open(address: string): Promise<unknown>;
  /** Goes on in a new tab, and leaves the last one as it stands. */
  openTab(): Promise<unknown>;
  goBack(): Promise<unknown>;
  find(choose: (name: string) => Element | undefined, name: string): Promise<Control | undefined>;
  /** Everything that can be read on the page. */
  read(): Promise<string>;
  close(): Promise<unknown>;
}

export const PHONE = { width: 390, height: 844 };

const PATIENCE_MS = 60_000;
const PAUSE_MS = 50;

/**
 * Runs in the page. Finds what a person could use by its name, or by how that begins. A reward in the way is tapped away.
 * What still moves is left alone: WebKit's driver would press whatever has taken its place.
 */
function findByName(name: string) {
  document.querySelector<HTMLElement>('body > [aria-label="Reward"]')?.click();
  const moving = document
    .getAnimations()
    .filter(({ effect }) => effect?.getComputedTiming().endTime !== Number.POSITIVE_INFINITY)
    .map(({ effect }) => (effect as KeyframeEffect).target);
  const found = [
    ...document.querySelectorAll<HTMLInputElement>('button, a, input, textarea, [role], [aria-label]'),
  ]
    .filter(
      (each) =>
        each.checkVisibility() &&
        !each.disabled &&
        !each.closest('[inert], [aria-hidden="true"]') &&
        !moving.some((frame) => frame?.contains(each)),
    )
    .map((each) => ({
      each,
      label: (each.ariaLabel || each.labels?.[0]?.textContent || each.placeholder || each.textContent).trim(),
    }));
  return (found.find(({ label }) => label === name) ?? found.find(({ label }) => label.startsWith(name)))
    ?.each;
}

/** Somebody in front of a browser, who finds things by their names and waits for them. */
export function visitorAt(browser: Browser) {
  /** A control that moves, is covered or gives way to another is tried again. */
  async function until<T>(aim: string, attempt: () => Promise<T | undefined | false>): Promise<T> {
    const deadline = Date.now() + PATIENCE_MS;
    let reason: unknown = 'It is not there.';
    while (Date.now() < deadline) {
      const result = await attempt().catch((error) => {
        reason = error;
      });
      if (result) return result;
      await sleep(PAUSE_MS);
    }
    throw new Error(`Could not ${aim}. ${reason}\nThe page reads:\n${await browser.read()}`);
  }

  const press = (name: string) =>
    until(`press "${name}"`, async () => {
      const control = await browser.find(findByName, name);
      await control?.click();
      return control;
    });

  return {
    press,
    open: browser.open,
    openTab: browser.openTab,
    goBack: browser.goBack,
    /** Does what ends in a new page, and waits for that. An old one that is shown again is none. */
    async leaveBy(act: () => Promise<unknown>) {
      await browser.find(() => document.documentElement.appendChild(document.createElement('old-page')), '');
      await act();
      await until('leave the page', () =>
        browser.find(() => (document.querySelector('old-page') ? undefined : document.body), ''),
      );
    },
    fill: async (name: string, text: string) => (await press(name)).type(text),
    see: (text: string) => until(`see "${text}"`, async () => (await browser.read()).includes(text)),
    /** Waits for one of these, and tells which it is. */
    either: <Name extends string>(...names: Name[]) =>
      until(`find ${names.join(' or ')}`, async () => {
        for (const name of names) if (await browser.find(findByName, name)) return name;
        return undefined;
      }),
  };
}

export type Visitor = ReturnType<typeof visitorAt>;
