import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page } from '@playwright/test';
import { START } from './support/calendar';
import { type Cloud, signIn, test, WIDE } from './support/journey';
import { button, chooseFromMenu, tile } from './support/screen';

const { coachee, coach, service, sixChats } = DEMO_PEOPLE;
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const rows = (page: Page, list: string) => page.getByRole('list', { name: list });
const field = (page: Page) => page.getByPlaceholder('What do you want to say?');

/** Setting the clock starts the delivery, which otherwise waits for its next round. */
async function delivered(cloud: Cloud) {
  await cloud.setClock(new Date(START.getTime() + 5 * 60_000));
  return cloud.outbox();
}

async function start(page: Page, topic: string, question: string) {
  await page.getByPlaceholder('Add a topic...').fill(topic);
  await expect(button(page, 'Start')).toBeDisabled();
  await page.getByPlaceholder('Add a question...').fill(question);
  await button(page, 'Start').dblclick();
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

async function say(page: Page, words: string) {
  await field(page).fill(words);
  await button(page, 'Send message').click();
  await expect(field(page)).toHaveValue('');
}

test('a client asks, his coach answers and archives, and he asks anew', async ({
  page: jonas,
  browser,
  cloud,
}) => {
  // A team that has yet to reach her `ownedGroups`.
  await cloud.change(`users/${coach.uid}`, { ownedGroups: [] });
  const office = await browser.newContext({ viewport: WIDE, baseURL: cloud.address() });
  await office.clock.setSystemTime(START);
  const clara = await office.newPage();
  await Promise.all([signIn(jonas, coachee), signIn(clara, coach)]);
  await clara.goto('/#/support');
  await tab(clara, '#HARBORTEAM').click();

  await chooseFromMenu(jonas, 'Me', 'Support, 1 unread');
  await tile(jonas, 'Team Coach').click();
  await start(jonas, 'Saying no', 'How do I turn down a project?');
  await expect(tile(jonas, 'Saying no')).toHaveCount(1);

  await tile(clara, 'Saying no, Jonas Keller').click();
  await expect(clara.getByText('How do I turn down a project?')).toBeVisible();
  await say(clara, 'Name what you would have to drop for it.');

  await expect(tab(jonas, '#HARBORTEAM, 2 unread')).toBeVisible();
  await expect
    .poll(() => delivered(cloud))
    .toContainEqual(
      expect.objectContaining({ to: coachee.email, text: expect.stringMatching(/^Hi Jonas,.*to drop/s) }),
    );
  await tile(jonas, 'Saying no, #HARBORTEAM, 1 unread').click();
  await expect(jonas.getByText('Name what you would have to drop for it.')).toBeVisible();

  // Archived under his hands, the conversation keeps his words, and they open it again.
  await field(jonas).fill('Thank you!');
  await button(clara, 'Archive conversation').click();
  await expect(rows(clara, 'Conversation Archive')).toContainText('Saying no');
  await button(jonas, 'Send message').click();
  await rows(clara, 'Active Conversations').getByText('Saying no').click();
  await button(clara, 'Archive conversation').click();

  await button(jonas, 'Cancel').click();
  await expect(tab(jonas, '#HARBORTEAM, 1 unread')).toBeVisible();
  await rows(jonas, 'Conversation Archive').getByText('Saying no').click();
  await expect(jonas.getByText('Thank you!')).toBeVisible();
  await expect(field(jonas)).toHaveCount(0);
  await button(jonas, 'Cancel').click();
  await tile(jonas, 'Team Coach').click();
  await start(jonas, 'It worked', 'She took it well.');
  await expect(rows(clara, 'Active Conversations')).toContainText('It worked');

  await clara.getByRole('combobox', { name: 'Select Client:' }).click();
  await clara.getByRole('option', { name: 'Jonas Keller' }).click();
  await button(clara, 'Start New Conversation').click();
  await start(clara, 'Next session', 'Does Thursday suit you?');
  await expect(tile(jonas, 'Next session, #HARBORTEAM, 1 unread')).toBeVisible();
  await office.close();
});

test('the service answers from "Latest", where entries without a conversation go away', async ({
  page,
  cloud,
}) => {
  const path = `users/${service.uid}`;
  const { newMessages = [] } = (await cloud.document<{ newMessages: object[] }>(path)) ?? {};
  await cloud.change(path, { newMessages: [...newMessages, { type: 'SUPPORT', dialogueId: 'deleted' }] });
  await signIn(page, service);
  await page.goto('/#/support');
  await tab(page, 'Latest Messages, 2 unread').click();
  await expect(tab(page, 'Latest Messages, 1 unread')).toBeVisible();

  await tile(page, 'Moving to a new phone').click();
  await expect.poll(() => cloud.document(path)).toMatchObject({ newMessages: [] });
  await say(page, 'Yes, just sign in on the new one.');
  await expect.poll(() => delivered(cloud)).toContainEqual(expect.objectContaining({ to: sixChats.email }));
  await button(page, 'Cancel').click();
  await expect(page.getByText('No new messages in your inbox')).toBeVisible();
});
