// Makes the README's picture from the demo: four screens of a phone, side by side.
import { serveFolder } from '@cloud/local/serveFolder';
import { startLocalCloud } from '@cloud/local/startLocalCloud';
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { chromium } from '@playwright/test';
import { cloudControls } from '@testing/cloudControls';
import { ROUTES } from '@/core/routes';
import { demoDataAtStart, START } from '../e2e/support/calendar';
import { signIn } from '../e2e/support/journey';
import { buildDemo, DEMO_FOLDER } from './buildDemo';
import { chromiumPath } from './chromium';

const PICTURE = 'docs/velmo.png';
const SCREENS = [ROUTES.HOME, ROUTES.ROUTINE, ROUTES.JOURNAL, ROUTES.STATS];
/** Nothing tells when all cards, pictures and charts of a screen stand. */
const SETTLING_MS = 5000;

await buildDemo();
/**
 * Port 0 lets the system choose a free port, so a demo that is already running is not in the way.
 */
const cloud = await startLocalCloud({ port: 0, seed: demoDataAtStart, serveApp: serveFolder(DEMO_FOLDER) });
// The cloud's clock and, further down, the page's are set to the same START before anyone signs
// in, so that both sides agree on the date.
await cloudControls(() => cloud.url).setClock(START);
const browser = await chromium.launch({ executablePath: chromiumPath() });
const phone = await browser.newPage({
  viewport: { width: 390, height: 844 },
  timezoneId: 'Europe/Berlin',
  reducedMotion: 'reduce',
});
await phone.clock.setSystemTime(START);
await signIn(phone, DEMO_PEOPLE.user, cloud.url);

const pictures: string[] = [];
for (const route of SCREENS) {
  // Only the part after # differs between the screens, so going from one to the next does not load
  // the page anew.
  await phone.goto(`${cloud.url}/#${route}`);
  await phone.waitForTimeout(SETTLING_MS);
  // The screenshot goes into the markup itself, so the sheet needs neither files nor a server.
  pictures.push(`<img src="data:image/png;base64,${(await phone.screenshot()).toString('base64')}">`);
}

/**
 * A second page serves as the drawing board: the browser lays the pictures out in a row, in the
 * order of SCREENS.
 */
const sheet = await browser.newPage();
await sheet.setContent(`<style>
  body { display: flex; gap: 20px; width: max-content; margin: 0; padding: 4px }
  img { border: 6px solid #3f4257; border-radius: 28px }
</style>${pictures.join('')}`);
// Taking the body instead of the page cuts the picture to its content: four pictures of 402 pixels
// with their borders, three gaps of 20 and a padding of 8 make 1676 across. Without omitBackground
// the rounded corners would stand on white.
await sheet.locator('body').screenshot({ path: PICTURE, omitBackground: true });
await browser.close();
await cloud.close();
console.log(`Made ${PICTURE}.`);
