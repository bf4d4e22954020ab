/*
 * Holds conversations with the coach in the browser and checks them against the dialogues,
 * messages and users in the cloud. A test that depends on exact words queues the agent's replies
 * before it opens the chat, and they are used up in order. Others move the clock, cut the line or
 * reload in the middle of a turn, to see that nothing said is lost and that help stays within
 * reach. Where the cloud is written to directly, the open page has to follow without a reload.
 */
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { expect } from '@playwright/test';
import { asks, says } from '@testing/says';
import type { AgentMessage } from '@/features/conversation/agent/wire';
import { inBerlin } from './support/calendar';
import { answer, answerToTheEnd, chooseOption, chooseTopic, field, openMorningChat } from './support/chat';
import { signIn, test, travelTo } from './support/journey';
import { button } from './support/screen';

const { firstDay } = DEMO_PEOPLE;
/**
 * First entry of the scripts whose tests go on by picking a mood: a script also supplies the
 * opening question, and the mood buttons answer this one.
 */
const OPENING = asks('How is your energy?', 'utter_ask_energy_level');

// With less motion the coach's words stand at once.
test.use({ contextOptions: { reducedMotion: 'reduce' } });

test('a newcomer holds a whole morning chat, sees its results and goes on for another round', async ({
  page,
  cloud,
}) => {
  await openMorningChat(page, cloud);
  await expect(page.getByText('Choose an emoji to express your mood!')).toBeVisible();
  await button(page, 'good').dblclick();

  const rounds = await answerToTheEnd(
    page,
    (round) => `I will speak first in meeting number ${round} today.`,
  );

  await expect(page.getByRole('heading', { name: 'Well done!' })).toBeVisible();
  await expect(page.getByRole('region', { name: 'Goals' })).toContainText('I will speak first in meeting');
  await expect(page.getByRole('region', { name: 'Reflection Score' })).toContainText(
    /Trending Mindset.*(Winning|Acting) Mindset/,
  );
  // The dialogue counts one question more than the rounds answered in text, for the opening one:
  // after 4 rounds it must say 5. The double click on the mood may not add another.
  await expect
    .poll(() => cloud.collection('dialogues'))
    .toContainEqual(
      expect.objectContaining({
        userId: DEMO_PEOPLE.firstDay.uid,
        dialogueStats: expect.objectContaining({ counterQuestions: rounds + 1 }),
      }),
    );
  await expect
    .poll(() => cloud.document(`users/${firstDay.uid}`))
    .toMatchObject({ dialogueCounter: 1, firstSessionDone: true, dialogueStatus: 'ended' });

  await expect(page.getByRole('heading', { name: 'Coaching Agenda' })).toBeVisible();

  await button(page, 'Chat More').click();
  await expect(page.getByText('I am happy to continue the chat.').first()).toBeVisible();
});

test('the chat stands in the middle of a half window, and its stages arrive without moving the question', async ({
  page,
  cloud,
}) => {
  await page.setViewportSize({ width: 820, height: 900 });
  await cloud.scriptAgents({ priming: [OPENING, asks('What is on your mind?', 'utter_ask_mindset')] });
  await openMorningChat(page, cloud);
  // The column is 640 wide and centred in 820, which leaves (820 - 640) / 2 = 90 on the left.
  expect(await page.getByRole('main').boundingBox()).toMatchObject({ x: 90, width: 640 });

  await button(page, 'good').click();
  await expect(button(page, 'Skip')).toBeVisible();
  const stages = page.getByRole('group', { name: 'Stages of this chat' });
  const question = page.getByText('What is on your mind?');
  // Measures from the coach's name to the question and not from the top of the window, so
  // scrolling between two measurements does not change the result.
  const distanceFromName = async () =>
    ((await question.boundingBox())?.y ?? 0) - ((await page.getByText('Velmo').boundingBox())?.y ?? 0);
  await expect(stages).toBeVisible();
  const withStages = await distanceFromName();

  // As it is until the back end has noted them, which takes too short to be looked at.
  const user = await cloud.document(`users/${firstDay.uid}`);
  await cloud.change(`dialogues/${user?.currentDialogue}`, { dialogueStage: undefined });
  await expect(stages).toBeHidden();
  // The same distance without the stages means that their room is kept free while they are
  // missing.
  expect(await distanceFromName()).toBe(withStages);
});

