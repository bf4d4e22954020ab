/*
 * Follows a newcomer from the sign-up through two whole chats and into a third, once by phone from
 * the morning on and once at a wide screen from the evening on. The clock of the page and of the
 * cloud is moved between the chats, and the hour decides on the greeting and on the kind of chat
 * that is offered. Each chat must recall the goal in which the one before it ended. At the end the
 * stored dialogues are compared with the expected kinds.
 */
import { expect, type Page } from '@playwright/test';
import { inBerlin } from './support/calendar';
import { answerToTheEnd, chooseTopic } from './support/chat';
import { type Cloud, test, travelTo, WIDE } from './support/journey';
import { chooseFocusedMaker, recordOfAda, signUpAsAda } from './support/onboarding';
import { button, card, heading, tile } from './support/screen';

const MORNING = { time: '07:10', greeting: 'Good morning Ada', door: 'Start Coaching Chat' };
const EVENING = { time: '19:30', greeting: 'Good evening Ada', door: 'Start Reflection' };

/**
 * A time of day together with a day of January, written with two digits as timeOf needs it.
 */
type Visit = typeof MORNING & { day: string };

const ROADS = [
  {
    who: 'on a phone in the morning',
    viewport: { width: 390, height: 844 },
    first: { day: '06', ...MORNING },
    second: { day: '06', ...EVENING },
    third: { day: '07', ...MORNING },
    kinds: ['priming', 'reflection', 'priming'],
  },
  {
    who: 'at a wide screen in the evening',
    viewport: WIDE,
    first: { day: '06', ...EVENING },
    second: { day: '07', ...MORNING },
    third: { day: '07', ...EVENING },
    kinds: ['reflection', 'priming', 'reflection'],
  },
];

// With less motion the coach's words stand at once.
test.use({ contextOptions: { reducedMotion: 'reduce' } });

const timeOf = ({ day, time }: Visit) => inBerlin(`${day}T${time}`);

/** Holds a whole chat that ends in this goal, and goes home. */
async function holdChat(page: Page, goal: string) {
  // Topic, mood and answers have to come in this order, as the chat asks for them one after the
  // other.
  await chooseTopic(page, 'Focus');
  await button(page, 'good').click();
  // Every question gets the goal as its answer, so the goal is also what the chat ends in.
  await answerToTheEnd(page, () => goal);
  await card(page, 'New Goals').scrollIntoViewIfNeeded();
  await expect(card(page, 'New Goals').getByRole('button', { name: goal })).toBeVisible();
  await button(page, 'Home').click();
  await expect(tile(page, 'Continue Chat')).toBeVisible();
}

/** The app stayed open on the home screen. Hours later it comes into view and offers the chat that is due. */
async function comeBack(page: Page, cloud: Cloud, visit: Visit) {
  await travelTo(page, cloud, timeOf(visit));
  // Moving the clock alone tells the app nothing. The event stands in for a person who turns back
  // to the screen.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(heading(page, visit.greeting)).toBeVisible();
  // Number() drops the leading zero: "06" is shown as "January 6".
  await expect(page.getByText(`January ${Number(visit.day)}`)).toBeVisible();
  await tile(page, visit.door).click();
}

for (const { who, viewport, first, second, third, kinds } of ROADS) {
  test(`a newcomer ${who} walks from the welcome page to the second day's chat`, async ({ page, cloud }) => {
    test.slow();
    await page.setViewportSize(viewport);
    // Set before the app is first opened, as the first greeting and the first door already depend
    // on the hour.
    await travelTo(page, cloud, timeOf(first));
    await signUpAsAda(page);
    await chooseFocusedMaker(page);
    await button(page, 'I am ready').click();
    await tile(page, first.door).click();

    await expect(page.getByText('This is our first chat').first()).toBeVisible();
    await holdChat(page, 'I will write for an hour before breakfast.');
    await expect(tile(page, 'A Focused Maker')).toBeVisible();
    await expect(tile(page, 'Choose Focus')).toHaveAccessibleDescription(/Main module/);
    await expect(page.getByRole('region', { name: 'Vision' })).toContainText('I spend my best hours');

    await comeBack(page, cloud, second);
    await expect(page.getByText('Last time we talked about: I will write for an hour')).toBeVisible();
    await holdChat(page, 'I will leave my phone in the kitchen.');

    await comeBack(page, cloud, third);
    await expect(page.getByText('Last time we talked about: I will leave my phone')).toBeVisible();
    await chooseTopic(page, 'Focus');
    await expect(button(page, 'good')).toBeVisible();

    // Two, not three: the third chat was only begun, and the counter has the two that were held to
    // their end.
    await expect.poll(() => recordOfAda(cloud)).toMatchObject({ dialogueCounter: 2 });
    const ada = await recordOfAda(cloud);
    // The times are compared as text, which puts the dialogues in the order of their start. The
    // third counts here although it isn't finished.
    const herKinds = async () =>
      (await cloud.collection<Dialogue>('dialogues'))
        .filter(({ userId }) => userId === ada?.id)
        .sort((a, b) => a.createdAt.$time.localeCompare(b.createdAt.$time))
        .map(({ dialogueType }) => dialogueType);
    await expect.poll(herKinds).toEqual(kinds);
  });
}

interface Dialogue {
  userId: string;
  dialogueType: string;
  createdAt: { $time: string };
}
