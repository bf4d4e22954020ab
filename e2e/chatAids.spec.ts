/*
 * Plays a person using the chat and checks both the page and the records in the cloud. Five tests
 * start with beginChat, which leaves the chat at a point where the answer aids can be used; the
 * help test opens the chat itself, in a wide window. A click returns before its write has arrived,
 * so cloud records are mostly polled: lastTold gives the newest request to the agents,
 * storedDialogue what the chat has saved.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect, type Page } from '@playwright/test';
import { answer, chooseOption, field, openMorningChat } from './support/chat';
import { type Cloud, test, WIDE } from './support/journey';
import { button, dialog } from './support/screen';

const { firstDay, service } = DEMO_PEOPLE;

// With less motion the coach's words stand at once.
test.use({ contextOptions: { reducedMotion: 'reduce' } });

/**
 * Waiting for Easy Write makes sure the first answer has been taken, so a test can go straight on
 * to the aids.
 */
async function beginChat(page: Page, cloud: Cloud) {
  await openMorningChat(page, cloud);
  await button(page, 'good').click();
  await expect(button(page, 'Easy Write')).toBeVisible();
}

/**
 * Looks up the user's currentDialogue on each call, so a poll follows along when the user moves on
 * to another dialogue.
 */
async function storedDialogue(cloud: Cloud) {
  const user = await cloud.document(`users/${firstDay.uid}`);
  return cloud.document(`dialogues/${user?.currentDialogue}`);
}

/**
 * With no request yet this is undefined, which a poll takes as no match and tries again.
 */
const lastTold = async (cloud: Cloud) => (await cloud.agentRequests()).at(-1)?.body;

test('a person turns to the mentor, reads a tip, asks a question and goes back to the coaching', async ({
  page,
  cloud,
}) => {
  await beginChat(page, cloud);
  await chooseOption(page, 'Mentoring & Tips');
  await expect(page.getByRole('tab', { name: 'Mentor', selected: true })).toBeVisible();
  await expect(page.getByText('You ask the questions in the mentor mode.')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'General Tips' })).toBeInViewport();

  await page
    .getByRole('button', { name: /Read Article|min read/ })
    .first()
    .click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^Commit I will/ })
    .first()
    .click();
  await expect(field(page)).toHaveValue(/^I will/);

  await answer(page, 'How can I stop checking my phone?');
  await expect.poll(() => lastTold(cloud)).toMatchObject({ metadata: { mode: 'Mentor' } });
  // Going on is itself a message to the agents, 'Next!', and it also moves the selected tab from
  // Mentor back to Coach.
  await chooseOption(page, 'Next Question', 'Results');
  await expect.poll(() => lastTold(cloud)).toMatchObject({ message: 'Next!' });
  await expect(page.getByRole('tab', { name: 'Coach', selected: true })).toBeVisible();
});

test('a person who scrolls past the typing mentor to the tips gets the whole answer at once', async ({
  page,
  cloud,
}) => {
  await beginChat(page, cloud);
  await chooseOption(page, 'Mentoring & Tips');
  // Motion is allowed only now: the opening stood at once, but this answer has to be typed out
  // slowly enough to be overtaken.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  // Gives steps 0 to 3, each of 8 + 15 × 16 = 248 characters. Nearly a thousand characters come
  // before 'That is all.', so the end is still out when the scrolling starts.
  const sentences = [...Array(4).keys()].map((step) => `Step ${step}: ${'take your time, '.repeat(15)}`);
  await cloud.scriptAgents({
    priming: [{ reply: [...sentences, 'That is all.'].map((text) => ({ text })) }],
  });
  await answer(page, 'How can I slow down?');
  await expect(page.getByText('Step 0:').first()).toBeVisible();

  const tips = page.getByRole('heading', { name: 'General Tips' });
  await expect(tips).toBeInViewport();
  await expect(button(page, 'Fast')).toBeVisible();
  // The page may still be gliding after the text, and take a turn of the wheel back.
  await page.mouse.move(200, 400);
  // count() doesn't wait, so toPass repeats the whole block: each failed try turns the wheel
  // again, for up to 15 seconds.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    expect(await page.getByText('That is all.').count()).toBe(1);
  }).toPass({ timeout: 15_000 });
  await expect(page.getByRole('group', { name: 'Next steps' })).toContainText('Continue coaching');
});