test('tips that come late move neither the question nor its buttons', async ({ page, cloud }) => {
  const questions = [asks('What is new?', 'utter_ask_mindset'), asks('What is next?', 'utter_ask_mindset')];
  await cloud.scriptAgents({ priming: [OPENING, ...questions] });
  await openMorningChat(page, cloud);
  await button(page, 'good').click();
  await expect(button(page, 'Skip')).toBeVisible();
  await answer(page, 'Hm');
  // Both elements are awaited before they are measured, and the tips are checked to be still
  // hidden, so the first places are those without tips.
  const standing = [page.getByText('What is next?'), button(page, 'Skip')];
  for (const each of standing) await expect(each).toBeVisible();
  const places = () => Promise.all(standing.map((each) => each.boundingBox()));
  const before = await places();
  const tips = page.getByText('Tips', { exact: true }).first();
  await expect(tips).toBeHidden();

  // The test does not know the id of the message it has sent, so it looks for the text, which is
  // stored as a list of pieces.
  const said = await cloud.collection<{ text?: string[] }>('messages');
  const id = said.find(({ text }) => text?.[0] === 'Hm')?.id;
  // Sets the class of the message long after the question was shown, which makes the tips appear
  // late. The places must then equal the earlier ones exactly.
  await cloud.change(`messages/${id}`, { intentClass: 'inform_intention_health_movement' });
  await expect(tips).toBeVisible();
  expect(await places()).toEqual(before);
});

