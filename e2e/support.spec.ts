/*
 * Follows support conversations between clients, coaches and the service, with each side on its
 * own page and both working on the same cloud. Messages are sent through the real fields and then
 * looked for on the other side, in the unread counts and in the outbox of mails. Further tests cut
 * the connection, hide the tab or spoil stored records, to see that drafts, counts and screens
 * hold. The seeded talk at `FEEDBACK_TALK` is shared by most of them and is altered before or
 * while a page shows it.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page } from '@playwright/test';
import { START } from './support/calendar';
import { type Cloud, setVisibility, signIn, test, WIDE } from './support/journey';
import { button, chooseFromMenu, tab, tile } from './support/screen';

const { coachee, coach, service, sixChats } = DEMO_PEOPLE;
const FEEDBACK_TALK = 'dialogues/demo-support-feedback';
const rows = (page: Page, list: string) => page.getByRole('list', { name: list });
const field = (page: Page) => page.getByPlaceholder('What do you want to say?');

/** Setting the clock starts the delivery, which otherwise waits for its next round. */
async function delivered(cloud: Cloud) {
  // Five minutes past `START`, in milliseconds. The time is the same at each call, so polling sets
  // the clock again without moving it on.
  await cloud.setClock(new Date(START.getTime() + 5 * 60_000));
  return cloud.outbox();
}

/**
 * Expects the dialog for a new conversation to be open. Start must stay disabled while the
 * question is missing, and the double click must begin one conversation only, which callers check
 * by counting.
 */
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
  // The field is emptied when the message has been taken over and keeps its words on a refusal, so
  // this is the sign that sending went through.
  await expect(field(page)).toHaveValue('');
}

test('a client asks, his coach answers and archives, and he asks anew', async ({
  page: jonas,
  newDevice,
  cloud,
}) => {
  // A team that has yet to reach her `ownedGroups`.
  await cloud.change(`users/${coach.uid}`, { ownedGroups: [] });
  const clara = await newDevice({ viewport: WIDE });
  // Both are signed in before anything is sent, so each change has to reach a page that is already
  // open.
  await Promise.all([signIn(jonas, coachee), signIn(clara, coach)]);
  await clara.goto('/#/support');
  await tab(clara, '#HARBORTEAM').click();

  await chooseFromMenu(jonas, 'Me', 'Support, 1 unread');
  await tile(jonas, 'Team Coach').click();
  await start(jonas, 'Saying no', 'How do I turn down a project?');
  // The count of one is what the double click in `start` is measured by.
  await expect(tile(jonas, 'Saying no')).toHaveCount(1);

  await tile(clara, 'Saying no, Jonas Keller').click();
  await expect(clara.getByText('How do I turn down a project?')).toBeVisible();
  await say(clara, 'Name what you would have to drop for it.');

  // One message was unread from the beginning; Clara's answer makes it two. Opening her
  // conversation below takes one off again.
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
  // Sending into the archived conversation makes it active again, which is why Clara finds it in
  // the other list and archives it a second time.
  await button(jonas, 'Send message').click();
  await rows(clara, 'Active Conversations').getByRole('button', { name: 'Saying no' }).click();
  await button(clara, 'Archive conversation').click();

  await button(jonas, 'Cancel').click();
  await expect(tab(jonas, '#HARBORTEAM, 1 unread')).toBeVisible();
  await rows(jonas, 'Conversation Archive').getByRole('button', { name: 'Saying no' }).click();
  await expect(jonas.getByText('Thank you!')).toBeVisible();
  // An archived conversation that is opened afresh can be read but not answered: it has no field
  // at all.
  await expect(field(jonas)).toHaveCount(0);
  await button(jonas, 'Cancel').click();
  await tile(jonas, 'Team Coach').click();
  // Asking anew must make a separate conversation, as the first one is still in the archive.
  await start(jonas, 'It worked', 'She took it well.');
  await expect(rows(clara, 'Active Conversations')).toContainText('It worked');

  await clara.getByRole('combobox', { name: 'Select Client:' }).click();
  await clara.getByRole('option', { name: 'Jonas Keller' }).click();
  await button(clara, 'Start New Conversation').click();
  await start(clara, 'Next session', 'Does Thursday suit you?');
  await expect(tile(jonas, 'Next session, #HARBORTEAM, 1 unread')).toBeVisible();
});

