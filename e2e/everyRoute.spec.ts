// Each route and tab, opened by the person it is for: no error, no refused query, nothing too wide or inaccessible.
import { readFileSync } from 'node:fs';
import { DEMO_PEOPLE, type DemoPerson } from '@cloud/seed/people';
import { expect, type Page } from '@playwright/test';
import { ROUTES } from '@/core/routes';
import { inspect } from './support/inspect';
import { type Cloud, signIn, test, WIDE } from './support/journey';
import { button } from './support/screen';

type Route = keyof typeof ROUTES;

const PHONE = { width: 390, height: 844 };

const TOURS: [who: DemoPerson | 'nobody', routes: Route[]][] = [
  ['nobody', ['WELCOMECHAT', 'SIGN_IN', 'SIGN_UP', 'PASSWORD_FORGET', 'LINK_UNSUBSCRIBE_EMAIL']],
  ['nobody', ['COACH_SIGN_UP', 'TEAM_SIGN_UP', 'CREATOR_SIGN_UP', 'ALEXA_SIGN_IN']],
  ['newUser', ['WELCOME', 'ONBOARDING', 'ONBOARDQUICK']],
  ['user', ['HOME', 'CONTENT', 'JOURNAL', 'STATS']],
  ['user', ['MESSAGES', 'SUPPORT', 'PROFILE', 'ROUTINE']],
  ['coach', ['HOME', 'COACH', 'SUPPORT']],
  ['coachAdmin', ['COACH']],
  ['creator', ['HOME', 'COACH_CONTENT']],
  ['staff', ['ADMIN', 'ADMIN_DASHBOARD', 'ADMIN_USERS', 'ADMIN_DIALOGUES', 'ADMIN_DIALOGUES_DETAILS']],
  ['staff', ['ADMIN_FEEDBACKS', 'ADMIN_TASKS', 'ADMIN_FLAGS', 'ADMIN_NEWS', 'ADMIN_TUTORIALS']],
  ['staff', ['ADMIN_CONTENTS', 'ADMIN_BADGES', 'ADMIN_BADGES_DETAILS', 'ADMIN_QUESTIONNAIRES']],
  ['staff', ['ADMIN_LEADERSHIP_PROGRAMS', 'ADMIN_LEADERSHIP_CATEGORIES', 'ADMIN_LEADERSHIP_QUALITIES']],
  ['staff', ['ADMIN_UTTERANCES', 'ADMIN_TRAINING', 'ADMIN_INTENTS', 'ADMIN_INTENTSTATS']],
];

/** The routes that show one record, and its collection. */
const RECORDS: Partial<Record<Route, string>> = {
  ADMIN_DIALOGUES_DETAILS: 'dialogues',
  ADMIN_BADGES_DETAILS: 'badges',
};

test.use({ contextOptions: { reducedMotion: 'reduce' } });

test('the tours leave no route out', () => {
  const table = readFileSync('src/app/routing/routeTable.ts', 'utf8');
  const bound = [...table.matchAll(/ROUTES\.(\w+)/g)].map(([, name]) => name);
  expect(new Set(TOURS.flatMap(([, routes]) => routes))).toEqual(new Set(bound));
});

for (const [who, routes] of TOURS) {
  test(`${who} opens ${routes.join(', ')}`, async ({ page, cloud }) => {
    const findFlaws = await inspect(page);
    if (who !== 'nobody') await signIn(page, DEMO_PEOPLE[who]);
    // A card fades under the pointer.
    await page.mouse.move(0, 0);

    for (const size of [PHONE, WIDE]) {
      // A running app follows a change of size only after a while.
      await page.goto('about:blank');
      await page.setViewportSize(size);
      for (const route of routes) {
        const address = await addressOf(route, cloud);
        await page.goto(address);
        expect.soft(await findFlaws(), `${route} at ${size.width} px`).toEqual([]);
        // Neither sent elsewhere, nor shown the sign-in that stands in for a refused screen.
        expect(page.url()).toBe(cloud.address() + address);
        if (who !== 'nobody') await expect(button(page, 'Log In with Email')).toHaveCount(0);

        // The many tabs of a staff page only put other rows into the same table.
        for (const tab of who === 'staff' ? [] : await otherTabs(page)) {
          const name = await tab.textContent();
          await tab.click();
          await page.mouse.move(0, 0);
          expect.soft(await findFlaws(), `${route}, ${name} at ${size.width} px`).toEqual([]);
        }
      }
    }
  });
}

/** Those of the screen's own tab bar that are not open. "Home" leaves the screen. */
async function otherTabs(page: Page) {
  const tabs = await page
    .getByRole('tablist')
    .first()
    .getByRole('tab')
    .filter({ hasNotText: /^Home$/ })
    .all();
  const isShown = await Promise.all(tabs.map((tab) => tab.getAttribute('aria-selected')));
  return tabs.filter((_, index) => isShown[index] !== 'true');
}

async function addressOf(route: Route, cloud: Cloud) {
  const collection = RECORDS[route];
  const [record] = collection ? await cloud.collection(collection) : [];
  return `/#${ROUTES[route].replace(/:\w+/, record?.id ?? '')}`;
}
