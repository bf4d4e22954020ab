// What strangers have made slows nobody: a newcomer's device reads only what is for the person.
import { DEMO_PEOPLE } from '@cloud/seed/people';
import type { Browser, Page } from '@playwright/test';
import { countDocumentsSent } from '@testing/countDocumentsSent';
import { signIn } from '../e2e/support/journey';
import { DEMO_FOLDER } from '../scripts/buildDemo';
import { demoCloud } from './demoCloud';
import type { Figure } from './Figure';
import { inBrowser } from './inBrowser';
import { formatMilliseconds, inTurns, median } from './timing';

const ROUNDS = 5;
/** Nothing follows any more when no document has come for so long. */
const QUIET_MS = 1000;
const CHAT_BUTTON = /(Start|Finish|Continue) (Coaching Chat|Reflection|AI Chat|Chat)/;
const PERSON = DEMO_PEOPLE.user;
const BOOKMARKS = 9;
const PROGRAMS_OF_A_BRAND = 3;
const MODULES_OF_A_PROGRAM = 4;
const DEFINITION = 'A longer text about what this is good for. '.repeat(12);

export const measure = () => inBrowser(figures);

async function* figures(browser: Browser): AsyncIterable<Figure> {
  const clouds = [
    await cloudWith({ brands: 0, comments: 10 }),
    await cloudWith({ brands: 1000, comments: 1000 }),
  ];
  const visits = await inTurns(clouds, ROUNDS, (cloud) => cloud.visit(browser));
  for (const cloud of clouds) await cloud.close();

  const ratio = (key: keyof Visit, format: (value: number) => string, atMost: number) => {
    const [alone = 0, among = 0] = visits.map((each) => median(each.map((visit) => visit[key])));
    return {
      measured: `${format(among)} among 1,000 brands and 1,000 comments an article, ${format(alone)} with no brand and ten comments`,
      goal: { ratio: among / alone, atMost },
    };
  };
  const documents = (count: number) => `${count} documents`;
  yield { name: 'from sign-in to home on a new device', ...ratio('time', formatMilliseconds, 1.3) };
  yield { name: 'read from sign-in to home', ...ratio('readForHome', documents, 1.1) };
  yield { name: 'read on opening "Discuss"', ...ratio('readForDiscuss', documents, 1.1) };
}

interface Visit {
  time: number;
  readForHome: number;
  readForDiscuss: number;
}

async function cloudWith({ brands, comments }: { brands: number; comments: number }) {
  const cloud = await demoCloud(DEMO_FOLDER);
  const { documents } = cloud;
  const articles = documents
    .query('contents', { where: [['program', '==', 'default']] })
    .filter(({ data }) => data.active)
    .slice(0, BOOKMARKS)
    .map(({ id }) => id);
  documents.commit([
    {
      path: `users/${PERSON.uid}`,
      update: { contentBookmarked: articles, contentLiked: [], newMessages: [] },
    },
    ...Array.from({ length: brands }, (_, index) => recordsOfBrand(`BRAND${1000 + index}`)).flat(),
    ...articles.flatMap((id) =>
      Array.from({ length: comments }, (_, index) => commentOn(id, `peer-${index}`)),
    ),
  ]);

  const sent = countDocumentsSent(cloud);
  /** How many documents the device is sent by `work`, and by all that follows from it. */
  async function readBy(page: Page, work: () => Promise<unknown>) {
    const before = sent();
    await work();
    for (let seen = -1; seen !== sent(); await page.waitForTimeout(QUIET_MS)) seen = sent();
    return sent() - before;
  }

  return {
    close: cloud.close,
    async visit(browser: Browser): Promise<Visit> {
      const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
      // A slow start is to be measured, not cut off.
      page.setDefaultTimeout(0);
      const asked = page.waitForRequest(/signInWithPassword/).then(() => performance.now());
      let time = 0;
      const readForHome = await readBy(page, async () => {
        await signIn(page, PERSON, cloud.url);
        await page.getByText(CHAT_BUTTON).first().waitFor();
        time = performance.now() - (await asked);
      });
      const readForDiscuss = await readBy(page, async () => {
        await page.goto(`${cloud.url}/#/messages`);
        await page.locator('main article').first().waitFor();
      });
      await page.close();
      return { time, readForHome, readForDiscuss };
    },
  };
}

function recordsOfBrand(code: string) {
  const common = { active: true, program: `#${code}`, definition: DEFINITION };
  return Array.from({ length: PROGRAMS_OF_A_BRAND }, (_, index) => {
    const program = `${code}_program${index}`;
    return [
      { path: `leadership_categories/${program}`, set: { ...common, value: program, text: program } },
      ...Array.from({ length: MODULES_OF_A_PROGRAM }, (_, rank) => {
        const value = `${program}_module${rank}`;
        return {
          path: `leadership_qualities/${value}`,
          set: { ...common, value, text: value, category: program, level: rank + 1 },
        };
      }),
    ];
  }).flat();
}

const commentOn = (contentId: string, uid: string) => ({
  path: `contents/${contentId}/comments/${uid}`,
  set: {
    contentId,
    userId: uid,
    userName: 'Peer',
    comment: 'This has helped me through a long week.',
    commentVisible: true,
    commentVotes: 1,
    createdAt: new Date(),
  },
});