test('the service answers from "Latest", where entries without a conversation go away', async ({
  page,
  cloud,
}) => {
  const path = `users/${service.uid}`;
  const { newMessages = [] } = (await cloud.document<{ newMessages: object[] }>(path)) ?? {};
  // This entry points to a conversation that does not exist. It raises the count to 2 and must be
  // dropped once the tab is opened, or the service would keep an unread message that nobody can
  // open.
  await cloud.change(path, { newMessages: [...newMessages, { type: 'SUPPORT', dialogueId: 'deleted' }] });
  await signIn(page, service);
  await page.goto('/#/support');
  await tab(page, 'Latest Messages, 2 unread').click();
  await expect(tab(page, 'Latest Messages, 1 unread')).toBeVisible();

  await tile(page, 'Moving to a new phone').click();
  // The remaining entry goes when its conversation is opened, before any answer is written.
  await expect.poll(() => cloud.document(path)).toMatchObject({ newMessages: [] });
  await say(page, 'Yes, just sign in on the new one.');
  await expect.poll(() => delivered(cloud)).toContainEqual(expect.objectContaining({ to: sixChats.email }));
  await button(page, 'Cancel').click();
  await expect(page.getByText('No new messages in your inbox')).toBeVisible();
});

test('a refused message stays in its field, and a failed read can be tried again', async ({
  page,
  cloud,
}) => {
  await signIn(page, coach);
  await page.goto('/#/support');
  await tab(page, '#HARBORTEAM').click();
  // Unless the chats are shared, the rules give a coach the messages of support conversations only.
  await cloud.change(`users/${coachee.uid}`, { coachAccess: false });
  // With sharing off and a type other than `SUPPORT`, the rules refuse both reading the messages
  // and adding one, so a single change brings about both failures.
  await cloud.change(FEEDBACK_TALK, { dialogueType: 'priming' });
  await tile(page, 'Feedback talk').click();
  await field(page).fill('Any news?');
  await button(page, 'Send message').click();
  await expect(page.getByText('Your message could not be sent.')).toBeVisible();
  await expect(page.getByText('The conversation could not be loaded')).toBeVisible();
  await expect(field(page)).toHaveValue('Any news?');

  // The type is put back before the retry. The typed words are still in the field and are sent
  // without being filled in again.
  await cloud.change(FEEDBACK_TALK, { dialogueType: 'SUPPORT' });
  await button(page, 'Try again').click();
  await button(page, 'Send message').dblclick();
  await expect(field(page)).toHaveValue('');
  // One match shows that neither the refused attempt nor the double click left a second message.
  await expect(page.getByText('Any news?')).toHaveCount(1);
});

test('a hidden tab reads nothing', async ({ page, cloud }) => {
  const unread = async () => (await cloud.document(`users/${coachee.uid}`))?.newMessages;
  await signIn(page, coachee);
  await page.goto('/#/support');
  // Hidden before the conversation is opened, or the messages would count as read at once.
  await setVisibility(page, 'hidden');
  await tile(page, 'Feedback talk').click();
  await expect(page.getByText('Well done for asking')).toBeVisible();
  // Writes arrive in order, so after this one a removal would have arrived too.
  await say(page, 'Two days at most.');
  // The conversation was opened, shown and even answered, and the entry is still there: being on
  // the page is not enough while the tab is hidden.
  expect(await unread()).toHaveLength(1);

  await setVisibility(page, 'visible');
  // Becoming visible clears the entry without another click, as the conversation is still open.
  await expect.poll(unread).toEqual([]);
});

