// A turn costs the same however long the chat has become, and a closed chat leaves nothing behind.
import { DEMO_PEOPLE } from '@cloud/seed/people';
import type { Browser, Page } from '@playwright/test';
import { cloudControls } from '@testing/cloudControls';
import { signIn } from '../e2e/support/journey';
import type { Figure } from './Figure';
import { inBrowser } from './inBrowser';
import { STANDS_STILL } from './standsStill';
import { formatMilliseconds, median } from './timing';

/**
 * Turns that each of the two chats takes. A turn adds messages, so raising this makes the short
 * chat noticeably longer than the 10 messages it starts with.
 */
const TURNS = 15;
const VISITS = 20;

type Person = (typeof DEMO_PEOPLE)[keyof typeof DEMO_PEOPLE];

export async function* measure() {
  yield* inBrowser(turnCost);
  // Without compilers: their code grows for many visits, and is nothing that a chat has left behind.
  yield* inBrowser(memory, ['--js-flags=--jitless']);
}

/**
 * Both chats stay open on pages of their own and are asked by turns within a round, so a slow
 * spell of the machine falls on both lists of times. The goal is a ratio of medians: 30 ms against
 * 24 ms gives 1.25, which is within 1.5.
 */
async function* turnCost(browser: Browser, url: string): AsyncIterable<Figure> {
  // Two different people, because `runningChat` derives the ids of the dialogue and its messages
  // from the person. One person for both would have the second chat written over the first.
  const short = { page: await runningChat(browser, url, DEMO_PEOPLE.user, 10), times: [] as number[] };
  const long = { page: await runningChat(browser, url, DEMO_PEOPLE.sixChats, 1000), times: [] as number[] };
  for (let round = 0; round < TURNS; round++) {
    // The reply differs by round because `takeTurn` stops its clock once the text is in the chat.
    // A text left there by an earlier round would end the timing at the first change of the page.
    for (const { page, times } of [short, long]) times.push(await takeTurn(page, url, `Reply ${round}?`));
  }

  const [few, many] = [median(short.times), median(long.times)];
  yield {
    name: "a turn, from sending to the reply's bubble, without the agent's time",
    measured: `${formatMilliseconds(many)} after 1,000 messages, ${formatMilliseconds(few)} after 10`,
    goal: { ratio: many / few, atMost: 1.5 },
  };
}

/**
 * One page lives through all visits, and the heap after the last is compared with the heap after
 * the first. What is loaded once and kept is thus in both numbers, and only growth from visit to
 * visit moves the ratio.
 */
async function* memory(browser: Browser, url: string): AsyncIterable<Figure> {
  const page = await runningChat(browser, url, DEMO_PEOPLE.coachee, 10);
  const devTools = await page.context().newCDPSession(page);
  const megabytes: number[] = [];
  for (let visit = 0; visit < VISITS; visit++) {
    // The addresses of the chat and of home differ only after the "#", so the browser keeps the
    // same document and heap. A full load in between would throw away the very leftovers that are
    // to be counted.
    await page.goto(`${url}/#/routine`);
    await takeTurn(page, url, `Reply ${visit}?`);
    await page.goto(`${url}/#/home`);
    // Home's last cards, their code and their data come late, and are nothing that a chat has left behind.
    await page.getByRole('heading', { name: 'Account' }).waitFor();
    await page.evaluate(STANDS_STILL);
    // Without this, `usedSize` would also count dead objects, and depend on when the engine last
    // cleaned up.
    await devTools.send('HeapProfiler.collectGarbage');
    megabytes.push((await devTools.send('Runtime.getHeapUsage')).usedSize / 1e6);
  }

  const [first = Number.NaN, last = Number.NaN] = [megabytes[0], megabytes.at(-1)];
  yield {
    name: 'memory after chats were opened, answered and closed, without compiled code',
    measured: `${last.toFixed(1)} MB after ${VISITS}, ${first.toFixed(1)} MB after one`,
    goal: { ratio: last / first, atMost: 1.2 },
  };
}

/**
 * Stores the chat and points the person's record to it before signing in, so the page finds it
 * running when it first reads. The returned page is already on the chat's route.
 */
async function runningChat(browser: Browser, url: string, person: Person, length: number) {
  const cloud = cloudControls(() => url);
  const owner = { userId: person.uid, dialogueId: `chat-of-${person.uid}` };
  // Even indexes are the person's and odd ones the coach's, so with an even length the coach spoke
  // last. The times are a second apart: of 10 messages, index 0 is 10 seconds old and index 9 one
  // second.
  const messages = Array.from({ length }, (_, index) => [
    `messages/${person.uid}-${index}`,
    {
      ...owner,
      isCoach: index % 2 === 1,
      text: [`Sentence number ${index} of a long conversation.`],
      messageFilter: 'bot',
      intentClass: 'inform',
      createdAt: new Date(Date.now() - (length - index) * 1000),
    },
  ]);
  await cloud.put({
    [`dialogues/${owner.dialogueId}`]: {
      ...owner,
      dialogueType: 'priming',
      phase: 'running',
      createdAt: new Date(),
    },
    ...Object.fromEntries(messages),
  });
  const current = { currentDialogue: owner.dialogueId, primingSessionStartedAt: new Date() };
  // Without rewards, which one of the demo people has switched on: only the length may differ.
  await cloud.change(`users/${person.uid}`, { ...current, muteAudio: true, features: {} });

  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await signIn(page, person, url);
  await page.goto(`${url}/#/routine`);
  return page;
}

/**
 * Gives the milliseconds from the click to the reply's text, less the agent's request: 240 ms with
 * a request of 200 ms counts as 40. Earlier resource timings are cleared first, since `find` would
 * otherwise return the request of a previous turn. The observer is in place before the click, so
 * no change is missed.
 */
async function takeTurn(page: Page, url: string, reply: string) {
  await page.getByRole('group', { name: 'Quick actions' }).waitFor({ state: 'attached' });
  // The answer has to be scripted before the click that asks for it.
  await cloudControls(() => url).scriptAgents({ priming: [{ reply: [{ text: reply }] }] });
  await page.getByRole('textbox', { name: 'Your answer' }).fill('I will write the report first.');
  // As text, since the script runner decorates named functions with a helper that the page lacks.
  return page.evaluate<number>(`new Promise((resolve) => {
    const chat = document.querySelector('main');
    performance.clearResourceTimings();
    const start = performance.now();
    new MutationObserver((_, observer) => {
      if (!chat.textContent.includes(${JSON.stringify(reply)})) return;
      observer.disconnect();
      const agent = performance.getEntriesByType('resource').find(({ name }) => name.includes('/agents/'));
      resolve(performance.now() - start - agent.duration);
    }).observe(chat, { childList: true, subtree: true });
    chat.querySelector('[aria-label="Send message"]').click();
  })`);
}
