/*
 * Leads newcomers through the welcome chat, the choice of a future self and the quick onboarding,
 * and checks the plan that ends up in their record. Some tests sign up a new person, Ada, while
 * others use a demo person who has not been onboarded yet. Around this main path lie the
 * disturbances: a slow record, a second tab, the back button, a double click and a lost
 * connection. Most tests ask for reduced motion, so that sentences need not be waited for; the one
 * about "Skip" needs the typing and does not.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect } from '@playwright/test';
import { type Cloud, signIn, test } from './support/journey';
import { chooseFocusedMaker, recordOfAda, sendSignUpAsAda, signUpAsAda } from './support/onboarding';
import { button, expectScreen, heading, mainBar, tile } from './support/screen';

const noah = DEMO_PEOPLE.newUser;

/**
 * Collects what one person has said. Messages without a text yield an empty list and so drop out.
 */
const diaryOf = async (cloud: Cloud, uid?: string) =>
  (await cloud.collection<{ userId: string; message?: string }>('messages'))
    .filter(({ userId }) => userId === uid)
    .flatMap(({ message }) => message ?? []);

test('a newcomer is welcomed, signs up, chooses a future self and arrives with a plan', async ({
  page,
  cloud,
}) => {
  // The sentences then stand at once.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await signUpAsAda(page);
  await chooseFocusedMaker(page);

  const modules = page.getByRole('group', { name: 'Coaching modules' });
  await modules.getByRole('button', { pressed: true }).first().click();
  await expect(page.getByText('You must choose at least two modules.')).toBeVisible();
  // Takes the first module that is still free, after the message has shown that the lower limit is
  // kept.
  await modules.getByRole('button', { pressed: false }).first().click();
  await button(page, 'I am ready').click();
  await expectScreen(page, '/home');

  const ada = () => recordOfAda(cloud);
  await expect.poll(ada).toMatchObject({
    onboardingResponses: ['Okay', 'Okay', 'Student'],
    onboardingRequired: false,
    onboardingDone: true,
    achievementSelf: { value: 'focused_maker' },
    currentCategory: 'priority',
    currentLeadershipQuality: 'habits',
    additionalLeadershipQuality1: 'focus',
    additionalLeadershipQuality2: 'prioritizing',
  });
  // Safe to read once, as the poll above has already found the record.
  const uid = (await ada())?.id;
  // The choices are kept as sentences in her diary too. Others may lie between them, and their
  // order is left open.
  await expect
    .poll(() => diaryOf(cloud, uid))
    .toEqual(
      expect.arrayContaining([
        'I want to start with tasks',
        'I spend my best hours on work that matters to me.',
        'I want to improve Habits',
      ]),
    );
});

test('a newcomer stays while her record is slow to arrive and another tab is open', async ({
  page,
  context,
}) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  // Tabs of one context share their storage, so a sign-up in one also signs the other in.
  const otherTab = await context.newPage();
  await otherTab.goto('/');
  await expect(button(otherTab, 'I am new to Velmo')).toBeVisible();
  // An empty function only until the next statement: a promise runs its callback at once, so
  // "release" is the real one before anything can call it.
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  // Holds back what the database client writes, in both tabs, while reading goes on. Ada is then
  // signed in, but her record has not reached the server.
  await context.route('**/Write/channel**', (route) => released.then(() => route.continue()));

  await sendSignUpAsAda(page);
  await expect(heading(otherTab, 'Hi Ada')).toBeVisible();
  // By the time that these have come, the server has also said that it lacks the record.
  await mainBar(otherTab).getByRole('link', { name: 'Modules' }).click();
  // These tiles come from the server, so their arrival shows that the other tab has had its
  // answers while the record was still missing.
  await expect(tile(otherTab, 'Prioritizing').first()).toBeVisible();
  release();
  await expect(heading(page, 'Hello, Ada')).toBeVisible();
  // The other tab must still be in the app as well, and not have been sent back to the welcome
  // page.
  await expect(mainBar(otherTab)).toBeVisible();
});

test('back never leads into the onboarding or the welcome chat again', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await signUpAsAda(page);
  await chooseFocusedMaker(page);
  await button(page, 'I am ready').click();
  await expectScreen(page, '/home');

  // The second is a leap over the profile, as from the browser's list of visited pages.
  for (const steps of [-1, -3]) {
    // "steps" is handed over as an argument, because the function runs in the browser and can't
    // see the variables of the test.
    await page.evaluate(
      (steps) =>
        new Promise((resolve) => {
          // Listens before it moves, so that the event can't be missed. Without the wait, the
          // check for home could pass before the browser had gone back at all.
          window.addEventListener('popstate', () => resolve(undefined), { once: true });
          window.history.go(steps);
        }),
      steps,
    );
    await expectScreen(page, '/home');
  }
});