test.describe('on a wide screen', () => {
  test.use({ viewport: WIDE });

  test("a coach's box keeps a draft to its client, and begins a conversation with another", async ({
    page,
    cloud,
  }) => {
    // A locator is looked up anew at each use, so this one follows the box from client to client
    // and across the reload.
    const box = page.getByPlaceholder('Send private message or reminder to user');
    await signIn(page, coach);
    await page.goto('/#/coach');
    await tile(page, /^Jonas Keller/).click();
    await expect(page.getByText('Chat | Feedback talk with Pavel')).toBeVisible();
    await box.fill('For Jonas alone');

    await tile(page, /^Ben Carter/).click();
    await expect(page.getByText('Chat | Start Conversation')).toBeVisible();
    await expect(box).toHaveValue('');
    // The reload shows that the draft is kept outside the page's memory. It must return for Jonas
    // and for nobody else.
    await page.reload();
    await tile(page, /^Jonas Keller/).click();
    await expect(box).toHaveValue('For Jonas alone');
    await tile(page, /^Ben Carter/).click();
    // The first message begins the conversation and the second has to join it. One support
    // conversation in the end, with the first words in `askHelp`, shows that neither the second
    // message nor a double click began another.
    for (const words of ['How is your week?', 'No hurry.']) {
      await box.fill(words);
      await button(page, 'Send message').dblclick();
      await expect(box).toHaveValue('');
      await expect(page.getByText(words)).toBeVisible();
    }
    const begun = (await cloud.collection('dialogues')).filter(({ username }) => username === 'Ben Carter');
    expect(begun.filter(({ dialogueType }) => dialogueType === 'SUPPORT')).toMatchObject([
      { coachId: '#HARBORTEAM', askHelp: 'How is your week?' },
    ]);
  });

  test('what waits for the connection does not come back into the box, nor is a draft offered to another side', async ({
    page,
    context,
    cloud,
  }) => {
    const box = page.getByPlaceholder('Add your request here...');
    await signIn(page, coachee);
    await tile(page, 'Ask for help').click();
    await expect(button(page, 'Show')).toBeVisible();
    // Only the channel for writes is cut, so reading goes on while the message waits on the
    // device.
    const database = /Firestore\/Write/;
    await context.route(database, (route) => route.abort());
    await box.fill('Two days at most.');
    await button(page, 'Send message').click();
    await expect(page.getByText('Two days at most.')).toBeVisible();
    await page.reload();
    await context.unroute(database);
    await tile(page, 'Ask for help').click();
    // The message survives the reload and shows once. Had it also stayed behind as a draft, it
    // could be sent twice.
    await expect(page.getByText('Two days at most.')).toHaveCount(1);
    await expect(box).toHaveValue('');

    await box.fill('Between us, my boss is ill');
    const survey = { userId: coachee.uid, coachId: 'default', dialogueType: 'SUPPORT', title: 'Survey' };
    // Ten minutes after `START`, this conversation is the newer one, and the box moves on to it.
    // Its other side is `default` and not the team, so the draft about the boss must not appear
    // there.
    await cloud.put({ 'dialogues/survey': { ...survey, createdAt: new Date(START.getTime() + 600_000) } });
    await expect(page.getByText('Chat | Survey')).toBeVisible();
    await expect(box).toHaveValue('');
  });

  test('the box sends nothing by what the device remembers', async ({ page, context, cloud }) => {
    // The talk is stored as ended and then seen by the page, so that this state is what the device
    // remembers.
    await cloud.change(FEEDBACK_TALK, { phase: 'session_ended', dialogueEnded: true });
    await signIn(page, coachee);
    await tile(page, 'Ask for help').click();
    await expect(page.getByText('Well done for asking')).toBeVisible();

    const database = /Firestore\/Listen/;
    // With listening cut, the reload can show nothing but the remembered state, while the cloud
    // already holds the reopened talk.
    await context.route(database, (route) => route.abort());
    await cloud.change(FEEDBACK_TALK, { phase: 'created', dialogueEnded: undefined });
    await page.reload();
    await tile(page, 'Ask for help').click();
    await page.getByPlaceholder('Add your request here...').fill('Two days at most.');
    await expect(page.getByText('Chat | Feedback talk with Pavel')).toBeVisible();
    // The title comes from the device's memory, but sending has to wait until the cloud has
    // confirmed which conversation is current.
    await expect(button(page, 'Write message')).toBeDisabled();

    await context.unroute(database);
    // The client waits longer after each failed attempt to connect; moving the page's clock on by
    // a minute spares the test that wait.
    await page.clock.fastForward(60_000);
    await expect(button(page, 'Show')).toBeVisible();
    await expect(button(page, 'Send message')).toBeEnabled();
  });

  test("a client's records of the wrong form break none of his coach's screens", async ({ page, cloud }) => {
    // No string can be made of this map, so a screen that joins it to a text or sorts by it would
    // throw.
    const odd = { toString: 1 };
    // The readable part of the list must still be shown beside the map.
    await cloud.change('messages/demo-support-feedback-6', { text: [odd, 'Still here'], utteranceClass: 5 });
    await signIn(page, coach);
    await page.goto('/#/coach');
    await tile(page, /^Jonas Keller/).click();
    await expect(page.getByText('Still here')).toBeVisible();

    await page.goto('/#/support');
    // These changes come while the support page is open, so the screen must withstand them as
    // updates too.
    await cloud.change(FEEDBACK_TALK, { title: odd, createdAt: { seconds: odd } });
    await cloud.change(`users/${coachee.uid}`, { username: odd });
    await tab(page, '#HARBORTEAM').click();
    await expect(page.getByRole('combobox', { name: 'Select Client:' })).toBeVisible();
    // The title is no longer a text to search for, so the row is found as the one button in the
    // list.
    await rows(page, 'Active Conversations').getByRole('button').click();
    await say(page, 'Are you there?');
    // The mail is built from the same spoilt records, name and title included, and still has to go
    // out with the coach's words.
    await expect
      .poll(() => delivered(cloud))
      .toContainEqual(
        expect.objectContaining({ to: coachee.email, text: expect.stringContaining('Are you there?') }),
      );
  });
});

test('on a phone the open tab stays whole when the arrows appear', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await signIn(page, DEMO_PEOPLE.creator);
  await page.goto('/#/support');
  const request = tab(page, 'Support Request');
  // The two arrows take room from the tabs when they appear, so the position is measured only
  // after both are there.
  await expect(page.getByRole('tablist').locator('../..').locator('svg')).toHaveCount(2);
  await expect(request).toBeInViewport({ ratio: 0.98 });
});
