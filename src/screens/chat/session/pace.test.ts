import { says } from '@testing/says';
import { hear, RUNNING, testChat } from '@testing/testChat';
import { afterEach, expect, test, vi } from 'vitest';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import { sendAnswer } from '../turns/sendAnswer';
import { awaitsReply, getChatResultScore } from './chatView';
import { noteSentenceStart, passTurn } from './pace';
import { pickQuote } from './pickQuote';

const { open } = testChat();
afterEach(() => vi.useRealTimers());

test('while a reply takes long the field comes back, with something to read, and then word that nobody has heard', async () => {
  const script = { priming: [{ ...says('Late.'), delayMs: 60_000 }] };
  const chat = await open({ ...RUNNING, script, user: { achievementGoal: 'Be calm' } });
  await hear(chat, 'What comes first today?');
  vi.useFakeTimers({ shouldAdvanceTime: true });
  void sendAnswer(chat, 'The report');
  await expect.poll(() => awaitsReply(chat.getState())).toBe(true);
  expect(chat.getState().takesAnswer).toBe(false);

  vi.advanceTimersByTime(6000);
  expect(chat.getState()).toMatchObject({
    takesAnswer: true,
    quote: { text: 'Be calm', title: 'North Star Goal' },
  });
  vi.advanceTimersByTime(9000);
  expect(chat.getState()).toMatchObject({ missed: true, quote: undefined });
  passTurn(chat);
  expect(chat.getState().missed).toBe(true);

  noteSentenceStart(chat);
  chat.lifetime.end();
  vi.advanceTimersByTime(10_000);
  expect(chat.getState().hesitating).toBe(false);
});

const TIPS = [
  { title: 'First', explanation: ['a'], source: 'x' },
  { title: 'Second', explanation: ['b'], source: 'A book' },
  { title: 'Third', explanation: ['c'] },
];

test.each([
  [[], { text: 'a', title: 'First', source: '' }],
  [['a'], { text: 'b', title: 'Second', source: 'A book' }],
  [['a', 'b'], { text: 'Be calm', title: 'Future-Self', source: 'The Rock' }],
])('after the quotes %j comes %j', (shown, quote) => {
  expect(
    pickQuote(TIPS, shown, { achievementGoal: 'Be calm', achievementSelf: { text: 'The Rock' } }),
  ).toEqual(quote);
});

const words = (count: number) => ({ ...Array(count).fill(1) });

test.each([
  [60, 50, {}, 9],
  [50, 50, {}, 10],
  [6, 6, { activities: { phase: 'ended' } }, 7.5],
  [0, 0, { mindset: { phase: 'started' } }, 1.5],
  [6, 6, { mindset: { phase: 'started' } }, 1.2],
])('%i keywords and %i actions at %j score %d', (keys, actions, dialogueStage, score) => {
  const dialogue = { wordCollection: { keys: words(keys), actions: words(actions) }, dialogueStage };
  expect(getChatResultScore(dialogue as unknown as DialogueRecord)).toBe(score);
});