test('the quick onboarding sets a program, and shows the way around', async ({ page, cloud }) => {
  await cloud.change(`users/${noah.uid}`, { features: {} });
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await signIn(page, noah);
  await expect(page).toHaveURL(/#\/onboardquick$/);
  await tile(page, 'Deep Focus').click();

  // The long list of programs lies beside this short page, and must not let it be scrolled out of its frame.
  await tile(page, 'I am busy right now').evaluate((last) => last.scrollIntoView());
  // Shows that the start of the page is still in view after the scroll that was asked for above.
  await expect(page.getByText('Shall we talk?').first()).toBeInViewport();

  await tile(page, 'Show me around').click();
  const guide = page.getByRole('dialog', { name: 'Tutorials & App Guide' });
  await guide.getByRole('button', { name: 'Try it now' }).click();
  await guide.getByRole('button', { name: 'Next' }).click();
  await expect(guide.getByRole('tab', { selected: true })).toHaveText('AI Coach');
  await expect(heading(page, 'The morning chat')).toBeVisible();
  await button(page, 'Close').click();

  await tile(page, 'I am busy right now').click();
  await expectScreen(page, '/program');
  // The program comes from the tile "Deep Focus" that was chosen at first, and the look at the
  // guide in between must not have lost it.
  await expect
    .poll(() => cloud.document(`users/${noah.uid}`))
    .toMatchObject({
      onboardingDone: true,
      tutorialChecked: true,
      currentCategory: 'deep_work',
      currentLeadershipQuality: 'time_blocks',
    });
  // The tile is found by the start of its words, while the diary holds the whole sentence.
  await expect.poll(() => diaryOf(cloud, noah.uid)).toContain('I am busy right now. Take me to my plan.');
});

test('a double click answers one page only', async ({ page, cloud }) => {
  const alike = { category: 'welcomePages', active: true, h3: 'Hello.' };
  // The pages are shown by rising number, so -1 comes before 0.
  await cloud.put({
    'onboardingContent/first': { ...alike, page: -1, h1: 'First' },
    'onboardingContent/second': { ...alike, page: 0, h1: 'Second' },
  });
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.goto('/#/welcomechat');
  await button(page, 'Okay').click();
  await expect(heading(page, 'Second')).toBeVisible();
  // A detail of 2 marks the second click of a double click. It falls on the button of the second
  // page, which has just taken the place of the first.
  await button(page, 'Okay').dispatchEvent('click', { detail: 2 });
  // One step back has to reach the first page. Had the second click counted, it would not.
  await button(page, 'Back').click();
  await expect(heading(page, 'First')).toBeVisible();
});

test('an edition welcomes a visitor in its own words, and a lost connection keeps the place', async ({
  page,
  context,
  cloud,
}) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  // The name of the host decides on the edition, so the same server is opened under another one.
  await page.goto(`${cloud.address('northlight.localhost')}/#/welcomechat`);
  await expect(page.getByText('Hello, I am Nora, your AI coach at Northlight.').first()).toBeVisible();
  await button(page, 'Okay').click();
  await expect(heading(page, 'Your space')).toBeVisible();
  await button(page, 'Okay').click();

  await context.setOffline(true);
  // The choices hide while there is no connection. They must be back afterwards without any page
  // being answered again.
  await expect(button(page, 'Team lead')).toBeHidden();
  await expect(page.getByText('Trying to connect with the internet!')).toBeVisible();
  await context.setOffline(false);
  await expect(button(page, 'Team lead')).toBeInViewport();
});

test('one "Skip" ends all typing, and the catalogue replaces the modules of a future self', async ({
  page,
  cloud,
}) => {
  // Makes the fields h3 to h6, each with 60 times 11 characters, which is 660. Typing four of
  // these takes long enough for "Skip" to be found and pressed.
  const endless = Array.from({ length: 4 }, (_, line) => [`h${line + 3}`, 'On and on. '.repeat(60)]);
  for (const number of [-1, 0]) {
    const talkative = { category: 'futureSelf', active: true, page: number, h1: `Page ${number}` };
    await cloud.put({
      [`onboardingContent/talkative${number}`]: { ...talkative, ...Object.fromEntries(endless) },
    });
  }
  await signIn(page, noah);
  await button(page, 'Skip').click();
  await expect(button(page, 'Okay')).toBeInViewport();
  await button(page, 'Okay').click();
  await expect(heading(page, 'Page 0')).toBeVisible();
  // A single look is enough, as the heading shows that the second page has begun. The one "Skip"
  // before must hold for it too.
  expect(await button(page, 'Skip').count()).toBe(0);
  await button(page, 'Okay').click();

  await button(page, 'Lifestyle: how I live and feel').click();
  await tile(page, 'A Calm Center').click();
  // Turns down what the future self offers and leads on to the catalogue.
  await button(page, 'None of them').click();
  await tile(page, 'Deep Focus').first().click();
  await tile(page, 'A task on a list is a wish').click();

  // Nobody has pressed this module here: it came along with the program from the catalogue.
  await expect(page.getByRole('button', { name: 'Time Blocks', pressed: true })).toBeVisible();
  const record = () => cloud.document(`users/${noah.uid}`);
  await expect
    .poll(record)
    .toMatchObject({ currentCategory: 'deep_work', currentLeadershipQuality: 'time_blocks' });
  // Checked only after the new plan has been stored, since the property could also be missing
  // because nothing had been written yet. A second additional module would be a leftover of the
  // future self.
  await expect.poll(record).not.toHaveProperty('additionalLeadershipQuality2');
});