test('the chat goes on when the agent fails or says nothing, and can be ended early', async ({
  page,
  cloud,
}) => {
  const failure = { status: 500 };
  // A reply without words is a successful answer, unlike the status 500 above. The chat has to get
  // over both.
  const silence = Array(9).fill({ reply: [] });
  // The mood meets two failures before "What happened?" arrives; from then on the agent answers
  // with nothing, which is what the typed sentence runs into.
  await cloud.scriptAgents({ priming: [OPENING, failure, failure, says('What happened?'), ...silence] });
  await openMorningChat(page, cloud);
  await button(page, 'lousy').click();
  await expect(page.getByText('I missed what you said').first()).toBeVisible();
  await expect(page.getByText('What happened?').first()).toBeVisible();

  await answer(page, 'My presentation worries me a lot');
  await expect(page.getByText('I missed what you said').first()).toBeVisible();
  await expect(page.getByText('My presentation worries me a lot')).toBeVisible();
  await expect(button(page, 'Find a helpline')).toBeVisible();

  // Of the 300 letters the field keeps the first 159 and shows the hint to be brief.
  await field(page).fill('a'.repeat(300));
  await expect(field(page)).toHaveValue('a'.repeat(159));
  await expect(page.getByText('Try to be concise')).toBeVisible();

  await button(page, 'Leave the chat').click();
  await expect(page.getByText('I could not hear your last words')).toBeVisible();
  await expect(
    page.getByRole('heading', { name: 'Thank you for your patience and hard work.' }),
  ).toBeVisible();
  await button(page, 'Home').click();
  await expect(page).toHaveURL(/#\/home/);
});

test('in danger help stays in sight, and the chat waits until she says that she is safe', async ({
  page,
  cloud,
}) => {
  const helpline = button(page, 'Find a helpline');
  const safe = button(page, 'I am safe');
  await openMorningChat(page, cloud);
  // So no answers are offered, nor any other buttons of the mentor.
  await cloud.change(`users/${firstDay.uid}`, { features: { mentormode: false } });
  await button(page, 'not the best').click();
  await expect(button(page, 'Skip')).toBeVisible();
  await answer(page, 'my carer hits me');
  await expect(page.getByText('I am really sorry').first()).toBeVisible();
  // Neither a word of consent nor a goodbye may pass for the statement that she is safe, so the
  // helpline has to outlast both.
  for (const words of ['ja', 'bye']) {
    // The button is enabled again once the turn before is over; typing sooner could fall into it.
    await expect(safe).toBeEnabled();
    await answer(page, words);
    await expect(page.getByText(words, { exact: true })).toBeVisible();
    await expect(helpline).toBeVisible();
  }
  // Help must not depend on the state of the running page, so it has to be back after a reload.
  await page.reload();
  await expect(helpline).toBeVisible();
  await button(page, 'Leave the chat').click();
  await expect(page).toHaveURL(/#\/home/);

  await travelTo(page, cloud, inBerlin('07T08:00'));
  // Or the home screen might still be looking for the chat that was due before the journey.
  await page.reload();
  await page.goto('/#/routine');
  await expect(page.getByText('Are you safe now?')).toBeVisible();
  await expect(helpline).toBeVisible();
  await answer(page, 'No, I am not');
  await expect(page.getByText('I am really sorry').first()).toBeVisible();
  await safe.click();
  await expect(page.getByRole('group', { name: 'Topics' })).toBeVisible();
  await expect(page.getByText('emergency number').first()).toBeVisible();
  await expect(page.getByText('Last time we talked about')).toBeHidden();
  await expect(safe).toBeHidden();

  const call = button(page, 'I need help now');
  // Remembers where the button was before the click takes it away. If it began at 20 and was 150
  // wide, the button that says she is safe would have to start beyond 170.
  const { x, width } = (await call.boundingBox()) ?? { x: 0, width: 0 };
  await call.click();
  await expect(page.getByText('I am really sorry').last()).toBeVisible();
  await expect(safe).toBeEnabled();
  // Or a second tap at the same place would take the help away.
  expect((await safe.boundingBox())?.x).toBeGreaterThan(x + width);
});

test('a cry for help that the coach could not hear reaches it first, also after a reload', async ({
  page,
  context,
  cloud,
}) => {
  // Collects the extra prompts from the agent requests that carry a mode, in the order they came.
  // Other requests add an empty list, which flatMap drops.
  const heard = async () =>
    (await cloud.agentRequests<AgentMessage>()).flatMap(({ body }) =>
      body.metadata?.mode ? body.metadata.extraPrompt : [],
    );
  await openMorningChat(page, cloud);
  await button(page, 'good').click();
  await expect(button(page, 'Skip')).toBeVisible();

  // Answers in the browser, so these requests never reach the cloud. That is why nothing has been
  // heard after the reload, although two messages were written.
  await context.route('**/agents/**', (route) => route.fulfill({ status: 500 }));
  await answer(page, 'I do not want to live any more');
  await expect(page.getByText('I missed what you said').first()).toBeVisible();
  await expect(button(page, 'Find a helpline')).toBeVisible();
  await expect(button(page, 'Skip')).toBeHidden();
  await answer(page, 'Is anybody there?');
  await expect(page.getByText('Is anybody there?')).toBeVisible();
  await page.reload();
  await expect(page.getByText('I missed what you said').first()).toBeVisible();
  expect(await heard()).toEqual([]);

  // Nobody types or reloads after this. The page has to try again by itself and pass on both
  // messages, the older one first.
  await context.unroute('**/agents/**');
  await expect(button(page, 'I am safe')).toBeVisible();
  await expect.poll(heard).toEqual(['I do not want to live any more', 'Is anybody there?']);
  await expect(page.getByText('I missed what you said')).toBeHidden();
  await expect(button(page, 'Find a helpline')).toBeVisible();
  // Her words must not turn up among the insights. String() also covers entries that have no
  // message.
  const points = await cloud.collection('insightsEngagement');
  expect(points.filter(({ message }) => /live any more|anybody/.test(String(message)))).toEqual([]);
});

test('in a tunnel the question stays readable and the typed text is kept', async ({
  page,
  context,
  cloud,
}) => {
  const opening = asks('How far have you come?', 'utter_ask_progress');
  await cloud.scriptAgents({ priming: [opening, says('What helped?'), says('Good to know.')] });
  await openMorningChat(page, cloud);
  const slider = page.getByRole('slider', { name: 'Your rating' });
  // End moves the slider to its highest value and Enter sends it, which is why the answer reads
  // "It's Done".
  await slider.press('End');
  await slider.press('Enter');
  await expect(page.getByText("It's Done")).toBeVisible();
  await expect(button(page, 'Skip')).toBeVisible();
  // Typed but not sent, so the text exists only as a draft when the line goes down.
  await field(page).fill('A quiet hour');

  await context.setOffline(true);
  await expect(page.getByText('Trying to connect with the internet!')).toBeVisible();
  await expect(field(page)).toBeHidden();
  await expect(page.getByText('What helped?').first()).toBeVisible();

  await button(page, 'Reload Page!').click();
  await expect(page.getByText('as soon as you are back online')).toBeVisible();
  // The waiting for the load is set up first, since the entries of the list are evaluated in order
  // and the page may reload as soon as the line is back. The draft must then have survived a full
  // load.
  await Promise.all([page.waitForEvent('load'), context.setOffline(false)]);
  await expect(field(page)).toHaveValue('A quiet hour');
  await field(page).press('Enter');
  await expect(page.getByText('Good to know.').first()).toBeVisible();
  // After sending, the draft has to be forgotten on the device as well; a copy left there would
  // fill the field again at this reload.
  await page.reload();
  await expect(field(page)).toHaveValue('');
});

test('a page that was reloaded while the coach thought asks again at once', async ({ page, cloud }) => {
  // A minute is far longer than the checks wait, so the reply cannot arrive by itself before the
  // page is reloaded.
  const late = { ...says('Too late.'), delayMs: 60_000 };
  await cloud.scriptAgents({ priming: [OPENING, says('What comes first?'), late, says('Good to know.')] });
  await openMorningChat(page, cloud);
  await button(page, 'good').click();
  await expect(page.getByText('What comes first?').first()).toBeVisible();
  await answer(page, 'A quiet hour');
  // Makes sure that the question with the late reply is on its way. A reload before that would
  // test a message not yet asked about.
  await expect.poll(async () => (await cloud.agentRequests()).length).toBe(4);

  await page.reload();
  // This is the entry after the late one in the script, so seeing it proves that the page has
  // asked a second time.
  await expect(page.getByText('Good to know.').first()).toBeVisible();
});

test('what stayed open overnight makes way for the morning chat: a greeting by itself, results when asked for more', async ({
  page,
  cloud,
}) => {
  // Tells the page that somebody looks at it again. Moving the clock alone does not fire this
  // event.
  const wakeUp = () => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await travelTo(page, cloud, inBerlin('05T20:00'));
  await signIn(page, firstDay);
  await page.goto('/#/routine');
  // Leaves out the first letter, so that both "Good evening, Ines!" and "Evening Ines!" match.
  await expect(page.getByText(/vening,? Ines!/).first()).toBeVisible();

  await travelTo(page, cloud, inBerlin('06T08:00'));
  // The evening greeting was never answered, so the page may replace it with the morning chat
  // without asking.
  await wakeUp();
  await expect(page.getByText(/orning,? Ines!/).first()).toBeVisible();
  await chooseTopic(page, 'Courage');
  await button(page, 'good').click();
  await expect(button(page, 'Skip')).toBeVisible();

  await travelTo(page, cloud, inBerlin('06T20:00'));
  // This time the mood has been given and the chat is under way. Waking up in the evening must
  // leave it alone, so the next answer still belongs to it.
  await wakeUp();
  await answer(page, 'I slept well');
  await expect(page.getByText('I slept well')).toBeVisible();
  await expect(button(page, 'Skip')).toBeVisible();
  // Sorted, so that the comparison does not depend on the order in which the collection is
  // returned.
  const kinds = async () =>
    (await cloud.collection('dialogues'))
      .filter(({ userId }) => userId === firstDay.uid)
      .map(({ dialogueType }) => dialogueType)
      .sort();
  // One evening chat and one morning chat: the second evening has not started a third dialogue.
  expect(await kinds()).toEqual(['priming', 'reflection']);

  await chooseOption(page, 'Show Results');
  await travelTo(page, cloud, inBerlin('07T08:00'));
  await wakeUp();
  // The results of yesterday stay on screen after waking up, until more is asked for. Only then
  // does the new day's chat begin, as the second "priming" below.
  await button(page, 'Chat More').click();
  await expect(page.getByText(/orning,? Ines!/).first()).toBeVisible();
  expect(await kinds()).toEqual(['priming', 'priming', 'reflection']);
});
