// A tick costs about the same however many options there are, and the editors' libraries load only when needed.
import { type Browser, chromium, type Page } from '@playwright/test';
import { cloudControls } from '@testing/cloudControls';
import { chromiumPath } from '../scripts/chromium';
import { demoCloud } from './demoCloud';
import { buildEditorsPage, EDITORS_FOLDER } from './editorsPage/build';
import { SAMPLE, SAMPLE_PATH } from './editorsPage/sample';
import type { Figure } from './Figure';
import { scriptTime } from './scriptTime';
import { formatMilliseconds, inTurns, median } from './timing';

/**
 * Each round ticks a box of its own, by index. The short list has 20 options, so more rounds than
 * that would run out of boxes there.
 */
const TICKS = 20;
const LIBRARIES = ['react-dropzone', 'react-colorful', '@tiptap', 'react-image-crop', '@firebase/storage'];

/**
 * The page is built first, because the cloud serves the folder that the build fills. The sample
 * record is stored before a page opens, so that the cards have something to show.
 */
export async function* measure(): AsyncIterable<Figure> {
  const modulesByFile = await buildEditorsPage();
  const cloud = await demoCloud(EDITORS_FOLDER);
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  try {
    await cloudControls(() => cloud.url).put({ [SAMPLE_PATH]: SAMPLE });
    yield await fetchedLibraries(await browser.newPage(), cloud.url, modulesByFile);
    yield await tick(browser, cloud.url);
  } finally {
    await browser.close();
    await cloud.close();
  }
}

const edit = (page: Page, title: string) =>
  page.getByRole('button', { name: `Edit/Change ${title}` }).click();

async function fetchedLibraries(
  page: Page,
  url: string,
  modulesByFile: Map<string, string[]>,
): Promise<Figure> {
  const among = (modules: string[]) =>
    LIBRARIES.filter((library) => modules.some((id) => id.includes(`node_modules/${library}/`)));
  // The wished result is that nothing is found, which a renamed or dropped library would give too.
  // So all of them must first be found somewhere in the build.
  if (among([...modulesByFile.values()].flat()).length < LIBRARIES.length) {
    throw new Error('The page no longer holds all the libraries that this figure looks for.');
  }

  const fetched: string[] = [];
  // Listens before the page is opened, so the first requests count. A path that is not a built
  // file, such as a call to the cloud, adds nothing.
  page.on('request', (request) =>
    fetched.push(...(modulesByFile.get(new URL(request.url()).pathname) ?? [])),
  );
  await page.goto(url);
  await edit(page, 'Texts');
  await page.getByRole('textbox', { name: 'Subtitle' }).fill('Another Subtitle');
  await page.getByRole('button', { name: 'Save' }).click();
  // What saving may fetch has to be seen before the page closes, so this waits until the dialog is
  // gone.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.close();

  const found = among(fetched);
  // The ratio here is a plain count: a single library fetched already misses the goal.
  return {
    name: 'libraries fetched for showing all cards and saving a text',
    measured: found.join(', ') || `none of ${LIBRARIES.join(', ')}`,
    goal: { ratio: found.length, atMost: 0 },
  };
}

async function tick(browser: Browser, url: string): Promise<Figure> {
  const pages: Page[] = [];
  // Many options first, the order in which the medians are read below. Each page keeps its editor
  // open through all rounds.
  for (const title of ['Many options', 'Few options']) {
    const page = await browser.newPage();
    await page.goto(url);
    await edit(page, title);
    pages.push(page);
  }

  const times = await inTurns(pages, TICKS, async (page, round) => {
    // Found beforehand, since the search is script in the page too.
    const box = await page.getByRole('checkbox').nth(round).elementHandle();
    // Brings the box into view and the pointer over it beforehand, which leaves only press and
    // release to be timed.
    await box?.hover();
    return scriptTime(browser, page, async () => {
      await page.mouse.down();
      await page.mouse.up();
      // A tick alone lays nothing out, and `scriptTime` knows the page's thread by a layout.
      await page.evaluate(`document.body.style.paddingBottom = '${round + 1}px'; document.body.offsetHeight`);
    });
  });
  // A missing median becomes NaN, which meets no comparison, so it cannot look like a reached
  // goal.
  const [many = Number.NaN, few = Number.NaN] = times.map(median);
  return {
    name: 'script time of a tick in a multi-select',
    measured: `${formatMilliseconds(many)} with 1,000 options, ${formatMilliseconds(few)} with 20`,
    goal: { ratio: many / few, atMost: 2 },
  };
}
