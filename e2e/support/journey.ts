import { serveFolder } from '@cloud/local/serveFolder';
import { startLocalCloud } from '@cloud/local/startLocalCloud';
import {
  type BrowserContext,
  type BrowserContextOptions,
  test as base,
  expect,
  type Page,
} from '@playwright/test';
import { cloudControls } from '@testing/cloudControls';
import { DEMO_FOLDER } from '../../scripts/buildDemo';
import { demoDataAtStart, START } from './calendar';

export const WIDE = { width: 1300, height: 900 };

export type Cloud = ReturnType<typeof cloudControls> & {
  /** The app's address on this cloud, at "localhost" or another of its host names. */
  address(host?: string): string;
};

/** Opens the app on one more device, which begins at `START` and is put away when the journey ends. */
export type NewDevice = (options?: BrowserContextOptions) => Promise<Page>;

/** Each journey has a local cloud of its own, with the demo data, begins at `START`, and fails on an uncaught error in a page. */
export const test = base.extend<{
  cloud: Cloud;
  appFolder: string;
  dismissesRewards: boolean;
  newDevice: NewDevice;
}>({
  /** A badge or a moment covers the screen for seconds, and any act that earns points may bring one. */
  dismissesRewards: [true, { option: true }],
  appFolder: [DEMO_FOLDER, { option: true }],
  cloud: async ({ appFolder }, use) => {
    const cloud = await startLocalCloud({
      port: 0,
      seed: demoDataAtStart,
      serveApp: serveFolder(appFolder),
    });
    const controls = cloudControls(() => cloud.url);
    await controls.setClock(START);
    await use({
      ...controls,
      address: (host = 'localhost') => `http://${host}:${cloud.port}`,
    });
    await cloud.close();
  },
  baseURL: ({ cloud }, use) => use(cloud.address()),
  context: async ({ context, dismissesRewards }, use) => {
    const uncaught = await setUpDevice(context, dismissesRewards);
    await use(context);
    expect(uncaught).toEqual([]);
  },
  newDevice: async ({ browser, cloud, dismissesRewards }, use) => {
    const devices = new Map<BrowserContext, string[]>();
    await use(async (options) => {
      const context = await browser.newContext({ baseURL: cloud.address(), ...options });
      devices.set(context, await setUpDevice(context, dismissesRewards));
      return context.newPage();
    });
    for (const context of devices.keys()) await context.close();
    expect([...devices.values()].flat()).toEqual([]);
  },
});

/** Gives the list in which the device's uncaught errors gather. */
async function setUpDevice(context: BrowserContext, dismissesRewards: boolean) {
  if (dismissesRewards) await context.addInitScript(dismissRewards);
  await context.addInitScript(holdClicksWhileUnfolding);
  await context.addInitScript(reportRefusedContent);
  const uncaught: string[] = [];
  context.on('weberror', (event) => uncaught.push(event.error().stack ?? event.error().message));
  await context.clock.setSystemTime(START);
  return uncaught;
}

/**
 * Runs in the page. What the content policy of hosting refuses fails the journey, as an uncaught error does. Only
 * handlers in attributes are meant to be refused: the app has none, and a stored text that is being cleaned may.
 */
function reportRefusedContent() {
  addEventListener('securitypolicyviolation', ({ effectiveDirective, blockedURI }) => {
    if (effectiveDirective !== 'script-src-attr')
      reportError(new Error(`The content policy refuses ${blockedURI} by "${effectiveDirective}"`));
  });
}

/**
 * Runs in the page. To reach a control in a panel that is still unfolding, Playwright scrolls the panel's inside, which
 * then slides away between press and release. What takes no pointer is waited for instead.
 */
function holdClicksWhileUnfolding() {
  const sheet = new CSSStyleSheet();
  sheet.replaceSync('.MuiCollapse-root:not(.MuiCollapse-entered) { pointer-events: none }');
  document.adoptedStyleSheets = [sheet];
}

export const rewardOf = (page: Page) => page.getByRole('status', { name: 'Reward', includeHidden: true });

/** Runs in the page. A reward comes whenever the points do, so it is tapped away before it can take a click or a stroke. */
function dismissRewards() {
  const tap = () => document.querySelector<HTMLElement>('body > [aria-label="Reward"]')?.click();
  addEventListener('DOMContentLoaded', () =>
    new MutationObserver(tap).observe(document.body, { childList: true }),
  );
}

/** Signs in by the e-mail form, and waits until the app has let the person in. */
export async function signIn(
  page: Page,
  { email, password }: { email: string; password: string },
  origin = '',
) {
  await page.goto(`${origin}/#/signin?flagExistingAccount=true`);
  await page.getByRole('button', { name: 'Log In with Email' }).click();
  await page.getByPlaceholder('Email address').fill(email);
  await page.getByPlaceholder('Password').fill(password);
  await page.getByRole('button', { name: 'Log In', exact: true }).click();
  await page.waitForURL(/#\/(home|onboard)/);
}

/** Moves the cloud's clock and the page's together; both run on from there. */
export async function travelTo(page: Page, cloud: Cloud, time: Date) {
  await cloud.setClock(time);
  await page.clock.setSystemTime(time);
}

/** Goes to the profile, and expands the panel whose label holds these words. */
export async function openProfilePanel(page: Page, label: string) {
  await page.goto('/#/profile');
  await page.getByRole('button', { name: label, expanded: false }).click();
}

/** Puts the app into the background, or back into view. */
export const setVisibility = (page: Page, value: DocumentVisibilityState) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, value);