test('a person who is lost for words takes a commitment, builds a sentence, and skips a question', async ({
  page,
  cloud,
}) => {
  await beginChat(page, cloud);
  await button(page, 'Easy Write').click();
  await button(page, 'I wish ...').dblclick();
  await button(page, 'Restart').click();
  await button(page, 'Choose Commitment:').click();
  await page
    .getByRole('button', { name: /^I wish to/ })
    .first()
    .click();
  await expect(field(page)).toHaveValue(/^I wish to/);
  await expect(dialog(page, 'Inspiration')).toBeHidden();

  await chooseOption(page, 'Build Response');
  await button(page, 'I am').click();
  await expect(page.getByText('Choose Commitment:')).toBeHidden();
  await button(page, 'tired').dblclick();
  await button(page, 'Add more').click();
  await page.getByPlaceholder('manage').fill('Night Shifts');
  await button(page, 'Save').click();
  await button(page, 'Capture').click();
  // The sentence is put together from 'I am', 'tired' and the person's own reason, with 'Night
  // Shifts' turned to small letters. The double click on 'tired' must add the word just once.
  await expect(field(page)).toHaveValue('I am tired because of night shifts.');
  // The new reason is kept for this person under a key made from its text: 'night shifts' becomes
  // night_shifts.
  await expect
    .poll(() => cloud.document(`insightsWordsFilter/xtra${firstDay.uid}`))
    .toMatchObject({ wordReasons: { night_shifts: { text: 'night shifts' } } });

  await chooseOption(page, 'Skip Question');
  await expect.poll(() => lastTold(cloud)).toMatchObject({ message: 'skip' });
  await expect.poll(() => storedDialogue(cloud)).toMatchObject({ measurement: 4 });
});

test('the settings take effect in the running chat, and can end it', async ({ page, cloud }) => {
  const toggle = (name: string) => page.getByRole('switch', { name });
  await beginChat(page, cloud);
  await field(page).fill('Half a thought');
  await button(page, 'Sound and settings').click();
  await button(page, 'Belle').click();
  // Fast Mode and audio exclude each other: switching on either one must switch the other off,
  // which is tried in both directions.
  await toggle('Fast Mode:').click();
  await expect(toggle('Audio Off/On:')).not.toBeChecked();
  await toggle('Audio Off/On:').click();
  await expect(toggle('Fast Mode:')).not.toBeChecked();
  await toggle('Show rewards:').click();
  await toggle('Focus Mode:').click();
  await toggle('Dark Mode:').click();
  await expect
    .poll(() => cloud.document(`users/${firstDay.uid}`))
    .toMatchObject({
      features: { voiceId: 'Belle', mentormode: false, gamification: false, darkmode: true },
    });

  await page.goBack();
  // Going back doesn't reload the page, so the draft must still be there, while the missing Easy
  // Write shows that the settings already apply.
  await expect(field(page)).toHaveValue('Half a thought');
  await expect(button(page, 'Easy Write')).toBeHidden();

  await chooseOption(page, 'Open Settings');
  await page.getByRole('button', { name: 'Life Stage:' }).click();
  // Without exact, 'Leader' would also match longer names that contain it.
  await dialog(page, 'Topics and Goals').getByRole('button', { name: 'Leader', exact: true }).click();
  await page.goBack();
  await button(page, 'Sound and settings').click();
  await expect(page.getByRole('button', { name: 'Life Stage:' })).toContainText('Leader');
  await page.getByRole('button', { name: 'Finish' }).click();
  await expect(button(page, 'Home')).toBeVisible();
  await expect.poll(() => storedDialogue(cloud)).toMatchObject({ phase: 'session_ended_earlier' });
});

