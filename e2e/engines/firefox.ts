/*
 * Starts an installed Firefox through Puppeteer and offers it as the Browser that a visitor works
 * with. All functions share one page variable, which openTab points at the new tab, so later calls
 * act there while older tabs stay open.
 */
import { launch, type Page } from 'puppeteer-core';
import { findProgram } from '../../scripts/findProgram';
import { type Browser, PHONE } from './Visitor';

const PROGRAMS = [
  'firefox',
  'firefox-esr',
  '/Applications/Firefox.app/Contents/MacOS/firefox',
  'C:\\Program Files\\Mozilla Firefox\\firefox.exe',
];

/** Nothing where Firefox is not installed. */
export async function startFirefox(): Promise<Browser | undefined> {
  const executablePath = findProgram(...PROGRAMS);
  if (!executablePath) return undefined;
  const browser = await launch({ browser: 'firefox', executablePath });
  let page: Page;
  async function openTab() {
    page = await browser.newPage();
    await page.setViewport(PHONE);
  }
  await openTab();
  return {
    open: (address) => page.goto(address),
    openTab,
    goBack: () => page.goBack(),
    // When nothing was found, the handle holds no element and asElement gives null, which becomes
    // undefined here.
    find: async (choose, name) => (await page.evaluateHandle(choose, name)).asElement() ?? undefined,
    read: () => page.evaluate('document.body.innerText') as Promise<string>,
    close: () => browser.close(),
  };
}
