// The home screen costs the same however long a person has been with us.

import { daysAgo } from '@cloud/seed/daysAgo';
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { type Browser, chromium, type Page } from '@playwright/test';
import { signIn } from '../e2e/support/journey';
import { buildDemo } from '../scripts/buildDemo';
import { chromiumPath } from '../scripts/chromium';
import { demoCloudWith } from './demoCloud';
import type { Figure } from './Figure';
import { formatMilliseconds, race } from './timing';

/** His home screen has the daily challenges, and with them all its queries. */
const PERSON = DEMO_PEOPLE.sixChats;
const ROUNDS = 9;
const GOAL = 'Finish one thing before lunch.';

/** What a diligent person leaves behind each day. */
const DAILY_RECORDS = [
  { collection: 'dialogues', count: 2, fields: { status: 'ended', title: 'A quiet morning' } },
  { collection: 'messages', count: 24, fields: { text: 'I want to finish one thing before lunch.' } },
  { collection: 'insightsEngagement', count: 12, fields: { type: 'content', points: 1 } },
  {
    collection: 'usersFollowUps',
    count: 1,
    fields: { intention: GOAL, intentClass: 'inform_intention_work_focus', leadership_category: 'balance' },
  },
];

const recordsOfDay = (day: number) =>
  DAILY_RECORDS.flatMap(({ collection, count, fields }) =>
    Array.from({ length: count }, (_, index) => [
      `${collection}/day${day}-${index}`,
      { ...fields, userId: PERSON.uid, createdAt: daysAgo(day) },
    ]),
  );

/** A cloud of its own in which the person has been active for so many days, and a phone that is signed in. */
async function personOf(days: number, browser: Browser) {
  const history = Object.fromEntries(Array.from({ length: days }, (_, day) => recordsOfDay(day)).flat());
  const cloud = await demoCloudWith(history);
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await signIn(page, PERSON, cloud.url);
  await openHome(page);
  return { cloud, page };
}

/** Until the challenge that the latest records solve shows as solved, goals are previewed, and the week's points are summed up. */
async function openHome(page: Page) {
  await page.reload({ waitUntil: 'commit' });
  await page.waitForFunction(() =>
    [/Learned!/, /New XP: \d/, /See All/].every((sign) => sign.test(document.body?.textContent ?? '')),
  );
}

export async function* measure(): AsyncIterable<Figure> {
  await buildDemo();
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  const people = [await personOf(7, browser), await personOf(730, browser)];
  const [week = 0, years = 0] = await race(people, ROUNDS, ({ page }) => openHome(page));
  await browser.close();
  for (const { cloud } of people) await cloud.close();

  yield {
    name: 'time to a usable home screen',
    measured: `${formatMilliseconds(years)} with two years of records, ${formatMilliseconds(week)} with a week`,
    goal: { ratio: years / week, atMost: 1.3 },
  };
}