test('a person rates questions and the chat, and leaves with a word of feedback', async ({ page, cloud }) => {
  // Looks through the messages of the whole cloud, so the length of 1 below also needs seed data
  // without votes.
  const rated = async () => (await cloud.collection('messages')).filter(({ voteUser }) => voteUser);
  await beginChat(page, cloud);
  await page.getByRole('button', { expanded: false }).last().click();
  await button(page, 'Thumb up').click();
  await expect.poll(rated).toHaveLength(1);

  await chooseOption(page, 'Show Results');
  await button(page, 'Rate this chat').click();
  await button(page, 'Thumb down').click();
  await expect(page.getByText('The Technical Support will receive this feedback.')).toBeVisible();
  await button(page, 'Rate Questions').click();
  await page
    .getByRole('button', { name: /^Velmo:/ })
    .first()
    .click();
  await button(page, 'Thumb down').last().click();
  await button(page, 'Comment').last().click();
  await page.getByPlaceholder('What is in your mind?').fill('Too early for this');
  await button(page, 'Send message').click();
  // Votes and comments are stored as lists, and both must be on the same message; two messages
  // with one each would not match.
  await expect.poll(rated).toContainEqual(
    expect.objectContaining({
      voteUser: expect.arrayContaining(['down']),
      voteFeedback: expect.arrayContaining(['Too early for this']),
    }),
  );

  await page.getByPlaceholder('Please share your feedback').fill('Fewer questions, please');
  await button(page, 'Leave Chat').click();
  await expect(page).toHaveURL(/#\/home$/);
  // The dialogue is still found through currentDialogue after leaving. Its phase differs from the
  // 'session_ended_earlier' that Finish stores in the settings test.
  await expect
    .poll(() => storedDialogue(cloud))
    .toMatchObject({ vote: 'down', feedback: 'Fewer questions, please', phase: 'session_ended' });
});

test('beside the chat a person asks the service for help, and finds its answer', async ({ page, cloud }) => {
  await page.setViewportSize(WIDE);
  await openMorningChat(page, cloud);
  await button(page, 'Ask for help').click();
  await expect(page.getByText('Chat | Start Conversation')).toBeVisible();
  await page.getByPlaceholder('Add your request here...').fill('How do I move my reminder?');
  await button(page, 'Send message').click();
  await expect(page.getByPlaceholder('Add your request here...')).toHaveValue('');
  await button(page, 'Close').click();

  const unread = async (uid: string) =>
    (await cloud.document<{ newMessages?: { dialogueId: string }[] }>(`users/${uid}`))?.newMessages ?? [];
  // The demo's own request waits there too.
  await expect.poll(() => unread(service.uid)).toHaveLength(2);
  // Skips the first entry, the demo's own request, and takes the one just sent.
  const [, notice] = await unread(service.uid);
  const reply = {
    userId: firstDay.uid,
    dialogueId: notice?.dialogueId,
    isCoach: true,
    text: ['In your profile.'],
  };
  // The far date makes the reply the newest message whatever clock the run uses. It is stored
  // before the notice, so the unread mark has something to open.
  await cloud.put({ 'messages/reply': { ...reply, createdAt: new Date('2099-01-01') } });
  await cloud.change(`users/${firstDay.uid}`, { newMessages: [notice] });

  await button(page, 'Ask for help, 1 unread').click();
  await expect(page.getByText('In your profile.')).toBeVisible();
  await expect.poll(() => unread(firstDay.uid)).toEqual([]);
  await button(page, 'Show').click();
  await button(page, 'Earlier messages').click();
  await expect(dialog(page, 'Conversation')).toContainText('How can we help you?');
});
